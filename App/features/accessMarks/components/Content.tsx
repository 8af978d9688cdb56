/*
 * Lays out the results of one exam according to its code. For G40 it goes through the programmes,
 * each with a title, a summary card and its subjects. For other exams it draws one summary card
 * for the whole, followed by the subjects of each phase. Only the branch that applies is read:
 * phases are ignored for G40, and programmes for the rest.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { type AccessExam, type AccessExamResult, AccessExamTypes } from '../AccessMarksApi';
import { AccessMarksSubjectList } from './AccessMarksSubjectList';
import { AccessMarksSummaryCard } from './AccessMarksSummaryCard';

interface ContentProps {
  accessMarks: AccessExamResult;
  type: AccessExam['codigo_prueba'];
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { padding: dimensions.margin_m, gap: dimensions.margin_m },
    section: { gap: dimensions.margin_m },
    title: { ...fonts.bold, color: colors.general_1, marginTop: dimensions.margin_s },
  });

/**
 * Takes a single string, so callers join the parts of a title beforehand.
 */
function Title({ children }: { children: string }) {
  const styles = useStyles(getStyles);
  return (
    <Text style={styles.title} accessibilityRole="header">
      {children}
    </Text>
  );
}

/** The results of one exam: as a whole with its phases, or one by one those of its programmes. */
export function Content({ accessMarks: { programas, fases, ...summary }, type }: ContentProps) {
  const styles = useStyles(getStyles);
  // A missing list of programmes or phases counts as empty, so nothing is drawn for it. A
  // programme's title drops missing parts together with the dash: "12" and "Arts" give "12 -
  // Arts", and "Arts" alone stays "Arts". A phase without a name loses its title but keeps its
  // subjects.
  return (
    <View style={styles.content} testID="Content">
      {type === AccessExamTypes.G40 ? (
        (programas ?? []).map(({ codigo_programa, nombre_programa, materias, ...program }, index) => (
          <View key={index} style={styles.section}>
            <Title>{[codigo_programa, nombre_programa].filter(Boolean).join(' - ')}</Title>
            <AccessMarksSummaryCard data={program} type={type} />
            <AccessMarksSubjectList subjects={materias} />
          </View>
        ))
      ) : (
        <>
          <AccessMarksSummaryCard data={summary} type={type} />
          {(fases ?? []).map(({ fase, materias }, index) => (
            <View key={index} style={styles.section}>
              {!!fase && <Title>{fase}</Title>}
              <AccessMarksSubjectList subjects={materias} />
            </View>
          ))}
        </>
      )}
    </View>
  );
}
