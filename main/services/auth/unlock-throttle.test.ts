/*
 * Checks the throttle with two hand-moved clocks and a real file in a temporary folder. Each
 * `open()` starts without memory of the one before, so it acts as a restart that knows only the
 * file.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeEach, expect, test } from 'vitest';
import { LOCKOUT_DURATION_MS, UnlockThrottle } from './unlock-throttle.ts';

const folder = mkdtempSync(join(tmpdir(), 'korvano-throttle-'));
const path = join(folder, 'auth.json.throttle');
const NOW = Date.parse('2026-03-04T05:06:07Z');
let now = NOW;
let running = 0;
const open = () => new UnlockThrottle(path, { now: () => now, running: () => running });

beforeEach(() => {
  now = NOW;
  rmSync(path, { force: true });
});
afterAll(() => rmSync(folder, { recursive: true }));

test('counts and lockout outlast a restart, and a lockout ends', () => {
  const throttle = open();
  throttle.failedAttempts = 3;
  throttle.lockoutUntil = now + LOCKOUT_DURATION_MS;
  now += 60_000;
  expect(open()).toMatchObject({ failedAttempts: 3, lockoutUntil: NOW + LOCKOUT_DURATION_MS });
  // Now 360 s after the start, past the 300 s of the lockout.
  now += LOCKOUT_DURATION_MS;
  expect(open().lockoutUntil).toBeNull();
});

// Stored values are clamped, not trusted: 9 attempts become 5, and an instant 3e10 ms ahead
// becomes 300 s. Numeric texts are read as numbers, while 2.5 and `soon` count as nothing.
test.each([
  ['a year ahead', { failedAttempts: 9, lockedUntil: NOW + 3e10 }, 5, NOW + LOCKOUT_DURATION_MS],
  ['in the past', { failedAttempts: -1, lockedUntil: NOW - 1 }, 0, null],
  ['as texts', { failedAttempts: '3', lockedUntil: `${NOW + 5}` }, 3, NOW + 5],
  ['damaged', { failedAttempts: 2.5, lockedUntil: 'soon' }, 0, null],
  ['no record at all', null, 0, null],
])('a stored lockout %s', (_name, stored, failedAttempts, lockoutUntil) => {
  writeFileSync(path, JSON.stringify(stored));
  expect(open()).toMatchObject({ failedAttempts, lockoutUntil });
});

test('a clock set back never lengthens a lockout', () => {
  const throttle = open();
  throttle.lockoutUntil = now + LOCKOUT_DURATION_MS;
  // The stored end is now 65 minutes away, so the limit is one period less the time run: 300 s,
  // then 240 s after a minute.
  now -= 3_600_000;
  expect(throttle.lockoutUntil).toBe(now + LOCKOUT_DURATION_MS);
  running += 60_000;
  expect(throttle.lockoutUntil).toBe(now + LOCKOUT_DURATION_MS - 60_000);
  running += LOCKOUT_DURATION_MS;
  expect(throttle.lockoutUntil).toBeNull();
});

test('writes only what changed, and works without its file', () => {
  // Zero equals the count already loaded, so the setter returns before it saves and no file
  // appears.
  open().failedAttempts = 0;
  expect(() => readFileSync(path)).toThrow();
  const throttle = new UnlockThrottle(join(folder, 'missing', 'throttle'));
  throttle.failedAttempts = 2;
  expect(throttle.failedAttempts).toBe(2);
});
