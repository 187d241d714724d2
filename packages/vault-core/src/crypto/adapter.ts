/**
 * The primitives that every vault routine is handed by its caller. The desktop and the phone app pass
 * tables of their own behind these names; the same inputs give the same bytes on both.
 *
 * A routine asks only for the operations it calls, so a caller may pass a smaller table.
 */
export interface CryptoAdapter {
  /** Cryptographically secure; every salt, nonce and fresh key comes from here. */
  randomBytes: (length: number) => Uint8Array;
  /** AES-256-GCM with a 32-byte key and a 12-byte iv. `aad` is bound into the 16-byte tag. */
  aesGcmSeal: (input: GcmPlaintext) => GcmSealed;
  /** Throws before decrypting unless iv and tag are 12 and 16 bytes, and when the tag does not verify. */
  aesGcmOpen: (input: GcmCiphertext) => Uint8Array;
  /** HKDF (RFC 5869); a text stands for its UTF-8 bytes. */
  hkdfSha256: (input: HkdfInput) => Uint8Array;
  hmacSha256: (key: Uint8Array, bytes: Uint8Array) => Uint8Array;
  sha256: (bytes: Uint8Array) => Uint8Array;
  /** SHA-256 as 64 lower-case hexadecimal digits. */
  sha256Hex: (bytes: Uint8Array) => string;
  /**
   * A fresh X25519 pair. The private key is a handle that never leaves the process, unless `exportPrivate`
   * asks for its 32 raw bytes: only for a device identity key, which the system's key store keeps.
   */
  x25519GenerateKeyPair: X25519Generate;
  /** Takes the private key in either form and the peer's 32 raw bytes. */
  x25519SharedSecret: (privateKey: X25519PrivateKey, peerPublicKey: Uint8Array) => Uint8Array;
  /** The key of a backup archive, from the parameters that the archive records, used unchanged. */
  deriveKey: (input: BackupKeyInput) => Promise<Uint8Array>;
  /** The raw Argon2id output, not an encoded verifier. The caller's thread stays free meanwhile. */
  argon2idRaw: (input: Argon2idInput) => Promise<Uint8Array>;
  gzip: (bytes: Uint8Array) => Uint8Array;
  /**
   * With a limit, inflation stops as soon as the output passes it and fails with the code
   * `ERR_BUFFER_TOO_LARGE`. Without one, or with 0, everything is inflated.
   */
  gunzip: (bytes: Uint8Array, options?: { maxOutputLength?: number }) => Uint8Array;
  toBase64: (bytes: Uint8Array) => string;
  /** Never fails: what cannot be decoded is left out, so callers test the decoded length. */
  fromBase64: (text: string | null | undefined) => Uint8Array;
  utf8ToBytes: (text: string) => Uint8Array;
  /** An invalid sequence becomes U+FFFD. */
  bytesToUtf8: (bytes: Uint8Array) => string;
}

export interface GcmPlaintext {
  plaintext: Uint8Array;
  key: Uint8Array;
  iv: Uint8Array;
  aad?: Uint8Array | null;
}

export interface GcmSealed {
  ciphertext: Uint8Array;
  tag: Uint8Array;
}

export interface GcmCiphertext extends GcmSealed {
  key: Uint8Array;
  iv: Uint8Array;
  aad?: Uint8Array | null;
}

export interface HkdfInput {
  key: Uint8Array;
  salt: string | Uint8Array;
  info: string | Uint8Array;
  length: number;
}

export interface Argon2idInput {
  secret: string;
  salt: Uint8Array;
  timeCost: number;
  /** In KiB. */
  memoryCost: number;
  parallelism: number;
  hashLength: number;
}

/** What an archive records of its key derivation. A parameter that is absent or 0 takes the scheme's default. */
export interface BackupKdfDescriptor {
  name?: string;
  timeCost?: number;
  memoryCost?: number;
  parallelism?: number;
  N?: number;
  r?: number;
  p?: number;
  keyLength?: number;
}

export interface BackupKeyInput {
  passphrase: string;
  salt: Uint8Array;
  kdf: BackupKdfDescriptor;
}

/** A private key that stays inside the platform's library. */
export interface X25519KeyHandle {
  readonly type: string;
}

export type X25519PrivateKey = Uint8Array | X25519KeyHandle;

export interface X25519Generate {
  (options?: { exportPrivate?: false }): { privateKey: X25519KeyHandle; publicKey: Uint8Array };
  (options: { exportPrivate: true }): { privateKey: Uint8Array; publicKey: Uint8Array };
}
