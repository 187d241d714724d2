/*
 * Copies a prepared vault onto a 16 MiB tmpfs and opens it there twice, first with the disk filled
 * up, then with it mounted read-only. Mounting needs root, and without it a result of zero trials
 * is returned.
 */
import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { HarmResult } from './harm-result.ts';
import { openHarmed, prepareVault } from './harmed-vault.ts';

const SIZE = 16 * 2 ** 20;

/** Opens a vault on a small disk of its own, once when nothing more fits on it and once when it cannot be written. */
export async function run(): Promise<HarmResult[]> {
  console.warn = () => {};
  const { folder, contents } = await prepareVault();
  const disk = mkdtempSync(join(tmpdir(), 'korvano-disk-'));
  try {
    execFileSync('mount', ['-t', 'tmpfs', '-o', `size=${SIZE}`, 'tmpfs', disk], { stdio: 'ignore' });
  } catch {
    return [{ harm: 'a full and a read-only disk', times: 0, unharmed: 0, note: 'only root can try this' }];
  }
  try {
    cpSync(folder, disk, { recursive: true });
    // The order counts: nothing can be written after the remount, so the filling comes first, and
    // its file is still there in the second trial.
    return [
      await openOn('a full disk', () => fill(join(disk, 'other'))),
      await openOn('a read-only disk', () => execFileSync('mount', ['-o', 'remount,ro', disk])),
    ];
  } finally {
    // Unmounted before the folder is removed, as a read-only disk would refuse the deletion.
    execFileSync('umount', ['-l', disk]);
    rmSync(disk, { recursive: true });
    rmSync(folder, { recursive: true, force: true });
  }

  async function openOn(harm: string, prepare: () => void): Promise<HarmResult> {
    prepare();
    const { state, reason } = await openHarmed(disk, contents);
    return { harm, times: 1, unharmed: Number(state === 'whole'), note: reason };
  }
}

/**
 * Asks for as much as the whole disk holds, which cannot fit beside the vault, so the write runs
 * until no room is left.
 */
function fill(path: string): void {
  try {
    writeFileSync(path, new Uint8Array(SIZE));
  } catch {
    // It is full now.
  }
}
