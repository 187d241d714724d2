import { createHash } from 'node:crypto';
import { expect, it } from 'vitest';
import { createTouchIdSecrets, loadSecureEnclave, type SecureEnclaveModule } from './touch-id-secrets.ts';

/** Answers as the native module does on a Mac with one Keychain. */
function recordedEnclave(answers: Partial<SecureEnclaveModule> = {}) {
  const items = new Map<string, Uint8Array>();
  const enclave: SecureEnclaveModule = {
    available: () => 1,
    storeSecret(accountId, secret) {
      items.set(accountId, Uint8Array.from(secret));
      return 0;
    },
    async loadSecret(accountId) {
      const item = items.get(accountId);
      if (!item) throw Object.assign(new Error('errSecItemNotFound'), { code: 1 });
      return Uint8Array.from(item);
    },
    deleteSecret: (accountId) => (items.delete(accountId) ? 0 : -25300),
    ...answers,
  };
  return { items, secrets: createTouchIdSecrets({ platform: 'darwin', secureEnclave: enclave }) };
}

const challenge = new Uint8Array(32).fill(7);
const failWith = (code: unknown) => async () => {
  throw Object.assign(new Error('native'), { code });
};

it('derives the digest of the stored bytes and the challenge, until the credential is replaced', async () => {
  const { items, secrets } = recordedEnclave();
  await secrets.createCredential('vault');
  const stored = items.get('vault') ?? new Uint8Array();
  const secret = await secrets.deriveSecret('vault', challenge);
  expect(secret).toEqual(new Uint8Array(createHash('sha256').update(stored).update(challenge).digest()));
  expect(await secrets.deriveSecret('vault', challenge)).toEqual(secret);
  await secrets.createCredential('vault');
  expect(await secrets.deriveSecret('vault', challenge)).not.toEqual(secret);
});

it.each([
  [1, 'Biometric unlock is not set up on this device.'],
  ['2', 'Touch ID was declined.'],
  [-25293, 'Biometric unlock is no longer valid.'],
])('words the refusal %j', async (code, message) => {
  const { secrets } = recordedEnclave({ loadSecret: failWith(code) });
  await expect(secrets.deriveSecret('vault', challenge)).rejects.toThrow(message);
});

it.each([
  [-34018, 'this build is not authorised for Korvano Keychain access'],
  [-50, 'Could not store the biometric key in the Keychain (status -50).'],
])('reports status %i and forgets the bytes it could not store', async (status, message) => {
  let handed: Uint8Array = Uint8Array.of(1);
  const storeSecret = (_: string, secret: Uint8Array) => {
    handed = secret;
    return status;
  };
  await expect(recordedEnclave({ storeSecret }).secrets.createCredential('vault')).rejects.toThrow(message);
  expect(handed.every((byte) => byte === 0)).toBe(true);
});

it('reports a failed deletion only when it must be complete', async () => {
  const { secrets } = recordedEnclave();
  await secrets.deleteCredential('vault');
  await expect(secrets.deleteCredential('vault', { strict: true })).rejects.toThrow('Could not remove');
});

it.each([
  ['win32', {}],
  ['darwin', { available: () => 0 }],
  ['darwin', { available: () => expect.fail('no biometry') }],
  ['darwin', null],
])('is unavailable on %s with %j', async (platform, answers) => {
  const secureEnclave = answers && ({ available: () => 1, ...answers } as SecureEnclaveModule);
  const secrets = createTouchIdSecrets({ platform, secureEnclave });
  expect(secrets.isAvailable()).toBe(false);
  await expect(secrets.createCredential('vault')).rejects.toThrow(
    'Touch ID is not available on this device.',
  );
  await expect(secrets.deriveSecret('vault', challenge)).rejects.toThrow('Touch ID is not available');
  await secrets.deleteCredential('vault');
  await expect(secrets.deleteCredential('vault', { strict: true })).rejects.toThrow('cleanup is unavailable');
});

it('loads the release build, then the debug build, then nothing', () => {
  const debugOnly = (path: string) => {
    if (path.includes('Release')) throw new Error('not built');
    return path;
  };
  expect(loadSecureEnclave('/app/native/secure-enclave', debugOnly)).toMatch(/Debug.secure_enclave\.node$/);
  expect(loadSecureEnclave('/nowhere')).toBeNull();
});
