import type { Action } from '../../../core/store/action';
import { defineSlice } from '../../../core/store/defineSlice';
import type { DownloadArea, DownloadItem } from './DownloadsApi';
import { type DownloadType, downloadLists } from './downloadTypes';

type ListKey = (typeof downloadLists)[DownloadType];

/** Of each kind of documents the page received last. */
type Lists = { [Key in ListKey]?: DownloadItem[] } & {
  [Key in `${ListKey}_hasMorePages` | `${ListKey}_isServiceError`]?: boolean;
};

/** A document that was asked for and isn't here yet. */
interface AskedDocument {
  /** What asked for it. */
  request: Action;
  /** The back end prepares it for later, and the screen doesn't wait. */
  isPrepared: boolean;
  index: number | string | null;
}

export interface DownloadsState extends Lists {
  asked: readonly AskedDocument[];
  /** A list is loading, or a document that the screen waits for. */
  loading: boolean;
  /** A document was asked for. */
  loadingWaitingFile: boolean;
  /** The caller's mark of the document that was asked for last, for the one button that was pressed. */
  downloadIndex: number | string | null;
  /** The last document could not be had, which the person doesn't know yet. */
  isFileServiceError: boolean;
  /** What that one is called. */
  failedFile: string | null;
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
  asked: [],
  loading: false,
  loadingWaitingFile: false,
  downloadIndex: null,
  isFileServiceError: false,
  failedFile: null,
  showModalWaiting: false,
  isModalOpen: false,
};

const waitingFor = (asked: readonly AskedDocument[]) => ({
  asked,
  loading: asked.some(({ isPrepared }) => !isPrepared),
  loadingWaitingFile: asked.length > 0,
  downloadIndex: asked.at(-1)?.index ?? null,
});
const waitingForOthers = ({ asked }: DownloadsState, request: Action) =>
  waitingFor(asked.filter((document) => document.request !== request));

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
    /** A document is being asked for, here or by another feature's own request. */
    documentAsked: (document: AskedDocument) => ({ document }),
    downloadWaitingFileSuccess: (request: Action, showModalWaiting = false) => ({ request, showModalWaiting }),
    downloadWaitingFileFailure: (request: Action, error: string, failedFile: string | null = null) => ({
      request,
      error,
      failedFile,
    }),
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
    documentAsked: ({ asked }, { document }) => ({
      ...waitingFor([...asked, document]),
      isFileServiceError: false,
      showModalWaiting: false,
    }),
    downloadWaitingFileSuccess: (state, { request, showModalWaiting }) => ({
      ...waitingForOthers(state, request),
      showModalWaiting: showModalWaiting || state.showModalWaiting,
    }),
    downloadWaitingFileFailure: (state, { request, failedFile }) => ({
      ...waitingForOthers(state, request),
      isFileServiceError: true,
      failedFile,
    }),
    openDownloadModal: (_state, { openModal }) => ({ isModalOpen: openModal }),
    clearFileError: () => ({ isFileServiceError: false }),
    closeWaitingModal: () => ({ showModalWaiting: false }),
  },
);

export const { Types: DownloadsTypes, Actions: DownloadsActions } = downloadsSlice;
export default DownloadsActions;
