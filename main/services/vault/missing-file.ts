import { existsSync, lstatSync } from 'node:fs';
import { join } from 'node:path';
import type { AppPaths } from '../../config/app-paths.ts';
import { commitBodies, moveBody, safeVaultFileName } from '../document-bodies/body-files.ts';
import { assertImportableSize } from '../import/importable-files.ts';
import { encryptNewBody, newVaultFileName } from './new-body.ts';
import { liveDocument, type VaultContext } from './vault-context.ts';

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
  const { documentStoreService: store, paths, processingQueueService } = context;
  const facts = lstatSync(sourcePath, { throwIfNoEntry: false });
  if (!facts?.isFile()) throw new Error('That file is no longer there. Choose it again.');
  assertImportableSize(facts);
  const source = { path: sourcePath, sizeBytes: facts.size };
  await encryptNewBody(context, documentId, source, (encrypted, unfinishedPath) => {
    const document = liveDocument(context, documentId);
    if (!isFileMissing(paths, document)) return;
    if (encrypted.sha256 !== document.sha256)
      throw new Error(
        'This is not the file that is missing, so nothing was changed. Import it as a document of its own.',
      );
    const vaultFileName = newVaultFileName(documentId, document.extension);
    const newPath = join(paths.vaultDir, vaultFileName);
    commitBodies(
      [newPath],
      () => {
        moveBody(unfinishedPath, newPath);
        store.putBackDocumentBody(documentId, { ...encrypted, vaultFileName });
      },
      () => store.getDocument(documentId)?.vaultFileName === vaultFileName,
    );
    // Without its file it could not be read.
    if (document.status === 'failed')
      processingQueueService.enqueue({ documentId, extension: document.extension }, { supersede: true });
  });
}
