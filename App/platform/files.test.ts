/*
 * Checks how files.ts queues documents for the viewer and removes copies, with fakes for the disk,
 * the viewer and the clock. The fake disk is a set of paths, and the fake viewer notes what it
 * showed and collects the callbacks for closing. The queue in files.ts outlives a single test, so
 * each test must leave it free for the next.
 */
import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { openFile, removeFile, takeBase64 } from './files';
import { tellTouch } from './touches';

const mockDisk = new Set<string>();
const mockShown: string[] = [];
let mockAnswers = true;
/**
 * Never emptied: callbacks of closed documents are called again, which does nothing to a promise
 * that is already resolved.
 */
const mockClosings = new Set<() => void>();

jest.mock('react-native-blob-util', () => ({
  fs: {
    dirs: { CacheDir: '/cache' },
    cp: async (from: string, to: string) => mockDisk.has(from) && mockDisk.add(to),
    unlink: async (path: string) => mockDisk.delete(path),
  },
}));
jest.mock('expo-file-system', () => ({
  File: jest.fn((uri: string) => ({
    // The address is decoded first, since the disk holds "/a copy.pdf" and not "/a%20copy.pdf".
    base64: async () =>
      mockDisk.has(decodeURI(uri.replace('file://', ''))) ? 'AAAA' : Promise.reject(new Error('No such file')),
  })),
}));
// Like the real one: it never answers without an active app, and each closing is told to all that listen.
jest.mock('react-native-file-viewer-turbo', () => ({
  open: (path: string, { onDismiss }: { onDismiss: () => void }) => {
    mockClosings.add(onDismiss);
    if (!mockAnswers) return new Promise(() => undefined);
    mockShown.push(path);
    return Promise.resolve();
  },
}));

/**
 * Even zero milliseconds let the promises that are ready go on.
 */
const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const close = () => {
  for (const told of mockClosings) told();
  return pass();
};
const setState = (state: AppStateStatus) => {
  AppState.currentState = state;
};

beforeEach(() => {
  jest.useFakeTimers();
  mockDisk.clear();
  mockShown.length = 0;
  mockAnswers = true;
  setState('active');
});
// A document left open would keep those of the next test waiting.
afterEach(() => close());

test('a document that arrives while another app is in front opens on the return', async () => {
  let change: ((state: AppStateStatus) => void) | undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    change = listener;
    return { remove: () => undefined };
  });
  setState('inactive');
  const opening = openFile('/a.pdf', 'application/pdf');
  await pass();
  change?.('background');
  // Far beyond the 10 seconds that the viewer has to answer: that limit must not start before the
  // app is active.
  await pass(100_000);
  expect(mockShown).toEqual([]);
  change?.('active');
  await opening;
  expect(mockShown).toEqual(['/a.pdf']);
});

test('documents open one after the other, and each is removed when it was closed', async () => {
  mockDisk.add('/a.pdf').add('/b.pdf');
  // The same path comes twice on purpose: closing the first must not remove the file that the
  // second still needs.
  for (const path of ['/a.pdf', '/a.pdf', '/b.pdf']) openFile(path, 'application/pdf');
  await pass();
  expect(mockShown).toEqual(['/a.pdf']);
  await close();
  expect([mockShown.length, [...mockDisk]]).toEqual([2, ['/a.pdf', '/b.pdf']]);
  await close();
  // Nobody waits for "/a.pdf" any more, so the second closing removes it.
  expect([mockShown.at(-1), [...mockDisk]]).toEqual(['/b.pdf', ['/b.pdf']]);
  await close();
  expect(mockDisk.size).toBe(0);
});

test('a viewer that fails or tells of no closing keeps no later document', async () => {
  mockAnswers = false;
  // The expectation is attached before the time passes, so that the rejection finds a handler when
  // it comes.
  const failure = expect(openFile('/a.pdf', 'application/pdf')).rejects.toThrow();
  await pass(10_000);
  await failure;
  mockAnswers = true;
  await openFile('/b.pdf', 'application/pdf');
  openFile('/c.pdf', 'application/pdf');
  // No closing was told for "/b.pdf", and time alone doesn't free the queue; only the touch below
  // does.
  await pass(100_000);
  expect(mockShown).toEqual(['/b.pdf']);
  tellTouch(0, 0);
  await pass();
  expect(mockShown).toEqual(['/b.pdf', '/c.pdf']);
});

test("the copy of a picked file is removed, and the person's own never", async () => {
  const own = 'content://files/own.pdf';
  mockDisk.add('/a copy.pdf').add(own);
  // The file of another app is copied to the cache first, and only that copy is removed
  // afterwards.
  for (const uri of ['file:///a%20copy.pdf', own]) expect(await takeBase64({ uri, name: '', type: '' })).toBe('AAAA');
  await removeFile(own);
  expect([...mockDisk]).toEqual([own]);
});
