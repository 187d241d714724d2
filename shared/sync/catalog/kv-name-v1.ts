import { hasLoneSurrogate, utf8Length } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import { ASSIGNED, CASE_FOLDING, COMBINING, COMPOSITIONS, DECOMPOSITIONS } from './kv-name-v1-data.ts';

/**
 * The rule of folder and collection names: the one form in which a name is stored, why a name is refused, and when two are
 * the same. Every device must answer alike for as long as data made under the rule exists, so it carries its own tables of
 * Unicode and never asks the platform, whose own follow another version.
 */

export const MAX_DISPLAY_BYTES = 255;
export const MAX_KEY_BYTES = 1024;

export type NameProblem =
  | 'not_string'
  | 'invalid_unicode'
  | 'unassigned_code_point'
  | 'empty'
  | 'forbidden_character'
  | 'too_long'
  /** Only from `displayNameProblem`: the name is sound, but not written in its stored form. */
  | 'not_normalized';

export type ProducedName =
  { readonly ok: true; readonly value: string } | { readonly ok: false; readonly reason: NameProblem };

/** The one stored form of a name that a person wrote, or why it has none. */
export function produceDisplayName(name: unknown): ProducedName {
  if (typeof name !== 'string') return refused('not_string');
  if (hasLoneSurrogate(name)) return refused('invalid_unicode');
  if (!codePointsOf(name).every(isAssigned)) return refused('unassigned_code_point');

  const kept = collapseWhiteSpace(codePointsOf(nfkc(name)));
  if (kept.length === 0) return refused('empty');
  if (kept.some(isForbidden)) return refused('forbidden_character');
  const value = textOf(kept);
  return utf8Length(value) > MAX_DISPLAY_BYTES ? refused('too_long') : { ok: true, value };
}

/** Why a name may not be stored as it stands, or null. */
export function displayNameProblem(name: unknown): NameProblem | null {
  const produced = produceDisplayName(name);
  if (!produced.ok) return produced.reason;
  return produced.value === name ? null : 'not_normalized';
}

/** Equal for two produced names exactly when they are the same name. Never stored: only its keyed digest is. */
export function equalityKey(name: string): string {
  const problem = displayNameProblem(name);
  if (problem) throw new RangeError(`not a kv-name-v1 display name: ${problem}`);
  const key = nfkc(caseFold(name));
  if (utf8Length(key) > MAX_KEY_BYTES) throw new RangeError('equality key too long');
  return key;
}

/** The equality key of a name that may have been stored before the rule; null when it has no produced form. */
export function storedNameEqualityKey(stored: unknown): string | null {
  const produced = produceDisplayName(String(stored));
  return produced.ok ? equalityKey(produced.value) : null;
}

export function isAssigned(codePoint: number): boolean {
  const { assigned } = tables();
  let low = 0;
  let high = assigned.length - 1;
  while (low <= high) {
    const middle = (low + high) >> 1;
    const [first, last] = assigned[middle] as Range;
    if (codePoint < first) high = middle - 1;
    else if (codePoint > last) low = middle + 1;
    else return true;
  }
  return false;
}

/** The full case folding, in one pass. */
export function caseFold(text: string): string {
  const { foldings } = tables();
  return textOf(codePointsOf(text).flatMap((codePoint) => foldings.get(codePoint) ?? codePoint));
}

/** The normalisation form NFKC. */
export function nfkc(text: string): string {
  return textOf(compose(orderByClass(codePointsOf(text).flatMap(decompose))));
}

const SYLLABLE_BASE = 0xac00;
const LEADING_BASE = 0x1100;
const VOWEL_BASE = 0x1161;
const TRAILING_BASE = 0x11a7;
const LEADING_COUNT = 19;
const VOWEL_COUNT = 21;
const TRAILING_COUNT = 28;
const SYLLABLE_COUNT = LEADING_COUNT * VOWEL_COUNT * TRAILING_COUNT;

function decompose(codePoint: number): number | readonly number[] {
  const syllable = codePoint - SYLLABLE_BASE;
  if (syllable < 0 || syllable >= SYLLABLE_COUNT) {
    return tables().decompositions.get(codePoint) ?? codePoint;
  }
  const trailing = syllable % TRAILING_COUNT;
  const open = (syllable - trailing) / TRAILING_COUNT;
  const letters = [LEADING_BASE + Math.floor(open / VOWEL_COUNT), VOWEL_BASE + (open % VOWEL_COUNT)];
  return trailing === 0 ? letters : [...letters, TRAILING_BASE + trailing];
}

/** Sorts each run of combining marks by their classes, and leaves equal ones in their order. */
function orderByClass(codePoints: number[]): number[] {
  for (let start = 0; start < codePoints.length; start += 1) {
    let end = start;
    while (end < codePoints.length && classOf(codePoints[end] as number) > 0) end += 1;
    if (end - start < 2) continue;
    const run = codePoints.slice(start, end).sort((one, other) => classOf(one) - classOf(other));
    for (const codePoint of run) codePoints[start++] = codePoint;
  }
  return codePoints;
}

