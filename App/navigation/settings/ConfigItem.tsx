/*
 * Draws one row of a configuration list and turns what the caller passes into its controls.
 * isActive decides whether the button at the start removes or adds, grip whether there is a handle
 * at the end, and onLongPress whether the card is wrapped in a further touchable. The row keeps no
 * state: it calls the same onPress in both directions, and the caller works out which one is
 * meant.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { IconComponent } from '../../core/theme/icon';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../../ui/buttons/Touchable';
import { TextIconCard } from '../../ui/cards/TextIconCard';
import { Square } from '../../ui/pictures/Square';
import { actionLabel } from '../../ui/texts/accessibilityTexts';

export interface ConfigItemData {
  /**
   * The row itself doesn't read this; it identifies the item in the lists of keys that the
   * configuration screens exchange with their list.
   */
  key: string;
  title?: string | null;
  description?: string;
  icon?: IconComponent;
  /** Once active, it stays so. */
  isFixed?: boolean;
}

interface ConfigItemProps {
  item: ConfigItemData;
  isActive?: boolean;
  /** Adds the item or removes it. */
  onPress: () => void;
  onLongPress?: () => void;
  /** What makes the grip one; a row without it can't be dragged. */
  grip?: ViewProps;
  isDragged?: boolean;
}

const getStyles = ({ colors, dimensions }: Theme) => {
  // The margins of a dragged row shrink by as much as its border exceeds border_ml, so margin and
  // border together take the same room as with a border of that width. With a border_l of 4, a
  // border_ml of 1 and a margin_m of 16, moreBorder is 3, and 13 + 4 equals 16 + 1.
  const moreBorder = dimensions.border_l - dimensions.border_ml;
  return StyleSheet.create({
    row: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    dragged: {
      borderWidth: dimensions.border_l,
      borderColor: colors.primary,
      marginHorizontal: dimensions.margin_m - moreBorder,
      marginVertical: dimensions.margin_s / 2 - moreBorder,
    },
    button: {
      width: dimensions.margin_xxl,
      height: dimensions.margin_xxl,
      alignItems: 'center',
      justifyContent: 'center',
    },
  });
};

/** A row of a configuration list: its add or remove button, the item, and the grip by which it is dragged. */
export function ConfigItem({ item, isActive, onPress, onLongPress, grip, isDragged }: ConfigItemProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Sign, colour and label follow isActive together. An active item that is fixed gets an empty
  // view of the button's size instead, which keeps its text in line with the other rows; while
  // inactive, it can still be added.
  const SignIcon = isActive ? images.remove : images.add;
  const label = actionLabel(t(isActive ? 'accessibility_remove' : 'accessibility_add'), item.title);
  const card = (
    <TextIconCard
      title={item.title ?? ''}
      subtitle={item.description}
      icon={item.icon}
      notShadow={isDragged}
      style={[styles.row, isDragged && styles.dragged]}
      startContent={
        isActive && item.isFixed ? (
          <View style={styles.button} />
        ) : (
          <Touchable style={styles.button} onPress={onPress} accessibityText={label}>
            <SignIcon
              width={dimensions.icon_size}
              height={dimensions.icon_size}
              stroke={colors.base}
              fill={isActive ? colors.status_red : colors.status_green}
            />
          </Touchable>
        )
      }
      endContent={
        grip && (
          <View {...grip}>
            <Square>
              <images.drag width={dimensions.icon_size} height={dimensions.icon_size} stroke={colors.general_2} />
            </Square>
          </View>
        )
      }
    />
  );
  if (!onLongPress) return card;
  // Were the whole row one element, a screen reader could reach neither of its buttons.
  return (
    <Touchable notAccessible activeOpacity={1} onLongPress={onLongPress}>
      {card}
    </Touchable>
  );
}
