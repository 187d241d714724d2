import { NotificationService } from '../../notifications/notification-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { ReminderService } from '../reminders/reminder-service.ts';

/** What tells a person of the days in an open vault, with the settings as they come. */
export function remindOf(store: DocumentStoreService) {
  const notifications = new NotificationService({
    documentStoreService: store,
    settingsService: { getAll: () => ({}) as never },
    authService: { isUnlocked: () => true },
  });
  const reminders = new ReminderService({ documentStoreService: store, notificationService: notifications });
  return { notifications, reminders };
}
