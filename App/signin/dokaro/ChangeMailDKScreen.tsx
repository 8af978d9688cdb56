/*
 * Sets up the shared form for a new mail address, which has to be typed twice. The second field
 * names the first in repeats and brings the text for a mismatch; the request carries newMail
 * alone, so the repetition serves just for the comparison.
 */
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import UserActions from '../../core/user/userSlice';
import { DokaroForm } from './DokaroForm';

export function ChangeMailDKScreen() {
  const { images } = useTheme().theme;
  return (
    <DokaroForm
      settings={{ title: t('mail_settings_title'), icon: images.atSign }}
      heading={t('change_mail_introduction_dk')}
      fields={[
        { name: 'newMail', autoComplete: 'email', label: t('new_mail_label') },
        {
          name: 'newMailCheck',
          autoComplete: 'email',
          label: t('repeat_new_mail_label'),
          repeats: { name: 'newMail', mismatch: t('change_mail_error_mail_dk') },
        },
      ]}
      button={t('save_button')}
      request={({ newMail }) => UserActions.changeMailRequest(newMail)}
      running="loadingCMail"
      successText={t('change_mail_success_description')}
    />
  );
}
