/*
 * Draws a Button with the translated "upload" text as its action, and with the theme's upload
 * picture unless the caller passes an icon.
 */
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import { Button, type ButtonProps } from './Button';

export type UploadButtonProps = Pick<
  ButtonProps,
  'onPress' | 'label' | 'labelStyle' | 'icon' | 'small' | 'iconSize' | 'disabled' | 'style'
>;

export function UploadButton({ icon, ...props }: UploadButtonProps) {
  const { images } = useTheme().theme;
  return <Button {...props} icon={icon ?? images.upload} action={t('upload')} />;
}
