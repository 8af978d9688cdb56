/*
 * Asks for the card's tokens and the attendance token by user name; the answers may lack them, so
 * callers must check.
 */
import { API } from '../../core/api/API';

type UserName = string | null;

export const CduApi = {
  getTokens: (user_name: UserName) =>
    API.get<{ user_tokens?: unknown[] | null }>('/general/cdu/usertoken', { queryParams: { user_name } }),
};

export const AssistanceApi = {
  getToken: (user_name: UserName) =>
    API.get<{ token?: string | null }>('/general/utilities/identitytoken', { queryParams: { user_name } }),
};
