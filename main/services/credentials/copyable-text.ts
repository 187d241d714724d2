import type { CredentialEntry } from '@korvano/shared/bridge/credentials.ts';
import { TEXT_FIELD_KEYS } from '@korvano/shared/credentials/item-fields.ts';

const FIELDS_BY_NAME = new Map(TEXT_FIELD_KEYS.map((key) => [key.toLowerCase(), key]));

/**
 * Reads the text that a field's name stands for: whatever an item shows, `uris` for its web addresses, `totp` for the code
 * of the moment, or `customfield:` with the field's place. The name is in lower case. Throws for any other one.
 */
export function copyableText(name: string): (entry: CredentialEntry) => string {
  if (name === 'totp') return (entry) => entry.totp?.code ?? '';
  if (name === 'uris') return (entry) => entry.uris.join('\n');
  const [, place] = /^customfield:(\d{1,2})$/.exec(name) ?? [];
  if (place !== undefined)
    return ({ customFields }) => {
      const value = customFields[Number(place)]?.value ?? '';
      return typeof value === 'boolean' ? (value ? 'Yes' : 'No') : value;
    };
  const key = FIELDS_BY_NAME.get(name);
  if (!key) throw new Error('Unsupported credential field.');
  return (entry) => entry[key];
}
