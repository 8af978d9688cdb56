/*
 * Holds the workflows behind the downloads slice: one fetches a page of a list, the others fetch a
 * single document and open it. getDownloadFile builds the query from the listed item and hands
 * over to fetchDocument, which other features can also use with a request of their own. There the
 * document is entered in `asked` before the call and taken out by the success or failure action,
 * whichever way it ends.
 */
import isEqual from 'fast-deep-equal';
import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import type { ApiResponse } from '../../../core/api/API';
import { errorMessage, isRecord } from '../../../core/api/failure';
import { now } from '../../../core/clock';
import { parseFullDateReducedFormat } from '../../../core/DateUtils';
import { t } from '../../../core/i18n/Translator';
import { infoLog, serviceErrorLog } from '../../../core/logs';
import type { Action } from '../../../core/store/action';
import type { StoreState } from '../../../core/store/StoreState';
import { DevicePreferences } from '../../../platform/preferences';
import { fetchPage } from '../answerWith';
import { readBase64 } from '../readBase64';
import type { DownloadItem, downloadApis } from './DownloadsApi';
import DownloadsActions from './downloadsSlice';

type Apis = typeof downloadApis;

const WRONG_DOCUMENT = 'Wrong data received after download file api call';

export const getDownloads = (apis: Apis, action: ReturnType<typeof DownloadsActions.downloadsRequest>) => {
  const { downloadType, downloadApi, page, downloadCategory, isWidget } = action;
  // Overwrites `detalle` even when it has a value: a `descripcion` of `2024` and a `detalle` of
  // `x` give `2024`.
  const withDetail = (item: DownloadItem) => ({ ...item, detalle: item.descripcion });
  return fetchPage(() => apis[downloadApi].getDownloads(downloadType, page, downloadCategory, isWidget), {
    success: (list, hasMorePages) =>
      DownloadsActions.downloadsSuccess(
        downloadApi === 'INVESTIGATION' ? list.map(withDetail) : list,
        downloadType,
        hasMorePages,
      ),
    failure: (error) => DownloadsActions.downloadsFailure(error, downloadType),
    wrongData: `Wrong data received after ${downloadType} downloads api call`,
    log: 'Descarga OK',
  });
};

/**
 * Throws on empty content, so that fetchDocument reports a failure instead of saving an empty
 * file.
 */
function readContent(data: unknown): string {
  const content = readBase64(data);
  if (!content) throw new Error(WRONG_DOCUMENT);
  return content;
}

/**
 * The workflow of a document from anywhere in the back end. It opens wherever the person is by then, and tells there
 * when it is prepared for later, can't be saved or can't be had. `request` is the action that asks for it: several
 * documents can be on their way, and none is asked for again meanwhile.
 */
export function* fetchDocument(
  request: Action,
  { nombre, content_type }: DownloadItem,
  getContent: () => Promise<ApiResponse<unknown>>,
  { isPrepared = false, index = null }: { isPrepared?: boolean; index?: number | string | null } = {},
): SagaGenerator<void> {
  const { asked } = yield* select(({ downloads }: StoreState) => downloads);
  // Compares by value, since each press makes a new action. The index is part of a listed
  // document's action, so the same document under another index counts as another request.
  if (asked.some((document) => isEqual(document.request, request))) return;
  // Comes before the call, so that an equal request made during it finds this entry.
  yield* put(DownloadsActions.documentAsked({ request, isPrepared, index }));
  try {
    const { data, headers } = yield* call(getContent);
    // A record with this message means there is no content to read now; any other record goes on
    // to readContent.
    const isQueued = isRecord(data) && data.message === 'Ok';
    if (isQueued) {
      infoLog('Descarga de archivo OK');
    } else {
      // A refusal is reported through the callback and isn't an error: the settings notice opens,
      // and the request still ends below as a success, without a failure toast.
      let isRefused = false;
      const type = content_type || headers['response-content-type'];
      // What saves and opens files isn't needed at start.
      const device: typeof import('../../../core/saveFile') = require('../../../core/saveFile');
      yield* call(device.downloadBase64, nombre || t('download'), readContent(data), type, () => {
        isRefused = true;
      });
      if (isRefused) yield* put(DownloadsActions.openDownloadModal(true));
    }
    // Must pass the very object that was entered, because the slice removes it by identity and not
    // by value.
    yield* put(DownloadsActions.downloadWaitingFileSuccess(request, isQueued));
  } catch (error) {
    serviceErrorLog(error);
    yield* put(DownloadsActions.downloadWaitingFileFailure(request, errorMessage(error), nombre));
  }
}

export function* getDownloadFile(
  apis: Apis,
  action: ReturnType<typeof DownloadsActions.downloadWaitingFileRequest>,
): SagaGenerator<void> {
  const { download, downloadApi, downloadCategory, isWidget, downloadType, highDownload, index } = action;
  const { nombre, parametros } = download;
  const user_name = yield* call(DevicePreferences.getItem, 'full_username');
  // Of a list of parameters only the first is sent: `[{ mes: 5 }, { mes: 6 }]` becomes
  // `{"mes":5}`. Spreading a false `highDownload` adds nothing, so the `download` key is then
  // missing altogether.
  const link = {
    params: JSON.stringify(Array.isArray(parametros) ? parametros[0] : parametros),
    ...(highDownload && { download: true as const }),
    title: downloadType,
    body: t('high_demand_download_notification', {
      type: (downloadType ?? nombre)?.toLowerCase(),
      date: parseFullDateReducedFormat(now()),
    }),
    user_name,
  };
  yield* fetchDocument(action, download, () => apis[downloadApi].getLink(link, downloadCategory, isWidget), {
    isPrepared: highDownload,
    index,
  });
}
