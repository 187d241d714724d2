import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { listedDocumentsById } from '../documents-by-id.ts';
import { keptRows } from './kept-rows.ts';

/** How far a document's metadata was confirmed: by a person's own values, by a person's review, or not at all. */
export type SearchTrustLevel = 'trusted' | 'reviewed' | 'extracted';

/** A document that a search found. Its text is left unread. */
export interface FoundDocument extends DocumentListRecord {
  readonly searchTrustLevel: SearchTrustLevel;
}

/** What searches read of the documents that they found. */
export interface DocumentHits {
  /** Each with its trust level. One that is gone is left out. */
  documentsOf(ids: readonly string[]): ReadonlyMap<string, FoundDocument>;
  /** Those of the documents that hold values of the person's own. */
  trustedAmong(ids: readonly string[]): ReadonlyMap<string, true>;
}

const MOST_DOCUMENTS = 1_000;
const MOST_TRUSTED = 20_000;

export function documentHits(db: DatabaseHandle): DocumentHits {
  const readVersion = () => db.dataVersion;
  const trustedAmong = keptRows(readVersion, MOST_TRUSTED, (ids: readonly string[]) => {
    const trusted = db.column<string>(
      `SELECT document_id FROM document_annotations
       WHERE annotation_type = 'trusted_metadata_v1' AND document_id IN (SELECT value FROM json_each(?))`,
      JSON.stringify(ids),
    );
    return new Map(trusted.map((id) => [id, true as const]));
  });
  return {
    trustedAmong,
    documentsOf: keptRows(readVersion, MOST_DOCUMENTS, (ids: readonly string[]) => {
      const isTrusted = trustedAmong(ids);
      const documents = [...listedDocumentsById(db, ids).values()].map((document) => {
        const isReviewed = document.reviewedAt && !document.reviewRequired;
        const searchTrustLevel = isTrusted.has(document.id)
          ? 'trusted'
          : isReviewed
            ? 'reviewed'
            : 'extracted';
        return Object.assign(document, { searchTrustLevel } as const);
      });
      return new Map(documents.map((document) => [document.id, document]));
    }),
  };
}
