import { sharesOf } from '../../names/shares-of.ts';
import { readTable } from '../printed-names/table-code.ts';
import type { Signs } from './page-signs.ts';
import type { PrintedNumber } from './printed-numbers.ts';
import type { PrintedValue } from './printed-value.ts';
import { TABLES } from './value-tables.ts';

/** How much each sign speaks for a value, by its place. */
export type Weights = ReadonlyMap<number, number>;

/** A value with how likely it is the one that is sought. */
export type Judged<Value> = Value & { readonly share: number };

const tables = new Map<keyof typeof TABLES, Weights>();

export function weightsOf(question: keyof typeof TABLES): Weights {
  const weights = tables.get(question) ?? readTable(TABLES[question]);
  tables.set(question, weights);
  return weights;
}

/** The values of a paper with their shares, the likeliest first. That it has none of the kind competes with them. */
export function weighValues<Value extends PrintedValue<unknown>>(
  values: readonly Value[],
  none: Signs,
  weights: Weights,
): Judged<Value>[] {
  const [, ...shares] = sharesOf(
    [none, ...values.map(({ signs }) => signs)].map((one) => scoreOf(one, weights)),
  );
  return values
    .map((value, index) => ({ ...value, share: shares[index] ?? 0 }))
    .sort((one, other) => other.share - one.share);
}

/** The same where any of them may be one that is sought. Of those that are parts of one another the likeliest is left. */
export function weighEach(numbers: readonly PrintedNumber[], weights: Weights): Judged<PrintedNumber>[] {
  const kept: Judged<PrintedNumber>[] = [];
  const judged = numbers.map((number) => ({
    ...number,
    share: 1 / (1 + Math.exp(-scoreOf(number.signs, weights))),
  }));
  for (const number of judged.sort((one, other) => other.share - one.share))
    if (!kept.some((other) => isPartOf(other, number) || isPartOf(number, other))) kept.push(number);
  return kept;
}

function isPartOf({ compact: part }: PrintedNumber, { compact: whole }: PrintedNumber): boolean {
  return whole.includes(part);
}

function scoreOf(signs: Signs, weights: Weights): number {
  let score = 0;
  signs.forEach((size, place) => {
    score += (weights.get(place) ?? 0) * size;
  });
  return score;
}
