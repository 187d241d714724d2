import { spawn } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildSync } from 'esbuild';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { BackedUpVault } from '../testing/backed-up-vault.ts';
import { recoverInterruptedRestore } from './interrupted-restore.ts';
import { canUndoRestoreWhileLocked } from './safety-snapshots.ts';

/** Where the program finds its packages and the built workers. */
const PROGRAM = join(import.meta.dirname, '../../../.cache/tests/killed-restore.mjs');
const AT_ONCE = 6;
const OLD = ['kept', 'new'];
const BACKED_UP = ['kept', 'old'];

let folder: string;
let backup: string;
beforeAll(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  folder = mkdtempSync(join(tmpdir(), 'killed-restore-'));
  buildSync({
    entryPoints: [join(import.meta.dirname, '../testing/killed-restore.ts')],
    outfile: PROGRAM,
    bundle: true,
    platform: 'node',
    format: 'esm',
    external: ['better-sqlite3-multiple-ciphers', '@node-rs/argon2'],
  });
  const vault = new BackedUpVault(join(folder, 'before'));
  await vault.add('kept', 'old');
  backup = (await vault.backups.createBackup(join(folder, 'drive'))).backupPath;
  const old = vault.store.listDocuments().find(({ originalName }) => originalName === 'old.txt');
  vault.service.deleteDocument(old?.id ?? '');
  await vault.add('new');
  vault.close();
});
afterAll(() => rmSync(folder, { recursive: true }));

/** Runs a restore in a copy of the vault until its step, and says whether it got to its end. */
async function runUntil(home: string, source: string, step: number): Promise<boolean> {
  const child = spawn(process.execPath, [PROGRAM, home, source, String(step)], { stdio: 'ignore' });
  return new Promise((resolve) =>
    child.once('exit', (code, signal) => {
      expect(signal ?? code).toBe(signal ? 'SIGKILL' : 0);
      resolve(signal === null);
    }),
  );
}

/** What the next start finds. Every document must open. */
async function startAgain(home: string) {
  const root = join(home, 'korvano');
  recoverInterruptedRestore(root);
  const opensWithoutPassword = canUndoRestoreWhileLocked(root);
  const vault = new BackedUpVault(home);
  const documents = await vault.documents();
  const count = vault.store.listDocuments().length;
  const snapshots = vault.backups.listSafetySnapshots().length;
  vault.close();
  expect(documents).toHaveLength(count);
  return { documents, snapshots, opensWithoutPassword };
}

/** Tells how often nothing had changed, and what was found from then on. */
async function killAtEachStep(before: string, source: string, changed: readonly string[]) {
  const found: Awaited<ReturnType<typeof startAgain>>[] = [];
  for (let first = 0, isFinished = false; !isFinished; first += AT_ONCE) {
    const steps = Array.from({ length: AT_ONCE }, (_, index) => first + index);
    const runs = steps.map(async (step) => {
      const home = join(folder, `run-${step}`);
      cpSync(join(folder, before), home, { recursive: true, preserveTimestamps: true });
      isFinished = (await runUntil(home, source, step)) || isFinished;
      const outcome = await startAgain(home);
      expect(readdirSync(home).filter((name) => /staging|rollback/.test(name))).toEqual([]);
      rmSync(home, { recursive: true });
      return outcome;
    });
    found.push(...(await Promise.all(runs)));
  }
  const changedAt = found.findIndex(({ documents }) => documents.join() === changed.join());
  expect(changedAt).toBeGreaterThan(5);
  return [found.slice(0, changedAt), found.slice(changedAt)] as const;
}

test('killed at any step of a restore, the old vault is there or the new one, and the old one is kept', async () => {
  const [before, after] = await killAtEachStep('before', backup, BACKED_UP);
  expect(before).toEqual(before.map(() => ({ documents: OLD, snapshots: 0, opensWithoutPassword: false })));
  // Whoever no longer knows the password of the backup gets theirs back.
  expect(after).toEqual(
    after.map(() => ({ documents: BACKED_UP, snapshots: 1, opensWithoutPassword: true })),
  );
}, 600_000);

test('killed at any step of an undo, nobody is offered the same undo again over later work', async () => {
  cpSync(join(folder, 'before'), join(folder, 'restored'), { recursive: true });
  await runUntil(join(folder, 'restored'), backup, Number.POSITIVE_INFINITY);
  const [before, after] = await killAtEachStep('restored', 'undo', OLD);
  expect(before).toEqual(before.map(() => expect.objectContaining({ documents: BACKED_UP, snapshots: 1 })));
  expect(after).toEqual(after.map(() => expect.objectContaining({ documents: OLD, snapshots: 0 })));
}, 600_000);
