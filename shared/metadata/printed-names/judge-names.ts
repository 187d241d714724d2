import { relativeIn } from '../../names/relatives.ts';
import { sharesOf } from '../../names/shares-of.ts';
import { isBetterPrint } from './name-extent.ts';
import { TABLES } from './name-table.ts';
import { type PrintedName, readPrintedNames } from './printed-names.ts';
import { isAddressedSo, writtenOut } from './spellings.ts';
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

function judge(names: readonly PrintedName[], role: NameRole): readonly JudgedName[] {
  const weights = tables.get(role) ?? readTable(TABLES[role]);
  tables.set(role, weights);
  if (role !== 'owner') return weighNames(names, weights);
  // Else a thing called like a person would keep its owner from being found.
  const owners = names.filter(({ ownsNothing }) => !ownsNothing);
  return weighNames(owners, weights).map((name) => ({
    ...name,
    value: writtenOut(name.value, spellingsFor(name, names)),
  }));
}

/** The names by which the paper may call the same person. A wife or a daughter may share the initial. */
function spellingsFor({ addressed }: PrintedName, names: readonly PrintedName[]): readonly string[] {
  return names
    .filter((other) => isAddressedSo(other.addressed, addressed) && !relativeIn(other.evidence))
    .map(({ value }) => value);
}

/** The names with their shares by these weights, the likeliest first. */
export function weighNames(
  names: readonly PrintedName[],
  weights: ReadonlyMap<number, number>,
): readonly JudgedName[] {
  const scores = names.map(({ signs }) => {
    let score = 0;
    for (const [place, size] of signs) score += (weights.get(place) ?? 0) * size;
    return score;
  });
  // Nobody competes too.
  const [, ...shares] = sharesOf([0, ...scores]);
  const judged = joinParts(names.map((name, index) => ({ ...name, share: shares[index] ?? 0 })))
    .filter(({ share }) => share >= LEAST_SHARE)
    .sort((one, other) => other.share - one.share);
  return joinCouple(joinVariants(judged));
}

/** No box of a form holds a whole name: what speaks for one of them speaks for all together. */
function joinParts(names: readonly JudgedName[]): readonly JudgedName[] {
  const shares = new Map(names.map(({ key, share }) => [key, share]));
  const sumOf = ({ key, parts }: JudgedName) =>
    [key, ...parts].reduce((sum, one) => sum + (shares.get(one) ?? 0), 0);
  const composed = names
    .filter(({ parts }) => parts.length > 0)
    .sort((one, other) => sumOf(other) - sumOf(one));
  for (const name of composed) {
    shares.set(name.key, sumOf(name));
    for (const part of name.parts) shares.set(part, 0);
  }
  return names.map((name) => ({ ...name, share: shares.get(name.key) ?? 0 }));
}

/** "Larkfield Ltd" and "Larkfield Ltd Leeds" are one: what speaks for either speaks for the likelier of them. */
function joinVariants(names: readonly JudgedName[]): JudgedName[] {
  const joined: JudgedName[] = [];
  for (const name of names) {
    const index = joined.findIndex(({ key }) => isVariant(key, name.key));
    const known = joined[index];
    const isBetter = known && name.share >= known.share / 10 && isBetterPrint(name.value, known.value);
    if (known) joined[index] = { ...(isBetter ? name : known), share: known.share + name.share };
    else joined.push(name);
  }
  return joined.sort((one, other) => other.share - one.share);
}

/** Two with one surname above an address own a paper together: it is known by the one who is named first. */
function joinCouple(names: readonly JudgedName[]): readonly JudgedName[] {
  const [likelier, other, ...others] = names;
  if (!likelier || !other || other.share < likelier.share / 4 || !isCouple(likelier, other)) return names;
  const first = other.row < likelier.row ? other : likelier;
  return [{ ...first, share: likelier.share + other.share }, ...others];
}

function isCouple(one: JudgedName, other: JudgedName): boolean {
  const words = one.key.split(' ');
  return (
    Math.abs(one.row - other.row) === 1 &&
    one.nature.person > one.nature.body &&
    words.length > 1 &&
    other.key.split(' ').some((word) => words.includes(word))
  );
}

function isVariant(one: string, other: string): boolean {
  const [short, long] = one.length < other.length ? [one, other] : [other, one];
  const words = long.split(' ');
  return short.length >= long.length / 2 && short.split(' ').every((word) => words.includes(word));
}
