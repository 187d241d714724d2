/** Encryption of small texts under a key that the operating system's keyring holds for this person. */
export interface SecureStorage {
  isAvailable(): boolean;
  encrypt(text: string): Uint8Array;
  /** Throws when the bytes were not encrypted by this person's keyring. */
  decrypt(bytes: Uint8Array): string;
}

export interface Keyring extends SecureStorage {
  /** Whether the computer has a keyring at all, open or locked. */
  exists(): boolean;
  /** Looks in the background whether a keyring that was locked at the start is open by now. Nobody is asked to open it. */
  tryAgain(): void;
  /** Takes the key off the keyring: nothing that was encrypted opens any more. */
  forget(): Promise<void>;
}
