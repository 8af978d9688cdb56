import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { LeftBorderCard } from '../../../ui/cards/LeftBorderCard';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';

interface ResearchCardProps {
  /** Above the title. */
  status: ReactNode;
  title?: string | null;
  standsOut?: boolean;
  /** Opens the whole record. */
  onPress?: () => void;
  /** The facts. */
  children: ReactNode;
  /** Below the facts. */
  buttons?: ReactNode;
  testID: string;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    heading: { flexDirection: 'row', alignItems: 'flex-start', gap: dimensions.margin_s },
    title: { ...fonts.medium, flex: 1, minWidth: 0, color: colors.general_1 },
    facts: { gap: dimensions.margin_s, marginTop: dimensions.margin_s },
  });

/** A project or a call, in its list and at the top of its own screen. */
export function ResearchCard({ status, title, standsOut, onPress, children, buttons, testID }: ResearchCardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.card}>
      <LeftBorderCard standOutCard={standsOut} onPress={onPress} testID={testID}>
        {status}
        <View style={styles.heading}>
          <Text style={styles.title} accessibilityRole={title ? 'header' : undefined}>
            {title}
          </Text>
          {onPress && <ThemeIcon icon={images.chevronRight} />}
        </View>
        <View style={styles.facts}>{children}</View>
        {buttons}
      </LeftBorderCard>
    </View>
  );
}
