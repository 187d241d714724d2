/*
 * Drives a VaultDoor over an auth service whose fingerprint reader writes the text of every sheet
 * it shows to a list. The tests follow a fill from consent through the secrets to relock, and read
 * from the list how often and in which words the person was asked.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createStepUpService, type StepUpService } from '../auth/step-up-service.ts';
import { PASSWORD, TestAuth } from '../testing/test-auth.ts';
import { APPROVAL_TTL_MS, describeFill, VaultDoor } from './vault-door.ts';

const SITE = 'https://harbour.example';

let vault: TestAuth;
let stepUpService: StepUpService;
let door: VaultDoor;

/** A computer with a fingerprint reader, on which the vault and its stored secrets open by it. */
beforeEach(async () => {
  vault = new TestAuth();
  await vault.service.setupMasterPassword(PASSWORD);
  await vault.service.enableBiometric();
  await vault.service.enrollCredentialBiometric(await vault.service.unwrapCredentialKey(PASSWORD));
  vault.service.lock();
  // The setup may have shown sheets of its own; emptied, the list holds those of the fill alone.
  vault.reader.sheets.length = 0;
  const authService = vault.service;
  stepUpService = createStepUpService({
    authService,
    getSettings: () => ({ security: { stepUpGraceMinutes: 5 } }),
  });
  // The prompt for the password refuses and there is no window, so a yes can come from the reader,
  // a held key or an open session, and a fill without the reader ends at once.
  door = new VaultDoor({
    authService,
    stepUpService,
    presencePrompt: { askForSecrets: async () => false },
    mainWindow: { current: () => undefined, reveal: () => {} },
  });
});
afterEach(() => {
  vi.useRealTimers();
  vault.remove();
});

test('fills that wait together share one sheet, which opens the vault and its secrets for them alone', async () => {
  const ask = () => door.requestConsent(SITE, ['username', 'password']);
  expect(await Promise.all([ask(), ask()])).toEqual([
    { approved: true, via: 'biometric' },
    { approved: true, via: 'biometric' },
  ]);
  // Needs no second sheet: the unlock has handed over the key and counted as a proof, which holds
  // for the five minutes of grace.
  expect(await door.openSecrets(SITE, ['password'])).toBe(true);
  expect(vault.reader.sheets).toEqual([`Unlock Korvano to fill Password for ${SITE}`]);
  door.relock();
  expect([vault.service.isUnlocked(), stepUpService.getCredentialKey()]).toEqual([false, undefined]);
});

test('a vault opened for a fill that never comes is closed after a minute', async () => {
  // Has to precede the consent, which starts the timer that closes the vault.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await door.requestConsent(SITE, ['password']);
  vi.advanceTimersByTime(APPROVAL_TTL_MS);
  expect(vault.service.isUnlocked()).toBe(false);
});

test('a vault that the person has opened since stays open, and a declined sheet opens none', async () => {
  await door.requestConsent(SITE, ['password']);
  vault.service.lock();
  await vault.service.unlock(PASSWORD);
  // The door still remembers the session that it opened, and ending that one leaves the newer
  // session alone.
  door.relock();
  expect(vault.service.isUnlocked()).toBe(true);
  // The open vault asks for its secrets alone.
  expect(await door.openSecrets(SITE, ['password'])).toBe(true);
  expect(vault.reader.sheets.at(-1)).toBe(`fill Password for ${SITE}`);

  vault.service.lock();
  vault.reader.refusal = 'Touch ID was declined.';
  expect(await door.requestConsent(SITE, ['password'])).toEqual({
    approved: false,
    via: 'biometric',
    reason: 'user_declined',
  });
  expect(vault.service.isUnlocked()).toBe(false);
  // Without the reader the door turns to the lock screen, and having no window it answers "locked"
  // without waiting.
  await vault.service.disableBiometric();
  expect(await door.requestConsent(SITE, ['password'])).toMatchObject({ approved: false, reason: 'locked' });
});

test.each([
  [SITE, ['username', 'password', 'totp'], `fill Password, One-time code for ${SITE}`],
  ['', ['username', 'email'], 'fill login, contact for this site'],
  ['', [], 'fill form for this site'],
] as const)('the question names what is filled in: %s %j', (origin, canonicals, text) => {
  expect(describeFill(origin, canonicals)).toBe(text);
});
