/*
 * Shows one commission as a pressable request card: status and name on top, then its code, travel
 * summary and total cost. It only presents the record; opening the details and the upload dialog
 * are left to the parent's callbacks.
 */
import { currencyFormat } from '../../../../core/i18n/currencyFormat';
import { t } from '../../../../core/i18n/Translator';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { UploadButton } from '../../../../ui/buttons/UploadButton';
import { Fact } from '../../../shared/requests/Fact';
import { RequestCard } from '../../../shared/requests/RequestCard';
import type { ServiceCommission } from '../ServiceCommissionsApi';
import { CommissionStatus } from './CommissionStatus';
import { takesDocuments } from './CommissionStatusMap';
import { TravelData } from './TravelData';

interface ServiceCommissionsCardProps {
  data: ServiceCommission;
  onPress: () => void;
  openModalUpload: () => void;
  /**
   * Disables the upload button while true; the rest of the card stays pressable.
   */
  isUploading: boolean;
}

export function ServiceCommissionsCard({ data, onPress, openModalUpload, isUploading }: ServiceCommissionsCardProps) {
  const { dimensions, images } = useTheme().theme;
  // `takesDocuments` decides from the record whether there is an upload button at all. A cost of 0
  // is treated like a missing one: `Fact` gets undefined instead of a formatted zero.
  return (
    <RequestCard
      status={<CommissionStatus data={data} />}
      title={data.nombre_comision}
      onPress={onPress}
      buttons={
        takesDocuments(data) && (
          <UploadButton
            iconSize={dimensions.icon_size_small}
            label={t('service_commissions_upload_button')}
            onPress={openModalUpload}
            disabled={isUploading}
            style={{ padding: dimensions.margin_m }}
          />
        )
      }
      testID="ServiceCommissionsCard"
    >
      <Fact icon={images.barcode} value={data.codigo_comision} />
      <TravelData data={data} />
      <Fact
        icon={images.price}
        label="service_commissions_total_cost"
        value={data.importe_comision ? currencyFormat(data.importe_comision) : undefined}
      />
    </RequestCard>
  );
}
