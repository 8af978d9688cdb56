/*
 * Draws a small status box in the warning colours around a text that the caller has already
 * translated.
 */
import { StyleSheet } from 'react-native';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { StatusBox } from '../../../ui/indicators/StatusBox';

/**
 * Leaves the spacing below to the parent, such as the gap in `GroupRow`.
 */
const styles = StyleSheet.create({ box: { marginBottom: 0 } });

/** Warns a teacher that a group is empty. */
export function NoStudents({ label }: { label: string }) {
  const { colors, images } = useTheme().theme;
  return (
    <StatusBox
      label={label}
      icon={images.alertTriangle}
      color={colors.warning}
      textColor={colors.warning_text}
      small
      style={styles.box}
    />
  );
}
