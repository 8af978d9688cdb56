import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { CardTitle } from '../../../ui/cards/CardTitle';
import { LeftBorderCard } from '../../../ui/cards/LeftBorderCard';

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

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    facts: { gap: dimensions.margin_s, marginTop: dimensions.margin_s },
  });

/** A project or a call, in its list and at the top of its own screen. */
export function ResearchCard({ status, title, standsOut, onPress, children, buttons, testID }: ResearchCardProps) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.card}>
      <LeftBorderCard standOutCard={standsOut} onPress={onPress} testID={testID}>
        {status}
        <CardTitle hasArrow={!!onPress}>{title}</CardTitle>
        <View style={styles.facts}>{children}</View>
        {buttons}
      </LeftBorderCard>
    </View>
  );
}
