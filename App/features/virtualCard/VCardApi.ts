import { API } from '../../core/api/API';
import { getContent } from '../shared/getContent';

type Text = string | null;
type Code = string | number | boolean | null;

/** A person's card as the back end's three sources give it; each fills the fields of its own. */
export interface CardItem {
  nombre_completo?: Text;
  name_surname?: Text;
  extnya?: Text;
  perfil?: Text;
  profile?: Text;
  linea1?: Text;
  dato2?: Text;
  degree?: Text;
  linea2?: Text;
  documento?: Code;
  identification_card?: Code;
  identificationCard?: Text;
  vigencia?: Text;
  end_validity?: Text;
  endValidty?: Text;
  foto?: Text;
  manual_photo?: Text;
  photo?: Text;
  urlFoto?: boolean | null;
  show_logo?: unknown;
  showLogo?: boolean | null;
  codBar?: Code;
  barcode?: Code;
  codbar?: Code;
  codQR?: Code;
  qr_static?: Code;
  /** The code that the university shows by preference. */
  main_tab?: Text;
}

interface CardAnswer {
  card?: { content?: CardItem | null } | null;
  uids?: { content?: CardItem | null }[] | null;
}

declare module '../../core/routes' {
  interface OwnParameters {
    /** Its card comes from the content service. */
    VIRTUAL_CARD_CMS: { cms?: boolean };
  }
}

export const VCardApi = {
  getCard: (user_name: string | null) =>
    API.get<CardAnswer>('/ac1/utilities/universitycard', { queryParams: { user_name } }),

  getCardCMS: (user: string | null) => getContent<CardItem>(`digitalcard/${encodeURIComponent(user ?? '')}`),
};
