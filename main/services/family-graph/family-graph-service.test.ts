/*
 * Exercises the family graph on a test store: relationships are confirmed from reviewed documents,
 * read back as role hints, people and networks, and in the last test used to settle an extraction.
 * A relationship rests on its source document, so correcting or deleting that document takes the
 * hint away. The tests begin with openFamily, and a document has to be reviewed before anything
 * can be confirmed from it.
 */
import { expect, test } from 'vitest';
import { applyFamilyGraphMetadataContext } from '../../domain/family-graph-metadata-context.ts';
import { openTestStore } from '../../store/testing/test-store.ts';
import { insertDocument } from '../../store/testing/test-vault.ts';
import { FamilyGraphService } from './family-graph-service.ts';

function openFamily() {
  const { store } = openTestStore();
  const family = new FamilyGraphService(store);
  // The document is inserted only on the first call for an id. A later call changes just the
  // trusted names, which is how a test plays a correction.
  const review = (id: string, names: Readonly<Record<string, string>>) => {
    if (!store.getListedDocument(id))
      insertDocument(store.db, id, { reviewed_at: '2026-01-02T00:00:00.000Z' });
    const fields = Object.fromEntries(Object.entries(names).map(([key, value]) => [key, { value }]));
    store.upsertDocumentAnnotation(id, 'trusted_metadata_v1', { version: 'v1', active: true, fields });
  };
  // Flattens each suggestion to its relation and source document, such as "spouse card".
  const hints = (ownerCandidate: string, relatedCandidate: string, excludeDocumentId: string | null = null) =>
    family
      .suggestRoles({ ownerCandidate, relatedCandidate, excludeDocumentId })
      .map(({ relation, sourceDocumentId }) => `${relation} ${sourceDocumentId}`);
  return { store, family, review, hints };
}

const ASHA = { ownerName: 'Asha Verma', spouseName: 'Harold Finch' };

test('a relationship holds while its document says so, and is confirmed once', () => {
  const { store, family, review, hints } = openFamily();
  review('card', ASHA);
  const confirmed = family.confirmFromReviewedDocument({ documentId: 'card', relation: 'spouse' });
  expect(family.confirmFromReviewedDocument({ documentId: 'card', relation: 'spouse' })).toEqual(confirmed);
  expect(confirmed).toMatchObject({ subjectName: 'Asha Verma', objectName: 'Harold Finch', revokedAt: null });
  // Names match whatever their case and the number of spaces between the words.
  expect(hints('ASHA  VERMA', 'harold finch')).toEqual(['spouse card']);
  // A document gives no hint about itself: with the only source excluded nothing is left. An empty
  // owner name matches nobody.
  expect([hints('Asha Verma', 'Harold Finch', 'card'), hints('', 'Harold Finch')]).toEqual([[], []]);

  // One changed letter is enough. The old pair stops being suggested and listed before anybody
  // confirms the new one.
  review('card', { ...ASHA, spouseName: 'Harald Finch' });
  expect([hints('Asha Verma', 'Harold Finch'), family.listRelationships()]).toEqual([[], []]);
  const corrected = family.confirmFromReviewedDocument({ documentId: 'card', relation: 'spouse' });
  expect(corrected.objectId).not.toBe(confirmed.objectId);
  // The superseded relationship can still be fetched by its id, but carries the time of its
  // revocation.
  expect(family.getRelationship(confirmed.id)?.revokedAt).not.toBeNull();

  // The row stays and is only marked as deleted, yet its people disappear from the list along with
  // the hint.
  store.db.run("UPDATE documents SET deleted_at = '2026-02-01' WHERE id = 'card'");
  expect([hints('Asha Verma', 'Harald Finch'), family.listPeople()]).toEqual([[], []]);
});

