import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { useIsConnected } from '../../core/config/useIsConnected';
import { t } from '../../core/i18n/Translator';
import type { Action } from '../../core/store/action';
import { sendChange } from '../../core/store/changes';
import { useAppDispatch } from '../../core/store/hooks';
import { showToast } from '../messages/showToast';
import type { ToastOptions } from '../messages/Toast';
import { useLatest } from './useLatest';

export interface ChangeOptions {
  /** Said after a success for which the back end has no words of its own; without either nothing is said. */
  success?: string;
  /** Said after a failure for which the back end has no words of its own. */
  failure?: string;
  /** The screen's own way to show the outcome, such as a sheet, in place of the toast. */
  tell?: (outcome: ToastOptions) => void;
  /** What the screen does after a success. Whoever has gone on to another one finds it done when they come back. */
  onSuccess?: () => void;
}

/** The one text that an answer brings, by whatever name its slice calls it. */
const wordsOf = ({ type: _type, ...payload }: Action) =>
  Object.values<unknown>(payload).find((value): value is string => typeof value === 'string' && value !== '');

/**
 * Sends changes and tells each one's outcome once, wherever the person is by then:
 *
 *     const poll = useChange({ success: t('modal_saved'), onSuccess: reload });
 *     <FullButton title={t('save_button')} onPress={() => poll.send(PollsActions.saveRequest(id, answers))} />
 *
 * A press while the same change is on its way does nothing. Where another screen has sent that one, the press is told as
 * a failure.
 */
export function useChange(options: ChangeOptions) {
  const dispatch = useAppDispatch();
  const navigation = use(NavigationContext);
  const latest = useLatest({ ...options, isConnected: useIsConnected() });
  const [isRunning, setIsRunning] = useState(false);
  const isSending = useRef(false);
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const finish = () => {
    if (!isMounted.current) return;
    if (!navigation || navigation.isFocused()) {
      latest.current.onSuccess?.();
      return;
    }
    const stop = navigation.addListener('focus', () => {
      stop();
      finish();
    });
  };

  const tellOutcome = (hasSucceeded: boolean, words?: string) => {
    const { success, failure, tell, isConnected } = latest.current;
    const reason = isConnected ? (failure ?? t('update_error')) : t('no_internet');
    const text2 = words ?? (hasSucceeded ? success : reason);
    const isInFront = isMounted.current && (!navigation || navigation.isFocused());
    if (text2) (isInFront && tell ? tell : showToast)({ type: hasSucceeded ? 'success' : 'error', text2 });
  };

  const end = (answer: Action, hasSucceeded: boolean) => {
    isSending.current = false;
    setIsRunning(false);
    tellOutcome(hasSucceeded, wordsOf(answer));
    if (hasSucceeded) finish();
  };

  const send = (request: Action) => {
    if (sendChange(dispatch, request, end)) {
      isSending.current = true;
      setIsRunning(true);
    } else if (!isSending.current) {
      tellOutcome(false);
    }
  };
  return { send, isRunning };
}
