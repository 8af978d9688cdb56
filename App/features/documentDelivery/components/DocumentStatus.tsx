/*
 * Turns the state of an academic document into a coloured label. The six known states are mapped
 * to a background, a text colour and a translated text, and Status picks the entry for the given
 * state.
 */
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { Status, type StatusMapEntry } from '../../../ui/indicators/Status';
import { DocumentStates } from '../documentStates';

/**
 * A function, not a constant, so that the colours follow the current theme and the texts are
 * translated at each render. Definitive and validated look and read the same; rejected and not
 * validated share only their colour.
 */
const getDocumentDeliveryStatusMapping = ({ colors }: Theme): StatusMapEntry[] => {
  const { pending, definitive, validated, pendingValidation, rejected, notValidated } = DocumentStates;
  const [yellow, green] = [colors.status_yellow, colors.status_green];
  const [blue, red] = [colors.status_blue, colors.status_red];
  return [
    { tid: pending, backgroundColor: yellow, textColor: colors.general_1, label: t('pending_delivery') },
    { tid: definitive, backgroundColor: green, textColor: colors.base, label: t('validated') },
    { tid: validated, backgroundColor: green, textColor: colors.base, label: t('validated') },
    { tid: pendingValidation, backgroundColor: blue, textColor: colors.base, label: t('pending_validation') },
    { tid: rejected, backgroundColor: red, textColor: colors.base, label: t('rejected') },
    { tid: notValidated, backgroundColor: red, textColor: colors.base, label: t('not_validated') },
  ];
};

/** The state of an academic document; one that the app doesn't know has its own text. */
export function DocumentStatus({ state }: { state: string }) {
  const { theme } = useTheme();
  // The state serves as code and as name, which gives Status a text for a code outside the map.
  return <Status status={{ codigo: state, nombre: state }} statusMap={getDocumentDeliveryStatusMapping(theme)} />;
}
