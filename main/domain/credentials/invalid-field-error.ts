import { tooLongMessage } from '@korvano/shared/text/longest-text.ts';
import { getItemType } from '@korvano/shared/vault-item-schema.ts';

/** A value that an item cannot hold; the message is for the person. */
export class InvalidFieldError extends Error {
  readonly code = 'invalid_field';
  readonly field: string;

  constructor(field: string, message: string) {
    super(message);
    this.field = field;
  }
}

const FIELD_NAMES: Readonly<Record<string, string>> = {
  uris: 'A website address',
  customFields: 'A custom field',
};

/**
 * The text, when it fits or is the one that is stored already: the limits are for what is typed, and a phone may have
 * saved more. The refusal calls the field what the form of the item's `type` calls it.
 */
export function fitText(
  key: string,
  text: string,
  max: number | undefined,
  stored?: string,
  type = '',
): string {
  if (max === undefined || text.length <= max || text === stored) return text;
  const label = getItemType(type)?.fields.find((field) => field.key === key)?.label;
  throw new InvalidFieldError(key, tooLongMessage(label ?? FIELD_NAMES[key] ?? nameOfKey(key), max));
}

/** "Cardholder name" for `cardholderName`. */
function nameOfKey(key: string): string {
  const words = key.replace(/[A-Z]/g, ' $&').toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
}
