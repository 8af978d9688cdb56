import { getFileType, parseFileName } from '../core/DateUtils';
import { t } from '../core/i18n/Translator';
import { serviceErrorLog } from '../core/logs';
import { fetchDownload } from '../core/saveFile';
import { currentState } from '../core/store/storeAccess';
import { allowedLink } from '../platform/allowedLink';
import { showToast } from './messages/showToast';
import { openOutside } from './openOutside';

const isOffline = () => currentState().config.internetConnection === false;

const LONGEST_WAIT = 20_000;
/** A viewer needs it to come up, and a browser says nothing of how far it is with a file. */
const TIME_TO_SHOW = 1000;

/** Until when a file that was asked for is on its way: another press doesn't ask for it once more. */
const expected = new Map<string, number>();

/** Downloads and opens a file; where there is none, opens the link. */
export async function openDocument(file?: string | null, link?: string | null): Promise<void> {
  if (!file) {
    if (link) openOutside(link);
    return;
  }
  const tellFailure = () => showToast({ type: 'error', text2: t(isOffline() ? 'no_internet' : 'download_error') });
  // The phone would wait for a connection, and open the file out of nowhere.
  if (isOffline()) return tellFailure();
  if (performance.now() < (expected.get(file) ?? 0)) return;
  expected.set(file, performance.now() + LONGEST_WAIT);
  try {
    const address = allowedLink(file);
    const name = parseFileName(address);
    await fetchDownload(name, address, getFileType(name));
    expected.set(file, performance.now() + TIME_TO_SHOW);
  } catch (error) {
    expected.delete(file);
    serviceErrorLog(error);
    tellFailure();
  }
}
