import { existsSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createBiometrics, NO_SECRETS } from '@korvano/platform/biometrics.ts';
import { afterAll, beforeEach, expect, test } from 'vitest';
import { BiometricsDouble } from '../testing/biometrics-double.ts';
import { createBiometricGate } from './biometric-service.ts';
import { createHardwareKeyService } from './hardware-key-service.ts';

const folder = mkdtempSync(join(tmpdir(), 'korvano-slot-'));
const filePath = join(folder, 'biometric-hw.bin');
const KEY = new Uint8Array(32).fill(9);
let provider: BiometricsDouble;
const slot = (over = {}) => createHardwareKeyService({ filePath, accountId: 'vault', provider, ...over });

beforeEach(() => {
  rmSync(filePath, { force: true });
  provider = new BiometricsDouble();
});
afterAll(() => rmSync(folder, { recursive: true }));

test('a key comes back after one sheet, and not once its credential is gone', async () => {
  await slot().enroll(KEY);
  expect(await slot().unwrap()).toEqual(KEY);
  expect(provider.sheets).toEqual(['enable biometric unlock for Korvano', 'unlock your Korvano vault']);
  await provider.createCredential('vault');
  await expect(slot().unwrap()).rejects.toThrow('no longer valid');
});

test('a key that is overwritten while the sheet is open is stored as it was lent', async () => {
  const lent = Uint8Array.from(KEY);
  provider.whileSheetIsOpen = () => lent.fill(0);
  await slot().enroll(lent);
  expect(await slot().unwrap()).toEqual(KEY);
});

test('a cancelled sheet over an earlier enrolment leaves an empty slot', async () => {
  await slot().enroll(KEY);
  provider.refusal = 'Touch ID was declined.';
  await expect(slot().enroll(KEY)).rejects.toThrow('Touch ID was declined.');
  expect(slot().isEnrolled()).toBe(false);
  await expect(slot().unwrap()).rejects.toThrow('Biometric unlock is not set up.');
});

test('a damaged file is told before any sheet is shown', async () => {
  writeFileSync(filePath, 'not json');
  await expect(slot().unwrap()).rejects.toThrow('Biometric data is unreadable.');
  writeFileSync(filePath, '{"version":2}');
  await expect(slot().unwrap()).rejects.toThrow('from an older version');
  expect(provider.sheets).toEqual([]);
});

test('a strict clear keeps the file until the system has let go of the credential', async () => {
  await slot({ provider: NO_SECRETS }).clear({ strict: true });
  await slot().enroll(KEY);
  provider.refusal = 'busy';
  await expect(slot().clear({ strict: true })).rejects.toThrow('busy');
  await expect(slot({ provider: NO_SECRETS }).clear({ strict: true })).rejects.toThrow(
    'cleanup is unavailable',
  );
  expect(existsSync(filePath)).toBe(true);
  await slot({ provider: NO_SECRETS }).clear();
  expect(existsSync(filePath)).toBe(false);
});

test.each([false, undefined, 1, 'true'])('a verification that answers %j was declined', async (answer) => {
  const verification = { isAvailable: () => true, requestVerification: async () => answer };
  await expect(createBiometricGate({ platform: 'win32', verification }).prompt()).rejects.toThrow(
    'Verification was declined.',
  );
});

test('each system offers its own hardware, and none without its native module', async () => {
  const noModule = () => {
    throw new Error('not found');
  };
  const at = (platform: NodeJS.Platform, load: () => unknown) =>
    createBiometrics({ platform, installFolder: '/app' }, load);
  for (const platform of ['linux', 'darwin', 'win32'] as const) {
    const { verification, secrets } = at(platform, noModule);
    expect([createBiometricGate({ platform, verification }).isAvailable(), secrets.isAvailable()]).toEqual([
      false,
      false,
    ]);
  }
  const hello = { isAvailable: () => true, requestVerification: async () => true, keyProvider: provider };
  const { verification, secrets } = at('win32', () => hello);
  expect([await createBiometricGate({ platform: 'win32', verification }).prompt(), secrets]).toEqual([
    true,
    provider,
  ]);
});
