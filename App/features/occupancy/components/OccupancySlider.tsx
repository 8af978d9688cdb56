/*
 * Draws a slider with a translated title and a subtitle that tells the chosen range, such as 20% -
 * 80%; the caller's props go through unchanged.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { Slider } from '../../../ui/fields/Slider';

interface OccupancySliderProps {
  /** In per cent. */
  start?: number;
  stop?: number;
  onChange: (start: number, stop: number) => void;
  style?: StyleProp<ViewStyle>;
}

export const OccupancySlider = (props: OccupancySliderProps) => (
  <Slider {...props} title={t('group_occupancy_summary_label')} getSubtitle={(start, stop) => `${start}% - ${stop}%`} />
);
