import { describe, expect, it } from 'vitest';
import { DeviceClockService } from './device-clock.ts';
import { openTestVault } from './testing/test-vault.ts';

const CEILING = Number.MAX_SAFE_INTEGER;

function clockAt(sequence?: number | string | bigint) {
  const { db } = openTestVault();
  if (sequence !== undefined)
    db.run("INSERT INTO device_clock VALUES ('desktop', ?, ''), ('phone', 70, '')", sequence);
  const stored = () => db.value("SELECT sequence FROM device_clock WHERE device_id = 'desktop'");
  return { db, stored, clock: new DeviceClockService(db, ' desktop ') };
}

describe('DeviceClockService', () => {
  it('counts the edits of this device alone, from one', () => {
    const { db, clock } = clockAt();
    expect(clock.current()).toBe(0);
    expect([clock.tick(), clock.tick()]).toEqual([
      { sequence: 1, deviceId: 'desktop' },
      { sequence: 2, deviceId: 'desktop' },
    ]);
    expect(new DeviceClockService(db, 'other').tick().sequence).toBe(1);
    expect(clockAt(41).clock.tick().sequence).toBe(42);
  });

  it.each([
    [3, 10, 10],
    [3, 1_000_003, 1_000_003],
    [500_000, 2_000_000, 500_000],
    [3, 2, 3],
    [3, 9.5, 3],
    [3, -1, 3],
    [3, Number.NaN, 3],
  ])('at %s and seeing an edit of %s goes on from %s', (start, seen, then) => {
    const { clock } = clockAt(start);
    expect(clock.observe(seen)).toBe(then);
    expect(clock.tick().sequence).toBe(then + 1);
  });

  it('gives no stamp at the ceiling and stores none above it', () => {
    const { clock, stored } = clockAt(CEILING - 2);
    expect(clock.tick().sequence).toBe(CEILING - 1);
    for (let attempt = 0; attempt < 2; attempt++) {
      expect(() => clock.tick()).toThrow('edit counter has reached its maximum');
      expect(stored()).toBe(CEILING);
    }
  });

  it.each([
    [2n ** 60n, CEILING],
    [-5, 0],
    ['soon', 0],
  ])('puts a damaged count of %s right', (damaged, repaired) => {
    const { clock, stored } = clockAt(damaged);
    expect(clock.current()).toBe(repaired);
    expect(stored()).toBe(repaired);
  });

  it('refuses to be the clock of nobody', () => {
    expect(() => new DeviceClockService(openTestVault().db, '  ')).toThrow('requires a device id');
  });
});
