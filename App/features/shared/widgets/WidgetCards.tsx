import { StyleSheet } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { SquareImageCard, type SquareImageCardProps } from '../../../ui/cards/SquareImageCard';
import { WidgetRow, type WidgetRowProps } from './WidgetRow';

type Card = Pick<SquareImageCardProps, 'image' | 'alt' | 'onPress' | 'children'>;

interface WidgetCardsProps<Item> extends WidgetRowProps<Item> {
  toCard: (item: Item) => Card;
  /** For cards of another size than the usual one. */
  size?: Pick<SquareImageCardProps, 'contentStyle' | 'imageHeight'>;
}

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ card: { margin: dimensions.margin_s / 2 } });

/** The body of a home widget that shows a row of cards with pictures. */
export function WidgetCards<Item>({ toCard, size, ...row }: WidgetCardsProps<Item>) {
  const styles = useStyles(getStyles);
  return (
    <WidgetRow
      {...row}
      renderCard={(item) => (
        <SquareImageCard {...size} {...(item ? toCard(item) : { isLoading: true })} style={styles.card} />
      )}
    />
  );
}
