import { webcrypto } from 'node:crypto';
import type { SealedMessage, SentValues } from './page-scripts/messages.ts';

const CURVE = { name: 'ECDH', namedCurve: 'P-256' };
const CIPHER = 'AES-GCM';

/**
 * Opens what one page seals for this process alone. Messages pass through the browser's own process, whose memory nobody can
 * make forget them.
 */
export class SealedValues {
  readonly #privateKey: webcrypto.CryptoKey;
  /** What the page seals for, in base64. */
  readonly publicKey: string;

  private constructor(privateKey: webcrypto.CryptoKey, publicKey: string) {
    this.#privateKey = privateKey;
    this.publicKey = publicKey;
  }

  static async create(): Promise<SealedValues> {
    const { subtle } = webcrypto;
    const { privateKey, publicKey } = await subtle.generateKey(CURVE, false, ['deriveKey']);
    return new SealedValues(
      privateKey,
      Buffer.from(await subtle.exportKey('raw', publicKey)).toString('base64'),
    );
  }

  /** Fails for what was sealed for another page. */
  async open({ publicKey, sealed }: SealedMessage): Promise<SentValues> {
    const { subtle } = webcrypto;
    const theirs = await subtle.importKey('raw', Buffer.from(publicKey, 'base64'), CURVE, false, []);
    const key = await subtle.deriveKey(
      { name: CURVE.name, public: theirs },
      this.#privateKey,
      { name: CIPHER, length: 256 },
      false,
      ['decrypt'],
    );
    // Each key seals one message.
    const opened = await subtle.decrypt(
      { name: CIPHER, iv: new Uint8Array(12) },
      key,
      Buffer.from(sealed, 'base64'),
    );
    const bytes = Buffer.from(opened);
    try {
      return JSON.parse(bytes.toString()) as SentValues;
    } finally {
      bytes.fill(0);
    }
  }
}
