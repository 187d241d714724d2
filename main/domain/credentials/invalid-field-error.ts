import { tooLongMessage } from '@korvano/shared/text/longest-text.ts';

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
 * saved more.
 */
export function fitText(key: string, text: string, max: number | undefined, stored?: string): string {
  if (max === undefined || text.length <= max || text === stored) return text;
  throw new InvalidFieldError(key, tooLongMessage(FIELD_NAMES[key] ?? nameOfKey(key), max));
}

/** "Cardholder name" for `cardholderName`. */
function nameOfKey(key: string): string {
  const words = key.replace(/[A-Z]/g, ' $&').toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
}
