/*
 * Connects action types with the workflows that answer them and splits them into two features.
 * Each binding hands its third value to the workflow as the first argument, with the action after
 * it, which is why the workflows can be written against an API that tests replace. One feature
 * carries the slice, the session, the sign-ins and the account changes; the other has no slice and
 * renews roles and menu in the state that the first one filled.
 */
import { ConfigTypes } from '../config/configSlice';
import { latest } from '../store/bindings';
import type { StoreFeature } from '../store/feature';
import * as account from './accountWorkflows';
import * as roles from './roleWorkflows';
import * as session from './sessionWorkflows';
import * as signIn from './signInWorkflows';
import { UserApi } from './UserApi';
import { UserTypes, userSlice } from './userSlice';

/**
 * The logout workflow still stores the public mark as false after it has put logoutSuccess. Cut
 * off there, the next restored start would read the mark as 'true' and sign out again. The last
 * two bindings pass a preference key instead of an API; openUser and countVisit read these keys
 * back.
 */
export const user: StoreFeature = {
  outlivesSignOut: true,
  slices: [userSlice],
  bindings: [
    latest(UserTypes.USER_REQUEST, session.getCurrentUser, UserApi),
    latest(UserTypes.SIGN_IN_REQUEST, signIn.signIn, UserApi),
    latest(UserTypes.SDK_LOGIN_REQUEST, signIn.sdkLogin, UserApi),
    latest(UserTypes.SAML_LOGIN_REQUEST, signIn.samlLogin, UserApi),
    latest(UserTypes.LOGOUT_REQUEST, session.logout, UserApi),
    latest(UserTypes.GUEST_LOGIN_REQUEST, signIn.guestLogin, UserApi),
    latest(UserTypes.INVITATION_CODE_CHECK_REQUEST, account.invitationCodeCheck, UserApi),
    latest(UserTypes.REGISTER_DK_USER_REQUEST, account.registerDkUser, UserApi),
    latest(UserTypes.RECOVERY_PASSWORD_DK_REQUEST, account.recoveryPasswordDk, UserApi),
    latest(UserTypes.CHECK_VERSION_REQUEST, account.checkVersion),
    latest(UserTypes.CHANGE_PASSWORD_REQUEST, account.changePassword, UserApi),
    latest(UserTypes.CHANGE_MAIL_REQUEST, account.changeMail, UserApi),
    latest(UserTypes.CHECK_NOTICE_REQUEST, account.checkNotice, UserApi),
    latest(UserTypes.COMPLETE_ONBOARDING, roles.rememberDone, 'onboarding_completed'),
    latest(UserTypes.DISMISS_RATING, roles.rememberDone, 'rating_completed'),
  ],
};

/** What the person may reach: a late answer ends with the session. */
export const userRoles: StoreFeature = {
  slices: [],
  bindings: [
    latest(UserTypes.CHECK_ROLES_REQUEST, roles.checkRoles, UserApi),
    latest(UserTypes.EXTRA_ROLES_REFRESH_REQUEST, roles.refreshMenu, undefined),
    latest(ConfigTypes.SET_INTERNET_CONNECTION, roles.repairMenu, UserApi),
    latest(UserTypes.REPAIR_MENU_REQUEST, roles.repairMenu, UserApi),
    latest(UserTypes.PUBLIC_CONTACT_REQUEST, roles.getPublicContact),
  ],
};
