import { useRef } from 'react';
import type { Action } from '../../../core/store/action';
import { type DescribedFile, UploadModal, type UploadModalHandle } from '../../../ui/fields/UploadModal';
import { type ChangeOptions, useChange } from '../../../ui/hooks/useChange';
import { useDrafts } from '../drafts/useDrafts';

/** Attaches files to records. The sheet belongs among the children of the screen. */
export function useFileUpload(options?: Omit<ChangeOptions, 'onEnd'>) {
  const drafts = useDrafts('files');
  const modal = useRef<UploadModalHandle>(null);
  const form = useRef('');
  const toRequest = useRef<(file: DescribedFile) => Action>(undefined);
  const sent = useRef('');
  const { send, isRunning } = useChange({
    ...options,
    onEnd: (isSuccess) => !isSuccess && drafts.keep(form.current, sent.current),
  });
  return {
    /** Meanwhile the sheet can't be opened: a failure gives the description back to what it was opened for last. */
    isRunning,
    /** The name tells what the file is for: a description that was refused is there again for the same. */
    open(name: string, request: (file: DescribedFile) => Action) {
      if (name !== form.current) modal.current?.clear();
      form.current = name;
      toRequest.current = request;
      modal.current?.open(drafts.find(name));
    },
    sheet: (
      <UploadModal
        ref={modal}
        onSelect={(file) => {
          if (!toRequest.current) return;
          sent.current = file.description;
          drafts.keep(form.current, null);
          send(toRequest.current(file), file.description);
        }}
      />
    ),
  };
}
