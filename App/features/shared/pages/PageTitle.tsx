/*
 * Shows a page's title by itself, as a heading for screen readers, and nothing when it is null,
 * undefined or empty.
 */
import { StyleSheet, Text } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { CmsPage } from './CmsPage';

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({ title: { ...fonts.mediumBold, color: colors.general_1 } });

export function PageTitle({ title }: Pick<CmsPage, 'title'>) {
  // Stands before the early return, since hooks must run in the same order whether a title has
  // come or not.
  const styles = useStyles(getStyles);
  if (!title) return null;
  return (
    <Text style={styles.title} accessibilityRole="header">
      {title}
    </Text>
  );
}
