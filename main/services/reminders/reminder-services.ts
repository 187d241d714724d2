import type { NotificationService } from '../../notifications/notification-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { CredentialVaultService } from '../credentials/credential-vault-service.ts';

export interface ReminderServices {
  readonly documentStoreService: DocumentStoreService;
  readonly notificationService?: Pick<
    NotificationService,
    | 'notify'
    | 'notifyExpiryReminder'
    | 'notifyExpiryReminders'
    | 'listNotifications'
    | 'dismissAll'
    | 'reword'
  >;
  readonly credentialVaultService?: Pick<
    CredentialVaultService,
    'listUpcomingCardExpirations' | 'getEntry' | 'openItems'
  >;
}
