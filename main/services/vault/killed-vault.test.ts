import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { cpSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildSync } from 'esbuild';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { vaultIdFor } from '../../store/vault-identity.ts';
import { decryptDocument } from '../document-bodies/document-crypto.ts';
import { VaultOnDisk } from '../testing/vault-on-disk.ts';

/** Where the program finds its packages and the built threads. */
const PROGRAM = join(import.meta.dirname, '../../../.cache/tests/killed-vault.mjs');
const AT_ONCE = 8;

let folder: string;
let newFile: string;
beforeAll(async () => {
  folder = mkdtempSync(join(tmpdir(), 'killed-vault-'));
  newFile = join(folder, 'new.txt');
  writeFileSync(newFile, 'new '.repeat(1_000_000));
  buildSync({
    entryPoints: [join(import.meta.dirname, '../testing/killed-vault.ts')],
    outfile: PROGRAM,
    bundle: true,
    platform: 'node',
    format: 'esm',
    external: ['better-sqlite3-multiple-ciphers', '@node-rs/argon2'],
  });
  await prepareVault(join(folder, 'vault'));
});
afterAll(() => rmSync(folder, { recursive: true }));

/** A live document and one in the trash, each with an earlier version. */
async function prepareVault(path: string): Promise<void> {
  const vault = new VaultOnDisk(path);
  const files = ['live', 'trashed', 'later'].map((name) => join(folder, `${name}.txt`));
  for (const file of files) writeFileSync(file, file);
  const [later = ''] = files.splice(2);
  const { imported } = await vault.service.importService.importFiles(files);
  for (const { id } of imported) await vault.service.replaceDocument(id, later);
  vault.service.deleteDocument(imported[1]?.id ?? '');
  await vault.recover();
  vault.close();
}

/** Runs the task in a copy of the vault until its step, and says whether it got to its end. */
async function runUntil(task: string, step: number): Promise<{ path: string; isFinished: boolean }> {
  const path = join(folder, `${task}-${step}`);
  cpSync(join(folder, 'vault'), path, { recursive: true });
  const child = spawn(process.execPath, [PROGRAM, path, task, String(step), newFile], { stdio: 'inherit' });
  const isFinished = await new Promise<boolean>((resolve) =>
    child.once('exit', (code, signal) => {
      expect(signal ?? code).toBe(signal ? 'SIGKILL' : 0);
      resolve(signal === null);
    }),
  );
  return { path, isFinished };
}

/** What the vault holds at the next start. Every document and version must open. */
async function inspect(path: string) {
  const vault = new VaultOnDisk(path);
  await vault.recover();
  const { vaultDir, versionsDir } = vault.paths;
  const expectWhole = (file: string, row: { sha256: string; iv: string; tag: string }, id: string) => {
    const content = decryptDocument(
      readFileSync(file),
      { ...row, id },
      vault.session.getVaultKeyOrThrow(),
      vaultIdFor(vault.store.db),
    );
    expect(createHash('sha256').update(content).digest('hex')).toBe(row.sha256);
  };
  const documents = [...vault.store.listDocuments(), ...vault.store.listAllTrash()];
  const versions = documents.flatMap(({ id }) => vault.store.listDocumentVersions(id));
  for (const document of documents)
    expectWhole(join(vaultDir, document.vaultFileName), document, document.id);
  for (const version of versions)
    expectWhole(join(versionsDir, version.blobFileName), version, version.documentId);
  const files = vault.files();
  vault.close();
  expect(files.filter((name) => !name.endsWith('.enc'))).toEqual([]);
  return { documents: documents.length, versions: versions.length, files: files.length };
}

const BEFORE = { documents: 2, versions: 2 };

test.each([
  ['import', { documents: 3, versions: 2 }],
  ['replace', { documents: 2, versions: 3 }],
  ['purge', { documents: 1, versions: 1 }],
])('killed at any step (%s), every document is whole or absent', async (task, after) => {
  const found: Awaited<ReturnType<typeof inspect>>[] = [];
  for (let first = 0, isFinished = false; !isFinished; first += AT_ONCE) {
    const steps = Array.from({ length: AT_ONCE }, (_, index) => first + index);
    for (const run of await Promise.all(steps.map((step) => runUntil(task, step)))) {
      found.push(await inspect(run.path));
      rmSync(run.path, { recursive: true });
      isFinished ||= run.isFinished;
    }
  }
  // First nothing is changed, then from one step on all of it.
  const changedAt = found.findIndex(({ documents, versions }) => documents + versions !== 4);
  expect(changedAt).toBeGreaterThan(5);
  expect(found).toMatchObject(found.map((_, step) => (step < changedAt ? BEFORE : after)));
  // No file stays that no row names.
  for (const { documents, versions, files } of found) expect(files).toBe(documents + versions);
});
