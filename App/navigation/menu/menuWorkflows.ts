/*
 * Workflows behind two requests: loading a page of own content and showing or hiding the
 * favourites sheet. The first reads the campus preference, calls the service and reshapes each
 * reply item with parseSection, which turns comma-separated texts into lists. Both end by putting
 * a success or a failure action, which is how the result reaches the store.
 */
import { call, put } from 'typed-redux-saga';
import { errorMessage } from '../../core/api/failure';
import { readAnswer } from '../../core/api/readAnswer';
import { errorLog, infoLog, serviceErrorLog } from '../../core/logs';
import type { MenuApi, OwnContentReplyItem } from '../../core/menu/MenuApi';
import WebViewActions, {
  type OwnContentLink,
  type OwnContentLocation,
  type OwnContentSection,
} from '../../core/menu/webviewSlice';
import { DevicePreferences } from '../../platform/preferences';
import FavoritesActions from './favoriteSlice';

const WRONG_CONTENT = 'Wrong data received after webview own content api call';
const WRONG_VISIBLE = 'Wrong data received after visible api call';

/**
 * The service sends objects side by side, without the brackets of an array: {"a":1},{"a":2}
 * becomes [{"a":1},{"a":2}] before parsing. A missing text gives undefined, a malformed one
 * throws.
 */
function parseRecords<Item>(text: string | undefined): Item[] | undefined {
  return text ? readAnswer(JSON.parse(`[${text}]`)) : undefined;
}

const parseArrayString = (text: string | undefined): string[] | undefined => (text ? text.split(/ *, */) : undefined);

/**
 * Drops one comma at the end, as JSON allows none before the closing bracket that parseRecords
 * adds.
 */
const parseLocation = (text: string | undefined): string | undefined => text?.replace(/,$/, '');

function parseSection(item: OwnContentReplyItem): OwnContentSection {
  // The raw text fields are taken out here so that the spread below passes on just the remaining
  // fields.
  const { file_pdf, related_links, location, video_link, video_title, ...section } = item;
  // Titles and videos are paired by position. With two links and one title, the second video gets
  // an undefined title.
  const titles = parseArrayString(video_title);
  return {
    ...section,
    files: parseRecords<OwnContentLink>(file_pdf),
    links: parseRecords<OwnContentLink>(related_links),
    videos: parseArrayString(video_link)?.map((link, index) => ({ link, title: titles?.[index] })),
    locations: parseRecords<OwnContentLocation>(parseLocation(location)),
  };
}

export function* getWebviewOwnContent(
  api: typeof MenuApi,
  { id }: ReturnType<typeof WebViewActions.ownContentDetailRequest>,
) {
  try {
    const campus = yield* call(DevicePreferences.getItem, 'CAMPUS_PREFERENCE');
    const { data } = yield* call(api.getOwnContentDetail, id, campus);
    if (Array.isArray(data)) {
      // Runs inside the try and before any success is put, so one unreadable section fails the
      // whole request and no partial list is stored.
      const sections = data.map(parseSection);
      infoLog('Contenido propio OK');
      yield* put(WebViewActions.ownContentDetailSuccess(sections));
    } else {
      errorLog('OwnContent', WRONG_CONTENT);
      yield* put(WebViewActions.ownContentDetailFailure(WRONG_CONTENT));
    }
  } catch (error) {
    serviceErrorLog(error);
    yield* put(WebViewActions.ownContentDetailFailure(errorMessage(error)));
  }
}

/**
 * Passes the wish on after checking its type at run time, as the declared type doesn't bind a
 * caller's actual value. The first parameter is there because workflows get their API in that
 * place.
 */
export function* getVisible(_: undefined, { isVisible }: ReturnType<typeof FavoritesActions.visibleRequest>) {
  if (typeof isVisible === 'boolean') {
    infoLog('Favoritos OK');
    yield* put(FavoritesActions.visibleSuccess(isVisible));
  } else {
    serviceErrorLog(WRONG_VISIBLE);
    yield* put(FavoritesActions.visibleFailure(WRONG_VISIBLE));
  }
}
