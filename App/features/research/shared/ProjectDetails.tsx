/*
 * Draws the facts that project cards have in common: internal reference, external reference and
 * period. Each reference may come under a short or a long field name.
 */
import { useTheme } from '../../../core/theme/ThemeProvider';
import { Fact } from '../../shared/requests/Fact';
import type { ProjectReference } from '../lookups/ConfigInvestigationApi';
import { PeriodFact } from './PeriodFact';

/** The references of a project and its time. */
export function ProjectDetails({ data }: { data: ProjectReference }) {
  const { barcode } = useTheme().theme.images;
  // `||` lets an empty short field fall back on the long one: a ref_interna of '' with a
  // referencia_interna of 'P-7' shows 'P-7'.
  return (
    <>
      <Fact
        icon={barcode}
        label="projects_reference_internal_label"
        value={data.ref_interna || data.referencia_interna}
      />
      <Fact
        icon={barcode}
        label="projects_reference_external_label"
        value={data.ref_externa || data.referencia_externa}
      />
      <PeriodFact label="projects_date_label" start={data.fecha_inicio} end={data.fecha_fin} />
    </>
  );
}
