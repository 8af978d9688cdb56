/*
 * Puts the payroll screen together: the header to choose the pay, and under it the payslip or a
 * message in its place. The usePayroll hook decides what is asked for and whether it has been
 * answered, and the screen turns that into loading, error or content. Receipts are opened through
 * the downloads slice, whose loading flag also brings up the spinner.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { BouncesView } from '../../../ui/lists/BouncesView';
import { Loading } from '../../../ui/messages/Loading';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ContentOrMessage } from '../../shared/details/ContentOrMessage';
import DownloadsActions from '../../shared/downloads/downloadsSlice';
import { PayrollHeader } from '../components/PayrollHeader';
import { PayrollsCard } from '../components/PayrollsCard';
import type { PayrollReceipt } from '../RenumerationsApi';
import { usePayroll } from '../usePayroll';

/** An employee's pay, with its receipts. */
export function RenumerationsScreen() {
  const dispatch = useAppDispatch();
  const isConnected = useIsConnected();
  const [isWaiting, setIsWaiting] = useState(false);
  const payroll = usePayroll();
  const { detail, collective, isAnswered, isServiceError } = payroll;
  // An answer already held counts as being online, so that it stays on show when the connection
  // drops.
  const isOnline = isConnected || isAnswered;
  // A failed step ends the loading, or the spinner would cover the error for good.
  const isLoading = isOnline && !isAnswered && !isServiceError;
  const isOpeningReceipt = useAppSelector((state) => state.downloads.loading);

  // Without a detail this is empty, and a list of nothing but nulls draws no payslip either.
  const blocks = detail?.retribuciones ?? [];
  // The title has to come after the spread, so that it replaces any nombre the receipt brings.
  const openReceipt = (receipt: PayrollReceipt) =>
    dispatch(DownloadsActions.downloadWaitingFileRequest({ ...receipt, nombre: receipt.informe }, 'RRHH'));
  return (
    <ScreenView>
      <ScrollView showsVerticalScrollIndicator={false}>
        <BouncesView />
        <PayrollHeader payroll={payroll} />
        <ContentOrMessage
          isOnline={isOnline}
          setIsWaiting={setIsWaiting}
          isLoading={isLoading}
          isServiceError={isServiceError}
        >
          {blocks.some(Boolean) && (
            <PayrollsCard
              // Another payslip begins with its rows folded.
              key={JSON.stringify([payroll.start, payroll.end, collective])}
              blocks={blocks}
              receipts={detail?.descargas}
              onPressReceipt={openReceipt}
            />
          )}
        </ContentOrMessage>
      </ScrollView>
      {(isLoading || isWaiting || isOpeningReceipt) && <Loading />}
    </ScreenView>
  );
}
