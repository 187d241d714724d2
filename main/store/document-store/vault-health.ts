import { readSearchIndexStats, type SearchIndexStats } from '../search/search-index-stats.ts';
import type { DocumentAnnotations } from './annotations.ts';
import type { VaultDatabase } from './vault-database.ts';

/** How far a document's values can be relied on: confirmed as trusted, reviewed by a person, or only read. */
export type SearchTrust = 'trusted' | 'reviewed' | 'extracted';

export interface VaultHealth {
  /** `extracted` also for a document that is missing or in the trash. */
  getDocumentSearchTrust(documentId: string): SearchTrust;
  /** Vectors of another model than the named one count as missing. */
  getSearchIndexStats(embeddingModel?: string): SearchIndexStats;
  /**
   * How many failed jobs would go with the vault; those whose documents keep an earlier reading are none, and neither are
   * those whose files are kept elsewhere.
   */
  getRestoreBlockingFailedJobCount(isKept?: (file: string) => boolean): number;
  /** When the first paper or item came that the vault still holds; null while it is empty. */
  getFilledSince(): string | null;
}

export function vaultHealth(store: VaultDatabase & DocumentAnnotations): VaultHealth {
  return {
    getDocumentSearchTrust(documentId) {
      const trusted = store.annotationOf(documentId, 'trusted_metadata_v1');
      if (trusted && trusted.active !== false) return 'trusted';
      const isReviewed = store.db.get(
        `SELECT 1 FROM documents
         WHERE id = ? AND deleted_at IS NULL AND reviewed_at <> '' AND review_required = 0`,
        documentId,
      );
      return isReviewed ? 'reviewed' : 'extracted';
    },

    getSearchIndexStats: (embeddingModel) =>
      readSearchIndexStats(store.db, store.repositories, embeddingModel),

    getRestoreBlockingFailedJobCount: (isKept = () => false) =>
      store.db
        .all<{ file: string }>(
          `SELECT d.vault_file_name AS file FROM processing_jobs job JOIN documents d ON d.id = job.document_id
           WHERE job.status = 'failed' AND d.deleted_at IS NULL AND d.status NOT IN ('ready', 'needs_review')`,
        )
        .filter(({ file }) => !isKept(file)).length,

    getFilledSince: () =>
      store.db.value<string | null>(
        `SELECT MIN(since) FROM (
           SELECT MIN(imported_at) AS since FROM documents WHERE deleted_at IS NULL
           UNION ALL SELECT MIN(created_at) FROM credential_entries WHERE deleted_at IS NULL)`,
      ) ?? null,
  };
}
