import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { storedSourcePath } from '../document-source.ts';
import { movedUpdatedAtSql, touchDocument } from '../document-touch.ts';
import { parseJsonObject } from '../json-columns.ts';
import { deleteReading } from './reading-rows.ts';
import type { SearchIndexing } from './search-indexing.ts';
import type { VaultDatabase } from './vault-database.ts';

/** An earlier body of a document, kept in a file of its own. */
export interface DocumentVersion {
  readonly id: string;
  readonly documentId: string;
  /** From 1, unique for each document. */
  readonly versionNumber: number;
  readonly blobFileName: string;
  /** The document's name when the version was taken. */
  readonly originalName: string;
  readonly sourceType: string;
  readonly sourceLabel: string | null;
  readonly extension: string;
  readonly sizeBytes: number;
  readonly sha256: string;
  readonly iv: string;
  readonly tag: string;
  /** The sealed key that opens this body; null when the vault key itself does. */
  readonly wrappedDek: string | null;
  readonly createdReason: string;
  readonly restoredFromVersionId: string | null;
  readonly createdAt: string;
}

export interface DocumentVersionWithSnapshot extends DocumentVersion {
  /** What the document said of itself then. */
  readonly metadataSnapshot: JsonRecord;
}

type NamingFields = 'id' | 'versionNumber' | 'blobFileName' | 'originalName';

export interface DocumentVersionInput
  extends Pick<DocumentVersion, NamingFields>,
    Partial<Omit<DocumentVersion, NamingFields | 'documentId'>> {
  readonly metadataSnapshot?: object;
}

/** The file that becomes a document's current body. */
export interface DocumentBody
  extends Pick<DocumentRecord, 'sourcePath' | 'originalName' | 'vaultFileName' | 'extension' | 'sha256'> {
  readonly sizeBytes?: number;
  readonly iv: string;
  readonly tag: string;
  readonly wrappedDek?: string | null;
  readonly sourceType?: string | null;
}

/**
 * The rows of a document's versions. Files are the caller's: a body is in place before its row names it, and goes
 * only when no row does. Every write commits with its audit event or changes nothing.
 */
export interface DocumentVersions {
  /** Newest first. The document may be in the trash; throws when there is none. */
  listDocumentVersions(documentId: string): DocumentVersion[];
  getDocumentVersion(documentId: string, versionId: string): DocumentVersionWithSnapshot | undefined;
  getNextDocumentVersionNumber(documentId: string): number;
  /** Newest first. */
  listDocumentVersionBlobNames(documentId: string): Pick<DocumentVersion, 'id' | 'blobFileName'>[];
  /** Adds a version and leaves the document as it is. */
  recordDocumentVersionSnapshot(
    documentId: string,
    version: DocumentVersionInput,
  ): DocumentVersionWithSnapshot;
  /**
   * Gives the document another body and keeps the former one as the version. All that was read from the former body
   * goes, a person's confirmations included: the document then waits for a fresh reading, which the caller starts.
   * Searches find it by its name meanwhile, and also when nothing can read it.
   */
  commitDocumentReplacement(
    documentId: string,
    version: DocumentVersionInput,
    body: DocumentBody,
  ): DocumentRecord;
  /**
   * The same paper in a better file, with the former one kept as the version. All that is known of the document stays, and so
   * does its place among the edits of all devices: what a phone said of the paper before still comes in.
   */
  commitBetterBody(documentId: string, version: DocumentVersionInput, body: DocumentBody): DocumentRecord;
  /** The same file under another name and key: all that is known of the document stays. */
  putBackDocumentBody(
    documentId: string,
    body: Pick<DocumentBody, 'vaultFileName' | 'iv' | 'tag' | 'wrappedDek'>,
  ): void;
  /** Gives the version as it was. */
  deleteDocumentVersion(documentId: string, versionId: string): DocumentVersionWithSnapshot;
}

interface VersionRow {
  readonly id: string;
  readonly document_id: string;
  readonly version_number: number;
  readonly blob_file_name: string;
  readonly original_name: string;
  readonly source_type: string;
  readonly source_label: string | null;
  readonly extension: string;
  readonly size_bytes: number;
  readonly sha256: string;
  readonly iv: string;
  readonly tag: string;
  readonly wrapped_dek: string | null;
  readonly metadata_snapshot_json: string;
  readonly created_reason: string;
  readonly restored_from_version_id: string | null;
  readonly created_at: string;
}

