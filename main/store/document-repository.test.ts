/*
 * Exercises the document repository on an encrypted test vault: saving, status changes, reviews,
 * trash, renames, use, and the import of an early build's list. `openDocuments` gives each test a
 * new vault with one folder, and most tests save `LEASE` or a variation of it there. The tests
 * then compare what the repository returns with the rows, audit events and tombstones that it
 * leaves. A search indexer and a catalogue are replaced by fakes where a test needs them to fail
 * or to be counted.
 */
import { existsSync, writeFileSync } from 'node:fs';
import { expect, test, vi } from 'vitest';
import type { CatalogWriter } from './catalog-writer.ts';
import { createDocumentRepository } from './document-repository.ts';
import { fillKnownColumns } from './documents/known-columns.ts';
import { importLegacyDocuments } from './documents/legacy-documents.ts';
import type { DocumentInput } from './documents/stored-documents.ts';
import { isFieldCiphertext } from './field-cipher.ts';
import { openEncryptedTestVault } from './testing/encrypted-test-vault.ts';
import { insertDocument } from './testing/test-vault.ts';

/**
 * Far ahead of the clock, so a test can tell a time derived from the stored one from the current
 * time.
 */
const LATER = '2999-01-01T00:00:00.000Z';

const LEASE: DocumentInput = {
  id: 'a',
  sourcePath: '/home/ada/Google Drive/Lease.pdf',
  originalName: 'Lease.pdf',
  vaultFileName: 'a.enc',
  extension: '.pdf',
  sizeBytes: 10,
  sha256: 'digest',
  iv: 'iv',
  tag: 'tag',
  wrappedDek: 'key',
  importedAt: '2026-01-02T03:04:05.678Z',
  status: 'ready',
  rawText: 'The tenant pays.',
  folderId: 'f',
  providerName: 'Acme',
};

function openDocuments() {
  const vault = openEncryptedTestVault();
  const { db, cipher } = vault;
  const documents = createDocumentRepository(db, cipher);
  // `LEASE` names this folder, and a restore looks for it again.
  db.run("INSERT INTO vault_folders (id, name, created_at, updated_at) VALUES ('f', 'Home', '', '')");
  // `IS` also matches null, where `=` would not, so passing null lists the events that belong to
  // no single document.
  const auditOf = (id: string | null) =>
    db
      .all<{ type: string }>('SELECT event_type AS type FROM audit_log WHERE entity_id IS ? ORDER BY id', id)
      .map(({ type }) => type);
  return { vault, db, documents, auditOf };
}

test('a save writes the whole document but never erases its text, folder or key', () => {
  const { db, documents } = openDocuments();
  const indexed = vi.fn();
  documents.setSearchIndexer(indexed);
  documents.saveDocument(LEASE);
  // Only the file name of the path is kept, while the Google Drive folder in it survives as the
  // source type. The document type and page count were not given and get defaults.
  expect(documents.getDocument('a')).toMatchObject({
    sourcePath: 'Lease.pdf',
    sourceType: 'google_drive',
    rawText: 'The tenant pays.',
    docType: 'Other',
    pageCount: 1,
  });
  expect(isFieldCiphertext(db.value<string>('SELECT raw_text FROM documents'))).toBe(true);

  const { wrappedDek: _, ...withoutKey } = LEASE;
  // The second save lacks the key and brings another name, another digest, an empty text and no
  // folder. None of these replaces what is stored.
  documents.saveDocument({ ...withoutKey, originalName: 'x', sha256: 'x', rawText: '', folderId: null });
  const kept = { ...LEASE, sourcePath: 'Lease.pdf', providerName: 'Acme' };
  expect(documents.getDocument('a')).toMatchObject(kept);
  // This key comes with an `iv` other than the stored one, and neither is taken over. The provider
  // is cleared, though, since null does replace a plain detail.
  documents.saveDocument({ ...LEASE, iv: 'older', wrappedDek: 'older key', providerName: null });
  expect(documents.getDocument('a')).toMatchObject({ ...kept, providerName: null });
  // Here the `iv` matches the stored one, so the new key is accepted, and so is a text that is not
  // empty.
  documents.saveDocument({ ...LEASE, wrappedDek: 'new key', rawText: 'Ends in May.' });
  expect(documents.getDocument('a')).toMatchObject({ wrappedDek: 'new key', rawText: 'Ends in May.' });
  // Each of the four saves reaches the indexer, including those that left the text alone.
  expect(indexed.mock.calls).toEqual([['a'], ['a'], ['a'], ['a']]);
});

