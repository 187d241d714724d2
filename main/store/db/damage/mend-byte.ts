import { createHash, type Hash } from 'node:crypto';

/** Of SHA-512, which reads its input in blocks of this length. */
const BLOCK = 128;

const ONE_BIT = [1, 2, 4, 8, 16, 32, 64, 128];
const ONE_BYTE = Array.from({ length: 255 }, (_, index) => index + 1);

/**
 * Finds the one altered byte of a message by its HMAC-SHA-512, and puts it right in place. Tries every byte, first for
 * a flipped bit, which takes a part of a second, and when `thoroughly` for any change, which takes some. False, with
 * the message as it was, when more is wrong.
 */
export function mendByte(message: Buffer, digest: Buffer, macKey: Uint8Array, thoroughly: boolean): boolean {
  return (
    tryChanges(message, digest, macKey, ONE_BIT) ||
    (thoroughly && tryChanges(message, digest, macKey, ONE_BYTE))
  );
}

function tryChanges(
  message: Buffer,
  digest: Buffer,
  macKey: Uint8Array,
  changes: readonly number[],
): boolean {
  const outer = startedWith(macKey, 0x5c);
  const before = startedWith(macKey, 0x36);
  for (let block = 0; block < message.length; block += BLOCK) {
    const rest = message.subarray(block);
    for (let place = 0; place < Math.min(BLOCK, rest.length); place++) {
      const found = Number(rest[place]);
      for (const change of changes) {
        rest[place] = found ^ change;
        const inner = before.copy().update(rest).digest();
        if (outer.copy().update(inner).digest().equals(digest)) return true;
      }
      rest[place] = found;
    }
    before.update(rest.subarray(0, BLOCK));
  }
  return false;
}

function startedWith(macKey: Uint8Array, pad: number): Hash {
  const block = Buffer.alloc(BLOCK, pad);
  for (const [index, byte] of macKey.entries()) block[index] = byte ^ pad;
  return createHash('sha512').update(block);
}
