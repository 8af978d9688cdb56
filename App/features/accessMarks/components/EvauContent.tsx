/*
 * Shows the final grade of a summary and, on demand, the two marks behind it. The data comes in
 * through the props and goes straight to the rows, with the numbers written by writeNumber. The
 * open state belongs to the component alone, so each mount starts folded and nothing in the store
 * knows of it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { writeNumber } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import type { AccessSummary } from '../AccessMarksApi';
import { AccessMarksExam } from './AccessMarksExam';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { gap: dimensions.margin_s, alignItems: 'flex-start' },
    part: { ...fonts.regular, color: colors.general_2 },
    mark: { ...fonts.mediumSmall, color: colors.general_1 },
  });

/** The final grade, and on demand the two that it is made of. */
export function EvauContent({ data: { nota_final, nota_bachillerato, nota_prueba } }: { data: AccessSummary }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const [isOpen, setIsOpen] = useState(false);
  // Built on each render, whether open or not, so the labels are translated anew each time. The
  // label is also the React key of its row, so the two translations have to differ.
  const parts = [
    { label: t('access_marks_summary_bachelor'), mark: nota_bachillerato },
    { label: t('access_marks_summary_test'), mark: nota_prueba },
  ];
  return (
    <View style={styles.content} testID="evauContent">
      <AccessMarksExam mark={nota_final} />
      {isOpen &&
        parts.map(({ label, mark }) => (
          <Text key={label} style={styles.part}>
            {label} <Text style={styles.mark}>{writeNumber(mark)}</Text>
          </Text>
        ))}
      <Button
        label={t('access_marks_summary_detail')}
        iconLeft={isOpen ? images.chevronUp : images.chevronDown}
        onPress={() => setIsOpen(!isOpen)}
      />
    </View>
  );
}
