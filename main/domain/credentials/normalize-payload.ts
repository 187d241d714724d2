import type { CredentialEntry, CredentialPayload, CustomField } from '@korvano/shared/bridge/credentials.ts';
import { fieldText, ITEM_SCHEMA_VERSION } from '@korvano/shared/credentials/item-fields.ts';
import { cleanBoolean, plainText, storedText } from '@korvano/shared/credentials/stored-values.ts';
import { isRecord, type JsonRecord } from '@korvano/shared/json/records.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { validateVaultItemFields } from '@korvano/shared/vault-field-rules/field-validation.ts';
import { fieldLimit } from '@korvano/shared/vault-item-schema/field-limits.ts';
import type { ItemTypeId } from '@korvano/shared/vault-item-schema.ts';
import { ALL_FIELD_KEYS } from '@korvano/shared/vault-item-schema.ts';
import {
  normalizeCountryCode,
  normalizeCustomFields,
  normalizeKeyType,
  normalizeTotpSecret,
  normalizeType,
  normalizeUris,
} from './field-normalizers.ts';
import { fitText, InvalidFieldError } from './invalid-field-error.ts';

/** An item ready to be sealed. */
export interface NormalizedItem extends JsonRecord {
  readonly title: string;
  readonly type: ItemTypeId;
  readonly rev: number;
  readonly customFields: readonly CustomField[];
}

export interface Normalization {
  readonly deviceId?: string | null | undefined;
  readonly newId: () => string;
}

/** In the order in which they are checked: the first that does not fit is the one refused. */
const PERSONAL_KEYS = [
  'cardholderName',
  'cardNumber',
  'brand',
  'expiryMonth',
  'expiryYear',
  'securityCode',
  'namePrefix',
  'firstName',
  'middleName',
  'lastName',
  'organization',
  'email',
  'phone',
  'address',
  'ssn',
  'passportNumber',
  'licenseNumber',
  'address1',
  'address2',
  'address3',
  'city',
  'state',
  'zipCode',
] as const;
const SSH_KEYS = ['sshHost', 'sshUsername', 'sshPort', 'privateKey', 'publicKey', 'passphrase'] as const;

/**
 * The item that a payload makes of a stored one, or of none. A field that the payload leaves out keeps its value and an
 * empty text clears it. Throws `InvalidFieldError` for a new value beyond its limit.
 */
export function normalizePayload(
  payload: CredentialPayload | null | undefined,
  existing: Partial<CredentialEntry> | null | undefined,
  { deviceId, newId }: Normalization,
): NormalizedItem {
  const given: JsonRecord = payload ?? {};
  const stored: JsonRecord = existing ?? {};
  const valueOf = (key: string): unknown => given[key] ?? stored[key];
  const type = normalizeType(valueOf('type'));
  const text = (key: string): string =>
    fitText(key, fieldText(key, valueOf(key)), fieldLimit(key), fieldText(key, stored[key]), type);
  const texts = (keys: readonly string[]) => Object.fromEntries(keys.map((key) => [key, text(key)]));

  const title = text('title');
  if (!title) throw new Error('Credential title is required.');
  const website = text('website');
  const item = {
    schemaVersion: ITEM_SCHEMA_VERSION,
    rev: (numberOf(stored['rev']) ?? 0) + 1,
    space_id: valueOf('space_id') ?? null,
    origin_device_id: deviceId || (stored['origin_device_id'] ?? null),
    _ext: copyOfRecord(valueOf('_ext')),
    _extSecret: copyOfRecord(valueOf('_extSecret')),
    title,
    type,
    website,
    uris: normalizeUris(valueOf('uris'), website, stored['uris'] ?? []),
    ...texts(['username', 'password', 'pin']),
    totpSecret: normalizeTotpSecret(valueOf('totpSecret')),
    notes: text('notes'),
    favorite: cleanBoolean(valueOf('favorite')),
    archived: cleanBoolean(valueOf('archived')),
    // A given null moves the item to the top of the vault.
    folderId:
      fitText(
        'folderId',
        storedText('folderId' in given ? given['folderId'] : stored['folderId']),
        fieldLimit('folderId'),
        storedText(stored['folderId']),
      ) || null,
    customFields: normalizeCustomFields(
      valueOf('customFields'),
      newId,
      (stored['customFields'] as CustomField[] | undefined) ?? [],
    ),
    ...texts(PERSONAL_KEYS),
    country: normalizeCountryCode(text('country')),
    ...texts(SSH_KEYS),
    keyType: normalizeKeyType(valueOf('keyType')),
    ...texts(['fingerprint', 'comment']),
  };
  const others = ALL_FIELD_KEYS.filter((key) => !(key in item)).map((key) => [key, text(key)]);
  return { ...item, ...Object.fromEntries(others.filter(([, value]) => value)) };
}

/** Throws for the first changed value that the item's type cannot hold. What was not touched never blocks an edit. */
export function assertValidFields(item: NormalizedItem, existing?: Partial<CredentialEntry> | null): void {
  const stored: JsonRecord = existing ?? {};
  const changed = Object.entries(item).filter(
    ([key, value]) => !existing || comparable(value) !== comparable(stored[key]),
  );
  const [problem] = validateVaultItemFields(item.type, Object.fromEntries(changed));
  if (problem) throw new InvalidFieldError(problem.key, problem.message);
}

const comparable = (value: unknown): string =>
  isRecord(value) || Array.isArray(value) ? '' : plainText(value);

const copyOfRecord = (value: unknown): JsonRecord => (isRecord(value) ? { ...value } : {});
