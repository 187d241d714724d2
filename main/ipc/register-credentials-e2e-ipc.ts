import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { credentialKeyOf } from './credential-key-of.ts';
import { defineRegistrar } from './define-registrar.ts';

/** Fills the vault with demo items; bound in automation mode only. */
export const registerCredentialsE2eIpc = defineRegistrar(
  ['credentialVaultService', 'launchMode', 'stepUpService'],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['e2e:seed-autofill-credentials'],
      area: 'e2e',
      operation: 'test-only',
      sensitivity: 'test-vault-data',
      vaultState: 'test-only',
      stepUp: 'test-only',
      inputValidation: 'test-harness',
      fileSystem: 'test-userdata-only',
      runtimeGate: 'KORVANO_E2E-in-dev-only',
      notes: 'Registered for the developer harness only; never active in a shipped build.',
    },
  ],
  ({ credentialVaultService, launchMode, stepUpService }) => {
    if (!launchMode.isE2E) return false;
    return {
      'e2e:seed-autofill-credentials': async () => {
        const { seedAutofillTestCredentials } = await import('../scenarios/seed-credentials.ts');
        return seedAutofillTestCredentials(credentialVaultService, () => credentialKeyOf(stepUpService));
      },
    };
  },
);
