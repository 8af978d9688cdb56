/*
 * Opens Google Maps with directions to a point, outside the app. The text is shown only on request
 * but is always given as the spoken one, so the bare icon keeps a name.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import { openOutside } from '../openOutside';
import { Button } from './Button';

export interface GoogleMapsButtonProps {
  latitude: number | string;
  longitude: number | string;
  showLabel?: boolean;
  small?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The coordinates fill the destination part of the path, and the empty part between the two
 * slashes before them leaves the starting point unset: 40.4 and -3.7 give `dir//40.4,-3.7`.
 */
export function GoogleMapsButton({ latitude, longitude, showLabel, small, style }: GoogleMapsButtonProps) {
  const { dimensions, images } = useTheme().theme;
  const text = t('contact_buttons_location');
  return (
    <Button
      icon={images.location}
      iconSize={dimensions.icon_size}
      strokeWidth={dimensions.icons_stroke_width}
      label={showLabel ? text : undefined}
      accessibityText={text}
      small={small}
      style={style}
      onPress={() => openOutside(`https://www.google.com/maps/dir//${latitude},${longitude}`)}
    />
  );
}
