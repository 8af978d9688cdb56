import { defineSlice } from '../../../core/store/defineSlice';
import type { DownloadArea, DownloadItem } from './DownloadsApi';
import { type DownloadType, downloadLists } from './downloadTypes';

type ListKey = (typeof downloadLists)[DownloadType];

/** Of each kind of documents the page received last. */
type Lists = { [Key in ListKey]?: DownloadItem[] } & {
  [Key in `${ListKey}_hasMorePages` | `${ListKey}_isServiceError`]?: boolean;
};

export interface DownloadsState extends Lists {
  /** A list is loading, or a document that the screen waits for. */
  loading: boolean;
  /** A document was asked for. */
  loadingWaitingFile: boolean;
  /** The caller's mark of that document, for the one button that was pressed. */
  downloadIndex: number | string | null;
  /** The last document could not be had, which the person doesn't know yet. */
  isFileServiceError: boolean;
  /** The back end prepares the last document and will announce it, which the person doesn't know yet. */
  showModalWaiting: boolean;
  /** Documents can't be saved without the storage permission. */
  isModalOpen: boolean;
}

declare module '../../../core/store/StoreState' {
  interface StoreState {
    downloads: DownloadsState;
  }
}

const INITIAL_STATE: DownloadsState = {
  loading: false,
  loadingWaitingFile: false,
  downloadIndex: null,
  isFileServiceError: false,
  showModalWaiting: false,
  isModalOpen: false,
};

// Nothing outlives a restart, and no document is ever held here: the workflow opens it.
export const downloadsSlice = defineSlice(
  'downloads',
  INITIAL_STATE,
  {
    downloadsRequest: (
      downloadType: DownloadType,
      downloadApi: DownloadArea,
      page = 0,
      downloadCategory?: string,
      isWidget?: boolean,
    ) => ({ downloadType, downloadApi, page, downloadCategory, isWidget }),
    downloadsSuccess: (downloads: DownloadItem[], downloadType: DownloadType, hasMorePages = false) => ({
      downloads,
      downloadType,
      hasMorePages,
    }),
    downloadsFailure: (error: string, downloadType: DownloadType) => ({ error, downloadType }),
    /** `downloadType` is what the person calls the document here, and `highDownload` has it prepared. */
    downloadWaitingFileRequest: (
      download: DownloadItem,
      downloadApi: DownloadArea,
      downloadCategory?: string,
      isWidget?: boolean,
      downloadType?: string,
      highDownload = false,
      index: number | string | null = null,
    ) => ({ download, downloadApi, downloadCategory, isWidget, downloadType, highDownload, index }),
    downloadWaitingFileSuccess: (showModalWaiting = false) => ({ showModalWaiting }),
    downloadWaitingFileFailure: (error: string) => ({ error }),
    openDownloadModal: (openModal: boolean) => ({ openModal }),
    clearFileError: () => ({}),
    closeWaitingModal: () => ({}),
  },
  {
    downloadsRequest: (_state, { downloadType }) => ({
      loading: true,
      [`${downloadLists[downloadType]}_isServiceError`]: false,
    }),
    downloadsSuccess: (_state, { downloads, downloadType, hasMorePages }) => ({
      loading: false,
      [downloadLists[downloadType]]: downloads,
      [`${downloadLists[downloadType]}_hasMorePages`]: hasMorePages,
    }),
    downloadsFailure: (_state, { downloadType }) => ({
      loading: false,
      [`${downloadLists[downloadType]}_isServiceError`]: true,
    }),
    downloadWaitingFileRequest: (_state, { highDownload, index }) => ({
      loading: !highDownload,
      loadingWaitingFile: true,
      downloadIndex: index,
      isFileServiceError: false,
      showModalWaiting: false,
    }),
    downloadWaitingFileSuccess: (_state, { showModalWaiting }) => ({
      loading: false,
      loadingWaitingFile: false,
      showModalWaiting,
    }),
    downloadWaitingFileFailure: () => ({ loading: false, loadingWaitingFile: false, isFileServiceError: true }),
    openDownloadModal: (_state, { openModal }) => ({ isModalOpen: openModal }),
    clearFileError: () => ({ isFileServiceError: false }),
    closeWaitingModal: () => ({ showModalWaiting: false }),
  },
);

export const { Types: DownloadsTypes, Actions: DownloadsActions } = downloadsSlice;
export default DownloadsActions;
