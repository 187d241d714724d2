import { NotificationService, type NotificationServices } from '../../notifications/notification-service.ts';

export function buildNotifications({
  authService,
  documentStoreService,
  settingsService,
}: NotificationServices) {
  return {
    notificationService: new NotificationService({ authService, documentStoreService, settingsService }),
  };
}
