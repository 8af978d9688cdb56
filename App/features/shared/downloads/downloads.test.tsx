/*
 * Runs the downloads feature against a real store with prepared back end answers, and reads the
 * outcome from the screen, the recorded calls and the state. The platform modules for files, links
 * and permissions are mocked, and so is the bottom sheet. Each test opens the feature with answers
 * by path, sends requests through `ask`, and then checks what DownloadNotices shows or what
 * reached the file mocks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle as mockHandle, useState as mockState, type ReactNode, type Ref } from 'react';
import { Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import * as files from '../../../platform/files';
import * as links from '../../../platform/links';
import * as permissions from '../../../platform/permissions';
import { openFeatures } from '../../../testing/openFeatures';
import { ToastPlace } from '../../../ui/messages/ToastPlace';
import type { BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { DownloadNotices } from './DownloadNotices';
import DownloadsActions from './downloadsSlice';
import { downloads } from './index';

jest.mock('../../../platform/files');
jest.mock('../../../platform/links');
jest.mock('../../../platform/permissions');
// Jest lifts this call above the imports and lets its factory use outside variables only if their
// names begin with `mock`, hence the renamed hooks.
jest.mock('../../../ui/sheets/BottomModal', () => ({
  BottomModal: (props: { ref: Ref<BottomModalHandle>; children: ReactNode; onModalHide: () => void }) => {
    const [isOpen, setIsOpen] = mockState(false);
    const close = () => {
      setIsOpen(false);
      // NoticeSheet also calls `close` on mount, when nothing is open. The hide callback must stay
      // silent then, as only a sheet that was open can be hidden.
      if (isOpen) props.onModalHide();
    };
    mockHandle(props.ref, () => ({ open: () => setIsOpen(true), close }));
    return isOpen && props.children;
  },
}));

const { downloadsRequest, downloadWaitingFileRequest } = DownloadsActions;
const insets = { top: 0, bottom: 0, left: 0, right: 0 };
const initialMetrics = { insets, frame: { x: 0, y: 0, width: 390, height: 844 } };
/**
 * Two parameter records, of which only the first may be sent.
 */
const payslip = { nombre: 'Nómina de mayo', parametros: [{ mes: 5 }, { mes: 6 }], content_type: 'application/pdf' };
const PAYSLIPS = '/rrhh/reports/reportdownload';

/**
 * Starts the feature with the given answers by path and renders the notices over its store.
 */
async function open(answers: Record<string, unknown>) {
  // On a busy machine a test lasts until the old documents are cleared away.
  jest.mocked(files.removeDocuments).mockResolvedValue();
  const opened = await openFeatures([downloads], answers);
  render(
    <Provider store={opened.store}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <DownloadNotices />
        <ToastPlace />
      </SafeAreaProvider>
    </Provider>,
  );
  // State changes re-render the notices, so each request is wrapped in `act`.
  return { ...opened, ask: (request: Parameters<typeof opened.ask>[0]) => act(() => opened.ask(request)) };
}

beforeEach(() => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(29);
  jest.mocked(files.downloadFolder).mockResolvedValue('/downloads');
  jest.mocked(files.fileExists).mockResolvedValue(false);
  jest.mocked(files.listDownload).mockResolvedValue();
  // The reset drops calls counted in earlier tests, which the checks for no call or a single call
  // depend on.
  jest.mocked(files.openFile).mockReset().mockResolvedValue();
  jest.mocked(files.writeBase64).mockReset().mockResolvedValue();
  jest.mocked(links.openAppSettings).mockResolvedValue();
  jest.mocked(permissions.requestPermissions).mockResolvedValue(true);
});

test('a document is asked for with what its list has told, opens, and leaves nothing behind', async () => {
  const { ask, calls, store } = await open({ [PAYSLIPS]: 'JVBE\nRi0x' });
  await ask(downloadWaitingFileRequest(payslip, 'RRHH'));
  // The list of two parameter records has shrunk to its first, as JSON text.
  expect(calls[0]?.queryParams).toMatchObject({ params: '{"mes":5}', language: 'en' });
  // The key has to be absent, not false, for a document that isn't prepared for later.
  expect(calls[0]?.queryParams).not.toHaveProperty('download');
  // The answer's line break is gone from the content, and the name has gained an extension.
  expect(files.writeBase64).toHaveBeenCalledWith('/downloads/Nómina de mayo.pdf', 'JVBERi0x');
  expect(files.openFile).toHaveBeenCalledWith('/downloads/Nómina de mayo.pdf', 'application/pdf');
  // The finished request has left `asked`, so all the values derived from it are back at their
  // start.
  expect(store.getState().downloads).toEqual(downloads.slices[0]?.INITIAL_STATE);
});

