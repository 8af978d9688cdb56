/*
 * Shows a programme's name as an accessible header with the brand line beneath it, as used by the
 * tutors list and the history.
 */
import { StyleSheet, Text } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import type { TutorProgram } from '../TutorsApi';

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({ name: { ...fonts.medium, color: colors.general_1 } });

/**
 * A missing name leaves the header text empty, but the line is still drawn.
 */
export function ProgramName({ program }: { program: TutorProgram }) {
  const styles = useStyles(getStyles);
  return (
    <>
      <Text style={styles.name} accessibilityRole="header">
        {program.nombre_programa_lv}
      </Text>
      <BrandLineIcon />
    </>
  );
}
