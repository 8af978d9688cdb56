import { every, latest } from '../../../core/store/bindings';
import type { Feature } from '../../../navigation/feature';
import { lazyComponent } from '../../../ui/lazyComponent';
import { downloadApis } from './DownloadsApi';
import { DownloadsTypes, downloadsSlice } from './downloadsSlice';
import { getDownloadFile, getDownloads } from './downloadsWorkflows';

/** Documents of all features: they open, and tell what becomes of them, wherever the person is. */
export const downloads: Feature = {
  slices: [downloadsSlice],
  bindings: [
    latest(DownloadsTypes.DOWNLOADS_REQUEST, getDownloads, downloadApis),
    every(DownloadsTypes.DOWNLOAD_WAITING_FILE_REQUEST, getDownloadFile, downloadApis),
  ],
  overTabs: lazyComponent(() => import('./DownloadNotices'), 'DownloadNotices'),
};
