import { sharesOf } from '../../names/shares-of.ts';
import { TABLES } from './name-table.ts';
import { type PrintedName, readPrintedNames } from './printed-names.ts';
import { readTable } from './table-code.ts';

/** What a name may be on a paper. */
export type NameRole = keyof typeof TABLES;

export interface JudgedName extends PrintedName {
  /** How likely it is the one sought, among all names on the paper and nobody. */
  readonly share: number;
}

/** For each role the names that may play it, the likeliest first. */
export type JudgedNames = Readonly<Record<NameRole, readonly JudgedName[]>>;

const LEAST_SHARE = 0.05;
const STANDS_OUT = 0.5;
const tables = new Map<NameRole, ReadonlyMap<number, number>>();

/**
 * Who of all that a paper names wrote it, whose it is, and who is whose relative. Where nobody stands out in the text, the
 * one of a second reader is asked.
 */
export function judgeNames(text: string, secondReading = ''): JudgedNames {
  const names = readPrintedNames(text);
  const others = secondReading ? readPrintedNames(secondReading) : [];
  const judged = (Object.keys(TABLES) as NameRole[]).map((role) => {
    const own = judge(names, role);
    const isOpen = others.length > 0 && (own[0]?.share ?? 0) < STANDS_OUT;
    return [role, isOpen ? judge(others, role) : own];
  });
  return Object.fromEntries(judged) as JudgedNames;
}

function judge(names: readonly PrintedName[], role: NameRole): JudgedName[] {
  const weights = tables.get(role) ?? readTable(TABLES[role]);
  tables.set(role, weights);
  return weighNames(names, weights);
}

/** The names with their shares by these weights, the likeliest first. */
export function weighNames(
  names: readonly PrintedName[],
  weights: ReadonlyMap<number, number>,
): JudgedName[] {
  const scores = names.map(({ signs }) => {
    let score = 0;
    for (const [place, size] of signs) score += (weights.get(place) ?? 0) * size;
    return score;
  });
  // Nobody competes too.
  const [, ...shares] = sharesOf([0, ...scores]);
  const judged = names
    .map((name, index) => ({ ...name, share: shares[index] ?? 0 }))
    .filter(({ share }) => share >= LEAST_SHARE)
    .sort((one, other) => other.share - one.share);
  return joinVariants(judged);
}

/** "Larkfield Ltd" and "Larkfield Ltd Leeds" are one: what speaks for either speaks for the likelier of them. */
function joinVariants(names: readonly JudgedName[]): JudgedName[] {
  const joined: JudgedName[] = [];
  for (const name of names) {
    const index = joined.findIndex(({ key }) => isVariant(key, name.key));
    const known = joined[index];
    // "Anastasia" in one box, and "Anastasia Hodges" of two.
    const isWhole = known && !known.key.includes(' ') && name.share >= known.share / 10;
    if (known) joined[index] = { ...(isWhole ? name : known), share: known.share + name.share };
    else joined.push(name);
  }
  return joined.sort((one, other) => other.share - one.share);
}

function isVariant(one: string, other: string): boolean {
  const [short, long] = one.length < other.length ? [one, other] : [other, one];
  const words = long.split(' ');
  return short.length >= long.length / 2 && short.split(' ').every((word) => words.includes(word));
}
