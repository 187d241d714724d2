import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { vaultIdFor } from '../../store/vault-identity.ts';
import type { AuthService } from '../auth/auth-service.ts';
import { safeVaultFileName } from '../document-bodies/body-files.ts';
import type { BodyOwner, DocumentBodies } from '../document-bodies/document-bodies.ts';
import type { ProcessingQueue } from '../processing-queue/processing-queue.ts';

/** What the operations on a vault's documents share. */
export interface VaultContext {
  readonly paths: Pick<AppPaths, 'dataRoot' | 'vaultDir' | 'versionsDir'>;
  readonly authService: Pick<AuthService, 'getVaultKeyOrThrow' | 'watchSession' | 'onLock'>;
  readonly documentStoreService: DocumentStoreService;
  readonly processingQueueService: ProcessingQueue;
  readonly documentBodies: DocumentBodies;
}

/** The document, or an error for one that is missing or in the trash. */
export function liveDocument({ documentStoreService }: VaultContext, documentId: string): DocumentRecord {
  const document = documentStoreService.getDocument(documentId);
  if (!document) throw new Error('Document not found.');
  return document;
}

/** Where a document's current body lies. Throws for a name that leads elsewhere. */
export function currentBodyPath(
  { paths }: VaultContext,
  document: { readonly vaultFileName: string },
): string {
  return join(paths.vaultDir, safeVaultFileName(document.vaultFileName));
}

/**
 * Where an earlier body lies; one that was lost as the current body may turn up in the place that it had then. Throws for a
 * name that leads elsewhere.
 */
export function versionBodyPath({ paths }: VaultContext, version: { readonly blobFileName: string }): string {
  const name = safeVaultFileName(version.blobFileName);
  const [path, formerPath] = [join(paths.versionsDir, name), join(paths.vaultDir, name)];
  return !existsSync(path) && existsSync(formerPath) ? formerPath : path;
}

/** What a document's body is sealed with. Throws while the vault is locked. */
export function bodyOwnerOf(
  { authService, documentStoreService }: VaultContext,
  documentId: string,
): BodyOwner {
  const vaultKey = authService.getVaultKeyOrThrow();
  return { documentId, vaultId: vaultIdFor(documentStoreService.db), vaultKey };
}
