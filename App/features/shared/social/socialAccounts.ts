import { all, call, type SagaGenerator } from 'typed-redux-saga';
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

/** Gives each account its links, asked for side by side. A link of several accounts stays under the first of them. */
export function* withLinks(
  accounts: readonly SocialAccountRecord[],
  getLinks: (nid: string | number) => Promise<ApiResponse<SocialNetworkLink[]>>,
): SagaGenerator<SocialAccount[]> {
  const found = yield* all(
    accounts.map(function* ({ nid }): SagaGenerator<SocialNetworkLink[]> {
      if (!nid) return [];
      const { data } = yield* call(getLinks, nid);
      return readList(data, 'Wrong data received after social network links api call');
    }),
  );
  const seen = new Set<SocialNetworkLink['nid']>();
  return accounts.map((account, index) => ({ ...account, socialNetworks: firstOfEachNid(found[index] ?? [], seen) }));
}
