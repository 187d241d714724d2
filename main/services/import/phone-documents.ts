import { extname } from 'node:path';
import type { DocType } from '@korvano/shared/metadata/document-type/document-types.ts';
import { needsDesktopExtraction } from '@korvano/shared/metadata/extraction-provenance.ts';
import type { AdoptedDocument } from '@korvano/shared/sync/document-adoption.ts';
import { type EncryptedBytes, safeVaultFileName } from '../document-bodies/body-files.ts';
import { readIfItFailed } from '../vault/missing-file.ts';
import { type DocumentIntake, UNREAD } from './document-intake.ts';
import { readinessOf } from './import-files.ts';
import { NOT_READY } from './import-notices.ts';
import { attempt, type ImportOptions, markImported } from './import-options.ts';
import { requireSupported } from './importable-files.ts';

export interface UploadOptions {
  /** As the phone names the document. */
  readonly originalName?: string | undefined;
  readonly sourceDeviceId?: string | undefined;
}

export interface UploadedDocument {
  readonly id: string;
  readonly status: string;
  /** The vault had it before. */
  readonly duplicate?: true;
}

/** A document as the phone describes it that encrypted it. */
export interface PhoneDocument extends Omit<AdoptedDocument, 'docType'> {
  readonly docType?: DocType;
}

export interface Adoption {
  readonly ciphertext: EncryptedBytes;
  readonly document: PhoneDocument;
  readonly sourceDeviceId: string;
  /** Stores what the phone knows of the document, in the transaction that saves it. */
  readonly beforeProcessing?: () => void;
}

export async function importUploadedFile(
  options: ImportOptions,
  intake: DocumentIntake,
  path: string,
  { originalName, sourceDeviceId }: UploadOptions,
): Promise<UploadedDocument> {
  const { documentStoreService: store, processingQueueService, authService } = options;
  const { ready, blockingReason } = readinessOf(processingQueueService);
  if (!ready) throw new Error(blockingReason || NOT_READY);
  authService.getVaultKeyOrThrow();
  const extension = requireSupported(extname(originalName || path));

  const file = await intake.prepare({ path, name: originalName, extension });
  const known = intake.takeDuplicate(file);
  if (known) {
    if (known.hasFileBack) readIfItFailed(options, known.document.id);
    return { id: known.document.id, status: known.document.status || 'queued', duplicate: true };
  }
  const { id } = file;
  intake.save(file, () => {
    if (sourceDeviceId) store.recordDocumentOrigin(id, { sourceDeviceId });
    markImported(store, id, 'Encrypted and queued (mobile upload).');
  });
  processingQueueService.enqueue({ documentId: id, extension });
  return { id, status: 'queued' };
}

export async function adoptEncryptedDocument(
  { documentStoreService: store, processingQueueService }: ImportOptions,
  intake: DocumentIntake,
  { ciphertext, document, sourceDeviceId, beforeProcessing }: Adoption,
): Promise<UploadedDocument> {
  const { id, deviceSeq, originDeviceId, docType, ...described } = document;
  const extension = requireSupported(document.extension);
  const record = {
    ...described,
    ...UNREAD,
    id,
    extension,
    vaultFileName: safeVaultFileName(`${id}${extension}.enc`),
    sourcePath: `mobile://${sourceDeviceId}/${document.originalName}`,
    docType: docType ?? 'Other',
    notes: ['Encrypted on a phone while this desktop was away; queued for processing'],
  };
  const isNew = await intake.saveEncrypted(ciphertext, record, () => {
    store.recordDocumentOrigin(id, { sourceDeviceId, deviceSeq, originDeviceId });
    beforeProcessing?.();
    markImported(store, id, 'Adopted from a phone (encrypted there).');
    attempt(store, 'the copies of an adopted document', () => {
      const [copy] = store.listDocumentsBySha(document.sha256, id);
      if (!copy) return;
      store.logAuditEvent('adopted_exact_duplicate', id, { existingDocumentId: copy.id });
      store.requestRelationshipRecompute(id);
    });
  });
  if (isNew) processingQueueService.enqueue({ documentId: id, extension });
  return { id, status: 'queued' };
}

export function queueUnreadDocument(
  { documentStoreService: store, processingQueueService }: ImportOptions,
  documentId: string,
): boolean {
  const document = store.getDocument(documentId);
  if (!document || !needsDesktopExtraction(document)) return false;
  const job = store.getProcessingJob(documentId);
  if (job && job.status !== 'failed') return false;
  processingQueueService.enqueue({ documentId, extension: document.extension || '.bin' });
  return true;
}
