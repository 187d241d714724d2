/**
 * The squares of a QR code (ISO/IEC 18004) for a text, true where dark. It corrects errors at level M, of which 15 in 100
 * may be; byte mode takes any text.
 */
export function qrSquares(text: string): readonly (readonly boolean[])[] {
  // Bytes set the size, not characters: a letter outside ASCII takes two to four of them.
  const bytes = new TextEncoder().encode(text);
  const version = versionFor(bytes.length);
  const codewords = withCorrection(dataCodewords(bytes, version), version);
  // Each mask gets a full drawing of its own, since the format squares name the mask and count in
  // the penalty as well.
  const drawn = MASKS.map((_, mask) => drawCode(codewords, version, mask));
  // Only a lower penalty replaces the best, so on a tie the lower mask number stays.
  return drawn.reduce((best, code) => (penaltyOf(code) < penaltyOf(best) ? code : best));
}

/** By version, the smallest first: how many bytes correct each block, and how many blocks there are. */
const CORRECTION: readonly (readonly [perBlock: number, blocks: number])[] = [
  [10, 1],
  [16, 1],
  [26, 1],
  [18, 2],
  [24, 2],
  [16, 4],
  [18, 4],
  [22, 4],
  [22, 5],
  [26, 5],
  [30, 5],
  [22, 8],
  [22, 9],
  [24, 9],
  [24, 10],
  [28, 10],
  [28, 11],
  [26, 13],
  [26, 14],
  [26, 16],
];

/**
 * The two bits that stand for level M in the format, not a rank among the levels.
 */
const LEVEL_M = 0;
const BYTE_MODE = 0b0100;

/**
 * The position is the mask number that drawFormat writes into the code, so the order is fixed by
 * the standard.
 */
const MASKS: readonly ((x: number, y: number) => boolean)[] = [
  (x, y) => (x + y) % 2 === 0,
  (_x, y) => y % 2 === 0,
  (x) => x % 3 === 0,
  (x, y) => (x + y) % 3 === 0,
  (x, y) => (Math.floor(x / 3) + Math.floor(y / 2)) % 2 === 0,
  (x, y) => ((x * y) % 2) + ((x * y) % 3) === 0,
  (x, y) => (((x * y) % 2) + ((x * y) % 3)) % 2 === 0,
  (x, y) => (((x + y) % 2) + ((x * y) % 3)) % 2 === 0,
];

const sizeOf = (version: number): number => version * 4 + 17;

/**
 * Versions count from 1. The cast holds for 1 to 20, the range that versionFor returns.
 */
const correctionOf = (version: number) => CORRECTION[version - 1] as readonly [number, number];

/** All bytes that the squares of a version can hold beside its fixed patterns. */
function codewordCount(version: number): number {
  let squares = (16 * version + 128) * version + 64;
  if (version >= 2) {
    const lines = Math.floor(version / 7) + 2;
    squares -= (25 * lines - 10) * lines - 55;
  }
  if (version >= 7) squares -= 36;
  // Version 2 has 359 squares for data: 44 bytes, and 7 squares left over that drawData still has
  // to fill.
  return Math.floor(squares / 8);
}

function dataCount(version: number): number {
  const [perBlock, blocks] = correctionOf(version);
  return codewordCount(version) - perBlock * blocks;
}

const lengthBits = (version: number): number => (version < 10 ? 8 : 16);

function versionFor(length: number): number {
  // Mode, length and bytes have to fit. Version 1 has 16 data bytes, or 128 bits: 14 bytes of text
  // need 124, but 15 need 132 and go to version 2. Version 20 ends at 666 bytes.
  for (let version = 1; version <= CORRECTION.length; version++)
    if (4 + lengthBits(version) + length * 8 <= dataCount(version) * 8) return version;
  throw new RangeError('The text is too long for a code that a camera reads well.');
}

function dataCodewords(bytes: Uint8Array, version: number): Uint8Array {
  const bits: number[] = [];
  const push = (value: number, count: number) => {
    for (let bit = count - 1; bit >= 0; bit--) bits.push((value >>> bit) & 1);
  };
  push(BYTE_MODE, 4);
  push(bytes.length, lengthBits(version));
  for (const byte of bytes) push(byte, 8);
  const words = new Uint8Array(dataCount(version));
  bits.forEach((bit, index) => {
    words[index >> 3] = (words[index >> 3] as number) | (bit << (7 - (index & 7)));
  });
  // The end mark is four zeros at most, and then two bytes take turns.
  const used = Math.ceil(Math.min(bits.length + 4, words.length * 8) / 8);
  // For seven bytes of text, 68 bits and the end mark fill 9 of 16 bytes, so 0xec goes to index 9,
  // 0x11 to 10, and so on. The end mark needs no writing, as the array starts zeroed.
  for (let index = used; index < words.length; index++) words[index] = (index - used) % 2 === 0 ? 0xec : 0x11;
  return words;
}

