import type { VaultDatabase } from './vault-database.ts';

export interface MaintainedDocument {
  readonly id: string;
  readonly name: string;
}

/** Which documents maintenance takes next, so that each run goes on where the last one stopped. */
export interface MaintainedDocuments {
  /** Those that nobody confirmed and whose details were made out longest ago, or never. */
  listLongestUnread(limit: number): MaintainedDocument[];
  /** Those whose text comes from earlier readers, newest import first; all of them when told so. */
  listForReaders(limit: number, includeAlreadyRead: boolean): MaintainedDocument[];
}

const TODAYS_READERS = "(LOWER(text_source) GLOB 'gateway_*' OR LOWER(text_source) GLOB 'native_ocr_*')";

export function maintainedDocuments(store: VaultDatabase): MaintainedDocuments {
  return {
    listLongestUnread: (limit) =>
      store.db.all(
        `SELECT d.id, d.original_name AS name FROM documents d
         WHERE d.deleted_at IS NULL AND COALESCE(d.reviewed_at, '') = ''
         ORDER BY (SELECT MAX(updated_at) FROM document_annotations
           WHERE document_id = d.id AND annotation_type = 'extraction_reliability_v1') LIMIT ?`,
        limit,
      ),

    listForReaders: (limit, includeAlreadyRead) =>
      store.db.all(
        `SELECT id, original_name AS name FROM documents
         WHERE deleted_at IS NULL ${includeAlreadyRead ? '' : `AND (text_source IS NULL OR NOT ${TODAYS_READERS})`}
         ORDER BY imported_at DESC LIMIT ?`,
        limit,
      ),
  };
}
