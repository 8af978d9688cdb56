/*
 * Joins the slice to its workflows: each of the two request actions starts its own generator, and
 * both are handed the same API object.
 */
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { LoginInformationApi } from './LoginInformationApi';
import { LoginInformationTypes, loginInformationSlice } from './loginInformationSlice';
import { getLoginInformation, getRecoveryPassword } from './loginInformationWorkflows';

export const loginInformation: Feature = {
  slices: [loginInformationSlice],
  bindings: [
    latest(LoginInformationTypes.LOGIN_INFORMATION_REQUEST, getLoginInformation, LoginInformationApi),
    latest(LoginInformationTypes.RECOVERY_PASSWORD_REQUEST, getRecoveryPassword, LoginInformationApi),
  ],
};
