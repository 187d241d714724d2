import type { MembershipUpsert } from '@korvano/shared/sync/catalog/events.ts';
import type { CollectionRef, DocumentRef, ManualChoice } from '@korvano/shared/sync/catalog/operations.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { touchDocument } from '../document-touch.ts';
import { neighbouringId } from '../neighbouring-id.ts';
import type { CatalogContext } from './catalog-context.ts';
import {
  type FieldChange,
  fieldRevisions,
  MEMBERSHIP_FIELDS,
  type MembershipField,
  relationPath,
  setClock,
} from './field-clocks.ts';
import { isoTime } from './values.ts';

/** What people and rules say about one document and one collection. */
export interface Relation {
  readonly manual: ManualChoice;
  /** Whether a rule files the document there, or proposes to. */
  readonly aiIncluded: boolean;
}

/** A person's word stands above that of the rules. */
export function isMember({ manual, aiIncluded }: Relation): boolean {
  return manual === 'include' || (manual === 'inherit' && aiIncluded);
}

export function relationOf(
  db: DatabaseHandle,
  document: DocumentRef,
  collection: CollectionRef,
): Relation | null {
  const row = db.get<{ manual: ManualChoice; ai: number }>(
    `SELECT manual_choice AS manual, ai_included AS ai FROM catalog_memberships
     WHERE document_id = ? AND document_incarnation = ? AND collection_id = ? AND collection_incarnation = ?`,
    document.entityId,
    document.incarnationId,
    collection.entityId,
    collection.incarnationId,
  );
  return row ? { manual: row.manual, aiIncluded: row.ai === 1 } : null;
}

/** Writes the relation with the clocks of what has changed of it. The row that the screens read is the caller's. */
export function writeRelation(
  context: CatalogContext,
  document: DocumentRef,
  collection: CollectionRef,
  { manual, aiIncluded }: Relation,
  changed: readonly MembershipField[],
  change: FieldChange<MembershipField>,
): MembershipUpsert {
  const { db } = context;
  db.run(
    `INSERT INTO catalog_memberships (document_id, document_incarnation, collection_id, collection_incarnation,
       manual_choice, ai_included, revision)
     VALUES (?, ?, ?, ?, ?, ?, ?)
     ON CONFLICT DO UPDATE SET manual_choice = excluded.manual_choice, ai_included = excluded.ai_included,
       revision = excluded.revision`,
    document.entityId,
    document.incarnationId,
    collection.entityId,
    collection.incarnationId,
    manual,
    Number(aiIncluded),
    change.seq,
  );
  const pathOf = (field: MembershipField) => relationPath(collection, field);
  for (const field of changed) setClock(db, document, pathOf(field), change.stamp, change.seq);
  const fields = fieldRevisions(context, MEMBERSHIP_FIELDS, changed, { ...change, pathOf });
  return { type: 'membership.upsert', document, collection, manual, aiIncluded, fields };
}

/**
 * Brings the filing that the screens read in line with a relation. One that a person made and takes back again is the
 * rules' own, where they file the document too: a filing is more than a suggestion.
 */
export function projectFiling(
  { db, now }: CatalogContext,
  documentId: string,
  collectionId: string,
  relation: Relation,
): void {
  const stored = db.value<string>(
    'SELECT lower(source) FROM collection_memberships WHERE document_id = ? AND collection_id = ?',
    documentId,
    collectionId,
  );
  const source = filingSource(relation, stored);
  if (source === stored) return;
  if (source === undefined)
    db.run(
      'DELETE FROM collection_memberships WHERE document_id = ? AND collection_id = ?',
      documentId,
      collectionId,
    );
  else
    db.run(
      `INSERT INTO collection_memberships (id, collection_id, document_id, source, created_at, updated_at)
       VALUES (@id, @collectionId, @documentId, @source, @now, @now)
       ON CONFLICT (collection_id, document_id) DO UPDATE SET source = excluded.source, updated_at = excluded.updated_at`,
      { id: neighbouringId(), collectionId, documentId, source, now: isoTime(now()) },
    );
  touchDocument(db, documentId);
}

function filingSource(relation: Relation, stored: string | undefined): string | undefined {
  if (!isMember(relation)) return undefined;
  if (relation.manual === 'include') return 'user';
  return stored === undefined || stored === 'user' ? 'rule' : stored;
}
