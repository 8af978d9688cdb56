import { getFileType, parseFileName } from '../core/DateUtils';
import { fetchDownload } from '../core/deviceFunctions';
import { t } from '../core/i18n/Translator';
import { serviceErrorLog } from '../core/Utils';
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
    showToast({ type: 'error', text2: t('download_error') });
  }
}
