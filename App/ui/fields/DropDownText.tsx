/*
 * Shows the chosen item in a box and keeps the open state, the choice and the place where the list
 * begins. A layout of the box measures its lower edge, which the modal receives as the top of its
 * list. A press on the box toggles the modal; the item picked there comes back through `onSelect`,
 * is stored here and is then reported to the owner.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Card } from '../cards/Card';
import { useWait } from '../hooks/useWait';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { DropDownTextModal } from './DropDownTextModal';

export interface DropDownTextHandle {
  /** Selects the item at the index without reporting it. */
  resetSelectedIndex: (index: number) => void;
  /**
   * Opens the list with `true` and closes it with `false`.
   */
  showModal: (visible: boolean) => void;
}

export interface DropDownTextProps<Item extends object> {
  ref?: Ref<DropDownTextHandle>;
  items?: readonly Item[];
  /**
   * Used for the first render only; later changes of it or of `items` leave the choice as it is.
   */
  defaultIndex?: number;
  /** The chosen item, where the owner keeps the choice. */
  item?: Item;
  /** Absent: the item's `nombre_programa`. */
  getItemTitle?: (item: Item) => string | undefined;
  onSelect?: (item: Item) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Gives undefined for an item whose name is absent or not a string, and the box then has no title.
 */
const getProgrammeName = (item: object) =>
  'nombre_programa' in item && typeof item.nombre_programa === 'string' ? item.nombre_programa : undefined;

const getStyles = ({ dimensions, fonts }: Theme) =>
  StyleSheet.create({
    wrapper: { marginBottom: -dimensions.margin_s / 2 },
    card: { width: '100%', marginBottom: dimensions.margin_s / 2, borderRadius: 0 },
    closed: {
      borderBottomLeftRadius: dimensions.border_radius_regular,
      borderBottomRightRadius: dimensions.border_radius_regular,
    },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    title: { ...fonts.medium, flex: 1 },
  });

/** The choice under a header: a box with the chosen item, which opens the list of the others below it. */
export function DropDownText<Item extends object>({
  ref,
  items = [],
  defaultIndex = 0,
  item,
  getItemTitle = getProgrammeName,
  onSelect,
  style,
}: DropDownTextProps<Item>) {
  const { theme, isDark } = useTheme();
  const { colors, images } = theme;
  const styles = useStyles(getStyles);
  const [isModalVisible, showModal] = useState(false);
  const [ownItem, setSelectedItem] = useState(items[defaultIndex]);
  // The owner's `item` wins over the own choice, so an owner that passes it must update it in
  // `onSelect` for the box to show the new one.
  const selectedItem = item ?? ownItem;
  const [modalPosition, setModalPosition] = useState<number>();

  // Depends on `items` because the index is looked up in the list that the handle was built with.
  // An old handle would select from an old list.
  useImperativeHandle(ref, () => ({ resetSelectedIndex: (index) => setSelectedItem(items[index]), showModal }), [
    items,
  ]);
  // The inner function is the cleanup, which runs when the screen loses focus or the component
  // goes. Without it the list could stay open over another screen.
  useFocusEffect(useCallback(() => () => showModal(false), []));

  const box = useRef<View>(null);
  const wait = useWait();
  const measure = async () => {
    // The box is at its place in the window only after this layout.
    await wait(1);
    // The lower edge of the box: at y 120 with a height of 56, the list begins at 176.
    box.current?.measureInWindow((_x, y, _width, height) => setModalPosition(y + height));
  };

  // Stands after the hooks, since React needs the same hooks in each render, also when the list
  // goes from empty to filled.
  if (items.length === 0) return null;
  // Compares by identity: an `item` that is an equal copy, not the same object, would still be
  // offered.
  const options = items.filter((option) => option !== selectedItem);
  // With nothing else to choose, the box loses both its press and its arrow.
  const hasOptions = options.length > 0;
  const title = selectedItem && getItemTitle(selectedItem);
  const backgroundColor = isDark ? colors.primary : colors.base;
  const Arrow = isModalVisible ? images.dropup : images.dropdown;
  return (
    <View ref={box} style={style} onLayout={measure} testID="dropdownText">
      <View style={styles.wrapper}>
        <Card
          activeOpacity={1}
          onPress={hasOptions ? () => showModal(!isModalVisible) : undefined}
          style={[styles.card, { backgroundColor }, !isModalVisible && styles.closed]}
          contentStyle={styles.row}
        >
          <Text
            style={[styles.title, { color: readableColor(colors.general_1, backgroundColor) }]}
            accessible
            accessibilityLabel={title && `${title}. ${t(isModalVisible ? 'dropdown_visible' : 'dropdown_hidden')}`}
          >
            {title}
          </Text>
          {hasOptions && <ThemeIcon icon={Arrow} color={readableColor(colors.terciary, backgroundColor)} />}
        </Card>
      </View>
      <DropDownTextModal
        isVisible={isModalVisible}
        topMeasure={modalPosition ?? 0}
        items={options}
        getItemTitle={getItemTitle}
        onSelect={(pressed) => {
          setSelectedItem(pressed);
          onSelect?.(pressed);
        }}
        onModalHide={() => showModal(false)}
      />
    </View>
  );
}
