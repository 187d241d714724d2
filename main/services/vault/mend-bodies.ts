import { rmSync, statSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import { FlushedCopies } from '../backup/copy-files.ts';
import { openOrdinaryFile } from '../backup/ordinary-file.ts';
import { moveBody, newUnfinishedPath } from '../document-bodies/body-files.ts';
import { bodyOwnerOf, currentBodyPath, type VaultContext, versionBodyPath } from './vault-context.ts';

/**
 * Looks at files of documents and of their versions that an earlier backup has otherwise, though such files never change.
 * One that the disk has damaged gets back the bytes that the backup kept, when these are the document's.
 */
export async function mendBodies(
  context: VaultContext,
  backupPath: string,
  relativePaths: readonly string[],
): Promise<void> {
  for (const relativePath of relativePaths)
    try {
      await mendBody(context, backupPath, relativePath);
    } catch (error) {
      console.warn(
        `[vault] ${relativePath} could not be compared with its backup:`,
        (error as Error).message,
      );
    }
}

async function mendBody(context: VaultContext, backupPath: string, relativePath: string): Promise<void> {
  const assertSession = context.authService.watchSession();
  const body = findBody(context, relativePath);
  if (!body) return;
  const { documentId, path, row } = body;
  const owner = bodyOwnerOf(context, documentId);
  const isSound = async (candidate: string) =>
    (await context.documentBodies.digestFile(candidate, row, owner)) === row.sha256;
  if (await isSound(path)) return;
  const copyPath = newUnfinishedPath(context.paths.vaultDir);
  try {
    const copies = new FlushedCopies();
    const { size: sizeBytes } = statSync(path);
    await copies.copyOpened({ ...openOrdinaryFile(backupPath, relativePath), sizeBytes }, copyPath);
    await copies.finish();
    if (!(await isSound(copyPath))) return;
    assertSession();
    // Its row may name another file by now, or be gone, and this one would belong to nobody.
    if (!findBody(context, relativePath)) return;
    moveBody(copyPath, path);
    console.info(`[vault] a damaged file of ${documentId} was put right from a backup.`);
  } finally {
    rmSync(copyPath, { force: true });
  }
}

/** The row that names the file, which lies in one of the two folders of bodies; none when no row does. */
function findBody(context: VaultContext, relativePath: string) {
  const { documentStoreService: store, paths } = context;
  const name = basename(relativePath);
  if (dirname(relativePath) === basename(paths.versionsDir)) {
    const found = store.findVersionOfBody(name);
    const row = found && store.getDocumentVersion(found.documentId, found.id);
    return row && { documentId: row.documentId, row, path: versionBodyPath(context, row) };
  }
  const documentId = store.findDocumentOfBody(name);
  const row = documentId && store.getDocument(documentId, { includeDeleted: true });
  return row ? { documentId: row.id, row, path: currentBodyPath(context, row) } : undefined;
}
