import { createCipheriv, createDecipheriv, timingSafeEqual } from 'node:crypto';
import type { GcmCiphertext } from '../crypto/adapter.ts';
import { checkGcmShape } from './adapter.ts';

/*
 * The tag of AES-GCM is a sum: each block of 16 bytes, multiplied by a power of a secret number that tells its place. So
 * the difference that a single damaged spot makes to the tag names the spot and what it was before. Guessing such a
 * spot is no easier than guessing a tag: of 2^128 differences a few million times 2^20 are ever taken.
 */

/** An element of GF(2^128) as four words, its lowest power in the highest bit of the first. */
type Element = Uint32Array;

const BLOCK_LENGTH = 16;
const PART_LENGTH = 16 * 1024 * 1024;

/**
 * The plaintext of a sealed text in which two neighbouring bytes at most were changed since: as much as one damaged
 * character of its base64 holds. Null when more is wrong with it, or the key is another one, which the first four bytes
 * of the plaintext tell soon.
 */
export function mendGcm(input: GcmCiphertext, beginning: Uint8Array): Uint8Array | null {
  const { ciphertext, key, iv, tag } = input;
  checkGcmShape(iv, tag);
  const first = decipherUnproved({ ...input, ciphertext: ciphertext.subarray(0, beginning.length) });
  // The damage may lie there, in two of them.
  if (first.filter((byte, index) => byte === beginning[index]).length < 2) return null;
  const plaintext = decipherUnproved(input);
  const ownTag = tagOf(plaintext, input);
  // What could not be decoded was filled up with what had stood there.
  if (timingSafeEqual(ownTag, tag)) return plaintext;
  const difference = xor(elementOf(ownTag), elementOf(tag));
  const hashKey = elementOf(createCipheriv('aes-256-ecb', key, null).update(new Uint8Array(BLOCK_LENGTH)));
  const spot = findSpot(difference, hashKey, Math.ceil(ciphertext.length / BLOCK_LENGTH));
  if (!spot) return null;
  // A stream cipher changes its plaintext where its ciphertext was changed.
  for (const [place, change] of spot)
    if (place < plaintext.length) plaintext[place] = (plaintext[place] ?? 0) ^ change;
  return timingSafeEqual(tagOf(plaintext, input), tag) ? plaintext : null;
}

function decipherUnproved({ ciphertext, key, iv }: GcmCiphertext): Uint8Array {
  const decipher = createDecipheriv('aes-256-gcm', key, iv);
  const plaintext = new Uint8Array(ciphertext.length);
  for (let start = 0; start < ciphertext.length; start += PART_LENGTH)
    plaintext.set(decipher.update(ciphertext.subarray(start, start + PART_LENGTH)), start);
  return plaintext;
}

function tagOf(plaintext: Uint8Array, { key, iv, aad }: GcmCiphertext): Uint8Array {
  const cipher = createCipheriv('aes-256-gcm', key, iv);
  if (aad) cipher.setAAD(aad);
  for (let start = 0; start < plaintext.length; start += PART_LENGTH)
    cipher.update(plaintext.subarray(start, start + PART_LENGTH));
  cipher.final();
  return cipher.getAuthTag();
}

type Spot = readonly (readonly [place: number, change: number])[];

/** Goes from the last block to the first, and asks of each what change of it would make the difference. */
function findSpot(difference: Element, hashKey: Element, blockCount: number): Spot | null {
  const inverse = invert(hashKey);
  const divide = multiplierBy(inverse);
  // Changes of a block's last byte, seen from the block after it, for a spot that lies across both.
  const carried = Array.from({ length: 255 }, (_, index) => multiply(lastByte(index + 1), hashKey));
  const carriedByEnd = new Map(carried.map((element, index) => [element[3], index + 1]));
  const change = new Uint32Array(difference);
  // The block of the lengths follows the last one.
  divide(change);
  for (let block = blockCount - 1; block >= 0; block--) {
    divide(change);
    const within = neighboursIn(change);
    if (within) return within.map(([place, value]) => [block * BLOCK_LENGTH + place, value] as const);
    const last = carriedByEnd.get(change[3]);
    if (last === undefined) continue;
    const first = xor(change, carried[last - 1] ?? change);
    if ((first[0] ?? 0) << 8 === 0 && first[1] === 0 && first[2] === 0)
      return [
        [block * BLOCK_LENGTH - 1, last],
        [block * BLOCK_LENGTH, (first[0] ?? 0) >>> 24],
      ];
  }
  return null;
}

