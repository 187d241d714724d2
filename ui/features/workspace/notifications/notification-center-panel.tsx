/*
 * Draws the notification popup: filter tabs, groups of items, and a message when there is nothing
 * to list. The notifications, the chosen filter and the unread count belong to the parent, and
 * each action is handed back to it through a callback. On each render the list is filtered and
 * grouped afresh from those props, so a change appears once the parent passes new ones.
 */
import '../../../components/tones.css';
import './notifications.css';
import type { Notification } from '@korvano/shared/notifications/notification.ts';
import { useId, useRef } from 'react';
import { Button } from '../../../components/button.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { FilterTabs } from '../../../components/filter-tabs.tsx';
import { Icon } from '../../../components/icon.tsx';
import { IconButton } from '../../../components/icon-button.tsx';
import { PopupPanel } from '../../../components/popup-panel.tsx';
import { toneOf } from '../../../components/tones.ts';
import { useFocusAfterRemoval } from '../../../components/use-focus-after-removal.ts';
import { formatCount, formatDate } from '../../shared/formats.ts';
import { describeAge } from './notification-age.ts';
import {
  ALL_NOTIFICATIONS,
  categorizeNotification,
  categoryIcon,
  groupNotifications,
  type NotificationGroup,
  notificationFilters,
} from './notification-categories.ts';

export interface NotificationCenterPanelProps {
  /**
   * Passed in separately and not counted from the list; it sets the summary and disables "Mark all
   * read" at 0.
   */
  unreadCount: number;
  /** Newest first; null until they were read. */
  notifications: readonly Notification[] | null;
  /**
   * Shown only when no group is left to display, so notifications that are already there stay
   * visible.
   */
  error?: string;
  /**
   * Either ALL_NOTIFICATIONS or the key of a category.
   */
  notificationFilter: string;
  onNotificationFilterChange: (key: string) => void;
  onMarkAllRead: () => void;
  onNotificationOpen: (notification: Notification) => void;
  onNotificationDismiss: (notification: Notification) => void;
  onViewExpiryAlerts: () => void;
  onViewProcessing: () => void;
}

export function NotificationCenterPanel({
  unreadCount,
  notifications,
  error = '',
  notificationFilter,
  onNotificationFilterChange,
  onMarkAllRead,
  onNotificationOpen,
  onNotificationDismiss,
  onViewExpiryAlerts,
  onViewProcessing,
}: NotificationCenterPanelProps) {
  // The tabIndex of -1 on this element lets code focus it without making it a stop for the Tab
  // key.
  const list = useRef<HTMLDivElement>(null);
  // The hook works with the container, the ids now in the list and the selector of the dismiss
  // buttons. Each item carries its id in data-removable.
  const keepFocus = useFocusAfterRemoval(
    list,
    notifications?.map(({ id }) => id),
    '.kvIconButton',
  );
  // The "All" entry is always included, so with backups alone there are two filters and no tabs; a
  // second category makes three and the tabs appear. They also stay while a category is chosen, as
  // there would otherwise be no way back to "All".
  const filters = notificationFilters(notifications ?? [], notificationFilter);
  const groups = groupNotifications(notifications ?? [], notificationFilter);
  // A single kind needs no filter.
  const hasFilters = filters.length > 2 || notificationFilter !== ALL_NOTIFICATIONS;
  return (
    <PopupPanel
      title="Notifications"
      summary={summarize(unreadCount)}
      width={420}
      actions={
        <Button variant="link" size="sm" disabled={unreadCount === 0} onClick={onMarkAllRead}>
          Mark all read
        </Button>
      }
      footer={
        <>
          <Button variant="link" size="sm" onClick={onViewExpiryAlerts}>
            View expiry alerts
          </Button>
          <Button variant="link" size="sm" onClick={onViewProcessing}>
            View processing
          </Button>
        </>
      }
    >
      <div ref={list} tabIndex={-1} className="notificationList">
        {hasFilters ? (
          <FilterTabs
            ariaLabel="Filter notifications"
            size="sm"
            wrap
            value={notificationFilter}
            onChange={onNotificationFilterChange}
            options={filters.map(({ key, ...filter }) => ({ value: key, ...filter }))}
          />
        ) : null}
        {groups.map((group) => (
          <Group key={group.key} group={group}>
            {group.items.map((notification) => (
              <Item
                key={notification.id}
                notification={notification}
                onOpen={() => onNotificationOpen(notification)}
                onDismiss={() => {
                  // Called before the parent is told, while the dismissed item is still in the
                  // list.
                  keepFocus(notification.id);
                  onNotificationDismiss(notification);
                }}
              />
            ))}
          </Group>
        ))}
        {groups.length > 0 ? null : (
          <Nothing
            error={error}
            isLoading={notifications === null}
            chosen={notifications?.length ? filters.find(({ key }) => key === notificationFilter) : undefined}
          />
        )}
      </div>
    </PopupPanel>
  );
}

