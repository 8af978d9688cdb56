/*
 * Sets up the shared form for a change of password: the current one, the new one and its
 * repetition. The request takes the current and the new password, in that order; as both are plain
 * arguments, swapping them would go unnoticed by the eye. The repetition is held against
 * newPassword through repeats and is not sent.
 */
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import UserActions from '../../core/user/userSlice';
import { DokaroForm } from './DokaroForm';
import { FormNote } from './FormNote';

export function ChangePasswordDKScreen() {
  const { images } = useTheme().theme;
  return (
    <DokaroForm
      settings={{ title: t('password_settings_title'), icon: images.key }}
      heading={t('change_password_introduction_dk')}
      fields={[
        { name: 'currentPassword', autoComplete: 'current-password', label: t('current_password_label') },
        { name: 'newPassword', autoComplete: 'new-password', label: t('new_password_label') },
        {
          name: 'newPasswordCheck',
          autoComplete: 'new-password',
          label: t('repeat_new_password_label'),
          repeats: { name: 'newPassword', mismatch: t('change_password_error_password_dk') },
        },
      ]}
      belowFields={<FormNote small width="74%" text={t('change_password_requirements_dk')} />}
      button={t('save_button')}
      request={({ currentPassword, newPassword }) => UserActions.changePasswordRequest(currentPassword, newPassword)}
      running="loadingCPass"
      successText={t('change_password_success_description')}
    />
  );
}
