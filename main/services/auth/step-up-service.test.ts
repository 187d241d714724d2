/*
 * Runs the step-up service against a fake auth service whose state sits in one mutable object, so
 * that a test can lock the vault, enrol a biometric or change the grace halfway. A new service
 * with fake timers is built before each test, and time moves by hand. Tests mostly compare the
 * reasons given for the four tiers, since the reason shows which rule decided.
 */
import { startStopwatch } from '@korvano/platform/stopwatch.ts';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createStepUpService, type StepUpService } from './step-up-service.ts';

const vault = {
  isOpen: true,
  hasSlot: false,
  grace: 5 as unknown,
  reasons: [] as string[],
  listeners: [] as (() => void)[],
};
let stepUp: StepUpService;

beforeEach(() => {
  vi.useFakeTimers({ now: 1_000_000 });
  Object.assign(vault, { isOpen: true, hasSlot: false, grace: 5, reasons: [], listeners: [] });
  stepUp = createStepUpService({
    authService: {
      isUnlocked: () => vault.isOpen,
      isCredentialBiometricEnrolled: () => vault.hasSlot,
      onLock: (listener) => vault.listeners.push(listener),
      // Closes the vault and calls the listeners synchronously, so the service has forgotten its
      // proof and key by the time `lock` returns.
      lock(reason) {
        vault.reasons.push(reason);
        vault.isOpen = false;
        for (const listener of vault.listeners) listener();
      },
    },
    getSettings: () => ({ security: { stepUpGraceMinutes: vault.grace } }),
  });
});
afterEach(() => vi.useRealTimers());

const seconds = (count: number) => vi.advanceTimersByTime(count * 1000);

// In the first case the wall clock drops an hour while 61 s really pass; in the second it jumps 61
// s while the running clock stands still. Both must exceed the 60 s grace, so the age has to
// follow whichever clock gained more.
test.each([
  ['back', -3_600_000, 61_000],
  ['forward', 61_000, 0],
])('a proof ends in time with a clock set %s', (_way, moved, passed) => {
  const clocks = { now: 1e12, running: 0 };
  const timed = createStepUpService({
    authService: {
      isUnlocked: () => true,
      isCredentialBiometricEnrolled: () => false,
      onLock: () => {},
      lock: () => {},
    },
    getSettings: () => ({ security: { stepUpGraceMinutes: 5 } }),
    startStopwatch: () =>
      startStopwatch(
        () => clocks.now,
        () => clocks.running,
      ),
  });
  timed.noteAuthenticated('password');
  expect(timed.requiresStepUp('secret').reason).toBe('fresh');
  clocks.now += moved;
  clocks.running += passed;
  expect(timed.requiresStepUp('secret').reason).toBe('stale');
});

/**
 * The order matters: tests read index 0 as `standard` and index 2 as `secret`.
 */
const answers = () =>
  (['standard', 'sensitive', 'secret', 'critical'] as const).map(
    (tier) => stepUp.requiresStepUp(tier).reason,
  );

test('an unlock serves every tier for a minute, and the standard one for its own window', () => {
  // Without a biometric slot `secret` takes only a password, as `critical` does at any time, and
  // the factor is checked before the age.
  expect(answers()).toEqual(['stale', 'stale', 'password_required', 'password_required']);
  stepUp.noteAuthenticated('password');
  seconds(60);
  // Exactly 60 000 ms still counts, as only a greater age is stale. At 61 000 ms just `standard`
  // is left, with its five minutes.
  expect(answers()).toEqual(['fresh', 'fresh', 'fresh', 'fresh']);
  seconds(1);
  expect(answers()).toEqual(['fresh', 'stale', 'stale', 'stale']);
  vault.grace = 0;
  expect(answers()[0]).toBe('stale');
  vault.grace = 'soon';
  // 61 s and 239 s make 300 s, the last instant of five minutes, so a setting that is no number
  // must still grant at least that much.
  seconds(239);
  expect(answers()[0]).toBe('fresh');
});

