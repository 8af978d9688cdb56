/*
 * Checks two tables: which link texts are completed, passed on or refused, and which addresses
 * change to `https:`.
 */
import { allowedLink, secureAddress } from './allowedLink';
import { BuildConfig } from './BuildConfig';

it.each([
  ['https://campus.example/a?b=1', 'https://campus.example/a?b=1'],
  ['mailto:', 'mailto:'],
  ['tel:+000 11 22', 'tel:+0001122'],
  ['geo:1.5,2.5', 'geo:1.5,2.5'],
  ['campusapp://news/3', 'campusapp://news/3'],
  [' www.campus.example/?next=http://other.example ', 'http://www.campus.example/?next=http://other.example'],
  ['campus.example:8080/menu', 'http://campus.example:8080/menu'],
  ['javascript:alert(1)', null],
  ['JavaScript://%0aalert(1)', null],
  ['file:///etc/hosts', null],
  ['intent://scan/#Intent;end', null],
  ['', null],
])('%s opens %s', (link, address) => {
  Object.assign(BuildConfig, { APP_DOMAIN: 'campusapp' });
  if (address) expect(allowedLink(link)).toBe(address);
  else expect(() => allowedLink(link)).toThrow();
});

// Only a host with a dot before a letter is changed, so `localhost` and numeric hosts keep
// `http:`, as does the address inside the query.
it.each([
  ['http://www.campus.example:8080/menu?from=http://other.example', 'https:'],
  [' HTTP://campus.example ', 'https:'],
  ['http://localhost:8082/media/1.png', 'http:'],
  ['http://192.168.1.20:8082/media/1.png', 'http:'],
  ['http://[::1]/media/1.png', 'http:'],
  ['data:image/png;base64,AAAA', 'data:'],
])('%s is loaded with %s', (address, scheme) => {
  expect(secureAddress(address)).toBe(address.trim().replace(/^\w+:/, scheme));
});
