/*
 * Exercises the vault service on files in a temporary folder, with a new folder and vault for each
 * test. Most tests import small text files, then replace, restore, trash or purge them, and
 * compare what the vault reads back with the rows in the store and the files left on disk.
 * Failures are brought about by spies on the store, by removing files, by locking the session or
 * by writing values straight into the database.
 */
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { PIPELINE_STAGE_ORDER } from '@korvano/shared/documents/processing-progress.ts';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { VaultOnDisk } from '../testing/vault-on-disk.ts';
import { normalizeExtension, safePlaintextExtension } from './extensions.ts';

let folder: string;
let vault: VaultOnDisk;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'vault-service-'));
  vault = new VaultOnDisk(folder);
});
// The vault is closed before its folder goes. Spies are undone here too, because one on `console`
// would otherwise last into the next test.
afterEach(() => {
  vault.close();
  rmSync(folder, { recursive: true });
  vi.restoreAllMocks();
});

/**
 * The content is the name unless told otherwise, so files with different names differ in their
 * bytes, and a test can tell from the text alone which file it reads.
 */
function file(name: string, content = name): string {
  const path = join(folder, name);
  writeFileSync(path, content);
  return path;
}
/**
 * An import that yields nothing gives an empty id instead of failing here; the test then fails at
 * its first use of the document.
 */
async function importText(name: string, content = name): Promise<string> {
  const { imported } = await vault.service.importService.importFiles([file(name, content)]);
  return imported[0]?.id ?? '';
}
const versionsOf = (id: string) => vault.store.listDocumentVersions(id);
const stagingRoot = () => join(vault.paths.dataRoot, '.purge-staging');
const auditEvents = () => vault.store.listAuditLog().map(({ eventType }) => eventType);

test('a replaced file stays as a version, and any version can come back', async () => {
  const id = await importText('Lease.txt', 'first');
  vault.store.approveDocument(id, { docType: 'Legal' });
  const { current, createdVersion } = await vault.service.replaceDocument(id, file('photo.MD', 'second'));

  expect(current).toMatchObject({
    originalName: 'Lease.md',
    extension: '.md',
    status: 'queued',
    docType: 'Other',
  });
  // The replacement gets a suffix of eight hex digits, whereas an imported body is named by the id
  // alone. Old and new body can thus exist side by side.
  expect(current.vaultFileName).toMatch(new RegExp(`^${id}-[0-9a-f]{8}\\.md\\.enc$`));
  expect(createdVersion).toMatchObject({
    versionNumber: 1,
    createdReason: 'replacement',
    metadataSnapshot: { originalName: 'Lease.txt', docType: 'Legal', serializerVersion: 1 },
  });
  expect(vault.queued.at(-1)).toEqual({ documentId: id, extension: '.md', supersede: true });
  expect(await vault.read(id)).toBe('second');

  // This makes version 2 of the text 'second'. The restore below first saves the same text again
  // as version 3, which is the `createdVersion` that it returns.
  vault.service.captureDocumentVersion(id, { createdReason: 'before_rerun' });
  const restored = vault.service.restoreDocumentVersion(id, createdVersion.id);
  expect(await vault.read(id)).toBe('first');
  expect(restored.current).toMatchObject({ originalName: 'Lease.txt', sourcePath: 'Lease.txt' });
  expect(versionsOf(id).map(({ versionNumber, createdReason }) => [versionNumber, createdReason])).toEqual([
    [3, 'before_restore'],
    [2, 'before_rerun'],
    [1, 'replacement'],
  ]);
  expect(auditEvents()).toContain('document_version_restored');

  vault.service.restoreDocumentVersion(id, restored.createdVersion.id);
  expect(await vault.read(id)).toBe('second');
  // Versions 2 and 3 both stand for 'second', which is also the current text again. Deleting them
  // must not take away the body in use, and must leave no other file behind.
  for (const version of versionsOf(id)) vault.service.deleteDocumentVersion(id, version.id);
  expect(await vault.read(id)).toBe('second');
  expect(vault.files()).toHaveLength(1);
});

