/*
 * Joins the two top bar buttons to their panels. Each component holds its own open state and hands
 * it to `TopBarPopup`, which reports clicks and closing back through `onOpenChange`. Processing
 * data comes from the session, notifications from `useNotificationCenter`. Whatever leads to
 * another page closes the popup first and then navigates.
 */
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { useSession } from '../session/session-context.ts';
import { summarizeProcessingCounts } from '../shared/documents/processing-phrases.ts';
import { countQueue } from '../shared/documents/queue-entries.ts';
import { countOf } from '../shared/formats.ts';
import { ALERTS_ROUTE, PROCESSING_ROUTE } from './navigation.ts';
import { NotificationCenterPanel } from './notifications/notification-center-panel.tsx';
import { useNotificationCenter } from './notifications/use-notification-center.ts';
import { ProcessingPanel } from './processing-panel.tsx';
import { TopBarPopup } from './top-bar-popup.tsx';

/** What is being read just now. */
export function ProcessingStatus() {
  const navigate = useNavigate();
  const { state } = useSession();
  const [isOpen, setOpen] = useState(false);
  // Takes the same queue and pending number as the panel's summary, so the button's label and the
  // open panel agree.
  const counts = countQueue(state.processingQueue, state.queueStats.pending);
  // Shown at the button only when nothing is pending. With 3 pending and 2 failed it reads 3 in
  // the info tone; with none pending and 2 failed it reads 2 as a warning.
  const attention = counts.locked + counts.failed;
  return (
    <TopBarPopup
      icon="document_scanner"
      label={`Processing: ${summarizeProcessingCounts(counts)}`}
      tooltip="Processing"
      count={counts.pending || attention}
      countTone={counts.pending ? 'info' : 'warning'}
      isOpen={isOpen}
      onOpenChange={setOpen}
    >
      <ProcessingPanel
        queueStats={state.queueStats}
        processingQueue={state.processingQueue}
        onViewAll={() => {
          setOpen(false);
          void navigate(PROCESSING_ROUTE);
        }}
      />
    </TopBarPopup>
  );
}

/** What happened while the person looked elsewhere. */
export function NotificationCenter() {
  const navigate = useNavigate();
  const [isOpen, setOpen] = useState(false);
  // Called whether or not the panel is open, since the button needs the unread number; `isOpen`
  // lets the hook read the list only when it is seen.
  const { state, actions } = useNotificationCenter(isOpen);
  return (
    <TopBarPopup
      icon="notifications"
      label={
        state.unreadCount ? `Notifications: ${countOf(state.unreadCount, 'unread update')}` : 'Notifications'
      }
      tooltip="Notifications"
      count={state.unreadCount}
      isOpen={isOpen}
      onOpenChange={setOpen}
    >
      <NotificationCenterPanel
        {...state}
        onNotificationFilterChange={actions.setNotificationFilter}
        onMarkAllRead={() => void actions.markAllRead()}
        onNotificationOpen={(notification) => {
          // Closes even for a notification without a route, which is then just marked as read.
          // Dismissing and marking all as read leave the panel open for the next step.
          setOpen(false);
          actions.openNotification(notification);
        }}
        onNotificationDismiss={(notification) => void actions.dismissNotification(notification)}
        onViewExpiryAlerts={() => {
          setOpen(false);
          void navigate(ALERTS_ROUTE);
        }}
        onViewProcessing={() => {
          setOpen(false);
          void navigate(PROCESSING_ROUTE);
        }}
      />
    </TopBarPopup>
  );
}
