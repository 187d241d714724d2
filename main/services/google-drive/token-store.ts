import { readFileSync, rmSync } from 'node:fs';
import type { SecureStorage } from '@korvano/platform/secure-storage.ts';
import { isRecord, membersOf } from '@korvano/shared/json/records.ts';
import { replaceFile } from '../replace-file.ts';

/** What Google gave this installation. Without a refresh token it counts as not connected. */
export interface DriveToken {
  readonly accessToken: string | null;
  readonly refreshToken: string | null;
  readonly tokenType: string;
  readonly scope: string | null;
  /** In milliseconds since 1970. */
  readonly expiresAt: number | null;
}

const STORAGE_VERSION = 1;
export const NO_KEYCHAIN = 'Secure token storage is unavailable on this system. Google Drive cannot be used.';

/** Keeps the installation's one token in a file that the system's keychain encrypts, or nowhere. */
export class GoogleDriveTokenStore {
  readonly #path: string;
  readonly #keychain: SecureStorage | undefined;
  #ends = 0;

  constructor(path: string, keychain?: SecureStorage) {
    this.#path = path;
    this.#keychain = keychain;
  }

  /** How often the token was forgotten in this run: what was asked for before that is not to be saved after it. */
  get ends(): number {
    return this.#ends;
  }

  canKeepToken(): boolean {
    return this.#keychain?.isAvailable() === true;
  }

  /** Read afresh at each call. Nothing when the file is missing, damaged or sealed by another keychain. */
  loadToken(): DriveToken | undefined {
    try {
      const file: unknown = JSON.parse(readFileSync(this.#path, 'utf8'));
      if (!this.#keychain || !this.canKeepToken()) return undefined;
      const { encrypted, cipherText } = membersOf(file);
      if (encrypted === true && typeof cipherText === 'string')
        return normalizeToken(JSON.parse(this.#keychain.decrypt(Buffer.from(cipherText, 'base64'))));
      // An earlier release left it readable.
      const token = normalizeToken(file);
      if (token) this.saveToken(token);
      return token;
    } catch {
      return undefined;
    }
  }

  hasToken(): boolean {
    return this.loadToken() !== undefined;
  }

  /** Throws without a record or a keychain. */
  saveToken(token: unknown): void {
    const record = normalizeToken(token);
    if (!record) throw new Error('Cannot save an empty Google Drive token.');
    if (!this.#keychain || !this.canKeepToken()) throw new Error(NO_KEYCHAIN);
    const file = {
      version: STORAGE_VERSION,
      encrypted: true,
      cipherText: Buffer.from(this.#keychain.encrypt(JSON.stringify(record))).toString('base64'),
      updatedAt: new Date().toISOString(),
    };
    replaceFile(this.#path, JSON.stringify(file, null, 2));
  }

  clearToken(): void {
    this.#ends += 1;
    for (const path of [this.#path, `${this.#path}.writing`]) rmSync(path, { force: true });
  }
}

/** Takes the names of earlier releases and of Google too; nothing from what is no object. */
export function normalizeToken(value: unknown): DriveToken | undefined {
  if (!isRecord(value)) return undefined;
  const expiry = Number(value['expiresAt'] ?? value['expires_at'] ?? value['expiry_date']);
  const secondsLeft = Number(value['expires_in']);
  const expiresAt = expiry || (secondsLeft > 0 ? Date.now() + secondsLeft * 1000 : 0);
  return {
    accessToken: textOrNull(value['accessToken'] ?? value['access_token']),
    refreshToken: textOrNull(value['refreshToken'] ?? value['refresh_token']),
    tokenType: textOrNull(value['tokenType'] ?? value['token_type']) ?? 'Bearer',
    scope: textOrNull(value['scope']),
    expiresAt: expiresAt > 0 ? expiresAt : null,
  };
}

/** The trimmed text; null for an empty one and for anything else. */
export const textOrNull = (value: unknown): string | null =>
  (typeof value === 'string' && value.trim()) || null;
