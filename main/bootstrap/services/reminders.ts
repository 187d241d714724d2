import type { NotificationService } from '../../notifications/notification-service.ts';
import { createReminderNotifier } from '../../notifications/reminder-notifier.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import type { BackupService } from '../../services/backup/backup-service.ts';
import type { CredentialVaultService } from '../../services/credentials/credential-vault-service.ts';
import type { EmailAlertsService } from '../../services/email-alerts/email-alerts-service.ts';
import { DocumentReminderDispatchService } from '../../services/reminders/document-reminder-dispatch-service.ts';
import { DocumentReminderService } from '../../services/reminders/document-reminder-service.ts';
import { ReminderService } from '../../services/reminders/reminder-service.ts';
import type { SettingsService } from '../../services/settings/settings-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { MainWindow } from '../main-window.ts';

export function buildReminders(services: {
  authService: AuthService;
  backupService: BackupService;
  credentialVaultService: CredentialVaultService;
  documentStoreService: DocumentStoreService;
  emailAlertsService: EmailAlertsService;
  mainWindow: MainWindow;
  notificationService: NotificationService;
  settingsService: SettingsService;
}) {
  const { authService, backupService, credentialVaultService, documentStoreService } = services;
  const { emailAlertsService, notificationService, settingsService } = services;
  const reminderService = new ReminderService({
    credentialVaultService,
    documentStoreService,
    notificationService,
  });
  const documentReminderDispatchService = new DocumentReminderDispatchService({
    documentStoreService,
    notificationService,
  });
  const documentReminderService = new DocumentReminderService({ documentStoreService });
  return {
    reminderService,
    documentReminderService,
    documentReminderDispatchService,
    reminderNotifier: createReminderNotifier({
      authService,
      backupService,
      documentReminderDispatchService,
      documentReminderService,
      documentStoreService,
      emailAlertsService,
      notificationService,
      reminderService,
      settingsService,
      onBackupEnded: () => services.mainWindow.send('mobile-sync:data-changed', { kind: 'backups' }),
    }),
  };
}
