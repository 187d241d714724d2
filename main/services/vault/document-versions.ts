import { randomUUID } from 'node:crypto';
import { existsSync, lstatSync, mkdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { FILE_OF_ANOTHER_DOCUMENT } from '@korvano/shared/bridge/document-files.ts';
import { splitDocumentName } from '@korvano/shared/documents/document-names.ts';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type {
  DocumentBody,
  DocumentVersionInput,
  DocumentVersionWithSnapshot,
} from '../../store/document-store/document-versions.ts';
import { changeBodies, keepBodyAs, moveBody, safeVaultFileName } from '../document-bodies/body-files.ts';
import { assertImportableSize, supportedExtensionOf } from '../import/importable-files.ts';
import { expectReading } from '../processing-queue/checkpoint-record.ts';
import { encryptNewBody, newVaultFileName } from './new-body.ts';
import { currentBodyPath, liveDocument, type VaultContext, versionBodyPath } from './vault-context.ts';
import {
  buildVersionSnapshot,
  enteredIn,
  readVersionSnapshot,
  restorePersonsWord,
} from './version-snapshot.ts';

export interface SwappedDocument {
  readonly current: DocumentRecord;
  /** What keeps the body that was the current one before, or the key of one that is missing. */
  readonly createdVersion: DocumentVersionWithSnapshot;
}

export interface ReplacementOptions {
  readonly createdReason?: string;
  /** The current name with the new file's extension unless given. */
  readonly originalName?: string;
  /** Which pages of the document the file has, where it was made of them; none when it is another paper. */
  readonly keptPages?: 'all' | 'some' | 'none';
  /** Fails with the code `FILE_OF_ANOTHER_DOCUMENT` when another document has this very file. */
  readonly refuseCopy?: boolean;
}

/** Keeps the current body as a version and leaves the document as it is. */
export function captureDocumentVersion(
  context: VaultContext,
  documentId: string,
  { createdReason = 'snapshot' }: { readonly createdReason?: string } = {},
): DocumentVersionWithSnapshot {
  const { documentStoreService: store } = context;
  const document = liveDocument(context, documentId);
  const currentPath = currentBodyPath(context, document);
  if (!existsSync(currentPath)) throw new Error('Encrypted file is missing.');
  const version = nextVersion(context, document, createdReason);
  const versionPath = versionBodyPath(context, version);
  return changeBodies(
    { newPaths: [versionPath] },
    () => {
      keepBodyAs(currentPath, versionPath);
      return store.recordDocumentVersionSnapshot(documentId, version);
    },
    () => store.getDocumentVersion(documentId, version.id) !== undefined,
  );
}

/**
 * Gives the document another file, encrypted beside the event loop. The former one becomes a version. Of another paper nothing
 * is known; with all of its pages the document is the same, and without some what the person entered stays.
 */
export async function replaceDocument(
  context: VaultContext,
  documentId: string,
  sourcePath: string,
  {
    createdReason = 'replacement',
    originalName,
    keptPages = 'none',
    refuseCopy = false,
  }: ReplacementOptions = {},
): Promise<SwappedDocument> {
  liveDocument(context, documentId);
  const path = sourcePath.trim();
  const facts = path && lstatSync(path, { throwIfNoEntry: false });
  if (!facts || !facts.isFile()) throw new Error('Replacement file not found.');
  const extension = supportedExtensionOf(path);
  assertImportableSize(facts);

  const source = { path, sizeBytes: facts.size, mtimeMs: facts.mtimeMs };
  return encryptNewBody(context, documentId, source, (encrypted, unfinishedPath) => {
    // Read again: it may have been renamed, replaced or trashed meanwhile.
    const document = liveDocument(context, documentId);
    if (refuseCopy) assertNoOtherHas(context, encrypted.sha256, documentId);
    return swapBody(context, document, {
      body: {
        ...encrypted,
        sourcePath,
        originalName: originalName || renamedFor(document, extension),
        extension,
        sizeBytes: facts.size,
        sourceType: 'local',
      },
      createdReason,
      isSamePaper: keptPages === 'all',
      place: (newPath) => moveBody(unfinishedPath, newPath),
      alongside({ metadataSnapshot }) {
        if (keptPages === 'some')
          restorePersonsWord(context.documentStoreService, documentId, enteredIn(metadataSnapshot));
      },
    });
  });
}

/** A document whose file is lost has only its details, and stands in nobody's way. */
function assertNoOtherHas(context: VaultContext, sha256: string, documentId: string): void {
  const other = context.documentStoreService
    .listDocumentsBySha(sha256, documentId)
    .find(({ vaultFileName }) => existsSync(join(context.paths.vaultDir, safeVaultFileName(vaultFileName))));
  if (other)
    throw Object.assign(new Error(`This file is already in your vault as ${other.originalName}.`), {
      code: FILE_OF_ANOTHER_DOCUMENT,
    });
}

/**
 * Makes an earlier body the current one again, with what the person had confirmed and added then. It stays a version, and
 * the former current one becomes another.
 */
export function restoreDocumentVersion(
  context: VaultContext,
  documentId: string,
  versionId: string,
): SwappedDocument {
  const { documentStoreService: store } = context;
  const document = liveDocument(context, documentId);
  const version = existingVersion(context, documentId, versionId);
  const versionPath = versionBodyPath(context, version);
  if (!existsSync(versionPath)) throw new Error('Historical encrypted file is missing.');
  const { extension, sizeBytes, sha256, iv, tag, wrappedDek, sourceType, versionNumber } = version;
  const sourcePath =
    textOf(readVersionSnapshot(version.metadataSnapshot)['sourcePath']) || `version://${versionId}`;
  return swapBody(context, document, {
    body: {
      sourcePath,
      originalName: renamedFor(document, extension),
      extension,
      sizeBytes,
      sha256,
      iv,
      tag,
      wrappedDek,
      sourceType,
    },
    createdReason: 'before_restore',
    restoredFromVersionId: versionId,
    place: (newPath) => keepBodyAs(versionPath, newPath),
    alongside() {
      restorePersonsWord(store, documentId, version.metadataSnapshot);
      store.logAuditEvent('document_version_restored', documentId, { versionId, versionNumber });
    },
  });
}

/** Gives the version as it was. */
export function deleteDocumentVersion(
  context: VaultContext,
  documentId: string,
  versionId: string,
): DocumentVersionWithSnapshot {
  const path = versionBodyPath(context, existingVersion(context, documentId, versionId));
  const { documentStoreService: store } = context;
  return changeBodies(
    { newPaths: [], former: { path } },
    () => store.deleteDocumentVersion(documentId, versionId),
    () => store.getDocumentVersion(documentId, versionId) === undefined,
  );
}

interface Swap {
  readonly body: Omit<DocumentBody, 'vaultFileName'>;
  readonly createdReason: string;
  readonly restoredFromVersionId?: string;
  /** What is known of the document stays, and counts until the new body has been read. */
  readonly isSamePaper?: boolean;
  /** Puts the new body under its name, to last. */
  readonly place: (path: string) => void;
  /** What belongs to the same commit. */
  readonly alongside?: (version: DocumentVersionInput) => void;
}

/**
 * Gives the document another body and has it read anew, within one turn of the event loop. At every moment its row
 * names one whole file under that file's own key; the former file goes when no row names it any more. Of a missing one the
 * version keeps the key and the name, by which it is known should it turn up again.
 */
function swapBody(
  context: VaultContext,
  document: DocumentRecord,
  { body, createdReason, restoredFromVersionId, isSamePaper = false, place, alongside }: Swap,
): SwappedDocument {
  const { documentStoreService: store, processingQueueService, paths } = context;
  const { id } = document;
  const formerPath = currentBodyPath(context, document);
  const isMissing = !existsSync(formerPath);
  const version = {
    ...nextVersion(context, document, isMissing ? 'file_missing' : createdReason),
    ...(isMissing && { blobFileName: document.vaultFileName }),
    ...(restoredFromVersionId && { restoredFromVersionId }),
  };
  const versionPath = versionBodyPath(context, version);
  const vaultFileName = newVaultFileName(id, body.extension);
  const newPath = join(paths.vaultDir, vaultFileName);

  const current = changeBodies(
    isMissing
      ? { newPaths: [newPath] }
      : { newPaths: [newPath, versionPath], former: { path: formerPath, successorPath: versionPath } },
    () => {
      if (!isMissing) keepBodyAs(formerPath, versionPath);
      place(newPath);
      return store.db.transaction(() => {
        const newBody = { ...body, vaultFileName };
        const replaced = isSamePaper
          ? store.commitBetterBody(id, version, newBody)
          : store.commitDocumentReplacement(id, version, newBody);
        if (isSamePaper) expectReading(store, id, body.extension);
        alongside?.(version);
        return replaced;
      });
    },
    () => store.getDocument(id, { includeDeleted: true })?.vaultFileName === vaultFileName,
  );
  processingQueueService.enqueue(
    { documentId: id, extension: body.extension },
    { supersede: true, ...(isSamePaper && { sameFile: true }) },
  );
  return { current, createdVersion: existingVersion(context, id, version.id) };
}

/** The row of a version that keeps the document's current body. */
function nextVersion(
  { documentStoreService: store, paths }: VaultContext,
  document: DocumentRecord,
  createdReason: string,
): DocumentVersionInput {
  mkdirSync(paths.versionsDir, { recursive: true });
  const { originalName, sourceType, sourcePath, extension, sizeBytes, sha256, iv, tag, wrappedDek } =
    document;
  const id = randomUUID();
  const versionNumber = store.getNextDocumentVersionNumber(document.id);
  return {
    id,
    versionNumber,
    blobFileName: `${document.id}-v${versionNumber}-${id}.enc`,
    originalName,
    sourceType: sourceType || 'local',
    sourceLabel: basename(sourcePath),
    extension,
    sizeBytes,
    sha256,
    iv,
    tag,
    wrappedDek,
    metadataSnapshot: buildVersionSnapshot(store, document),
    createdReason,
  };
}

/** The document's name with another extension. */
function renamedFor({ originalName, extension }: DocumentRecord, newExtension: string): string {
  const ending = newExtension && !newExtension.startsWith('.') ? `.${newExtension}` : newExtension;
  return splitDocumentName(originalName, extension).base + ending;
}

/** Throws when the document has no such version. */
export function existingVersion(
  { documentStoreService }: VaultContext,
  documentId: string,
  versionId: string,
): DocumentVersionWithSnapshot {
  const version = documentStoreService.getDocumentVersion(documentId, versionId);
  if (!version) throw new Error('Document version not found.');
  return version;
}
