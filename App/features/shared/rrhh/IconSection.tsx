import type { StyleProp, ViewStyle } from 'react-native';
import type { IconComponent } from '../../../core/theme/icon';
import { IconTextItem } from '../../../ui/cards/IconTextItem';

interface IconSectionProps {
  icon?: IconComponent;
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** One fact of a leave or of a course. */
export const IconSection = ({ icon, label, style }: IconSectionProps) => (
  <IconTextItem icon={icon} text={label} style={style} testID="IconSection" />
);
