/*
 * Passes parts through one nameless file in memory between two `SharedMemory` objects, each with a
 * descriptor of its own, as two processes would.
 */
import { openSync } from 'node:fs';
import { expect, test } from 'vitest';
import { openSharedMemory, SharedMemory } from './shared-memory.ts';

const file = openSharedMemory();

test.skipIf(file === null)(
  'what one end writes the other takes out, once, and nothing after the end',
  async () => {
    const sender = new SharedMemory(file ?? -1);
    const receiver = new SharedMemory(openSync(`/proc/self/fd/${file}`, 'r+'));
    // The first part is longer than one piece and is cut at 4,194,304; the empty one yields no
    // piece, so the last three bytes lie at position 5,000,000.
    const parts = [5_000_000, 0, 3].map((length, index) => new Uint8Array(length).fill(index + 1));
    expect(await sender.write(parts)).toBe(true);
    const taken = await receiver.take(parts.map(({ length }) => length));
    expect(taken.map((part, index) => Buffer.compare(part, parts[index] ?? part))).toEqual([0, 0, 0]);
    await expect(receiver.take([3])).rejects.toThrow('Less was handed over');
    for (const end of [sender, receiver]) end.close();
    await expect(sender.write(parts)).rejects.toThrow('has ended');
  },
);
