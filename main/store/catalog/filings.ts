import type { Projection } from '@korvano/shared/sync/catalog/events.ts';
import type { CollectionRef, DocumentRef } from '@korvano/shared/sync/catalog/operations.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import type { CatalogContext } from './catalog-context.ts';
import { collectionRef } from './collections.ts';
import type { FieldChange, MembershipField } from './field-clocks.ts';
import { recoveryPayload } from './lifetimes.ts';
import { writeRelation } from './memberships.ts';
import type { Extensions } from './values.ts';

/** The collections that the document has a relation to, by the order of their ids. */
export function relatedCollections(db: DatabaseHandle, document: DocumentRef): CollectionRef[] {
  return db
    .all<{ id: string; incarnation: string }>(
      `SELECT collection_id AS id, collection_incarnation AS incarnation FROM catalog_memberships
       WHERE document_id = ? AND document_incarnation = ? ORDER BY collection_id`,
      document.entityId,
      document.incarnationId,
    )
    .map(({ id, incarnation }) => collectionRef(id, incarnation));
}

/** What is kept of a document in the trash that its filings there don't tell. */
interface KeptFilings {
  readonly extensions: Extensions;
  /** The collections that a person took the document out of. Missing in a payload of another device. */
  readonly excluded?: readonly string[];
}

export function keptFilings(db: DatabaseHandle, document: DocumentRef): KeptFilings {
  return { extensions: {}, excluded: excludedCollections(db, document.entityId) };
}

/** The collections that a person took the live document out of: no rule may file it there. */
export function excludedCollections(db: DatabaseHandle, documentId: string): string[] {
  return db.column<string>(
    `SELECT collection_id FROM catalog_memberships WHERE document_id = ? AND manual_choice = 'exclude'
     ORDER BY collection_id`,
    documentId,
  );
}

interface FiledRow {
  readonly id: string;
  readonly incarnation: string;
  readonly isExcluded: 0 | 1;
  readonly isOwn: 0 | 1;
}

/** Sets the relations of a restored document as its filings say, which have waited in the trash with it. */
export function refileDocument(
  context: CatalogContext,
  document: DocumentRef,
  deletionId: string,
  change: FieldChange<MembershipField>,
): Projection[] {
  const kept = recoveryPayload(context, deletionId)?.payload as KeptFilings | undefined;
  const rows = context.db.all<FiledRow>(
    `SELECT collection.entity_id AS id, collection.incarnation_id AS incarnation,
       filing.source IS NULL AS isExcluded, lower(filing.source) IS 'user' AS isOwn
     FROM catalog_collections collection
     LEFT JOIN collection_memberships filing
       ON filing.collection_id = collection.entity_id AND filing.document_id = @documentId
     WHERE (filing.source IS NULL AND collection.entity_id IN (SELECT value FROM json_each(@excluded)))
       OR (filing.source IS NOT NULL AND (collection.allows_manual = 1 OR lower(filing.source) <> 'user'))
     ORDER BY collection.entity_id`,
    { documentId: document.entityId, excluded: JSON.stringify(kept?.excluded ?? []) },
  );
  return rows.map(({ id, incarnation, isExcluded, isOwn }) => {
    const manual = isExcluded ? 'exclude' : isOwn ? 'include' : 'inherit';
    const relation = { manual, aiIncluded: manual === 'inherit' } as const;
    return writeRelation(
      context,
      document,
      collectionRef(id, incarnation),
      relation,
      ['manual', 'ai'],
      change,
    );
  });
}
