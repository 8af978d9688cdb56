import { useRef, useState } from 'react';
import { useIsConnected } from '../../core/config/useIsConnected';
import { t } from '../../core/i18n/Translator';
import { useChange } from '../../ui/hooks/useChange';
import { Loading } from '../../ui/messages/Loading';
import { showToast } from '../../ui/messages/showToast';
import { BottomModal, type BottomModalHandle } from '../../ui/sheets/BottomModal';
import { useDrafts } from '../shared/drafts/useDrafts';
import { type TrainingDraft, TrainingRequestForm } from './components/TrainingRequestForm';
import type { TrainingEdition, TrainingItem } from './TrainingApi';
import TrainingActions, { TrainingTypes } from './trainingSlice';

const EMPTY: TrainingDraft = { priority: 1 };

/** Asks for a place on an edition of a course, in a sheet that the screen has to render. */
export function useTrainingRequest(trainingId: TrainingItem['clave_formacion']) {
  const drafts = useDrafts('trainingRequests');
  const modal = useRef<BottomModalHandle>(null);
  const [editionId, setEditionId] = useState<TrainingEdition['clave_edicion']>();
  const [draft, setDraft] = useState(EMPTY);
  // What is pressed in the sheet may belong to the render before the last letter.
  const written = useRef(draft);
  const write = (next: TrainingDraft) => {
    written.current = next;
    setDraft(next);
  };
  const formOf = (edition: typeof editionId) => `${trainingId} ${edition}`;
  const keep = (filled: TrainingDraft | null) => drafts.keep(formOf(editionId), filled);
  const isConnected = useIsConnected();
  const { send, isRunning } = useChange({
    success: t('modal_saved'),
    failure: t('request_error'),
    tell(outcome) {
      // Until the connection is back the sheet waits with what was typed.
      if (isConnected) modal.current?.close();
      showToast(outcome);
    },
    // What was refused is there for the next try, with what is corrected of it.
    onEnd: (isSuccess) => keep(isSuccess ? null : written.current),
    requests: [{ type: TrainingTypes.TRAINING_REQUEST_REQUEST, request: { clave_formacion: trainingId } }],
  });
  return {
    isRunning,
    ask(chosen: TrainingEdition['clave_edicion']) {
      setEditionId(chosen);
      write(drafts.find(formOf(chosen)) ?? EMPTY);
      modal.current?.open();
    },
    sheet: (
      <BottomModal ref={modal} testID="TrainingRequestModal">
        <TrainingRequestForm
          draft={draft}
          onChange={(changes) => {
            write({ ...written.current, ...changes });
            if (drafts.find(formOf(editionId))) keep(written.current);
          }}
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
