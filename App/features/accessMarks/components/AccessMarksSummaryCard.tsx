/*
 * Draws the card that sums up an exam or a programme, with an illustration beside the marks. The
 * exam code picks the component for the marks: two kinds have their own, and the rest show a
 * single final mark.
 */
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { type AccessExam, AccessExamTypes, type AccessSummary } from '../AccessMarksApi';
import { AccessMarksExam } from './AccessMarksExam';
import { EvauContent } from './EvauContent';
import { G25Content } from './G25Content';

interface AccessMarksSummaryCardProps {
  /**
   * Either a whole exam or one programme of it: both share the summary fields.
   */
  data: AccessSummary;
  type: AccessExam['codigo_prueba'];
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    content: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    marks: { flex: 1 },
  });

function SummaryMarks({ data, type }: AccessMarksSummaryCardProps) {
  // Compared by value, so it is the code "GRA" that leads to `EvauContent`. An unknown or missing
  // code matches neither test and falls through to `nota_final`.
  if (type === AccessExamTypes.EVAU) return <EvauContent data={data} />;
  if (type === AccessExamTypes.G25) return <G25Content data={data} />;
  return <AccessMarksExam mark={data.nota_final} />;
}

/** What an exam or a programme comes to; each kind of exam has its own marks. */
export function AccessMarksSummaryCard({ data, type }: AccessMarksSummaryCardProps) {
  const { theme, isDark } = useTheme();
  const { colors, dimensions, images } = theme;
  const styles = useStyles(getStyles);
  const Graduation = isDark ? images.illustrations.graduationDark : images.illustrations.graduation;
  // The marks have `flex: 1` and take the width that the illustration leaves. For G40 there is no
  // illustration, so they get all of it; `Content` draws one such card for each programme there.
  return (
    <Card contentStyle={styles.content} testID="accessMarksSummaryCard">
      <View style={styles.marks}>
        <SummaryMarks data={data} type={type} />
      </View>
      {type !== AccessExamTypes.G40 && (
        <Graduation width={dimensions.image_xl} height={dimensions.card_xs} fill={colors.primary} />
      )}
    </Card>
  );
}
