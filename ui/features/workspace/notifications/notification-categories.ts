/*
 * Sorts notifications into four categories and builds the filter tabs and the groups of the list
 * from them. Both builders call categorizeNotification, so a tab's count and the items it lets
 * through agree. Read state plays no part in the category; it only moves unread items into the
 * "new" group.
 */
import type { Notification } from '@korvano/shared/notifications/notification.ts';

export type NotificationCategory = 'expiry' | 'reminder' | 'backup' | 'app';
export type NotificationGroupKey = 'new' | NotificationCategory;

/** What groups and filters are called, in the order in which they stand. */
const LOOKS: Readonly<Record<NotificationGroupKey, { readonly label: string; readonly icon: string }>> = {
  new: { label: 'New', icon: 'notifications_unread' },
  expiry: { label: 'Expiry', icon: 'event_upcoming' },
  reminder: { label: 'Reminders', icon: 'alarm' },
  backup: { label: 'Backup', icon: 'cloud_done' },
  app: { label: 'App', icon: 'description' },
};
/**
 * Sets the order of tabs and groups. "new" is missing because it is a group and not something to
 * filter by.
 */
const CATEGORIES: readonly NotificationCategory[] = ['expiry', 'reminder', 'backup', 'app'];

/** The filter that lets everything through. */
export const ALL_NOTIFICATIONS = 'all';

type Categorized = Pick<Notification, 'type' | 'route' | 'payload'>;

/**
 * The first match wins, so the order of the tests matters: expiry_reminder is expiry and
 * backup_verification_reminder is backup, though both names contain "reminder". Whatever matches
 * nothing is app.
 */
export function categorizeNotification({ type, route, payload }: Categorized): NotificationCategory {
  const name = type.toLowerCase();
  // Asks whether the key is there, so a null value counts too.
  const tells = (key: string) => payload != null && Object.hasOwn(payload, key);
  // Compares only the beginning, so "/alerts?focus=d1" leads to "/alerts".
  const leadsTo = (screen: string) => route?.startsWith(screen) ?? false;
  if (
    /^(?:expiry|renewal)/.test(name) ||
    leadsTo('/alerts') ||
    ['expiryDate', 'daysUntilExpiry', 'windowKey'].some(tells)
  )
    return 'expiry';
  if (/^(?:backup|recovery)/.test(name) || leadsTo('/recovery')) return 'backup';
  if (tells('reminderId') || (name.includes('reminder') && !name.includes('backup'))) return 'reminder';
  return 'app';
}

export const categoryIcon = (category: NotificationCategory): string => LOOKS[category].icon;

export interface NotificationFilter {
  readonly key: string;
  readonly label: string;
  readonly icon?: string;
  readonly count: number;
}

/** One for everything, and one for each category that has something to show or is chosen. */
export function notificationFilters(
  notifications: readonly Notification[],
  chosen: string,
): NotificationFilter[] {
  // Read and unread notifications both count.
  const categories = notifications.map(categorizeNotification);
  const filters = CATEGORIES.map((key) => ({
    key,
    ...LOOKS[key],
    count: categories.filter((category) => category === key).length,
  }));
  return [
    { key: ALL_NOTIFICATIONS, label: 'All', count: notifications.length },
    ...filters.filter(({ key, count }) => count > 0 || key === chosen),
  ];
}

export interface NotificationGroup {
  readonly key: NotificationGroupKey;
  readonly label: string;
  readonly icon: string;
  readonly items: readonly Notification[];
}

/** Unread ones first, in a group of their own; the others by category. */
export function groupNotifications(
  notifications: readonly Notification[],
  filter: string,
): NotificationGroup[] {
  const groups = new Map<NotificationGroupKey, Notification[]>();
  for (const notification of notifications) {
    const category = categorizeNotification(notification);
    if (filter !== ALL_NOTIFICATIONS && filter !== category) continue;
    // The filter has already been applied to the category, so under "backup" an unread backup
    // notification still stands in the "new" group.
    const key = notification.readAt ? category : 'new';
    // Appending keeps the incoming order within each group.
    groups.set(key, [...(groups.get(key) ?? []), notification]);
  }
  // Walks the fixed order instead of the map's, which depends on which notification came first.
  // Groups without items are left out.
  return (['new', ...CATEGORIES] as const).flatMap((key) => {
    const items = groups.get(key);
    return items ? [{ key, ...LOOKS[key], items }] : [];
  });
}
