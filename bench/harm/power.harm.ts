import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { BusyApplication } from './busy-application.ts';
import { findLost } from './find-missing-files.ts';
import type { HarmResult } from './harm-result.ts';

const ROUNDS = 20;
const LONGEST_WORK_MS = 12_000;
const SIZE = '2G';
const HARM = 'the power cut while everything runs at once';

/**
 * Cuts the power of a disk on which the application imports, reads, searches, syncs with a phone and backs up. Whatever nobody has
 * waited for is gone then, and the next start has to have everything that was confirmed before.
 */
export async function run(rounds = ROUNDS): Promise<HarmResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-power-'));
  const disk = new Disk(folder);
  try {
    disk.make();
  } catch {
    rmSync(folder, { recursive: true });
    return [{ harm: HARM, times: 0, unharmed: 0, note: 'only root can try this' }];
  }
  const busy = new BusyApplication(disk.place);
  const problems: string[] = [];
  let unharmed = 0;
  try {
    await busy.start();
    await busy.createVault();
    for (let round = 1; round <= rounds; round += 1) {
      await busy.workUntilKilled(Math.random() * LONGEST_WORK_MS, (pid) => disk.cutPower(pid));
      await disk.comeBack();
      const lost = await findLost(busy, round);
      if (lost.length === 0) unharmed += 1;
      else problems.push(`round ${round}: ${lost.length} things, such as ${lost[0]}`);
    }
    await busy.quit();
  } finally {
    await busy.kill();
    disk.remove();
  }
  const note = [`${busy.papers.length} papers were confirmed`, ...problems].join('; ');
  return [{ harm: HARM, times: rounds, unharmed, note }];
}

/** A file system in a file, which holds what the disk was made to write, and not what the system still has in memory. */
class Disk {
  readonly place: string;
  readonly #folder: string;
  readonly #image: string;
  readonly #asWritten: string;

  constructor(folder: string) {
    this.#folder = folder;
    this.place = join(folder, 'disk');
    this.#image = join(folder, 'image');
    this.#asWritten = join(folder, 'as-written');
  }

  make(): void {
    mkdirSync(this.place);
    execFileSync('truncate', ['--size', SIZE, this.#image]);
    execFileSync('mkfs.ext4', ['-q', this.#image], { stdio: 'ignore' });
    this.#mount();
  }

  /** The process and all that it has started stand still at once, so that the image doesn't change while it is copied, and end. */
  async cutPower(pid: number): Promise<void> {
    const all = stopWithChildren(pid);
    await wait(100);
    execFileSync('cp', ['--sparse=always', this.#image, this.#asWritten]);
    for (const each of all) signal(each, 'SIGKILL');
  }

  async comeBack(): Promise<void> {
    await this.#unmount();
    renameSync(this.#asWritten, this.#image);
    this.#mount();
  }

  remove(): void {
    execFileSync('umount', ['--lazy', this.place]);
    rmSync(this.#folder, { recursive: true, force: true });
  }

  /** The system writes nothing by itself for ten minutes. */
  #mount(): void {
    execFileSync('mount', ['-o', 'loop,commit=600,noauto_da_alloc', this.#image, this.place], {
      stdio: 'ignore',
    });
  }

  /** The system needs a moment to let go of what was open. */
  async #unmount(): Promise<void> {
    for (let attempt = 1; ; attempt += 1)
      try {
        return void execFileSync('umount', [this.place], { stdio: 'ignore' });
      } catch (error) {
        if (attempt === 100) throw error;
        await wait(100);
      }
  }
}

function stopWithChildren(pid: number): number[] {
  if (!signal(pid, 'SIGSTOP')) return [];
  const children = readFileSync(`/proc/${pid}/task/${pid}/children`, 'utf8').split(' ').filter(Boolean);
  return [pid, ...children.map(Number).flatMap(stopWithChildren)];
}

/** False for a process that has just ended by itself. */
function signal(pid: number, name: NodeJS.Signals): boolean {
  try {
    return process.kill(pid, name);
  } catch {
    return false;
  }
}
