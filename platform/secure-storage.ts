/** Encryption of small texts under a key that the operating system's keyring holds for this person. */
export interface SecureStorage {
  isAvailable(): boolean;
  encrypt(text: string): Uint8Array;
  /** Throws when the bytes were not encrypted by this person's keyring. */
  decrypt(bytes: Uint8Array): string;
}
