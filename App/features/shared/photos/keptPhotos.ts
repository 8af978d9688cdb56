import { failureStatus } from '../../../core/api/failure';
import { errorLog } from '../../../core/logs';
import { appStorage } from '../../../platform/appStorage';
import { readBase64 } from '../readBase64';
import type { FetchPhoto } from './updatePhoto';

/** Apart from what the store keeps, or each start would read all photos. */
const PREFIX = 'photos/';

/** How an answer without content arrives. */
const NOTHING: unknown[] = ['', 'null', '""'];

type Answer = ReturnType<FetchPhoto>;

/** The calls of this session that are on their way, and those that have failed: a failure lasts until the app ends. */
let calls = new Map<string, Answer>();

let writing = Promise.resolve();
const afterWriting = (change: () => Promise<void>) => {
  writing = writing.then(change).catch((error: unknown) => errorLog('Photos', error));
  return writing;
};

async function findPhoto(fetch: FetchPhoto, key: string): Answer {
  const session = calls;
  const kept = await appStorage.read(PREFIX + key).catch(() => undefined);
  if (kept !== undefined) return { data: kept };
  const { data } = await fetch(key);
  const content = NOTHING.includes(data) ? '' : readBase64(data);
  afterWriting(async () => {
    if (content !== undefined && session === calls) await appStorage.write(new Map([[PREFIX + key, content]]));
  });
  return { data: content };
}

/** Looks for a photo on the phone before it is fetched, and keeps it there: also that a person has none. */
export const keptFirst =
  (fetch: FetchPhoto): FetchPhoto =>
  (key) => {
    const session = calls;
    const underway = session.get(key);
    if (underway) return underway;
    const call = findPhoto(fetch, key);
    session.set(key, call);
    call.then(
      ({ data }) => data !== undefined && session.delete(key),
      // Without a connection nothing has answered, and the next try may get the photo.
      (error: unknown) => failureStatus(error) === undefined && session.delete(key),
    );
    return call;
  };

/** What has been kept belongs to the person who signs out. */
export function forgetPhotos(): Promise<void> {
  calls = new Map();
  return afterWriting(() => appStorage.removeAll(PREFIX));
}
