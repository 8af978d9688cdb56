/*
 * Shows a row of chips that scrolls sideways and lets the user choose among them. The caller holds
 * the choice: a press has `pressTag` work out the new list of keys, which is announced and handed
 * to `onPressTag`. The chips look different only once that list comes back as `activeTags`. A
 * settings button can follow the chips.
 */
import { ScrollView, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';
import { MIN_TARGET } from '../buttons/touchTarget';
import { announceChoice } from '../fields/announceChoice';
import { SelectorArea } from '../fields/SelectorArea';
import { CircleSmall } from '../pictures/CircleSmall';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { selectorLabel } from '../texts/accessibilityTexts';
import { pressTag, type SelectionRules, type TagItem, type TagKey } from './tagItem';

export interface BasicTagsProps<Key extends TagKey = TagKey> extends SelectionRules {
  /**
   * Null or undefined gives a row without chips; the settings button can still be there.
   */
  tags?: readonly TagItem<Key>[] | null;
  activeTags?: readonly Key[];
  /**
   * Receives the whole new selection, not just the key that was pressed.
   */
  onPressTag?: (activeTags: Key[]) => void;
  /** Takes each chip's `periodo_academico` as its key and text. */
  academicTags?: boolean;
  /**
   * The button stands after the last chip and scrolls along with the row.
   */
  showSettingsTag?: boolean;
  onPressSettings?: () => void;
  accesibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  const margin = dimensions.margin_s / 2;
  // The row cuts off what reaches beyond it, also the room to touch a chip.
  const reach = Math.max(0, (MIN_TARGET - dimensions.margin_xl) / 2 - margin);
  // The negative margin takes back the padding of `row`, so the room for touches adds nothing to
  // the height in the layout. With a target of 44, a chip height of 32 and a margin of 4, `reach`
  // is 6 - 4 = 2; where the margin already suffices it is 0. Every chip has a border, so choosing
  // one changes its colour and not its size.
  return StyleSheet.create({
    scroll: { flexGrow: 0, marginVertical: -reach },
    row: { paddingHorizontal: dimensions.margin_m - margin, paddingVertical: reach },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      height: dimensions.margin_xl,
      margin,
      paddingHorizontal: dimensions.margin_m,
      borderRadius: dimensions.border_radius_large,
      borderWidth: 1,
      borderColor: colors.transparent,
      backgroundColor: colors.base,
    },
    activeChip: { borderColor: readableColor(colors.secondary, colors.base) },
    icon: { marginRight: dimensions.margin_s },
    text: { ...fonts.regular, color: colors.general_2 },
    settings: { margin },
  });
};

export function BasicTags<Key extends TagKey = TagKey>({
  tags,
  activeTags = [],
  onPressTag,
  allowMultipleSelection,
  allowDeselectAll,
  academicTags,
  showSettingsTag,
  onPressSettings,
  accesibilityLabel,
  style,
  testID = 'basicTags',
}: BasicTagsProps<Key>) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);

  // A chip without a period keeps its `tid` and name even with `academicTags`. The check is
  // against undefined, so a period of 0 still counts and gives the text '0'.
  const chips = tags?.map(({ tid, name, icon, periodo_academico: period }) =>
    academicTags && period !== undefined ? { key: period, text: String(period), icon } : { key: tid, text: name, icon },
  );
  // When `pressTag` returns nothing, the press has no effect: there is no announcement and no call
  // to the caller. Otherwise the new list tells what happened: if it contains the key, the chip
  // was chosen, else it was given up.
  const press = (key: Key, text: string) => {
    const pressed = pressTag(activeTags, key, { allowMultipleSelection, allowDeselectAll });
    if (!pressed) return;
    announceChoice(text, pressed.includes(key));
    onPressTag?.(pressed);
  };
  // The texts follow the order of the chips, not the order in which they were chosen. They serve
  // the label of the whole area.
  const chosen = chips?.filter(({ key }) => activeTags.includes(key)).map(({ text }) => text);

  return (
    <SelectorArea label={selectorLabel(accesibilityLabel, chosen, tags)} testID={testID}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={[styles.row, style]}
      >
        {chips?.map(({ key, text, icon: Icon }) => {
          // `includes` doesn't convert types, so an active key of '5' won't mark a chip whose key
          // is the number 5.
          const selected = activeTags.includes(key);
          return (
            <Touchable
              key={key}
              style={[styles.chip, selected && styles.activeChip]}
              activeOpacity={0.8}
              onPress={() => press(key, text)}
              accessibilityState={{ selected }}
            >
              {Icon && <ThemeIcon icon={Icon} small color={colors.general_2} style={styles.icon} />}
              <Text style={styles.text}>{text}</Text>
            </Touchable>
          );
        })}
        {showSettingsTag && (
          <Touchable onPress={onPressSettings} accessibityText={t('settings_title')} style={styles.settings}>
            <CircleSmall>
              <ThemeIcon
                icon={images.settings}
                small
                strokeWidth={dimensions.icons_stroke_width}
                color={colors.general_1}
              />
            </CircleSmall>
          </Touchable>
        )}
      </ScrollView>
    </SelectorArea>
  );
}
