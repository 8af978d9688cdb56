/*
 * Draws a card with a name and, beside it, something to press. The name takes the free width,
 * which pushes the button to the end of the row.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { LinkButton } from '../../../ui/buttons/LinkButton';
import { Card } from '../../../ui/cards/Card';

interface LinkCardProps {
  name?: string;
  /**
   * Without a link and without a button, the card shows the name alone.
   */
  link?: string;
  /** Takes the place of the button that opens `link`. */
  button?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m },
    name: { ...fonts.medium, flex: 1, color: colors.general_1 },
  });

/**
 * The ?? falls back to the link for null and undefined alone, so a caller that passes false as
 * button gets no button, even with a link.
 */
export function LinkCard({ name, link, button, style }: LinkCardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <Card style={style} contentStyle={styles.content}>
      <Text style={styles.name}>{name}</Text>
      {button ?? (!!link && <LinkButton link={link} icon={images.linkWeb} />)}
    </Card>
  );
}
