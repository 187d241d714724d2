/*
 * Builds a shared library from C, preloads it into a child process that uses a vault, kills that
 * child repeatedly, and checks the vault from this process, which runs without the library. The
 * child reports each deed as a line of JSON, and FailingUse turns these lines into a record of
 * what the vault must hold. A round lets a new vault fill on a sound disk, then alternates checks
 * with spells of killing, and ends by restoring its backups into fresh folders. The record
 * outlives the children, so each check covers all runs of the round so far.
 */
import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { setTimeout as wait } from 'node:timers/promises';
import { digestOf } from './busy-application.ts';
import type { HarmResult } from './harm-result.ts';
import { HarmedVault, PASSWORD } from './harmed-vault.ts';

const ROUNDS = 30;
/** In between the disk is sound for once. */
const SPELLS = 3;
/**
 * For each spell, so a round without an early loss starts 1 + 3 * 3 = 10 children.
 */
const KILLS = 3;
const LONGEST_WORK_MS = 4_000;
/** At first the disk is sound, so that there is something to lose. */
const SOUND_MS = 2_000;
/** 1.5 in 100. */
const ONE_CALL_IN = 67;
const NEVER = 0;

/**
 * What the child prints, one JSON object a line. A note is announced before it is written and
 * confirmed after, as a kill or a failed call in between leaves open whether the vault has it.
 */
export type Deed =
  | { readonly type: 'unlocked' | 'refused' | 'backing-up' }
  | { readonly type: 'paper'; readonly id: string; readonly digest: string }
  | { readonly type: 'noting' | 'noted'; readonly id: string; readonly note: string }
  | { readonly type: 'backup'; readonly path: string };

interface SavedPaper {
  /**
   * Missing when a note names a paper whose import was never confirmed, for instance because the
   * kill came before its line. Only the note is checked then.
   */
  readonly digest?: string;
  /** The one that was said to be saved, and later ones that were refused: a failed disk may have them all the same. */
  readonly notes: readonly string[];
}

type Counts = FailingUse['counts'];
type Saved = ReadonlyMap<string, SavedPaper>;

/**
 * Saves, locks, unlocks, backs up and is killed on a disk of which 1.5 in 100 calls fail. Afterwards, on a sound one, every vault
 * has to hold whatever was said to be saved, and every backup what had been saved before it began.
 */
