/*
 * Draws a titled row of cards that can be switched on and off. A press goes through pressTag,
 * which applies the selection rules to the active keys; an accepted result is stored in the state
 * from useFieldValue and then handed to onChangeTags. The ref's select writes the same state but
 * skips that report. How a card looks is worked out at render from this state and the tag's
 * disabled flag.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';
import { Card } from '../cards/Card';
import { useFieldValue } from '../hooks/useFieldValue';
import { pressTag, type SelectionRules, type TagItem, type TagKey } from './tagItem';

export interface SquareTagsHandle<Key extends TagKey = TagKey> {
  /** Makes these the active cards, without a list those of the start, and reports nothing. */
  select: (activeTags?: readonly Key[] | null) => void;
}

export interface SquareTagsProps<Key extends TagKey = TagKey> extends SelectionRules {
  ref?: Ref<SquareTagsHandle<Key>>;
  tags?: readonly TagItem<Key>[] | null;
  title?: string;
  defaultTags?: readonly Key[];
  /** The active cards that the caller holds: the row follows their changes. */
  value?: readonly Key[] | null;
  onChangeTags?: (activeTags: Key[]) => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    container: { marginVertical: dimensions.margin_s },
    title: { ...fonts.small, color: colors.general_2, marginBottom: dimensions.margin_s },
    row: { flexDirection: 'row', justifyContent: 'space-between', columnGap: dimensions.margin_s / 2 },
    tag: { flexShrink: 1 },
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: dimensions.margin_xxl,
      padding: 0,
      borderRadius: dimensions.border_radius_regular,
      backgroundColor: colors.base,
    },
    // Gives way when the cards are too many for the row, as the seven days of the week are.
    space: { width: dimensions.iconSmall, flexShrink: 1 },
    activeCard: { backgroundColor: colors.terciary },
    disabledCard: { backgroundColor: colors.general_3 },
    text: { ...fonts.mediumRegular, color: colors.general_2 },
    activeText: { color: readableColor(colors.base, colors.terciary) },
    disabledText: { color: readableColor(colors.general_2, colors.general_3) },
  });

/**
 * The props not named here are just the selection rules, so they go to pressTag as they are. A
 * rule that is absent counts there as allowed.
 */
export function SquareTags<Key extends TagKey = TagKey>({
  ref,
  tags,
  title,
  defaultTags = [],
  value,
  onChangeTags,
  ...rules
}: SquareTagsProps<Key>) {
  const styles = useStyles(getStyles);
  const [activeTags, setActiveTags] = useFieldValue(value, defaultTags);
  // Depends on defaultTags, so that a select without a list goes back to the present defaults and
  // not to those of the first render.
  useImperativeHandle(ref, () => ({ select: (chosen) => setActiveTags(chosen ?? defaultTags) }), [defaultTags]);
  // Has to stay below the hooks, which must run in the same order at each render, also while there
  // are no tags.
  if (!tags?.length) return null;

  const press = (key: Key) => {
    // With 1 and 2 active, a press on 2 leaves [1]. A press on 3 gives [1, 2, 3], or just [3] when
    // only one may be chosen.
    const pressed = pressTag(activeTags, key, rules);
    // Undefined means that the rules refused to give up the last active card. An empty list is
    // truthy, so an allowed clearing passes and is reported as [].
    if (!pressed) return;
    setActiveTags(pressed);
    onChangeTags?.(pressed);
  };
  return (
    <View style={styles.container}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.row}>
        {tags.map(({ tid, name, label, disabled }) => {
          const selected = activeTags.includes(tid);
          const look = () => {
            // Comes before the check for selected: a disabled card keeps its disabled look even
            // when its key is active.
            if (disabled) return [styles.disabledCard, styles.disabledText] as const;
            // From the empty list both styles are read as undefined, which leaves the base styles
            // alone.
            return selected ? ([styles.activeCard, styles.activeText] as const) : [];
          };
          const [cardStyle, textStyle] = look();
          return (
            <Touchable
              key={tid}
              style={styles.tag}
              activeOpacity={0.8}
              onPress={() => press(tid)}
              disabled={disabled}
              accessibityText={label}
              accessibilityState={{ selected, disabled }}
            >
              <Card contentStyle={[styles.card, cardStyle]}>
                <View style={styles.space} />
                <Text style={[styles.text, textStyle]}>{name}</Text>
                <View style={styles.space} />
              </Card>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}