/** The body's own columns, and those that describe a document which nothing has read yet. */
const REPLACE_BODY = `
  UPDATE documents SET
    source_path = @sourcePath, original_name = @originalName, vault_file_name = @vaultFileName,
    extension = @extension, size_bytes = @sizeBytes, sha256 = @sha256, iv = @iv, tag = @tag,
    wrapped_dek = @wrappedDek, source_type = @sourceType,
    status = 'queued', text_source = 'pending', ocr_confidence = 0, page_count = 1, vision_model = NULL,
    notes_json = '["Queued after document replacement"]', raw_text = '', doc_type = 'Other', provider_name = NULL,
    issue_date = NULL, expiry_date = NULL, renewal_date = NULL, amount = NULL, currency = NULL,
    extraction_confidence = 0, extraction_source = 'pending', review_required = 1, reviewed_at = NULL,
    statement_period_start = NULL, statement_period_end = NULL, owner_name = '', preview_subtype = '',
    is_subtype_guess = 0, updated_at = ${movedUpdatedAtSql('@now')}
  WHERE id = @id AND deleted_at IS NULL`;

/** What nobody could open may be open now. */
const IMPROVE_BODY = `
  UPDATE documents SET
    vault_file_name = @vaultFileName, extension = @extension, size_bytes = @sizeBytes, sha256 = @sha256, iv = @iv,
    tag = @tag, wrapped_dek = @wrappedDek,
    status = CASE status WHEN 'password_required' THEN 'queued' ELSE status END
  WHERE id = @id`;

