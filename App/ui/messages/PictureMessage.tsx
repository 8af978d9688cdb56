/*
 * Centres a picture, a title, a text and optional children in a column that scrolls when it is
 * taller than the screen. The picture takes its size from a hook and its colour from the theme,
 * while the texts come from the caller.
 */
import type { ComponentType, ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import type { IllustrationProps } from '../../Assets/illustrations/illustrations';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { usePictureSize } from '../hooks/usePictureSize';

export interface PictureMessageProps {
  picture: ComponentType<IllustrationProps>;
  title?: string;
  text?: string;
  /**
   * Left undefined, the title wraps over as many lines as it needs; a number cuts it off there.
   * `textLines` does the same for the text.
   */
  titleLines?: number;
  textLines?: number;
  /** Lies under the text and scrolls with it. */
  children?: ReactNode;
}

/**
 * `flexGrow: 1` stretches short content to the height of the scroll view, so that `justifyContent`
 * has room to centre it. Longer content grows past that height and scrolls.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: dimensions.margin_m },
    title: { ...fonts.titiliumweb_bold_26, color: colors.general_1, textAlign: 'center' },
    text: { ...fonts.mediumRegular, color: colors.general_2, textAlign: 'center' },
  });

/** A page that says one thing, under a large picture. */
export function PictureMessage({
  picture: Picture,
  title = '',
  text = '',
  titleLines,
  textLines,
  children,
}: PictureMessageProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  // One number serves as both width and height, so the picture gets a square.
  const size = usePictureSize();
  return (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <Picture width={size} height={size} fill={colors.primary} />
      <Text style={styles.title} numberOfLines={titleLines} accessibilityRole="header">
        {title}
      </Text>
      <Text style={styles.text} numberOfLines={textLines}>
        {text}
      </Text>
      {children}
    </ScrollView>
  );
}
