/*
 * Builds a self-signed certificate for localhost out of nested DER elements, from the innermost
 * outwards. The signed part is put together first, then signed with a key pair made in the same
 * call, and both are wrapped and written as PEM.
 */
import { createPrivateKey, generateKeyPairSync, randomBytes, sign } from 'node:crypto';

// A certificate for this machine, made anew at every start, so that no key is kept anywhere. Written in DER (X.509).
function der(tag: number, ...parts: Buffer[]): Buffer {
  const content = Buffer.concat(parts);
  const { length } = content;
  // Up to 127 the length is one byte; beyond that, a first byte tells how many follow. 200 gives
  // 81 C8 and 300 gives 82 01 2C in hexadecimal. Two bytes reach 65535, which is the limit for one
  // element.
  const size = length < 128 ? [length] : length < 256 ? [0x81, length] : [0x82, length >> 8, length & 255];
  return Buffer.concat([Buffer.from([tag, ...size]), content]);
}

const sequence = (...parts: Buffer[]) => der(0x30, ...parts);
const identifier = (hex: string) => der(0x06, Buffer.from(hex, 'hex'));
const bits = (content: Buffer) => der(0x03, Buffer.from([0]), content);
const utcTime = (days: number) => {
  // UTCTime has a year of two digits, so the century is cut off after the separators and
  // milliseconds.
  const time = new Date(Date.now() + days * 86_400_000).toISOString().replace(/[-:T]|\.\d+/g, '');
  return der(0x17, Buffer.from(time.slice(2)));
};

const ECDSA_SHA256 = sequence(identifier('2a8648ce3d040302'));
const COMMON_NAME = identifier('550403');
const ALTERNATIVE_NAMES = identifier('551d11');

export function createCertificate(): { key: string; cert: string } {
  const { privateKey, publicKey } = generateKeyPairSync('ec', {
    namedCurve: 'P-256',
    publicKeyEncoding: { type: 'spki', format: 'der' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  });
  const name = sequence(der(0x31, sequence(COMMON_NAME, der(0x0c, Buffer.from('localhost')))));
  const hosts = sequence(der(0x82, Buffer.from('localhost')), der(0x87, Buffer.from([127, 0, 0, 1])));
  // The order of the fields is fixed by X.509. The same name stands as issuer and as subject.
  const content = sequence(
    der(0xa0, der(0x02, Buffer.from([2]))),
    der(0x02, Buffer.from([1]), randomBytes(8)),
    ECDSA_SHA256,
    name,
    sequence(utcTime(-1), utcTime(30)),
    name,
    publicKey,
    der(0xa3, sequence(sequence(ALTERNATIVE_NAMES, der(0x04, hosts)))),
  );
  const signature = sign('sha256', content, createPrivateKey(privateKey));
  const certificate = sequence(content, ECDSA_SHA256, bits(signature)).toString('base64');
  return { key: privateKey, cert: `-----BEGIN CERTIFICATE-----\n${certificate}\n-----END CERTIFICATE-----\n` };
}
