import { getFileType, parseFileName } from '../core/DateUtils';
import { t } from '../core/i18n/Translator';
import { serviceErrorLog } from '../core/logs';
import { fetchDownload } from '../core/saveFile';
import { currentState } from '../core/store/storeAccess';
import { showToast } from './messages/showToast';
import { openOutside } from './openOutside';

/** Downloads and opens a file; where there is none, opens the link. */
export async function openDocument(file?: string | null, link?: string | null): Promise<void> {
  if (!file) {
    if (link) openOutside(link);
    return;
  }
  try {
    await fetchDownload(parseFileName(file), file, getFileType(file));
  } catch (error) {
    serviceErrorLog(error);
    const isOffline = currentState().config.internetConnection === false;
    showToast({ type: 'error', text2: t(isOffline ? 'no_internet' : 'download_error') });
  }
}
