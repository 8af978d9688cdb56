/*
 * Lays out the figures of one credit on a card: codes, title and total first, then the balance
 * with its ring and what is spent. It formats no amounts itself; `Balance` does so for the
 * available one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { Card } from '../../../../ui/cards/Card';
import type { Amount } from '../BudgetsApi';
import { Balance } from './Balance';

interface FiguresCardProps {
  /** Above the title. */
  codes?: ReactNode;
  /**
   * Also names the balance for screen readers. A title of 0 or an empty text is left out.
   */
  title?: string | number | null;
  /**
   * Finished text, or false from a check such as `isKnown(x) && text`, which leaves the line out.
   */
  credit?: string | false;
  available: Amount;
  /** The part of the credit that is available. */
  share: number;
  /**
   * Handed to `Balance` as its child, so it still shows when the available amount isn't known.
   */
  spent?: string | false;
  testID: string;
}

/**
 * Vertical margins add up in React Native, so half of `margin_s` on each card makes one whole
 * `margin_s` between two.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    title: { ...fonts.medium, color: colors.general_1 },
    line: { ...fonts.regular, color: colors.general_2 },
  });

/** How far a credit is spent. */
export function FiguresCard({ codes, title, credit, available, share, spent, testID }: FiguresCardProps) {
  const styles = useStyles(getStyles);
  return (
    <Card containerStyle={styles.card} testID={testID}>
      {codes}
      {!!title && (
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
      )}
      {credit && <Text style={styles.line}>{credit}</Text>}
      <Balance name={title} amount={available} share={share}>
        {spent && <Text style={styles.line}>{spent}</Text>}
      </Balance>
    </Card>
  );
}
