import { rmSync, statSync } from 'node:fs';
import { basename } from 'node:path';
import { FlushedCopies } from '../backup/copy-files.ts';
import { openOrdinaryFile } from '../backup/ordinary-file.ts';
import { moveBody, newUnfinishedPath } from '../document-bodies/body-files.ts';
import { bodyOwnerOf, currentBodyPath, type VaultContext } from './vault-context.ts';

/**
 * Looks at files of documents that an earlier backup has otherwise, though such files never change. One that the disk has
 * damaged gets back the bytes that the backup kept, when these are the document's.
 */
export async function mendBodies(
  context: VaultContext,
  backupPath: string,
  relativePaths: readonly string[],
): Promise<void> {
  for (const relativePath of relativePaths)
    try {
      const documentId = context.documentStoreService.findDocumentOfBody(basename(relativePath));
      if (documentId) await mendBody(context, documentId, backupPath, relativePath);
    } catch (error) {
      console.warn(
        `[vault] ${relativePath} could not be compared with its backup:`,
        (error as Error).message,
      );
    }
}

async function mendBody(
  context: VaultContext,
  documentId: string,
  backupPath: string,
  relativePath: string,
): Promise<void> {
  const assertSession = context.authService.watchSession();
  const read = () => context.documentStoreService.getDocument(documentId, { includeDeleted: true });
  const document = read();
  if (!document) return;
  const path = currentBodyPath(context, document);
  const isSound = async (candidate: string) =>
    (await context.documentBodies.digestFile(candidate, document, bodyOwnerOf(context, documentId))) ===
    document.sha256;
  if (await isSound(path)) return;
  const copyPath = newUnfinishedPath(context.paths.vaultDir);
  try {
    const copies = new FlushedCopies();
    const { size: sizeBytes } = statSync(path);
    await copies.copyOpened({ ...openOrdinaryFile(backupPath, relativePath), sizeBytes }, copyPath);
    await copies.finish();
    if (!(await isSound(copyPath))) return;
    assertSession();
    // It may have got another file meanwhile, and this one would belong to nobody.
    if (read()?.vaultFileName !== document.vaultFileName) return;
    moveBody(copyPath, path);
    console.info(`[vault] the damaged file of ${documentId} was put right from a backup.`);
  } finally {
    rmSync(copyPath, { force: true });
  }
}
