import { useEffect } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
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

interface FieldErrorProps {
  error?: string;
  /** The colour that it stands on, where that is neither the screen's nor a card's. */
  ground?: string;
}

/** What is wrong with a field, under it; screen readers say it when it appears. */
export function FieldError({ error, ground }: FieldErrorProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  useEffect(() => {
    // The other platforms read live regions by themselves.
    if (error && Platform.OS === 'ios') announce(error);
  }, [error]);
  return (
    <View accessibilityLiveRegion="polite">
      {Boolean(error) && (
        <Text style={[styles.error, ground && { color: readableColor(colors.error_text, ground) }]}>{error}</Text>
      )}
    </View>
  );
}
