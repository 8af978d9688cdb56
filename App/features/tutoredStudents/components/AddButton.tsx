/*
 * Gives the shared FullButton an edit icon coloured to suit the theme, while title, press handler
 * and style come from the caller.
 */
import { readableColor } from '../../../core/theme/readableColor';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { FullButton, type FullButtonProps } from '../../../ui/buttons/FullButton';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';

/** Begins a new observation. */
export function AddButton(props: Pick<FullButtonProps, 'title' | 'onPress' | 'useSmallStyle' | 'style'>) {
  const { theme, secondaryLight } = useTheme();
  const { colors, images } = theme;
  // The colour passed first is black when secondaryLight is set and white otherwise.
  const color = readableColor(secondaryLight ? colors.black : colors.white, colors.secondary);
  return <FullButton {...props} iconComponent={<ThemeIcon icon={images.edit} small color={color} />} />;
}
