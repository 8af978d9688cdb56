/*
 * Puts a heading above a block of an event's content, marked as a header for screen readers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';

/**
 * The section brings its own space below, so sections can be stacked without a gap around them.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    section: { marginBottom: dimensions.margin_xl },
    title: { ...fonts.roboto_medium_18, color: colors.general_1, marginBottom: dimensions.margin_m },
  });

export function EventSection({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.section}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {children}
    </View>
  );
}
