/*
 * Shows the options in a full-screen sheet that starts at a given height in the window, with a
 * pressable area filling the rest below them. The owner's `isVisible` opens and closes the sheet
 * through its ref. A pressed option is only noted and the sheet told to close; the choice is
 * reported from the sheet's hiding callback, followed by `onModalHide`, so that the owner can set
 * `isVisible` back.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, type View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { focusElement } from '../../platform/accessibility';
import { Touchable } from '../buttons/Touchable';
import { Card } from '../cards/Card';
import { BottomModal, type BottomModalHandle, DEFAULT_OPACITY } from '../sheets/BottomModal';
import { selectorLabel } from '../texts/accessibilityTexts';

export interface DropDownTextModalProps<Item> {
  isVisible: boolean;
  /** Where the list begins, in the window. */
  topMeasure: number;
  items: readonly Item[];
  getItemTitle: (item: Item) => string | undefined;
  onSelect: (item: Item) => void;
  /**
   * May be called twice for one closing, from `finish` and from the sheet's own `onModalHide`, so
   * it must bear repeats.
   */
  onModalHide: () => void;
}

/**
 * The options don't grow, so a short list keeps its own height and the area below takes what is
 * left.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    dimmed: { backgroundColor: 'rgba(52, 53, 57, 0.25)' },
    options: { flexGrow: 0 },
    list: {
      backgroundColor: colors.base,
      borderRadius: 0,
      borderBottomLeftRadius: dimensions.border_radius_regular,
      borderBottomRightRadius: dimensions.border_radius_regular,
      marginBottom: dimensions.margin_s / 2,
      borderTopWidth: 0,
      borderLeftWidth: 0,
      borderRightWidth: 0,
    },
    content: { padding: 0 },
    option: {
      padding: dimensions.margin_m,
      borderWidth: dimensions.icons_stroke_width,
      borderColor: colors.transparent,
      borderTopColor: colors.general_3,
    },
    title: { ...fonts.medium, color: colors.general_2 },
    // Beside a long list too there is room for a press that closes it.
    rest: { flexGrow: 1, minHeight: dimensions.margin_xxxl },
  });

export function DropDownTextModal<Item>({
  isVisible,
  topMeasure,
  items,
  getItemTitle,
  onSelect,
  onModalHide,
}: DropDownTextModalProps<Item>) {
  const styles = useStyles(getStyles);
  // Turns the top into a share of the window for the sheet: a top of 200 in a window of 800 leaves
  // 75 per cent. A top of 0 gives the full height.
  const { height } = useWindowDimensions();
  const modal = useRef<BottomModalHandle>(null);
  const firstOption = useRef<View>(null);
  // A ref, not state: it must be readable in the hiding callback at once, and noting it needs no
  // new render.
  const pendingChoice = useRef<Item>(undefined);

  useEffect(() => {
    // Drops a choice left from before, so a new opening can't report it.
    pendingChoice.current = undefined;
    if (isVisible) modal.current?.open();
    else modal.current?.close();
  }, [isVisible]);

  // Ends every way of closing that reaches the hiding callback. The choice is emptied before it is
  // reported, so a second run reports nothing; without a choice only `onModalHide` is called.
  const finish = () => {
    const choice = pendingChoice.current;
    pendingChoice.current = undefined;
    if (choice !== undefined) onSelect(choice);
    onModalHide();
  };
  // Runs on the layout of the area below the list, which moves the screen reader's focus to the
  // first option.
  const focusFirstOption = () => {
    focusElement(firstOption);
    focusElement(firstOption);
  };
  return (
    <BottomModal
      ref={modal}
      testID="DropDownTextModal"
      accessibilityLabel={selectorLabel(undefined, null, items).trim()}
      fullScreen
      transparentBackground
      snapPoints={100 - (topMeasure * 100) / height}
      style={styles.dimmed}
      onModalIsHiding={finish}
      onModalHide={onModalHide}
    >
      <ScrollView style={styles.options}>
        <Card style={styles.list} contentStyle={styles.content}>
          {items.map((item, index) => (
            <Touchable
              key={index}
              ref={index === 0 ? firstOption : undefined}
              style={styles.option}
              onPress={() => {
                // Noted before the sheet is told to close, because `finish` reads it as the hiding
                // begins.
                pendingChoice.current = item;
                modal.current?.close();
              }}
            >
              <Text style={styles.title}>{getItemTitle(item)}</Text>
            </Touchable>
          ))}
        </Card>
      </ScrollView>
      <Touchable
        style={styles.rest}
        activeOpacity={DEFAULT_OPACITY}
        accessibityText={t('dropdown_hide')}
        onPress={() => modal.current?.close()}
        onLayout={focusFirstOption}
        testID="DropDownTextModalOpacity"
      />
    </BottomModal>
  );
}
