import type { ListedDocumentReminder } from '@korvano/shared/reminders/document-reminder.ts';
import type { ReminderItem } from '@korvano/shared/reminders/reminder-item.ts';
import { useEffect, useId, useRef } from 'react';
import { Badge } from '../../components/badge.tsx';
import { Button } from '../../components/button.tsx';
import { Icon } from '../../components/icon.tsx';
import { ListRow } from '../../components/list-row.tsx';
import { MenuButton } from '../../components/menu-button.tsx';
import { TileMenu } from '../../components/tile-menu.tsx';
import { countdownTo } from '../reminders/reminder-times.ts';
import { documentNameOf, FACT_SEPARATOR, otherNameOf } from '../shared/documents/document-words.ts';
import { formatDate, formatDateTime } from '../shared/formats.ts';
import { AlertPicture } from './alert-picture.tsx';
import {
  alertKeyOf,
  describeAlert,
  describeDaysLeft,
  describeReason,
  doneWordOf,
  isBill,
  toneOfDays,
} from './alert-words.ts';
import type { AlertsPresenter } from './use-alerts.ts';

type RowPresenter = Pick<AlertsPresenter, 'state' | 'actions'>;

const SNOOZE_DAYS = [7, 30];

const pictureOf = (item: ReminderItem, { isPrivacyBlurEnabled }: RowPresenter['actions']) =>
  item.kind === 'credential' ? (
    <span className="alertPicture kvRowIcon">
      <Icon name="credit_card" />
    </span>
  ) : (
    <AlertPicture doc={item} isHidden={isPrivacyBlurEnabled(item.id)} />
  );

/** What a camera or a scanner called the file stands small beside the title. */
function AlertName({ item }: { item: ReminderItem }) {
  const other = otherNameOf(item);
  return (
    <>
      {documentNameOf(item)}
      {other === item.originalName ? <small className="alertFileName">{other}</small> : null}
    </>
  );
}

/** A document or a payment card that ends. */
export function ExpiryAlertRow({
  item,
  keepFocus,
  state,
  actions,
}: RowPresenter & { item: ReminderItem; keepFocus: (key: string) => void }) {
  const row = useRef<HTMLDivElement>(null);
  const key = alertKeyOf(item);
  const isFocused = key === state.focusedKey;
  useEffect(() => {
    if (isFocused) row.current?.scrollIntoView?.({ block: 'center' });
  }, [isFocused]);
  const isBusy = key === state.pendingKey;
  const name = actions.nameAlert(item);
  return (
    <ListRow
      ref={row}
      data-removable={key}
      leading={pictureOf(item, actions)}
      title={<AlertName item={item} />}
      detail={describeAlert(item, actions.isPrivacyBlurEnabled(item.id))}
      selected={isFocused}
      onOpen={() => actions.handleOpenDetails(item)}
      badges={<Badge tone={toneOfDays(item.daysUntilExpiry)}>{describeDaysLeft(item.daysUntilExpiry)}</Badge>}
      actions={
        <>
          {isBill(item) ? (
            <Button
              variant="secondary"
              size="sm"
              disabled={isBusy}
              aria-label={`${name} is ${doneWordOf(item).toLowerCase()}`}
              onClick={() => {
                keepFocus(key);
                void actions.handleAck(item, true);
              }}
            >
              {doneWordOf(item)}
            </Button>
          ) : null}
          <MenuButton
            variant="secondary"
            size="sm"
            label="Snooze"
            name={`Snooze ${name}`}
            menuLabel={`Snooze ${name}`}
            disabled={isBusy}
            items={SNOOZE_DAYS.map((days) => ({
              id: String(days),
              label: `For ${days} days`,
              onAction: () => {
                keepFocus(key);
                void actions.handleSnooze(item, days);
              },
            }))}
          />
          <TileMenu
            label={`More actions for ${name}`}
            sections={[
              {
                id: 'alert-actions',
                items: [
                  item.kind !== 'credential' && {
                    id: 'remind',
                    label: 'Remind Me…',
                    icon: 'calendar_today',
                    onAction: () => actions.openCreateReminderForDocument(item),
                  },
                  !isBill(item) && {
                    id: 'archive',
                    label: 'Archive Alert',
                    icon: 'archive',
                    isDisabled: isBusy,
                    onAction: () => {
                      keepFocus(key);
                      void actions.handleAck(item);
                    },
                  },
                ],
              },
            ]}
          />
        </>
      }
    />
  );
}

