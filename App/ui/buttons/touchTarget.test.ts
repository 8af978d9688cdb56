/*
 * Checks reachAround on a small hand-made tree, where a square control and its neighbour lie in
 * different rows under one root. Each case names only the sides that the neighbour shortens.
 */
import { addControl, type DrawnElement, reachAround, type Sides } from './touchTarget';

type Box = [left: number, top: number, width: number, height: number];

function draw([left, top, width, height]: Box, children: DrawnElement[] = []): DrawnElement {
  const element: DrawnElement = {
    parentElement: null,
    children,
    getBoundingClientRect: () => ({ left, top, right: left + width, bottom: top + height }),
  };
  for (const child of children) child.parentElement = element;
  return element;
}

function control(box: Box) {
  const element = draw(box);
  addControl(element);
  return element;
}

test.each<[string, Box, Partial<Sides>]>([
  ['one far away', [16, 90, 24, 24], {}],
  ['one in the row above', [16, 0, 24, 24], { top: 8 }],
  ['one in the row below', [16, 72, 300, 24], { bottom: 4 }],
  ['one at its side, a little lower', [60, 44, 24, 24], { right: 10 }],
  ['one that it touches', [0, 40, 16, 24], { left: 0 }],
])('a control takes touches up to half-way to %s', (_name, neighbour, nearer) => {
  // The square spans 16 to 40 across and 40 to 64 down. A neighbour starting at 72 leaves a gap of
  // 8, so the reach below is 4. The label is no control and shortens nothing.
  const square = control([16, 40, 24, 24]);
  const label = draw([48, 40, 100, 24]);
  draw([0, 0, 390, 200], [draw([0, 0, 390, 120], [control(neighbour)]), draw([0, 40, 390, 24], [square, label])]);
  expect(reachAround(square, 24)).toEqual({ top: 24, right: 24, bottom: 24, left: 24, ...nearer });
});
