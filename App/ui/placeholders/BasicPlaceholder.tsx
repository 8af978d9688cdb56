/*
 * Stands in for a card's text while it loads, with pulsing lines in one of three layouts: one
 * line, two lines, or a block of three with a single line below.
 */
import { useStyles } from '../../core/theme/useStyles';
import { PlaceholderLines } from './PlaceholderLines';
import { PlaceholderStyles } from './PlaceholderStyles';
import { Skeleton } from './Skeleton';

export interface BasicPlaceholderProps {
  /** One line; goes before `regular`. */
  small?: boolean;
  /** Two lines. */
  regular?: boolean;
}

export function BasicPlaceholder({ small, regular }: BasicPlaceholderProps) {
  const styles = useStyles(PlaceholderStyles);
  const shapes = () => {
    if (small) return <PlaceholderLines fractions={[1]} />;
    if (regular) return <PlaceholderLines fractions={[0.8, 1]} />;
    return (
      <>
        <PlaceholderLines fractions={[0.4, 1, 0.8]} />
        <PlaceholderLines fractions={[1]} />
      </>
    );
  };
  // Matters only without `small`: a single line gets no container style, and so keeps its outer
  // margins.
  const style = regular ? styles.smallContainer : styles.container;
  return (
    <Skeleton style={!small && style} testID="BasicPlaceholder">
      {shapes()}
    </Skeleton>
  );
}
