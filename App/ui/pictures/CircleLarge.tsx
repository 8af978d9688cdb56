/*
 * A `CircleCard` as wide as `margin_xxxl`, set after the caller's props.
 */
import { useTheme } from '../../core/theme/ThemeProvider';
import { CircleCard, type FixedCircleProps } from './CircleCard';

export function CircleLarge(props: FixedCircleProps) {
  return <CircleCard {...props} size={useTheme().theme.dimensions.margin_xxxl} />;
}
