import { expect, test } from 'vitest';
import { CREDENTIAL_KEY, openTestCredentials } from '../services/testing/credential-vault.ts';
import { seedScenarioCredentials } from './seed-credentials.ts';

test('the items of a scenario show all that the health report can tell, once however often they are seeded', () => {
  const { vault, store, session } = openTestCredentials();
  const seed = () =>
    seedScenarioCredentials({
      authService: {
        getVaultKeyOrThrow: () => session.getVaultKeyOrThrow(),
        credentialKeyOfSession: () => CREDENTIAL_KEY.slice(),
      },
      documentStoreService: store,
    });
  seed();
  const ids = seed();
  expect(vault.listEntries()).toHaveLength(18);
  expect(vault.getEntry('e2e-cred-login-google', CREDENTIAL_KEY)).toMatchObject({
    favorite: true,
    password: 'Kettle7&Moth!Drum42x',
  });
  expect(ids).toContain('e2e-cred-card-store');
  expect(vault.getHealthReport().issueCounts).toMatchObject({
    weak_password: 1,
    reused_password: 2,
    insecure_uri: 1,
    duplicate_login: 2,
    missing_password: 1,
    unprotected_private_key: 1,
  });
});