test('an index that fails loses no document', () => {
  const { documents } = openDocuments();
  const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The save has to survive this: the text can be read afterwards and the failure shows up as a
  // single warning.
  documents.setSearchIndexer(() => {
    throw new Error('index damaged');
  });
  documents.saveDocument(LEASE);
  expect(documents.getDocument('a')?.rawText).toBe('The tenant pays.');
  expect(warnings).toHaveBeenCalledOnce();
  warnings.mockRestore();
});

test('a text that cannot be read is neither trusted nor replaced, and fails no list', () => {
  const { vault, db, documents } = openDocuments();
  const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
  documents.saveDocument(LEASE);
  // Written in the clear, past the repository, so the column holds no ciphertext and reads as
  // null.
  insertDocument(db, 'clear', { raw_text: 'never sealed' });
  // A limit of 0 does not mean an empty list; both documents come back.
  expect(documents.listDocuments(0).map(({ rawText }) => rawText)).toEqual([null, 'The tenant pays.']);

  const key = vault.vaultKey;
  vault.vaultKey = null;
  // The document type is not sealed, so this change works without the key and must not disturb the
  // text it cannot read.
  documents.updateDocumentStatus('a', 'ready', { docType: 'Legal' });
  expect(documents.getDocument('a')).toMatchObject({ docType: 'Legal', rawText: null });
  // A new text would have to be sealed. The call fails as a whole, which is why the status is
  // still `ready` below.
  expect(() => documents.updateDocumentStatus('a', 'failed', { rawText: 'new' })).toThrow(
    expect.objectContaining({ code: 'vault_locked' }),
  );
  vault.vaultKey = key;
  expect(documents.getDocument('a')).toMatchObject({
    status: 'ready',
    docType: 'Legal',
    rawText: 'The tenant pays.',
  });
  warnings.mockRestore();
});

test('a change of status is no review and leaves every other field', () => {
  const { documents } = openDocuments();
  // An amount of 0 is a real value here and must not be mistaken for a missing one.
  documents.saveDocument({ ...LEASE, amount: 0, notes: ['a note'], reviewRequired: true });
  const before = documents.getDocument('a');
  // The key is present with the value undefined, which has to leave the stored 0 in place.
  documents.updateDocumentStatus('a', 'failed', { amount: undefined });
  const after = documents.getDocument('a');
  // Puts the two expected differences back, so that a change in any other field makes the
  // comparison fail.
  expect(before).toEqual({ ...after, status: 'ready', updatedAt: before?.updatedAt });
  expect(after).toMatchObject({ status: 'failed', amount: 0, reviewedAt: null, reviewRequired: true });
  expect(() => documents.updateDocumentStatus('missing', 'ready')).toThrow('Document not found.');
});

test('a review stores what was submitted, keeps the rest and clears what was emptied', () => {
  const { documents, auditOf } = openDocuments();
  documents.saveDocument({ ...LEASE, expiryDate: '2027-05-01', reviewRequired: true });
  // Each value is normalised on the way in: the type is reduced to `Insurance`, the blank provider
  // becomes null, `1,250.50` becomes 1250.5 and the rupee sign becomes `INR`.
  const submitted = { docType: 'Health insurance', providerName: ' ', amount: '1,250.50', currency: '₹' };
  // 30 February does not exist, so the issue date becomes null. The expiry date was not submitted
  // and stays.
  expect(documents.approveDocument('a', { ...submitted, issueDate: '2026-02-30' })).toMatchObject({
    docType: 'Insurance',
    providerName: null,
    amount: 1250.5,
    currency: 'INR',
    issueDate: null,
    expiryDate: '2027-05-01',
    reviewRequired: false,
    reviewedAt: expect.any(String),
  });
  documents.trashDocument('a');
  // The review of a trashed document returns null, yet its event is logged, as the third entry
  // below shows.
  expect(documents.approveDocument('a')).toBeNull();
  expect(auditOf('a')).toEqual(['review_approved', 'document_trashed', 'review_approved']);
});

