import { expect, test } from 'vitest';
import { NotificationRepository } from './notification-repository.ts';
import { openEncryptedTestVault } from './testing/encrypted-test-vault.ts';

test('a dedupe key raises one notification for good, and blank values take their defaults', () => {
  const { db } = openEncryptedTestVault();
  const notifications = new NotificationRepository(db);
  const first = notifications.createNotification({
    dedupeKey: ' expiry:a ',
    title: 'Passport',
    payload: { days: 7 },
  });
  notifications.dismissNotification(first.notification.id);
  const again = notifications.createNotification({ dedupeKey: 'expiry:a', title: 'Other' });
  expect(again).toMatchObject({ created: false, notification: { title: 'Passport', payload: { days: 7 } } });

  const blank = [1, 2].map(() => notifications.createNotification({ dedupeKey: ' ', title: ' ' }));
  expect(blank.map(({ created }) => created)).toEqual([true, true]);
  expect(blank[0]?.notification).toEqual(notifications.getNotification(blank[0]?.notification.id ?? ''));
  expect(blank[0]?.notification).toMatchObject({
    title: 'Korvano notification',
    type: 'system',
    severity: 'info',
    body: '',
    dedupeKey: null,
    deliveryStatus: 'pending',
  });
  expect(db.all('SELECT event_type FROM audit_log')).toHaveLength(3);
});

test('reading, dismissing and delivering keep the first times that matter', () => {
  const { db } = openEncryptedTestVault();
  const notifications = new NotificationRepository(db);
  for (const id of ['warned', 'dismissed', 'new'])
    notifications.createNotification({ id, type: id, severity: id === 'new' ? 'info' : 'critical' });
  const read = notifications.markNotificationRead('warned');
  db.run("UPDATE notifications SET read_at = '2026-01-01' WHERE id = 'warned'");
  expect(read?.readAt).toBeTruthy();
  expect(notifications.markNotificationRead('warned')?.readAt).toBe('2026-01-01');
  expect(notifications.dismissNotification('dismissed')?.readAt).toBeTruthy();
  expect(notifications.markNotificationRead('missing')).toBeNull();

  expect(notifications.getNotificationSummary()).toMatchObject({
    total: 3,
    unread: 1,
    priority: 1,
    latest: { id: 'new' },
  });
  const ids = (options: Parameters<typeof notifications.listNotifications>[0]) =>
    notifications.listNotifications(options).map(({ id }) => id);
  expect(ids({})).toEqual(['new', 'warned']);
  expect(ids({ includeDismissed: true, limit: 500 })).toEqual(['new', 'dismissed', 'warned']);
  expect(ids({ unreadOnly: true })).toEqual(['new']);
  expect(ids({ types: [' warned ', ''] })).toEqual(['warned']);
  expect(ids({ types: [...Array(10).fill('other'), 'new'] })).toEqual([]);
  expect(notifications.markAllNotificationsRead()).toEqual({ updated: 1 });

  expect(notifications.updateNotificationDelivery('new', 'queued')?.deliveredAt).toBeNull();
  expect(notifications.updateNotificationDelivery('new', 'Shown_private')?.deliveredAt).toBeTruthy();
  expect(notifications.updateNotificationDelivery('new', ' ')).toMatchObject({
    deliveryStatus: 'unknown',
    deliveredAt: expect.any(String),
  });
});

test('whatever the bell counts stands in the notification centre, behind however many documents that are ready', () => {
  const { db } = openEncryptedTestVault();
  const notifications = new NotificationRepository(db);
  notifications.createNotification({ id: 'overdue', type: 'expiry_reminder' });
  for (let index = 0; index < 150; index += 1)
    notifications.createNotification({ id: `ready-${index}`, type: 'processing_ready' });

  const shown = notifications.listNotifications({ forCentre: true });
  expect(shown).toHaveLength(101);
  expect(shown.at(-1)?.id).toBe('overdue');
  expect(notifications.getNotificationSummary().unread).toBe(101);
  notifications.dismissNotification('ready-149');
  expect(notifications.getNotificationSummary().unread).toBe(100);
  for (const { id } of shown) notifications.markNotificationRead(id);
  expect(notifications.getNotificationSummary().unread).toBe(0);
});

test('a reminder window is recorded once', () => {
  const { db } = openEncryptedTestVault();
  const notifications = new NotificationRepository(db);
  notifications.markReminderWindowDelivered('a', '2026-05-01', 'today', 'first');
  notifications.markReminderWindowDelivered('a', '2026-05-01', 'today', 'second');
  expect(db.all('SELECT notification_id FROM reminder_window_notifications')).toEqual([
    { notification_id: 'first' },
  ]);
  expect(notifications.hasReminderWindowDelivered('a', '2026-05-01', 'today')).toBe(true);
  expect(notifications.hasReminderWindowDelivered('a', '2026-05-02', 'today')).toBe(false);
});
