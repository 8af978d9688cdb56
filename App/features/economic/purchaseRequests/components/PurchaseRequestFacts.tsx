/*
 * Turns a purchase into a column of icon rows shared by the list card and the detail screen. Dates
 * are moved into the user's time zone, read from the store, before they are formatted.
 */
import { parseFullDate } from '../../../../core/DateUtils';
import { useAppSelector } from '../../../../core/store/hooks';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { inZone } from '../../../../core/zoneDates';
import { Fact } from '../../../shared/requests/Fact';
import type { PurchaseRequest } from '../PurchaseRequestsApi';

/** What is known of a purchase; the list tells less of it than its own screen. */
export function PurchaseRequestFacts({ data, isDetailed }: { data: PurchaseRequest; isDetailed?: boolean }) {
  const { images } = useTheme().theme;
  const zone = useAppSelector(({ user }) => user.timeZone);
  // The zone comes first because a moment late in the evening in one zone may fall on the next day
  // in another, and formatting before the shift could show the wrong day.
  const dayOf = (date?: string | null) => parseFullDate(inZone(date, zone));
  // Values are passed on without a check here, so `Fact` has to deal with the null or absent ones.
  // `isDetailed` adds unit, centre and project after the common rows.
  return (
    <>
      <Fact icon={images.barcode} label="purchase_requests_code" value={data.codigo_solicitud} />
      <Fact icon={images.calendar} label="purchase_requests_request_date" value={dayOf(data.fecha_solicitud)} />
      <Fact icon={images.calendar} label="purchase_requests_delivery_date" value={dayOf(data.fecha_entrega)} />
      <Fact icon={images.flag} label="purchase_requests_filter_type" value={data.tipo_contrato} />
      {isDetailed && (
        <>
          <Fact icon={images.box} label="purchase_requests_functional_unit" value={data.unidad_funcional} />
          <Fact
            icon={images.buildingInstitution}
            label="budget_modifications_university_placeholder"
            value={data.centro_gasto}
          />
          <Fact
            icon={images.testTube}
            label="service_commissions_labels_research_project"
            value={data.proyecto_investigacion}
          />
        </>
      )}
    </>
  );
}
