import type { CredentialEntry } from '@korvano/shared/bridge/credentials.ts';
import { SECRET_FIELD_KEYS } from '@korvano/shared/credentials/item-fields.ts';
import { normalizeText } from '@korvano/shared/vault-field-rules/field-signals.ts';
import {
  CANONICAL_FIELDS,
  type CanonicalFieldId,
  canonicalToFieldKey,
  groupForCanonical,
  type ItemFieldKey,
} from '@korvano/shared/vault-item-schema.ts';

/** An item as lists know it: without any secret value. */
export interface ListedItem {
  readonly entry: CredentialEntry;
  /** Whether it has secrets at all; which ones, its flags tell of some. */
  readonly hasSecrets: boolean;
}

/** What the open half says of a secret field. */
const FACTS: Readonly<Partial<Record<ItemFieldKey, keyof CredentialEntry>>> = {
  password: 'hasPassword',
  pin: 'hasPin',
  totpSecret: 'hasTotp',
  cardNumber: 'hasCardNumber',
  securityCode: 'hasSecurityCode',
  privateKey: 'hasPrivateKey',
};

/** By these names people kept such numbers in fields of their own, before the items had fields for them. */
const CUSTOM_FIELD_NAMES: Readonly<Partial<Record<CanonicalFieldId, readonly string[]>>> = {
  national_id: ['aadhaar', 'aadhar', 'uidai', 'ssn', 'social security', 'national id'],
  tax_id: ['pan', 'tax id', 'utr', 'ein'],
  passport_number: ['passport'],
  drivers_license: ['driver', 'licence', 'license'],
};

export const isCanonical = (value: unknown): value is CanonicalFieldId =>
  typeof value === 'string' && Object.hasOwn(CANONICAL_FIELDS, value);

/** A login serves the site that it was saved for; a card or an address serves any. */
export const isBoundToSite = (canonical: CanonicalFieldId): boolean =>
  groupForCanonical(canonical) === 'login';

export const isSensitive = (canonical: CanonicalFieldId): boolean =>
  'sensitive' in CANONICAL_FIELDS[canonical];

/** Whether the item can fill the field, as far as that shows without its secrets. */
export function canFill({ entry, hasSecrets }: ListedItem, canonical: CanonicalFieldId): boolean {
  const key = canonicalToFieldKey(entry.type, canonical);
  if (key && SECRET_FIELD_KEYS.has(key)) {
    const fact = FACTS[key];
    if (hasSecrets && (!fact || entry[fact])) return true;
  } else if (key && entry[key]) return true;
  if (canonical === 'name') return wholeNameOf(entry) !== '';
  return entry.customFieldNames.some((name) => isCustomNameOf(canonical, name));
}

/** What goes into the field; empty when the item has nothing for it. Of an authenticator key only its present code. */
export function fillValue(entry: CredentialEntry, canonical: CanonicalFieldId): string {
  if (canonical === 'totp') return entry.totp?.code ?? '';
  const key = canonicalToFieldKey(entry.type, canonical);
  // A page's field for a number has no room for the blanks that came with it.
  if (key && entry[key]) return isTypedUnseen(canonical) ? entry[key] : entry[key].trim();
  if (canonical === 'name') return wholeNameOf(entry);
  const custom = entry.customFields.find(({ name }) => isCustomNameOf(canonical, name));
  return typeof custom?.value === 'string' ? custom.value.trim() : '';
}

const isTypedUnseen = (canonical: CanonicalFieldId): boolean =>
  canonical === 'password' || canonical === 'pin';

/** A page's single field for the name takes both parts of it. */
function wholeNameOf(entry: CredentialEntry): string {
  const parts = (['given_name', 'family_name'] as const).map((part) => {
    const key = canonicalToFieldKey(entry.type, part);
    return key ? entry[key] : '';
  });
  return parts.filter(Boolean).join(' ').trim();
}

/** By whole words: "PAN" is none of "Panasonic". */
function isCustomNameOf(canonical: CanonicalFieldId, name: string): boolean {
  const words = (text: string) => ` ${normalizeText(text)} `;
  return (CUSTOM_FIELD_NAMES[canonical] ?? []).some((known) => words(name).includes(words(known)));
}
