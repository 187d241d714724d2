import { existsSync, mkdirSync, readdirSync, rmSync } from 'node:fs';
import { basename, join } from 'node:path';
import { setImmediate as nextTurn } from 'node:timers/promises';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { moveBody, safeVaultFileName } from '../document-bodies/body-files.ts';
import { leaveToHolders } from '../readings/plan-beside.ts';
import { currentBodyPath, type VaultContext, versionBodyPath } from './vault-context.ts';

/*
 * Files and rows cannot go in one step. A purge moves the document's files into a folder of its own, deletes the rows,
 * and then settles the folder by the rows: while the document is there its files go back, else they go for good. After
 * a crash the next run settles what it finds.
 */

/** The document's id and the time of the purge. */
const STAGING_NAME = /^(.+)-\d+$/;

export interface EmptiedTrash {
  readonly ok: boolean;
  /** The ids of the documents that are gone. */
  readonly purged: readonly string[];
  readonly failed: readonly { readonly documentId: string; readonly error: string }[];
}

/** Deletes a document for good. Throws, with everything as it was, unless it is in the trash. */
export function purgeDocument(
  context: VaultContext,
  documentId: string,
): { readonly ok: true; readonly purged: DocumentRecord } {
  const { documentStoreService: store } = context;
  recoverInterruptedPurges(context);
  const document = store.getDocument(documentId, { includeDeleted: true });
  if (!document?.deletedAt) throw new Error('Only documents in trash can be permanently deleted.');
  const paths = [
    currentBodyPath(context, document),
    ...store.listDocumentVersionBlobNames(documentId).map((version) => versionBodyPath(context, version)),
  ];

  const staging = join(stagingRootOf(context), safeVaultFileName(`${documentId}-${Date.now()}`));
  mkdirSync(staging, { recursive: true });
  try {
    for (const path of paths) if (existsSync(path)) moveBody(path, join(staging, basename(path)));
    return store.db.transaction(() => {
      leaveToHolders(store, documentId);
      return { ok: true, purged: store.purgeDocument(documentId) };
    });
  } finally {
    attempt(() => settle(context, staging));
  }
}

/** Deletes everything in the trash for good, one document in each turn of the event loop. */
export async function emptyTrash(context: VaultContext): Promise<EmptiedTrash> {
  const { documentStoreService: store } = context;
  const purged: string[] = [];
  const failed: { documentId: string; error: string }[] = [];
  for (const { id } of store.listAllTrash()) {
    try {
      purgeDocument(context, id);
      purged.push(id);
    } catch (error) {
      failed.push({ documentId: id, error: (error as Error)?.message || 'Permanent deletion failed.' });
    }
    await nextTurn();
  }
  store.logAuditEvent('trash_emptied', null, { purgedCount: purged.length, failedCount: failed.length });
  return { ok: failed.length === 0, purged, failed };
}

/** Finishes or undoes what a purge left that a crash cut short. Never throws; does nothing before the first unlock. */
export function recoverInterruptedPurges(context: VaultContext): void {
  const root = stagingRootOf(context);
  if (!context.documentStoreService.isDatabaseReady() || !existsSync(root)) return;
  attempt(() => {
    for (const name of readdirSync(root)) attempt(() => settle(context, join(root, name)));
  });
}

/** What fails now is settled at the next purge, restore or start. */
function attempt(work: () => void): void {
  try {
    work();
  } catch (error) {
    console.warn('[vault] could not recover an interrupted permanent delete:', (error as Error)?.message);
  }
}

function settle(context: VaultContext, staging: string): void {
  const { documentStoreService: store, paths } = context;
  const documentId = STAGING_NAME.exec(basename(staging))?.[1];
  if (!documentId) return;
  const document = store.getDocument(documentId, { includeDeleted: true });
  if (document)
    for (const name of readdirSync(staging)) {
      const folder = name === document.vaultFileName ? paths.vaultDir : paths.versionsDir;
      const path = join(folder, name);
      if (existsSync(path)) continue;
      mkdirSync(folder, { recursive: true });
      moveBody(join(staging, name), path);
    }
  rmSync(staging, { recursive: true, force: true });
}

function stagingRootOf({ paths }: VaultContext): string {
  return join(paths.dataRoot, '.purge-staging');
}
