import type { StepUpService } from '../services/auth/step-up-service.ts';

/**
 * The credential master key, for one call. Throws what makes the page ask the person, also when the proof has outlasted the
 * key: nobody is shown empty secrets.
 */
export function credentialKeyOf(stepUpService: StepUpService): Uint8Array {
  stepUpService.assert('secret');
  const key = stepUpService.getCredentialKey();
  if (key) return key;
  stepUpService.forceStepUp('credential_key_expired');
  stepUpService.assert('secret');
  throw new Error('Confirm it is you to continue.');
}
