/*
 * Checks the reads that organizing relies on against an encrypted vault with four documents: two
 * that were read, one still queued and one in the trash. Each test opens its own vault through
 * `openVault` and changes only what it needs, mostly by raw SQL or through the repository.
 * Expected lists thus follow from the import dates, subtypes and shared digest set up there.
 */
import { TIER } from '@korvano/shared/sync/metadata-tier.ts';
import { expect, test } from 'vitest';
import { storeKnownColumns } from '../documents/known-columns.ts';
import { EmbeddingRepository } from '../embedding-repository.ts';
import { packJsonObject } from '../json-columns.ts';
import { createOrganizationRepository } from '../organization-repository.ts';
import { openEncryptedTestVault } from '../testing/encrypted-test-vault.ts';
import { insertDocument } from '../testing/test-vault.ts';

function openVault() {
  const vault = openEncryptedTestVault();
  const { db, cipher } = vault;
  const repository = createOrganizationRepository(db, cipher);
  // Three documents share this digest and issuer, so a lookup by either shows whether the trashed
  // one is left out.
  const columns = { doc_type: 'Identity', provider_name: 'État civil', sha256: 'digest' };
  insertDocument(db, 'passport', { ...columns, imported_at: '2026-01-03' });
  insertDocument(db, 'card', { ...columns, doc_type: 'Tax', imported_at: '2026-01-02' });
  // Still queued and without type, issuer or subtype: it stays out of the count of read documents,
  // yet can be filed in a collection.
  insertDocument(db, 'plain', { status: 'queued', imported_at: '2026-01-01' });
  insertDocument(db, 'trashed', { ...columns, deleted_at: '2026-02-01' });
  const addFact = (id: string, subtype: string) =>
    db.run(
      `INSERT INTO document_facts (id, document_id, fact_key, label, value, created_at, updated_at)
       VALUES (?, ?, 'document_subtype', '', ?, '', '')`,
      id,
      id,
      subtype,
    );
  const addCore = (id: string, documentSubtype: string) =>
    db.run(
      `INSERT INTO document_annotations (document_id, annotation_type, content_json, created_at, updated_at)
       VALUES (?, 'metadata_core_v1', ?, '', '')`,
      id,
      JSON.stringify({ documentSubtype }),
    );
  // The two sources of a subtype are set against each other: a blank one in the core record gives
  // way to the fact, trimmed, while `PAN Card` in the core record wins over the fact `Letter`.
  addFact('passport', ' Passport ');
  addCore('passport', ' ');
  addFact('card', 'Letter');
  addCore('card', 'PAN Card');
  return { vault, db, repository };
}

const idsOf = (documents: readonly { readonly id: string }[]) => documents.map(({ id }) => id);

test('documents are found by subtype, type, issuer and content', () => {
  const { repository } = openVault();
  expect(repository.listDocumentSubtypes()).toEqual([
    { id: 'passport', subtype: 'Passport' },
    { id: 'card', subtype: 'PAN Card' },
  ]);
  expect(idsOf(repository.listDocumentsBySubtype('pan card'))).toEqual(['card']);
  expect(idsOf(repository.listDocumentsBySubtype('pan card', 'card'))).toEqual([]);
  // The accented capital must fold too, which plain ASCII lowering would miss. The empty type
  // leaves the issuer as the only condition.
  expect(idsOf(repository.listDocumentsByDocTypeProvider('', 'ÉTAT CIVIL'))).toEqual(['passport', 'card']);
  expect(idsOf(repository.listDocumentsByDocTypeProvider('tax', 'état civil'))).toEqual(['card']);
  // A type of blanks is trimmed to nothing, so no condition is left and the answer is empty, not
  // the whole vault.
  expect(repository.listDocumentsByDocTypeProvider(' ', '')).toEqual([]);
  expect(idsOf(repository.listDocumentsBySha('digest', 'card'))).toEqual(['passport']);
  // Limit 1 and offset 1 skip the passport, the newest import, and give the second one.
  expect(idsOf(repository.listDocumentsForOrganization(1, 1))).toEqual(['card']);
  expect(repository.countDocumentsForOrganization()).toBe(2);
});

