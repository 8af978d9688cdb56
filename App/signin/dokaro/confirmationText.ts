import { t } from '../../core/i18n/Translator';

/** Shown when there is no address. */
const EXAMPLE_MAIL = 'name@mail.example';

/** What is left to do after a registration. */
export const confirmationText = (email?: string | null) =>
  t('login_description_welcome_register_dk').replace('[DKRegisterMail]', () => email || EXAMPLE_MAIL);
