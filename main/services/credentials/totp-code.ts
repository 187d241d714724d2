import { createHmac } from 'node:crypto';
import type { TotpCode } from '@korvano/shared/bridge/credentials.ts';
import { parseTotp } from '@korvano/shared/vault-field-rules/authenticator-key.ts';

const BASE32 = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';

/** The code of the moment, after RFC 6238. Null for a key that gives none. */
export function generateTotpCode(value: string, now = Date.now()): TotpCode | null {
  const parameters = parseTotp(value);
  const key = parameters && base32Decode(parameters.secret);
  if (!parameters || !key?.length) return null;
  const { algorithm, digits, period } = parameters;
  const seconds = Math.floor(now / 1000);
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(Math.floor(seconds / period)));
  const hmac = createHmac(algorithm.toLowerCase(), key).update(counter).digest();
  const offset = (hmac.at(-1) ?? 0) & 0x0f;
  const number = hmac.readUInt32BE(offset) & 0x7fffffff;
  return {
    code: String(number % 10 ** digits).padStart(digits, '0'),
    period,
    expiresIn: period - (seconds % period),
  };
}

/** Null for a text with another character. Bits that fill no byte are left out. */
export function base32Decode(value: string): Buffer | null {
  const bytes: number[] = [];
  let bits = 0;
  let count = 0;
  for (const character of value.toUpperCase().replace(/=+$/, '')) {
    const five = BASE32.indexOf(character);
    if (five < 0) return null;
    bits = (bits << 5) | five;
    count += 5;
    if (count < 8) continue;
    count -= 8;
    bytes.push(bits >> count);
    bits &= (1 << count) - 1;
  }
  return Buffer.from(bytes);
}
