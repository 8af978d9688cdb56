/*
 * Draws a pressable card for one programme, with its name above three coloured counts of active,
 * blocked and closed students. The counts are first gathered in a list that joins each number with
 * its label and colours, and one CircleStatus is drawn for each entry.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { CardTitle } from '../../../ui/cards/CardTitle';
import { CircleStatus } from '../../../ui/indicators/CircleStatus';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import type { TutoredProgram } from '../TutoredStudentsApi';

interface ProgramCardProps {
  data: TutoredProgram;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Three counts of at least 28% take 84% of the width, which leaves 16% for the two gaps between
 * them. They grow evenly into what is left, and one that doesn't fit wraps to the next line.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    counts: { flexDirection: 'row', flexWrap: 'wrap', gap: dimensions.margin_s },
    // Equal shares, unless a label needs more.
    count: { flexGrow: 1, minWidth: '28%' },
  });

/** A programme, with the number of its students by status. */
export function ProgramCard({ data, onPress, style }: ProgramCardProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The order here is the order on the screen. The labels also serve as keys below, so their
  // translations have to differ.
  const counts = [
    {
      number: data.estudiantes_activos,
      label: t('tutored_students_active'),
      numberColor: colors.status_green,
      backgroundColor: colors.status_light_green,
    },
    {
      number: data.estudiantes_bloqueados,
      label: t('tutored_students_blocked'),
      numberColor: colors.status_red,
      backgroundColor: colors.status_light_red,
    },
    {
      number: data.estudiantes_cerrados,
      label: t('tutored_students_closed'),
      numberColor: colors.status_blue,
      backgroundColor: colors.status_light_blue,
    },
  ];
  // The number is taken apart from the rest of the entry because it may be missing, in which case
  // 0 is shown.
  return (
    <Card onPress={onPress} containerStyle={style} testID="ProgramCard">
      <CardTitle hasArrow>{data.nombre_programa_usuario}</CardTitle>
      <BrandLineIcon />
      <View style={styles.counts}>
        {counts.map(({ number, ...look }) => (
          <CircleStatus key={look.label} {...look} number={number ?? 0} style={styles.count} />
        ))}
      </View>
    </Card>
  );
}
