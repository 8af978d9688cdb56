import { API } from '../api/API';
import { errorMessage } from '../api/failure';
import { getCurrentLanguage } from '../i18n/Translator';
import { infoLog, serviceErrorLog } from '../logs';

export interface PublicContact {
  email?: string;
  telephone?: string | number;
  /** The country's calling code, without "+". */
  prefix?: string;
  /** "true" when the number takes WhatsApp messages. */
  isWhatsapp?: string;
}

export const ContactsApi = {
  getContactsData: (rol: string) =>
    API.get<PublicContact[]>('/cms1/contactroles', { queryParams: { langcode: getCurrentLanguage(), rol } }),
};

/** The contact record of a public profile; a profile without one works all the same. */
export async function getPublicContactData(rol: string): Promise<PublicContact | null> {
  try {
    const { data } = await ContactsApi.getContactsData(rol);
    infoLog('Cotactos publicos OK');
    return (Array.isArray(data) && data[0]) || null;
  } catch (error) {
    serviceErrorLog(error);
    console.log('Error fetching public contact data', errorMessage(error));
    return null;
  }
}
