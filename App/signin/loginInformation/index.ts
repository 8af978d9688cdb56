import type { Feature } from '../../core/feature';
import { latest } from '../../core/store/bindings';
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
