import { encodeQR } from 'qr';

const WIDTH = 640;
const HEIGHT = 480;
const FRAMES = 3;
const DOT = 10;
const [BLACK, WHITE, NO_COLOR] = [16, 235, 128];

/** A film, in the one format that a browser takes for its camera's, that shows the QR code of a text. */
export function filmOfCode(text: string): Buffer {
  const code = encodeQR(text, 'raw');
  const [left, top] = [WIDTH, HEIGHT].map((side) => Math.floor((side - code.length * DOT) / 2)) as [number, number];
  const brightness = Buffer.alloc(WIDTH * HEIGHT, WHITE);
  for (const [row, dots] of code.entries()) {
    for (const [column, isDark] of dots.entries()) {
      if (!isDark) continue;
      for (let line = 0; line < DOT; line += 1) {
        const start = (top + row * DOT + line) * WIDTH + left + column * DOT;
        brightness.fill(BLACK, start, start + DOT);
      }
    }
  }
  const frame = Buffer.concat([Buffer.from('FRAME\n'), brightness, Buffer.alloc((WIDTH * HEIGHT) / 2, NO_COLOR)]);
  const head = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\n`);
  return Buffer.concat([head, ...Array<Buffer>(FRAMES).fill(frame)]);
}
