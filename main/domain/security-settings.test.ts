/*
 * Checks that a settings change counts as weakening when it delays the lock, lengthens the grace
 * or turns the biometric off.
 */
import { expect, test } from 'vitest';
import { weakensSecurity } from './security-settings.ts';

const CURRENT = { autoLockMinutes: 15, stepUpGraceMinutes: 5, biometricEnabled: true, privacyBlur: false };

// Zero, null and "often" all mean no automatic lock, which is longer than 15 minutes. An unusable
// grace falls back to 5, which equals the current one.
test.each([
  [{ autoLockMinutes: 5 }, false],
  [{ autoLockMinutes: 30 }, true],
  [{ autoLockMinutes: '60' }, true],
  [{ autoLockMinutes: 0 }, true],
  [{ autoLockMinutes: null }, true],
  [{ autoLockMinutes: 'often' }, true],
  [{ stepUpGraceMinutes: 10 }, true],
  [{ stepUpGraceMinutes: 0 }, false],
  [{ stepUpGraceMinutes: 'long' }, false],
  [{ biometricEnabled: false }, true],
  [{ biometricEnabled: null }, true],
  [{ privacyBlur: true }, false],
])('%o weakens 15 minutes, 5 minutes and a biometric: %s', (change, expected) => {
  expect(weakensSecurity(CURRENT, change)).toBe(expected);
});

test('what is off already is not weakened by staying off, and every interval is safer than never', () => {
  const never = { ...CURRENT, autoLockMinutes: 0, stepUpGraceMinutes: 1, biometricEnabled: false };
  expect(weakensSecurity(never, { autoLockMinutes: 60, biometricEnabled: false })).toBe(false);
  // The fallback of 5 minutes exceeds the current 1, so here the same word weakens.
  expect(weakensSecurity(never, { stepUpGraceMinutes: 'long' })).toBe(true);
});
