import { useEffect } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { announce } from '../../platform/accessibility';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    error: {
      ...fonts.small,
      color: colors.error_text,
      marginHorizontal: dimensions.margin_s,
      marginTop: dimensions.margin_s / 2,
    },
  });

/** What is wrong with a field, under it; screen readers say it when it appears. */
export function FieldError({ error }: { error?: string }) {
  const styles = useStyles(getStyles);
  useEffect(() => {
    // The other platforms read live regions by themselves.
    if (error && Platform.OS === 'ios') announce(error);
  }, [error]);
  return <View accessibilityLiveRegion="polite">{Boolean(error) && <Text style={styles.error}>{error}</Text>}</View>;
}
