/*
 * Draws a row of cards for choosing a study level, with placeholders until the levels arrive. The
 * back end decides which levels appear and in what order, while CatalogStudyLevels supplies the
 * icon and the wording, matched by key.
 */
import { StyleSheet, Text, View } from 'react-native';
import { accentColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { BasicPlaceholder } from '../../../ui/placeholders/BasicPlaceholder';
import { CatalogStudyLevels } from '../CatalogStudyLevels';
import type { CatalogOption } from '../SubjectsCatalogApi';

interface LevelCardsProps {
  /** Absent while they are awaited. */
  levels?: readonly CatalogOption[];
  /**
   * Receives the option as it came from the back end, not the app's own row, so its name still
   * fits later requests.
   */
  onPress: (level: CatalogOption) => void;
}

/**
 * Each cell has flex 1, so however many cards there are, they share the width equally.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: dimensions.margin_m, marginHorizontal: dimensions.margin_m },
    cell: { flex: 1 },
    card: { minHeight: dimensions.catalog_card_type },
    content: { alignItems: 'center', justifyContent: 'center', gap: dimensions.margin_s },
    name: { ...fonts.medium, color: colors.general_1, textAlign: 'center' },
  });

/** The study levels side by side. One that the app doesn't know has no card. */
export function LevelCards({ levels, onPress }: LevelCardsProps) {
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  const { dimensions } = theme;
  const rows = CatalogStudyLevels(theme);
  // Used for placeholders and real cards alike, so that both have the same frame.
  const frame = { containerStyle: styles.cell, style: styles.card, adjustToContainer: true };
  // Only absent levels bring placeholders, one for each level the app knows. An empty list has
  // arrived and gives an empty row.
  if (!levels) {
    return (
      <View style={styles.row}>
        {rows.map(({ key }) => (
          <Card key={key} {...frame}>
            <BasicPlaceholder regular />
          </Card>
        ))}
      </View>
    );
  }
  return (
    <View style={styles.row}>
      {levels.map((level) => {
        // The fallback lets an unknown level be destructured; its Icon is then undefined and the
        // next line skips it. The capital letter is needed, as JSX takes a lower-case tag for a
        // built-in element.
        const { name, widgetIcon: Icon } = rows.find(({ key }) => key === level.name) ?? {};
        if (!Icon) return null;
        return (
          <Card key={level.name} {...frame} contentStyle={styles.content} onPress={() => onPress(level)}>
            <Icon
              width={dimensions.size_64}
              height={dimensions.size_64}
              stroke={accentColor(theme)}
              strokeWidth={dimensions.icons_stroke_width_normal}
            />
            <Text style={styles.name} accessibilityRole="header">
              {name}
            </Text>
          </Card>
        );
      })}
    </View>
  );
}
