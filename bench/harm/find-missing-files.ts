import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type BusyApplication, type ConfirmedPaper, digestOf } from './busy-application.ts';
import { HarmedVault, PASSWORD } from './harmed-vault.ts';

/** What the end of the application in that round has cost. It runs again afterwards. */
export async function findLost(busy: BusyApplication, round: number): Promise<readonly string[]> {
  const lost = await findMissingFiles(busy.dataFolder, busy.papers);
  await busy.start();
  await busy.unlock();
  lost.push(...(await busy.findMissing()));
  console.log(
    `  ${round}: ${busy.papers.length} papers${lost.map((what) => `\n    lost: ${what}`).join('')}`,
  );
  return lost;
}

/** Opens a copy of what the application's end has left, and reads every paper to its last byte. */
async function findMissingFiles(dataFolder: string, papers: readonly ConfirmedPaper[]): Promise<string[]> {
  const copy = mkdtempSync(join(tmpdir(), 'korvano-killed-'));
  cpSync(join(dataFolder, 'korvano'), join(copy, 'korvano'), { recursive: true });
  const vault = new HarmedVault(copy);
  try {
    await vault.auth.unlock(PASSWORD);
    const missing: string[] = [];
    for (const { id, digest, note } of papers) {
      const found = await vault.service.loadPlaintextForProcessing(id).then(
        ({ plaintext }) => digestOf(plaintext),
        (error: Error) => error.message,
      );
      if (found !== digest) missing.push(`the file of ${id} (${found})`);
      if (note && vault.store.getDocumentUserNote(id).noteText !== note) missing.push(`the note on ${id}`);
    }
    return missing;
  } finally {
    vault.close();
    rmSync(copy, { recursive: true, force: true });
  }
}
