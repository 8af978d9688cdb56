/*
 * Draws participants under an optional heading, one contact card for each. It serves for a whole
 * group or for a piece of one: a caller that splits a group gives the title with the first piece
 * alone, and the later pieces simply follow.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import type { TranslationKey } from '../../../../translations/en';
import type { ProjectParticipant } from '../ResearchProjectsApi';
import { ContactProjectCard } from './ContactProjectCard';

interface ParticipantGroup {
  /** Absent where a group goes on. */
  title?: TranslationKey;
  /**
   * An empty list leaves just the title, if there is one, and the block's top margin.
   */
  contacts: readonly ProjectParticipant[];
}

/**
 * The gap inside a block equals the margin above it, so a group split over several blocks is
 * spaced like one that isn't.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    group: { gap: dimensions.margin_m, marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_m },
    title: { ...fonts.medium, color: colors.general_1 },
  });

/** The people who take part in a project in the same way. */
export function ParticipantsProjectCard({ data: { title, contacts } }: { data: ParticipantGroup }) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.group} testID="ParticipantsProjectCard">
      {title && (
        <Text style={styles.title} accessibilityRole="header">
          {t(title)}
        </Text>
      )}
      {contacts.map((contact, index) => (
        <ContactProjectCard key={index} data={contact} />
      ))}
    </View>
  );
}
