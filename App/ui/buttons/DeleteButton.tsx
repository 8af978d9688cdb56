import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import { Button } from './Button';

export interface DeleteButtonProps {
  onPress?: () => void;
  label?: string;
  /** For screen readers, in place of the label. */
  accessibityText?: string;
  labelStyle?: StyleProp<TextStyle>;
  small?: boolean;
  activeFlex?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function DeleteButton({ accessibityText, ...props }: DeleteButtonProps) {
  const { images } = useTheme().theme;
  return (
    <Button
      {...props}
      icon={images.trash2}
      accessibityText={accessibityText ?? (props.label || t('tutored_students_remove'))}
    />
  );
}
