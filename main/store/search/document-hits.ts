import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { listedDocumentsById } from '../documents-by-id.ts';

/** How far a document's metadata was confirmed: by a person's own values, by a person's review, or not at all. */
export type SearchTrustLevel = 'trusted' | 'reviewed' | 'extracted';

/** A document that a search found. Its text is left unread. */
export interface FoundDocument extends DocumentListRecord {
  readonly searchTrustLevel: SearchTrustLevel;
}

/** The documents of a search in the order of the ids, each with its trust level. One that is gone is left out. */
export function foundDocuments(db: DatabaseHandle, ids: readonly string[]): FoundDocument[] {
  const documents = listedDocumentsById(db, ids);
  const isTrusted = trustedAmong(db, ids);
  return ids.flatMap((id) => {
    const document = documents.get(id);
    if (!document) return [];
    const isReviewed = document.reviewedAt && !document.reviewRequired;
    return {
      ...document,
      searchTrustLevel: isTrusted.has(id) ? 'trusted' : isReviewed ? 'reviewed' : 'extracted',
    };
  });
}

/** Those of the documents that hold values of the person's own. */
export function trustedAmong(db: DatabaseHandle, ids: readonly string[]): ReadonlySet<string> {
  const trusted = db.all<{ id: string }>(
    `SELECT document_id AS id FROM document_annotations
     WHERE annotation_type = 'trusted_metadata_v1' AND document_id IN (SELECT value FROM json_each(?))`,
    JSON.stringify(ids),
  );
  return new Set(trusted.map(({ id }) => id));
}
