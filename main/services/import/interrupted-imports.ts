import type { NotificationService } from '../../notifications/notification-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { tellWhatEnded } from '../work-under-way.ts';
import { interruptedNotice } from './import-notices.ts';

/** The imports under way, each with the number of its files. */
export const IMPORTS_UNDER_WAY = 'imports_under_way';

/** For the first unlock of a run: tells of the imports that the end of the last run cut short. */
export function tellInterruptedImports({
  documentStoreService,
  notificationService,
}: {
  readonly documentStoreService: DocumentStoreService;
  readonly notificationService: Pick<NotificationService, 'notify'>;
}): void {
  tellWhatEnded(documentStoreService, IMPORTS_UNDER_WAY, (counts) => {
    const fileCount = counts.reduce<number>((sum, count) => sum + Number(count), 0);
    notificationService.notify(interruptedNotice(fileCount), { respectSettings: false });
  });
}
