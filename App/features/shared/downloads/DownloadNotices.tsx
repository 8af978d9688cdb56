/*
 * Turns the flags of the downloads slice into what the person sees: a toast for a failure, one
 * sheet for a document that is prepared for later and one for a refused permission. Dismissing any
 * of them dispatches an action that lowers its flag, so that the same notice can come again.
 */
import { useEffect } from 'react';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import { serviceErrorLog } from '../../../core/logs';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { removeDocuments } from '../../../platform/files';
import { startTimeout } from '../../../platform/timers';
import { showToast } from '../../../ui/messages/showToast';
import { DownloadModal } from './DownloadModal';
import DownloadsActions from './downloadsSlice';
import { HighDemandDownloadModal } from './HighDemandDownloadModal';

const AFTER_START = 3_000;

/** Tells what becomes of a document, wherever the person is by then. */
export function DownloadNotices() {
  const dispatch = useAppDispatch();
  const isConnected = useIsConnected();
  const notices = useSlice('downloads', 'isFileServiceError', 'failedFile', 'showModalWaiting', 'isModalOpen');

  useEffect(() => {
    if (!notices.isFileServiceError) return;
    const reason = t(isConnected ? 'download_error' : 'no_internet');
    showToast({ type: 'error', text1: notices.failedFile ?? undefined, text2: reason });
    // With several documents on their way, a second may fail after this one. If the flag stayed
    // true, that failure wouldn't change it, the effect wouldn't run again and no toast would
    // show.
    dispatch(DownloadsActions.clearFileError());
  }, [notices.isFileServiceError]);

  // The last run may have ended while a document was open.
  useEffect(() => startTimeout(() => removeDocuments().catch(serviceErrorLog), AFTER_START), []);

  return (
    <>
      <HighDemandDownloadModal
        isVisible={notices.showModalWaiting}
        close={() => dispatch(DownloadsActions.closeWaitingModal())}
      />
      <DownloadModal
        isVisible={notices.isModalOpen}
        close={() => dispatch(DownloadsActions.openDownloadModal(false))}
      />
    </>
  );
}
