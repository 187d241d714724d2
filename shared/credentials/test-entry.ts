/*
 * Builds a complete entry from defaults and lays the given fields over them, so a test names only
 * the values it depends on.
 */
import type { CredentialEntry } from '../bridge/credentials.ts';
import { TEXT_FIELD_KEYS } from './item-fields.ts';

/** An item as lists open it, with nothing in it but what is given. */
export function testEntry(fields: Partial<CredentialEntry> = {}): CredentialEntry {
  // These blanks are spread first, so that the defaults and the given fields can replace them.
  const texts = Object.fromEntries(TEXT_FIELD_KEYS.map((key) => [key, '']));
  // The has… flags are not worked out from the given values; a test sets them itself. Only uris
  // follows website, unless uris is given too.
  return {
    ...(texts as Record<(typeof TEXT_FIELD_KEYS)[number], string>),
    id: 'item',
    title: 'Untitled credential',
    type: 'login',
    tooNewToEdit: false,
    isOnPhone: false,
    uris: fields.website ? [fields.website] : [],
    favorite: false,
    archived: false,
    folderId: null,
    customFields: [],
    customFieldNames: [],
    totp: null,
    hasPassword: false,
    hasPin: false,
    hasCardNumber: false,
    hasTotp: false,
    hasNotes: false,
    hasCustomFields: false,
    hasPrivateKey: false,
    hasPassphrase: false,
    hasSecurityCode: false,
    passwordScore: null,
    passwordDigest: null,
    noteTokenDigests: [],
    keyVersion: 2,
    schemaVersion: 1,
    serializerVersion: 1,
    rev: 1,
    space_id: null,
    origin_device_id: null,
    _ext: {},
    _extSecret: {},
    createdAt: '2026-01-01T00:00:00.000Z',
    updatedAt: '2026-01-01T00:00:00.000Z',
    deletedAt: null,
    ...fields,
  };
}
