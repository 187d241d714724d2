/*
 * Checks how notifications are sorted into categories, grouped, counted for the filters and given
 * an age. The fixtures carry just the fields that sorting and grouping read, and the clock is
 * passed in to keep the ages fixed.
 */
import type { Notification } from '@korvano/shared/notifications/notification.ts';
import { expect, test } from 'vitest';
import { describeAge } from './notification-age.ts';
import {
  categorizeNotification,
  groupNotifications,
  notificationFilters,
} from './notification-categories.ts';

/**
 * Unread unless readAt is overridden. The cast is needed because other fields of Notification are
 * left out.
 */
const notification = (type: string, more: Partial<Notification> = {}) =>
  ({ id: type, type, route: null, payload: {}, readAt: null, ...more }) as Notification;

// The null for daysUntilExpiry is deliberate: the presence of the key decides, not its value.
test.each([
  [notification('expiry_reminder'), 'expiry'],
  [notification('system', { payload: { daysUntilExpiry: null } }), 'expiry'],
  [notification('system', { route: '/alerts?focus=d1' }), 'expiry'],
  [notification('backup_verification_reminder'), 'backup'],
  [notification('backup_failed'), 'backup'],
  [notification('document_reminder'), 'reminder'],
  [notification('system', { payload: { reminderId: 'r1' } }), 'reminder'],
  [notification('processing_failed', { route: '/vault/doc/d1' }), 'app'],
  [notification('search_index_repair_needed'), 'app'],
])('$type is sorted', (one, category) => {
  expect(categorizeNotification(one)).toBe(category);
});

test('unread ones come first, and a filter that has nothing left stays where it is', () => {
  // Any readAt that is not empty counts as read, so 'then' will do.
  const all = [
    notification('backup_failed', { readAt: 'then' }),
    notification('processing_ready'),
    notification('processing_failed', { readAt: 'then' }),
  ];
  const keys = (filter: string) =>
    groupNotifications(all, filter).map(({ key, items }) => [key, items.length]);
  expect(keys('all')).toEqual([
    ['new', 1],
    ['backup', 1],
    ['app', 1],
  ]);
  expect(keys('backup')).toEqual([['backup', 1]]);
  expect(keys('expiry')).toEqual([]);
  // Expiry stays with a count of 0 because it is the chosen filter; reminders, also at 0, are left
  // out.
  expect(notificationFilters(all, 'expiry').map(({ key, count }) => [key, count])).toEqual([
    ['all', 3],
    ['expiry', 0],
    ['backup', 1],
    ['app', 2],
  ]);
});

test('the age of a notification is told as people tell it', () => {
  // Times without an offset are read as local time, so the results do not depend on the machine's
  // time zone.
  const now = new Date('2026-06-15T12:00:00');
  // The first time lies 20 seconds ahead and still reads as just now. The third is 2 hours 50
  // minutes old and is rounded down. The last is 13 hours old but falls on the previous calendar
  // day.
  const ages = ['2026-06-15T12:00:20', '2026-06-15T11:57:00', '2026-06-15T09:10:00', '2026-06-14T23:00:00'];
  expect(ages.map((time) => describeAge(time, now))).toEqual([
    'Just now',
    '3 minutes ago',
    '2 hours ago',
    'Yesterday',
  ]);
  // Checks the day number alone and leaves the rest of the wording to formatDay.
  expect(describeAge('2026-06-01T08:00:00', now)).toContain('01');
  expect(describeAge('soon', now)).toBe('');
});
