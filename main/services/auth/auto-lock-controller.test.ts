/*
 * Checks the auto-lock decisions against a fake vault that counts as open until its first recorded
 * lock reason, so one list shows both whether it closed and why.
 */
import { expect, test } from 'vitest';
import { createAutoLockController } from './auto-lock-controller.ts';

function openVault(minutes: unknown, idleSeconds = 0) {
  const reasons: string[] = [];
  const controller = createAutoLockController({
    authService: { isUnlocked: () => reasons.length === 0, lock: (reason) => reasons.push(reason) },
    getAutoLockMinutes: () => {
      if (minutes instanceof Error) throw minutes;
      return minutes;
    },
    getSystemIdleSeconds: () => idleSeconds,
  });
  return { controller, reasons };
}

// 15 minutes fall due at 15 * 60 = 900 idle seconds, limit included, so 899 locks nothing. A NaN
// idle time fails the `>=` comparison and leaves the vault open.
test.each([
  [15, 899, false],
  [15, 900, true],
  [0.5, 30, true],
  ['5', 300, true],
  [0, 1e9, false],
  [-1, 1e9, false],
  [null, 1e9, false],
  ['soon', 1e9, false],
  [new Error('no settings'), 1e9, false],
  [15, Number.NaN, false],
])('set to %s minutes, %s idle seconds lock: %s', (minutes, idleSeconds, locks) => {
  const { controller, reasons } = openVault(minutes, idleSeconds);
  expect(controller.checkIdle()).toBe(locks);
  expect(reasons).toEqual(locks ? ['auto_lock_idle'] : []);
});

test('sleep and the screen lock close the vault at once, and only once', () => {
  const { controller, reasons } = openVault(15);
  // Array order matters: the suspend records its reason, then the other two calls stop at
  // `isUnlocked` and cannot replace it.
  expect([controller.onSuspend(), controller.onScreenLocked(), controller.checkIdle()]).toEqual([
    true,
    false,
    false,
  ]);
  expect(reasons).toEqual(['system_suspend']);
  expect(openVault(0).controller.onScreenLocked()).toBe(false);
});
