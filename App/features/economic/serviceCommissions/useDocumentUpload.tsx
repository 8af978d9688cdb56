import { useState } from 'react';
import { useFileUpload } from '../../shared/uploads/useFileUpload';
import type { ServiceCommission } from './ServiceCommissionsApi';
import ServiceCommissionsActions from './serviceCommissionsSlice';

type Id = ServiceCommission['id_comision'];

/** Attaches files to trips. The sheet belongs among the children of the screen. */
export function useDocumentUpload(options?: Parameters<typeof useFileUpload>[0]) {
  const [uploadingId, setUploadingId] = useState<Id>();
  const { open, ...upload } = useFileUpload(options);
  return {
    ...upload,
    /** The trip that the sheet was opened for last. */
    uploadingId,
    openModalUpload(id: Id) {
      setUploadingId(id);
      open(`trip ${id}`, (file) => ServiceCommissionsActions.serviceCommissionsAddDocumentRequest(file, id));
    },
  };
}
