import { createHash, generateKeyPairSync, randomBytes } from 'node:crypto';
import type { SshKeypair } from '@korvano/shared/bridge/credentials.ts';
import { normalizeKeyType } from '../../domain/credentials/field-normalizers.ts';

/** Key pairs in the files that OpenSSH reads. */

const KEY_NAME = 'ssh-ed25519';
const LINE_LENGTH = 70;

/** A new pair, which is stored nowhere. Throws for another kind of key than ed25519. */
export function generateSshKeypair({ keyType }: { readonly keyType?: unknown } = {}): SshKeypair {
  if (normalizeKeyType(keyType) !== 'ed25519')
    throw new Error('Local SSH keypair generation currently supports ed25519 only.');
  const { x, d } = generateKeyPairSync('ed25519').privateKey.export({ format: 'jwk' });
  const publicKey = Buffer.from(x ?? '', 'base64url');
  const seed = Buffer.from(d ?? '', 'base64url');
  const blob = buildOpenSshEd25519Blob(publicKey);
  const digest = createHash('sha256').update(blob).digest('base64').replace(/=+$/, '');
  return {
    keyType: 'ed25519',
    privateKey: buildOpenSshEd25519PrivateKeyPem(publicKey, seed),
    publicKey: `${KEY_NAME} ${blob.toString('base64')}`,
    fingerprint: `SHA256:${digest}`,
  };
}

function buildOpenSshEd25519Blob(publicKey: Buffer): Buffer {
  return Buffer.concat([encodeSshString(KEY_NAME), encodeSshString(publicKey)]);
}

/** Without a passphrase, as the format's PROTOCOL.key lays it out. */
function buildOpenSshEd25519PrivateKeyPem(publicKey: Buffer, seed: Buffer): string {
  // Twice the same bytes: how a reader of an encrypted key would know that it opened.
  const check = randomBytes(4);
  const fields = Buffer.concat([
    check,
    check,
    encodeSshString(KEY_NAME),
    encodeSshString(publicKey),
    encodeSshString(Buffer.concat([seed, publicKey])),
    encodeSshString(''),
  ]);
  const padding = Uint8Array.from({ length: (8 - (fields.length % 8)) % 8 }, (_, index) => index + 1);
  const body = Buffer.concat([
    Buffer.from('openssh-key-v1\0'),
    encodeSshString('none'),
    encodeSshString('none'),
    encodeSshString(''),
    uint32(1),
    encodeSshString(buildOpenSshEd25519Blob(publicKey)),
    encodeSshString(Buffer.concat([fields, padding])),
  ]);
  const lines = body.toString('base64').match(new RegExp(`.{1,${LINE_LENGTH}}`, 'g')) ?? [];
  return ['-----BEGIN OPENSSH PRIVATE KEY-----', ...lines, '-----END OPENSSH PRIVATE KEY-----', ''].join(
    '\n',
  );
}

function encodeSshString(value: string | Buffer): Buffer {
  const bytes = Buffer.from(value as string);
  return Buffer.concat([uint32(bytes.length), bytes]);
}

function uint32(value: number): Buffer {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}
