import { createStore, del, get, set } from 'idb-keyval';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  content: ArrayBuffer;
}

const SEAL = 'seal';
const items = createStore('campus-app-secure', 'items');
let seal: Promise<CryptoKey> | undefined;

// The key can't be taken out of the browser: what lies in the files is unreadable without it.
async function findSeal(): Promise<CryptoKey> {
  const known = await get<CryptoKey>(SEAL, items);
  if (known) return known;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  await set(SEAL, made, items);
  return made;
}

const getSeal = () => {
  seal ??= findSeal();
  return seal;
};

// Browsers encrypt only on pages that came over a safe connection; elsewhere nothing is stored.
const canEncrypt = () => globalThis.isSecureContext;

export const secureStore = {
  async getItem(key: string): Promise<string | null> {
    const sealed = canEncrypt() ? await get<Sealed>(`item/${key}`, items) : undefined;
    if (!sealed) return null;
    const content = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, await getSeal(), sealed.content);
    return new TextDecoder().decode(content);
  },
  async setItem(key: string, value: string): Promise<void> {
    if (!canEncrypt()) return;
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(value);
    const content = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getSeal(), text);
    await set(`item/${key}`, { iv, content } satisfies Sealed, items);
  },
  removeItem: (key: string): Promise<void> => del(`item/${key}`, items),
};
