import { TEST_CHANNEL } from './channel-contract.ts';
import { credentialKeyOf } from './credential-key-of.ts';
import { defineRegistrar } from './define-registrar.ts';

/** Fills the vault with demo items, or one that is damaged; bound in automation mode only. */
export const registerCredentialsE2eIpc = defineRegistrar(
  ['credentialVaultService', 'documentStoreService', 'launchMode', 'stepUpService'],
  [
    {
      ...TEST_CHANNEL,
      channels: ['e2e:seed-autofill-credentials', 'e2e:seed-undecryptable-credential'],
    },
  ],
  ({ credentialVaultService, documentStoreService, launchMode, stepUpService }) => {
    if (!launchMode.isE2E) return false;
    return {
      'e2e:seed-autofill-credentials': async () => {
        const { seedAutofillTestCredentials } = await import('../scenarios/seed-credentials.ts');
        return seedAutofillTestCredentials(credentialVaultService, () => credentialKeyOf(stepUpService));
      },
      'e2e:seed-undecryptable-credential': async () => {
        const { seedUndecryptableCredential } = await import('../scenarios/seed-credentials.ts');
        return seedUndecryptableCredential(
          credentialVaultService,
          documentStoreService.repositories.credentials,
        );
      },
    };
  },
);