function summarize(unreadCount: number): string {
  if (unreadCount === 0) return 'All caught up';
  return unreadCount === 1 ? '1 unread update' : `${formatCount(unreadCount)} unread updates`;
}

/**
 * Fills the list when there are no groups. An error is tested before loading, because
 * notifications can still be null when reading them failed, and the loading message would then
 * hide the error.
 */
function Nothing({
  error,
  isLoading,
  chosen,
}: {
  error: string;
  isLoading: boolean;
  /**
   * Undefined when there are no notifications at all, which brings up the general message. It is
   * set when some exist but the filter lets none through, and then the message names that filter.
   */
  chosen: { readonly label: string } | undefined;
}) {
  if (error) return <EmptyState variant="error" message={error} />;
  if (isLoading) return <EmptyState variant="loading" message="Loading notifications…" />;
  return (
    <EmptyState
      icon="notifications"
      message={
        chosen
          ? `Nothing under ${chosen.label} right now.`
          : 'No notifications yet. Important reminders, expiry, app, backup, and sharing updates will appear here.'
      }
    />
  );
}

/**
 * The heading's id names the section for assistive technology. The count is that of the filtered
 * items in this group.
 */
function Group({ group, children }: { group: NotificationGroup; children: React.ReactNode }) {
  const headingId = useId();
  const { icon, label, items } = group;
  return (
    <section aria-labelledby={headingId} className="notificationGroup">
      <header>
        <Icon name={icon} />
        <h3 id={headingId}>{label}</h3>
        <span>
          {formatCount(items.length)} {items.length === 1 ? 'alert' : 'alerts'}
        </span>
      </header>
      {children}
    </section>
  );
}

/**
 * Opening and dismissing are two buttons side by side, since a button must not contain another and
 * a click on one should not trigger the other.
 */
function Item({
  notification,
  onOpen,
  onDismiss,
}: {
  notification: Notification;
  onOpen: () => void;
  onDismiss: () => void;
}) {
  const { id, title, severity, readAt, createdAt } = notification;
  // Only a date at the very end of an expiry reminder is rewritten. As a replacer, formatDate gets
  // the matched text first and then its offset, so an optional second parameter added to it would
  // receive that number.
  const body = bodyOf(notification);
  const category = categorizeNotification(notification);
  // An undefined data-unread leaves the attribute out. The visually hidden "Unread: " says the
  // same to screen readers. The age is worked out at render time and does not advance by itself.
  return (
    <article
      className="notificationItem"
      data-removable={id}
      data-category={category}
      data-tone={toneOf(severity, 'info')}
      data-unread={readAt ? undefined : true}
    >
      <button type="button" onClick={onOpen}>
        <span className="notificationIcon">
          <Icon name={categoryIcon(category)} />
        </span>
        <span className="notificationText">
          {readAt ? null : <span className="kvVisuallyHidden">Unread: </span>}
          <b>{title}</b>
          {body ? <span>{body}</span> : null}
          <time dateTime={createdAt}>{describeAge(createdAt)}</time>
        </span>
      </button>
      <IconButton icon="close" size="sm" label={`Dismiss ${title}`} onClick={onDismiss} />
    </article>
  );
}

/** The date at the end of what is told of a document stands there as people write it. */
const bodyOf = ({ type, body }: Notification): string =>
  type === 'expiry_reminder' ? body.replace(/\d{4}-\d\d-\d\d$/, formatDate) : body;
