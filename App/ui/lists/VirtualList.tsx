import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { Fragment, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BouncesView } from './BouncesView';

export interface ListScroller {
  getOffset: () => number;
  scrollTo: (offset: number) => void;
}

export interface VirtualListProps<Item> {
  rows: readonly Item[];
  /** Without it the rows are kept and not shown. */
  renderItem?: (item: Item, index: number) => ReactNode;
  renderHeader?: () => ReactNode;
  /** Takes the place of the rows when there are none. */
  renderEmptyMessage?: ReactNode;
  renderFooter?: () => ReactNode;
  paddingBottom?: number;
  footerStyle?: StyleProp<ViewStyle>;
  /** Called once each time the end comes into view, and again when it is still there after new rows. */
  onEndReached?: () => void;
  scroller?: Ref<ListScroller>;
  /** Whether a finger scrolls the list; a browser leaves that to what is touched. */
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The part of the visible length that may be left when the end counts as reached. */
const END_THRESHOLD = 0.01;

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });

/** A list of any length and of uneven rows, of which only those in view are mounted. */
export function VirtualList<Item>({
  rows,
  renderItem,
  renderHeader,
  renderEmptyMessage,
  renderFooter,
  paddingBottom,
  footerStyle,
  onEndReached,
  scroller,
  scrollEnabled,
  style,
  testID,
}: VirtualListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  useImperativeHandle(
    scroller,
    () => ({
      getOffset: () => list.current?.getAbsoluteLastScrollOffset() ?? 0,
      scrollTo: (offset) => list.current?.scrollToOffset({ offset, animated: false }),
    }),
    [],
  );
  const keyOf = (index: number) => `paginatedItem-${index}`;
  return (
    <FlashList
      ref={list}
      scrollEnabled={scrollEnabled}
      data={renderItem ? rows : []}
      keyExtractor={(_item, index) => keyOf(index)}
      // The list reuses its cells; with a key of its own a row doesn't inherit the state of the one before it.
      renderItem={({ item, index }) => <Fragment key={keyOf(index)}>{renderItem?.(item, index)}</Fragment>}
      ListHeaderComponent={
        <>
          <BouncesView />
          {renderHeader?.()}
        </>
      }
      ListEmptyComponent={<View style={styles.fill}>{renderEmptyMessage}</View>}
      ListFooterComponent={<View style={[footerStyle, { paddingBottom }]}>{renderFooter?.()}</View>}
      onEndReached={onEndReached}
      onEndReachedThreshold={END_THRESHOLD}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.fill}
      style={StyleSheet.flatten(style)}
      testID={testID}
    />
  );
}
