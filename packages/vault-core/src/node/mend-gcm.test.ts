/*
 * Seals one random text and damages copies of its ciphertext by XOR. mendGcm must give back the
 * plaintext when the damage is one byte or two side by side, and null when it is wider or the key
 * is another one.
 */
import { randomBytes } from 'node:crypto';
import { expect, test } from 'vitest';
import { aesGcmSeal } from './adapter.ts';
import { mendGcm } from './mend-gcm.ts';

test('one damaged spot is put right wherever it lies, and nothing else is taken for one', () => {
  const [key, iv, aad] = [randomBytes(32), randomBytes(12), randomBytes(20)];
  // 1003 bytes are 62 full blocks and 11 bytes more, so places 992 and 1002 below lie in a short
  // last block.
  const plaintext = new Uint8Array(randomBytes(1003));
  const sealed = aesGcmSeal({ plaintext, key, iv, aad });
  const mendWith = (
    withKey: Uint8Array,
    ...changes: readonly (readonly [place: number, change: number])[]
  ) => {
    const ciphertext = new Uint8Array(sealed.ciphertext);
    for (const [place, change] of changes) ciphertext[place] = (ciphertext[place] ?? 0) ^ change;
    return mendGcm({ ...sealed, ciphertext, key: withKey, iv, aad }, plaintext.subarray(0, 4));
  };
  const mend = (...changes: readonly (readonly [number, number])[]) => mendWith(key, ...changes);
  for (const place of [0, 1, 15, 16, 500, 991, 992, 1002])
    for (const change of [0x01, 0x80, 0xff]) expect(mend([place, change])).toEqual(plaintext);
  // A character of base64 reaches into two bytes, which may belong to two blocks.
  for (const place of [0, 15, 31, 47, 991]) expect(mend([place, 0x03], [place + 1, 0xf0])).toEqual(plaintext);
  // Same block, but byte 4 between them is whole, so they are no neighbours.
  expect(mend([3, 1], [5, 1])).toBeNull();
  expect(mend([3, 1], [503, 1])).toBeNull();
  expect(mendWith(randomBytes(32), [3, 1])).toBeNull();
});