test('rules that file a document know what a packed record says of its kind', () => {
  const { db, repository } = openVault();
  const core = { documentSubtype: 'Passport', documentProfile: { id: 'identity_record', confidence: 0.9 } };
  db.run(
    "UPDATE document_annotations SET content_json = ? WHERE document_id = 'passport'",
    packJsonObject(core, ['documentSubtype']),
  );
  // The whole record must come back from its packed form, the nested profile included, not just
  // the subtype.
  expect(repository.readDocumentsToFile(['passport'])[0]?.document.metadataCore).toEqual(core);
});

test('a copy that waits for an answer counts for the filing, also once another one was kept', () => {
  const { db, repository } = openVault();
  insertDocument(db, 'photograph');
  for (const copy of ['card', 'photograph'])
    repository.upsertDocumentRelationship({
      sourceDocumentId: copy,
      targetDocumentId: 'passport',
      relationType: 'duplicate_near',
    });
  // Settles one of the passport's two pairs. The passport still has the photograph waiting, the
  // photograph has the passport, and the card has nothing left: 1, 1, 0.
  repository.recordDuplicateDecision('card', 'passport', 'keep_both');
  const files = repository.readDocumentsToFile(['passport', 'photograph', 'card']);
  expect(files.map(({ copies }) => copies.length)).toEqual([1, 1, 0]);
});

test('a paper that only speaks of a kind is none, until a person says that it is one', () => {
  const { db, repository } = openVault();
  const setCore = (core: object) => {
    db.run(
      `UPDATE document_annotations SET content_json = ? WHERE document_id = 'card'`,
      packJsonObject({ documentSubtype: 'Motor Insurance Policy', ...core }, ['documentSubtype']),
    );
    storeKnownColumns(db, 'card');
  };
  const fieldQuality = { documentSubtype: { status: 'needs_review' } };
  // A subtype that needs review is not sure enough to be listed, so the card drops out although
  // its subtype is stored.
  setCore({ fieldQuality });
  expect(idsOf(repository.listDocumentSubtypes())).toEqual(['passport']);
  // The quality still says `needs_review`; the user tier alone brings the card back.
  setCore({ fieldQuality, fieldProvenance: { documentSubtype: { tier: TIER.USER } } });
  expect(idsOf(repository.listDocumentSubtypes())).toEqual(['passport', 'card']);
});

test('suggestions learn from what people and rules filed, never from suggestions', () => {
  const { repository } = openVault();
  repository.upsertSmartCollection({ slug: 'id', name: 'Identity', kind: 'system' });
  const file = (documentId: string, source: 'user' | 'rule' | 'ai') =>
    repository.upsertCollectionMembership({ collectionId: 'org-id', documentId, source });
  // The suggested filing comes last, so it would show up if sources were not told apart.
  file('plain', 'user');
  file('card', 'rule');
  file('passport', 'ai');
  expect(repository.listMembershipVectorSources('org-id')).toEqual([
    { id: 'plain', source: 'user' },
    { id: 'card', source: 'rule' },
  ]);
  // `plain` was filed by a person but has no subtype, so only the card remains.
  expect(repository.listMembershipSubtypes('org-id')).toEqual([{ id: 'card', subtype: 'PAN Card' }]);
});

test('the stamp of the embedded documents changes with them, and a vector needs the key', () => {
  const { vault, db, repository } = openVault();
  const embeddings = new EmbeddingRepository(db, vault.cipher);
  // No vectors: the count is 0, and `none` stands in for the missing model.
  expect(repository.embeddingPopulationStamp()).toBe('0:none');
  // Three vectors are stored, but the trashed document's does not count, hence `2:m2` below. The
  // ids are sorted because their order is not promised.
  for (const id of ['passport', 'card', 'trashed']) embeddings.upsertEmbedding(id, 'm2', [1, 0]);
  expect([repository.embeddingPopulationStamp(), repository.listEmbeddedDocumentIds().sort()]).toEqual([
    '2:m2',
    ['card', 'passport'],
  ]);
  expect(repository.getEmbeddingForDocument('card')).toMatchObject({ model: 'm2', vector: [1, 0] });
  // Without the key the stored vector cannot be opened, and the read answers with nothing instead
  // of throwing.
  vault.vaultKey = null;
  expect(repository.getEmbeddingForDocument('card')).toBeUndefined();
});
