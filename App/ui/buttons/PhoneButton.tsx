/*
 * Calls a number by opening a `tel:` link outside the app. The action text is given even when no
 * label is shown, so the bare icon still says what it does.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { openOutside } from '../openOutside';
import { Button } from './Button';
import { ButtonStyles } from './ButtonStyles';

export interface PhoneButtonProps {
  phone?: string | null;
  showLabel?: boolean;
  small?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  iconColor?: string;
  activeFlex?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A given `labelStyle` replaces the default label style instead of being merged with it, so it has
 * to bring the font and colour it needs. An absent number leaves a bare `tel:`.
 */
export function PhoneButton({ phone, showLabel, small, labelStyle, iconColor, activeFlex, style }: PhoneButtonProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(ButtonStyles);
  const text = t('contact_buttons_phone');
  return (
    <Button
      icon={images.phone}
      textIconColor={iconColor}
      label={showLabel ? text : undefined}
      labelStyle={labelStyle ?? styles.getDefaultLabel(small, true)}
      action={text}
      small={small}
      activeFlex={activeFlex}
      style={style}
      onPress={() => openOutside(`tel:${phone ?? ''}`)}
    />
  );
}
