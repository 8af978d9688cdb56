/*
 * Lets a client prove that it knows a password without sending it. Starting an exchange derives a
 * verifier from the password and answers the client's public value with one of its own, a salt and
 * a random block. The returned check closes over these numbers, reaches the same shared key as the
 * client and compares signatures. The arithmetic runs modulo the prime N.
 */
import { createHash, createHmac, randomBytes } from 'node:crypto';

// The server's side of the Secure Remote Password exchange (RFC 5054 group of 3072 bits), as the user pool speaks it.
const N = BigInt(
  `0x${[
    'FFFFFFFFFFFFFFFFC90FDAA22168C234C4C6628B80DC1CD129024E088A67CC74',
    '020BBEA63B139B22514A08798E3404DDEF9519B3CD3A431B302B0A6DF25F1437',
    '4FE1356D6D51C245E485B576625E7EC6F44C42E9A637ED6B0BFF5CB6F406B7ED',
    'EE386BFB5A899FA5AE9F24117C4B1FE649286651ECE45B3DC2007CB8A163BF05',
    '98DA48361C55D39A69163FA8FD24CF5F83655D23DCA3AD961C62F356208552BB',
    '9ED529077096966D670C354E4ABC9804F1746C08CA18217C32905E462E36CE3B',
    'E39E772C180E86039B2783A2EC07A28FB5C55DF06F4C52C9DE2BCBF695581718',
    '3995497CEA956AE515D2261898FA051015728E5A8AAAC42DAD33170D04507A33',
    'A85521ABDF1CBA64ECFB850458DBEF0A8AEA71575D060C7DB3970F85A6E1E4C7',
    'ABF5AE8CDB0933D71E8C94E04A25619DCEE3D2261AD2EE6BF12FFA06D98A0864',
    'D87602733EC86A64521F2B18177B200CBBE117577A615D6C770988C0BAD946E2',
    '08E24FA074E5AB3143DB5BFCE0FD108E4B82D120A93AD2CAFFFFFFFFFFFFFFFF',
  ].join('')}`,
);
const g = 2n;

const toNumber = (bytes: Buffer) => BigInt(`0x${bytes.toString('hex')}`);

/** Big-endian, with a leading zero byte where the first bit would read as a sign. */
function toBytes(value: bigint): Buffer {
  // Both sides hash these bytes, so the form must agree exactly. "f" is padded to "0f", "7f"
  // stays, and "80" becomes "0080". Comparing with "8" as text tests the first digit, since the
  // letters a to f sort after the digits.
  const hex = value.toString(16);
  const even = hex.length % 2 ? `0${hex}` : hex;
  return Buffer.from(even >= '8' ? `00${even}` : even, 'hex');
}

const hash = (...parts: (Buffer | string)[]) => {
  const sha = createHash('sha256');
  for (const part of parts) sha.update(part);
  return sha.digest();
};
const hmac = (key: Buffer, ...parts: (Buffer | string)[]) => {
  const mac = createHmac('sha256', key);
  for (const part of parts) mac.update(part);
  return mac.digest();
};

/**
 * Squares and multiplies bit by bit, reducing each time so that the numbers stay small. For 3 to
 * the power 5, binary 101, the result goes from 3 to 243 while the factor goes 3, 9, 81.
 */
function power(base: bigint, exponent: bigint): bigint {
  let result = 1n;
  for (let factor = base % N, rest = exponent; rest > 0n; rest >>= 1n) {
    if (rest & 1n) result = (result * factor) % N;
    factor = (factor * factor) % N;
  }
  return result;
}

const k = toNumber(hash(toBytes(N), toBytes(g)));

/** Begins a sign-in; `isProof` then tells whether the other side knows the password. */
export function startExchange(poolName: string, username: string, password: string, clientValue: string) {
  const A = BigInt(`0x${clientValue}`);
  // A multiple of N would make the shared number zero whatever the password is, so the exchange
  // isn't started.
  if (A % N === 0n) return undefined;
  const salt = toNumber(randomBytes(16));
  // The pool name and username are part of the hash, so the same password gives another verifier
  // for another account or pool.
  const verifier = power(g, toNumber(hash(toBytes(salt), hash(`${poolName}${username}:${password}`))));
  const b = toNumber(randomBytes(32));
  // The verifier is mixed into the public value, and a client can take it out again only if it can
  // derive it from the password.
  const B = (k * verifier + power(g, b)) % N;
  const secretBlock = randomBytes(64);

  return {
    salt: salt.toString(16),
    serverValue: B.toString(16),
    secretBlock: secretBlock.toString('base64'),
    isProof: (signature: string, timestamp: string) => {
      const u = toNumber(hash(toBytes(A), toBytes(B)));
      // The client reaches the same number from its own secret and the password, while this side
      // uses the verifier and b.
      const shared = power(A * power(verifier, u), b);
      // An HKDF in two steps: the inner call extracts a key, the outer one expands it, with the
      // last byte as block counter. The first 16 bytes are kept. The label must match the client's
      // to the byte.
      const key = hmac(hmac(toBytes(u), toBytes(shared)), 'Caldera Derived Key\u0001').subarray(0, 16);
      return hmac(key, poolName, username, secretBlock, timestamp).toString('base64') === signature;
    },
  };
}
