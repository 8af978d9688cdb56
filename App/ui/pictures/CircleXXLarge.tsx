/*
 * Draws a `CircleCard` at the theme's `size_64`, which wins over the given props.
 */
import { useTheme } from '../../core/theme/ThemeProvider';
import { CircleCard, type FixedCircleProps } from './CircleCard';

export function CircleXXLarge(props: FixedCircleProps) {
  return <CircleCard {...props} size={useTheme().theme.dimensions.size_64} />;
}
