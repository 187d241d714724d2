import type { SecureStorage } from '@korvano/platform/secure-storage.ts';
import { authStateInput } from '@korvano/shared/auth/auth-fingerprint.ts';
import type {
  UnlockedByBiometric,
  UnlockedByRecoveryKey,
  UnlockedVault,
  VaultStatus,
} from '@korvano/shared/bridge/auth.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import type { BiometricGate } from '../biometrics/biometric-service.ts';
import type { HardwareKeyService } from '../biometrics/hardware-key-service.ts';
import { createFingerprint } from '../crypto-utils.ts';
import type { AuthParts, InTurn } from './auth-parts.ts';
import {
  authEpochOf,
  hasCredentialKey,
  hasRecoveryKey,
  keyCheckOf,
  recordedVaultId,
  recordStampOf,
  recoveryCoversStoredPasswords,
} from './auth-record.ts';
import { AuthRecordFile } from './auth-record-file.ts';
import { BiometricSlots } from './biometric-slots.ts';
import { enableBiometric, unlockWithBiometric, verifyBiometric } from './biometric-unlock.ts';
import {
  credentialKeyOfSession,
  type EnrolmentOptions,
  enrollCredentialBiometric,
  sealCredentialBiometricFromSession,
  unwrapCredentialBiometric,
  unwrapCredentialKey,
} from './credential-key.ts';
import { opensWithOtherSecrets } from './kept-records.ts';
import { changeMasterPassword, resetMasterPassword, rotateRecoveryKey } from './key-changes.ts';
import { KeychainBlob } from './keychain-blob.ts';
import { ProofThrottle } from './proof-throttle.ts';
import { provePassword, proveRecoveryKey } from './proofs.ts';
import { setUpVault } from './set-up.ts';
import { type UnlockedWithSecrets, unlockWithSecrets } from './unlock-with-secrets.ts';
import { VaultKeyLink } from './vault-key-link.ts';
import { VaultSession } from './vault-session.ts';

type AuthPaths = Pick<AppPaths, 'authFile' | 'dbFile' | 'biometricFile' | 'credentialBiometricFile'>;

interface AuthOptions {
  /** This installation's id. */
  readonly deviceId: string;
  readonly platform: NodeJS.Platform;
  readonly secureStorage: SecureStorage;
  readonly biometric: BiometricGate;
  readonly hardwareKey: HardwareKeyService;
  readonly credentialHardwareKey: HardwareKeyService;
  /** Where the records of the vaults lie that are kept beside this one. */
  readonly listKeptAuthFiles?: () => readonly string[];
}

/** Leads to those after it: whoever keeps one knows what has come since. */
interface Lock {
  readonly lock: () => unknown;
  next?: Lock;
}

/**
 * Opens and closes the vault and alone holds its keys. Refusals are errors whose message is the sentence for the
 * person. Proofs of the master password and the recovery key, changes of the record, and whatever opens the vault take their
 * turns: a guess meets the lockout of the one before it, and no change is lost to another. Whoever is on their way in when the
 * vault is to be locked finds it locked.
 */
export class AuthService {
  readonly #parts: AuthParts;
  readonly #databasePath: string;
  #turn: Promise<unknown> = Promise.resolve();
  #latestLock: Lock = { lock: () => {} };

