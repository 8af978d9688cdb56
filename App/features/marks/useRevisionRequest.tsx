import { useRef, useState } from 'react';
import { useIsConnected } from '../../core/config/useIsConnected';
import { t } from '../../core/i18n/Translator';
import { useChange } from '../../ui/hooks/useChange';
import { showToast } from '../../ui/messages/showToast';
import type { BottomModalHandle } from '../../ui/sheets/BottomModal';
import { RevisionRequestModal } from './components/RevisionRequestModal';
import { currentCall } from './examCalls';
import type { SubjectMarks } from './MarksApi';
import MarksActions from './marksSlice';

/**
 * Requests the review of a subject's current exam, after a question in a sheet that the screen has to draw. Whatever
 * comes of it, the marks are loaded anew.
 */
export function useRevisionRequest(reload: () => void) {
  const modal = useRef<BottomModalHandle>(null);
  const [subject, setSubject] = useState<SubjectMarks>();
  const isConnected = useIsConnected();
  const { send, isRunning } = useChange({
    failure: t('revision_request_toast_failure'),
    tell(outcome) {
      showToast(outcome);
      // Without a connection the marks on show stay.
      if (outcome.type === 'error' && isConnected) reload();
    },
    onSuccess: reload,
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
