/*
 * Draws one poll of a list as a card with its icon, name, an arrow and its status. It opens
 * nothing by itself: a press hands the record to onPressType. Icon and status are derived from
 * that same record, so a renewed list is enough to bring the card up to date.
 */
import { StyleSheet, Text, View } from 'react-native';
import { showWord } from '../../../core/i18n/knownWords';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { PollSummary } from '../PollsApi';
import { pollIcon } from '../pollRules';
import { PollsStatus } from './PollsStatus';

interface PollsTypeCardProps {
  type: PollSummary;
  /**
   * Gets the whole record, so the caller can take the code from it without searching the list.
   */
  onPressType: (type: PollSummary) => void;
}

/**
 * The flex of the name takes the width that is left, which keeps the arrow at the end of the row
 * and lets a long name wrap.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    content: { gap: dimensions.margin_m },
    head: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m },
    name: { ...fonts.bold, color: colors.general_1, flex: 1 },
  });

/** A poll to choose from. */
export function PollsTypeCard({ type, onPressType }: PollsTypeCardProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <Card
      onPress={() => onPressType(type)}
      containerStyle={styles.card}
      contentStyle={styles.content}
      testID="PollsTypeCard"
    >
      <View style={styles.head}>
        <ThemeIcon icon={images[pollIcon(type)]} color={colors.general_1} />
        <Text style={styles.name} accessibilityRole="header">
          {showWord(type.nombre_encuesta)}
        </Text>
        <ThemeIcon icon={images.chevronRight} />
      </View>
      <PollsStatus data={type} />
    </Card>
  );
}
