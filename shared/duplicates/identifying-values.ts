import { LEGAL_FORMS, SHORT_LEGAL_FORMS } from '../names/vocabulary.ts';
import { wholeText } from '../text/word-patterns.ts';
import { isBoilerplateAuthorityName } from './document-field-classes.ts';
import type { DocumentFieldMap } from './document-fields.ts';
import { isGenericValue } from './generic-values.ts';

/** What one document holds for a field; a field that was not read has no values. */
export type FieldValues = readonly string[];

/** The fewest letters and digits that can identify anything. */
export const MIN_IDENTIFYING_LENGTH = 5;

/** Two issuers share at least this part of their words, unless they are two. */
const MIN_ISSUER_OVERLAP = 0.75;
/** Words that say nothing about which company it is. */
const ISSUER_NOISE = wholeText(...LEGAL_FORMS, ...SHORT_LEGAL_FORMS, 'private|company|of|the|and|for');

/** The value in small letters and digits, without anything else. */
export function normalizeValue(value: string): string {
  return value.toLowerCase().replace(/[^a-z0-9]+/g, '');
}

/** The different forms of a field's values; those without a letter a to z or a digit have none. */
export function valueSet(values: FieldValues = []): ReadonlySet<string> {
  return new Set(values.map(normalizeValue).filter(Boolean));
}

/** Whether one of the values is the same on both sides; null when a side has nothing to compare. */
export function valuesAgree(left: FieldValues = [], right: FieldValues = []): boolean | null {
  const [leftSet, rightSet] = [valueSet(left), valueSet(right)];
  if (leftSet.size === 0 || rightSet.size === 0) return null;
  return [...leftSet].some((value) => rightSet.has(value));
}

/** Whether the value can tell one person, thing or document from another. */
export function isIdentifyingValue(values: FieldValues): boolean {
  const text = values.join(',');
  return (
    normalizeValue(text).length >= MIN_IDENTIFYING_LENGTH &&
    !isGenericValue(text) &&
    !isBoilerplateAuthorityName(text)
  );
}

/** Whether the two clearly name different issuers. An unknown issuer is no conflict. */
export function issuersConflict(left: FieldValues = [], right: FieldValues = []): boolean {
  const [leftWords, rightWords] = [issuerWords(left), issuerWords(right)];
  if (leftWords.size === 0 || rightWords.size === 0) return false;
  const shared = [...leftWords].filter((word) => rightWords.has(word)).length;
  return shared / (leftWords.size + rightWords.size - shared) < MIN_ISSUER_OVERLAP;
}

/**
 * What joins two documents, as one text that is the same for every pair of copies of a record: the field and the values
 * that both hold, or the left one's where the two were read differently.
 */
export function anchorFor(left: DocumentFieldMap, right: DocumentFieldMap, key: string): string | null {
  const [leftSet, rightSet] = [valueSet(left.get(key)), valueSet(right.get(key))];
  const shared = [...leftSet].filter((value) => rightSet.has(value));
  const values = shared.length > 0 ? shared : [...leftSet];
  return values.length > 0 ? `${key}:${values.sort().join('|')}` : null;
}

function issuerWords(values: FieldValues): ReadonlySet<string> {
  const words =
    values
      .join(',')
      .toLowerCase()
      .match(/[a-z0-9]+/g) ?? [];
  return new Set(words.filter((word) => !ISSUER_NOISE.test(word)));
}
