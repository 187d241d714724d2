import type { CredentialEntry } from '@korvano/shared/bridge/credentials.ts';
import { ALL_FIELD_KEYS } from '@korvano/shared/vault-item-schema.ts';

const FIELDS_BY_NAME = new Map(ALL_FIELD_KEYS.map((key) => [key.toLowerCase(), key]));

/**
 * Reads the text that a field's name stands for: a field of any item type, `totp` for the code of the moment, or
 * `customfield:` with the field's place. The name is in lower case. Throws for any other one.
 */
export function copyableText(name: string): (entry: CredentialEntry) => string {
  if (name === 'totp') return (entry) => entry.totp?.code ?? '';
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
