/*
 * Lays out entries as cards in one or two columns, with an optional title above and a free
 * component below. It knows nothing of where an entry leads: a press hands the entry back to the
 * caller. The look changes in two independent ways, for featured entries and for cards on the
 * institutional colour, and the two combine.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { iconByName } from '../../Assets/images';
import type { ScreenEntry } from '../../core/menu/webviewSlice';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { TextIconCard } from '../../ui/cards/TextIconCard';
import { useLargeLetters } from '../../ui/hooks/useLetterScale';

interface SectionEntry extends ScreenEntry {
  featuredLink?: boolean;
}

/**
 * Generic so that onPress gets the caller's own entry type back, with any fields it adds.
 */
interface MenuSectionProps<Entry extends SectionEntry> {
  items: readonly Entry[];
  onPress: (entry: Entry) => void;
  title?: string;
  showTitle?: boolean;
  /**
   * Has no effect when showTitle is false, since the bar is part of the title row.
   */
  showTitleBar?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  /** Two cards a row, unless large letters need all of it. */
  halfWidth?: boolean;
  /** The cards lie on the university's colour. */
  isInstitutional?: boolean;
  bottomComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Each card has half of margin_s around it, so neighbours are a whole one apart: were it 8, 4 and
 * 4. The title row has the same side margin and lines up with the cards. A last odd card keeps its
 * 50% width.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    section: { paddingTop: dimensions.margin_m, paddingHorizontal: dimensions.size_12 },
    titleRow: {
      flexDirection: 'row',
      alignItems: 'center',
      marginVertical: dimensions.margin_s,
      marginHorizontal: dimensions.margin_s / 2,
    },
    bar: {
      width: dimensions.border_radius_small,
      alignSelf: 'stretch',
      marginRight: dimensions.margin_s,
      borderRadius: dimensions.border_radius_small,
      backgroundColor: colors.secondary,
    },
    title: { ...fonts.roboto_bold_18, flex: 1, color: colors.general_1 },
    cards: { flexDirection: 'row', flexWrap: 'wrap' },
    half: { width: '50%' },
    full: { width: '100%' },
    card: { flexGrow: 1, margin: dimensions.margin_s / 2 },
    featured: { borderWidth: dimensions.border_ml, borderColor: colors.terciary },
    featuredOnColor: { borderColor: colors.white },
  });

/** A titled grid of entry cards: an area of the menu, a part of the settings. */
export function MenuSection<Entry extends SectionEntry>({
  items,
  onPress,
  title,
  showTitle = true,
  showTitleBar = true,
  titleStyle,
  halfWidth = true,
  isInstitutional,
  bottomComponent,
  style,
}: MenuSectionProps<Entry>) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The hook has to come first: after a false halfWidth, the && would skip it and change the
  // number of hooks between renders.
  const hasColumns = !useLargeLetters() && halfWidth;
  // The key joins id and key, so that pair must be unique within items. In a card's style list the
  // later border colour wins, which is why featuredOnColor follows featured: it replaces the
  // colour and keeps the width.
  return (
    <View style={[styles.section, style]} testID="menuSection">
      {showTitle && (
        <View style={styles.titleRow}>
          {showTitleBar && <View style={styles.bar} />}
          <Text style={[styles.title, titleStyle]} accessibilityRole="header">
            {title}
          </Text>
        </View>
      )}
      <View style={styles.cards}>
        {items.map((entry) => (
          <View key={`${entry.id}/${entry.key}`} style={hasColumns ? styles.half : styles.full}>
            <TextIconCard
              title={entry.title ?? ''}
              icon={iconByName(images, entry.iconName)}
              onPress={() => onPress(entry)}
              transparentStyle={isInstitutional}
              notShadow={entry.featuredLink}
              style={[
                styles.card,
                entry.featuredLink && styles.featured,
                entry.featuredLink && isInstitutional && styles.featuredOnColor,
              ]}
            />
          </View>
        ))}
      </View>
      {bottomComponent}
    </View>
  );
}
