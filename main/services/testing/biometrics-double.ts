import { createHmac, randomBytes } from 'node:crypto';
import type { BiometricSecretProvider } from '@korvano/platform/biometric-secrets.ts';

/** A test double for a computer with a fingerprint reader: answers as the provider's contract says. */
export class BiometricsDouble implements BiometricSecretProvider {
  readonly id = 'test-double';
  /** False where only the sheet works, as under an unsigned build. */
  holdsKeys = true;
  /** Set to refuse the next sheets with this message. */
  refusal: string | undefined;
  /** What the person did at a sheet before touching the reader. */
  whileSheetIsOpen: () => unknown = () => undefined;
  /** The reasons of all sheets shown so far. */
  readonly sheets: string[] = [];
  readonly credentials = new Map<string, Uint8Array>();

  isAvailable(): boolean {
    return this.holdsKeys;
  }

  async createCredential(accountId: string): Promise<void> {
    this.credentials.set(accountId, randomBytes(32));
  }

  async deriveSecret(accountId: string, challenge: Uint8Array, reason = ''): Promise<Uint8Array> {
    await this.requestVerification(reason);
    const credential = this.credentials.get(accountId);
    if (!credential) throw new Error('Biometric unlock is not set up on this device.');
    return createHmac('sha256', credential).update(challenge).digest();
  }

  async deleteCredential(accountId: string, { strict = false } = {}): Promise<void> {
    if (strict && this.refusal) throw new Error(this.refusal);
    this.credentials.delete(accountId);
  }

  async requestVerification(reason: string): Promise<unknown> {
    this.sheets.push(reason);
    await this.whileSheetIsOpen();
    if (this.refusal) throw new Error(this.refusal);
    return true;
  }
}
