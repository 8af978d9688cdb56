/*
 * Checks that readable colours are returned untouched and that others are moved to a contrast of
 * at least 4.5.
 */
import { contrast, readableColor } from './readableColor';

test('a colour that can be read stays as it is', () => {
  expect(readableColor('#ffffff', '#00457c')).toBe('#ffffff');
  expect(readableColor('#0B7285', '#ffffff')).toBe('#0B7285');
});

// White on '#808080' has to go all the way to black, as nine tenths reach only about 4.4.
// Undefined stands for a colour that is not configured and still gives a readable one.
test.each([
  ['#ffffff', '#ffe082'],
  ['#ffffff', '#808080'],
  ['#343539', '#8a8a8a'],
  ['#ffca28', '#ffffff'],
  ['#5d4037', '#2B2C2E'],
  [undefined, '#2B2C2E'],
])('%s gets readable on %s', (color, background) => {
  expect(contrast(readableColor(color, background) ?? '', background)).toBeGreaterThanOrEqual(4.5);
});