test('a document that the back end prepares is announced', async () => {
  const { ask, calls } = await open({ [PAYSLIPS]: { message: 'Ok' } });
  await ask(downloadWaitingFileRequest(payslip, 'RRHH', undefined, false, 'Payslip', true, 3));
  // The caller's word `Payslip` stays as it is in the title and is lowercased within the body.
  expect(calls[0]?.queryParams).toMatchObject({
    download: true,
    title: 'Payslip',
    body: expect.stringMatching(/^You already have your payslip on \d\d\/\d\d\/\d{4}/),
  });
  expect(files.writeBase64).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Ok'));
  expect(screen.queryByText('Ok')).toBeNull();
});

// None of these answers yields content, so they all end in the same failure branch of
// fetchDocument.
test.each([
  ['a record that says so', { message: 'failed' }],
  ['a text that is no document', 'No existe el informe.'],
  ['an empty answer', ''],
  ['a failed call', new Error('down')],
])('%s is told as a failure, and so is the next one', async (_what, answer) => {
  const { ask, store } = await open({ [PAYSLIPS]: answer });
  await ask(downloadWaitingFileRequest(payslip, 'RRHH'));
  expect(screen.getByText('Download file error')).toBeTruthy();
  expect(files.openFile).not.toHaveBeenCalled();
  // The flag is already lowered because showing the toast clears it, which is what lets a next
  // failure be told.
  expect(store.getState().downloads).toMatchObject({ loading: false, isFileServiceError: false });
});

test('documents asked for one after another all come, each once, and a missing one has its name', async () => {
  const missing = { ...payslip, nombre: 'Nómina de abril', parametros: { mes: 4 } };
  // Set once the call for May is made; calling it lets that answer arrive at a chosen moment.
  let arrive: (content: string) => void = () => undefined;
  const { ask, calls, store } = await open({
    [PAYSLIPS]: ({ queryParams }: { queryParams: { params: string } }) =>
      queryParams.params === '{"mes":4}'
        ? ''
        : new Promise((resolve) => {
            arrive = resolve;
          }),
  });
  await ask(downloadWaitingFileRequest(payslip, 'RRHH', undefined, false, 'Payslip', false, 'may'));
  // A new action with equal values: it is dropped while the first is on its way.
  await ask(downloadWaitingFileRequest(payslip, 'RRHH', undefined, false, 'Payslip', false, 'may'));
  await ask(downloadWaitingFileRequest(missing, 'RRHH'));
  // An earlier failure may still be read.
  await screen.findByText('Nómina de abril', {}, { timeout: 3000 });
  // Asking for April, which has no index, made `downloadIndex` null. Its failure removes it from
  // `asked`, May is the last one again, and its mark returns.
  expect(store.getState().downloads).toMatchObject({ loading: true, loadingWaitingFile: true, downloadIndex: 'may' });
  arrive('JVBERi0x');
  // Gives the waiting workflow a turn to go on from the answer to saving and opening.
  await act(() => new Promise((resolve) => setTimeout(resolve, 0)));
  expect(files.openFile).toHaveBeenCalledTimes(1);
  // Three requests made two calls: one for May, one for April.
  expect(calls).toHaveLength(2);
});

test('a refused permission leads to the settings, each time', async () => {
  jest.mocked(permissions.requestPermissions).mockResolvedValue(false);
  const { ask } = await open({ [PAYSLIPS]: 'JVBERi0x' });
  // The second round passes only if the first lowered `isModalOpen`; a flag left at true wouldn't
  // open the sheet again.
  for (const _time of [1, 2]) {
    await ask(downloadWaitingFileRequest(payslip, 'RRHH'));
    fireEvent.press(screen.getByText('Settings'));
    expect(screen.queryByText('Settings')).toBeNull();
  }
  expect(links.openAppSettings).toHaveBeenCalledTimes(2);
  expect(files.writeBase64).not.toHaveBeenCalled();
});

test('each kind of documents has its list, its page and its failure', async () => {
  const { ask, calls } = await open({
    '/ac/reports/studentreports': { items: [{ nombre: 'Expediente' }], hasMore: true },
    '/inv/researchers/resumereports': { items: [{ descripcion: '2024', detalle: 'x' }] },
  });
  await ask(downloadsRequest('CER', 'ACADEMIC', 1, 'AC_CERTIFICADOS'));
  expect(calls[0]?.queryParams).toEqual({
    report_type: 'CER',
    language: 'en',
    page: 1,
    cw_category: 'AC_CERTIFICADOS',
    cw_widget: false,
  });
  // No page is given, so the first one, 0, is asked for.
  await ask(downloadsRequest('CUR', 'INVESTIGATION'));
  // This path has no prepared answer, so the request fails and marks only its own list.
  const { downloads: state } = await ask(downloadsRequest('MEMORIA', 'INVESTIGATION'));
  // The `x` in `detalle` was replaced by the description `2024`, as happens for the INVESTIGATION
  // area. An answer without `hasMore` counts as the last page.
  expect(state).toMatchObject({
    certificates: [{ nombre: 'Expediente' }],
    certificates_hasMorePages: true,
    cur: [{ detalle: '2024' }],
    cur_hasMorePages: false,
    memoryDownload_isServiceError: true,
    loading: false,
  });
});
