/*
 * Draws a Button with a fixed trash icon and removal text. The caller's props are spread first, so
 * neither the icon nor the action can be replaced through them.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import { Button } from './Button';

export interface DeleteButtonProps {
  onPress?: () => void;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  small?: boolean;
  activeFlex?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function DeleteButton(props: DeleteButtonProps) {
  const { images } = useTheme().theme;
  return <Button {...props} icon={images.trash2} action={t('tutored_students_remove')} />;
}
