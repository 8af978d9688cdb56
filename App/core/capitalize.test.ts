import { capitalize } from './capitalize';

test('capitalize', () => {
  expect([capitalize('hELLO wORLD'), capitalize(''), capitalize(undefined)]).toEqual(['Hello world', '', '']);
});
