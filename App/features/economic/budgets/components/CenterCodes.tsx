/*
 * Shows the code of a cost centre and that of the exercise at the two ends of a line.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import type { CenterBalance } from '../BudgetsApi';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: dimensions.margin_s },
    code: { ...fonts.regular, color: colors.general_2, flexShrink: 1 },
  });

/**
 * A missing code leaves its text empty, but the element stays, so the other code keeps its side of
 * the line.
 */
export function CenterCodes({ data: { codigo_centro_gasto, codigo_ejercicio } }: { data: CenterBalance }) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.row}>
      <Text style={styles.code}>{codigo_centro_gasto}</Text>
      <Text style={styles.code}>{codigo_ejercicio}</Text>
    </View>
  );
}