test('the trash and the way back, with a tombstone for the phones', () => {
  const { db, documents, auditOf } = openDocuments();
  const tombstones = () => db.value('SELECT COUNT(*) FROM document_deletions');
  documents.saveDocument(LEASE);
  // The reason is cut to 80 characters. The folder moves to `deletedFromFolderId`, where the
  // restore finds it.
  expect(documents.trashDocument('a', 'x'.repeat(100))).toMatchObject({
    deletedReason: 'x'.repeat(80),
    deletedFromFolderId: 'f',
    folderId: null,
  });
  expect([tombstones(), documents.getDocument('a')]).toEqual([1, null]);
  // Gives the trashed document a title, which the trash list has to show although the document
  // itself can no longer be fetched.
  db.run(
    `INSERT INTO document_annotations (document_id, annotation_type, content_json, created_at, updated_at)
     VALUES ('a', 'trusted_metadata_v1', '{"fields":{"documentTitle":{"value":"Our first flat"}}}', '', '')`,
  );
  expect(documents.listTrash().map(({ documentTitle }) => documentTitle)).toEqual(['Our first flat']);
  // A document already in the trash counts as missing for this call.
  expect(() => documents.trashDocument('a')).toThrow('Document not found.');
  expect(documents.restoreDocument('a')).toMatchObject({ folderId: 'f', deletedAt: null });
  expect(tombstones()).toBe(0);
  expect(() => documents.restoreDocument('a')).toThrow('Document is not in trash.');

  documents.trashDocument('a', '');
  // With its old folder gone, the document still comes back, only without a folder.
  db.run('DELETE FROM vault_folders');
  expect(documents.restoreDocument('a').folderId).toBeNull();
  // Two rounds of trash and restore make four events; the two refused calls in between logged
  // nothing.
  expect(auditOf('a')).toHaveLength(4);
});

test('what the catalogue refuses leaves no trace', () => {
  const { db, documents, auditOf } = openDocuments();
  // The ids that the fake catalogue has registered; they decide whether a later save registers the
  // document again.
  const known = new Set<string>();
  // Stands in for the catalogue with just the methods these calls use. Its `fileDocument` writes
  // `folder_id` itself, so the folder seen below is the one the catalogue filed.
  const catalog = {
    active: () => true,
    knowsDocument: (id: string) => known.has(id),
    registerDocument: vi.fn((id: string) => void known.add(id)),
    fileDocument: vi.fn(
      (id: string, folder: string) =>
        void db.run('UPDATE documents SET folder_id = ? WHERE id = ?', folder, id),
    ),
    trashDocument: vi.fn(),
    restoreDocument: vi.fn(),
  };
  documents.setCatalogWriter(catalog as unknown as CatalogWriter);
  documents.saveDocument(LEASE);
  // The document is known by now and already lies in its folder, so neither this save nor the next
  // one registers or files it again.
  documents.saveDocument(LEASE);
  documents.saveDocument({ ...LEASE, folderId: null });
  expect(documents.getDocument('a')?.folderId).toBe('f');
  expect(catalog.registerDocument).toHaveBeenCalledExactlyOnceWith('a', {
    documentId: 'a',
    sha256: 'digest',
    sizeBytes: 10,
    extension: '.pdf',
  });
  expect(catalog.fileDocument).toHaveBeenCalledOnce();

  const refuse = () => {
    throw new Error('Folder not found.');
  };
  // Replaces the next call only; later calls use the normal implementation again.
  catalog.fileDocument.mockImplementationOnce(refuse);
  expect(() => documents.saveDocument({ ...LEASE, id: 'b' })).toThrow('Folder not found.');
  // The refusal came in the middle of the save, and the new row must be gone with it.
  expect(documents.getDocument('b')).toBeNull();
  documents.trashDocument('a');
  catalog.fileDocument.mockImplementationOnce(refuse);
  expect(() => documents.restoreDocument('a')).toThrow('Folder not found.');
  // After the refused restore the document is still in the trash and its tombstone is still there,
  // so the phones are not told otherwise.
  expect([documents.listAllTrash().length, db.value('SELECT COUNT(*) FROM document_deletions')]).toEqual([
    1, 1,
  ]);
  expect(documents.restoreDocument('a').folderId).toBe('f');
  // The refused restore has left no event between these two.
  expect(auditOf('a')).toEqual(['document_trashed', 'document_restored']);
});

