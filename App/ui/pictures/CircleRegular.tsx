/*
 * A `CircleCard` as wide as `margin_xxl`, which also accepts a border in place of the shadow.
 */
import { useTheme } from '../../core/theme/ThemeProvider';
import { CircleCard, type CircleCardProps, type FixedCircleProps } from './CircleCard';

export function CircleRegular(props: FixedCircleProps & Pick<CircleCardProps, 'borderStyle'>) {
  return <CircleCard {...props} size={useTheme().theme.dimensions.margin_xxl} />;
}
