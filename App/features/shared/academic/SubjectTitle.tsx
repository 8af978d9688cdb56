/*
 * Renders a subject's name as a header, falling back to `ass_nomid` when `nombre_asignatura` is
 * missing or empty, with the code in brackets nested in the same text.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { AcademicSubject } from './subject';

export interface SubjectTitleProps {
  subject: Pick<AcademicSubject, 'nombre_asignatura' | 'ass_nomid' | 'identificador_asignatura'>;
  /** The code stands on a line of its own. */
  codeBelow?: boolean;
  /** Of the name. */
  style?: StyleProp<TextStyle>;
}

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({
    name: { ...fonts.medium, color: colors.general_1 },
    code: { ...fonts.regular, color: colors.general_2 },
  });

/** "Genetics [26012]" */
export function SubjectTitle({ subject, codeBelow, style }: SubjectTitleProps) {
  const styles = useStyles(getStyles);
  const { nombre_asignatura, ass_nomid, identificador_asignatura: code } = subject;
  // `!!` turns a code of 0 or '' into false, which renders nothing; a bare 0 would be printed
  // after the name. With `codeBelow`, code 26012 gives a line break and then "[26012]".
  return (
    <Text style={[styles.name, style]} accessibilityRole="header">
      {nombre_asignatura || ass_nomid}
      {!!code && <Text style={styles.code}>{`${codeBelow ? '\n' : ' '}[${code}]`}</Text>}
    </Text>
  );
}
