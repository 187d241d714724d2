import type { CredentialEntry, FurtherFieldKey } from '../bridge/credentials.ts';
import { ALL_FIELD_KEYS, ITEM_TYPES, type ItemFieldKey } from '../vault-item-schema.ts';
import { plainText, storedText, typedText } from './stored-values.ts';

/** Which half of an item each field belongs to. */

/** The version of the item's own fields that this build writes, and the highest that it understands. */
export const ITEM_SCHEMA_VERSION = 1;

/**
 * What only a check of the person opens. The written list is a stored format: a key is added to it and never removed.
 * What the item types call sensitive joins it.
 */
export const SECRET_FIELD_KEYS: ReadonlySet<string> = new Set([
  'password',
  'pin',
  'totpSecret',
  'securityCode',
  'cardNumber',
  'privateKey',
  'passphrase',
  'ssn',
  'passportNumber',
  'licenseNumber',
  'notes',
  'customFields',
  'note',
  ...ITEM_TYPES.flatMap((type) =>
    type.fields.filter((field) => field.sensitive).map((field) => field.key as string),
  ),
]);

/** Why an item can't be changed here whose secrets only a phone has. */
export const ONLY_ON_PHONE = 'Its password is only on your phone. Change it there, or make a new item here.';

/** What the open half tells of the secret one, so that lists, search and the health report work without it. */
export type OpenFacts = Pick<
  CredentialEntry,
  | 'hasPassword'
  | 'hasPin'
  | 'hasCardNumber'
  | 'hasTotp'
  | 'hasNotes'
  | 'hasCustomFields'
  | 'hasPrivateKey'
  | 'hasPassphrase'
  | 'hasSecurityCode'
  | 'passwordScore'
  | 'passwordDigest'
  | 'customFieldNames'
  | 'noteTokenDigests'
>;

export const OPEN_FACT_KEYS = [
  'hasPassword',
  'hasPin',
  'hasCardNumber',
  'hasTotp',
  'hasNotes',
  'hasCustomFields',
  'hasPrivateKey',
  'hasPassphrase',
  'hasSecurityCode',
  'passwordScore',
  'passwordDigest',
  'customFieldNames',
  'noteTokenDigests',
] as const satisfies readonly (keyof OpenFacts)[];

const FURTHER_FIELD_KEYS: readonly FurtherFieldKey[] = [
  'address',
  'address3',
  'sshPort',
  'fingerprint',
  'comment',
];

/** Every field that is one text. */
export const TEXT_FIELD_KEYS: readonly (ItemFieldKey | FurtherFieldKey)[] = [
  ...ALL_FIELD_KEYS,
  ...FURTHER_FIELD_KEYS,
];

/** Blanks alone are a value too. */
const BLANK_VALUE_KEYS: ReadonlySet<string> = new Set([
  'password',
  'pin',
  'ssn',
  'passportNumber',
  'licenseNumber',
  'privateKey',
  'passphrase',
]);

/**
 * A text field's value as it is stored. Nothing is taken off a secret: a key file ends with a line break, and a password may
 * end with a blank.
 */
export function fieldText(key: string, value: unknown): string {
  if (BLANK_VALUE_KEYS.has(key)) return plainText(value);
  return SECRET_FIELD_KEYS.has(key) ? typedText(value) : storedText(value);
}

/** What is read as this build's own in an open half; everything else there is kept for the build that knows it. */
export const KNOWN_OPEN_KEYS: ReadonlySet<string> = new Set([
  'title',
  'type',
  'uris',
  'favorite',
  'archived',
  'customFields',
  'folderId',
  ...TEXT_FIELD_KEYS,
  ...OPEN_FACT_KEYS,
]);
