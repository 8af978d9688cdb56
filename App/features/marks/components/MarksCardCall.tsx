import { t } from '../../../core/i18n/Translator';
import { isFinal, partialsOf } from '../examCalls';
import type { ExamCall } from '../MarksApi';
import { MarksCardExam } from './MarksCardExam';
import { MarksCardPartialList } from './MarksCardPartialList';

interface MarksCardCallProps {
  call: ExamCall;
  /** Surveys have to be answered first. */
  pendingEvaluations: boolean;
}

/** One exam call among all those of a subject: its mark, or its partial ones. */
export function MarksCardCall({ call, pendingEvaluations }: MarksCardCallProps) {
  const partials = partialsOf(call);
  if (partials.length === 0) {
    return (
      <MarksCardExam
        title={call.nombre_convocatoria}
        subtitle={isFinal(call) ? t('marks_final') : undefined}
        markNumber={call.calificacion_numerica}
        markString={call.descripcion_calificacion}
        pendingEvaluations={pendingEvaluations}
      />
    );
  }
  return (
    <>
      <MarksCardExam title={call.nombre_convocatoria} />
      <MarksCardPartialList partials={partials} pendingEvaluations={pendingEvaluations} />
    </>
  );
}
