import { readableColor } from '../../../core/theme/readableColor';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { FullButton, type FullButtonProps } from '../../../ui/buttons/FullButton';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';

/** Begins a new observation. */
export function AddButton({
  isActive,
  ...props
}: Pick<FullButtonProps, 'title' | 'isActive' | 'onPress' | 'useSmallStyle' | 'style'>) {
  const { theme, secondaryLight } = useTheme();
  const { colors, images } = theme;
  const color = isActive
    ? readableColor(secondaryLight ? colors.black : colors.white, colors.secondary)
    : readableColor(colors.general_2, colors.general_3);
  return (
    <FullButton {...props} isActive={isActive} iconComponent={<ThemeIcon icon={images.edit} small color={color} />} />
  );
}
