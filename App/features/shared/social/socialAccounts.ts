import { call, type SagaGenerator } from 'typed-redux-saga';
import type { ApiResponse } from '../../../core/api/API';
import { firstOfEachNid, readList } from '../answerWith';

export interface SocialNetworkLink {
  nid?: string | number;
  /** "Email" makes it a mail link, whatever its icon. */
  name?: string;
  icon?: string;
  /** For a mail link, the mail address. */
  link_social_network?: string;
  url?: string;
}

export interface SocialAccountRecord {
  nid?: string | number;
  name?: string;
  description?: string | null;
  /** Anything but 0 makes it stand out. */
  main?: string | number | null;
}

export interface SocialAccount extends SocialAccountRecord {
  socialNetworks: SocialNetworkLink[];
}

/** Gives each account its links, asked for one after another. A link that came under an earlier account stays there. */
export function* withLinks(
  accounts: readonly SocialAccountRecord[],
  getLinks: (nid: string | number) => Promise<ApiResponse<SocialNetworkLink[]>>,
): SagaGenerator<SocialAccount[]> {
  const seen = new Set<SocialNetworkLink['nid']>();
  const complete: SocialAccount[] = [];
  for (const account of accounts) {
    const data = account.nid ? (yield* call(getLinks, account.nid)).data : [];
    const links = readList<SocialNetworkLink>(data, 'Wrong data received after social network links api call');
    complete.push({ ...account, socialNetworks: firstOfEachNid(links, seen) });
  }
  return complete;
}
