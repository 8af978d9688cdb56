/*
 * Registers the person whose invitation code has been accepted. The data of the code comes in as
 * route parameters, is copied into state and then wiped from the route. The form shows it as plain
 * text or as editable names, asks for a password and sends everything together. Success replaces
 * the whole navigation stack, so that the way back no longer leads here.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { t } from '../../core/i18n/Translator';
import type { RouteParameters } from '../../core/routes';
import { ScreenCodes } from '../../core/screenCodes';
import UserActions from '../../core/user/userSlice';
import { BuildConfig } from '../../platform/BuildConfig';
import { useParameters } from '../../ui/hooks/useParameters';
import { confirmationText } from './confirmationText';
import { DokaroForm } from './DokaroForm';
import { FormNote } from './FormNote';
import { LabelText } from './LabelText';
import type { FormField } from './useDokaroForm';

const { login, dk } = ScreenCodes.login;

export function DKRegisterUserScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<RouteParameters>>();
  const params = useParameters<'LOGIN_DK_REGISTER'>();
  // Holds the parameters of the first render. The effect below sets those of the route to null,
  // and reading them directly would then empty the form at once.
  const [{ codeInfo, code }] = useState(params ?? {});
  useEffect(() => {
    // The person's data doesn't stay behind in the navigation state, so a browser that steps forward has none.
    if (codeInfo) navigation.setParams({ codeInfo: null, code: null });
    else navigation.goBack();
  }, [navigation, codeInfo]);

  // The fallback keeps the destructuring from throwing where codeInfo is missing; the hooks have
  // run by then, and the component returns null further down.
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
  // Only the exact value 'on' makes the names editable. Otherwise, a missing value included, they
  // appear as text above the fields and are left out of the form.
  const areNamesOpen = editable === 'on';

  // However one leaves the welcome, one comes to the sign-in, never to the registration that is done.
  const welcome = () => {
    // Looks for the login screen already in the stack. Passing its key on to the reset keeps that
    // very screen instead of mounting another.
    const options = navigation.getState().routes.find(({ name }) => name === login);
    // Index 2 puts the third route on show, the welcome; the ones before it are what going back
    // reaches, first the password sign-in, then the login or, in the SDK build, the code check.
    navigation.reset({
      index: 2,
      routes: [
        // A new login screen would show its notices once more.
        BuildConfig.SDK ? { name: dk.DKCheckCode } : { name: login, key: options?.key },
        { name: dk.DKUserPassLogin },
        { name: dk.DKWelcomeRegisterUserScreen, params: { email } },
      ],
    });
  };

  // Nothing is drawn while the effect goes back.
  if (!codeInfo) return null;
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
        // Typed values go over those of the code: with nombre 'Ana' in codeInfo and 'Anna' typed,
        // 'Anna' is sent. Where the names are not editable, typed has none of them and those of
        // codeInfo remain.
        const person = { ...codeInfo, ...typed };
        // The arguments go by position. The mail address and the document number come from
        // codeInfo and not from the form, and the repeated password is left out.
        return UserActions.registerDkUserRequest(
          person.nombre,
          person.primer_apellido,
          person.segundo_apellido ?? undefined,
          person.password,
          email,
          documento_identificacion,
          code ?? undefined,
        );
      }}
      onSuccess={welcome}
      lateSuccess={{ title: t('login_introduction_welcome_register_dk'), subtitle: confirmationText(email) }}
    />
  );
}
