import {
  copyFileSync,
  createReadStream,
  createWriteStream,
  existsSync,
  linkSync,
  lstatSync,
  mkdirSync,
  opendirSync,
  openSync,
  readdirSync,
  statSync,
} from 'node:fs';
import { readdir } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { copyDatabaseFile, copyHeldDatabaseFile } from '../../store/db/copy-database-file.ts';
import type { DatabaseFileHold } from '../../store/document-store/vault-file.ts';
import { AuthRecordFile } from '../auth/auth-record-file.ts';
import { isUnfinishedBody } from '../document-bodies/body-files.ts';
import { AUTH_RECORD, BODY_FOLDERS, DATABASE, DATABASE_LOG, SETTINGS_FILES } from './vault-contents.ts';

export type BodyFolder = (typeof BODY_FOLDERS)[number];

/** The vault at one moment: small files and the database as they were, and which bodies there were. */
export interface Inventory {
  /** Holds what can change, under its own paths. */
  readonly frozenFolder: string;
  /** What lies in each folder but what is still being written; without an entry for a folder that does not exist. */
  readonly bodies: Partial<Record<BodyFolder, readonly string[]>>;
}

/** What lay in a folder when a thread read it, and when that had last changed. */
interface ReadFolder {
  readonly names: readonly string[];
  readonly changedAt: bigint;
}

export type ReadFolders = Partial<Record<BodyFolder, ReadFolder>>;

/** A folder that has changed so lately may change again without getting another time. */
const COARSEST_TIME_MS = 2_000;
const COPIED_AT_ONCE = 2 ** 20;

/**
 * Reads the folders of bodies ahead of `takeInventory`, and holds nobody up however many there are. Leaves out those that
 * are being changed.
 */
export async function readBodyFolders(root: string): Promise<ReadFolders> {
  const read: ReadFolders = {};
  for (const folder of BODY_FOLDERS) {
    const path = join(root, folder);
    const changedAt = changeTimeOf(path);
    if (changedAt === undefined || Date.now() - Number(changedAt / 1_000_000n) < COARSEST_TIME_MS) continue;
    read[folder] = { names: await readdir(path), changedAt };
  }
  return read;
}

const changeTimeOf = (path: string) => statSync(path, { bigint: true, throwIfNoEntry: false })?.mtimeNs;

/**
 * Takes the vault's inventory in one go, in which nothing else runs: every body that the database names is in the list,
 * or was gone before. Only of a database that is held the log, and the file where it takes no second name, are copied
 * afterwards, which the promise waits for; it is to be held until the frozen one has been read.
 */
export async function takeInventory(
  root: string,
  frozenFolder: string,
  hold: DatabaseFileHold | null,
  readAhead: ReadFolders = {},
  platform: NodeJS.Platform = process.platform,
): Promise<Inventory> {
  mkdirSync(dirname(join(frozenFolder, DATABASE)), { recursive: true, mode: 0o700 });
  const freeze = (path: string) => {
    if (existsSync(join(root, path))) copyFileSync(join(root, path), join(frozenFolder, path));
  };
  mendAuthRecord(join(root, AUTH_RECORD));
  for (const path of [AUTH_RECORD, ...SETTINGS_FILES]) freeze(path);
  const [database, frozenDatabase] = [join(root, DATABASE), join(frozenFolder, DATABASE)];
  if (!hold)
    for (const path of [DATABASE, DATABASE_LOG])
      if (existsSync(join(root, path))) copyDatabaseFile(join(root, path), join(frozenFolder, path));

  const bodies: Inventory['bodies'] = {};
  for (const folder of BODY_FOLDERS) {
    const path = join(root, folder);
    const changedAt = changeTimeOf(path);
    if (changedAt === undefined) continue;
    const ahead = readAhead[folder];
    const names = ahead?.changedAt === changedAt ? ahead.names : namesIn(path);
    bodies[folder] = names.filter((name) => !isUnfinishedBody(name));
  }

  if (!hold) return { frozenFolder, bodies };
  const { logBytes } = hold;
  // A second name takes no time, however large the database is. Some drives know none, and Windows removes none of a file
  // that the database library has open, by whichever it was opened.
  const isLinked = platform !== 'win32' && getsSecondName(database, frozenDatabase);
  if (logBytes > 0) await copyBeginning(join(root, DATABASE_LOG), join(frozenFolder, DATABASE_LOG), logBytes);
  if (!isLinked) await copyHeldDatabaseFile(database, frozenDatabase);
  return { frozenFolder, bodies };
}

/**
 * A log keeps the length that it once had to have, which may be a hundred times what it holds. While the database is held,
 * others only add to its end.
 */
async function copyBeginning(from: string, to: string, bytes: number): Promise<void> {
  // Opened before anybody else has a turn, who may close the database: the hold tells of that when it is released.
  const fd = openSync(from, 'r');
  await pipeline(
    createReadStream('', { fd, start: 0, end: bytes - 1, highWaterMark: COPIED_AT_ONCE }),
    createWriteStream(to, { mode: 0o600 }),
  );
}

/** As `readdirSync` gives them, but in no order: for a large folder, to sort them takes longer than to read them. */
function namesIn(path: string): string[] {
  const folder = opendirSync(path, { bufferSize: 10_000 });
  try {
    const names: string[] = [];
    for (let entry = folder.readSync(); entry; entry = folder.readSync()) names.push(entry.name);
    return names;
  } finally {
    folder.closeSync();
  }
}

function getsSecondName(path: string, secondPath: string): boolean {
  try {
    linkSync(path, secondPath);
    return true;
  } catch {
    return false;
  }
}

/** A damaged record is replaced by its sound copy when it is read: a backup without a sound one opens for nobody. */
function mendAuthRecord(path: string): void {
  try {
    new AuthRecordFile(path).read();
  } catch {
    // It is saved as it is: there may be somebody who can still read it.
  }
}

/** The inventory with the files of every folder that lies among the bodies. None of ours does, and nobody changes such. */
export function withNestedBodies(root: string, inventory: Inventory): Inventory {
  const bodies: Inventory['bodies'] = {};
  for (const folder of BODY_FOLDERS) {
    const names = inventory.bodies[folder];
    if (names) bodies[folder] = names.flatMap((name) => filesAt(join(root, folder), name));
  }
  return { ...inventory, bodies };
}

function filesAt(folder: string, path: string): string[] {
  if (!lstatSync(join(folder, path), { throwIfNoEntry: false })?.isDirectory()) return [path];
  return readdirSync(join(folder, path))
    .filter((name) => !isUnfinishedBody(name))
    .flatMap((name) => filesAt(folder, `${path}/${name}`));
}
