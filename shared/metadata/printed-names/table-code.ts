/** The characters of a table: all that print and need no backslash. */
const DIGITS = Array.from({ length: 87 }, (_, index) => String.fromCharCode(40 + index)).filter(
  (character) => character !== '\\',
);
const VALUES = new Map(DIGITS.map((character, value) => [character, value]));
const BASE = DIGITS.length;
const LONGEST_GAP = BASE * BASE - 1;
const ZERO = BASE / 2;
const STEP = 1 / 15;

/** Weights by their places, as text: for each how far it lies behind the one before, and its size. */
export function writeTable(weights: ReadonlyMap<number, number>): string {
  let last = 0;
  let table = '';
  const write = (gap: number, weight: number) => {
    table += `${DIGITS[Math.floor(gap / BASE)]}${DIGITS[gap % BASE]}${DIGITS[ZERO + weight]}`;
  };
  for (const [place, weight] of [...weights].sort(([one], [other]) => one - other)) {
    const size = Math.max(-ZERO, Math.min(ZERO - 1, Math.round(weight / STEP)));
    if (size === 0) continue;
    for (; place - last > LONGEST_GAP; last += LONGEST_GAP) write(LONGEST_GAP, 0);
    write(place - last, size);
    last = place;
  }
  return table;
}

export function readTable(table: string): ReadonlyMap<number, number> {
  const valueAt = (index: number) => VALUES.get(table.charAt(index)) ?? 0;
  const weights = new Map<number, number>();
  let place = 0;
  for (let index = 0; index < table.length; index += 3) {
    place += BASE * valueAt(index) + valueAt(index + 1);
    const weight = valueAt(index + 2) - ZERO;
    if (weight !== 0) weights.set(place, weight * STEP);
  }
  return weights;
}
