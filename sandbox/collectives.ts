import type { Person } from './people';

/** The groups of employees to which a person belongs, by their codes. */
export const collectivesOf = ({ username }: Person): string[] =>
  username === 'tomas.herrero' ? ['PTGAS', 'PDI'] : ['PDI'];
