import { createHash } from 'node:crypto';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { AppPaths } from '../config/app-paths.ts';
import type { AuthService } from '../services/auth/auth-service.ts';
import { encryptDocument } from '../services/document-bodies/document-crypto.ts';
import type { DocumentStoreService } from '../store/document-store-service.ts';
import { vaultIdFor } from '../store/vault-identity.ts';

export interface SeedingServices {
  readonly appPaths: Pick<AppPaths, 'dataRoot' | 'vaultDir'>;
  readonly authService: Pick<AuthService, 'getVaultKeyOrThrow'>;
  readonly documentStoreService: DocumentStoreService;
}

/** Encrypts a body into the vault folder as an import does, and gives the columns of its row that open it. */
export function writeSeedVaultFile(
  { appPaths, authService, documentStoreService }: SeedingServices,
  { id, extension, body }: { readonly id: string; readonly extension: string; readonly body: Uint8Array },
) {
  const vaultKey = authService.getVaultKeyOrThrow();
  const vaultId = vaultIdFor(documentStoreService.db);
  const { encrypted, iv, tag, wrappedDek } = encryptDocument(body, vaultKey, id, vaultId);
  const vaultFileName = `${id}${extension}.enc`;
  mkdirSync(appPaths.vaultDir, { recursive: true });
  writeFileSync(join(appPaths.vaultDir, vaultFileName), encrypted);
  const sha256 = createHash('sha256').update(body).digest('hex');
  return { vaultFileName, sizeBytes: body.length, sha256, iv, tag, wrappedDek };
}