// The table is built before `beforeEach` has run, so each way to mend is a function that reads
// `vault` only when it is called.
test.each([
  [
    'an earlier version',
    (id: string, versionId: string) => vault.service.restoreDocumentVersion(id, versionId),
  ],
  ['another file', (id: string) => vault.service.replaceDocument(id, file('again.txt', 'first'))],
])(
  '%s takes the place of a file that is missing, which opens should it turn up again',
  async (_what, mend) => {
    const id = await importText('Lease.txt', 'first');
    const { current, createdVersion } = await vault.service.replaceDocument(id, file('b.txt', 'second'));
    const path = join(vault.paths.vaultDir, current.vaultFileName);
    // The sealed bytes are kept so that the very same file can turn up again further down.
    const lost = readFileSync(path);
    rmSync(path);

    const { createdVersion: missing } = await mend(id, createdVersion.id);
    expect(await vault.read(id)).toBe('first');
    // 'first' became version 1 with the replacement, so the lost 'second' is recorded as version 2
    // although its body cannot be read.
    expect(missing).toMatchObject({ createdReason: 'file_missing', versionNumber: 2 });
    expect(() => vault.service.restoreDocumentVersion(id, missing.id)).toThrow(/missing/);
    // The body returns to the folder of current bodies, not to that of versions. `versionBodyPath`
    // finds it there because it tries the former place when the version's own is empty.
    writeFileSync(path, lost);
    vault.service.restoreDocumentVersion(id, missing.id);
    expect(await vault.read(id)).toBe('second');
    for (const version of versionsOf(id)) vault.service.deleteDocumentVersion(id, version.id);
    expect(vault.files()).toHaveLength(1);
  },
);

test('a version of an earlier build, which knew less of its document, is shown and comes back', async () => {
  const id = await importText('Lease.txt', 'first');
  const { createdVersion } = await vault.service.replaceDocument(id, file('b.txt'));
  const snapshot = JSON.stringify({
    originalName: 'Lease.txt',
    docType: 'Legal',
    amount: 900,
    expiryDate: null,
  });
  // No WHERE is needed, as the vault holds a single version. The snapshot has no
  // `serializerVersion`, unlike the ones that are written now.
  vault.store.db.run('UPDATE document_versions SET metadata_snapshot_json = ?', snapshot);
  // The number 900 comes back as text, the null date is left out, and the fields that the snapshot
  // lacks get defaults.
  expect(vault.service.getDocumentVersionDetails(id, createdVersion.id)).toEqual({
    values: { docType: 'Legal', amount: '900' },
    customMetadata: [],
    isConfirmed: false,
  });
  vault.service.restoreDocumentVersion(id, createdVersion.id);
  expect(await vault.read(id)).toBe('first');
});

test('a file that another document has replaces nothing until the person says so', async () => {
  const id = await importText('a.txt');
  await importText('b.txt');
  // The bytes are those of the second document, whose content is its own name. Only the file name
  // differs, so the match must come from the content.
  const copy = file('copy.txt', 'b.txt');
  await expect(vault.service.replaceDocument(id, copy, { refuseCopy: true })).rejects.toMatchObject({
    code: 'file_of_another_document',
    message: 'This file is already in your vault as b.txt.',
  });
  // The refusal leaves no trace: the text is unchanged, there is no version, and the vault has
  // just the two imported bodies.
  expect([await vault.read(id), versionsOf(id), vault.files().length]).toEqual(['a.txt', [], 2]);
  await vault.service.replaceDocument(id, copy);
  expect(await vault.read(id)).toBe('b.txt');
});

test('what cannot replace a file leaves it as it was', async () => {
  const id = await importText('a.txt');
  const good = file('b.txt');
  // The link leads to a file that would be accepted by itself, so its refusal is due to the link
  // alone.
  symlinkSync(good, join(folder, 'link.txt'));
  const replace = (path: string) => vault.service.replaceDocument(id, path);

  for (const path of ['', join(folder, 'none.txt'), join(folder, 'link.txt'), folder])
    await expect(replace(path)).rejects.toThrow('Replacement file not found.');
  await expect(replace(file('plain'))).rejects.toThrow(
    'This file has no ending that tells its kind. Korvano reads',
  );
  await expect(replace(file('empty.txt', ''))).rejects.toThrow(/empty/);
  await expect(vault.service.replaceDocument('none', good)).rejects.toThrow('Document not found.');

  // Fails the replacement at the moment it is stored. The count of files at the end shows that no
  // new body stays behind.
  const commit = vi.spyOn(vault.store, 'commitDocumentReplacement').mockImplementation(() => {
    throw new Error('disk full');
  });
  await expect(replace(good)).rejects.toThrow('disk full');
  commit.mockRestore();
  // Not awaited, so that the lock falls while the replacement is still under way.
  const locked = replace(good);
  vault.session.lock();
  await expect(locked).rejects.toMatchObject({ code: 'vault_locked' });

  // Reading needs the vault key again, which a locked vault does not give out.
  vault.unlock();
  expect(await vault.read(id)).toBe('a.txt');
  expect(vault.files()).toHaveLength(1);
});

