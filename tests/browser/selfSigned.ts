/*
 * Builds a fresh key pair and an X.509 certificate for it by putting the DER bytes together by
 * hand. One helper sets kind and length before the content, so nested calls give nested
 * structures. The same empty name stands as issuer and subject, and the key signs its own
 * certificate.
 */
import { generateKeyPairSync, sign } from 'node:crypto';

/** One part of a certificate: its kind, its length, its content. */
function part(kind: number, ...contents: Buffer[]) {
  const content = Buffer.concat(contents);
  // Up to 127 the length is a single byte; 300 gives 0x82, 1, 44. Two length bytes are the most,
  // so content must stay below 65536 bytes.
  const long = content.length > 255 ? [0x82, content.length >> 8] : content.length > 127 ? [0x81] : [];
  return Buffer.concat([Buffer.from([kind, ...long, content.length & 255]), content]);
}
const sequence = (...parts: Buffer[]) => part(0x30, ...parts);
const time = (at: number) => part(0x17, Buffer.from(`${new Date(at).toISOString().replace(/^..|\..*|\D/g, '')}Z`));

/** Key and certificate of a server that nobody knows, good for today. */
export function selfSigned() {
  const { publicKey, privateKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' });
  const day = 86_400_000;
  const algorithm = sequence(Buffer.from('06082a8648ce3d040302', 'hex')); // ECDSA with SHA-256
  const name = sequence();
  const content = sequence(
    part(2, Buffer.from([1])),
    algorithm,
    name,
    sequence(time(Date.now() - day), time(Date.now() + day)),
    name,
    publicKey.export({ type: 'spki', format: 'der' }),
  );
  // The signature covers exactly the encoded content. The 0 before it is the count of unused bits
  // that a bit string begins with.
  const certificate = sequence(content, algorithm, part(3, Buffer.from([0]), sign('sha256', content, privateKey)));
  return {
    key: privateKey.export({ type: 'pkcs8', format: 'pem' }),
    cert: `-----BEGIN CERTIFICATE-----\n${certificate.toString('base64')}\n-----END CERTIFICATE-----`,
  };
}
