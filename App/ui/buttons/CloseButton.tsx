/*
 * Draws the closing cross with the back button's props; style and testID pass straight through,
 * and the press calls goBack.
 */
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import { HeaderIconButton } from '../headers/HeaderIconButton';
import type { BackButtonProps } from './BackButton';

export function CloseButton({ goBack, iconColor, ...look }: BackButtonProps) {
  const { images } = useTheme().theme;
  return <HeaderIconButton {...look} icon={images.close} label={t('close')} onPress={goBack} color={iconColor} />;
}
