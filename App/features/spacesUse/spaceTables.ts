/*
 * Translates the service's codes for actions, workplace types and statuses into titles, icons and
 * theme colours. The components call these functions while rendering and pass in the theme, so
 * nothing is stored here and a new theme or language takes effect on the next render. Unknown
 * types and statuses get a fallback icon or colours, while an unknown action gets no title.
 */
import { t } from '../../core/i18n/Translator';
import type { IconComponent } from '../../core/theme/icon';
import type { Theme } from '../../core/theme/Theme';
import type { TranslationKey } from '../../translations';
import type { SpaceRecord } from './SpacesUseApi';

/**
 * These three values are compared with `id_estado` and also travel as the `statusId` of the list
 * screen, so they must match the service's spelling exactly.
 */
export const FREE = 'LIBRE';
export const OCCUPIED = 'OCUPADO';
export const RESERVED = 'RESERVADO';

/**
 * Codes are looked up whole. A combined one such as USAR+FICHAR is a key of its own and is not put
 * together from its parts, so a new combination needs its own entry.
 */
const BUTTONS: Readonly<Record<string, TranslationKey>> = {
  'USAR+FICHAR': 'spaces_buttons_use_clock',
  'LIBERAR+FICHAR': 'spaces_buttons_release_clock',
  USAR: 'spaces_buttons_use',
  LIBERAR: 'spaces_buttons_release',
  LIMPIAR: 'spaces_buttons_clean',
  RESERVAR: 'spaces_buttons_reserve',
  ANULAR: 'spaces_buttons_cancel',
};

/** What an action of a workplace is called. */
export function getSpaceButtons(action: string): { title: string } | undefined {
  // A code that is not in the table gives undefined, which is why callers read the title with
  // `?.`.
  const key = BUTTONS[action];
  return key && { title: t(key) };
}

/**
 * Ids are unique in this list, so the order of the entries has no effect. It is a function because
 * the pictures come from the current theme.
 */
const getSpaceTypeIcons = ({ images }: Theme) => [
  { id: 21, icon: images.aulaFormacion },
  { id: 61, icon: images.coffeePoint },
  { id: 4, icon: images.despacho },
  { id: 3, icon: images.puestoComida },
  { id: 41, icon: images.puestoDireccion },
  { id: 1, icon: images.puestoTrabajo },
  { id: 2, icon: images.salaReuniones },
  { id: 5, icon: images.sillonInformal },
];

export function getTypeIcon(theme: Theme, type: SpaceRecord['tipo_espacio']): IconComponent {
  const code = type?.id_tipo_espacio;
  // `Number` lets the id arrive as a number or as text: 21 and "21" find the same entry. A missing
  // type becomes NaN, which equals no id, and so ends at the default icon.
  return getSpaceTypeIcons(theme).find(({ id }) => id === Number(code))?.icon ?? theme.images.defaultIcon;
}

interface StatusColors {
  color: string;
  backgroundColor: string;
}

export function getStatusColors({ colors }: Theme, status: SpaceRecord['id_estado']): StatusColors {
  switch (status) {
    case OCCUPIED:
      return { color: colors.status_red, backgroundColor: colors.status_light_red };
    case RESERVED:
      return { color: colors.status_blue, backgroundColor: colors.status_light_blue };
    case FREE:
      return { color: colors.status_green, backgroundColor: colors.status_light_green };
    // Also taken when the status is missing.
    default:
      return { color: colors.warning_text, backgroundColor: colors.warning };
  }
}

interface SpaceStatus {
  title: string;
  subtitle1?: string;
  /** Leads back to choose another workplace. */
  subtitle2?: string;
  icon: IconComponent;
  /**
   * SpacesStatus uses this for the icon and, made partly transparent, for the border as well.
   */
  textColor: string;
  backgroundColor: string;
}

/** What is told of a workplace's status; nothing about a reserved one. */
export function getSpaceStatus(
  status: SpaceRecord['id_estado'],
  people: number,
  capacity: SpaceRecord['ocupacion'],
  { colors, images }: Theme,
): SpaceStatus | undefined {
  // No subtitles here, so SpacesStatus draws neither a list of names nor a link back.
  if (status === FREE) {
    return {
      title: t('spaces_status_available'),
      icon: images.checkCircle,
      textColor: colors.success_text,
      backgroundColor: colors.success,
    };
  }
  // Reserved and unknown statuses end here; everything below can count on an occupied workplace.
  if (status !== OCCUPIED) return undefined;
  // With a capacity of 4, three people leave room and four make it full, which switches to the
  // error colours and adds the link to choose another. Without a known capacity a workplace does
  // not count as full.
  const isFull = !!capacity && people >= Number(capacity);
  const title = t('spaces_status_occupied_title');
  // Used in the title from two people on: 3 people with a capacity of 4 read "3 of 4" after the
  // title, and just "3" if the capacity is unknown. For one person the title stays bare, so that
  // SpacesStatus can put the name after it.
  const total = capacity ? ` ${t('of')} ${capacity}` : '';
  return {
    title: people > 1 ? `${title} ${people}${total}` : title,
    subtitle1: t('spaces_status_occupied_subtitle1'),
    subtitle2: isFull ? t('spaces_status_occupied_subtitle2') : undefined,
    icon: images.alertTriangle,
    textColor: isFull ? colors.error_text : colors.warning_text,
    backgroundColor: isFull ? colors.error : colors.warning,
  };
}