test('a rename never replaces a name that the person had not seen, and always sends the document again', () => {
  const { db, documents, auditOf } = openDocuments();
  documents.saveDocument(LEASE);
  // Puts the stored time ahead of the clock, so a rename stamped with the current time would seem
  // older than what is stored.
  db.run('UPDATE documents SET updated_at = ?', LATER);
  const stamp = { sequence: 5, deviceId: 'desk' };
  // The extension is kept: `Home` becomes `Home.pdf`.
  const renamed = documents.renameDocument('a', 'Home', { expectedName: 'Lease.pdf', stamp });
  expect(renamed).toMatchObject({
    accepted: true,
    changed: true,
    document: { originalName: 'Home.pdf', renameRevision: 1, nameSeq: 5, nameDevice: 'desk' },
  });
  // One millisecond past the stored time, which keeps `updated_at` rising even when the clock is
  // behind.
  expect(renamed.document.updatedAt).toBe('2999-01-01T00:00:00.001Z');

  // The expected name is out of date, but the document already has the wanted name, so this is no
  // conflict and no change.
  expect(documents.renameDocument('a', 'Home', { expectedName: 'Lease.pdf' })).toMatchObject({
    accepted: true,
    changed: false,
  });
  // Either expectation is enough to refuse: the stored name is `Home.pdf` by now and the revision
  // is 1.
  for (const stale of [{ expectedName: 'Lease.pdf' }, { expectedRevision: 0 }])
    expect(documents.renameDocument('a', 'Flat', stale)).toMatchObject({ accepted: false, conflict: true });
  expect(() => documents.renameDocument('a', 'a/b')).toThrow(
    expect.objectContaining({ code: 'INVALID_DOCUMENT_NAME' }),
  );
  // The repeated, refused and invalid renames add no event.
  expect(auditOf('a')).toEqual(['document_renamed']);
  documents.trashDocument('a');
  expect(() => documents.renameDocument('a', 'Flat')).toThrow('Restore this document before renaming it.');
});

// The higher sequence wins, and at the same count the device id that sorts later as text: `den` <
// `desk` < `phone`. The last row shows that the count comes first, since `a` wins with 6 against 5
// although it sorts before `desk`.
test.each([
  ['the same edit again', 5, 'desk', 'Home.pdf', { accepted: true, changed: false }],
  ['an older edit', 4, 'phone', 'Home.pdf', { accepted: false, superseded: true }],
  ['a smaller device at the same count', 5, 'den', 'Home.pdf', { accepted: false, superseded: true }],
  ['a greater device at the same count', 5, 'phone', 'Flat.pdf', { accepted: true, changed: true }],
  ['a newer edit', 6, 'a', 'Flat.pdf', { accepted: true, changed: true }],
])('of two renames the latest stands: %s', (_, sequence, deviceId, originalName, result) => {
  const { documents } = openDocuments();
  documents.saveDocument(LEASE);
  documents.renameDocument('a', 'Home', { stamp: { sequence: 5, deviceId: 'desk' } });
  const renamed = documents.applyRemoteRename('a', 'Flat', { sequence, deviceId });
  expect(renamed).toMatchObject({ ...result, document: { originalName } });
  // The returned document could differ from the row, so the stored name is checked as well.
  expect(documents.getDocument('a')?.originalName).toBe(originalName);
});

test('what a person uses, and what the vault holds', () => {
  const { db, documents, auditOf } = openDocuments();
  documents.saveDocument({ ...LEASE, pageCount: 0 });
  // The three inserted documents cover a failed one, one in the trash and one waiting for a
  // password.
  insertDocument(db, 'b', { status: 'failed', page_count: 3, review_required: 0 });
  insertDocument(db, 'c', { deleted_at: '2026-02-01' });
  insertDocument(db, 'd', { status: 'password_required' });
  // Only `b` gets a job; `d` has to appear in the queue without one.
  db.run("INSERT INTO processing_jobs VALUES ('b', '.pdf', 'failed', 2, 'unreadable', ?, ?)", LATER, LATER);

  expect(documents.setDocumentStarred('a', true).starred).toBe(true);
  documents.recordDocumentOpened('b');
  documents.recordDocumentOpened('b');
  // `c` is in the trash and cannot be recorded as opened.
  expect(() => documents.recordDocumentOpened('c')).toThrow('Document not found.');
  expect(documents.listStarredDocuments().map(({ id }) => id)).toEqual(['a']);
  expect(documents.listRecentlyOpened()).toMatchObject([{ id: 'b', openCount: 2 }]);
  // Counts documents, not openings: `b` was opened twice but is removed once.
  expect(documents.clearRecentActivity()).toEqual({ removed: 1 });
  // The event concerns no single document, hence the null.
  expect([documents.listRecentlyOpened(), auditOf(null)]).toEqual([[], ['recent_activity_cleared']]);

  expect(documents.listProcessingQueue()).toMatchObject([
    { id: 'b', processingJobStatus: 'failed', processingAttempts: 2, processingLastError: 'unreadable' },
    { id: 'd', processingJobStatus: null },
  ]);
  // The trashed `c` is counted only under `trashDocuments`. Of the 5 pages 3 belong to `b`, and of
  // the 12 bytes 10 belong to `a`.
  expect(documents.getVaultSummary()).toEqual({
    totalDocuments: 3,
    totalPages: 5,
    totalBytes: 12,
    reviewRequiredDocuments: 1,
    failedDocuments: 1,
    activeDocuments: 0,
    trashDocuments: 1,
    pendingJobs: 0,
    failedJobs: 1,
  });
});