/** Cuts the data into blocks, corrects each by itself, and takes one byte of every block in turn. */
function withCorrection(data: Uint8Array, version: number): number[] {
  const [perBlock, blockCount] = correctionOf(version);
  const shortLength = Math.floor(data.length / blockCount);
  // The short blocks come first. Version 8 has 154 data bytes in 4 blocks: two of 38, then two of
  // 39.
  const shortBlocks = blockCount - (data.length % blockCount);
  const divisor = correctionDivisor(perBlock);
  let start = 0;
  const blocks = Array.from({ length: blockCount }, (_, index) => {
    const words = data.subarray(start, start + shortLength + (index < shortBlocks ? 0 : 1));
    start += words.length;
    return { words, correction: remainderOf(words, divisor) };
  });
  const result: number[] = [];
  // Runs one step beyond the short length, where only the long blocks have a byte left.
  for (let index = 0; index <= shortLength; index++)
    for (const { words } of blocks) if (index < words.length) result.push(words[index] as number);
  for (let index = 0; index < perBlock; index++)
    for (const { correction } of blocks) result.push(correction[index] as number);
  return result;
}

/** Multiplies in the field of 256 elements that the corrections are reckoned in. */
function multiply(a: number, b: number): number {
  let product = 0;
  for (let bit = 7; bit >= 0; bit--) {
    // Doubles the product and, when a bit leaves the byte, folds it back: 0x80 times 2 gives 0x100
    // ^ 0x11d = 0x1d.
    product = (product << 1) ^ ((product >>> 7) * 0x11d);
    product ^= ((b >>> bit) & 1) * a;
  }
  return product;
}

/**
 * Multiplies the factors (x + 1), (x + 2), (x + 4) and so on, one per step. The coefficients run
 * from the highest power down, and the leading 1 is left out: degree 2 gives [3, 2].
 */
function correctionDivisor(degree: number): Uint8Array {
  const divisor = new Uint8Array(degree);
  divisor[degree - 1] = 1;
  let root = 1;
  for (let step = 0; step < degree; step++) {
    for (let index = 0; index < degree; index++)
      divisor[index] = multiply(divisor[index] as number, root) ^ (divisor[index + 1] ?? 0);
    root = multiply(root, 2);
  }
  return divisor;
}

function remainderOf(words: Uint8Array, divisor: Uint8Array): Uint8Array {
  const remainder = new Uint8Array(divisor.length);
  for (const word of words) {
    const factor = word ^ (remainder[0] as number);
    // One step of a long division. The shift drops the leading term, which the divisor's unwritten
    // 1 cancels; the last place keeps its old value until it is cleared.
    remainder.copyWithin(0, 1);
    remainder[remainder.length - 1] = 0;
    divisor.forEach((value, index) => {
      remainder[index] = (remainder[index] as number) ^ multiply(value, factor);
    });
  }
  return remainder;
}

/** A square grid; null where no fixed pattern stands yet. */
type Grid = (boolean | null)[][];

/**
 * All fixed patterns have to stand before drawData runs, because it takes every square that is
 * still null for data.
 */
function drawCode(codewords: readonly number[], version: number, mask: number): boolean[][] {
  const size = sizeOf(version);
  const grid: Grid = Array.from({ length: size }, () => Array.from({ length: size }, () => null));
  const set = (x: number, y: number, isDark: boolean) => {
    const row = grid[y];
    if (row && x >= 0 && x < size) row[x] = isDark;
  };
  drawFinders(set, size);
  // After the finders, which it must avoid, and before the dotted lines: from version 7 on some
  // centres lie on row or column 6 and would be skipped as taken.
  drawAlignment(grid, set, version);
  for (let at = 8; at < size - 8; at++) {
    set(at, 6, at % 2 === 0);
    set(6, at, at % 2 === 0);
  }
  drawFormat(set, size, mask);
  if (version >= 7) drawVersion(set, size, version);
  return drawData(grid, codewords, MASKS[mask] as (typeof MASKS)[number]);
}

type SetSquare = (x: number, y: number, isDark: boolean) => void;

function drawFinders(set: SetSquare, size: number): void {
  for (const [centerX, centerY] of [
    [3, 3],
    [size - 4, 3],
    [3, size - 4],
  ] as const)
    for (let dy = -4; dy <= 4; dy++)
      for (let dx = -4; dx <= 4; dx++) {
        // Rings 0, 1 and 3 are dark, 2 and 4 light. Ring 4 partly lies outside the grid, where set
        // ignores it.
        const ring = Math.max(Math.abs(dx), Math.abs(dy));
        set(centerX + dx, centerY + dy, ring !== 2 && ring !== 4);
      }
}