test('a biometric never serves a tier that takes none', () => {
  stepUp.noteAuthenticated('biometric');
  expect(answers()).toEqual(['fresh', 'fresh', 'password_required', 'password_required']);
  vault.hasSlot = true;
  expect(answers()).toEqual(['fresh', 'fresh', 'fresh', 'password_required']);
  // The newer proof replaces the stronger one. A password passes the factor check for each tier,
  // so now the rank of `sensitive` is what falls short.
  stepUp.noteVerified('password', 'sensitive');
  expect(answers()).toEqual(['fresh', 'fresh', 'tier_insufficient', 'tier_insufficient']);
});

test('a gate refuses every time, tells the page what it takes, and lets nothing through a locked vault', () => {
  vault.hasSlot = true;
  const refusal = 'Confirm it is you to continue. [step_up_required tier=secret biometric=1]';
  expect(() => stepUp.assert('secret')).toThrow(
    expect.objectContaining({ message: refusal, code: 'step_up_required' }),
  );
  for (let ask = 0; ask < 2; ask += 1)
    expect(() => stepUp.assert('standard')).toThrow('tier=standard biometric=1]');
  stepUp.noteAuthenticated('password');
  stepUp.assert('critical');
  // Only the flag changes and no listener runs, so the password proof still stands: the lock has
  // to be checked before it. `required` is false here, which is why callers must also look at the
  // reason.
  vault.isOpen = false;
  expect(stepUp.requiresStepUp('critical')).toMatchObject({ required: false, reason: 'locked' });
  expect(() => stepUp.assert('standard')).toThrow(expect.objectContaining({ code: 'vault_locked' }));
  expect(() => stepUp.requiresStepUp('admin')).toThrow('Unknown step-up tier: admin');
});

test('a watched secret stays readable for ten minutes and raises no other tier', () => {
  stepUp.noteVerified('password', 'secret');
  const key = new Uint8Array(32).fill(5);
  stepUp.holdCredentialKey(key);
  // Activity at 0, 30, up to 570 s restarts the 60 s each time. At 600 s the key is therefore
  // still held, until 630 s.
  for (let time = 0; time < 600; time += 30) {
    expect(stepUp.noteActivity().reason).toBe('fresh');
    seconds(30);
  }
  expect(stepUp.requiresStepUp('critical').reason).toBe('stale');
  expect(stepUp.getCredentialKey()).toBe(key);
  // At exactly 600 s the proof can be extended one last time, which holds the key until 660 s. The
  // call at 601 s is refused and does not restart the timer, so the key is gone at 661 s.
  stepUp.noteActivity();
  seconds(1);
  expect(stepUp.noteActivity()).toMatchObject({ required: true, reason: 'stale' });
  seconds(60);
  expect([stepUp.getCredentialKey(), key[0]]).toEqual([undefined, 0]);
});

test('the fifth failed prompt in a row locks the vault and forgets the key', () => {
  for (let failure = 0; failure < 4; failure += 1) stepUp.noteFailure();
  // A proof sets the count back to zero, so the four failures before it do not add to the five
  // that follow.
  stepUp.noteVerified('password');
  const key = new Uint8Array(32).fill(5);
  stepUp.holdCredentialKey(key);
  for (let failure = 0; failure < 5; failure += 1) stepUp.noteFailure();
  expect([vault.reasons, key[0]]).toEqual([['step_up_failures'], 0]);
});

test('a forced proof stands until the next one, and a new key zeroes the one before it', () => {
  stepUp.noteAuthenticated('password');
  stepUp.forceStepUp('resumed_from_sleep');
  expect(new Set(answers())).toEqual(new Set(['resumed_from_sleep']));
  // An unknown tier name is recorded as `secret` instead of throwing, and the proof clears the
  // forced reason.
  stepUp.noteVerified('password', 'unheard of');
  expect(answers()[2]).toBe('fresh');
  const [first, second] = [new Uint8Array(1).fill(1), new Uint8Array(1).fill(2)];
  const heard: number[] = [];
  // Keeps the number and not the array, whose bytes turn to zero when the next key arrives.
  stepUp.onCredentialKeyHeld((key) => heard.push(key[0] ?? 0));
  stepUp.holdCredentialKey(first);
  stepUp.holdCredentialKey(second);
  expect([heard, first[0]]).toEqual([[1, 2], 0]);
});
