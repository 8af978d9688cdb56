import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { isFinal, partialsOf } from '../examCalls';
import type { ExamCall } from '../MarksApi';
import { MarksCardExam } from './MarksCardExam';

interface MarksCardCallProps {
  call: ExamCall;
  /** Surveys have to be answered first. */
  isHidden: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    partials: { ...fonts.small, color: colors.general_2 },
    border: { borderBottomWidth: dimensions.border_m, borderBottomColor: colors.general_3 },
  });

/** One exam call among all those of a subject: its mark, or its partial ones. */
export function MarksCardCall({ call, isHidden }: MarksCardCallProps) {
  const styles = useStyles(getStyles);
  const partials = partialsOf(call);
  if (partials.length === 0) {
    return (
      <MarksCardExam
        title={call.nombre_convocatoria}
        subtitle={isFinal(call) ? t('marks_final') : undefined}
        markNumber={call.calificacion_numerica}
        markString={call.descripcion_calificacion}
        isHidden={isHidden}
      />
    );
  }
  return (
    <>
      <MarksCardExam title={call.nombre_convocatoria} />
      <Text style={styles.partials}>{t('marks_partials')}</Text>
      {partials.map(({ nombre_parcial, calificacion_parcial }, index) => (
        <MarksCardExam
          key={index}
          title={nombre_parcial}
          markNumber={calificacion_parcial}
          isHidden={isHidden}
          style={index < partials.length - 1 && styles.border}
        />
      ))}
    </>
  );
}
