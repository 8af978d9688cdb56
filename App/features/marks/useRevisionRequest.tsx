/*
 * Holds the subject being asked about and the sheet's handle, and sends the request once the
 * student confirms. The caller gets a function to start with, the sheet to render and a flag for
 * the running request; without the sheet rendered, asking would open nothing.
 */
import { useRef, useState } from 'react';
import { t } from '../../core/i18n/Translator';
import { useChange } from '../../ui/hooks/useChange';
import type { BottomModalHandle } from '../../ui/sheets/BottomModal';
import { RevisionRequestModal } from './components/RevisionRequestModal';
import { currentCall } from './examCalls';
import type { SubjectMarks } from './MarksApi';
import MarksActions, { MarksTypes } from './marksSlice';

/** Requests the review of a subject's current exam, after a question in a sheet that the screen has to render. */
export function useRevisionRequest() {
  const modal = useRef<BottomModalHandle>(null);
  // Not cleared on closing, so the question keeps its subject's name while the sheet goes away;
  // the next question replaces it.
  const [subject, setSubject] = useState<SubjectMarks>();
  const { send, isRunning } = useChange({
    failure: t('revision_request_toast_failure'),
    requests: [{ type: MarksTypes.REQUEST_REVISION_REQUEST }],
  });
  const close = () => modal.current?.close();
  return {
    isRunning,
    ask(chosen: SubjectMarks) {
      setSubject(chosen);
      modal.current?.open();
    },
    sheet: (
      <RevisionRequestModal
        ref={modal}
        subject={subject}
        onCancel={close}
        onConfirm={() => {
          // The sheet is closed before the request goes out, so the question can't be confirmed
          // again while the request runs.
          close();
          send(
            MarksActions.requestRevisionRequest(subject && currentCall(subject)?.codigo_linea_acta),
            subject?.nombre_asignatura,
          );
        }}
      />
    ),
  };
}