function compose(codePoints: readonly number[]): number[] {
  const output: number[] = [];
  let starter = -1;
  let lastClass = 0;
  for (const codePoint of codePoints) {
    const ownClass = classOf(codePoint);
    const isBlocked = output.length - 1 > starter && (lastClass === 0 || lastClass >= ownClass);
    const composite =
      starter < 0 || isBlocked ? undefined : compositeOf(output[starter] as number, codePoint);
    if (composite !== undefined) {
      output[starter] = composite;
      continue;
    }
    output.push(codePoint);
    lastClass = ownClass;
    if (ownClass === 0) starter = output.length - 1;
  }
  return output;
}

function compositeOf(starter: number, codePoint: number): number | undefined {
  const leading = starter - LEADING_BASE;
  const vowel = codePoint - VOWEL_BASE;
  if (leading >= 0 && leading < LEADING_COUNT && vowel >= 0 && vowel < VOWEL_COUNT) {
    return SYLLABLE_BASE + (leading * VOWEL_COUNT + vowel) * TRAILING_COUNT;
  }
  const syllable = starter - SYLLABLE_BASE;
  const trailing = codePoint - TRAILING_BASE;
  const isOpenSyllable = syllable >= 0 && syllable < SYLLABLE_COUNT && syllable % TRAILING_COUNT === 0;
  if (isOpenSyllable && trailing > 0 && trailing < TRAILING_COUNT) return starter + trailing;
  return tables().composites.get(pairKey(starter, codePoint));
}

/** A run of white space becomes one blank, and vanishes at both ends. */
function collapseWhiteSpace(codePoints: readonly number[]): number[] {
  const kept: number[] = [];
  let isApart = false;
  for (const codePoint of codePoints) {
    if (isWhiteSpace(codePoint)) {
      isApart = kept.length > 0;
      continue;
    }
    if (isApart) kept.push(0x20);
    isApart = false;
    kept.push(codePoint);
  }
  return kept;
}

/** The Unicode property White_Space, which `\s` isn't. */
function isWhiteSpace(codePoint: number): boolean {
  return isIn(WHITE_SPACE, codePoint);
}

function isForbidden(codePoint: number): boolean {
  return isIn(FORBIDDEN, codePoint);
}

type Range = readonly [first: number, last: number];

const WHITE_SPACE: readonly Range[] = [
  [0x9, 0xd],
  [0x20, 0x20],
  [0x85, 0x85],
  [0xa0, 0xa0],
  [0x1680, 0x1680],
  [0x2000, 0x200a],
  [0x2028, 0x2029],
  [0x202f, 0x202f],
  [0x205f, 0x205f],
  [0x3000, 0x3000],
];

/** Control characters, those that turn the direction of a text, and both slashes. */
const FORBIDDEN: readonly Range[] = [
  [0x0, 0x1f],
  [0x7f, 0x9f],
  [0x61c, 0x61c],
  [0x200e, 0x200f],
  [0x202a, 0x202e],
  [0x2066, 0x2069],
  [0x2f, 0x2f],
  [0x5c, 0x5c],
];

function isIn(ranges: readonly Range[], codePoint: number): boolean {
  return ranges.some(([first, last]) => codePoint >= first && codePoint <= last);
}

function refused(reason: NameProblem): ProducedName {
  return { ok: false, reason };
}

function codePointsOf(text: string): number[] {
  return Array.from(text, (character) => character.codePointAt(0) as number);
}

function textOf(codePoints: readonly number[]): string {
  return codePoints.map((codePoint) => String.fromCodePoint(codePoint)).join('');
}

function classOf(codePoint: number): number {
  return tables().classes.get(codePoint) ?? 0;
}

function pairKey(first: number, second: number): number {
  return first * 0x110000 + second;
}

interface Tables {
  readonly decompositions: ReadonlyMap<number, readonly number[]>;
  readonly classes: ReadonlyMap<number, number>;
  readonly composites: ReadonlyMap<number, number>;
  readonly foldings: ReadonlyMap<number, readonly number[]>;
  readonly assigned: readonly Range[];
}

let built: Tables | undefined;

/** Unpacked when the first name is handled. */
function tables(): Tables {
  built ??= {
    decompositions: new Map(
      entriesOf(DECOMPOSITIONS).map(([from, to]) => [hex(from), to.split('.').map(hex)]),
    ),
    classes: new Map(entriesOf(COMBINING).map(([from, to]) => [hex(from), Number(to)])),
    composites: new Map(
      entriesOf(COMPOSITIONS).map(([pair, to]) => {
        const [first = 0, second = 0] = pair.split('.').map(hex);
        return [pairKey(first, second), hex(to)];
      }),
    ),
    foldings: new Map(entriesOf(CASE_FOLDING).map(([from, to]) => [hex(from), to.split('.').map(hex)])),
    assigned: ASSIGNED.split(';').map((range) => {
      const [first = 0, last = first] = range.split('-').map(hex);
      return [first, last];
    }),
  };
  return built;
}

function entriesOf(table: string): [from: string, to: string][] {
  return table.split(';').map((entry) => entry.split('=') as [string, string]);
}

function hex(digits: string): number {
  return Number.parseInt(digits, 16);
}
