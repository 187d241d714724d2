import { existsSync, lstatSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { commitBodies, moveBody, safeVaultFileName } from '../document-bodies/body-files.ts';
import { forgetBodies, noteBodies } from '../document-bodies/body-notes.ts';
import type { EncryptedFile } from '../document-bodies/document-bodies.ts';
import { assertImportableSize } from '../import/importable-files.ts';
import type { ProcessingQueue } from '../processing-queue/processing-queue.ts';
import { encryptNewBody, newVaultFileName } from './new-body.ts';
import { liveDocument, type VaultContext } from './vault-context.ts';

interface StoredFiles {
  readonly paths: Pick<AppPaths, 'vaultDir'>;
  readonly documentStoreService: DocumentStoreService;
}

/** Whether nothing but what is known of the document is left. A name that leads out of the folder names no file of ours. */
export function isFileMissing(
  { vaultDir }: Pick<AppPaths, 'vaultDir'>,
  { vaultFileName }: { readonly vaultFileName: string },
): boolean {
  try {
    return !existsSync(join(vaultDir, safeVaultFileName(vaultFileName)));
  } catch {
    return true;
  }
}

/**
 * Gives a document whose file is gone from the vault's folder that very file again. All that is known of the document stays.
 * Throws, with nothing changed, for any other file.
 */
export async function putBackFile(
  context: VaultContext,
  documentId: string,
  sourcePath: string,
): Promise<void> {
  const facts = lstatSync(sourcePath, { throwIfNoEntry: false });
  if (!facts?.isFile()) throw new Error('That file is no longer there. Choose it again.');
  assertImportableSize(facts);
  const source = { path: sourcePath, sizeBytes: facts.size, mtimeMs: facts.mtimeMs };
  await encryptNewBody(context, documentId, source, (encrypted, unfinishedPath) => {
    const document = liveDocument(context, documentId);
    if (!isFileMissing(context.paths, document)) return;
    if (encrypted.sha256 !== document.sha256)
      throw new Error(
        'This is not the file that is missing, so nothing was changed. Import it as a document of its own.',
      );
    forgetBodies([takeBackBody(context, document, encrypted, unfinishedPath)]);
    readIfItFailed(context, documentId);
  });
}

/**
 * Makes an encrypted file with the document's own content its file again, and changes nothing else of it. Gives its place,
 * whose note the caller removes once the commit outlasts a power cut. A damaged file goes at the next start.
 */
export function takeBackBody(
  { paths, documentStoreService: store }: StoredFiles,
  { id, extension, vaultFileName: formerName }: Pick<DocumentRecord, 'id' | 'extension' | 'vaultFileName'>,
  encrypted: EncryptedFile,
  unfinishedPath: string,
): string {
  const vaultFileName = newVaultFileName(id, extension);
  const newPath = join(paths.vaultDir, vaultFileName);
  const formerPath = join(paths.vaultDir, basename(formerName));
  noteBodies([newPath], existsSync(formerPath) ? { path: formerPath, successorPath: newPath } : undefined);
  commitBodies(
    [newPath],
    () => {
      moveBody(unfinishedPath, newPath);
      store.putBackDocumentBody(id, { ...encrypted, vaultFileName });
    },
    () => store.getDocument(id)?.vaultFileName === vaultFileName,
  );
  return newPath;
}

/** Without its file the document could not be read. */
export function readIfItFailed(
  {
    documentStoreService: store,
    processingQueueService,
  }: {
    readonly documentStoreService: DocumentStoreService;
    readonly processingQueueService: ProcessingQueue;
  },
  documentId: string,
): void {
  const document = store.getDocument(documentId);
  if (document?.status === 'failed')
    processingQueueService.enqueue({ documentId, extension: document.extension }, { supersede: true });
}