export function documentVersions(
  store: VaultDatabase & Pick<SearchIndexing, 'indexWrittenDocument'>,
): DocumentVersions {
  const liveDocument = (documentId: string): DocumentRecord => {
    const document = store.repositories.documents.getDocument(documentId);
    if (!document) throw new Error('Document not found.');
    return document;
  };

  const rowsOf = (documentId: string) =>
    store.db.all<VersionRow>(
      'SELECT * FROM document_versions WHERE document_id = ? ORDER BY version_number DESC',
      documentId,
    );

  const getDocumentVersion = (documentId: string, versionId: string) => {
    const row = store.db.get<VersionRow>(
      'SELECT * FROM document_versions WHERE document_id = ? AND id = ?',
      documentId,
      versionId,
    );
    return row && { ...toVersion(row), metadataSnapshot: parseJsonObject(row.metadata_snapshot_json) };
  };

  const existingVersion = (documentId: string, versionId: string): DocumentVersionWithSnapshot => {
    const version = getDocumentVersion(documentId, versionId);
    if (!version) throw new Error('Document version not found.');
    return version;
  };

  const addVersion = (
    documentId: string,
    version: DocumentVersionInput,
    defaultReason: string,
    names: { readonly previousName: string; readonly currentName: string },
  ) => {
    const reason = version.createdReason || defaultReason;
    store.db.run(
      `INSERT INTO document_versions (id, document_id, version_number, blob_file_name, original_name, source_type,
         source_label, extension, size_bytes, sha256, iv, tag, wrapped_dek, metadata_snapshot_json, created_reason,
         restored_from_version_id, created_at)
       VALUES (@id, @documentId, @versionNumber, @blobFileName, @originalName, @sourceType,
         @sourceLabel, @extension, @sizeBytes, @sha256, @iv, @tag, @wrappedDek, @snapshot, @reason,
         @restoredFromVersionId, @createdAt)`,
      {
        id: version.id,
        documentId,
        versionNumber: version.versionNumber,
        blobFileName: version.blobFileName,
        originalName: version.originalName,
        sourceType: version.sourceType || 'local',
        sourceLabel: version.sourceLabel || null,
        extension: version.extension || '.bin',
        sizeBytes: version.sizeBytes ?? 0,
        sha256: version.sha256 ?? '',
        iv: version.iv ?? '',
        tag: version.tag ?? '',
        wrappedDek: version.wrappedDek || null,
        snapshot: JSON.stringify(version.metadataSnapshot ?? {}),
        reason,
        restoredFromVersionId: version.restoredFromVersionId || null,
        createdAt: version.createdAt || new Date().toISOString(),
      },
    );
    store.repositories.audit.logAuditEvent('document_version_created', documentId, {
      versionNumber: version.versionNumber,
      reason,
      ...names,
    });
  };

  /** So that a confirmation of the old body, made on a phone before this, cannot win over the new one. */
  const stampReplacement = (documentId: string) => {
    try {
      store.stampDocument(documentId);
    } catch (error) {
      console.warn(
        `[documents] could not stamp the replacement of ${documentId}: ${(error as Error)?.message}`,
      );
    }
  };

  return {
    listDocumentVersions(documentId) {
      if (!store.repositories.documents.getDocument(documentId, { includeDeleted: true }))
        throw new Error('Document not found.');
      return rowsOf(documentId).map(toVersion);
    },

    getDocumentVersion,

    getNextDocumentVersionNumber(documentId) {
      const last = store.db.value<number | null>(
        'SELECT MAX(version_number) FROM document_versions WHERE document_id = ?',
        documentId,
      );
      return (last ?? 0) + 1;
    },

    listDocumentVersionBlobNames: (documentId) =>
      rowsOf(documentId).map((row) => ({ id: row.id, blobFileName: row.blob_file_name })),

    recordDocumentVersionSnapshot(documentId, version) {
      return store.db.transaction(() => {
        const { originalName } = liveDocument(documentId);
        addVersion(documentId, version, 'snapshot', {
          previousName: originalName,
          currentName: originalName,
        });
        return existingVersion(documentId, version.id);
      });
    },

    commitDocumentReplacement(documentId, version, body) {
      return store.db.transaction(() => {
        const previous = liveDocument(documentId);
        addVersion(documentId, version, 'replacement', {
          previousName: previous.originalName,
          currentName: body.originalName,
        });
        store.db.run(REPLACE_BODY, {
          ...bodyColumns(documentId, body),
          sourcePath: storedSourcePath(body.sourcePath),
          originalName: body.originalName,
          sourceType: body.sourceType || 'local',
          now: new Date().toISOString(),
        });
        stampReplacement(documentId);
        store.repositories.processingJobs.completeProcessingJob(documentId);
        deleteReading(store, documentId);
        store.indexWrittenDocument(documentId);
        return liveDocument(documentId);
      });
    },

    commitBetterBody(documentId, version, body) {
      return store.db.transaction(() => {
        const { originalName } = liveDocument(documentId);
        addVersion(documentId, version, 'replacement', {
          previousName: originalName,
          currentName: originalName,
        });
        store.db.run(IMPROVE_BODY, bodyColumns(documentId, body));
        // They go by the numbers of the pages, which may lie in another order now.
        store.db.run('DELETE FROM document_reader_outputs WHERE document_id = ?', documentId);
        touchDocument(store.db, documentId);
        return liveDocument(documentId);
      });
    },

    putBackDocumentBody(documentId, { vaultFileName, iv, tag, wrappedDek }) {
      store.db.transaction(() => {
        store.db.run(
          'UPDATE documents SET vault_file_name = ?, iv = ?, tag = ?, wrapped_dek = ? WHERE id = ?',
          vaultFileName,
          iv,
          tag,
          wrappedDek || null,
          documentId,
        );
        touchDocument(store.db, documentId);
        store.repositories.audit.logAuditEvent('document_file_put_back', documentId, {});
      });
    },

    deleteDocumentVersion(documentId, versionId) {
      return store.db.transaction(() => {
        const version = existingVersion(documentId, versionId);
        store.db.run('DELETE FROM document_versions WHERE id = ?', versionId);
        store.repositories.audit.logAuditEvent('document_version_deleted', documentId, {
          versionId,
          versionNumber: version.versionNumber,
        });
        return version;
      });
    },
  };
}

const bodyColumns = (id: string, body: DocumentBody) => ({
  id,
  vaultFileName: body.vaultFileName,
  extension: body.extension,
  sizeBytes: body.sizeBytes ?? 0,
  sha256: body.sha256,
  iv: body.iv,
  tag: body.tag,
  // Absent too: the former key would leave the new body closed for ever.
  wrappedDek: body.wrappedDek || null,
});

function toVersion(row: VersionRow): DocumentVersion {
  return {
    id: row.id,
    documentId: row.document_id,
    versionNumber: row.version_number,
    blobFileName: row.blob_file_name,
    originalName: row.original_name,
    sourceType: row.source_type || 'local',
    sourceLabel: row.source_label || null,
    extension: row.extension,
    sizeBytes: row.size_bytes,
    sha256: row.sha256,
    iv: row.iv,
    tag: row.tag,
    wrappedDek: row.wrapped_dek,
    createdReason: row.created_reason,
    restoredFromVersionId: row.restored_from_version_id || null,
    createdAt: row.created_at,
  };
}