function drawAlignment(grid: Grid, set: SetSquare, version: number): void {
  if (version === 1) return;
  const size = sizeOf(version);
  const count = Math.floor(version / 7) + 2;
  // Version 7 has 45 squares a side and 3 places: the step is 16, the places 6, 22 and 38.
  const step = Math.ceil((size - 13) / (count * 2 - 2)) * 2;
  const places = [
    6,
    ...Array.from({ length: count - 1 }, (_, index) => size - 7 - (count - 2 - index) * step),
  ];
  for (const centerY of places)
    for (const centerX of places) {
      // Where a finder stands there is none.
      if (grid[centerY]?.[centerX] !== null) continue;
      for (let dy = -2; dy <= 2; dy++)
        for (let dx = -2; dx <= 2; dx++)
          set(centerX + dx, centerY + dy, Math.max(Math.abs(dx), Math.abs(dy)) !== 1);
    }
}

/** Appends to a value what lets a reader mend its bits. */
function withCheckBits(value: number, generator: number, checkBits: number): number {
  let rest = value;
  for (let step = 0; step < checkBits; step++) rest = (rest << 1) ^ ((rest >>> (checkBits - 1)) * generator);
  return (value << checkBits) | rest;
}

const bitOf = (value: number, index: number): boolean => ((value >>> index) & 1) === 1;

function drawFormat(set: SetSquare, size: number, mask: number): void {
  // Level M with mask 0 would give 15 zeros; the XOR prevents that. Mask 1 gives 0x537 and, after
  // it, 0x5125.
  const bits = withCheckBits((LEVEL_M << 3) | mask, 0x537, 10) ^ 0x5412;
  for (let index = 0; index <= 5; index++) set(8, index, bitOf(bits, index));
  set(8, 7, bitOf(bits, 6));
  set(8, 8, bitOf(bits, 7));
  set(7, 8, bitOf(bits, 8));
  for (let index = 9; index < 15; index++) set(14 - index, 8, bitOf(bits, index));
  // A second copy, split between the other two finders, so that one damaged corner doesn't hide
  // the format.
  for (let index = 0; index < 8; index++) set(size - 1 - index, 8, bitOf(bits, index));
  for (let index = 8; index < 15; index++) set(8, size - 15 + index, bitOf(bits, index));
  set(8, size - 8, true);
}

function drawVersion(set: SetSquare, size: number, version: number): void {
  const bits = withCheckBits(version, 0x1f25, 12);
  for (let index = 0; index < 18; index++) {
    const far = size - 11 + (index % 3);
    const near = Math.floor(index / 3);
    set(far, near, bitOf(bits, index));
    set(near, far, bitOf(bits, index));
  }
}

/** Fills what is free in a zigzag from the right, two columns at a time. */
function drawData(
  grid: Grid,
  codewords: readonly number[],
  isFlipped: (x: number, y: number) => boolean,
): boolean[][] {
  const size = grid.length;
  // A copy, since the grid has to keep its nulls to tell which squares are free.
  const result = grid.map((row) => row.map((square) => square ?? false));
  let next = 0;
  for (let right = size - 1; right >= 1; right -= 2) {
    // Column 6 is a dotted line and belongs to no pair; the pairs to its left are 5 and 4, 3 and
    // 2, 1 and 0.
    if (right === 6) right = 5;
    for (let step = 0; step < size; step++)
      for (const x of [right, right - 1]) {
        const y = ((right + 1) & 2) === 0 ? size - 1 - step : step;
        if (grid[y]?.[x] !== null) continue;
        // Squares beyond the last byte count as zero bits, and are masked like the rest.
        const isDark = bitOf(codewords[next >> 3] ?? 0, 7 - (next & 7));
        (result[y] as boolean[])[x] = isDark !== isFlipped(x, y);
        next++;
      }
  }
  return result;
}

/** How hard a code is to read: long runs, blocks, what looks like a finder, and too much of one colour. */
function penaltyOf(code: readonly (readonly boolean[])[]): number {
  const columns = code.map((_, x) => code.map((row) => row[x] as boolean));
  let penalty = 0;
  for (const line of [...code, ...columns]) {
    const text = line.map((isDark) => (isDark ? '1' : '0')).join('');
    // A run of 5 costs 3, and each further square 1 more.
    for (const run of text.match(/0{5,}|1{5,}/g) ?? []) penalty += run.length - 2;
    // The lookahead consumes nothing, so overlapping finds all count.
    penalty += 40 * (text.match(/(?=10111010000|00001011101)/g)?.length ?? 0);
  }
  let dark = 0;
  for (let y = 0; y < code.length; y++)
    for (let x = 0; x < code.length; x++) {
      const isDark = code[y]?.[x];
      if (isDark) dark++;
      // Beyond the edge the neighbour is undefined and equals no boolean, so the last row and
      // column start no block.
      if (isDark === code[y]?.[x + 1] && isDark === code[y + 1]?.[x] && isDark === code[y + 1]?.[x + 1])
        penalty += 3;
    }
  // Nothing at half dark, then 10 for each full 5 in 100 away from it: 56 in 100 costs 10.
  return penalty + 10 * Math.floor(Math.abs((dark / code.length ** 2) * 20 - 10));
}
