/*
 * Signs claims as an HS256 JSON Web Token and reads them back if the signature fits the key.
 */
import { createHmac } from 'node:crypto';

interface Claims {
  /** The sign-in that the token belongs to. */
  readonly sid: string;
  /** Seconds since 1970. */
  readonly exp: number;
}

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const signatureOf = (content: string, key: Buffer) =>
  createHmac('sha256', key).update(content).digest('base64url');

export function signJwt(claims: Claims, key: Buffer): string {
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${content}.${signatureOf(content, key)}`;
}

/**
 * Only the signature is checked, over header and payload as they arrived. An expired token still
 * yields its claims, so the caller must compare `exp` itself.
 */
export function verifyJwt(token: string, key: Buffer): Claims | undefined {
  const [header, payload = '', signature] = token.split('.');
  if (signature !== signatureOf(`${header}.${payload}`, key)) return;
  return JSON.parse(Buffer.from(payload, 'base64url').toString());
}