  constructor(paths: AuthPaths, options: AuthOptions) {
    const { deviceId, platform, secureStorage } = options;
    this.#databasePath = paths.dbFile;
    this.#parts = {
      deviceId,
      platform,
      records: new AuthRecordFile(paths.authFile),
      keptRecords: () => (options.listKeptAuthFiles?.() ?? []).map((path) => new AuthRecordFile(path)),
      session: new VaultSession(),
      throttle: new ProofThrottle(`${paths.authFile}.throttle`),
      biometrics: new BiometricSlots({
        gate: options.biometric,
        hardwareKey: options.hardwareKey,
        credentialHardwareKey: options.credentialHardwareKey,
        legacyKey: new KeychainBlob(paths.biometricFile, secureStorage, platform),
        legacyCredentialKey: new KeychainBlob(paths.credentialBiometricFile, secureStorage, platform),
        vaultKeyLink: new VaultKeyLink(`${paths.credentialBiometricFile}.vault-key`),
      }),
    };
  }

  // The session

  /** Null while the vault is locked. Read it at each use: holding it would outlast the lock. */
  get vaultKey(): Uint8Array | null {
    return this.#parts.session.vaultKey;
  }

  /** Tells sessions apart: new at each unlock, null while locked. */
  get sessionId(): string | null {
    return this.#parts.session.id;
  }

  isUnlocked(): boolean {
    return this.#parts.session.isUnlocked();
  }

  getVaultKeyOrThrow(): Uint8Array {
    return this.#parts.session.getVaultKeyOrThrow();
  }

  /**
   * Gives a check that throws `vault_locked` once the vault has been locked; throws at once while it is. A new master
   * password ends no work: the vault's key stays.
   */
  watchSession(): () => void {
    return this.#parts.session.watchOpening();
  }

  /** Sets the one function that every unlock runs with the vault key. When it throws, the unlock fails with its error. */
  onUnlocked(listener: (vaultKey: Uint8Array) => void): void {
    this.#parts.session.onUnlocked(listener);
  }

  /** Adds a listener to every lock that closes an open vault, and returns what removes it. The keys are gone by then. */
  onLock(listener: (reason: string) => void): () => void {
    return this.#parts.session.onLock(listener);
  }

  /** Never throws. Tells what is recorded of the last lock. */
  lock(reason?: string) {
    // A change of the password that is under way will open the vault once more.
    if (this.isUnlocked()) this.lockBehind(() => this.#parts.session.lock(reason));
    return this.#parts.session.lock(reason);
  }

  /** For a lock that finds the vault closed: it is done as soon as somebody has opened the vault who is on their way in now. */
  lockBehind(lock: () => unknown): void {
    this.#latestLock = this.#latestLock.next = { lock };
  }

  /** Closes the vault if this is still its session. Whoever is on their way in opens it all the same. */
  endSession(sessionId: string): void {
    if (sessionId === this.sessionId) this.#parts.session.lock();
  }

  /** What the page may know at any time. */
  getStatus(): VaultStatus {
    const { records, session } = this.#parts;
    const isUnlocked = session.isUnlocked();
    return {
      isSetup: records.exists(),
      isUnlocked,
      sessionId: session.id,
      lockedAt: isUnlocked ? null : (session.lastLock?.at ?? null),
      lockReason: isUnlocked ? null : (session.lastLock?.reason ?? null),
      hasRecoveryKey: records.ask(hasRecoveryKey, false),
      viaRecovery: session.viaRecovery,
      recoveryCoversStoredPasswords: records.ask(recoveryCoversStoredPasswords, false),
    };
  }

  /** The reason of the last lock in this run, whatever has happened since. */
  get lastLockReason(): string | null {
    return this.#parts.session.lastLock?.reason ?? null;
  }

  // Ways in

  setupMasterPassword(password: string) {
    return this.#entrance()(() => setUpVault(this.#parts, password, this.#databasePath));
  }

  unlock(password: string): Promise<UnlockedVault> {
    return this.#entrance()(async () => {
      const { vaultKey, wrappingKey } = await provePassword(this.#parts, password);
      try {
        const sessionId = this.#parts.session.open(vaultKey, { passwordKey: wrappingKey });
        return { unlocked: true, sessionId } as const;
      } finally {
        vaultKey.fill(0);
        wrappingKey.fill(0);
      }
    });
  }

  /** The session holds no password key until the password is reset. */
  unlockWithRecoveryKey(recoveryKey: unknown): Promise<UnlockedByRecoveryKey> {
    return this.#entrance()(async () => {
      const { vaultKey, wrappingKey } = await proveRecoveryKey(this.#parts, recoveryKey);
      try {
        return {
          unlocked: true,
          sessionId: this.#parts.session.open(vaultKey, { viaRecovery: true }),
          viaRecovery: true,
          canStartMobileSync: false,
          canEnrolBiometric: false,
        } as const;
      } finally {
        vaultKey.fill(0);
        wrappingKey.fill(0);
      }
    });
  }

  unlockWithBiometric(reason?: string): Promise<UnlockedByBiometric> {
    return unlockWithBiometric(this.#parts, this.#entrance(), reason);
  }

  /**
   * Opens the vault and its stored secrets together, with one sheet where the enrolments allow it. The credential master
   * key is the caller's; null when it needs another proof.
   */
  unlockWithSecrets(reason: string): Promise<UnlockedWithSecrets> {
    return unlockWithSecrets(this.#parts, this.#entrance(), reason);
  }

  // Proofs that open nothing

  verify(password: string) {
    return this.#inTurn(async () => {
      const { vaultKey, wrappingKey } = await provePassword(this.#parts, password);
      vaultKey.fill(0);
      wrappingKey.fill(0);
      return { verified: true, factor: 'password' } as const;
    });
  }

  verifyBiometric(reason?: string) {
    return verifyBiometric(this.#parts, reason);
  }

  // Replacing the password and the recovery key

  changeMasterPassword(currentPassword: string, newPassword: string) {
    return this.#inTurn(() => changeMasterPassword(this.#parts, currentPassword, newPassword));
  }

  resetMasterPassword(recoveryKey: unknown, newPassword: string) {
    return this.#inTurn(() => resetMasterPassword(this.#parts, recoveryKey, newPassword));
  }

  /** Needs the credential master key, when the vault has one, and leaves it to its owner. */
  async rotateRecoveryKey(credentialKey?: Uint8Array | null) {
    const requireSameSession = this.#parts.session.watch();
    const keys = {
      requireSameSession,
      vaultKey: Uint8Array.from(this.getVaultKeyOrThrow()),
      passwordKey: this.#parts.session.passwordKey,
      credentialKey: credentialKey ? Uint8Array.from(credentialKey) : null,
    };
    try {
      return await this.#inTurn(() => rotateRecoveryKey(this.#parts, keys));
    } finally {
      keys.vaultKey.fill(0);
      keys.credentialKey?.fill(0);
    }
  }

  /** Whether another password or recovery key than today's opens this vault by the record at this path. */
  opensWithOtherSecrets(authFile: string): boolean {
    const vaultKey = this.getVaultKeyOrThrow();
    const live = this.#parts.records.read();
    return new AuthRecordFile(authFile).ask((kept) => opensWithOtherSecrets(kept, live, vaultKey), false);
  }

  /** Does work in which nobody may open the vault or change its record. Whoever wants to meanwhile waits for its end. */
  whileNobodyEnters<Result>(work: () => Promise<Result>): Promise<Result> {
    return this.#inTurn(work);
  }

  // The credential master key, always a copy that the caller zeroes

  /** Proves the master password on the way, and makes the key for a vault that has none. */
  unwrapCredentialKey(password: string): Promise<Uint8Array> {
    return this.#inTurn(() => unwrapCredentialKey(this.#parts, password));
  }

  /** Without a proof of its own: only for whoever has just waited for the password that opened this session. */
  credentialKeyOfSession(): Uint8Array | null {
    return credentialKeyOfSession(this.#parts);
  }

  unwrapCredentialBiometric(reason?: string): Promise<Uint8Array> {
    return unwrapCredentialBiometric(this.#parts, reason);
  }

  enrollCredentialBiometric(credentialKey: Uint8Array, reason?: string, options?: EnrolmentOptions) {
    return enrollCredentialBiometric(this.#parts, credentialKey, reason, options);
  }

  sealCredentialBiometricFromSession(options?: EnrolmentOptions) {
    return sealCredentialBiometricFromSession(this.#parts, options);
  }

  // Biometric enrolments

  getBiometricStatus() {
    return this.#parts.biometrics.status();
  }

  isBiometricEnrolled(): boolean {
    return this.#parts.biometrics.isVaultEnrolled();
  }

  isCredentialBiometricEnrolled(): boolean {
    return this.#parts.biometrics.isCredentialEnrolled();
  }

  enableBiometric() {
    return enableBiometric(this.#parts);
  }

  /** Removes every enrolment on this computer. Throws only with `strict`. */
  async disableBiometric(options?: { strict?: boolean }) {
    await this.#parts.biometrics.disable(options);
    return { disabled: true } as const;
  }

  // The record, as phones and the database see it. Each answers for a record that cannot be read too.

  hasCredentialKey(): boolean {
    return this.#parts.records.ask(hasCredentialKey, false);
  }

  getAuthEpoch(): number {
    return this.#parts.records.ask(authEpochOf, 1);
  }

  getAuthRecordStamp() {
    return this.#parts.records.ask(recordStampOf, null);
  }

  /** Changes with the master password, and with nothing else. */
  getAuthFingerprint(): string | null {
    return this.#parts.records.ask<string | null>(
      (record) => createFingerprint(authStateInput(record)),
      null,
    );
  }

  /** Whether this vault has had a database: then a missing one is a loss, not a new vault. */
  hasRecordedVault(): boolean {
    return this.#parts.records.ask((record) => Boolean(record.vaultIdentity?.vaultId), false);
  }

  readRecordedVaultIdentity(vaultKey: Uint8Array): string | null {
    return this.#parts.records.ask((record) => recordedVaultId(record, vaultKey), null);
  }

  /** Runs inside an unlock, and so takes no turn. */
  recordVaultIdentity(vaultId: string, vaultKey: Uint8Array): void {
    const record = this.#parts.records.read();
    if (recordedVaultId(record, vaultKey) === vaultId) return;
    const vaultIdentity = { ...record.vaultIdentity, vaultId, keyCheck: keyCheckOf(vaultKey) };
    this.#parts.records.change(record, { vaultIdentity });
  }

  /** For whoever asks now to be let in: throws `vault_locked` when a lock comes before they are. */
  #entrance(): InTurn {
    const since = this.#latestLock;
    return async (open) => {
      const result = await this.#inTurn(open, since);
      this.getVaultKeyOrThrow();
      return result;
    };
  }

  /** What work that was asked for earlier has opened, the locks that have come since close again. */
  #inTurn<Result>(work: () => Result | Promise<Result>, since = this.#latestLock): Promise<Result> {
    const result = this.#turn.then(work).finally(() => {
      for (let last = since; last.next; last = last.next) if (this.isUnlocked()) last.next.lock();
    });
    this.#turn = result.catch(() => undefined);
    return result;
  }
}
