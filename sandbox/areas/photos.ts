import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Area, refuse } from '../area';

const PORTRAITS = ['1', '2', '3', '4', '5', '6'];
const WITHOUT_PHOTO = '8';
const BROKEN = '9';
/** Elena Ríos and Marina Soto are met by name all over the app. */
const OWN_PORTRAITS: Record<string, string> = { '1004': '4', '1020': '2' };

/** Everybody has a portrait by the last digit of their key; the keys ending in 8 have none, those ending in 9 fail. */
export const photos: Area = ({ get }) => {
  get('/ac/utilities/downloadphoto', ({ query }) => {
    const key = query['custom:user_identity'] ?? '';
    if (key.endsWith(BROKEN)) return refuse(500, { message: 'The photo store is not available' });
    if (!key || key.endsWith(WITHOUT_PHOTO)) return '';
    const name = OWN_PORTRAITS[key] ?? PORTRAITS[Number(key.slice(-1)) % PORTRAITS.length] ?? PORTRAITS[0];
    return readFileSync(join(__dirname, `../portraits/${name}.jpg`), 'base64');
  });
};
