import { readdirSync } from 'node:fs';
import { mkdtemp } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import { endThread } from '../../../workers/ending-threads.ts';
import { workerPath } from '../../../workers/worker-path.ts';
import { removeQuietly } from '../../remove-quietly.ts';

/** The thread's, which overwrites the key. */
export interface SnapshotRequest {
  readonly source: string;
  readonly target: string;
  readonly key: Uint8Array;
}

const FOLDER_PREFIX = 'korvano-sync-';
const COPY_NAME = 'korvano.db';
const NEEDS_OPEN_VAULT = 'Mobile sync requires an unlocked, encrypted vault database.';

interface Source {
  readonly dbFile: string;
  /** A copy of the vault database's key, which the caller gives away; null while the vault is locked. */
  readonly databaseKey: () => Uint8Array | null;
}

/**
 * The copy of the database that a new phone takes over: encrypted with the vault's own database key, and without what is
 * no phone's business. It is made when a phone asks what there is to fetch, and exists only while the server runs.
 */
export class PhoneSnapshot {
  readonly #source: Source;
  readonly #temporaryFolder: string;
  #folder: string | null = null;
  #thread: Worker | null = null;
  /** Tells a copy that was only begun that the vault was locked meanwhile. */
  #removals = 0;
  #making: Promise<string> | null = null;

  constructor(source: Source, temporaryFolder = tmpdir()) {
    this.#source = source;
    this.#temporaryFolder = temporaryFolder;
  }

  /** Null before the first one is made. */
  get path(): string | null {
    return this.#folder && join(this.#folder, COPY_NAME);
  }

  /** A fresh copy in the place of the last one, which a phone that is reading it still reads to its end. */
  refresh(): Promise<string> {
    this.#making ??= this.#make().finally(() => {
      this.#making = null;
    });
    return this.#making;
  }

  remove(): void {
    this.#removals += 1;
    if (this.#thread) endThread(this.#thread);
    this.#thread = null;
    if (this.#folder) removeQuietly(this.#folder, 'mobile-sync');
    this.#folder = null;
  }

  /** What a killed application left behind. Another one, over another vault, may be at work in the same folder. */
  sweep(): void {
    for (const name of namesIn(this.#temporaryFolder))
      if (name.startsWith(FOLDER_PREFIX) && !isInUse(name))
        removeQuietly(join(this.#temporaryFolder, name), 'mobile-sync');
  }

  async #make(): Promise<string> {
    const key = this.#source.databaseKey();
    if (key?.length !== 32) throw new Error(NEEDS_OPEN_VAULT);
    const removals = this.#removals;
    let folder: string | null = null;
    try {
      folder = await mkdtemp(join(this.#temporaryFolder, `${FOLDER_PREFIX}${process.pid}-`));
      if (this.#removals !== removals) throw new Error(NEEDS_OPEN_VAULT);
      await this.#copy({ source: this.#source.dbFile, target: join(folder, COPY_NAME), key });
    } catch (error) {
      if (folder) removeQuietly(folder, 'mobile-sync');
      throw error;
    } finally {
      key.fill(0);
    }
    const former = this.#folder;
    this.#folder = folder;
    if (former) removeQuietly(former, 'mobile-sync');
    return join(folder, COPY_NAME);
  }

  #copy(request: SnapshotRequest): Promise<void> {
    return new Promise((resolve, reject) => {
      const thread = new Worker(workerPath('phone-snapshot-worker'), { workerData: request });
      this.#thread = thread;
      thread.once('message', (failure: string | null) => {
        // What it told before a lock may arrive after it.
        if (failure === null && this.#thread === thread) resolve();
        else reject(new Error(failure ?? NEEDS_OPEN_VAULT));
      });
      thread.once('error', reject);
      // Too late to change anything once it has told how it went.
      thread.once('exit', () => {
        if (this.#thread === thread) this.#thread = null;
        reject(new Error('The copy for phones was not finished.'));
      });
    });
  }
}

/** None for a folder that can't be listed: what lies there keeps no phone from its papers. */
function namesIn(folder: string): readonly string[] {
  try {
    return readdirSync(folder);
  } catch (error) {
    console.warn('[mobile-sync] old copies could not be looked for:', (error as Error).message);
    return [];
  }
}

function isInUse(folderName: string): boolean {
  const maker = Number(/^(\d+)-/.exec(folderName.slice(FOLDER_PREFIX.length))?.[1]);
  if (!maker || maker === process.pid) return false;
  try {
    return process.kill(maker, 0);
  } catch {
    return false;
  }
}
