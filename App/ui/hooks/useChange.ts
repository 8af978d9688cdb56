import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useRef, useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { t } from '../../core/i18n/Translator';
import type { Action } from '../../core/store/action';
import {
  findPressedOn,
  hasSucceeded,
  isOneOf,
  isUnderway,
  mayBeStored,
  type RequestPattern,
  sendChange,
  watchChanges,
  wordsOf,
} from '../../core/store/changes';
import type { StoreState } from '../../core/store/StoreState';
import { fieldInUse } from '../../platform/isTyping';
import { hideToast, showToast } from '../messages/showToast';
import type { ToastOptions } from '../messages/Toast';
import { useIsMounted } from './useIsMounted';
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
  /** The same after a failure that may have been stored, as no answer came: sent once more, it could be there twice. */
  onDoubt?: () => void;
  /**
   * Runs also when the screen is gone by then: the next one begins with what was typed, if that was refused. After a
   * failure without an answer, the change may have been stored all the same.
   */
  onEnd?: (isSuccess: boolean, mayBeStored?: boolean) => void;
  /**
   * What the screen is about: `isRunning`, `onSuccess` and `onDoubt` then also go by such requests that others have sent,
   * like the same screen before one left it.
   */
  requests?: readonly RequestPattern[];
}

type Reaction = 'onSuccess' | 'onDoubt';

/** Whether such a change is on its way, whoever has sent it. */
export const useIsUnderway = (...requests: RequestPattern[]): boolean =>
  useSyncExternalStore(watchChanges, () => isUnderway((change) => isOneOf(requests, change)));

/**
 * Sends changes and tells each one's outcome once, wherever the person is by then:
 *
 *     const poll = useChange({ success: t('modal_saved'), onSuccess: reload });
 *     <FullButton title={t('save_button')} onPress={() => poll.send(PollsActions.saveRequest(id, answers))} />
 *
 * A press while the same change is on its way does nothing; another change waits for its turn. Whoever goes on pressing
 * where they have sent a change sends no other one until a second after it was stored, whatever stands there by then.
 * Where several things can be changed one after another, the second argument of `send` is what people call this one, and
 * its toast begins with it.
 */
export function useChange(options: ChangeOptions) {
  const { dispatch, getState } = useStore<StoreState>();
  const navigation = use(NavigationContext);
  const latest = useLatest(options);
  const isMounted = useIsMounted();

  /** What waits for the return to the screen. */
  const due = useRef<Reaction>(undefined);
  const finish = (reaction: Reaction) => {
    // A browser's step back gives the focus to a screen that is built anew, and tells the former one of it.
    if (!isMounted.current || !latest.current[reaction]) return;
    if (!navigation || navigation.isFocused()) {
      latest.current[reaction]();
      return;
    }
    const isWaiting = due.current !== undefined;
    due.current = reaction;
    if (isWaiting) return;
    const stop = navigation.addListener('focus', () => {
      stop();
      if (due.current) finish(due.current);
      due.current = undefined;
    });
  };

  /** The field that one typed in when it was sent. In another one, somebody has begun something else. */
  const sentFrom = useRef<unknown>(undefined);
  const lastFailure = useRef<ToastOptions>(undefined);
  const tellOutcome = (isSuccess: boolean, words?: string, about?: string) => {
    const { success, failure, tell } = latest.current;
    // Whoever has sent it may be gone, and would remember a connection that was lost since.
    const isOffline = getState().config.internetConnection === false;
    const reason = isOffline ? t('no_internet') : (failure ?? t('update_error'));
    const text2 = words ?? (isSuccess ? success : reason);
    const isInFront = isMounted.current && (!navigation || navigation.isFocused());
    const tellHere = isInFront ? tell : undefined;
    // Where no toast takes its place, the failure of the try before would look like the outcome of this one.
    const former = lastFailure.current;
    if (isSuccess && (!text2 || tellHere) && former && former.text1 === about) hideToast(former);
    if (!text2) return;
    const outcome = { type: isSuccess ? 'success' : 'error', text1: about, text2 } as const;
    if (!isSuccess) lastFailure.current = outcome;
    const field = fieldInUse();
    if (field && field === sentFrom.current && !getState().config.isOpenModal) Keyboard.dismiss();
    (tellHere ?? showToast)(outcome);
  };

  // The same function at each press, by which a second one is known.
  const end = useCallback((answer: Action, isSuccess: boolean, about?: string) => {
    tellOutcome(isSuccess, wordsOf(answer), about);
    latest.current.onEnd?.(isSuccess, !isSuccess && mayBeStored(answer));
  }, []);

  const { requests = [] } = options;
  useEffect(
    () =>
      watchChanges((change, answer) => {
        if (!change || !answer || !(change.ends.has(end) || isOneOf(latest.current.requests ?? [], change))) return;
        if (hasSucceeded(answer)) finish('onSuccess');
        else if (mayBeStored(answer)) finish('onDoubt');
      }),
    [],
  );
  const isRunning = useSyncExternalStore(watchChanges, () =>
    isUnderway((change) => change.ends.has(end) || isOneOf(requests, change)),
  );
  const send = (request: Action, name?: string | null) => {
    const pressedOn = findPressedOn();
    if (pressedOn) {
      // The same form is stored already. What another one would send stays as it was typed.
      latest.current.onEnd?.(pressedOn.has(end));
      return;
    }
    sentFrom.current = fieldInUse();
    sendChange(dispatch, request, end, name ?? undefined);
  };
  return { send, isRunning };
}
