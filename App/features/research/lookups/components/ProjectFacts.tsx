/*
 * Shows what identifies a project, an internal and an external reference, and the span of its
 * dates as three facts. The dates pass through the time zone in the store before they are
 * formatted, so a change of zone renders them anew.
 */
import { parseFullDateReducedFormat } from '../../../../core/DateUtils';
import { useAppSelector } from '../../../../core/store/hooks';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { onClocks } from '../../../../core/zoneDates';
import { Fact } from '../../../shared/requests/Fact';
import type { ProjectReference } from '../ConfigInvestigationApi';

/** The references of a project and its time. */
export function ProjectFacts({ data }: { data: ProjectReference }) {
  const { images } = useTheme().theme;
  const zone = useAppSelector(({ user }) => user.timeZone);
  // Both dates take the same two steps, and the order of the array decides which result is the
  // start.
  const [start, end] = [data.fecha_inicio, data.fecha_fin].map((date) =>
    parseFullDateReducedFormat(onClocks(date, zone)),
  );
  // An empty reference falls back to its longer-named field because of `||`. The range needs both
  // dates: with a start but no end, the value is the falsy end and not half a range.
  return (
    <>
      <Fact
        icon={images.barcode}
        label="projects_reference_internal_label"
        value={data.ref_interna || data.referencia_interna}
      />
      <Fact
        icon={images.barcode}
        label="projects_reference_external_label"
        value={data.ref_externa || data.referencia_externa}
      />
      <Fact icon={images.calendar} label="projects_date_label" value={start && end && `${start} - ${end}`} />
    </>
  );
}
