/*
 * Draws one bar of segments and keeps the key of the selected one in its own state. A press stores
 * and reports a new key, or null when the selected segment may be given up, and in either case
 * announces the result. The ref's select only stores. Two measured widths, that of the bar and
 * that of the widest text, decide whether the segments get equal shares.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';
import { ShadowView } from '../cards/ShadowView';
import { announceChoice } from '../fields/announceChoice';
import { SelectorArea } from '../fields/SelectorArea';
import { selectorLabel } from '../texts/accessibilityTexts';
import type { TagItem, TagKey } from './tagItem';

interface TagGroupHandle<Key extends TagKey = TagKey> {
  /** Selects the segment, or none, and reports nothing. */
  select: (key?: Key | null) => void;
}

export interface TagGroupProps<Key extends TagKey = TagKey> {
  ref?: Ref<TagGroupHandle<Key>>;
  tags?: readonly TagItem<Key>[] | null;
  /**
   * Read only at mount; afterwards the selection changes by presses or through the ref.
   */
  defaultTagId?: Key | null;
  /** Told null when the choice was given up. */
  onPressTag?: (key: Key | null) => void;
  allowDeselectAll?: boolean;
  title?: string;
  /** Each segment is as wide as its text, and the bar scrolls. */
  disableFullWidth?: boolean;
  /**
   * Goes before accessibilityLabel, and that one before the title.
   */
  accesibilityLabel?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.small, color: colors.general_2 },
    scroll: { flexGrow: 0 },
    content: { paddingVertical: dimensions.margin_s },
    fullWidth: { flexGrow: 1 },
    bar: {
      flexDirection: 'row',
      backgroundColor: colors.base,
      borderRadius: dimensions.border_radius_regular,
    },
    segment: {
      minHeight: dimensions.margin_xl,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: dimensions.margin_m,
      paddingVertical: dimensions.margin_s,
      borderRadius: dimensions.border_radius_regular,
    },
    selectedSegment: { backgroundColor: colors.terciary },
    text: { ...fonts.regular, color: colors.general_2, textAlign: 'center' },
    selectedText: { color: readableColor(colors.white, colors.terciary) },
  });

/** A bar of segments, of which one is chosen. */
export function TagGroup<Key extends TagKey = TagKey>({
  ref,
  tags,
  defaultTagId = null,
  onPressTag,
  allowDeselectAll,
  title,
  disableFullWidth,
  accesibilityLabel,
  accessibilityLabel,
  style,
  containerStyle,
}: TagGroupProps<Key>) {
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Null selects no segment, unless a tag has null as its own key.
  const [selectedKey, setSelectedKey] = useState(defaultTagId);
  const [width, setWidth] = useState(0);
  // Keeps the greatest width measured so far, so it doesn't matter in which order the texts report
  // their layout.
  const [widestText, setWidestText] = useState(0);
  // The default value turns a call without a key into null, which clears the selection.
  useImperativeHandle(ref, () => ({ select: (key = null) => setSelectedKey(key) }), []);
  if (!tags?.length) return null;

  const press = ({ tid, name }: TagItem<Key>) => {
    // Giving up the choice has to be allowed explicitly: an absent allowDeselectAll counts as
    // false here, unlike in pressTag.
    const isCleared = tid === selectedKey && allowDeselectAll === true;
    // A press on the selected segment that may not be given up changes and reports nothing, but
    // goes on to the announcement below.
    if (isCleared || tid !== selectedKey) {
      const key = isCleared ? null : tid;
      setSelectedKey(key);
      onPressTag?.(key);
    }
    // Spoken after each press, so a screen reader user also hears that a segment stays selected.
    announceChoice(name, !isCleared);
  };
  // Equal shares, unless a text needs more: the others give way to it, and the bar scrolls when that isn't enough.
  const hasRoom = (widestText + 2 * dimensions.margin_m) * tags.length <= width - 2 * dimensions.border_ml;
  // A basis of 0 makes the shares equal; without one each segment starts from its text and only
  // the spare room is divided. For example, a widest text of 60 with margin_m at 16 needs 92 a
  // segment, so three need 276. While nothing is measured the width is 0, there is no room, and
  // the texts take their natural width.
  const share = !disableFullWidth && { flexGrow: 1, flexBasis: hasRoom ? 0 : undefined };
  // Undefined when no tag has the selected key, so the label has to do without a choice.
  const selectedName = tags.find(({ tid }) => tid === selectedKey)?.name;

  return (
    <SelectorArea
      label={selectorLabel(accesibilityLabel ?? accessibilityLabel ?? title, selectedName, tags)}
      style={style}
      testID="tagGroup"
    >
      {!!title && <Text style={styles.title}>{title}</Text>}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        contentContainerStyle={[styles.content, !disableFullWidth && styles.fullWidth, containerStyle]}
      >
        <ShadowView style={[styles.bar, !disableFullWidth && styles.fullWidth]}>
          {tags.map((tag) => {
            const selected = tag.tid === selectedKey;
            return (
              <Touchable
                key={tag.tid}
                style={[styles.segment, share, selected && styles.selectedSegment]}
                activeOpacity={0.8}
                onPress={() => press(tag)}
                accessibilityState={{ selected }}
              >
                <Text
                  style={[styles.text, selected && styles.selectedText]}
                  onLayout={({ nativeEvent }) => setWidestText((last) => Math.max(last, nativeEvent.layout.width))}
                >
                  {tag.name}
                </Text>
              </Touchable>
            );
          })}
        </ShadowView>
      </ScrollView>
    </SelectorArea>
  );
}
