import { setImmediate as nextTurn } from 'node:timers/promises';
import { noticeTimeZone } from '../config/time-zone.ts';
import type { ReminderService } from '../services/reminders/reminder-service.ts';
import type { DocumentStoreService } from '../store/document-store-service.ts';
import type { ReminderNotifier } from './reminder-notifier.ts';

interface DueServices {
  readonly documentStoreService: Pick<DocumentStoreService, 'isDatabaseReady' | 'repositories'>;
  readonly reminderNotifier: Pick<ReminderNotifier, 'runSweep'>;
  readonly reminderService: Pick<ReminderService, 'loadUpcoming'>;
}

/** A sweep whose lists are read in turns that nobody feels: after a while the papers have to come from the disk. */
export async function tellWhatIsDue({
  documentStoreService: store,
  reminderNotifier,
  reminderService,
}: DueServices): Promise<void> {
  noticeTimeZone();
  if (!store.isDatabaseReady()) return reminderNotifier.runSweep();
  const { repositories } = store;
  // What fails now is read again by the sweep itself, which tells why.
  const upcoming = await reminderService.loadUpcoming().catch(() => undefined);
  await nextTurn();
  const isSameVault = store.isDatabaseReady() && store.repositories === repositories;
  reminderNotifier.runSweep(isSameVault ? upcoming : undefined);
}
