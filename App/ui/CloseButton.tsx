/*
 * Draws the closing cross of a header. It takes the same props as the back button, so the two can
 * be exchanged; only icon and spoken label differ.
 */
import { t } from '../core/i18n/Translator';
import { useTheme } from '../core/theme/ThemeProvider';
import type { BackButtonProps } from './BackButton';
import { HeaderIconButton } from './HeaderIconButton';

export function CloseButton({ goBack, iconColor, style, testID }: BackButtonProps) {
  const { colors, images } = useTheme().theme;
  return (
    <HeaderIconButton
      icon={images.close}
      label={t('close')}
      onPress={goBack}
      color={iconColor ?? colors.white}
      style={style}
      testID={testID}
    />
  );
}
