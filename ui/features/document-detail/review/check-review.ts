import { coerceDocTypeLoose, DOC_TYPES } from '@korvano/shared/metadata/document-types.ts';
import { coerceAmount, coerceCurrency, coerceDate } from '@korvano/shared/metadata/value-coercion.ts';
import {
  isCustomPair,
  MAX_CUSTOM_PAIRS,
  METADATA_PAIR_FIELDS,
  type MetadataPair,
  saysSomething,
} from './metadata-pairs.ts';

const DATE_FIELDS: ReadonlySet<string> = new Set(
  METADATA_PAIR_FIELDS.filter(({ type }) => type === 'date').map(({ fieldKey }) => fieldKey),
);

/**
 * Why the vault could not keep these rows as they stand; empty when it can. It stores a field in its own form, and
 * what has none would be lost.
 */
export function findReviewProblem(pairs: readonly MetadataPair[]): string {
  const said = pairs.filter(saysSomething);
  for (const pair of said) {
    const problem = problemOf(pair);
    if (problem) return problem;
  }
  const surplus = said.filter(isCustomPair).length - MAX_CUSTOM_PAIRS;
  return surplus > 0
    ? `A document keeps ${MAX_CUSTOM_PAIRS} details of your own. Delete ${surplus} to save the others.`
    : '';
}

function problemOf({ fieldKey, key, value }: MetadataPair): string {
  if (fieldKey === 'docType' && coerceDocTypeLoose(value) === 'Other' && value.trim() !== 'Other')
    return `${key} is one of these: ${DOC_TYPES.join(', ')}.`;
  if (fieldKey === 'amount' && coerceAmount(value) === null)
    return `Enter ${key} in figures, such as 1250.50.`;
  if (fieldKey === 'currency' && coerceCurrency(value) === null)
    return `Enter ${key} as three letters, such as EUR.`;
  if (fieldKey && DATE_FIELDS.has(fieldKey) && coerceDate(value) === null)
    return `${key} is a date. Set its type to Date and choose the day.`;
  return '';
}
