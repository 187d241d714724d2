import type { DocumentListRecord, DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { type CatalogWriter, deciderAbout } from '../catalog-writer.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import {
  type DocumentRow,
  type JoinedColumns,
  SELECT_DOCUMENTS,
  SELECT_LISTED_DOCUMENTS,
  toDocumentListRecord,
  toDocumentRecord,
} from '../document-rows.ts';
import { normalizeSourceType, storedSourcePath } from '../document-source.ts';
import { changedNowSql, movedUpdatedAtSql } from '../document-touch.ts';
import { forgetVerdicts } from '../organization/kept-verdicts.ts';
import type { DocumentContext } from './document-context.ts';
import { spokenTitlesOf } from './document-titles.ts';

/** What the first save settles for good; renames and a new file have writes of their own. */
type FileFields =
  | 'id'
  | 'sourcePath'
  | 'originalName'
  | 'vaultFileName'
  | 'extension'
  | 'sizeBytes'
  | 'sha256'
  | 'iv'
  | 'tag'
  | 'importedAt';

type SavedFields =
  | 'createdAt'
  | 'textSource'
  | 'ocrConfidence'
  | 'pageCount'
  | 'visionModel'
  | 'notes'
  | 'rawText'
  | 'docType'
  | 'providerName'
  | 'issueDate'
  | 'expiryDate'
  | 'renewalDate'
  | 'amount'
  | 'currency'
  | 'extractionConfidence'
  | 'extractionSource'
  | 'reviewRequired'
  | 'reviewedAt'
  | 'folderId'
  | 'sourceType'
  | 'statementPeriodStart'
  | 'statementPeriodEnd'
  | 'wrappedDek';

/** A whole document as it is saved; a stored record is one. */
export type DocumentInput = Pick<DocumentRecord, FileFields | 'status'> & {
  readonly [Field in SavedFields]?: DocumentRecord[Field] | null;
};

/** The documents as they are stored. Nothing here reaches those in the trash unless it says so. */
export interface StoredDocuments {
  /**
   * Writes the whole document. Of one that is there, the file's own fields stay as they are, and its text, folder and
   * key are replaced only by others, never erased; every other field takes the given value or its default. Change some
   * fields with `updateDocumentStatus`. Throws with the code `vault_locked` when there is a text and no vault key.
   */
  saveDocument(document: DocumentInput): void;
  getDocument(id: string, options?: { readonly includeDeleted?: boolean }): DocumentRecord | null;
  /** The live document with its text left unread, for whoever needs only the rest. */
  getListedDocument(id: string): DocumentListRecord | null;
  /** What notices call the document; null when only its file has a name. */
  getDocumentTitle(id: string): string | null;
  /** Newest import first, with their texts; all of them without a limit above 0. */
  listDocuments(limit?: number | null): DocumentRecord[];
  /** The same with the texts left unread, which in a large vault are most of it. */
  listLibrary(limit?: number | null): DocumentListRecord[];
}

const LIVE_NEWEST_FIRST = 'd.deleted_at IS NULL ORDER BY d.imported_at DESC, d.id DESC LIMIT ?';

const UPSERT_DOCUMENT = `
  INSERT INTO documents (id, source_path, original_name, vault_file_name, extension, size_bytes, sha256, iv, tag,
    imported_at, status, text_source, ocr_confidence, page_count, vision_model, notes_json, raw_text, doc_type,
    provider_name, issue_date, expiry_date, renewal_date, amount, currency, extraction_confidence, extraction_source,
    review_required, reviewed_at, folder_id, source_type, statement_period_start, statement_period_end, wrapped_dek,
    created_at, updated_at)
  VALUES (@id, @sourcePath, @originalName, @vaultFileName, @extension, @sizeBytes, @sha256, @iv, @tag,
    @importedAt, @status, @textSource, @ocrConfidence, @pageCount, @visionModel, @notes, @rawText, @docType,
    @providerName, @issueDate, @expiryDate, @renewalDate, @amount, @currency, @extractionConfidence, @extractionSource,
    @reviewRequired, @reviewedAt, @folderId, @sourceType, @statementPeriodStart, @statementPeriodEnd, @wrappedDek,
    @createdAt, ${changedNowSql('@now')})
  ON CONFLICT (id) DO UPDATE SET
    ${[
      'status',
      'text_source',
      'ocr_confidence',
      'page_count',
      'vision_model',
      'notes_json',
      'doc_type',
      'provider_name',
      'issue_date',
      'expiry_date',
      'renewal_date',
      'amount',
      'currency',
      'extraction_confidence',
      'extraction_source',
      'review_required',
      'reviewed_at',
      'source_type',
      'statement_period_start',
      'statement_period_end',
    ]
      .map((column) => `${column} = excluded.${column}`)
      .join(', ')},
    raw_text = CASE WHEN excluded.raw_text = '' THEN documents.raw_text ELSE excluded.raw_text END,
    folder_id = COALESCE(excluded.folder_id, documents.folder_id),
    -- A key opens only the body that it was made with, and the record may be older than the stored one.
    wrapped_dek = CASE WHEN excluded.wrapped_dek <> '' AND excluded.iv = documents.iv AND excluded.tag = documents.tag
      THEN excluded.wrapped_dek ELSE documents.wrapped_dek END,
    updated_at = ${movedUpdatedAtSql('excluded.updated_at')}`;

