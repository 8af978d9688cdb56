/*
 * Answers the two request actions of the slice. Each workflow fetches accounts, has `readList`
 * take the list out of the reply, adds the links with `withLinks` and returns the success action;
 * `answerWith` gets the creator of the failure action.
 */
import { call } from 'typed-redux-saga';
import { infoLog } from '../../core/logs';
import { answerWith, readList } from '../shared/answerWith';
import { type SocialAccountRecord, withLinks } from '../shared/social/socialAccounts';
import type { SocialNetworksApi } from './SocialNetworksApi';
import SocialNetworksActions from './socialSlice';

type Api = typeof SocialNetworksApi;

export const getContactsSocial = (
  api: Api,
  { search, page }: ReturnType<typeof SocialNetworksActions.contactsSocialRequest>,
) =>
  answerWith(SocialNetworksActions.contactsSocialFailure, function* () {
    const { data } = yield* call(api.getContactsSocial, search, page, false);
    const accounts = readList<SocialAccountRecord>(data, 'Wrong data received after social networks api call');
    infoLog('Redes sociales OK');
    return SocialNetworksActions.contactsSocialSuccess(yield* withLinks(accounts, api.getSocialNetwork));
  });

export const getSocialNetworksMenu = (api: Api) =>
  answerWith(SocialNetworksActions.socialNetworksMenuFailure, function* () {
    const { data } = yield* call(() => api.getContactsSocial('', '', true));
    const accounts = readList<SocialAccountRecord>(data, 'Wrong data received after social networks menu api call');
    // Cutting the list down first means that links are asked for one account at most. With no
    // accounts `account` is undefined, and the menu becomes an empty list.
    const [account] = yield* withLinks(accounts.slice(0, 1), api.getSocialNetwork);
    return SocialNetworksActions.socialNetworksMenuSuccess(account?.socialNetworks ?? []);
  });
