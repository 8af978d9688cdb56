/*
 * Draws a subject as a card with its title, a line of short facts and room for extra content
 * beside them. One optional callback decides between two forms: with onPress it is a pressable row
 * with an arrow, without it a heading with a larger margin and its own title style. The facts are
 * worked out on each render from whichever fields the subject has.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { writeCount } from '../../../core/i18n/numbers';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { SubjectTitle } from '../../shared/academic/SubjectTitle';
import type { AcademicSubject } from '../../shared/academic/subject';

interface SubjectCardProps {
  subject: AcademicSubject;
  /** Without it the card heads the subject's own screen. */
  onPress?: () => void;
  /** Stands beside the facts. */
  children?: ReactNode;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  // Shared by the outer line and the facts inside it, so that both keep the same distances when
  // they wrap.
  const gaps = { columnGap: dimensions.margin_m, rowGap: dimensions.margin_s / 2 };
  return StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    row: { minHeight: dimensions.card_xs },
    head: { marginVertical: dimensions.margin_m },
    headTitle: fonts.mediumRegular,
    line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', ...gaps },
    facts: { flexDirection: 'row', flexWrap: 'wrap', ...gaps },
    fact: { ...fonts.small, color: colors.general_2 },
  });
};

/**
 * The two counts are tested differently. Zero credits are falsy and drop out, whereas a student
 * count of 0 is a number and is still written; a count that came as a string is left out.
 */
function describe({ group, creditos, tipo_asignatura, numero_alumnos: students }: AcademicSubject) {
  const facts = [
    group,
    creditos && writeCount(creditos, 'credits_menu_title'),
    tipo_asignatura,
    typeof students === 'number' && writeCount(students, 'teacher_subject_students'),
  ];
  // Takes out what the conditions above left as undefined, null, false, 0 or an empty string, so
  // that no empty Text takes up a gap.
  return facts.filter(Boolean);
}

/**
 * Without onPress the facts are grouped as one accessible element, so a screen reader reads them
 * together.
 */
export function SubjectCard({ subject, onPress, children }: SubjectCardProps) {
  const styles = useStyles(getStyles);
  return (
    <Card
      onPress={onPress}
      showArrowIcon={!!onPress}
      style={[styles.card, onPress ? styles.row : styles.head]}
      testID="SubjectCard"
    >
      <SubjectTitle subject={subject} style={!onPress && styles.headTitle} />
      <BrandLineIcon />
      <View style={styles.line}>
        <View style={styles.facts} accessible={!onPress}>
          {describe(subject).map((fact, index) => (
            <Text key={index} style={styles.fact}>
              {fact}
            </Text>
          ))}
        </View>
        {children}
      </View>
    </Card>
  );
}
