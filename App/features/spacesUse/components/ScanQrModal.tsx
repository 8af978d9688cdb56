/*
 * Wraps the scanner in a full screen sheet that its owner opens through `ref`. A text that was
 * read goes to `take`, which gets the code out of it with `getDataQr` and hands that on. The
 * boundary encloses the scanner alone, so the header and its way back remain if the scanner fails
 * to draw.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { t } from '../../../core/i18n/Translator';
import { HeaderModal } from '../../../ui/headers/HeaderModal';
import { lazyComponent } from '../../../ui/lazyComponent';
import { ErrorBoundary } from '../../../ui/messages/ErrorBoundary';
import { ScreenViewModal } from '../../../ui/screens/ScreenViewModal';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { getDataQr } from '../getDataQr';

// The camera is loaded when a scan begins.
const ScannerPage = lazyComponent(() => import('./ScannerPage'), 'ScannerPage');

interface ScanQrModalProps {
  ref: Ref<Pick<BottomModalHandle, 'open'>>;
  /** Called with the code of a workplace. */
  onScanSpace: (code: string) => void;
}

/** The sheet that reads the QR code of a workplace. */
export function ScanQrModal({ ref, onScanSpace }: ScanQrModalProps) {
  const modal = useRef<BottomModalHandle>(null);
  useImperativeHandle(ref, () => ({ open: () => modal.current?.open() }), []);
  const close = () => modal.current?.close();
  // Closing is asked for first, so the sheet is already on its way out when `onScanSpace` reacts
  // to the code.
  const take = (text: string) => {
    close();
    onScanSpace(getDataQr(text));
  };
  return (
    <BottomModal ref={modal} fullScreen testID="ScanQrModal">
      <ScreenViewModal fullScreen>
        <HeaderModal title={t('qr_title_button')} goBack={close} />
        <ErrorBoundary>
          <ScannerPage onScan={take} />
        </ErrorBoundary>
      </ScreenViewModal>
    </BottomModal>
  );
}
