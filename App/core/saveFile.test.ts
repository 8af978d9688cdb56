/*
 * Checks under which name and path a document is saved on each platform, which permission calls
 * come first and what happens when it can't be opened. File and permission functions are mocked,
 * and `existing` plays the phone's disk: a path counts as taken once a test adds it. `setPhone`
 * chooses the platform and its version before a download starts.
 */
import { Platform } from 'react-native';
import { BuildConfig } from '../platform/BuildConfig';
import * as files from '../platform/files';
import * as permissions from '../platform/permissions';
import { downloadBase64, fetchDownload, getAndroidPath, safeFileName } from './saveFile';

jest.mock('../platform/files');
jest.mock('../platform/permissions');

const PDF = 'application/pdf';
const device = jest.mocked(files);
const { hasPermission, requestPermissions } = jest.mocked(permissions);
const existing = new Set<string>();

function setPhone(os: 'android' | 'ios', version: number): void {
  jest.replaceProperty(Platform, 'OS', os);
  // The version is read through a getter, so the getter is spied on instead of a property being
  // replaced.
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
}

beforeEach(() => {
  // This removes the implementations too, so the defaults below must be set again before each
  // test.
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  existing.clear();
  device.downloadFolder.mockResolvedValue('/downloads');
  device.documentFolder.mockResolvedValue('/documents');
  device.fileExists.mockImplementation(async (path) => existing.has(path));
  device.listDownload.mockResolvedValue();
  device.openFile.mockResolvedValue();
  requestPermissions.mockResolvedValue(true);
  hasPermission.mockResolvedValue(true);
});
afterEach(() => {
  jest.restoreAllMocks();
  // `restoreAllMocks` doesn't undo a plain assignment, so the flag is put back by hand.
  Object.assign(BuildConfig, { SDK: false });
});

// In the second row the slashes become "-", the double dots vanish and the leading dashes are cut:
// "..-..-databases-state", "--databases-state", "databases-state". Where nothing remains, the name
// is "document".
it.each([
  ['Nómina 03/2024: copia', 'Nómina 03-2024- copia'],
  ['../../databases/state', 'databases-state'],
  ['Acta #3, 100%.pdf', 'Acta -3, 100-.pdf'],
  ['a\u0000b\nc', 'abc'],
  ['..', 'document'],
])('%j becomes the file name %j', (title, name) => {
  expect(safeFileName(title)).toBe(name);
});

it('finds the first free name among the downloads', async () => {
  expect(await getAndroidPath('Certificado.pdf', 'pdf')).toBe('/downloads/Certificado.pdf');
  // The plain name and copy 1 are taken, so the search stops at 2. The extension is cut from the
  // title first, so a title with or without ".pdf" leads to the same names.
  existing.add('/downloads/Certificado.pdf').add('/downloads/Certificado(1).pdf');
  expect(await getAndroidPath('Certificado', 'pdf')).toBe('/downloads/Certificado(2).pdf');
});

// `asked` counts requests for the storage permission and `looked` mere checks of it. Android above
// 29 needs neither, and an embedded build only looks. A row without a path expects nothing to be
// written or opened.
it.each([
  { os: 'android', version: 33, asked: 0, looked: 0, path: '/downloads/Informe.pdf' },
  { os: 'android', version: 29, asked: 1, looked: 0, path: '/downloads/Informe.pdf' },
  { os: 'android', version: 29, SDK: true, asked: 0, looked: 1, path: '/downloads/Informe.pdf' },
  { os: 'android', version: 29, refused: true, asked: 1, looked: 0, path: undefined },
  { os: 'ios', version: 18, asked: 0, looked: 0, path: '/documents/Informe.pdf' },
] as const)('saves a document on $os $version: $path', async ({ os, version, asked, looked, path, ...variant }) => {
  setPhone(os, version);
  Object.assign(BuildConfig, { SDK: 'SDK' in variant });
  if ('refused' in variant) requestPermissions.mockResolvedValue(false);
  const onNoPermission = jest.fn();

  await downloadBase64('Informe.pdf', 'AAAA', PDF, onNoPermission);

  expect(device.writeBase64.mock.calls).toEqual(path ? [[path, 'AAAA']] : []);
  expect(device.openFile.mock.calls).toEqual(path ? [[path, PDF]] : []);
  expect(device.listDownload).toHaveBeenCalledTimes(path && os === 'android' ? 1 : 0);
  expect(onNoPermission.mock.calls).toEqual(path ? [] : [[true]]);
  expect([requestPermissions.mock.calls.length, hasPermission.mock.calls.length]).toEqual([asked, looked]);
});

it('keeps the name of a file whose type is unknown, and fails only where nothing is left of the document', async () => {
  const type = 'application/vnd.oasis.opendocument.text';
  device.openFile.mockRejectedValue(new Error('No app for it'));
  setPhone('android', 33);
  // Only the last ".odt" counts as the extension, so the dot in "v1.2" stays. Android swallows the
  // failed opening because the file is among the downloads, whereas on iOS the error reaches the
  // caller.
  await downloadBase64('notas v1.2.odt', 'AAAA', type);
  expect(device.listDownload).toHaveBeenCalledWith(expect.objectContaining({ path: '/downloads/notas v1.2.odt' }));
  setPhone('ios', 18);
  await expect(downloadBase64('notas.odt', 'AAAA', type)).rejects.toThrow('No app for it');
});

// Names are decoded before they are made harmless: "..%2F..%2Fstate.pdf" becomes "../../state.pdf"
// and ends as "state.pdf" inside the documents folder. The general type in the second row says
// nothing, so the name's own "odt" is kept.
it.each([
  ['android', 'Acta%20final.pdf', PDF, '/downloads/Acta final.pdf'],
  ['android', 'notas.odt', 'application/octet-stream', '/downloads/notas.odt'],
  ['ios', '..%2F..%2Fstate.pdf', PDF, '/documents/state.pdf'],
] as const)('downloads on %s %s (%s) to %s', async (os, name, type, path) => {
  setPhone(os, 33);
  const url = 'https://campus.example/file';
  await fetchDownload(name, url, type);
  expect(device.downloadFile.mock.calls).toEqual([[url, path, type]]);
  expect(device.openFile.mock.calls).toEqual([[path, type]]);
});
