/*
 * A `CircleCard` as wide as `image_s`, the default diameter of `CirclePhoto`.
 */
import { useTheme } from '../../core/theme/ThemeProvider';
import { CircleCard, type FixedCircleProps } from './CircleCard';

export function CircleXLarge(props: FixedCircleProps) {
  return <CircleCard {...props} size={useTheme().theme.dimensions.image_s} />;
}
