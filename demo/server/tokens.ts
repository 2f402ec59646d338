import { createHmac, timingSafeEqual } from 'node:crypto';

type Purpose = 'session' | 'custom' | 'identity' | 'renewal';

interface Claims {
  purpose: Purpose;
  /** The member's id; for the realtime database the member's realtime id. */
  uid: string;
  exp: number;
}

// No secret to anybody, and the same after a restart: whoever was signed in stays signed in.
const key = 'demo association';
const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const signature = (text: string) => createHmac('sha256', key).update(text).digest();
const seconds = () => Math.floor(Date.now() / 1000);

/** A signed token that only this back end can issue. */
export function issueToken(purpose: Purpose, uid: string, validFor: number, further: Record<string, unknown> = {}) {
  const claims: Claims = { purpose, uid, exp: seconds() + validFor };
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ ...further, iat: seconds(), ...claims })}`;
  return `${text}.${signature(text).toString('base64url')}`;
}

/** The id that the token stands for; nothing when it is forged, outdated or made for something else. */
export function tokenOwner(purpose: Purpose, token: unknown): string | undefined {
  const [, head, payload, signed] = /^([\w-]+)\.([\w-]+)\.([\w-]+)$/.exec(String(token)) ?? [];
  if (!head || !payload || !signed) return undefined;
  const expected = signature(`${head}.${payload}`);
  const given = Buffer.from(signed, 'base64url');
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const claims = JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims;
  return claims.purpose === purpose && claims.exp > seconds() ? claims.uid : undefined;
}
