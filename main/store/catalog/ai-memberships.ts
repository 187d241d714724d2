/*
 * Compares the filings that rules and suggestions made for one live document with the
 * `ai_included` flags that the catalogue last recorded, and publishes the differences as one
 * commit. `relationsOf` reads both sides in a single query, `publishChanges` hands those that
 * differ to `decideHere`, and each relation that a person decided is then projected onto the
 * filings again. All of this shares one write transaction, so the comparison and the commit see
 * the same rows.
 */
import type { CollectionRef, DocumentRef, ManualChoice } from '@korvano/shared/sync/catalog/operations.ts';
import type { FailureCode } from '@korvano/shared/sync/catalog/receipts.ts';
import { formatSeq } from '@korvano/shared/sync/catalog/seq.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { decideHere } from './authority-decision.ts';
import { type CatalogContext, installedMeta, readCatalogMeta } from './catalog-context.ts';
import { collectionRef } from './collections.ts';
import { documentRef } from './documents.ts';
import { clocksOf } from './field-clocks.ts';
import { projectFiling, type Relation, writeRelation } from './memberships.ts';

/**
 * `accepted: false` is no failure: the document isn't live or nothing differed, and `commitSeq` is
 * given all the same.
 */
export type ReconcileResult =
  | { readonly accepted: boolean /** A sequence string. */; readonly commitSeq: string }
  | { readonly failure: { readonly code: Extract<FailureCode, 'TEMPORARILY_UNAVAILABLE'> } };

interface FiledRelation extends Relation {
  readonly collection: CollectionRef;
  /** What the rules say now. */
  readonly isFiled: boolean;
}

/**
 * Publishes what rules and suggestions have changed of a document's collections, as a decision of this desktop. What people
 * decided stands: a filing against it goes away again.
 */
export function publishAiMemberships(context: CatalogContext, documentId: string): ReconcileResult {
  const { db } = context;
  // Asked before the transaction, because `installedMeta` throws without a catalogue, where the
  // caller is to get a failure code.
  if (!readCatalogMeta(db)) return { failure: { code: 'TEMPORARILY_UNAVAILABLE' } };
  return db.writingTransaction(() => {
    const document = liveDocumentRef(db, documentId);
    const relations = document ? relationsOf(db, document) : [];
    const changed = relations.filter(({ isFiled, aiIncluded }) => isFiled !== aiIncluded);
    const accepted =
      document !== undefined && changed.length > 0 && publishChanges(context, document, changed);
    // Runs even when nothing was published. With `manual` 'exclude', `aiIncluded` true and a new
    // rule filing, the two flags agree and `changed` is empty, yet that filing still has to go.
    for (const { collection, ...relation } of relations)
      if (relation.manual !== 'inherit') projectFiling(context, documentId, collection.entityId, relation);
    return { accepted, commitSeq: formatSeq(installedMeta(db).commitSeq) };
  });
}

function publishChanges(
  context: CatalogContext,
  document: DocumentRef,
  changed: readonly FiledRelation[],
): boolean {
  // The callback gives a change whenever it is called, so this returns true. Only the 'ai' half is
  // named as changed; `manual` is passed on as it was read.
  return decideHere(context, (at) => {
    const change = { ...at, clocks: clocksOf(context.db, document) };
    return {
      command: {
        type: 'authority.ai_membership',
        document,
        collections: changed.map(({ collection, isFiled }) => ({ collection, aiIncluded: isFiled })),
      },
      events: changed.map(({ collection, manual, isFiled }) =>
        writeRelation(context, document, collection, { manual, aiIncluded: isFiled }, ['ai'], change),
      ),
    };
  });
}

function liveDocumentRef(db: DatabaseHandle, documentId: string): DocumentRef | undefined {
  const incarnation = db.value<string>(
    'SELECT incarnation_id FROM catalog_documents WHERE entity_id = ?',
    documentId,
  );
  return incarnation === undefined ? undefined : documentRef(documentId, incarnation);
}

interface RelationRow {
  readonly id: string;
  readonly incarnation: string;
  readonly manual: ManualChoice | null;
  readonly ai: number | null;
  readonly isFiled: 0 | 1;
}

/**
 * The live collections that the document has a relation to, or that rules file it in. Where a person decided, the rules'
 * filing is hidden behind theirs, so that its absence says nothing.
 */
function relationsOf(db: DatabaseHandle, { entityId, incarnationId }: DocumentRef): FiledRelation[] {
  // Both incarnations are part of the join, so a relation from an earlier lifetime of the document
  // or the collection doesn't count.
  return db
    .all<RelationRow>(
      `SELECT collection.entity_id AS id, collection.incarnation_id AS incarnation,
         relation.manual_choice AS manual, relation.ai_included AS ai, filing.id IS NOT NULL AS isFiled
       FROM catalog_collections collection
       LEFT JOIN catalog_memberships relation
         ON relation.document_id = @entityId AND relation.document_incarnation = @incarnationId
         AND relation.collection_id = collection.entity_id
         AND relation.collection_incarnation = collection.incarnation_id
       LEFT JOIN collection_memberships filing
         ON filing.document_id = @entityId AND filing.collection_id = collection.entity_id
         AND lower(filing.source) IN ('ai', 'rule')
       WHERE relation.document_id IS NOT NULL OR filing.id IS NOT NULL
       ORDER BY collection.entity_id`,
      { entityId, incarnationId },
    )
    .map(({ id, incarnation, manual, ai, isFiled }) => {
      const relation = { manual: manual ?? 'inherit', aiIncluded: ai === 1 };
      // With 'include', `ai` 1 and no automatic filing, `isFiled` takes over the recorded true and
      // nothing is published. With 'inherit' the same rows give false, and the end of the filing
      // is published.
      const isHidden = relation.manual !== 'inherit' && !isFiled;
      return {
        ...relation,
        collection: collectionRef(id, incarnation),
        isFiled: isHidden ? relation.aiIncluded : isFiled === 1,
      };
    });
}
