import { existsSync, readFileSync, rmSync } from 'node:fs';
import { isRecord, type JsonRecord } from '@korvano/shared/json/records.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import type { DocumentInput, StoredDocuments } from './stored-documents.ts';

/**
 * Takes the documents of an early build, which kept them in a readable JSON file, into an empty vault, all or none, and
 * deletes the file. It stays while it holds a document that the vault has never had. Throws when it is no JSON.
 */
export function importLegacyDocuments(
  db: DatabaseHandle,
  { saveDocument }: Pick<StoredDocuments, 'saveDocument'>,
  path: string,
): void {
  if (!existsSync(path)) return;
  const list: unknown = JSON.parse(readFileSync(path, 'utf8'));
  const documents = (Array.isArray(list) ? list : []).filter(isRecord).map(fromLegacy);
  if (documents.length === 0) return;
  db.transaction(() => {
    if (db.get('SELECT 1 FROM documents LIMIT 1')) return;
    for (const document of documents) saveDocument(document);
  });
  const unknown = db.value<number>(
    `SELECT COUNT(*) FROM json_each(?)
     WHERE value NOT IN (SELECT id FROM documents) AND value NOT IN (SELECT document_id FROM document_deletions)`,
    JSON.stringify(documents.map(({ id }) => id)),
  );
  if (unknown === 0) rmSync(path);
}

function fromLegacy(entry: JsonRecord): DocumentInput {
  const text = (key: string) => textOf(entry[key]);
  const importedAt = text('importedAt') || new Date().toISOString();
  const status = text('status') || 'needs_review';
  const isReady = status === 'ready';
  return {
    id: text('id'),
    sourcePath: text('sourcePath'),
    originalName: text('originalName'),
    vaultFileName: text('vaultFileName'),
    extension: text('extension') || '.bin',
    sizeBytes: numberOf(entry['sizeBytes']) ?? 0,
    sha256: text('sha256'),
    iv: text('iv'),
    tag: text('tag'),
    importedAt,
    status,
    textSource: text('textSource') || 'legacy',
    ocrConfidence: numberOf(entry['ocrConfidence']),
    pageCount: numberOf(entry['pageCount']) || 1,
    visionModel: text('visionModel'),
    notes: Array.isArray(entry['notes']) ? entry['notes'] : [],
    rawText: text('rawText'),
    docType: text('docType'),
    providerName: text('providerName'),
    issueDate: text('issueDate'),
    expiryDate: text('expiryDate'),
    renewalDate: text('renewalDate'),
    amount: numberOf(entry['amount']) || null,
    currency: text('currency'),
    extractionConfidence: numberOf(entry['extractionConfidence']),
    extractionSource: text('extractionSource') || 'legacy',
    reviewRequired: !isReady,
    reviewedAt: isReady ? importedAt : null,
    createdAt: importedAt,
  };
}
