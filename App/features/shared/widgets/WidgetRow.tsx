import isEqual from 'fast-deep-equal';
import { type ReactElement, useMemo, useState } from 'react';
import { FlatList, StyleSheet, Text } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { useAfterPaint } from '../../../ui/hooks/useAfterPaint';
import { rowStop } from '../../../ui/lists/rowStop';

export interface WidgetRowProps<Item> {
  items: readonly Item[];
  /** Shows placeholders until there are cards; those of an earlier answer stay, or the row would lose its place. */
  isLoading: boolean;
  /** Nothing is said without it. */
  emptyText?: string;
  /** Closes the row, also when there is nothing else in it. */
  lastCard?: ReactElement;
  /** What the cards show or pass on besides their items, the menu's entries and dates. */
  dependencies?: readonly unknown[];
}

interface CardRowProps<Item> extends WidgetRowProps<Item> {
  /** Renders a placeholder when there is no item. The card leaves half of `margin_s` free around itself. */
  renderCard: (item?: Item) => ReactElement;
  /** For cards that are as tall as the tallest one: a card that hasn't rendered yet can't tell its height. */
  drawsAll?: boolean;
  /** Names the row for the keyboard when its cards hold nothing to press. */
  label?: string;
  testID?: string;
}

const PLACEHOLDERS = [undefined, undefined, undefined];

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  const margin = dimensions.margin_s / 2;
  return StyleSheet.create({
    row: { paddingHorizontal: dimensions.margin_m - margin },
    /** Without cards there is nothing to scroll: a long text has to wrap. */
    emptyRow: { width: '100%' },
    empty: { ...fonts.regular, color: colors.general_1, margin, flexShrink: 1 },
    besideCard: { width: dimensions.size_196 },
  });
};

/** The same value as long as what it holds stays equal. */
function useEqual<Value>(value: Value): Value {
  const [last, setLast] = useState(value);
  if (isEqual(value, last)) return last;
  setLast(value);
  return value;
}

/** The body of a home widget that shows cards of its own in a row; `WidgetCards` has the usual ones. */
export function WidgetRow<Item>({
  items,
  isLoading,
  emptyText,
  lastCard,
  dependencies,
  renderCard,
  drawsAll,
  label,
  testID,
}: CardRowProps<Item>) {
  const styles = useStyles(getStyles);
  const isConnected = useIsConnected();
  // Its widget asks once it is rendered: until then nobody knows that there is nothing.
  const isAsked = useAfterPaint();
  const isAwaited = (isLoading || !isAsked) && isConnected && items.length === 0;
  const cards: readonly (Item | undefined)[] = isAwaited ? PLACEHOLDERS : items;
  const message = isConnected ? emptyText : t('connection_error');
  const menu = useAppSelector((state) => state.webview.webviewScreensFlat);
  const zone = useAppSelector((state) => state.user.timeZone);
  // Each visit to the home screen asks anew, and most answers bring what is there: their cards don't render again.
  const shows = useEqual([cards, message, !!lastCard, styles, menu, zone, dependencies]);
  return useMemo(
    () => (
      <FlatList
        {...rowStop(label)}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.row, cards.length === 0 && !lastCard && styles.emptyRow]}
        data={cards}
        keyExtractor={(_item, index) => String(index)}
        renderItem={({ item }) => renderCard(item)}
        initialNumToRender={drawsAll ? cards.length : PLACEHOLDERS.length}
        ListEmptyComponent={
          message ? <Text style={[styles.empty, !!lastCard && styles.besideCard]}>{message}</Text> : null
        }
        ListFooterComponent={lastCard}
        testID={testID}
      />
    ),
    [shows],
  );
}
