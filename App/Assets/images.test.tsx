/*
 * Calls the image lookup and the drawing functions directly and counts pieces of the SVG text they
 * return, without rendering anything. The background totals are fixed numbers, so adding or
 * removing a painted shape means changing them here as well.
 */
import { BackgroundPattern } from './BackgroundPattern';
import { scenes } from './illustrations/scenes';
import { getImages, iconByName } from './images';
import { noticeBackgroundSvg } from './noticeBackgroundSvg';

const count = (text: string, part: string | RegExp) => text.split(part).length - 1;

test('an icon name from outside gives an icon, whatever it is', () => {
  const images = getImages(false);
  expect(iconByName(images, 'calendar')).toBe(images.calendar);
  // Every ordinary object has 'constructor' and 'toString' through its prototype, so a bare lookup
  // by name would return a function here instead of the default icon.
  for (const name of ['constructor', 'toString', 'mapMarkers', 'nothing like it', '', null, undefined])
    expect(iconByName(images, name)).toBe(images.defaultIcon);
});

test('every image is there when it is first taken', () => {
  for (const images of [getImages(false), getImages(true)])
    for (const name in images) expect([name, Reflect.get(images, name)]).toEqual([name, expect.anything()]);
});

test.each([
  { draw: BackgroundPattern, paints: 390, groups: 2, opacities: { 0.02: 10, 0.03: 184, 0.04: 128, 0.06: 68 } },
  { draw: noticeBackgroundSvg, paints: 195, groups: 203, opacities: { 0.02: 2, 0.03: 192, 0.04: 132, 0.06: 71 } },
])('a background holds its $paints shapes in the given colour', ({ draw, paints, groups, opacities }) => {
  const text = draw('#12ab34');
  expect(count(text, '#12ab34')).toBe(paints);
  expect(count(text, '<g ')).toBe(groups);
  for (const [opacity, times] of Object.entries(opacities)) expect(count(text, `opacity="${opacity}"`)).toBe(times);
  expect(text).not.toMatch(/NaN|undefined|\{/);
  // Apart from the colour the two texts must be alike, which also catches a drawing that keeps the
  // colour of its first call.
  expect(draw('').split('""').join('"#12ab34"')).toBe(text);
});

test('every illustration is drawn in its tones only', () => {
  const tones = { line: '#1', deep: '#2', middle: '#3', pale: '#4', paper: '#5', skin: '#6', hair: '#7' };
  for (const [name, draw] of Object.entries(scenes)) {
    const text = draw(tones);
    // Tones of one digit make a fixed colour stand out: "#fff" matches #\D and "#12ab34" matches
    // #\d\d, while "#1" matches neither.
    expect([name, text]).not.toEqual([name, expect.stringMatching(/NaN|undefined|\[object|#\D|#\d\d/)]);
    expect(count(text, '<g')).toBe(count(text, '</g>'));
  }
});
