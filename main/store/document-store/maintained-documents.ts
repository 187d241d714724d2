import { SOURCE } from '@korvano/shared/metadata/extraction-provenance.ts';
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

const READING = 'extraction_reliability_v1';
/** The others would come first again and again, and nothing after them would have its turn. */
const CAN_BE_READ = `COALESCE(d.reviewed_at, '') = '' AND octet_length(d.raw_text) > 0
  AND d.extraction_source IS NOT '${SOURCE.CLOUD_AI}'`;
const TODAYS_READERS = "(LOWER(text_source) GLOB 'gateway_*' OR LOWER(text_source) GLOB 'native_ocr_*')";

export function maintainedDocuments(store: VaultDatabase): MaintainedDocuments {
  return {
    listLongestUnread(limit) {
      const unread = store.db.all<MaintainedDocument>(
        `WITH unread AS MATERIALIZED (
           SELECT id FROM documents d INDEXED BY idx_documents_live
           WHERE deleted_at IS NULL AND NOT EXISTS (
             SELECT 1 FROM document_annotations WHERE document_id = d.id AND annotation_type = '${READING}'))
         SELECT d.id, d.original_name AS name FROM unread CROSS JOIN documents d ON d.id = unread.id
         WHERE ${CAN_BE_READ} LIMIT ?`,
        limit,
      );
      // In the order of an index, so that no more of the vault is looked at than is asked for.
      const read = store.db.all<MaintainedDocument>(
        `SELECT d.id, d.original_name AS name FROM document_annotations reading
         CROSS JOIN documents d ON d.id = reading.document_id
         WHERE reading.annotation_type = '${READING}' AND d.deleted_at IS NULL AND ${CAN_BE_READ}
         ORDER BY reading.updated_at LIMIT ?`,
        limit - unread.length,
      );
      return [...unread, ...read];
    },

    listForReaders: (limit, includeAlreadyRead) =>
      store.db.all(
        `SELECT id, original_name AS name FROM documents
         WHERE deleted_at IS NULL ${includeAlreadyRead ? '' : `AND (text_source IS NULL OR NOT ${TODAYS_READERS})`}
         ORDER BY imported_at DESC LIMIT ?`,
        limit,
      ),
  };
}
