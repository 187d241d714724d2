/*
 * Checks the rules by which devices agree on the order of edits: advancing and observing counters,
 * comparing and reading stamps, then the full verdict on an incoming edit and sorting. Many cases
 * feed in malformed values, since devices converge only if they treat those alike as well.
 */
import { describe, expect, test } from 'vitest';
import {
  compareStamps,
  incomingWins,
  isConcurrent,
  MAX_SEQUENCE,
  nextLocalTick,
  observeRemote,
  readStamp,
  type StampedRow,
  sortByStamp,
} from './logical-clock.ts';

// Text, negative and fractional counters count as 0, so the next write gets 1. At the maximum it
// throws, because larger counts could no longer be told apart reliably.
test('the next write comes after the last one, until the counter is used up', () => {
  expect([0, '7', -3, 2.5, 41, MAX_SEQUENCE - 1].map(nextLocalTick)).toEqual([1, 1, 1, 1, 42, MAX_SEQUENCE]);
  expect(() => nextLocalTick(MAX_SEQUENCE)).toThrow('edit counter has reached its maximum');
});

// From 10, the sequence 1,000,010 is an advance of exactly 1,000,000 and is adopted; one more
// leaves the counter at 10.
test.each([
  [10, 1_000_010, 1_000_010],
  [10, 1_000_011, 10],
  [10, 5, 10],
  [10, 2.5, 10],
  [10, '20', 10],
  [-3, 7, 7],
  [MAX_SEQUENCE - 5, MAX_SEQUENCE, MAX_SEQUENCE],
])('a counter of %s that sees %s becomes %s', (current, remote, next) => {
  expect(observeRemote(current, remote)).toBe(next);
});

test('stamps order by sequence, then by device', () => {
  const stamp = (sequence: unknown, deviceId: unknown) => ({ sequence, deviceId });
  expect(compareStamps(stamp(5, 'q'), stamp(5, 'p'))).toBeGreaterThan(0);
  expect(compareStamps(stamp(4, 'q'), stamp(5, 'p'))).toBeLessThan(0);
  // The text `9` is no valid sequence here and counts as 0, unlike in `readStamp`, which converts
  // it first.
  expect(compareStamps(stamp('9', 'p'), stamp(0, 'p'))).toBe(0);
  expect(compareStamps(undefined, null)).toBe(0);
  expect(isConcurrent(stamp(0, 'p'), stamp(0, 'q'))).toBe(true);
  expect(isConcurrent(stamp(3, 'p'), stamp(3, 'p'))).toBe(false);
  expect(isConcurrent(stamp(-1, 'p'), stamp(-1, 'q'))).toBe(false);
});

// `??` passes over null but not over an empty string, so `sequence: ''` hides the `deviceSeq` of 9
// and reads as 0.
test.each<[StampedRow, number, string]>([
  [{ device_seq: 12, origin_device_id: 'p' }, 12, 'p'],
  [{ sequence: null, deviceSeq: '9' }, 9, ''],
  [{ sequence: '', deviceSeq: 9 }, 0, ''],
  [{ sequence: 3, deviceId: { toString: 'not a function' } }, 3, '[object Object]'],
])('the stamp of %j', (row, sequence, deviceId) => {
  expect(readStamp(row)).toEqual({ sequence, deviceId });
});

describe('an incoming edit', () => {
  const later = '2025-03-11T00:00:00.000Z';
  const earlier = '2025-03-10T00:00:00.000Z';
  const legacy = { updatedAt: earlier, rev: 2, originDeviceId: 'p' };

  // The cases go down the chain of tie-breakers: a positive sequence on either side settles it,
  // then the time, the revision and the device. `{}` beats `rev: null` because an absent revision
  // reads as 1 and a null one as 0.
  test.each<[string, StampedRow, StampedRow | null, boolean, string]>([
    ['without a stored row', { sequence: 1 }, null, true, 'no_existing_row'],
    ['stamped, of an unstamped row', { deviceSeq: 5 }, { updated_at: later }, true, 'logical_clock'],
    ['unstamped, of a stamped row', { updatedAt: later }, { device_seq: 1 }, false, 'logical_clock'],
    [
      'of a greater device',
      { sequence: 7, deviceId: 'q' },
      { device_seq: 7, origin_device_id: 'p' },
      true,
      'logical_clock',
    ],
    ['delivered again', { sequence: 7 }, { device_seq: 7 }, false, 'logical_clock_tie'],
    ['with a later time', { updatedAt: later }, { updated_at: earlier }, true, 'wall_clock'],
    ['with an earlier time', { updatedAt: earlier }, { updated_at: later }, false, 'wall_clock'],
    ['of a higher revision', { ...legacy, rev: 3 }, legacy, true, 'rev_tiebreak'],
    ['without a revision', {}, { rev: null }, true, 'rev_tiebreak'],
    ['tied, of a greater device', { ...legacy, originDeviceId: 'q' }, legacy, true, 'device_tiebreak'],
    ['tied on everything', legacy, legacy, false, 'wall_clock_tie'],
  ])('%s', (_, incoming, existing, wins, reason) => {
    expect(incomingWins(incoming, existing)).toEqual({ wins, reason });
  });

  test('is not judged by its revision where rows have none', () => {
    const verdict = incomingWins({ ...legacy, rev: 3 }, legacy, { compareRev: false });
    expect(verdict).toEqual({ wins: false, reason: 'wall_clock_tie' });
  });
});

test('items are sorted oldest first, and the list given stays as it is', () => {
  const items = [
    { name: 'c', sequence: 3 },
    { name: 'a', sequence: 1 },
    { name: 'b', sequence: 1 },
  ];
  // `a` and `b` tie on sequence and device, so they keep their given order because the sort is
  // stable.
  expect(sortByStamp(items).map(({ name }) => name)).toEqual(['a', 'b', 'c']);
  expect(items[0]?.name).toBe('c');
});
