/*
 * Declares the requests that list, summarise, mark and dismiss notifications, and two events. Only
 * `onRoute` sets `waitsForListener`; `onChanged` is declared without options.
 */
import type { NotificationsApi } from '@korvano/shared/bridge/notifications.ts';
import { defineNamespace, event, request } from './define-namespace.ts';

export const notifications = defineNamespace<NotificationsApi>()({
  list: request('notifications:list', ['options', {}]),
  getSummary: request('notifications:get-summary'),
  markRead: request('notifications:mark-read', 'id'),
  markAllRead: request('notifications:mark-all-read'),
  dismiss: request('notifications:dismiss', 'id'),
  onChanged: event('notifications:changed'),
  onRoute: event('notifications:route', { waitsForListener: true }),
});
