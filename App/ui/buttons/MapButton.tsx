/*
 * Opens the app's own map screen with the given route parameters. The same text serves as the
 * action and, on request, as the visible label.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { ScreenOpener } from '../../core/menu/navigateWebview';
import type { MapRouteParams } from '../../core/routes';
import { ScreenCodes } from '../../core/screenCodes';
import { useTheme } from '../../core/theme/ThemeProvider';
import { BuildConfig } from '../../platform/BuildConfig';
import { Button } from './Button';

export interface MapButtonProps {
  data?: MapRouteParams | null;
  navigation?: ScreenOpener;
  showLabel?: boolean;
  small?: boolean;
  iconSize?: number;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
}

export function MapButton({ data, navigation, showLabel, small, iconSize, strokeWidth, style }: MapButtonProps) {
  const { images } = useTheme().theme;
  // Nothing is drawn on Huawei builds or without data. The theme hook stays above this return,
  // because hooks must run in the same order on each render.
  if (BuildConfig.HUAWEI || !data) return null;
  // The small button has another wording, which also changes its action text.
  const text = t(small ? 'map_buttons_small' : 'map_buttons');
  return (
    <Button
      icon={images.location}
      iconSize={iconSize}
      strokeWidth={strokeWidth}
      label={showLabel ? text : undefined}
      action={text}
      small={small}
      style={style}
      onPress={() => navigation?.navigate(ScreenCodes.services.map, data)}
    />
  );
}
