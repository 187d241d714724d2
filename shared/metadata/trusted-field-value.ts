import { memberOf } from '../json/records.ts';
import { cleanText } from '../text/text-forms.ts';
import type { Confirmed } from './notes.ts';

/**
 * What a person confirmed for the field, from a document's trusted metadata as it is stored. Empty when there
 * is nothing, and for every field once the confirmations were switched off.
 */
export function trustedFieldValue(trusted: Confirmed, field: string): string {
  const value = trusted?.active === false ? null : memberOf(trusted?.fields, field)?.value;
  return value ? cleanText(value) : '';
}