test('a replacement that was stored before it failed keeps its files', async () => {
  const id = await importText('a.txt');
  // Bound before the spy is set, since the mock has to call the real method and not itself.
  const commit = vault.store.commitDocumentReplacement.bind(vault.store);
  vi.spyOn(vault.store, 'commitDocumentReplacement').mockImplementation((...values) => {
    commit(...values);
    // COMMIT makes the replacement lasting before the error is thrown, and BEGIN opens a new
    // transaction for the surrounding code to end. A rollback can then no longer undo the change.
    vault.store.db.execute('COMMIT; BEGIN');
    throw new Error('disk full');
  });
  await expect(vault.service.replaceDocument(id, file('b.txt'))).rejects.toThrow('disk full');
  expect(await vault.read(id)).toBe('b.txt');
  const [version] = versionsOf(id);
  // Clearing up after the error must go by what the store says: the earlier body now belongs to a
  // version and has to stay.
  expect(vault.files()).toContain(version?.blobFileName);
});

test('a file name in the database that leads out of the vault is never followed', async () => {
  const id = await importText('a.txt');
  // `writeFileSync` makes no folders, so this relies on the new vault having made `korvano`
  // already.
  const outside = file('korvano/outside.txt');
  const setName = (name: string) => vault.store.db.run('UPDATE documents SET vault_file_name = ?', name);
  const refusal = /not a plain file name/;
  for (const name of ['../outside.txt', '..', '']) {
    setName(name);
    await expect(vault.service.loadPlaintextForProcessing(id)).rejects.toThrow(refusal);
    await expect(vault.service.replaceDocument(id, file('b.txt'))).rejects.toThrow(refusal);
    expect(() => vault.service.captureDocumentVersion(id)).toThrow(refusal);
  }
  // The last name set in the loop still stands. Moving to the trash passes with it, while purging
  // has to reach the file and refuses.
  vault.service.deleteDocument(id);
  expect(() => vault.service.purgeDocument(id)).toThrow(refusal);
  expect(existsSync(outside)).toBe(true);
  expect(vault.files()).toEqual([`${id}.txt.enc`]);
  // The name is refused before anything is staged, so not even the staging folder exists.
  expect(existsSync(stagingRoot())).toBe(false);
});

test('a document whose folder is gone when it leaves the trash says so', async () => {
  const id = await importText('a.txt');
  const folderId = vault.store.createFolder({ name: 'Home', parentFolderId: null }).id;
  // `prepare` runs while the document is in the trash, between its deletion and its return.
  const restore = (prepare = () => {}) => {
    vault.store.moveDocumentToFolder(id, folderId);
    vault.service.deleteDocument(id);
    prepare();
    const { restored } = vault.service.restoreDocument(id);
    return [restored.folderId, restored.deletedFromFolderId];
  };
  expect(restore()).toEqual([folderId, null]);
  // With the folder deleted meanwhile, the document comes back without one, and the result names
  // the folder it had.
  expect(restore(() => void vault.store.deleteFolder(folderId))).toEqual([null, folderId]);
  // Only the result of the restore tells of the lost folder; the stored record no longer has it.
  expect(vault.store.getDocument(id)?.deletedFromFolderId).toBeNull();
});

test('a purged document takes its versions along, and one that cannot be purged keeps them', async () => {
  const id = await importText('a.txt');
  await vault.service.replaceDocument(id, file('b.txt'));
  expect(() => vault.service.purgeDocument(id)).toThrow(
    'Only documents in trash can be permanently deleted.',
  );
  vault.service.deleteDocument(id);
  const before = vault.files();

  // The store refuses the purge, and the current body as well as that of the version must be in
  // their places afterwards.
  const purge = vi.spyOn(vault.store, 'purgeDocument').mockImplementation(() => {
    throw new Error('refused');
  });
  expect(() => vault.service.purgeDocument(id)).toThrow('refused');
  expect(vault.files()).toEqual(before);
  purge.mockRestore();

  expect(vault.service.purgeDocument(id).purged.originalName).toBe('a.txt');
  expect(vault.files()).toEqual([]);
  expect(readdirSync(stagingRoot())).toEqual([]);
});

test('one document that fails keeps no other in the trash', async () => {
  const ids = [await importText('a.txt'), await importText('b.txt'), await importText('c.txt')];
  for (const id of ids) vault.service.deleteDocument(id);
  // Only the middle document is spoilt, so the purge has to go on past a failure: c.txt goes
  // before it and a.txt after it.
  vault.store.db.run("UPDATE documents SET vault_file_name = '..' WHERE id = ?", ids[1] ?? '');
  expect(await vault.service.emptyTrash()).toMatchObject({
    ok: false,
    purged: [ids[2], ids[0]],
    failed: [{ documentId: ids[1], error: expect.stringContaining('not a plain file name') }],
  });
  expect(vault.store.listAuditLog()[0]).toMatchObject({
    eventType: 'trash_emptied',
    payload: { purgedCount: 2, failedCount: 1 },
  });
});

