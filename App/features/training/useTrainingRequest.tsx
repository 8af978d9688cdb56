import { useRef, useState } from 'react';
import { useIsConnected } from '../../core/config/useIsConnected';
import { t } from '../../core/i18n/Translator';
import { useChange } from '../../ui/hooks/useChange';
import { Loading } from '../../ui/messages/Loading';
import { showToast } from '../../ui/messages/showToast';
import { BottomModal, type BottomModalHandle } from '../../ui/sheets/BottomModal';
import { type TrainingDraft, TrainingRequestForm } from './components/TrainingRequestForm';
import type { TrainingEdition, TrainingItem } from './TrainingApi';
import TrainingActions from './trainingSlice';

const NEW_DRAFT: TrainingDraft = { priority: 1, reason: undefined };

/** Asks for a place on an edition of a course, in a sheet that the screen has to draw. */
export function useTrainingRequest(trainingId: TrainingItem['clave_formacion'], reload: () => void) {
  const modal = useRef<BottomModalHandle>(null);
  const [editionId, setEditionId] = useState<TrainingEdition['clave_edicion']>();
  const [draft, setDraft] = useState(NEW_DRAFT);
  // What is pressed in the sheet may belong to the drawing before the last letter.
  const written = useRef(draft);
  const write = (changes: Partial<TrainingDraft>) => {
    written.current = { ...written.current, ...changes };
    setDraft(written.current);
  };
  const startAfresh = () => write(NEW_DRAFT);
  const isSent = useRef(false);
  const isConnected = useIsConnected();
  const { send, isRunning } = useChange({
    success: t('modal_saved'),
    failure: t('request_error'),
    tell(outcome) {
      // Until the connection is back the sheet waits with what was typed.
      if (isConnected) modal.current?.close();
      showToast(outcome);
    },
    onSuccess() {
      startAfresh();
      reload();
    },
  });
  return {
    isRunning,
    ask(chosen: TrainingEdition['clave_edicion']) {
      isSent.current = false;
      setEditionId(chosen);
      modal.current?.open();
    },
    sheet: (
      <BottomModal
        ref={modal}
        // After a failure the next opening has what was sent.
        onModalHide={() => !isSent.current && startAfresh()}
        testID="TrainingRequestModal"
      >
        <TrainingRequestForm
          draft={draft}
          onChange={write}
          isSending={isRunning}
          onSend={() => {
            isSent.current = true;
            send(
              TrainingActions.trainingRequestRequest({
                clave_formacion: trainingId,
                clave_edicion: editionId,
                motivo: written.current.reason,
                prioridad: written.current.priority,
              }),
            );
          }}
        />
        {isRunning && <Loading />}
      </BottomModal>
    ),
  };
}
