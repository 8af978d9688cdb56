import { encodeQR } from 'qr';

/** How many squares wide the free ground around a code has to be, or scanners miss it on a dark screen. */
export const QR_MARGIN = 4;

/** Which of the code's squares are dark; nothing for a text that is too long for a code. */
export function encodeQrCode(text: string): boolean[][] | undefined {
  try {
    return encodeQR(text, 'raw', { border: QR_MARGIN });
  } catch {
    return undefined;
  }
}