export function storedDocuments(context: DocumentContext): StoredDocuments {
  const { db, index } = context;
  return {
    saveDocument(document) {
      writeDocument(context, document);
      index(document.id);
    },

    getDocument: (id, options = {}) => findDocument(context, id, options.includeDeleted),

    getListedDocument: (id) => findListedDocument(context, id),

    getDocumentTitle: (id) => spokenTitlesOf(db, [id]).get(id) ?? null,

    listDocuments: (limit) => documentsWhere(context, LIVE_NEWEST_FIRST, [limitOf(limit)]),

    listLibrary: (limit) => listedDocumentsWhere(db, LIVE_NEWEST_FIRST, [limitOf(limit)]),
  };
}

/** As `saveDocument`; whoever calls it brings the search entry in line. */
export function writeDocument(context: DocumentContext, document: DocumentInput): void {
  const folderId = document.folderId || null;
  context.db.transaction(() => {
    const writer = deciderAbout(document.id, context.catalog());
    if (writer) writeWithCatalog(context, writer, document, folderId);
    else writeRow(context, document, folderId);
  });
}

/** Only the catalogue files documents while it decides. */
function writeWithCatalog(
  context: DocumentContext,
  writer: CatalogWriter,
  document: DocumentInput,
  folderId: string | null,
): void {
  const { id, sha256, sizeBytes, extension } = document;
  const isKnown = writer.knowsDocument(id);
  const isBack =
    isKnown && !context.db.get('SELECT 1 FROM documents WHERE id = ?', id) && writer.isPurged(id);
  writeRow(context, document, null);
  if (!isKnown) writer.registerDocument(id, { documentId: id, sha256, sizeBytes, extension });
  if (isBack) writer.documentReturned(id);
  const filedIn = isKnown
    ? context.db.value<string>('SELECT folder_id FROM documents WHERE id = ?', id)
    : null;
  if (folderId && folderId !== filedIn) writer.fileDocument(id, folderId);
}

function writeRow({ db, cipher }: DocumentContext, document: DocumentInput, folderId: string | null): void {
  if (document.rawText) forgetVerdicts(db, document.id);
  const now = new Date().toISOString();
  db.run(UPSERT_DOCUMENT, {
    id: document.id,
    sourcePath: storedSourcePath(document.sourcePath),
    originalName: document.originalName,
    vaultFileName: document.vaultFileName,
    extension: document.extension,
    sizeBytes: document.sizeBytes,
    sha256: document.sha256,
    iv: document.iv,
    tag: document.tag,
    importedAt: document.importedAt,
    status: document.status,
    textSource: document.textSource || null,
    ocrConfidence: document.ocrConfidence ?? 0,
    pageCount: document.pageCount ?? 1,
    visionModel: document.visionModel || null,
    notes: JSON.stringify(document.notes ?? []),
    rawText: document.rawText ? cipher.seal('document_text', [document.id], document.rawText) : '',
    docType: document.docType || 'Other',
    providerName: document.providerName || null,
    issueDate: document.issueDate || null,
    expiryDate: document.expiryDate || null,
    renewalDate: document.renewalDate || null,
    amount: document.amount ?? null,
    currency: document.currency || null,
    extractionConfidence: document.extractionConfidence ?? 0,
    extractionSource: document.extractionSource || 'unknown',
    reviewRequired: Number(document.reviewRequired ?? false),
    reviewedAt: document.reviewedAt || null,
    folderId,
    sourceType: normalizeSourceType(document.sourceType, document.sourcePath),
    statementPeriodStart: document.statementPeriodStart || null,
    statementPeriodEnd: document.statementPeriodEnd || null,
    wrappedDek: document.wrappedDek ?? null,
    createdAt: document.createdAt || now,
    now,
  });
}

/** As the database counts: -1 for all. */
function limitOf(limit: number | null | undefined): number {
  return typeof limit === 'number' && Number.isFinite(limit) && limit > 0 ? Math.ceil(limit) : -1;
}

/** The live document, or when told so also one in the trash. */
export function findDocument(
  context: DocumentContext,
  id: string,
  includeDeleted = false,
): DocumentRecord | null {
  const [document] = documentsWhere(context, 'd.id = ? AND (? OR d.deleted_at IS NULL)', [
    id,
    Number(includeDeleted),
  ]);
  return document ?? null;
}

/** The live document with its text left unread. */
export function findListedDocument({ db }: DocumentContext, id: string): DocumentListRecord | null {
  return listedDocumentsWhere(db, 'd.id = ? AND d.deleted_at IS NULL', [id])[0] ?? null;
}

/** Full records of rows named `d`, with `usage` beside them; the condition may go on with an order and a limit. */
export function documentsWhere(
  { db, cipher }: Pick<DocumentContext, 'db' | 'cipher'>,
  condition: string,
  values: readonly (string | number)[] = [],
): DocumentRecord[] {
  return db
    .all<DocumentRow & JoinedColumns>(`${SELECT_DOCUMENTS} WHERE ${condition}`, ...values)
    .map((row) => toDocumentRecord(row, cipher));
}

/** The same with their texts left unread. */
export function listedDocumentsWhere(
  db: DatabaseHandle,
  condition: string,
  values: readonly (string | number)[] = [],
): DocumentListRecord[] {
  return db
    .all<DocumentRow & JoinedColumns>(`${SELECT_LISTED_DOCUMENTS} WHERE ${condition}`, ...values)
    .map(toDocumentListRecord);
}

/** The live document; throws when there is none. */
export function liveDocument(context: DocumentContext, id: string): DocumentRecord {
  const document = findDocument(context, id);
  if (!document) throw new Error('Document not found.');
  return document;
}
