import { getFileType, parseFileName } from '../core/DateUtils';
import { t } from '../core/i18n/Translator';
import { serviceErrorLog } from '../core/logs';
import { fetchDownload } from '../core/saveFile';
import { currentState } from '../core/store/storeAccess';
import { allowedLink } from '../platform/allowedLink';
import { showToast } from './messages/showToast';
import { openOutside } from './openOutside';

const isOffline = () => currentState().config.internetConnection === false;

/** Downloads and opens a file; where there is none, opens the link. */
export async function openDocument(file?: string | null, link?: string | null): Promise<void> {
  if (!file) {
    if (link) openOutside(link);
    return;
  }
  const tellFailure = () => showToast({ type: 'error', text2: t(isOffline() ? 'no_internet' : 'download_error') });
  // The phone would wait for a connection, and open the file out of nowhere.
  if (isOffline()) return tellFailure();
  try {
    const address = allowedLink(file);
    const name = parseFileName(address);
    await fetchDownload(name, address, getFileType(name));
  } catch (error) {
    serviceErrorLog(error);
    tellFailure();
  }
}
