/*
 * Answers two token requests with a new random token, provided that the query names a user.
 * Without user_name both are refused with a 400, and no issued token is remembered here.
 */
import { randomUUID } from 'node:crypto';
import { type Area, refuse } from '../area';

/** Tokens for the card vendor's parts. The vendor itself isn't here. */
export const cdu: Area = ({ get }) => {
  const forPerson = (answer: () => object) => (call: { query: Record<string, string> }) =>
    call.query.user_name ? answer() : refuse(400, { message: 'Whose token?' });
  const token = () => `vendor-token-${randomUUID()}`;

  get(
    '/general/cdu/usertoken',
    forPerson(() => ({ user_tokens: [{ token: token() }] })),
  );
  get(
    '/general/utilities/identitytoken',
    forPerson(() => ({ token: token() })),
  );
};
