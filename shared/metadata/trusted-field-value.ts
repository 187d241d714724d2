import { membersOf } from '../json/records.ts';
import { cleanText } from '../text/text-forms.ts';

/**
 * What a person confirmed for the field, from a document's trusted metadata as it is stored. Empty when there
 * is nothing, and for every field once the confirmations were switched off.
 */
export function trustedFieldValue(trustedMetadata: unknown, fieldKey: string): string {
  const content = membersOf(trustedMetadata);
  if (content.active === false) return '';
  const value = membersOf(membersOf(content.fields)[fieldKey]).value;
  return value ? cleanText(value) : '';
}
