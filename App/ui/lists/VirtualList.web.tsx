import { type CSSProperties, memo, type ReactNode, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Virtualizer } from 'virtua';
import { useLatest } from '../hooks/useLatest';
import type { VirtualListProps } from './VirtualList';

const END_MARGIN = '0px 0px 1% 0px';

const styles = StyleSheet.create({ list: { flex: 1 }, fill: { flexGrow: 1 } });

const scrollArea: CSSProperties = {
  flex: '1 1 0',
  minHeight: 0,
  overflowY: 'auto',
  scrollbarWidth: 'none',
  // Or the browser keeps the footer in place when rows come before it, and the end stays in view.
  overflowAnchor: 'none',
};
const content: CSSProperties = { display: 'flex', flexDirection: 'column', minHeight: '100%' };

interface RowProps {
  item: unknown;
  index: number;
  renderItem?(item: unknown, index: number): ReactNode;
}

/** While one scrolls, the rows that stay in view don't render again. */
const Row = memo(({ item, index, renderItem }: RowProps) => <View>{renderItem?.(item, index)}</View>);

/** The phone's list would lay its reused cells out of order, and the Tab key and screen readers follow that order. */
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
  style,
  testID,
}: VirtualListProps<Item>) {
  const [headerHeight, setHeaderHeight] = useState(0);
  const scrollRef = useRef<HTMLDivElement>(null);
  const end = useRef<HTMLDivElement>(null);
  const latestOnEndReached = useLatest(onEndReached);

  useImperativeHandle(
    scroller,
    () => ({
      getOffset: () => scrollRef.current?.scrollTop ?? 0,
      scrollTo: (top) => scrollRef.current?.scrollTo({ top }),
    }),
    [],
  );

  useEffect(() => {
    if (!end.current) return undefined;
    const observer = new IntersectionObserver(([entry]) => entry?.isIntersecting && latestOnEndReached.current?.(), {
      root: scrollRef.current,
      rootMargin: END_MARGIN,
    });
    observer.observe(end.current);
    return () => observer.disconnect();
  }, [rows]);

  return (
    <View style={[styles.list, style]} testID={testID}>
      {/* The browser scrolls a focused control clear of the button that floats over the end. */}
      <div ref={scrollRef} style={{ ...scrollArea, scrollPaddingBottom: paddingBottom }}>
        <div style={content}>
          <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>{renderHeader?.()}</View>
          {renderItem && rows.length > 0 ? (
            <Virtualizer scrollRef={scrollRef} startMargin={headerHeight} data={rows}>
              {(item, index) => <Row item={item} index={index} renderItem={renderItem} />}
            </Virtualizer>
          ) : (
            <View style={styles.fill}>{renderEmptyMessage}</View>
          )}
          <div ref={end} />
          <View style={[footerStyle, { paddingBottom }]}>{renderFooter?.()}</View>
        </div>
      </div>
    </View>
  );
}
