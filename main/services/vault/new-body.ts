import { randomBytes } from 'node:crypto';
import { rmSync } from 'node:fs';
import { newUnfinishedPath, safeVaultFileName } from '../document-bodies/body-files.ts';
import type { EncryptedFile, SourceFile } from '../document-bodies/document-bodies.ts';
import { normalizeExtension } from './extensions.ts';
import { bodyOwnerOf, type VaultContext } from './vault-context.ts';

/**
 * Encrypts a file for a document that has one already, and hands it over unless the vault was locked meanwhile. It lies
 * under an unfinished name: what `take` doesn't move from there is removed.
 */
export async function encryptNewBody<Result>(
  context: VaultContext,
  documentId: string,
  source: SourceFile,
  take: (encrypted: EncryptedFile, unfinishedPath: string) => Result,
): Promise<Result> {
  const { authService, documentBodies, paths } = context;
  const assertSession = authService.watchSession();
  const unfinishedPath = newUnfinishedPath(paths.vaultDir);
  const encrypted = await documentBodies.encryptFile(
    source,
    unfinishedPath,
    bodyOwnerOf(context, documentId),
  );
  try {
    assertSession();
    return take(encrypted, unfinishedPath);
  } finally {
    rmSync(unfinishedPath, { force: true });
  }
}

/** Another one than its former files have, so that none is ever written over. */
export const newVaultFileName = (documentId: string, extension: string | null | undefined): string =>
  safeVaultFileName(`${documentId}-${randomBytes(4).toString('hex')}${normalizeExtension(extension)}.enc`);
