import type { DocumentStoreService } from '../../store/document-store-service.ts';

/** Starts to make outdated search entries again, and returns at once. */
export function startSearchIndexRepair({
  documentStoreService,
}: {
  documentStoreService: DocumentStoreService;
}): void {
  documentStoreService.repairSearchIndexAfterUnlock().then(
    ({ total, stale, encryptedPayloads }) => {
      if (total > 0)
        console.info(
          `[search-index-repair] documents indexed again: ${total} (outdated ${stale}, sealed ${encryptedPayloads})`,
        );
    },
    (error) =>
      console.warn('[search-index-repair] stopped until the next unlock:', (error as Error)?.message),
  );
}
