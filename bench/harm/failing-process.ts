import { randomUUID } from 'node:crypto';
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { digestOf } from './busy-application.ts';
import type { Deed } from './failing.harm.ts';
import { HarmedVault, PASSWORD } from './harmed-vault.ts';

// Uses the vault in the folder on a disk that fails at times, until it is killed, and says what it was told to be done.

const [folder = '', files = '', drive = ''] = process.argv.slice(2);
const PAPERS_BETWEEN_LOCKS = 3;
const NOTES_BETWEEN_LOCKS = 20;
/** How likely each of these is between two locks. */
const CHECK = 0.2;
const BACKUP = 0.3;
const QUIT = 0.3;

const say = (deed: Deed) => process.stdout.write(`${JSON.stringify(deed)}\n`);

/** What the disk refuses is told, and nobody's loss. */
async function attempt(deed: () => unknown): Promise<boolean> {
  try {
    await deed();
    return true;
  } catch {
    return false;
  }
}

async function unlock(vault: HarmedVault): Promise<boolean> {
  const isOpen = await attempt(() => vault.auth.unlock(PASSWORD));
  say({ type: isOpen ? 'unlocked' : 'refused' });
  if (Math.random() < CHECK) await attempt(() => vault.repair());
  // What runs by itself asks the vault also when it did not open.
  await attempt(() => vault.store.listDocuments());
  return isOpen;
}

async function savePaper(vault: HarmedVault): Promise<void> {
  const path = join(files, `${randomUUID()}.txt`);
  const content = `Library card ${randomUUID()}\n`.repeat(50);
  writeFileSync(path, content);
  const { imported } = await vault.service.importService.importFiles([path]);
  for (const { id } of imported) say({ type: 'paper', id, digest: digestOf(Buffer.from(content)) });
}

function writeNote({ store }: HarmedVault): void {
  const papers = store.listDocuments();
  const id = papers[Math.floor(Math.random() * papers.length)]?.id;
  if (!id) return;
  const note = `A note ${randomUUID()}`;
  say({ type: 'noting', id, note });
  store.saveDocumentUserNote(id, note);
  say({ type: 'noted', id, note });
}

async function backUp(vault: HarmedVault): Promise<void> {
  say({ type: 'backing-up' });
  const { backupPath } = await vault.backups.createBackup(drive);
  say({ type: 'backup', path: backupPath });
}

for (;;) {
  const vault = new HarmedVault(folder);
  do {
    if (!(await unlock(vault))) continue;
    for (let paper = 0; paper < PAPERS_BETWEEN_LOCKS; paper += 1) await attempt(() => savePaper(vault));
    for (let note = 0; note < NOTES_BETWEEN_LOCKS; note += 1) await attempt(() => writeNote(vault));
    if (Math.random() < BACKUP) await attempt(() => backUp(vault));
    vault.auth.lock();
  } while (Math.random() > QUIT);
  await attempt(() => vault.close());
}
