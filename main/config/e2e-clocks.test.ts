/*
 * Tests the two clocks that an e2e run can move, the current time and the idle seconds. Each test
 * ends by passing null, which gives the real values back.
 */
import { expect, test } from 'vitest';
import { installE2eClock, setE2eClock } from './e2e-clock.ts';
import { idleSecondsReader, setIdleSecondsOverride } from './e2e-idle-clock.ts';

const DAY = 86_400_000;

test('the moved clock answers every question for the current time and leaves explicit dates alone', () => {
  const before = new Date();
  installE2eClock();
  // A second install must change nothing.
  installE2eClock();
  setE2eClock({ advanceMs: DAY });
  // `advanceMs` is looked at first and adds to the offset: two days make 172,800,000 ms, and the 5
  // is ignored.
  setE2eClock({ advanceMs: DAY, offsetMs: 5 });
  const moved = before.getTime() + 2 * DAY;
  for (const now of [Date.now(), new Date().getTime(), Date.parse(Date())])
    expect(Math.abs(now - moved)).toBeLessThan(5_000);
  expect(new Date(0).toISOString()).toBe('1970-01-01T00:00:00.000Z');
  // Made before the install, yet still an instance, because the proxy passes `prototype` through.
  expect(before).toBeInstanceOf(Date);

  expect(setE2eClock({ now: '2030-01-01T00:00:00Z' }).now).toMatch(/^2030-01-01T00:00:0/);
  // Refused input throws before the offset is assigned, so the clock stays in 2030.
  for (const refused of [{ now: 'soon' }, {}, { offsetMs: Number.NaN }])
    expect(() => setE2eClock(refused)).toThrow('The e2e clock takes');
  expect(new Date().getUTCFullYear()).toBe(2030);
  expect(setE2eClock(null).offsetMs).toBe(0);
});

test('an idle time of zero is an override, and only null gives the real one back', () => {
  const read = idleSecondsReader(() => 900);
  expect(setIdleSecondsOverride(0)).toEqual({ ok: true, override: 0 });
  expect(read()).toBe(0);
  setIdleSecondsOverride('120');
  expect(() => setIdleSecondsOverride(-1)).toThrow('non-negative');
  expect(read()).toBe(120);
  setIdleSecondsOverride(null);
  expect(read()).toBe(900);
});
