/*
 * Draws the back arrow with its spoken label and leaves the press to the caller. Unlike the icon
 * and label, the colour has no default here: when absent, the header button receives undefined.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import { HeaderIconButton } from '../headers/HeaderIconButton';

export interface BackButtonProps {
  goBack?: () => void;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function BackButton({ goBack, iconColor, ...look }: BackButtonProps) {
  const { images } = useTheme().theme;
  return (
    <HeaderIconButton {...look} icon={images.back} label={t('accessibility_back')} onPress={goBack} color={iconColor} />
  );
}
