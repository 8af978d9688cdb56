/*
 * Draws a card for one subject: its name, the marks it got on the way, and the final mark in bold.
 * The steps are collected in a list first, so that those without a mark can be left out before
 * anything is drawn.
 */
import { StyleSheet, Text, View } from 'react-native';
import { writeNumber } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import type { AccessSubjectMark } from '../AccessMarksApi';

/**
 * `flexShrink` lets a long label wrap instead of pushing the mark beside it out of the row.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    name: { ...fonts.medium, color: colors.general_1 },
    marks: { gap: dimensions.margin_s },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: dimensions.margin_m },
    label: { ...fonts.regular, color: colors.general_2, flexShrink: 1 },
    final: { ...fonts.roboto_bold_14, color: colors.general_1 },
  });

/** One subject of an exam, with its mark at each step to the final one. */
export function AccessMarksSubjectCard({ data }: { data: AccessSubjectMark }) {
  const styles = useStyles(getStyles);
  // A zero is a real mark and has to survive the filter, which a plain truthiness test would not
  // allow: of 5, 0, null and an empty string, 5 and 0 remain. Both revisions have the same label,
  // so their order here is what tells them apart, and a label can't serve as a key.
  const steps = [
    { label: t('access_marks_subjects_initial'), mark: data.calificacion_inicial },
    { label: t('access_marks_subjects_verified'), mark: data.calificacion_verificada },
    { label: t('access_marks_subjects_revised'), mark: data.calificacion_revisiones },
    { label: t('access_marks_subjects_revised'), mark: data.calificacion_2revision },
  ].filter(({ mark }) => mark || mark === 0);
  // The final mark stands outside the steps, so its row is there even when the mark is null.
  return (
    <Card testID="SubjectCard">
      <Text style={styles.name} accessibilityRole="header">
        {data.materia}
      </Text>
      <BrandLineIcon />
      <View style={styles.marks}>
        {steps.map(({ label, mark }, index) => (
          <View key={index} style={styles.row}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.label}>{writeNumber(mark)}</Text>
          </View>
        ))}
        <View style={styles.row}>
          <Text style={styles.final}>{t('access_marks_subjects_final')}</Text>
          <Text style={styles.final}>{writeNumber(data.calificacion_final)}</Text>
        </View>
      </View>
    </Card>
  );
}
