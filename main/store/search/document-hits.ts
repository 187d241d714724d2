import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { SearchTrustLevel } from '@korvano/shared/search/search-results.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { listedDocumentsById } from '../documents-by-id.ts';
import { keptRows } from './kept-rows.ts';

/** A document that a search found. Its text is left unread. */
export interface FoundDocument extends DocumentListRecord {
  readonly searchTrustLevel: SearchTrustLevel;
}

type Confirmed = Exclude<SearchTrustLevel, 'extracted'>;

/** What searches read of the documents that they found. */
export interface DocumentHits {
  /** Each with its trust level. One that is gone is left out. */
  documentsOf(ids: readonly string[]): ReadonlyMap<string, FoundDocument>;
  /** Those of the documents that a person confirmed. */
  trustOf(ids: readonly string[]): ReadonlyMap<string, Confirmed>;
}

const MOST_DOCUMENTS = 1_000;
const MOST_CONFIRMED = 20_000;

const CONFIRMED = `
  SELECT id, 'reviewed' AS trust FROM documents
  WHERE id IN (SELECT value FROM json_each(@ids)) AND review_required = 0 AND reviewed_at > ''
  UNION ALL
  SELECT document_id, 'trusted' FROM document_annotations
  WHERE document_id IN (SELECT value FROM json_each(@ids)) AND annotation_type = 'trusted_metadata_v1'
    AND CASE WHEN json_valid(content_json) THEN content_json ->> '$.active' END IS NOT 0`;

export function documentHits(db: DatabaseHandle): DocumentHits {
  const readVersion = () => db.dataVersion;
  const trustOf = keptRows(readVersion, MOST_CONFIRMED, (ids: readonly string[]) => {
    const rows = db.all<{ id: string; trust: Confirmed }>(CONFIRMED, { ids: JSON.stringify(ids) });
    return new Map(rows.map(({ id, trust }) => [id, trust]));
  });
  return {
    trustOf,
    documentsOf: keptRows(readVersion, MOST_DOCUMENTS, (ids: readonly string[]) => {
      const trust = trustOf(ids);
      const documents = [...listedDocumentsById(db, ids).values()].map((document) =>
        Object.assign(document, { searchTrustLevel: trust.get(document.id) ?? ('extracted' as const) }),
      );
      return new Map(documents.map((document) => [document.id, document]));
    }),
  };
}
