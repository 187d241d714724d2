import { comparableCaption } from '../text/text-forms.ts';

/** Values that stand on so many documents that they identify none, in their comparable form. */
export const GENERIC_VALUES: ReadonlySet<string> = new Set([
  'active',
  'approved',
  'document',
  'female',
  'government',
  'india',
  'male',
  'not available',
  'pdf',
  'ready',
  'unknown',
  'yes',
]);

/** Whether a value is too common to identify anything: a listed word, a bare year, one or two characters. */
export function isGenericValue(value: unknown): boolean {
  const comparable = comparableCaption(value);
  return comparable.length < 3 || GENERIC_VALUES.has(comparable) || /^[0-9]{4}$/.test(comparable);
}
