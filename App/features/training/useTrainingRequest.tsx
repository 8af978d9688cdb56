import { useRef, useState } from 'react';
import { useIsConnected } from '../../core/config/useIsConnected';
import { t } from '../../core/i18n/Translator';
import { currentState } from '../../core/store/storeAccess';
import { useChange } from '../../ui/hooks/useChange';
import { Loading } from '../../ui/messages/Loading';
import { showToast } from '../../ui/messages/showToast';
import { BottomModal, type BottomModalHandle } from '../../ui/sheets/BottomModal';
import { type TrainingDraft, TrainingRequestForm } from './components/TrainingRequestForm';
import type { TrainingEdition, TrainingItem } from './TrainingApi';
import TrainingActions, { requestFormOf, TrainingTypes } from './trainingSlice';

/** What was refused is there for the next try, also when the course was left meanwhile. */
function draftFor(course: Parameters<typeof requestFormOf>[0]): TrainingDraft {
  const refused = currentState().training.drafts.find(({ form }) => form === requestFormOf(course))?.filled;
  return { priority: refused?.prioridad ?? 1, reason: refused?.motivo };
}

/** Asks for a place on an edition of a course, in a sheet that the screen has to draw. */
export function useTrainingRequest(trainingId: TrainingItem['clave_formacion']) {
  const modal = useRef<BottomModalHandle>(null);
  const [editionId, setEditionId] = useState<TrainingEdition['clave_edicion']>();
  const [draft, setDraft] = useState<TrainingDraft>({ priority: 1 });
  // What is pressed in the sheet may belong to the drawing before the last letter.
  const written = useRef(draft);
  const write = (changes: Partial<TrainingDraft>) => {
    written.current = { ...written.current, ...changes };
    setDraft(written.current);
  };
  const isConnected = useIsConnected();
  const { send, isRunning } = useChange({
    success: t('modal_saved'),
    failure: t('request_error'),
    tell(outcome) {
      // Until the connection is back the sheet waits with what was typed.
      if (isConnected) modal.current?.close();
      showToast(outcome);
    },
    requests: [{ type: TrainingTypes.TRAINING_REQUEST_REQUEST, request: { clave_formacion: trainingId } }],
  });
  return {
    isRunning,
    ask(chosen: TrainingEdition['clave_edicion']) {
      setEditionId(chosen);
      write(draftFor({ clave_formacion: trainingId, clave_edicion: chosen }));
      modal.current?.open();
    },
    sheet: (
      <BottomModal ref={modal} testID="TrainingRequestModal">
        <TrainingRequestForm
          draft={draft}
          onChange={write}
          isSending={isRunning}
          onSend={() =>
            send(
              TrainingActions.trainingRequestRequest({
                clave_formacion: trainingId,
                clave_edicion: editionId,
                motivo: written.current.reason,
                prioridad: written.current.priority,
              }),
            )
          }
        />
        {isRunning && <Loading />}
      </BottomModal>
    ),
  };
}