/** A paper with a date of which only the person can say whether it asks for anything. */
export function DateQuestionRow({
  item,
  keepFocus,
  state,
  actions,
}: RowPresenter & { item: ReminderItem; keepFocus: (key: string) => void }) {
  const key = alertKeyOf(item);
  const answer = (isSomethingToDo: boolean) => () => {
    keepFocus(key);
    void actions.handleAnswer(item, isSomethingToDo);
  };
  const isBusy = key === state.pendingKey;
  const name = actions.nameAlert(item);
  const isBlurred = actions.isPrivacyBlurEnabled(item.id);
  const reasonId = useId();
  const reason = describeReason(item, isBlurred);
  const describedBy = reason ? reasonId : undefined;
  return (
    <ListRow
      data-removable={key}
      leading={pictureOf(item, actions)}
      title={<AlertName item={item} />}
      detail={
        <>
          {describeAlert(item, isBlurred)}
          {reason ? <p id={reasonId}>{reason}</p> : null}
        </>
      }
      selected={key === state.focusedKey}
      onOpen={() => actions.handleOpenDetails(item)}
      actions={
        <>
          <Button
            variant="secondary"
            size="sm"
            disabled={isBusy}
            aria-label={`Yes, there is something to do for ${name}`}
            aria-describedby={describedBy}
            onClick={answer(true)}
          >
            Yes
          </Button>
          <Button
            variant="secondary"
            size="sm"
            disabled={isBusy}
            aria-label={`No, there is nothing to do for ${name}`}
            aria-describedby={describedBy}
            onClick={answer(false)}
          >
            No
          </Button>
        </>
      }
    />
  );
}

/** A reminder that the person has set. */
export function ScheduledReminderRow({
  reminder,
  state,
  actions,
}: RowPresenter & { reminder: ListedDocumentReminder }) {
  const isBusy = reminder.id === state.pendingKey;
  const name = reminder.documentName || 'Document';
  const countdown = countdownTo(reminder.scheduledAt);
  return (
    <ListRow
      data-removable={reminder.id}
      leading={
        <AlertPicture
          doc={{
            id: reminder.documentId,
            sha256: reminder.documentSha256,
            originalName: name,
            docType: reminder.docType,
          }}
          isHidden={actions.isPrivacyBlurEnabled(reminder.documentId)}
        />
      }
      title={name}
      detail={[formatDateTime(reminder.scheduledAt), reminder.message].filter(Boolean).join(FACT_SEPARATOR)}
      onOpen={() => actions.handleOpenDetails({ id: reminder.documentId })}
      badges={countdown ? <Badge tone="info">{countdown}</Badge> : null}
      actions={
        <>
          <Button
            variant="secondary"
            size="sm"
            disabled={isBusy}
            aria-label={`Change the reminder of ${name}`}
            onClick={() => actions.openEditReminder(reminder)}
          >
            Change
          </Button>
          <Button
            variant="ghost"
            size="sm"
            disabled={isBusy}
            aria-label={`Cancel the reminder of ${name}`}
            onClick={() => void actions.handleCancelScheduledReminder(reminder.id)}
          >
            {isBusy ? 'Cancelling…' : 'Cancel'}
          </Button>
        </>
      }
    />
  );
}

/** An alert that the person has put aside, or put off. */
export function ArchivedAlertRow({ item, state, actions }: RowPresenter & { item: ReminderItem }) {
  const badge = item.reminderSnoozeUntil
    ? `Back on ${formatDate(item.reminderSnoozeUntil)}`
    : item.kind !== 'credential' && item.reminderAction === 'none'
      ? 'Nothing to do'
      : isBill(item) && doneWordOf(item);
  return (
    <ListRow
      data-removable={alertKeyOf(item)}
      leading={pictureOf(item, actions)}
      title={<AlertName item={item} />}
      detail={describeAlert(item, actions.isPrivacyBlurEnabled(item.id))}
      onOpen={() => actions.handleOpenDetails(item)}
      badges={
        badge ? (
          <Badge tone={badge === 'Paid' || badge === 'Done' ? 'success' : 'neutral'}>{badge}</Badge>
        ) : null
      }
      actions={
        <Button
          variant="secondary"
          size="sm"
          disabled={alertKeyOf(item) === state.pendingKey}
          aria-label={`Bring back ${actions.nameAlert(item)}`}
          onClick={() => void actions.handleReset(item)}
        >
          Bring Back
        </Button>
      }
    />
  );
}