/** The bytes of a change that touches one byte, or two side by side; null for any other. */
function neighboursIn(change: Element): [number, number][] | null {
  // All but a few of billions end here.
  if (
    Number(change[0] === 0) + Number(change[1] === 0) + Number(change[2] === 0) + Number(change[3] === 0) <
    2
  )
    return null;
  const bytes = bytesOf(change);
  const changed = [...bytes.entries()].filter(([, value]) => value !== 0);
  const [first, last] = [changed[0]?.[0] ?? 0, changed.at(-1)?.[0] ?? 0];
  return changed.length > 0 && last - first <= 1 ? changed : null;
}

function elementOf(bytes: Uint8Array): Element {
  const view = new DataView(bytes.buffer, bytes.byteOffset, BLOCK_LENGTH);
  return Uint32Array.from([0, 4, 8, 12], (offset) => view.getUint32(offset));
}

function bytesOf(element: Element): Uint8Array {
  return Uint8Array.from(
    { length: BLOCK_LENGTH },
    (_, place) => (element[place >> 2] ?? 0) >>> (24 - 8 * (place & 3)),
  );
}

const lastByte = (value: number): Element => Uint32Array.of(0, 0, 0, value);

const xor = (one: Element, other: Element): Element => one.map((word, index) => word ^ (other[index] ?? 0));

/** The element times x, in place. */
function double(element: Element): void {
  const [a = 0, b = 0, c = 0, d = 0] = element;
  element[0] = (a >>> 1) ^ (d & 1 ? 0xe1000000 : 0);
  element[1] = (b >>> 1) | (a << 31);
  element[2] = (c >>> 1) | (b << 31);
  element[3] = (d >>> 1) | (c << 31);
}

function multiply(one: Element, other: Element): Element {
  const power = new Uint32Array(other);
  const product = new Uint32Array(4);
  for (let bit = 0; bit < 128; bit++) {
    if (((one[bit >> 5] ?? 0) >>> (31 - (bit & 31))) & 1) product.set(xor(product, power));
    double(power);
  }
  return product;
}

/** To the power of 2^128 - 2, which has a bit for every square but the first. */
function invert(element: Element): Element {
  let square = multiply(element, element);
  let inverse = square;
  for (let bit = 2; bit < 128; bit++) {
    square = multiply(square, square);
    inverse = multiply(inverse, square);
  }
  return inverse;
}

/** Multiplies elements by a fixed one in place: millions of them, so each byte's share is looked up. */
function multiplierBy(factor: Element): (element: Element) => void {
  const shares = new Uint32Array(BLOCK_LENGTH * 256 * 4);
  const power = new Uint32Array(factor);
  for (let place = 0; place < BLOCK_LENGTH; place++)
    for (let bit = 0x80; bit > 0; bit >>= 1) {
      // Every value with this bit is the one without it and the bit's own share.
      for (let value = 0; value < 256; value++)
        if (value & bit)
          for (let word = 0; word < 4; word++) {
            const index = (place * 256 + value) * 4 + word;
            shares[index] = (shares[index] ?? 0) ^ (power[word] ?? 0);
          }
      double(power);
    }
  return (element) => {
    let [a, b, c, d] = [0, 0, 0, 0];
    for (let place = 0; place < BLOCK_LENGTH; place++) {
      const value = ((element[place >> 2] as number) >>> (24 - 8 * (place & 3))) & 0xff;
      const index = (place * 256 + value) * 4;
      a ^= shares[index] as number;
      b ^= shares[index + 1] as number;
      c ^= shares[index + 2] as number;
      d ^= shares[index + 3] as number;
    }
    element[0] = a;
    element[1] = b;
    element[2] = c;
    element[3] = d;
  };
}
