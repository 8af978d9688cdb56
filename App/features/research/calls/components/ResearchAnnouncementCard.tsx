/*
 * Sums up a research call in a card, used both in a list and at the top of the call's own screen.
 * Whether a press handler is given decides between the two: without one, the publication date is
 * added. The raw back end fields are adapted here to what the shared status, period and fact
 * components take.
 */
import { parseFullDateReducedFormat } from '../../../../core/DateUtils';
import { currencyFormat } from '../../../../core/i18n/currencyFormat';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { wallClock } from '../../../../core/zoneDates';
import { Status, type StatusMapEntry } from '../../../../ui/indicators/Status';
import { Fact } from '../../../shared/requests/Fact';
import { PeriodFact } from '../../shared/PeriodFact';
import { ResearchCard } from '../../shared/ResearchCard';
import type { ResearchCall } from '../ResearchAnnouncementsApi';

/**
 * Colours by status code, built from the theme so that they change with it. The codes are texts; a
 * code other than these three has no colours of its own here.
 */
const announcementStatusMapping = ({ colors }: Theme): StatusMapEntry[] => [
  { tid: '1', backgroundColor: colors.status_green, textColor: colors.white },
  { tid: '2', backgroundColor: colors.status_blue, textColor: colors.white },
  { tid: '4', backgroundColor: colors.status_red, textColor: colors.white },
];

interface ResearchAnnouncementCardProps {
  data: ResearchCall;
  /** Opens the call. Without it the card also tells when the call was published. */
  onPress?: () => void;
}

/**
 * The start and end go to PeriodFact as they came, while the publication date passes through
 * wallClock first, so that the reader's time zone doesn't move it to another day. A missing
 * publication date goes in as an empty text.
 */
export function ResearchAnnouncementCard({ data, onPress }: ResearchAnnouncementCardProps) {
  const { theme } = useTheme();
  const { images } = theme;
  // Renames the call's two status fields to the names that Status is given.
  const status = { codigo: data.codigo_estadoconv, nombre: data.descripcion_estadoconv };
  // Null, an empty text and "N" all mean no; any other text, such as "S", makes the card stand
  // out.
  const isClosingSoon = !!data.blnconvplazoafinalizar && data.blnconvplazoafinalizar !== 'N';
  return (
    <ResearchCard
      status={<Status small status={status} statusMap={announcementStatusMapping(theme)} />}
      title={data.titulo_convocatoria}
      standsOut={isClosingSoon}
      onPress={onPress}
      testID="ResearchAnnouncementCard"
    >
      <PeriodFact
        label="announcements_date_period"
        start={data.fechainicio_convocatoria}
        end={data.fechafin_convocatoria}
      />
      {!onPress && (
        <Fact
          icon={images.calendar}
          label="announcements_publication_label"
          // The day on which an official journal came out is the same everywhere.
          value={parseFullDateReducedFormat(wallClock(data.fechapublicacion_convocatoria ?? ''))}
        />
      )}
      <Fact icon={images.clipboard} value={data.descripcion_tipoconv} />
      <Fact icon={images.buildingInstitution} value={data.organismoconvocante} />
      <Fact icon={images.price} value={currencyFormat(data.numimpmaxayuda_convocatoria)} />
    </ResearchCard>
  );
}
