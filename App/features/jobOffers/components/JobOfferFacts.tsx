/*
 * Writes the facts of an offer as a column of labelled lines, for the card in the list and for the
 * offer's own screen. Dates pass through the user's time zone before they are written. With
 * isDetailed the hours are split into daily and total, and the seats and the practice period are
 * added.
 */
import { parseFullDate, parseFullDateReducedFormat } from '../../../core/DateUtils';
import { writeHours, writeNumber } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { inZone } from '../../../core/zoneDates';
import { joinTexts } from '../../shared/event/eventDates';
import { Fact } from '../../shared/requests/Fact';
import type { JobOfferDetail } from '../JobOffersApi';

/**
 * The card and the detail both take the company's line from here, so they write it the same way:
 * company first, then branch, with " - " between them.
 */
export const companyOf = ({ nombre_empresa, nombre_delegacion_oferta }: JobOfferDetail) =>
  joinTexts(' - ', nombre_empresa, nombre_delegacion_oferta);

/** What is known of an offer; the list knows less of it than its own screen. */
export function JobOfferFacts({ data, isDetailed }: { data: JobOfferDetail; isDetailed?: boolean }) {
  const { images } = useTheme().theme;
  const zone = useAppSelector(({ user }) => user.timeZone);
  // Both ends of the practice go through the same steps, and map keeps their order, so the first
  // is the start. An offer from the list has neither, which does no harm because the period is
  // drawn just for a detail.
  const [start, end] = [data.fecha_inicio_practica, data.fecha_fin_practica].map((date) =>
    parseFullDateReducedFormat(inZone(date, zone)),
  );
  // Missing values differ by line. Seats that are null or undefined are written as 0. The short
  // duration skips writeHours when the hours are missing or the number 0, and passes that value
  // on. The practice period needs both dates: with a start and no end the value is the empty end,
  // not half a period.
  return (
    <>
      <Fact icon={images.location} label="mobility_grants_municipality" value={data.nombre_municipio_empresa} />
      <Fact icon={images.briefcase} label="mobility_grants_type" value={data.nombre_tipo_gestion} />
      <Fact icon={images.flag} label="mobility_grants_place" value={data.nombre_lugar_practica} />
      {isDetailed ? (
        <Fact
          icon={images.watch}
          label="job_offers_daily_hours"
          value={writeNumber(data.horas_dia_oferta)}
          second={{ label: 'job_offers_total_hours', value: writeNumber(data.horas_duracion_oferta) }}
        />
      ) : (
        <Fact
          icon={images.watch}
          label="mobility_grants_duration"
          value={data.horas_duracion_oferta && writeHours(data.horas_duracion_oferta)}
        />
      )}
      <Fact
        icon={images.calendar}
        label="mobility_grants_inscription_date"
        value={parseFullDate(inZone(data.fecha_cierre_oferta, zone))}
      />
      {isDetailed && (
        <>
          <Fact
            icon={images.calendar}
            label="job_offers_offed_seats"
            value={data.plazas_ofertas ?? 0}
            second={{ label: 'job_offers_covered_seats', value: data.plazas_cubiertas ?? 0 }}
          />
          <Fact
            icon={images.calendar}
            label="job_offers_practice"
            value={start && end && `${start} ${t('to_date_short')} ${end}`}
          />
        </>
      )}
    </>
  );
}
