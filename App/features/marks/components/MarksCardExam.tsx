/*
 * Draws one row: names on the left and, on the right, either an eye or the mark as a number, words
 * or both. It keeps no state; the caller decides about surveys through pendingEvaluations, which
 * wins over a mark passed along with it. With a title alone the row serves as a heading, which is
 * how MarksCardCall uses it above the parts of a call.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { writeNumber } from '../../../core/i18n/numbers';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { hasValue } from '../examCalls';
import type { ExamCall } from '../MarksApi';

interface MarksCardExamProps {
  title?: string | null;
  subtitle?: string;
  markNumber?: ExamCall['calificacion_numerica'];
  markString?: string | null;
  /** An eye stands for the mark. */
  pendingEvaluations?: boolean;
  /**
   * Applied after the row's own style, so it can override that.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * The names take the room that is left and the mark stops at half the row, so long words wrap
 * instead of pushing the title out.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', paddingVertical: dimensions.margin_s, gap: dimensions.margin_s },
    names: { flex: 1 },
    title: { ...fonts.roboto_bold_14, color: colors.general_2 },
    small: { ...fonts.roboto_medium_12, color: colors.general_2 },
    mark: { maxWidth: '50%', alignItems: 'flex-end' },
    number: { ...fonts.roboto_medium_24, color: colors.general_2 },
    words: { ...fonts.roboto_medium_12, color: colors.general_2, textAlign: 'right' },
  });

/** An exam call, or a part of one, with its mark. */
export function MarksCardExam({
  title,
  subtitle,
  markNumber,
  markString,
  pendingEvaluations,
  style,
}: MarksCardExamProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // A screen reader takes the row as one element. A plain truth test would drop a mark of 0, so
  // hasValue decides on the number. For the texts, !! keeps an empty string from becoming a bare
  // child of a View, where React Native wants a Text.
  return (
    <View style={[styles.row, style]} accessible testID="marksCardExam">
      <View style={styles.names}>
        {!!title && <Text style={styles.title}>{title}</Text>}
        {!!subtitle && <Text style={styles.small}>{subtitle}</Text>}
      </View>
      {pendingEvaluations ? (
        <ThemeIcon icon={images.eyeOff} small color={colors.general_2} />
      ) : (
        <View style={styles.mark}>
          {hasValue(markNumber) && <Text style={styles.number}>{writeNumber(markNumber)}</Text>}
          {!!markString && <Text style={styles.words}>{markString}</Text>}
        </View>
      )}
    </View>
  );
}
