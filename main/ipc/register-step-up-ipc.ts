import { membersOf } from '@korvano/shared/json/records.ts';
import { isDiskRefusal } from '../domain/disk-refusal.ts';
import type { AuthService } from '../services/auth/auth-service.ts';
import { ProofRefusedError } from '../services/auth/proof-throttle.ts';
import type { StepUpService } from '../services/auth/step-up-service.ts';
import type { CredentialVaultService } from '../services/credentials/credential-vault-service.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

interface Provers {
  readonly authService: AuthService;
  readonly stepUpService: StepUpService;
  readonly credentialVaultService: CredentialVaultService;
}

/** Proves once more who sits at the open vault. The proof is checked here: the page can only ask for it. */
export const registerStepUpIpc = defineRegistrar(
  ['authService', 'stepUpService', 'credentialVaultService', 'presencePrompt'],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['step-up:required'],
      area: 'step-up',
      operation: 'authenticate',
      sensitivity: 'master-password-or-biometric-proof',
      vaultState: 'allowed-while-locked',
      stepUp: 'factor-proved-in-handler',
      inputValidation: 'step-up-service',
      fileSystem: 'none',
      network: 'analytics-metadata-only',
      externalSurface: 'os-biometric-prompt',
      notes: 'Tells whether a proof is needed; a locked vault always needs one.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['step-up:verify'],
      area: 'step-up',
      operation: 'authenticate',
      sensitivity: 'master-password-or-biometric-proof',
      vaultState: 'requires-unlocked-vault',
      stepUp: 'factor-proved-in-handler',
      inputValidation: 'step-up-service',
      fileSystem: 'none',
      network: 'analytics-metadata-only',
      externalSurface: 'os-biometric-prompt',
      notes: 'Proves a factor and restarts the grace; only step-up:keep-alive touches it besides.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['step-up:keep-alive'],
      area: 'step-up',
      operation: 'read',
      sensitivity: 'auth-state',
      vaultState: 'requires-unlocked-vault',
      inputValidation: 'step-up-service',
      fileSystem: 'none',
      notes: 'Prolongs a grace that covers the tier already; never starts one and never raises a tier.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['step-up:decline'],
      area: 'step-up',
      operation: 'read',
      sensitivity: 'auth-state',
      vaultState: 'requires-unlocked-vault',
      inputValidation: 'none',
      fileSystem: 'none',
      notes: 'Ends a question of the main process with a no; only step-up:verify can answer yes.',
    },
  ],
  ({ authService, stepUpService, credentialVaultService, presencePrompt }) => ({
    'step-up:decline': () => presencePrompt.decline(),
    'step-up:required': (_event, tier = 'sensitive') => stepUpService.requiresStepUp(String(tier)),
    'step-up:keep-alive': (_event, tier = 'secret') => stepUpService.noteActivity(String(tier)),
    'step-up:verify': async (_event, options) => {
      const { factor, password, tier, reason } = membersOf(options);
      const provenTier = textOf(tier) || 'sensitive';
      const prover = { authService, stepUpService, credentialVaultService };
      const requireSameSession = authService.watchSession();
      if (factor === 'biometric') {
        await proveByBiometric(prover, provenTier, textOf(reason), requireSameSession);
        stepUpService.noteVerified('biometric', provenTier);
        return { ok: true, factor: 'biometric' };
      }
      await proveByPassword(prover, textOf(password), requireSameSession);
      stepUpService.noteVerified('password', provenTier);
      return { ok: true, factor: 'password' };
    },
  }),
);

/** Opening the key of the stored secrets is a biometric check of its own, so the person sees one sheet. */
async function proveByBiometric(
  { authService, stepUpService, credentialVaultService }: Provers,
  tier: string,
  reason: string,
  requireSameSession: () => void,
): Promise<void> {
  if (!stepUpService.requiresStepUp(tier).allowBiometric)
    throw new Error('This action needs your master password.');
  let credentialKey: Uint8Array | undefined;
  try {
    if (stepUpService.requiresCredentialSlot(tier))
      credentialKey = await authService.unwrapCredentialBiometric(reason);
    else await authService.verifyBiometric(reason);
  } catch (error) {
    stepUpService.noteFailure();
    throw error;
  }
  requireSameSession();
  if (!credentialKey) return;
  await credentialVaultService.joinSecrets(credentialKey);
  requireSameSession();
  stepUpService.holdCredentialKey(credentialKey);
}

/** The password also opens the key of the stored secrets, which is then at hand for a moment. */
async function proveByPassword(
  { authService, stepUpService, credentialVaultService }: Provers,
  password: string,
  requireSameSession: () => void,
): Promise<void> {
  const credentialKey = await authService.unwrapCredentialKey(password).catch((error: unknown) => {
    if (error instanceof ProofRefusedError) stepUpService.noteFailure();
    throw error;
  });
  requireSameSession();
  await migrateCredentials(credentialVaultService, credentialKey);
  requireSameSession();
  stepUpService.holdCredentialKey(credentialKey);
  if (authService.isCredentialBiometricEnrolled()) return;
  await authService.enrollCredentialBiometric(credentialKey);
  requireSameSession();
}

/** Secrets can be read from a disk that takes no change; what has to be written waits for a better one. */
async function migrateCredentials(vault: CredentialVaultService, key: Uint8Array): Promise<void> {
  try {
    await vault.migrateRowsToCredentialKey(key);
  } catch (error) {
    if (!isDiskRefusal(error)) throw error;
    console.warn('[step-up] older credentials keep their form for now:', (error as Error).message);
  }
}

const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');
