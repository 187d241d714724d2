import { textOf } from '../text/text-forms.ts';
import { isNearMissValue } from './token-similarity.ts';

/** `uncertain`: the two may be one value that was read differently. */
export type FieldOutcome = 'missing' | 'equivalent' | 'different' | 'uncertain';

/** Whether each document's value is the one that a person confirmed. */
export interface FieldEvidence {
  readonly leftConfirmed: boolean;
  readonly rightConfirmed: boolean;
}

export const ADDRESS_KEYS: readonly string[] = ['address', 'primaryLocation', 'primary_location'];

const ADDRESSES = new Set(ADDRESS_KEYS.map((key) => key.toLowerCase()));
const MAX_ADDRESS_WORDS = 256;
const MIN_ADDRESS_WORDS = 5;
const MIN_ADDRESS_AGREEMENT = 0.75;

/**
 * Compares what two documents hold for one field. Only an address is allowed to be misread, and even there that makes
 * doubt and never agreement: another number may be another house.
 */
export function compareExtractedField(
  key: string,
  left: readonly string[],
  right: readonly string[],
  evidence?: FieldEvidence,
): FieldOutcome {
  const [leftValues, rightValues] = [left.filter(compactText), right.filter(compactText)];
  if (leftValues.length === 0 || rightValues.length === 0) return 'missing';
  const isAddress = ADDRESSES.has(key.toLowerCase());
  const form = isAddress ? compactText : readableText;
  const known = new Set(leftValues.map(form));
  if (rightValues.some((value) => known.has(form(value)))) return 'equivalent';
  if (!isAddress || (evidence?.leftConfirmed && evidence.rightConfirmed)) return 'different';
  return leftValues.some((one) =>
    rightValues.some((other) => isNoisyAddress(one, other) || isNearMissValue(one, other)),
  )
    ? 'uncertain'
    : 'different';
}

/** Whether most words stand at the same places: one address, with captions of a form read into it. */
function isNoisyAddress(left: string, right: string): boolean {
  const [shorter, longer] = [wordsOf(left), wordsOf(right)].sort((a, b) => a.length - b.length) as [
    string[],
    string[],
  ];
  const agreeing = shorter.filter((word, place) => word === longer[place]).length;
  return agreeing >= MIN_ADDRESS_WORDS && agreeing >= shorter.length * MIN_ADDRESS_AGREEMENT;
}

function wordsOf(address: string): string[] {
  return (readableText(address).match(/[\p{L}\p{N}]+/gu) ?? []).slice(0, MAX_ADDRESS_WORDS);
}

function readableText(value: string): string {
  return textOf(value).normalize('NFKC').trim().toLowerCase();
}

function compactText(value: string): string {
  return readableText(value).replace(/[^\p{L}\p{N}]+/gu, '');
}
