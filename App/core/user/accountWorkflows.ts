/*
 * Runs the account requests of the store: each workflow takes the API and an action, makes its
 * call and puts a success or a failure action. An answer that arrives may still turn the request
 * down through its `status`, so that is checked apart from thrown errors, which are logged and
 * turned into a text. The two changes to an existing account share changeAccount, which obtains
 * the Dokaro token for them.
 */
import { call, put, select } from 'typed-redux-saga';
import { errorMessage, failureStatus, failureWords, ownWords } from '../api/failure';
import { universityTime } from '../api/universityTime';
import { phoneZone } from '../clock';
import { t } from '../i18n/Translator';
import { errorLog, serviceErrorLog } from '../logs';
import { readStoredList } from '../readStoredList';
import type { Action } from '../store/action';
import type { StoreState } from '../store/StoreState';
import { toQumoUtc } from '../zoneDates';
import type { DokaroAnswer, UserApi } from './UserApi';
import UserActions, { type Notice } from './userSlice';
import { withDokaroToken } from './withDokaroToken';

type Api = typeof UserApi;

/** What the person reads when a call has failed; one that got no answer says nothing about what was typed. */
const failureText = (error: unknown) => t(failureStatus(error) ? 'service_error_description' : 'no_internet');

export function* invitationCodeCheck(api: Api, { code }: ReturnType<typeof UserActions.invitationCodeCheckRequest>) {
  try {
    // Comes from the configuration and is spread last below, so it wins over a field of the same
    // name in the answer.
    const editable = yield* select((state: StoreState) => state.config.appConfig?.dk?.editParams);
    const { data } = yield* call(api.invitationCodeCheck, code);
    yield* put(
      data.status === 'ok'
        ? UserActions.invitationCodeCheckSuccess({ ...data.info, editable })
        : UserActions.invitationCodeCheckFailure('Invitation code error'),
    );
  } catch (error) {
    serviceErrorLog(error);
    // Words carried by the failure come first. Without them, a failure with a status blames the
    // code, and one without a status blames the connection.
    const reason = failureWords(error) ?? t(failureStatus(error) ? 'login_check_code_error_dk' : 'no_internet');
    yield* put(UserActions.invitationCodeCheckFailure(reason));
  }
}

export function* registerDkUser(
  api: Api,
  { name, surname1, surname2, password, email, dni, code }: ReturnType<typeof UserActions.registerDkUserRequest>,
) {
  try {
    // The arguments are positional and nearly all strings, so the compiler would not notice two of
    // them swapped; keep the order of UserApi.registerDkUser.
    const { data } = yield* call(api.registerDkUser, name, surname1, surname2, password, email, dni, code);
    yield* put(
      data.status === 'ok' ? UserActions.registerDkUserSuccess() : UserActions.registerDkUserFailure(data.errores),
    );
  } catch (error) {
    serviceErrorLog(error);
    // The failure action takes two shapes: the list of errors from the back end, or this object
    // when the call itself failed.
    yield* put(UserActions.registerDkUserFailure({ catchError: failureText(error) }));
  }
}

export function* recoveryPasswordDk(api: Api, { mail }: ReturnType<typeof UserActions.recoveryPasswordDkRequest>) {
  try {
    const { data } = yield* call(api.recoveryPasswordDk, mail);
    // Of several errors just the first is passed on; without a list the reason is undefined.
    yield* put(
      data.status === 'ok'
        ? UserActions.recoveryPasswordDkSuccess()
        : UserActions.recoveryPasswordDkFailure(data.errores?.[0]),
    );
  } catch (error) {
    serviceErrorLog(error);
    yield* put(UserActions.recoveryPasswordDkFailure(failureText(error)));
  }
}

/**
 * What sets one account change apart from another; changeAccount does the rest.
 */
interface AccountChange {
  send: (token?: string | null) => Promise<{ data: DokaroAnswer }>;
  /** Logs a change that the back end turns down. */
  tag: string;
  succeeded: () => Action;
  failed: (error?: string) => Action;
}

/**
 * Ends in exactly one of the two actions for an answer or a thrown error, so a waiting screen
 * hears of either.
 */
function* changeAccount({ send, tag, succeeded, failed }: AccountChange) {
  try {
    // A failure while the token is obtained lands in the same catch as a failure of the change.
    const { data } = yield* withDokaroToken(send);
    if (data.status === 'ok') {
      yield* put(succeeded());
      return;
    }
    const reason = ownWords(data);
    errorLog(tag, reason);
    yield* put(failed(reason));
  } catch (error) {
    serviceErrorLog(error);
    yield* put(failed(failureText(error)));
  }
}

/**
 * Not a generator itself: it returns the one that changeAccount creates, which runs when the
 * caller iterates it.
 */
export const changePassword = (
  api: Api,
  { currentPassword, newPassword }: ReturnType<typeof UserActions.changePasswordRequest>,
) =>
  changeAccount({
    send: (token) => api.changePassword(token, currentPassword, newPassword),
    tag: 'PasswordChange',
    succeeded: UserActions.changePasswordSuccess,
    failed: UserActions.changePasswordFailure,
  });

export const changeMail = (api: Api, { newMail }: ReturnType<typeof UserActions.changeMailRequest>) =>
  changeAccount({
    send: (token) => api.changeMail(newMail, token),
    tag: 'MailChange',
    succeeded: UserActions.changeMailSuccess,
    failed: UserActions.changeMailFailure,
  });

/** Whether the notice is due now; its dates are wall-clock times in the zone. */
export function checkDate({ start_date, end_date }: Notice, zone: string): boolean {
  // Both bounds are exclusive and a missing date leaves its side open. A date that cannot be
  // converted becomes NaN, every comparison with it is false, and the notice is not due.
  const now = universityTime().getTime();
  const instant = (date: string) => Date.parse(toQumoUtc(date, zone) ?? '');
  return (!end_date || now < instant(end_date)) && (!start_date || now > instant(start_date));
}

export function* checkNotice(api: Api, _action: unknown) {
  try {
    const timeZone = yield* select((state: StoreState) => state.user.timeZone);
    const { data } = yield* call(api.getNotice);
    // An error page or an object would break the filter below; throwing here leads to the failure
    // action instead.
    if (!Array.isArray(data)) throw new Error('Wrong data received after check notice api call');

    const checked = yield* call(readStoredList, 'checked_notices', []);
    const zone = timeZone || phoneZone();
    // Stored ids are compared as strings, so a numeric `nid` of 7 matches a stored "7".
    const due = data.filter((notice) => !checked.includes(String(notice.nid)) && checkDate(notice, zone));
    // The flag is a string. Anything but "false", a missing flag included, puts the notice before
    // the login.
    const before = due.filter((notice) => notice.before_login !== 'false');
    const after = due.filter((notice) => notice.before_login === 'false');
    // An empty group is handed over as null, not as an empty list.
    yield* put(UserActions.checkNoticeSuccess(before.length ? before : null, after.length ? after : null));
  } catch (error) {
    serviceErrorLog(error);
    yield* put(UserActions.checkNoticeFailure(errorMessage(error)));
  }
}

/** The login screen asks for no update: the start-up's check of the required version does. */
export function* checkVersion() {
  yield* put(UserActions.checkVersionSuccess(true));
}
