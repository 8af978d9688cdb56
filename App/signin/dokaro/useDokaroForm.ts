import { useFocusEffect } from '@react-navigation/native';
import { createRef, useCallback, useEffect, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import type { Action } from '../../core/store/action';
import { sendChange } from '../../core/store/changes';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { currentState } from '../../core/store/storeAccess';
import UserActions from '../../core/user/userSlice';
import type { FloatingLabelInputCardHandle } from '../../ui/fields/FloatingLabelInputCard';
import { useIsMounted } from '../../ui/hooks/useIsMounted';
import { useLatest } from '../../ui/hooks/useLatest';
import { readFailure } from './readFailure';

export interface FormField<Name extends string> {
  /** Where the back end names the field in its errors, this is its name there. */
  name: Name;
  label: string;
  autoComplete?:
    | 'username'
    | 'email'
    | 'one-time-code'
    | 'given-name'
    | 'family-name'
    | 'current-password'
    | 'new-password';
  defaultValue?: string;
  /** The field that must hold the same text, and what is said when it doesn't. */
  repeats?: { name: NoInfer<Name>; mismatch: string };
}

/** A field that was left alone has no text. */
type Typed<Name extends string> = Record<Name, string | undefined>;

export interface DokaroRequest<Name extends string> {
  /** The same fields for as long as the screen lives. */
  fields: FormField<Name>[];
  request: (typed: Typed<Name>) => Action;
  /** The field of the user state that tells that such a request runs, whichever form has sent it. */
  running?: 'loading' | 'loadingCPass' | 'loadingCMail';
  onSend?: () => void;
  onSuccess?: (typed: Typed<Name>) => void;
  onFailure: (reason: string) => void;
  /** Tells the outcome to whoever has stepped back before it was there. */
  onLateSuccess?: () => void;
  onLateFailure: (error: unknown) => void;
  /** The screen lives on after the person has left it, but not the passwords. */
  staysOpen?: boolean;
}

const isPassword = ({ autoComplete }: FormField<string>) => Boolean(autoComplete?.endsWith('password'));

/** What is typed, its way to the back end, and what the answer does to the form. */
export function useDokaroForm<Name extends string>({
  fields,
  request,
  running = 'loading',
  onSend,
  onSuccess,
  onFailure,
  onLateSuccess,
  onLateFailure,
  staysOpen,
}: DokaroRequest<Name>) {
  const dispatch = useAppDispatch();
  const isSending = useAppSelector(({ user }) => user[running]);
  const hasConfiguration = useAppSelector(({ config }) => config.appConfig !== null);
  const hasStartFailed = useAppSelector(({ config }) => Boolean(config.initialError));
  /** What the back end says of single fields. */
  const [refused, setRefused] = useState<Record<string, string>>({});
  const [mismatched, setMismatched] = useState<FormField<Name>>();
  const [waiting, setWaiting] = useState<Typed<Name>>();
  const isRunning = isSending || waiting !== undefined;
  const [entries] = useState(() =>
    fields.map((field) => ({
      name: field.name,
      text: field.defaultValue,
      isPassword: isPassword(field),
      card: createRef<FloatingLabelInputCardHandle>(),
      input: createRef<TextInput>(),
    })),
  );

  const clearPasswords = () => {
    for (const entry of entries.filter((entry) => entry.isPassword)) {
      entry.text = undefined;
      entry.card.current?.resetValue();
    }
    setMismatched(undefined);
    setRefused({});
  };
  useFocusEffect(useCallback(() => (staysOpen ? clearPasswords : undefined), []));

  const isMounted = useIsMounted();
  const finish = useLatest((typed: Typed<Name>, isSuccess: boolean) => {
    const { error } = currentState().user;
    if (!isMounted.current) {
      if (isSuccess) onLateSuccess?.();
      else onLateFailure(error);
    } else if (isSuccess) {
      clearPasswords();
      onSuccess?.(typed);
    } else {
      const failure = readFailure(
        error,
        fields.map(({ name }) => name),
      );
      setRefused(failure.fields);
      if (failure.reason || Object.keys(failure.fields).length === 0) onFailure(failure.reason);
    }
    if (!isSuccess) dispatch(UserActions.cleanError());
  });

  const send = (typed: Typed<Name>) => {
    setRefused({});
    const { username } = currentState().user;
    sendChange(dispatch, request(typed), (_answer, isSuccess) => {
      // What became of a change in someone's account concerns nobody else.
      if (!username || username === currentState().user.username) finish.current(typed, isSuccess);
      else if (!isSuccess) dispatch(UserActions.cleanError());
    });
  };
  const submit = () => {
    if (isRunning) return;
    Keyboard.dismiss();
    onSend?.();
    // A phone's keyboard adds a blank to the word that it completes.
    const typed = Object.fromEntries(
      entries.map((entry) => [entry.name, entry.isPassword ? entry.text : entry.text?.trim()]),
    ) as Typed<Name>;
    const different = fields.find(
      ({ name, repeats }) => repeats && (typed[name] ?? '') !== (typed[repeats.name] ?? ''),
    );
    setMismatched(different);
    if (different) return;
    if (hasConfiguration || hasStartFailed) send(typed);
    else setWaiting(typed);
  };
  // An embedded form is there before the configuration, which every request needs.
  useEffect(() => {
    if (!waiting || !(hasConfiguration || hasStartFailed)) return;
    setWaiting(undefined);
    if (hasConfiguration) send(waiting);
  }, [waiting, hasConfiguration, hasStartFailed]);

  const errorOf = ({ name, repeats }: FormField<Name>) => {
    if (mismatched?.name === name) return repeats?.mismatch;
    // What the back end said of the former text no longer holds for one that has yet to be repeated.
    return mismatched?.repeats?.name === name ? undefined : refused[name];
  };

  const inputs = fields.map((field, position) => ({
    name: field.name,
    label: field.label,
    defaultValue: field.defaultValue,
    autoComplete: field.autoComplete,
    isPassword: isPassword(field),
    error: errorOf(field),
    isDifferent: mismatched?.repeats?.name === field.name,
    ref: entries[position]?.card,
    libraryRef: entries[position]?.input,
    nextField: entries[position + 1]?.input,
    onSubmit: entries[position + 1] ? undefined : submit,
    onChangeInput(text: string) {
      const entry = entries[position];
      if (entry) entry.text = text;
    },
  }));

  return { inputs, isRunning, submit };
}
