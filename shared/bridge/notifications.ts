import type {
  Notification,
  NotificationListOptions,
  NotificationSummary,
} from '../notifications/notification.ts';
import type { Subscribe } from './subscribe.ts';

/** A notification of the desktop that the person clicked, and the screen that it leads to. */
export interface NotificationRoute {
  readonly id: string;
  readonly route: string;
}

/** The notification centre. */
export interface NotificationsApi {
  /** Newest first. */
  list(options?: NotificationListOptions): Promise<readonly Notification[]>;
  getSummary(): Promise<NotificationSummary>;
  /** Null for an id without a notification. */
  markRead(id: string): Promise<Notification | null>;
  markAllRead(): Promise<{ readonly updated: number }>;
  /** A dismissed notification counts as read. */
  dismiss(id: string): Promise<Notification | null>;
  /** Told after every change, whoever made it. */
  readonly onChanged: Subscribe<NotificationSummary>;
  readonly onRoute: Subscribe<NotificationRoute>;
}
