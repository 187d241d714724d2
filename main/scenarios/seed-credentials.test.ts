import { expect, test, vi } from 'vitest';
import { CREDENTIAL_KEY, openTestCredentials } from '../services/testing/credential-vault.ts';
import { deleteSeededRows, UNDECRYPTABLE_ID } from '../store/seeded-rows.ts';
import { buildScenarioItems } from './scenarios.ts';
import { seedScenarioCredentials, seedUndecryptableCredential } from './seed-credentials.ts';

test('a planted item that no key opens outlasts every scenario', () => {
  const { vault, store } = openTestCredentials();
  const { credentials } = store.repositories;
  expect(seedUndecryptableCredential(vault, credentials)).toMatchObject({ readable: false });
  deleteSeededRows(store, 'e2e-');
  expect(store.db.column('SELECT id FROM credential_entries')).toEqual([UNDECRYPTABLE_ID]);
});

test('the items of a scenario show all that the health report can tell, once however often they are seeded', () => {
  const { vault, store, session } = openTestCredentials();
  const stepUpService = { holdCredentialKey: vi.fn(), noteVerified: vi.fn() };
  const seed = () =>
    seedScenarioCredentials(
      {
        authService: {
          getVaultKeyOrThrow: () => session.getVaultKeyOrThrow(),
          credentialKeyOfSession: () => CREDENTIAL_KEY.slice(),
        },
        documentStoreService: store,
        stepUpService,
      },
      buildScenarioItems('core', process.cwd()),
    );
  seed();
  const seeded = seed();
  expect(vault.listEntries()).toHaveLength(18);
  expect(vault.getEntry('e2e-cred-login-google', CREDENTIAL_KEY)).toMatchObject({
    favorite: true,
    password: 'Kettle7&Moth!Drum42x',
  });
  expect(seeded).toMatchObject({
    ok: true,
    countsByType: { login: 6, pin: 3, card: 3, identity: 2, secure_note: 2, ssh_key: 2 },
  });
  expect(stepUpService.holdCredentialKey).toHaveBeenLastCalledWith(CREDENTIAL_KEY);
  expect(vault.getHealthReport().issueCounts).toMatchObject({
    weak_password: 1,
    reused_password: 2,
    insecure_uri: 1,
    duplicate_login: 2,
    missing_password: 1,
    unprotected_private_key: 1,
  });
});
