/*
 * Carries out the campus check at the start and keeps its outcome usable across sign-outs and
 * sign-ins. The check stores the terms, the campus and the onboarding slides through actions, or
 * records a failure. Two endless sagas listen beside it: one remembers the result actions and
 * dispatches them again after a sign-out, the other remembers the request and dispatches it again
 * when a sign-in meets a failed check.
 */
import { call, put, select, take } from 'typed-redux-saga';
import { isRecord } from '../../core/api/failure';
import ConfigActions, { ConfigTypes } from '../../core/config/configSlice';
import { infoLog, serviceErrorLog } from '../../core/logs';
import WebViewActions, { WebViewTypes } from '../../core/menu/webviewSlice';
import { ScreenCodes } from '../../core/screenCodes';
import type { Action } from '../../core/store/action';
import type { StoreState } from '../../core/store/StoreState';
import { getAvailableScreens } from '../../core/user/availableScreens';
import UserActions, { UserTypes } from '../../core/user/userSlice';
import { DevicePreferences } from '../../platform/preferences';
import { getOnboardingSlides } from '../onboarding/getOnboardingSlides';
import TermsAndConditionsActions, { TermsAndConditionsTypes } from '../terms/termsAndConditionsSlice';
import type { CampusLegalApi } from './CampusLegalApi';

export function* checkCampusAndLegal(
  api: typeof CampusLegalApi,
  { theme, isDark }: ReturnType<typeof ConfigActions.campusLegalRequest>,
) {
  try {
    yield* put(UserActions.campusCheckStarted());
    const { appConfig, authConfigToken } = yield* select((state: StoreState) => state.config);
    const { data } = yield* call(api.checkCampusAndLegal, authConfigToken);
    if (!isRecord(data)) throw new Error('Wrong data received after campus and legal api call');
    // Takes the first record alone. Without terms the action goes out with undefined, which also
    // replaces what keepCampusCheckAtSignOut remembers.
    yield* put(TermsAndConditionsActions.setPendingTerms(data.terms?.[0]));

    const campusList = data.campus ?? [];
    if (data.campus) {
      infoLog('Campus legal OK');
      let campus = yield* call(DevicePreferences.getItem, 'CAMPUS_PREFERENCE');
      // A stored choice wins. Without one, the first campus of the list is taken and stored, so
      // the next check finds it; an empty list leaves the choice unset.
      if (!campus && campusList[0]) {
        campus = campusList[0].nid;
        yield* call(DevicePreferences.setItem, 'CAMPUS_PREFERENCE', campus);
      }
      yield* put(ConfigActions.setCampus(campusList, campus));
    }

    const [screens] = getAvailableScreens(null, appConfig?.enabled, appConfig);
    // A slide stays only if its button leads to a screen that is available. The campus slide also
    // needs a real choice: it goes with one campus and stays with two.
    const slides = getOnboardingSlides(theme, isDark).filter(
      ({ button }) =>
        screens.includes(button.screen) && (button.screen !== ScreenCodes.services.campus || campusList.length > 1),
    );
    if (slides.length === 0) yield* put(UserActions.skipOnboarding());
    yield* put(WebViewActions.setOnboardingSlides(slides));
    yield* put(UserActions.campusAndLegalSuccess());
    infoLog('Campus/Legal OK');
  } catch (error) {
    serviceErrorLog(error);
    // Leaves campusError set in the user state, which is what repeatFailedCampusCheck looks at.
    yield* put(UserActions.userFailure(error, true));
  }
}

/** Signing out empties the slices of the pending terms and the onboarding slides, which the next person needs too. */
export function* keepCampusCheckAtSignOut() {
  // Keyed by action type, so a newer result replaces the older one and a sign-out replays at most
  // one of each.
  const results = new Map<string, Action>();
  while (true) {
    const action = yield* take<Action>([
      TermsAndConditionsTypes.SET_PENDING_TERMS,
      WebViewTypes.SET_ONBOARDING_SLIDES,
      UserTypes.LOGOUT_SUCCESS,
    ]);
    // The reducers handle the sign-out before the saga sees it, so the replayed results land in
    // slices that are already emptied.
    if (action.type !== UserTypes.LOGOUT_SUCCESS) results.set(action.type, action);
    else for (const result of results.values()) yield* put(result);
  }
}

/** Without the campus check a sign-in leads nowhere: where it has failed it is made again. */
export function* repeatFailedCampusCheck() {
  let lastCheck: Action | undefined;
  while (true) {
    const action = yield* take<Action>([
      ConfigTypes.CAMPUS_LEGAL_REQUEST,
      UserTypes.SIGN_IN_REQUEST,
      UserTypes.GUEST_LOGIN_REQUEST,
      UserTypes.SAML_LOGIN_REQUEST,
    ]);
    // Sends the very action of the last check, with its theme. A sign-in before the first check
    // has nothing to repeat.
    if (action.type === ConfigTypes.CAMPUS_LEGAL_REQUEST) lastCheck = action;
    else if (lastCheck && (yield* select((state: StoreState) => state.user.campusError))) yield* put(lastCheck);
  }
}
