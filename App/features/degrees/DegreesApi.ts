import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';

/** A certificate's entry on a blockchain. */
export interface BlockchainInfo {
  fecha?: string | null;
  id_transaccion?: string | null;
  hash_documento?: string | null;
  bloque?: string | null;
  entidad_emisora?: string | null;
}

/** A degree certificate that the Dokaro service keeps. */
export interface DegreeRecord {
  id?: string | number;
  titulacion?: string | null;
  tipo_documento?: string | null;
  fecha_expedicion?: string | null;
  /** A code like "001". */
  validez?: string | number | null;
  /** With it anyone can check the certificate. */
  cod_expediente_publico?: string | null;
  cod_titulacion?: string | number | null;
  info_blockchain?: BlockchainInfo | null;
}

declare module '../../core/routes' {
  interface OwnParameters {
    DEGREES_DTL: { data: DegreeRecord };
  }
}

type Token = string | null | undefined;

export const DegreesApi = {
  getDegrees: (token: Token) =>
    API.get<{ titulos?: DegreeRecord[] | null }>('/dk/titles/usertitles', {
      queryParams: { langcode: getCurrentLanguage(), 'custom:dk_token': token },
    }),

  /** The certificate as a PNG picture, in base64. */
  getTitleImage: (token: Token, title_id: DegreeRecord['id']) =>
    API.get<string>('/dk/titles/imagetitle', { queryParams: { 'custom:dk_token': token, title_id }, isFile: true }),

  getSignedTitle: (token: Token, title_id: DegreeRecord['id']) =>
    API.get('/dk/titles/signedtitle', { queryParams: { 'custom:dk_token': token, title_id }, isFile: true }),
};
