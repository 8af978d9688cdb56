/*
 * Makes up one contact from the role in the query, and marks it as reachable by WhatsApp for
 * ASPIRANTS alone.
 */
import type { Area } from '../area';

export const contacts: Area = ({ get }) => {
  get('/cms1/contactroles', ({ query }) => [
    {
      email: `${String(query.rol).toLowerCase()}@montealba.example`,
      telephone: '000000000',
      prefix: '34',
      isWhatsapp: query.rol === 'ASPIRANTS' ? 'true' : 'false',
    },
  ]);
};
