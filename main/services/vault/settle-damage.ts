import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { NoticeOptions } from '../../notifications/notification-service.ts';
import type { LostPart } from '../../store/db/damage/save-the-rest.ts';
import type { NewNotification } from '../../store/notification-repository.ts';
import type { CredentialVaultService } from '../credentials/credential-vault-service.ts';
import { isNoted } from '../document-bodies/body-notes.ts';
import { type DamagedDocument, damageNotices, isReadAgain } from './damage-notices.ts';
import type { VaultContext } from './vault-context.ts';

interface DamagedVault extends Pick<VaultContext, 'documentStoreService' | 'paths'> {
  readonly credentialVaultService: Pick<CredentialVaultService, 'listDeletedEntries' | 'listEntries'>;
}

/**
 * After the database was built anew: tells the person what is missing of which document, and has read again what a
 * reading brings back. Does nothing when nothing is missing, or it has been told.
 */
export function settleDamage(
  { documentStoreService: store, credentialVaultService: items, paths }: DamagedVault,
  notificationService: { notify(notice: NewNotification, options: NoticeOptions): unknown },
): void {
  const lost = store.listDamage();
  if (lost.length === 0) return;
  const files = existsSync(paths.vaultDir) ? readdirSync(paths.vaultDir) : [];
  const ids = new Set(lost.flatMap(({ documentId }) => documentId ?? []));
  const documents = [...ids].flatMap((id) => {
    const parts = lost.filter(({ documentId }) => documentId === id);
    return describe(store, id, parts, files) ?? [];
  });
  const known = new Set(documents.map(({ id }) => id));
  const others = lost.filter(({ documentId, itemId }) => !itemId && (!documentId || !known.has(documentId)));
  const formerIds = new Set(lost.flatMap(({ itemId }) => itemId ?? []));
  const formerItems = [...items.listEntries({ includeUnreadable: true }), ...items.listDeletedEntries()]
    .filter(({ id }) => formerIds.has(id))
    .map(({ title }) => title || 'an item without a name');
  const nameless = store.withoutRow(
    'documents',
    files.filter((name) => name.endsWith('.enc') && !isNoted(join(paths.vaultDir, name))),
  );

  store.db.transaction(() => {
    for (const document of documents.filter(isReadAgain))
      store.enqueueProcessingJob(document.id, store.getDocument(document.id)?.extension ?? '.bin');
    const { summary, each } = damageNotices(documents, others, nameless.length, formerItems);
    for (const notice of each) notificationService.notify(notice, { respectSettings: false, desktop: false });
    if (summary) notificationService.notify(summary, { respectSettings: false });
    store.forgetDamage();
  });
}

/** Nothing for a document of which no row was left. */
function describe(
  store: VaultContext['documentStoreService'],
  id: string,
  parts: readonly LostPart[],
  files: readonly string[],
): DamagedDocument | undefined {
  const document = store.getDocument(id, { includeDeleted: true });
  if (!document) return undefined;
  const isClosed = !document.wrappedDek || !document.iv || !document.tag;
  const file = files.find((name) => name.startsWith(id));
  // Its row was made anew and guessed the name; whoever replaces the file keeps this one as a version.
  if (isClosed && file && !files.includes(document.vaultFileName)) store.nameBody(id, file);
  return { id, name: document.originalName || 'a document without a name', isClosed, parts };
}
