/*
 * Pins the exact colours computed from configured hex values in both modes and in an embedded
 * build.
 */
import { BuildConfig } from '../../platform/BuildConfig';
import { calculateShades, calculateTints, getColors } from './colors';

test('tints and shades', () => {
  expect(calculateTints('626873').join(' ')).toBe(
    '#626873 #727781 #81868f #91959d #a1a4ab #b1b4b9 #c0c3c7 #d0d2d5 #e0e1e3 #eff0f1 ffffff',
  );
  expect(calculateShades('#626873').slice(0, 3)).toEqual(['#626873', '#585e68', '#4e535c']);
  expect(calculateShades('#626873').slice(-2)).toEqual(['#0a0a0b', '000000']);
  expect(calculateTints('#DFDFDF')[0]).toBe('#dfdfdf');
});

test('each mode takes its own colours of the university', () => {
  const configured = { primary: '006fa2', tertiary: '006fa2', tertiaryDark: '14A9EE' };
  const light = getColors(false, configured);
  expect(light).toMatchObject({ primary: '#006fa2', primary_90: '#e6f1f6', terciary: '#006fa2', general_1: '#343539' });
  expect(light).not.toHaveProperty('secondary');
  // A configured colour may carry the hash or lack it; the result has exactly one.
  expect(getColors(false, { secondary: '#c2410c' })).toMatchObject({ secondary: '#c2410c' });

  const dark = getColors(true, configured);
  // The tertiary colour keeps its letter case, as it only gets a hash, while computed tints are in
  // lower case. Without a primaryDark there is no primary in dark mode: the light one does not
  // stand in.
  expect(dark).toMatchObject({ terciary: '#14A9EE', tertiary_90: calculateTints('14a9ee')[5], general_1: '#FAFAFA' });
  expect(dark).not.toHaveProperty('primary');

  jest.replaceProperty(BuildConfig, 'SDK', true);
  // Half of the way from 114 to 255 is 184.5, which rounds to 185, or b9.
  expect(getColors(false)).toMatchObject({ general_1: '#222222', general_2_50: '#b9b9b9' });
});
