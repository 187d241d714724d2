import type { ChangeDialog } from '../auth/key-change-messages.ts';
import type { Subscribe } from './korvano-api.ts';

export interface VaultStatus {
  readonly isSetup: boolean;
  readonly isUnlocked: boolean;
  /** New at each unlock; null while locked. */
  readonly sessionId: string | null;
  /** When and why the vault was last locked in this run of the application; null while it is open. */
  readonly lockedAt: string | null;
  readonly lockReason: string | null;
  readonly hasRecoveryKey: boolean;
  /** Opened by the recovery key: the person still has to choose a new master password. */
  readonly viaRecovery: boolean;
  readonly recoveryCoversStoredPasswords: boolean;
}

/** The recovery key is told once and can never be asked for again. */
export interface VaultCreation {
  readonly recoveryKey: string;
  readonly recoveryKeyFingerprint: string;
  readonly sessionId: string;
}

export interface BiometricStatus {
  /** This computer has the hardware. */
  readonly available: boolean;
  readonly enrolled: boolean;
  readonly hardwareBacked: boolean;
}

export interface AuthApi {
  getStatus(): Promise<VaultStatus>;
  setupMasterPassword(password: string): Promise<VaultCreation>;
  unlock(password: string): Promise<{ unlocked: true; sessionId: string }>;
  unlockRecovery(recoveryKey: string): Promise<{
    unlocked: true;
    sessionId: string;
    viaRecovery: true;
    canStartMobileSync: false;
    canEnrolBiometric: false;
  }>;
  /** Opens the vault under the new password, also a locked one. */
  resetMasterPassword(
    recoveryKey: string,
    newPassword: string,
  ): Promise<{ reset: true; sessionId: string; biometricCleared: true; credentialVaultReset: boolean }>;
  changeMasterPassword(
    currentPassword: string,
    newPassword: string,
  ): Promise<{
    changed: true;
    sessionId: string;
    biometricCleared: true;
    pairedDevicesNeedRepair: boolean;
    peerConsequence: string;
    documentsUnaffected: true;
  }>;
  /** Without a reason the lock is recorded as one that nobody named. */
  lock(reason?: string): Promise<{ locked: true; at?: string; reason?: string }>;
  rotateRecoveryKey(): Promise<{ recoveryKey: string; recoveryKeyFingerprint: string; rotatedAt: string }>;
  /** The words before and after a change of keys; asks and changes nothing. */
  keyChangeCopy(
    change: string,
    context?: { otherDeviceCount?: number | null },
  ): Promise<{
    onboarding: Readonly<Record<string, { readonly title: string; readonly body: string }>>;
    pending: ChangeDialog;
    outcome: string;
  }>;
  biometricStatus(): Promise<BiometricStatus>;
  enableBiometric(): Promise<{ enabled: true; hardwareBacked: boolean }>;
  disableBiometric(): Promise<{ disabled: true }>;
  unlockBiometric(): Promise<{ unlocked: true; sessionId: string; hardwareBacked: boolean }>;
  /** The vault was open and has been locked, by whatever it was; the payload is the recorded reason. */
  readonly onForceLock: Subscribe<string>;
}
