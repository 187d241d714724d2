import { expect, test } from 'vitest';
import { diskToBeFree, whileDiskIsBusy } from './busy-disk.ts';

test('what can wait for the disk waits until the last work there has ended, also when that fails', async () => {
  expect(diskToBeFree()).toBeUndefined();
  const ends: (() => void)[] = [];
  const work = () => new Promise<void>((end) => ends.push(end));
  const [first, failing] = [
    whileDiskIsBusy(work),
    whileDiskIsBusy(() => work().then(() => Promise.reject(new Error('The drive is gone.')))),
  ];
  let isFree = false;
  const waiting = diskToBeFree()?.then(() => {
    isFree = true;
  });
  ends[0]?.();
  await first;
  expect(isFree).toBe(false);
  ends[1]?.();
  await expect(failing).rejects.toThrow('The drive is gone.');
  await waiting;
  expect(diskToBeFree()).toBeUndefined();
});
