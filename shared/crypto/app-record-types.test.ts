/*
 * Checks the shared state that is left by merely importing the application's record types: the
 * registered types and the bundle's database path.
 */
import { bundleDatabaseEntry } from '@korvano/vault-core/backup/bundle-settings.ts';
import { isGenerationBound, registeredRecordTypes } from '@korvano/vault-core/crypto/aad.ts';
import { expect, it } from 'vitest';
import { CATALOGUE_LIVE, FIELD_COLUMNS } from './app-record-types.ts';

it('registers every type that the application seals', () => {
  const types = registeredRecordTypes();
  const whole = { generation: false, parts: null };
  // The optional chaining turns an unregistered component into a failed comparison instead of a
  // thrown error.
  for (const { recordType } of FIELD_COLUMNS) expect(types['vault-v3']?.[recordType]).toEqual(whole);
  for (const recordType of CATALOGUE_LIVE) expect(types['catalogue-v1']?.[recordType]).toEqual(whole);
  expect(types['vault-v3']?.thumbnail).toEqual(whole);
  expect(isGenerationBound('catalogue-v1', 'migration_intent')).toBe(true);
  expect(bundleDatabaseEntry()).toBe('config/korvano.db');
});