test('the documents of an early build come in together, and their readable list goes', () => {
  const { db, documents } = openDocuments();
  const path = `${db.path}.documents.json`;
  // Has no import time, still needs a review and carries an amount of 0, the cases in which the
  // import treats it differently from `LEASE`.
  const { importedAt: _, ...second } = { ...LEASE, id: 'b', status: 'needs_review', amount: 0 };
  const damaged = { ...second, id: 'c', rawText: 'never stored' };
  writeFileSync(path, JSON.stringify([LEASE, second, damaged]));
  // Really saves the first two documents before it fails on the third, so the test can see that
  // they are taken back.
  const save = vi.fn((document: DocumentInput) => {
    if (document.id === 'c') throw new Error('disk full');
    documents.saveDocument(document);
  });
  expect(() => importLegacyDocuments(db, { saveDocument: save }, path)).toThrow('disk full');
  // Nothing has come in and the file is still there, so the import can be run again.
  expect([documents.listDocuments(), existsSync(path)]).toEqual([[], true]);

  importLegacyDocuments(db, documents, path);
  expect(existsSync(path)).toBe(false);
  // A document that was `ready` counts as reviewed at the time it was imported.
  expect(documents.getDocument('a')).toMatchObject({ reviewedAt: LEASE.importedAt, reviewRequired: false });
  // One that needed a review stays unreviewed, and its amount of 0 is taken as none.
  expect(documents.getDocument('b')).toMatchObject({ reviewedAt: null, amount: null, textSource: 'legacy' });

  // Once the vault holds documents, another such file is neither imported nor deleted.
  writeFileSync(path, JSON.stringify([{ ...LEASE, id: 'unknown' }]));
  importLegacyDocuments(db, documents, path);
  expect([documents.getDocument('unknown'), existsSync(path)]).toEqual([null, true]);
});

// A person's correction goes before the reading. An empty value does not count as a correction,
// whereas `not_present` removes the owner. With `active` set to false the whole correction is
// passed over and the reading stands again.
test.each([
  ['the reading names', { ownerName: 'Ada' }, null, 'Ada'],
  ['a person corrected', { ownerName: 'Ada' }, { fields: { ownerName: { value: 'Grace' } } }, 'Grace'],
  ['a person emptied nothing', { ownerName: 'Ada' }, { fields: { ownerName: { value: '' } } }, 'Ada'],
  [
    'nobody, as a person said',
    { ownerName: 'Ada' },
    { fields: { ownerName: { state: 'not_present' } } },
    null,
  ],
  [
    'the reading names, when the correction was withdrawn',
    { ownerName: 'Ada' },
    { active: false, fields: { ownerName: { state: 'not_present' } } },
    'Ada',
  ],
])('a document belongs to whom %s', (_, core, trusted, ownerName) => {
  const { db, documents } = openDocuments();
  insertDocument(db, 'a');
  const annotate = (type: string, content: object | null) =>
    db.run(
      `INSERT INTO document_annotations (document_id, annotation_type, content_json, created_at, updated_at)
       VALUES ('a', ?, ?, '', '')`,
      type,
      JSON.stringify(content),
    );
  annotate('metadata_core_v1', core);
  if (trusted) annotate('trusted_metadata_v1', trusted);
  // Runs after the annotations are in place, because it fills the columns from them.
  fillKnownColumns(db, 100);
  expect(documents.getListedDocument('a')?.ownerName).toBe(ownerName);
});
