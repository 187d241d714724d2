import { expect, test } from 'vitest';
import type { DatabaseHandle } from './db/database-handle.ts';
import { insertDocument, openTestVault } from './testing/test-vault.ts';
import { ensureVaultIdentity, vaultIdFor } from './vault-identity.ts';

const UUID = /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/;

interface Evidence {
  record?: string;
  catalogue?: string;
  /** The nonce of a vault item's open half, as bytes. */
  iv?: number[];
  documentKey?: number[];
}

const base64 = (bytes: number[]) => Buffer.from(bytes).toString('base64');

function vaultWith({ record, catalogue, iv, documentKey }: Evidence): DatabaseHandle {
  const { db } = openTestVault();
  if (record !== undefined) db.run("INSERT INTO app_settings VALUES ('vault_identity', ?, '')", record);
  if (catalogue !== undefined) {
    db.execute('CREATE TABLE catalog_meta (singleton INTEGER, vault_id TEXT)');
    db.run('INSERT INTO catalog_meta VALUES (1, ?)', catalogue);
  }
  if (iv)
    db.run(
      "INSERT INTO credential_entries (id, encrypted_payload, iv, tag, created_at, updated_at) VALUES ('c', x'', ?, '', '', '')",
      base64(iv),
    );
  if (documentKey) insertDocument(db, 'a', { wrapped_dek: base64(documentKey) });
  return db;
}

const bound = [3, ...Array.from({ length: 12 }, () => 0)];

test.each<[string, Evidence, string | undefined, string | RegExp]>([
  ['the record stands against a proven id', { record: '{"vaultId":"mine"}' }, 'other', 'mine'],
  [
    'the record agrees with the catalogue',
    { record: '{"vaultId":"mine"}', catalogue: 'mine' },
    undefined,
    'mine',
  ],
  ['the catalogue comes before a proven id', { catalogue: 'mine' }, 'other', 'mine'],
  ['a proven id serves sealed items', { iv: bound }, 'proven', 'proven'],
  ['a new vault gets a new id', { catalogue: '' }, 'x'.repeat(201), UUID],
  ['items of an older suite bind no id', { iv: [3, 0, 0], documentKey: [1, 2] }, undefined, UUID],
])('%s', (_, evidence, adopt, expected) => {
  const db = vaultWith(evidence);
  const id = ensureVaultIdentity(db, { adopt });
  expect(id).toMatch(expected);
  expect(ensureVaultIdentity(db)).toBe(id);
  expect(vaultIdFor(db)).toBe(id);
});

test.each<[string, Evidence, string]>([
  ['no JSON', { record: '{' }, 'damaged'],
  ['no id', { record: 'null' }, 'damaged'],
  ['another catalogue', { record: '{"vaultId":"mine"}', catalogue: 'other' }, 'disagrees with its catalogue'],
  ['a sealed item without a record', { iv: bound }, 'no longer records'],
  ['a sealed document key without a record', { documentKey: [3] }, 'no longer records'],
])('refuses to guess: %s', (_, evidence, message) => {
  const db = vaultWith(evidence);
  expect(() => vaultIdFor(db)).toThrow(
    expect.objectContaining({ code: 'VAULT_IDENTITY_ERROR', message: expect.stringContaining(message) }),
  );
  expect(db.value('SELECT COUNT(*) FROM app_settings')).toBe(evidence.record ? 1 : 0);
});
