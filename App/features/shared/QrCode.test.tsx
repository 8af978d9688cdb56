/*
 * Checks the QR code by a round trip: the drawn path is painted into pixels and decoded, and the
 * result must equal the text that went in.
 */
import { render } from '@testing-library/react-native';
import decodeQR from 'qr/decode.js';
import { Path, Svg } from 'react-native-svg';
import { QrCode } from './QrCode';

const SCALE = 4;

/** Paints the squares of the drawn path, each row of them a rectangle like "M3 0h7v1h-7z". */
function paint(path: string, side: number) {
  const width = side * SCALE;
  const data = new Uint8Array(width * width * 4).fill(255);
  // The `\3` demands that each rectangle goes back by the length it went forward.
  for (const [, x, y, length] of path.matchAll(/M(\d+) (\d+)h(\d+)v1h-\3z/g)) {
    for (let line = 0; line < SCALE; line++) {
      const start = (Number(y) * SCALE + line) * width + Number(x) * SCALE;
      data.fill(0, start * 4, (start + Number(length) * SCALE) * 4);
    }
  }
  return { width, height: width, data };
}

test.each([
  ['an address', 'https://degrees.example/check?code=MTB-2021-8102'],
  ['a long text', 'Título '.repeat(40)],
])('%s is read back', (_name, text) => {
  const screen = render(<QrCode text={text} size={120} />);
  const side = Number(screen.UNSAFE_getByType(Svg).props.viewBox.split(' ')[2]);
  expect(decodeQR(paint(screen.UNSAFE_getByType(Path).props.d, side))).toBe(text);
});

test('a text that no code can hold is left out', () => {
  expect(render(<QrCode text={'Título '.repeat(1000)} size={120} />).toJSON()).toBeNull();
});
