import type { UserVerification } from '@korvano/platform/user-verification.ts';
import { BIOMETRIC_PROMPTS } from './biometric-prompts.ts';

/** Checks that the enrolled person is present, for whatever the hardware itself does not guard. */
export interface BiometricGate {
  /** Never throws, and shows nothing. */
  isAvailable(): boolean;
  /** Resolves after a verification and rejects after anything else, with a sentence for the person. */
  prompt(reason?: string): Promise<true>;
}

const UNAVAILABLE: Partial<Record<NodeJS.Platform, string>> = {
  win32: 'Windows Hello is unavailable (the native verification module is not installed).',
  darwin: 'Touch ID is not set up on this Mac.',
};

export function createBiometricGate({
  platform,
  verification,
}: {
  platform: NodeJS.Platform;
  verification: UserVerification | undefined;
}): BiometricGate {
  const isAvailable = (): boolean => {
    try {
      return verification?.isAvailable() === true;
    } catch {
      return false;
    }
  };
  return {
    isAvailable,
    async prompt(reason) {
      if (!verification || !isAvailable())
        throw new Error(UNAVAILABLE[platform] ?? 'Biometric verification is not available on this platform.');
      const answer = await verification.requestVerification(reason || BIOMETRIC_PROMPTS.unlock);
      if (answer !== true) throw new Error('Verification was declined.');
      return true;
    },
  };
}
