/*
 * Writes the attendance percentage and the number of missed classes in one row, with a bar for the
 * percentage below. Each figure is handled on its own, so one can be missing while the other is
 * shown.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { writeCount, writeNumber } from '../../core/i18n/numbers';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { PercentBar } from '../indicators/PercentBar';

export interface AssistanceData {
  /** 0 to 100. */
  porcentaje_asistencia?: number | string | null;
  /**
   * 0 is a known figure and is written out; only null and undefined leave the text empty.
   */
  numero_faltas?: number | string | null;
}

export interface StudentCardAssistanceDataProps {
  data: AssistanceData;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: dimensions.margin_s / 4 },
    text: { ...fonts.titilliumWebRegular, color: colors.general_2 },
  });

/** Somebody without figures yet hasn't been absent all the time. */
const isKnown = (figure: string | number | null | undefined) => figure !== undefined && figure !== null;

export function StudentCardAssistanceData({ data, style }: StudentCardAssistanceDataProps) {
  const styles = useStyles(getStyles);
  const { porcentaje_asistencia: percent, numero_faltas: missed } = data;
  // 85 or '85' gives 0.85. An undefined figure gives NaN and null gives 0, and neither draws a
  // bar. A real 0 draws none either, but its text still says 0%.
  const fraction = Number(percent) / 100;
  // Both texts are rendered even when empty, so that the missed classes stay at the right edge.
  return (
    <View style={style} testID="StudentCardAssistanceData">
      <View style={styles.row}>
        <Text style={styles.text}>
          {isKnown(percent) && `${writeNumber(percent)}% ${t('assist_control_text_percent')}`}
        </Text>
        <Text style={styles.text}>{isKnown(missed) && writeCount(missed, 'assist_control_missing_classes')}</Text>
      </View>
      {!!fraction && <PercentBar percent={fraction} />}
    </View>
  );
}
