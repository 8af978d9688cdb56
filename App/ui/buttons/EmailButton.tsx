/*
 * Starts a message to an address by opening a `mailto:` link outside the app.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { IconComponent } from '../../core/theme/icon';
import { useTheme } from '../../core/theme/ThemeProvider';
import { openOutside } from '../openOutside';
import { Button } from './Button';

export interface EmailButtonProps {
  email?: string | null;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  icon?: IconComponent;
  small?: boolean;
  activeFlex?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Without a visible label, the spoken text is built from the translated word and the address, so
 * that an icon alone still tells whom it writes to. With a label, no such text is passed.
 */
export function EmailButton({ email, label, icon, ...look }: EmailButtonProps) {
  const { images } = useTheme().theme;
  return (
    <Button
      {...look}
      icon={icon ?? images.mail}
      label={label}
      accessibityText={label ? undefined : `${t('contact_buttons_email')} ${email ?? ''}`}
      onPress={() => openOutside(`mailto:${email ?? ''}`)}
    />
  );
}
