/*
 * Narrows the citations of a found answer to those that tell a stored but unconfirmed day or sum,
 * and composes the answer anew from them. Entries that hold neither a day nor a readable amount
 * are dropped first, and where no citation agrees the answer goes back as it came.
 */
import { toIsoDate } from '@korvano/shared/metadata/date-normalization.ts';
import {
  areAmountsApproximatelyEqual,
  parseAmount,
  readLineAmounts,
} from '@korvano/shared/metadata/financial-metadata/amount-tokens.ts';
import { coerceAmount } from '@korvano/shared/metadata/value-coercion.ts';
import { composeAnswer } from '../../passages/compose-answer.ts';
import { type DirectAnswer, isSum } from './direct-answer.ts';
import { WRITTEN_DATE } from './meant-detail.ts';
import type { MetadataEntry } from './metadata-entries.ts';

/**
 * With a top score of 0.80, a citation at 0.76 may still be chosen, but one at 0.74 is left out
 * even if it agrees.
 */
const NEARLY_AS_GOOD = 0.05;

/**
 * Of several places in the text that answer as well, the one that tells the sum or day which is stored but not confirmed yet:
 * they vouch for each other.
 */
export function agreeingWith(doubted: readonly MetadataEntry[], found: DirectAnswer): DirectAnswer {
  const comparable = doubted.filter(isComparable);
  if (found.abstained || comparable.length === 0) return found;
  const { citations, topScore } = found.retrieval;
  const agreeing = citations.filter(
    ({ quote, score }) =>
      score >= topScore - NEARLY_AS_GOOD && comparable.some((entry) => isToldBy(quote, entry)),
  );
  return agreeing.length > 0 ? composeAnswer({ ...found.retrieval, citations: agreeing }) : found;
}

const isDate = ({ metadataValue }: MetadataEntry): boolean => /^\d{4}-\d\d-\d\d$/.test(metadataValue);

const isComparable = (entry: MetadataEntry): boolean =>
  isDate(entry) || (isSum(entry) && coerceAmount(entry.metadataValue) !== null);

function isToldBy(quote: string, entry: MetadataEntry): boolean {
  if (isDate(entry))
    return [...quote.matchAll(WRITTEN_DATE)].some(([date]) => toIsoDate(date) === entry.metadataValue);
  // Not null here, as isComparable lets an entry that is no day through only when its value
  // coerces to an amount.
  const stored = coerceAmount(entry.metadataValue);
  return readLineAmounts(quote).some(({ rawWhole, rawFraction }) =>
    areAmountsApproximatelyEqual(parseAmount(rawWhole, rawFraction), stored),
  );
}
