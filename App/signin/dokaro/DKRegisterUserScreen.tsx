import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { t } from '../../core/i18n/Translator';
import { ScreenCodes } from '../../core/screenCodes';
import UserActions from '../../core/user/userSlice';
import { useParameters } from '../../ui/hooks/useParameters';
import { DokaroForm } from './DokaroForm';
import { FormNote } from './FormNote';
import { LabelText } from './LabelText';
import type { FormField } from './useDokaroForm';

export function DKRegisterUserScreen() {
  const navigation = useNavigation();
  const params = useParameters<'LOGIN_DK_REGISTER'>();
  const [{ codeInfo, code }] = useState(params ?? {});
  // The person's data doesn't stay behind in the navigation state.
  useEffect(() => {
    navigation.setParams({ codeInfo: null, code: null });
  }, [navigation]);

  const { nombre, primer_apellido, segundo_apellido, documento_identificacion, email, editable } = codeInfo ?? {};
  const names: FormField<'nombre' | 'primer_apellido' | 'segundo_apellido'>[] = [
    { name: 'nombre', autoComplete: 'given-name', label: t('login_registration_name_dk'), defaultValue: nombre },
    {
      name: 'primer_apellido',
      autoComplete: 'family-name',
      label: t('login_registration_surname1_dk'),
      defaultValue: primer_apellido,
    },
    {
      name: 'segundo_apellido',
      label: t('login_registration_surname2_dk'),
      defaultValue: segundo_apellido ?? undefined,
    },
  ];
  const areNamesOpen = editable === 'on';

  return (
    <DokaroForm
      heading={t('login_description_register_dk')}
      aboveFields={
        <>
          <LabelText label={t('login_registration_dni_dk')} value={documento_identificacion} />
          <LabelText label={t('login_registration_email_dk')} value={email} />
          {!areNamesOpen &&
            names.map(({ name, label, defaultValue }) => <LabelText key={name} label={label} value={defaultValue} />)}
        </>
      }
      fields={[
        ...(areNamesOpen ? names : []),
        { name: 'password', autoComplete: 'new-password', label: t('login_password') },
        {
          name: 'passwordCheck',
          autoComplete: 'new-password',
          label: t('login_registration_confirm_dk'),
          repeats: { name: 'password', mismatch: t('change_password_error_password_dk') },
        },
      ]}
      belowFields={<FormNote small text={t('login_registration_restrictions_dk')} />}
      button={t('login_registration_button_dk')}
      request={(typed) => {
        const person = { ...codeInfo, ...typed };
        return UserActions.registerDkUserRequest(
          person.nombre,
          person.primer_apellido,
          // Emptied it goes out empty; one that nobody has given doesn't go out.
          person.segundo_apellido || (segundo_apellido ? '' : undefined),
          person.password,
          email,
          documento_identificacion,
          code ?? undefined,
        );
      }}
      succeeded="isRegisterUserSuccess"
      onSuccess={() => navigation.navigate(ScreenCodes.login.dk.DKWelcomeRegisterUserScreen, { email })}
    />
  );
}
