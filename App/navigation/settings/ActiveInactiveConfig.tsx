import { type ReactNode, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { ShadowSearchBar } from '../../ui/headers/ShadowSearchBar';
import { useLatest } from '../../ui/hooks/useLatest';
import { moveSupport } from '../../ui/lists/moveSupport';
import { useDraggedOrder } from '../../ui/lists/useDraggedOrder';
import { type ListScroller, VirtualList } from '../../ui/lists/VirtualList';
import { ErrorMessage } from '../../ui/messages/ErrorMessage';
import { ScreenView, type ScreenViewProps } from '../../ui/screens/ScreenView';
import { ConfigItem, type ConfigItemData } from './ConfigItem';

interface ActiveInactiveConfigProps extends Pick<ScreenViewProps, 'useTransparentStatusBar'> {
  /** Every item that may be shown. */
  itemMapping: readonly ConfigItemData[];
  activeItemsKeys: readonly string[];
  /** Gets the new list of active keys after each change. */
  editItems: (keys: string[]) => void;
  header: ReactNode;
  /** Takes the place of what is said when there are no items, and may say why some are missing. */
  message?: ReactNode;
  activeLabel?: string;
  inactiveLabel?: string;
  showSearch?: boolean;
  disableDraggable?: boolean;
  /** Rendered under everything, such as a button that floats. */
  children?: ReactNode;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.notUse1, color: colors.general_1, margin: dimensions.margin_m },
    search: { marginBottom: dimensions.margin_s },
    bottom: { height: dimensions.margin_xxxl * 2 },
    onTop: { zIndex: 1 },
  });

/** The chosen items in their order, and below them those that can be added. Every change is handed on at once. */
export function ActiveInactiveConfig({
  itemMapping,
  activeItemsKeys,
  editItems,
  header,
  message = itemMapping.length === 0 && <ErrorMessage />,
  activeLabel = t('active_config_item'),
  inactiveLabel = t('inactive_config_item'),
  showSearch,
  disableDraggable,
  children,
  ...screen
}: ActiveInactiveConfigProps) {
  const styles = useStyles(getStyles);
  const [searchText, setSearchText] = useState<string>();
  const scroller = useRef<ListScroller>(null);
  // Presses can come faster than the host's answer to the last one is rendered.
  const latestKeys = useLatest(activeItemsKeys);
  const edit = (keys: string[]) => {
    latestKeys.current = keys;
    editItems(keys);
  };
  const add = (key: string) => edit([...latestKeys.current.filter((active) => active !== key), key]);
  const remove = (key: string) => edit(latestKeys.current.filter((active) => active !== key));
  // Keys without an item, such as those of another person's services, keep their places.
  const reorder = (shown: string[]) => {
    const order = shown.filter((key) => latestKeys.current.includes(key));
    edit(latestKeys.current.map((key) => (shown.includes(key) ? (order.shift() ?? key) : key)));
  };

  const items = new Map(itemMapping.map((item) => [item.key, item]));
  const active = activeItemsKeys.flatMap((key) => items.get(key) ?? []);
  const drag = useDraggedOrder(
    active.map(({ key }) => key),
    reorder,
    scroller,
  );

  const inactive = itemMapping
    .filter(({ key }) => !activeItemsKeys.includes(key))
    .filter(({ title }) => !searchText || title?.toLowerCase().includes(searchText.toLowerCase()))
    .sort((one, other) => (one.title ?? '').localeCompare(other.title ?? ''));

  const drawActive = (item: ConfigItemData) => {
    const { key, title = '' } = item;
    const isDragged = key === drag.draggedKey;
    const grip = () => ({
      ...moveSupport(t('accessibility_move', { title: title ?? '' }), (places) => drag.move(key, places)),
      ...drag.gripHandlers(key),
    });
    return (
      <Animated.View
        key={key}
        onLayout={drag.keepPlace(key)}
        style={[{ transform: [{ translateY: drag.shiftOf(key) }] }, isDragged && styles.onTop]}
      >
        <ConfigItem
          item={item}
          isActive
          onPress={() => remove(key)}
          // A browser's own long press selects text or opens a menu.
          onLongPress={disableDraggable || Platform.OS === 'web' ? undefined : () => drag.start(key)}
          grip={disableDraggable ? undefined : grip()}
          isDragged={isDragged}
        />
      </Animated.View>
    );
  };
  const drawHeader = () => (
    <>
      {header}
      {message}
      {itemMapping.length > 0 && (
        <>
          <Text style={styles.title} accessibilityRole="header">
            {activeLabel}
          </Text>
          <View {...drag.listHandlers} onTouchEnd={drag.end} onTouchCancel={drag.end}>
            {active.map(drawActive)}
          </View>
          <Text style={styles.title} accessibilityRole="header">
            {inactiveLabel}
          </Text>
          {showSearch && (
            <ShadowSearchBar
              placeHolder={t('filter_screen_search_placeholder')}
              disabledParsed
              onNewSearch={setSearchText}
              style={styles.search}
            />
          )}
        </>
      )}
    </>
  );
  return (
    <ScreenView fullScreen {...screen}>
      <VirtualList
        scroller={scroller}
        scrollEnabled={!drag.draggedKey}
        rows={inactive}
        renderHeader={drawHeader}
        renderItem={(item) => <ConfigItem key={item.key} item={item} onPress={() => add(item.key)} />}
        renderEmptyMessage={!!searchText && <ErrorMessage />}
        footerStyle={styles.bottom}
      />
      {children}
    </ScreenView>
  );
}