test('people of several documents become one, unless they are related', () => {
  const { family, review } = openFamily();
  review('card', ASHA);
  review('birth', { ownerName: 'Mina Finch', parentGuardianName: 'Harold Finch' });
  const marriage = family.confirmFromReviewedDocument({ documentId: 'card', relation: 'spouse' });
  const birth = family.confirmFromReviewedDocument({ documentId: 'birth', relation: 'father' });
  // Two people who are married to each other cannot be declared one person.
  expect(() =>
    family.confirmSamePerson({ personId: marriage.subjectId, samePersonId: marriage.objectId }),
  ).toThrow('recorded relationship');
  // Each document brought its own Harold Finch. Joining the two links Mina's family to Asha's.
  family.confirmSamePerson({ personId: marriage.objectId, samePersonId: birth.objectId });
  const namesWithin = (depth: number) =>
    family.getPersonNetwork(marriage.subjectId, depth)?.people.map(({ displayName }) => displayName);
  expect(namesWithin(1)).toEqual(['Asha Verma', 'Harold Finch']);
  // The first step leads from Asha to Harold, the second from the joined Harold to his daughter
  // Mina. Without the join she would be out of reach at any depth.
  expect(namesWithin(2)).toEqual(['Asha Verma', 'Harold Finch', 'Mina Finch']);
  expect(family.deletePerson(marriage.objectId)).toBe(true);
  // Harold was part of both relationships, and even the listing that includes revoked ones no
  // longer has them.
  expect(family.listRelationships({ includeRevoked: true })).toEqual([]);
  family.clearGraph();
  expect(family.getPersonNetwork(marriage.subjectId)).toBeNull();
});

test('only what two people of a reviewed document are to each other can be confirmed', () => {
  const { store, family, review } = openFamily();
  // The spouse is the owner's own name in full-width letters and another case, so both count as
  // the same person.
  review('card', { ownerName: 'Asha Verma', spouseName: 'ＡＳＨＡ verma' });
  insertDocument(store.db, 'unread');
  // Gives back a function, because toThrow has to make the call itself.
  const confirm = (documentId: string, relation: string) => () =>
    family.confirmFromReviewedDocument({ documentId, relation });
  expect(confirm('card', 'child')).toThrow('Unsupported relationship.');
  expect(confirm('unread', 'spouse')).toThrow('Review the document');
  expect(confirm('card', 'spouse')).toThrow('two distinct people');
  // The card names no parent or guardian, so there is no second person for this relation either.
  expect(confirm('card', 'father')).toThrow('two distinct people');
});

test('a caption that names two relations is settled by the family, for the person to look at', () => {
  const { family, review } = openFamily();
  review('card', ASHA);
  family.confirmFromReviewedDocument({ documentId: 'card', relation: 'spouse' });
  const open = {
    value: 'Harold Finch',
    candidateFields: ['parentGuardianName', 'spouseName'],
    printedLabel: 'Father / Husband',
  };
  const extraction = {
    ownerName: 'Asha Verma',
    ownerDecision: { status: 'accepted', reviewRequired: false, confidence: 0.8, evidence: 'Name' },
    relationshipAmbiguity: [open],
    fieldQuality: {},
  };
  // The id differs from "card", so the confirmed marriage may serve as a source for this document.
  const context = {
    rawText: 'Name: ASHA VERMA\nFather / Husband: Harold Finch',
    documentId: 'new',
    familyGraphService: family,
  };
  // The confirmed marriage decides for spouseName and the ambiguity is closed, but the field is
  // still marked for review.
  expect(applyFamilyGraphMetadataContext(extraction, context)).toMatchObject({
    spouseName: 'Harold Finch',
    fieldQuality: { spouseName: { status: 'needs_review', confidence: 0.72, evidence: 'Father / Husband' } },
    relationshipAmbiguity: [],
    familyGraphRoleSuggestions: [{ field: 'spouseName', sourceDocumentIds: ['card'] }],
    needsReview: true,
  });

  // Just below the 0.8 that was enough above, so the owner is too uncertain to build on.
  const unsure = { ...extraction, ownerDecision: { ...extraction.ownerDecision, confidence: 0.79 } };
  const confirmed = { ...context, trustedMetadata: { fields: { spouseName: { value: 'Another' } } } };
  // Each case spoils one condition: a sure owner, an empty spouse field, no trusted value for it,
  // the caption and name in the text, and a source other than the document itself. toBe demands
  // the very same object back, not an equal copy.
  for (const [left, given] of [
    [unsure, context],
    [{ ...extraction, spouseName: 'Known' }, context],
    [extraction, confirmed],
    [extraction, { ...context, rawText: 'Name: Asha Verma' }],
    [extraction, { ...context, documentId: 'card' }],
  ] as const)
    expect(applyFamilyGraphMetadataContext(left, given)).toBe(left);
});
