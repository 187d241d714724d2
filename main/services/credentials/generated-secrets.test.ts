import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { generateSecret } from './secret-generator.ts';
import { generateSshKeypair } from './ssh-keypair.ts';
import { generateTotpCode } from './totp-code.ts';

/** The keys of RFC 6238, appendix B, in base32. */
const RFC_KEYS = {
  SHA1: 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ',
  SHA256: 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQGEZA',
  SHA512:
    'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQGEZDGNA',
} as const;

it.each([
  [59, '94287082', '46119246', '90693936'],
  [1111111109, '07081804', '68084774', '25091201'],
  [1111111111, '14050471', '67062674', '99943326'],
  [1234567890, '89005924', '91819424', '93441116'],
  [2000000000, '69279037', '90698825', '38618901'],
  [20000000000, '65353130', '77737706', '47863826'],
])('gives the published codes at %s seconds', (seconds, ...codes) => {
  const given = Object.entries(RFC_KEYS).map(([algorithm, key]) =>
    generateTotpCode(`otpauth://totp/x?secret=${key}&algorithm=${algorithm}&digits=8`, seconds * 1000),
  );
  expect(given.map((each) => each?.code)).toEqual(codes);
  expect(given[0]?.expiresIn).toBe(30 - (seconds % 30));
});

it('gives no code for a key that is none', () => {
  expect(
    ['', 'A', 'JBSW0189', 'otpauth://hotp/x?secret=JBSWY3DP'].map((key) => generateTotpCode(key)),
  ).toEqual(Array(4).fill(null));
});

it('makes key pairs that ssh-keygen reads', () => {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-keys-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const { privateKey, publicKey, fingerprint } = generateSshKeypair();
  const file = join(folder, 'id_ed25519');
  writeFileSync(file, privateKey, { mode: 0o600 });
  const keygen = (...args: string[]) => execFileSync('ssh-keygen', args, { encoding: 'utf8' }).trim();
  expect(keygen('-y', '-f', file)).toBe(publicKey);
  expect(keygen('-l', '-f', file)).toContain(` ${fingerprint} `);
  expect(privateKey.split('\n').map((line) => line.length)).toEqual([35, 70, 70, 70, 70, 32, 33, 0]);
  expect(() => generateSshKeypair({ keyType: ' ECDSA ' })).toThrow('ed25519 only');
});

it('makes passwords and PINs of the kind that is asked for', () => {
  const lengths = (mode: 'pin' | 'password', ...asked: (number | undefined)[]) =>
    asked.map((length) => generateSecret(length === undefined ? { mode } : { mode, length }).value.length);
  expect(lengths('pin', undefined, 3, 25)).toEqual([6, 4, 20]);
  expect(lengths('password', undefined, 8, 500)).toEqual([20, 12, 128]);
  const none = { uppercase: false, lowercase: false, numbers: false, symbols: false };
  for (let round = 0; round < 200; round++) {
    const { value } = generateSecret({ length: 12 });
    for (const kind of [/[A-Z]/, /[a-z]/, /[2-9]/, /[^A-Za-z0-9]/]) expect(value).toMatch(kind);
    expect(value).not.toMatch(/[IOl01]/);
    expect(generateSecret(none).value).toMatch(/^[A-Za-z2-9]{20}$/);
    expect(generateSecret({ ...none, symbols: true }).value).toMatch(/^[^A-Za-z0-9]{20}$/);
  }
});
