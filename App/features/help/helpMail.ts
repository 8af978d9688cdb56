import { Platform } from 'react-native';
import { t } from '../../core/i18n/Translator';

export interface HelpRequest {
  name: string;
  surname: string;
  email: string;
  prefix: string;
  phone: string;
  message: string;
}

/** On iOS the text of a mail link is HTML. */
const toBody = (text: string) =>
  Platform.OS === 'ios'
    ? text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/\r?\n/g, '<br>')
    : text.replace(/\r?\n/g, '\r\n');

/** The link that opens the mail app with the visitor's request to the university. */
export function helpMail(address: string, { name, surname, email, prefix, phone, message }: HelpRequest): string {
  const body = [
    `${t('login_registration_name_dk')}: ${name}`,
    `${t('login_registration_surname')}: ${surname}`,
    `${t('login_registration_email_dk')}: ${email}`,
    `${t('contracts_phone')}: ${prefix}${phone}`,
    '',
    message,
  ].join('\n');
  const subject = encodeURIComponent(t('public_help_subject_mail'));
  return `mailto:${address}?subject=${subject}&body=${encodeURIComponent(toBody(body))}`;
}
