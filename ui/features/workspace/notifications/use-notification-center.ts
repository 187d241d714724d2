/*
 * Feeds the notification button and its panel from the bridge. One effect keeps the unread number
 * from mount on, first from the summary and then from change events; another reads the list only
 * while the panel is open and reads it again at each change event. The actions do not touch this
 * state themselves: they call the bridge, and the number and the list follow when the bridge tells
 * of a change.
 */
import type { Notification } from '@korvano/shared/notifications/notification.ts';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useNavigate } from 'react-router';
import { getBridge } from '../../../api/bridge.ts';
import { trackEvent } from '../../../api/track-event.ts';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { ALL_NOTIFICATIONS } from './notification-categories.ts';

/**
 * The notifications as last answered. Their number is always current; the list is read while it is shown, so that the
 * many notices of a large import cost nothing.
 */
export function useNotificationCenter(isOpen: boolean) {
  const navigate = useNavigate();
  const { showError } = useNotifier();
  const [unreadCount, setUnreadCount] = useState(0);
  /** Null until they were read. */
  const [notifications, setNotifications] = useState<readonly Notification[] | null>(null);
  const [error, setError] = useState('');
  const [notificationFilter, setNotificationFilter] = useState<string>(ALL_NOTIFICATIONS);
  // Number of the latest load. With loads 1 and 2 under way and 2 answering first, the late answer
  // of 1 is dropped because 1 is no longer the newest.
  const newestLoad = useRef(0);

  const loadList = useCallback(async () => {
    const load = ++newestLoad.current;
    await runAction({
      action: async () => {
        const listed = await getBridge().notifications.list({ forCentre: true });
        if (load === newestLoad.current) setNotifications(listed);
      },
      fallbackError: 'Could not load notifications.',
      setError: (message) => load === newestLoad.current && setError(message),
    });
  }, []);

  useEffect(() => {
    let isCurrent = true;
    const { notifications: center } = getBridge();
    center
      .getSummary()
      .then(({ unread }) => isCurrent && setUnreadCount(unread))
      .catch(() => {});
    // Listening starts while the summary may still be unanswered, so no change falls between the
    // two.
    const stopListening = center.onChanged(({ unread }) => {
      // What is told from now on is newer than the answer that is still on its way.
      isCurrent = false;
      setUnreadCount(unread);
    });
    return () => {
      isCurrent = false;
      stopListening();
    };
  }, []);

  useEffect(() => {
    // Closing keeps the last list in state, so reopening shows it until the new answer arrives.
    if (!isOpen) return;
    void loadList();
    const stopListening = getBridge().notifications.onChanged(() => void loadList());
    return () => {
      // Makes a load that is still under way outdated, so neither its list nor its error lands
      // after closing.
      newestLoad.current += 1;
      stopListening();
    };
  }, [isOpen, loadList]);

  // The person clicked a notification of the desktop.
  useEffect(() => getBridge().notifications.onRoute(({ route }) => void navigate(route)), [navigate]);

  // Failures of an action go to a toast; the `error` in the state is for loading the list alone.
  const change = (fallbackError: string, action: () => Promise<unknown>) =>
    runAction({ action, fallbackError, onError: (_failure, message) => showError(message) });

  return {
    state: { unreadCount, notifications, error, notificationFilter },
    actions: {
      setNotificationFilter,
      markAllRead: () =>
        change('Could not mark the notifications as read.', () => getBridge().notifications.markAllRead()),
      openNotification: ({ id, readAt, route, type }: Notification) => {
        trackEvent('notification_opened', { kind: type });
        // Marking as read is not awaited, so a slow or failing call does not hold up the
        // navigation below.
        if (!readAt)
          void change('Could not mark the notification as read.', () =>
            getBridge().notifications.markRead(id),
          );
        if (route) void navigate(route);
      },
      dismissNotification: ({ id }: Notification) =>
        change('Could not dismiss the notification.', () => getBridge().notifications.dismiss(id)),
    },
  };
}
