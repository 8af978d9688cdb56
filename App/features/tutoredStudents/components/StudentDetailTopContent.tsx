/*
 * Shows the top of a student's page: status, name, programme, average and progress. Everything
 * comes from the one student object that is passed in, and the frame around it is the shared
 * TopContent, which gets the same object. Programme and average are left out when there is nothing
 * to tell, whereas the progress stays.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { writeNumber } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Status } from '../../../ui/indicators/Status';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { TopContent } from '../../shared/tutoring/TopContent';
import { studentName, tutorStatusMapping } from '../../shared/tutoring/tutoring';
import type { TutoredStudent } from '../TutoredStudentsApi';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    name: { ...fonts.bold, color: colors.general_1 },
    program: { ...fonts.regular, color: colors.general_2, marginTop: dimensions.margin_s / 2 },
    fact: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s / 2, marginTop: dimensions.margin_s },
    label: { ...fonts.regular, color: colors.general_2, flexShrink: 1 },
    value: { ...fonts.roboto_bold_14, color: colors.general_1 },
  });

/** Who the student is, and how the studies go. */
export function StudentDetailTopContent({ data, style }: { data: TutoredStudent; style?: StyleProp<ViewStyle> }) {
  // The whole theme is kept, as tutorStatusMapping takes it and not just the colours.
  const { theme } = useTheme();
  const { colors, images } = theme;
  const styles = useStyles(getStyles);
  const { estado_expediente, nombre_programa_usuario, promedio_papa, porcentaje_avance } = data;
  // Number turns a missing average into NaN and '0.0' into 0, and both hide the row, while '4.2'
  // shows it. A missing progress counts as 0 and is still written. The double negation before the
  // programme name keeps an empty string from being rendered outside a Text, which React Native
  // doesn't allow. Each fact is one accessible element, so a screen reader reads the label and its
  // value together.
  return (
    <TopContent data={data} style={style} testID="StudentDetailTopContent">
      <Status small status={{ codigo: estado_expediente }} statusMap={tutorStatusMapping(theme)} />
      <Text style={styles.name} accessibilityRole="header">
        {studentName(data)}
      </Text>
      {!!nombre_programa_usuario && <Text style={styles.program}>{nombre_programa_usuario}</Text>}
      {!!Number(promedio_papa) && (
        <View style={styles.fact} accessible>
          <Text style={styles.label}>{t('tutored_students_average')}</Text>
          <Text style={styles.value}>{writeNumber(promedio_papa)}</Text>
          <ThemeIcon
            icon={images.arrowUp}
            small
            color={readableColor(colors.status_green, colors.general_background)}
          />
        </View>
      )}
      <View style={styles.fact} accessible>
        <Text style={styles.label}>{t('tutored_students_percent')}</Text>
        <Text style={styles.value}>{`${writeNumber(porcentaje_avance ?? 0)}%`}</Text>
      </View>
    </TopContent>
  );
}