test('interrupted deletions are settled one by one', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The document is not in the trash and its body is in place, so there is nothing to put back for
  // it.
  const id = await importText('a.txt');
  const stage = (name: string) => {
    mkdirSync(join(stagingRoot(), name), { recursive: true });
    writeFileSync(join(stagingRoot(), name, `${id}.txt.enc`), 'a copy');
  };
  stage(`${id}-2`);
  // No document has this id, so what is staged for it can only be dropped.
  stage('gone-3');
  // Not what a deletion leaves, and so nothing that can be put back.
  writeFileSync(join(stagingRoot(), `${id}-1`), '');
  vault.service.recoverInterruptedPurges();
  expect(readdirSync(stagingRoot())).toEqual([`${id}-1`]);
  // The staged 'a copy' has not been written over the body that was there.
  expect(await vault.read(id)).toBe('a.txt');
});

// Each row gives the document's status, the state of its last stage and whether a restore queues
// it again. The second and third rows differ in the last stage alone; in the fourth, the failed
// status outweighs a stage that still counts as running.
test.each([
  ['waiting', 'queued', 'pending', true],
  ['late in its run', 'ready', 'running', true],
  ['read to the end', 'ready', 'succeeded', false],
  ['failed', 'failed', 'running', false],
] as const)('a document that was %s when it was trashed', async (_, status, lastStage, isReadAgain) => {
  const id = await importText('a.txt');
  for (const stage of PIPELINE_STAGE_ORDER)
    vault.store.updatePipelineStage(id, stage, stage === 'organization' ? lastStage : 'succeeded');
  vault.store.updateDocumentStatus(id, status);
  // Forgets what the import queued, so that only the restore's own request is compared.
  vault.queued.length = 0;

  vault.service.deleteDocument(id);
  vault.service.restoreDocument(id);
  expect(vault.queued).toEqual(
    isReadAgain ? [{ documentId: id, extension: '.txt', supersede: true, sameFile: true }] : [],
  );
  expect(() => vault.service.restoreDocument(id)).toThrow('Document is not in trash.');
});

test('lists name the owners, and a locked vault renames nothing', async () => {
  const id = await importText('a.txt');
  vault.store.upsertDocumentAnnotation(id, 'metadata_core_v1', { ownerName: 'Ada Lovelace' });
  const owned = [{ id, ownerName: 'Ada Lovelace' }];
  expect(vault.service.listDocuments()).toMatchObject(owned);
  expect(vault.service.listDocumentsPage({ limit: 5 })).toMatchObject({
    documents: owned,
    limit: 5,
    total: 1,
  });

  vault.session.lock();
  expect(() => vault.service.renameDocument(id, 'b')).toThrow('Vault is locked.');
  vault.unlock();
  // The new name is given without an ending, and the document keeps the one it had.
  expect(vault.service.renameDocument(id, 'b').document.originalName).toBe('b.txt');
});

test('extensions are plain, and only known documents leave the vault in the clear', () => {
  // An inner dot, a space and a length of eleven letters each lead to '.bin', while case and outer
  // spaces are merely evened out.
  expect(
    ['JPG', ' .pdf ', 'tar.gz', 'a b', 'abcdefghijk', ''].map((value) => normalizeExtension(value)),
  ).toEqual(['.jpg', '.pdf', '.bin', '.bin', '.bin', '.bin']);
  expect(['.PDF', '.exe', ''].map((extension) => safePlaintextExtension({ extension }))).toEqual([
    '.pdf',
    '',
    '',
  ]);
});

test('a lost file is put back as it was, and no other one takes its place', async () => {
  const id = await importText('lease.txt', 'The lease of the flat');
  vault.store.approveDocument(id, { docType: 'Legal' });
  for (const name of vault.files()) rmSync(join(vault.paths.vaultDir, name));
  // The fields that putting a file back must leave alone: unlike a replacement, it does not reset
  // the type or the review.
  const known = () => {
    const { docType, status, sha256, reviewedAt, importedAt } = vault.store.getDocument(id) ?? {};
    return { docType, status, sha256, reviewedAt, importedAt };
  };
  const before = known();
  await expect(vault.service.putBackFile(id, file('other.txt'))).rejects.toThrow(
    'not the file that is missing',
  );
  await expect(vault.service.putBackFile(id, join(folder, 'none.txt'))).rejects.toThrow('no longer there');
  expect(vault.files()).toEqual([]);

  // This is the source file that `importText` wrote. Only the bodies in the vault were removed, so
  // its bytes still match.
  await vault.service.putBackFile(id, join(folder, 'lease.txt'));
  expect(await vault.read(id)).toBe('The lease of the flat');
  expect(known()).toEqual(before);
  const stored = vault.files();
  // A second time, with the body already in place, nothing is added or renamed.
  await vault.service.putBackFile(id, join(folder, 'lease.txt'));
  expect(vault.files()).toEqual(stored);
});
