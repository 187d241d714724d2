import { addDaysIso, localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { expect, test } from 'vitest';
import { openTestStore } from '../../store/testing/test-store.ts';
import { insertDocument } from '../../store/testing/test-vault.ts';
import { remindOf } from '../testing/reminded-vault.ts';
import { DocumentReminderDispatchService } from './document-reminder-dispatch-service.ts';

test('on a disk that takes no changes every due day is told all the same, and once', () => {
  const { store } = openTestStore();
  const { notifications, reminders } = remindOf(store);
  const own = new DocumentReminderDispatchService({
    documentStoreService: store,
    notificationService: notifications,
  });
  const shown: string[] = [];
  notifications.setDesktopBridge({
    notifications: { isSupported: () => true, show: ({ title }) => shown.push(title) },
    onActivate() {},
    onChanged() {},
  });
  for (const [id, days] of [
    ['passport', 5],
    ['permit', 20],
  ] as const)
    insertDocument(store.db, id, { expiry_date: addDaysIso(localIsoDate(new Date()), days) });
  for (const message of ['Call the office', 'Ask Grace'])
    store.createDocumentReminder('permit', {
      channels: ['local'],
      scheduledAt: '2020-01-01T00:00:00.000Z',
      message,
    });
  const sweep = () => {
    reminders.runReminderSweep();
    own.runDueReminderSweep();
  };

  store.db.pragma('query_only = ON');
  for (let time = 0; time < 2; time++) sweep();
  expect(shown).toHaveLength(4);
  store.db.pragma('query_only = OFF');
  for (let time = 0; time < 2; time++) sweep();
  expect(shown).toHaveLength(4);
  expect(notifications.listNotifications()).toHaveLength(4);
  store.close();
});
