/*
 * Checks that the WhatsApp address depends on its switch, and that a null home page gives
 * undefined instead of an error.
 */
import { chatAddresses } from './chatAddresses';

const whatsappUrl = 'https://chat.example';

test.each([
  ['is switched on', { whatsappUrlActive: 'on', whatsappUrl }, whatsappUrl],
  ['is switched off', { whatsappUrlActive: 'off', whatsappUrl }, undefined],
  ['is in a configuration without a home page', null, undefined],
])('a chat that %s', (_case, homePage, expected) => {
  expect(chatAddresses(homePage).whatsapp).toBe(expected);
});
