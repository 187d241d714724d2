import { membersOf } from '@korvano/shared/json/records.ts';
import type { NotificationListOptions } from '@korvano/shared/notifications/notification.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

const NOTIFICATIONS = {
  ...ORDINARY_CHANNEL,
  area: 'notifications',
  sensitivity: 'reminder-and-alert-metadata',
} as const;

export const registerNotificationsIpc = defineRegistrar(
  ['notificationService'],
  [
    {
      ...NOTIFICATIONS,
      channels: ['notifications:list', 'notifications:get-summary'],
      operation: 'read',
      notes: 'Notifications name documents, so the page asks only on unlocked screens.',
    },
    {
      ...NOTIFICATIONS,
      channels: ['notifications:mark-read', 'notifications:mark-all-read', 'notifications:dismiss'],
      operation: 'write',
      externalSurface: 'os-notification',
      notes: 'Changes what counts as read; a dismissed notification is never raised again.',
    },
  ],
  ({ notificationService }) => ({
    'notifications:list': (_event, options) => notificationService.listNotifications(toListOptions(options)),
    'notifications:get-summary': () => notificationService.getSummary(),
    'notifications:mark-read': (_event, id) => notificationService.markRead(textOf(id)),
    'notifications:mark-all-read': () => notificationService.markAllRead(),
    'notifications:dismiss': (_event, id) => notificationService.dismiss(textOf(id)),
  }),
);

function toListOptions(value: unknown): NotificationListOptions {
  const { limit, includeDismissed, unreadOnly, forCentre, types } = membersOf(value);
  return {
    limit: numberOf(limit) ?? 0,
    includeDismissed: includeDismissed === true,
    unreadOnly: unreadOnly === true,
    forCentre: forCentre === true,
    types: Array.isArray(types) ? types.map(textOf) : [],
  };
}
