import type { SavedOriginals } from '@korvano/shared/bridge/document-files.ts';
import { DOWNLOAD_CUT_SHORT } from '@korvano/shared/notifications/notification.ts';
import { counted } from '@korvano/shared/text/counted.ts';
import { listNames } from '@korvano/shared/text/list-names.ts';
import { isVaultLockedError } from '../../../domain/vault-locked-error.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import type { NewNotification } from '../../../store/notification-repository.ts';
import { NAMED_FAILURES } from '../../import/import-notices.ts';
import { type ImportOptions, notify } from '../../import/import-options.ts';
import { noteWhile, tellWhatEnded } from '../../work-under-way.ts';
import type { VaultContext } from '../vault-context.ts';
import { exportOriginalDocuments } from './original-export.ts';

/** The downloads under way, each with its folder. */
const UNDER_WAY = 'downloads_under_way';

/**
 * Writes readable copies of many documents into a folder, where the first ones alone would be taken for all: what is missing
 * is told where a person finds it also when the page has gone with a lock.
 */
export async function downloadDocuments(
  context: VaultContext & Pick<ImportOptions, 'notificationService'>,
  documentIds: unknown,
  folder: string,
  assertSession: () => void,
): Promise<SavedOriginals> {
  const { documentStoreService: store } = context;
  const result = await noteWhile(store, UNDER_WAY, folder, () =>
    exportOriginalDocuments(context, documentIds, folder, assertSession),
  );
  const failed = result.failed.map((failure) => {
    const document = store.getDocument(failure.documentId, { includeDeleted: true });
    return { ...failure, name: document?.originalName || 'A document' };
  });
  const saved = { ...result, failed };
  const notice = describeMissing(saved);
  if (notice) notify(context, notice);
  return saved;
}

/** For the first unlock of a run: tells of the downloads that the end of the last run cut short. */
export function tellInterruptedDownloads({
  documentStoreService,
  notificationService,
}: {
  readonly documentStoreService: DocumentStoreService;
  readonly notificationService: { notify(notice: NewNotification): unknown };
}): void {
  tellWhatEnded(documentStoreService, UNDER_WAY, (folders) => {
    for (const folder of folders.map(String))
      notificationService.notify(
        cutShort(`Korvano ended while it saved documents in ${folder}: some may be missing or incomplete.`),
      );
  });
}

function describeMissing({ destinationDir, exported, failed }: SavedOriginals): NewNotification | undefined {
  const total = exported.length + failed.length;
  if (failed.some(({ error }) => isVaultLockedError(error)))
    return cutShort(
      `Your vault was locked while documents were saved in ${destinationDir}: ${exported.length} of ${total} are there.`,
    );
  if (failed.length === 0) return undefined;
  const names = failed.map(({ name }) => name);
  return {
    type: 'download_failed',
    severity: 'danger',
    title: `${counted(failed.length, 'document was', 'documents were')} not saved`,
    body: `Not in ${destinationDir}: ${listNames(names, NAMED_FAILURES)}. Download again to see why.`,
    route: '/vault',
  };
}

const cutShort = (what: string): NewNotification => ({
  type: DOWNLOAD_CUT_SHORT,
  severity: 'danger',
  title: 'A download was cut short',
  body: `${what} Download them again into an empty folder.`,
  route: '/vault',
});
