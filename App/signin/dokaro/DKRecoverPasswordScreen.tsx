/*
 * Sets up the shared form that requests a password recovery for one mail address. The same text
 * serves as successText and as the title of lateSuccess, so both ways of reporting success read
 * alike.
 */
import { t } from '../../core/i18n/Translator';
import UserActions from '../../core/user/userSlice';
import { DokaroForm } from './DokaroForm';
import { FormNote } from './FormNote';

export function DKRecoverPasswordScreen() {
  return (
    <DokaroForm
      heading={t('login_description_recover_password_dk')}
      aboveFields={<FormNote text={t('login_recover_password_introduction_dk')} />}
      fields={[{ name: 'email', autoComplete: 'email', label: t('login_recover_password_email_dk') }]}
      button={t('login_recover_button_dk')}
      request={({ email }) => UserActions.recoveryPasswordDkRequest(email)}
      successText={t('login_recover_password_success_dk')}
      lateSuccess={{ title: t('login_recover_password_success_dk') }}
    />
  );
}
