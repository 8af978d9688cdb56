/*
 * Draws the back arrow of a header by handing the theme's icon and a translated spoken label to
 * the shared header button. It does not navigate itself: what a press does is up to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '../core/i18n/Translator';
import { useTheme } from '../core/theme/ThemeProvider';
import { HeaderIconButton } from './HeaderIconButton';

export interface BackButtonProps {
  goBack?: () => void;
  /**
   * White from the theme when absent.
   */
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function BackButton({ goBack, iconColor, style, testID }: BackButtonProps) {
  const { colors, images } = useTheme().theme;
  return (
    <HeaderIconButton
      icon={images.back}
      label={t('accessibility_back')}
      onPress={goBack}
      color={iconColor ?? colors.white}
      style={style}
      testID={testID}
    />
  );
}