export async function run(rounds = ROUNDS): Promise<HarmResult[]> {
  console.warn = () => {};
  const folder = mkdtempSync(join(tmpdir(), 'korvano-failing-'));
  const library = join(folder, 'failing-disk.so');
  const harm = 'killed on a disk that fails at times';
  try {
    execFileSync('cc', ['-O2', '-shared', '-fPIC', '-o', library, 'bench/harm/failing-disk.c', '-ldl'], {
      stdio: 'ignore',
    });
  } catch {
    // The finally below belongs to a later try, so the folder has to go here.
    rmSync(folder, { recursive: true });
    return [{ harm, times: 0, unharmed: 0, note: 'only Linux with a C compiler can try this' }];
  }
  try {
    const totals = { papers: 0, notes: 0, unlocked: 0, refused: 0, backups: 0 };
    const problems: string[] = [];
    let unharmed = 0;
    for (let round = 1; round <= rounds; round += 1) {
      const use = new FailingUse(join(folder, String(round)), library);
      await use.begin();
      await use.workUntilKilled(SOUND_MS, NEVER);
      const lost: string[] = [];
      // A loss ends the spells early, though the kills of the spell that found it still run.
      for (let spell = 0; spell < SPELLS && lost.length === 0; spell += 1) {
        // A log that has grown long hardly ever comes whole from such a disk: then nothing is saved any more.
        lost.push(...(await use.findLost()));
        for (let kill = 0; kill < KILLS; kill += 1)
          await use.workUntilKilled(Math.random() * LONGEST_WORK_MS, ONE_CALL_IN);
      }
      lost.push(...(await use.findLost()), ...(await use.findLostOfBackups()));
      for (const name of Object.keys(totals) as (keyof typeof totals)[]) totals[name] += use.counts[name];
      if (lost.length === 0) unharmed += 1;
      else problems.push(`round ${round}: ${lost.length} things, such as ${lost[0]}`);
      console.log(`  ${round}: ${tell(use.counts)}${lost.map((what) => `\n    lost: ${what}`).join('')}`);
      rmSync(join(folder, String(round)), { recursive: true });
    }
    return [{ harm, times: rounds, unharmed, note: [tell(totals), ...problems].join('; ') }];
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

const tell = ({ papers, notes, unlocked, refused, backups }: Counts): string =>
  `${papers} papers, ${notes} notes and ${backups} backups, ${unlocked} unlocks, ${refused} refused`;

/** One vault, with all that was ever confirmed of it. */
class FailingUse {
  readonly counts = { papers: 0, notes: 0, unlocked: 0, refused: 0, backups: 0 };
  readonly #folder: string;
  readonly #library: string;
  readonly #saved = new Map<string, SavedPaper>();
  readonly #backups: { readonly path: string; readonly holds: Saved }[] = [];

  constructor(folder: string, library: string) {
    this.#folder = folder;
    this.#library = library;
    for (const name of ['', 'vault', 'files', 'drive']) mkdirSync(join(folder, name));
  }

  async begin(): Promise<void> {
    const vault = new HarmedVault(join(this.#folder, 'vault'));
    await vault.auth.setupMasterPassword(PASSWORD);
    vault.close();
  }

  async workUntilKilled(afterMs: number, oneCallIn: number): Promise<void> {
    const program = join(import.meta.dirname, 'failing-process.js');
    const folders = ['vault', 'files', 'drive'].map((name) => join(this.#folder, name));
    // The child reads the three folders by position. Just the vault's is passed as FAILING_DISK,
    // not the papers' sources or the backups' drive.
    const child = spawn(process.execPath, [program, ...folders], {
      env: {
        ...process.env,
        LD_PRELOAD: this.#library,
        FAILING_DISK: folders[0],
        FAILING_ONE_IN: String(oneCallIn),
      },
      stdio: ['ignore', 'pipe', 'ignore'],
    });
    const ended = once(child, 'close');
    let saved: Saved = new Map();
    const lines = createInterface(child.stdout).on('line', (line) => {
      const deed = JSON.parse(line) as Deed;
      // The record as it is when the backup begins, so notes confirmed later are not expected of
      // it. Copying the map is enough, as #note replaces entries and leaves the old objects
      // unchanged.
      if (deed.type === 'backing-up') saved = new Map(this.#saved);
      else this.#note(deed, saved);
    });
    // The time runs from the first report, so that starting up is not counted. Both races also end
    // with the child, since one that dies early would otherwise leave this waiting for a line.
    await Promise.race([once(lines, 'line'), ended]);
    await Promise.race([wait(afterMs), ended]);
    child.kill('SIGKILL');
    await ended;
  }

  /** What the vault lacks once the disk is sound. */
  findLost(): Promise<string[]> {
    return findMissing(join(this.#folder, 'vault'), this.#saved);
  }

  async findLostOfBackups(): Promise<string[]> {
    const lost: string[] = [];
    for (const [index, { path, holds }] of this.#backups.entries()) {
      const folder = join(this.#folder, `restored-${index}`);
      mkdirSync(folder);
      // A backup that cannot be restored counts as one loss with the error's message, and the
      // others are still tried.
      const missing = await restoreInto(folder, path).then(
        () => findMissing(folder, holds),
        (error: Error) => [error.message],
      );
      lost.push(...missing.map((what) => `of a backup ${what}`));
    }
    return lost;
  }

  /**
   * Keeps the notes that a paper may have. Confirmed A gives [A]; announcing B gives [A, B], and
   * both are accepted if the child is killed there. Should B be refused and C announced, it is [A,
   * B, C]; confirming C leaves [C], since nothing older may come back.
   */
  #note(deed: Deed, savedBefore: Saved): void {
    if (deed.type === 'unlocked' || deed.type === 'refused') this.counts[deed.type] += 1;
    if (deed.type === 'paper') {
      this.#saved.set(deed.id, { digest: deed.digest, notes: [''] });
      this.counts.papers += 1;
    }
    if (deed.type === 'noting' || deed.type === 'noted') {
      const paper = this.#saved.get(deed.id);
      const earlier = deed.type === 'noting' ? (paper?.notes ?? ['']) : [];
      this.#saved.set(deed.id, { ...paper, notes: [...earlier, deed.note] });
      if (deed.type === 'noted') this.counts.notes += 1;
    }
    if (deed.type === 'backup') {
      this.#backups.push({ path: deed.path, holds: savedBefore });
      this.counts.backups += 1;
    }
  }
}

async function restoreInto(folder: string, backup: string): Promise<void> {
  const vault = new HarmedVault(folder);
  await vault.restore(backup, { unproven: true });
}

/**
 * A paper counts once at most: its note is looked at only if its content matched or no digest is
 * known. Should the unlock or the reading of a note throw, the whole vault counts as a single
 * loss.
 */
async function findMissing(folder: string, saved: Saved): Promise<string[]> {
  const vault = new HarmedVault(folder);
  try {
    await vault.auth.unlock(PASSWORD);
    const missing: string[] = [];
    for (const [id, { digest, notes }] of saved) {
      const found = await vault.service.loadPlaintextForProcessing(id).then(
        ({ plaintext }) => digestOf(plaintext),
        (error: Error) => error.message,
      );
      if (digest && found !== digest) missing.push(`the paper ${id} (${found})`);
      else if (!notes.includes(vault.store.getDocumentUserNote(id).noteText))
        missing.push(`the note on ${id}`);
    }
    return missing;
  } catch (error) {
    return [`everything (${(error as Error).message})`];
  } finally {
    vault.close();
  }
}
