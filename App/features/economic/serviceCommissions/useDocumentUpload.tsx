import { useRef, useState } from 'react';
import { UploadModal, type UploadModalHandle } from '../../../ui/fields/UploadModal';
import { type ChangeOptions, useChange } from '../../../ui/hooks/useChange';
import type { ServiceCommission } from './ServiceCommissionsApi';
import ServiceCommissionsActions from './serviceCommissionsSlice';

type Id = ServiceCommission['id_comision'];

/** Attaches files to trips. The sheet belongs among the children of the screen. */
export function useDocumentUpload({ onSuccess, ...options }: ChangeOptions = {}) {
  const modal = useRef<UploadModalHandle>(null);
  const commissionId = useRef<Id>(undefined);
  const [uploadingId, setUploadingId] = useState<Id>();
  const { send, isRunning } = useChange({
    ...options,
    onSuccess() {
      modal.current?.clear();
      onSuccess?.();
    },
  });
  return {
    /** Meanwhile no other file can be chosen: what is typed for it would go when the first one has arrived. */
    isRunning,
    /** The trip that a file was sent to last. */
    uploadingId,
    openModalUpload(id: Id) {
      // What was typed for one trip describes no file of another.
      if (id !== commissionId.current) modal.current?.clear();
      commissionId.current = id;
      modal.current?.open();
    },
    sheet: (
      <UploadModal
        ref={modal}
        onSelect={(file) => {
          setUploadingId(commissionId.current);
          send(
            ServiceCommissionsActions.serviceCommissionsAddDocumentRequest(file, commissionId.current),
            file.description,
          );
        }}
      />
    ),
  };
}
