import { useRef } from 'react';
import { UploadModal, type UploadModalHandle } from '../../../ui/fields/UploadModal';
import { type ChangeOptions, useChange } from '../../../ui/hooks/useChange';
import type { ServiceCommission } from './ServiceCommissionsApi';
import ServiceCommissionsActions from './serviceCommissionsSlice';

type Id = ServiceCommission['id_comision'];

/** Attaches files to trips. The sheet belongs among the children of the screen. */
export function useDocumentUpload({ onSuccess, ...options }: ChangeOptions = {}) {
  const modal = useRef<UploadModalHandle>(null);
  const commissionId = useRef<Id>(undefined);
  const { send, isRunning } = useChange({
    ...options,
    onSuccess() {
      modal.current?.clear();
      onSuccess?.();
    },
  });
  return {
    isRunning,
    openModalUpload(id: Id) {
      // What was typed for one trip describes no file of another.
      if (id !== commissionId.current) modal.current?.clear();
      commissionId.current = id;
      modal.current?.open();
    },
    sheet: (
      <UploadModal
        ref={modal}
        onSelect={(file) =>
          send(ServiceCommissionsActions.serviceCommissionsAddDocumentRequest(file, commissionId.current))
        }
      />
    ),
  };
}
