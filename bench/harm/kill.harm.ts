/*
 * Lets a child process import files into a copy of a prepared vault, kills it at a later moment
 * each time and checks what is left. The child prints an id once a document is in: those documents
 * must open afterwards, the earlier ones must be unchanged, and no file may be left without a
 * document. Each kill gets a fresh copy, so no damage carries over.
 */
import { spawn } from 'node:child_process';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { HarmResult } from './harm-result.ts';
import { HarmedVault, openHarmed, PASSWORD, prepareVault, withCopy } from './harmed-vault.ts';

const KILLS = 30;
const NEW_FILES = 200;

/** Kills a process that imports one file after the other, and looks for what it had said to be in the vault. */
export async function run(): Promise<HarmResult[]> {
  console.warn = () => {};
  const { folder, contents } = await prepareVault();
  // Lies within the vault's folder, so that every copy brings the new files along.
  const files = join(folder, 'new');
  mkdirSync(files);
  for (let file = 0; file < NEW_FILES; file++)
    writeFileSync(join(files, `${file}.txt`), `New paper ${file}. `.repeat(5000));
  try {
    let [unharmed, confirmed, leftBehind] = [0, 0, 0];
    for (let kill = 0; kill < KILLS; kill++)
      await withCopy(folder, async (copy) => {
        // From 5 ms after the child's first output up to 5 + 17 * 29 = 498 ms.
        const ids = await importUntilKilled(copy, 5 + 17 * kill);
        confirmed += ids.length;
        const { state } = await openHarmed(copy, contents);
        // Opens the vault once more, now with recover, so the orphans are those that the recovery
        // has left.
        const { missing, files: orphans } = await lookFor(ids, copy);
        leftBehind += orphans;
        if (state === 'whole' && missing === 0 && orphans === 0) unharmed++;
      });
    const note = `${confirmed} new documents were confirmed before; files that no document has: ${leftBehind}`;
    return [{ harm: 'killed while importing', times: KILLS, unharmed, note }];
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

/** The documents that the process had said to be imported. */
async function importUntilKilled(folder: string, afterMs: number): Promise<string[]> {
  const program = join(import.meta.dirname, 'importing-process.js');
  const child = spawn(process.execPath, [program, folder], { stdio: ['ignore', 'pipe', 'ignore'] });
  const ended = new Promise((resolve) => child.once('close', resolve));
  let output = '';
  const started = new Promise<void>((resolve) =>
    child.stdout.on('data', (text) => {
      output += text;
      resolve();
    }),
  );
  await Promise.race([started, ended]);
  await wait(afterMs);
  child.kill('SIGKILL');
  await ended;
  // The first line says only that the vault is open, and what follows the last line break may be
  // an id cut short: the lines open, A, B and an unfinished 12 give A and B.
  return output.split('\n').slice(1, -1);
}

async function lookFor(
  ids: readonly string[],
  folder: string,
): Promise<{ readonly missing: number; readonly files: number }> {
  const vault = new HarmedVault(folder);
  try {
    await vault.auth.unlock(PASSWORD);
    await vault.recover();
    const documents = await vault.contents();
    // An id without a document gives undefined, which is not false, and so counts as missing too.
    const isWhole = (id: string) => documents.get(id)?.includes('does not open') === false;
    return {
      missing: ids.filter((id) => !isWhole(id)).length,
      files: vault.files().length - documents.size,
    };
  } finally {
    vault.close();
  }
}
