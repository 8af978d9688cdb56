/*
 * Shows a project's state as a small coloured badge, by passing its code and description together
 * with a table of colours to the shared status indicator.
 */
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { Status, type StatusMapEntry } from '../../../ui/indicators/Status';
import type { ProjectStatus as Data } from '../lookups/ConfigInvestigationApi';

/**
 * A function of the theme, not a constant, so that the colours are those of the theme in use at
 * each render.
 */
const projectStatusMapping = ({ colors }: Theme): StatusMapEntry[] => [
  { tid: 'ABI', backgroundColor: colors.status_green, textColor: colors.white },
  { tid: 'HIS', backgroundColor: colors.general_3, textColor: colors.general_2 },
  { tid: 'CER', backgroundColor: colors.status_red, textColor: colors.white },
];

export function ProjectStatus({ data }: { data: Data }) {
  const { theme } = useTheme();
  const status = { codigo: data.codigo_estado, nombre: data.descripcion_estado };
  return <Status small status={status} statusMap={projectStatusMapping(theme)} />;
}
