/*
 * Draws a card's title in a row, with an optional arrow at its end. The text takes the remaining
 * width and may shrink, so a long title wraps beside the arrow and doesn't push it out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { ThemeIcon } from '../pictures/ThemeIcon';

interface CardTitleProps {
  children: ReactNode;
  /** An arrow tells that a press shows more. */
  hasArrow?: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'flex-start', gap: dimensions.margin_s },
    title: { ...fonts.medium, flex: 1, minWidth: 0, color: colors.general_1 },
  });

/**
 * The header role is given only when there is content, so that an empty title doesn't become a
 * heading for screen readers.
 */
export function CardTitle({ children, hasArrow }: CardTitleProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.row}>
      <Text style={styles.title} accessibilityRole={children ? 'header' : undefined}>
        {children}
      </Text>
      {hasArrow && <ThemeIcon icon={images.chevronRight} />}
    </View>
  );
}
