/*
 * Shows one form for both setting a new reminder and changing an earlier one, above the list of
 * the document's reminders. The draft of day, time and message lives in `OpenDialog`; what is
 * saved, pending or failed comes from the presenter, whose actions do the work. Choosing Change in
 * a row sets `editingReminder`, which changes the key and mounts a new form filled from that
 * reminder. Closing unmounts the form, so an unsaved draft does not come back.
 */
import type {
  DocumentReminder,
  DocumentReminderStatus,
} from '@korvano/shared/reminders/document-reminder.ts';
import { type FormEvent, useState } from 'react';
import { Button } from '../../components/button.tsx';
import { Dialog } from '../../components/dialog.tsx';
import { ListRow } from '../../components/list-row.tsx';
import { Notice } from '../../components/notice.tsx';
import { Grid, Stack } from '../../components/stack.tsx';
import { StatusBadge } from '../../components/status-badge.tsx';
import { SurfaceSection } from '../../components/surface-section.tsx';
import { TextAreaField } from '../../components/text-area-field.tsx';
import { DayInput, TimeInput } from '../shared/day-input.tsx';
import { formatDateTime } from '../shared/formats.ts';
import { instantOf, localTimeOf, suggestedTime } from './reminder-times.ts';
import type { DocumentRemindersPresenter } from './use-document-reminders.ts';

/**
 * Typed as a record over the status type, so a status added there doesn't compile until it has a
 * label and a tone here.
 */
const STATUSES: Readonly<Record<DocumentReminderStatus, readonly [label: string, tone: string]>> = {
  pending: ['Scheduled', 'info'],
  sent: ['Reminded', 'success'],
  partially_sent: ['Partly delivered', 'warning'],
  failed: ['Not delivered', 'danger'],
  cancelled: ['Cancelled', 'neutral'],
};

export interface DocumentReminderDialogProps extends DocumentRemindersPresenter {
  readonly documentName: string;
}

/** Sets a reminder on a document, changes one, and shows what became of the earlier ones. */
export function DocumentReminderDialog(props: DocumentReminderDialogProps) {
  if (!props.state.reminderDialogOpen) return null;
  // Another reminder begins with its own words.
  return <OpenDialog key={props.vm.editingReminder?.id ?? 'new'} {...props} />;
}

function OpenDialog({ documentName, state, vm, actions }: DocumentReminderDialogProps) {
  const { editingReminder } = vm;
  // The function runs once for each mount, so later renders don't overwrite what the person has
  // typed. A new reminder starts at 09:00 on the next day: opened on 31 March, the form proposes 1
  // April.
  const [when, setWhen] = useState(() =>
    editingReminder ? localTimeOf(new Date(editingReminder.scheduledAt)) : suggestedTime(new Date()),
  );
  const [message, setMessage] = useState(editingReminder?.message ?? '');
  // True while a reminder is being saved, sent or cancelled. It blocks closing and the other
  // buttons, but the fields still take typing.
  const isBusy = state.reminderPending;

  const handleSubmit = (event: FormEvent) => {
    // Without this the browser would submit the form itself and load the page anew.
    event.preventDefault();
    // The fields hold local time, the request an instant in UTC: 09:00 in a zone two hours ahead
    // goes out as 07:00Z. An emptied day gives an empty text, which is passed on as it is.
    const request = { scheduledAt: instantOf(when), message };
    void (editingReminder
      ? actions.updateReminder(editingReminder.id, request)
      : actions.createReminder(request));
  };
  // Remind Me Now takes only the message and leaves the chosen day and time aside. While an
  // earlier reminder is being changed, New Reminder Instead stands in its place; it drops the
  // edits, because the key goes back to 'new' and the form is mounted again.
  return (
    <Dialog
      open
      as="form"
      size="lg"
      title={editingReminder ? 'Change Reminder' : 'Remind Me'}
      description={documentName}
      closeLabel="Close reminders"
      closeDisabled={isBusy}
      onClose={actions.closeReminderDialog}
      onSubmit={handleSubmit}
      footer={
        <>
          {editingReminder ? (
            <Button variant="ghost" disabled={isBusy} onClick={actions.stopEditingReminder}>
              New Reminder Instead
            </Button>
          ) : (
            <Button
              variant="ghost"
              disabled={isBusy}
              onClick={() => void actions.sendReminderNow({ message })}
            >
              Remind Me Now
            </Button>
          )}
          <Button type="submit" isLoading={isBusy}>
            {editingReminder ? 'Save Reminder' : 'Set Reminder'}
          </Button>
        </>
      }
    >
      <Stack gap="md">
        {state.reminderError ? <Notice tone="danger">{state.reminderError}</Notice> : null}
        <Grid columnWidth={180}>
          <DayInput
            label="Day"
            value={when.day}
            onChange={({ target }) => setWhen({ ...when, day: target.value })}
          />
          <TimeInput
            label="Time"
            value={when.time}
            onChange={({ target }) => setWhen({ ...when, time: target.value })}
          />
        </Grid>
        <TextAreaField
          label="Message (optional)"
          rows={2}
          value={message}
          onChange={({ target }) => setMessage(target.value)}
        />
        {vm.documentReminders.length > 0 ? (
          <SurfaceSection title="Reminders of this document" variant="plain" rows>
            {vm.documentReminders.map((reminder) => (
              <ReminderRow
                key={reminder.id}
                reminder={reminder}
                isBusy={isBusy}
                isEditing={reminder.id === editingReminder?.id}
                actions={actions}
              />
            ))}
          </SurfaceSection>
        ) : null}
      </Stack>
    </Dialog>
  );
}

interface ReminderRowProps extends Pick<DocumentRemindersPresenter, 'actions'> {
  readonly reminder: DocumentReminder;
  readonly isBusy: boolean;
  /**
   * With nothing being edited, the row's id is compared with `undefined`, so no row is marked.
   */
  readonly isEditing: boolean;
}

/**
 * Only a pending reminder can still be changed or cancelled; the others stay as a record without
 * buttons. Change is disabled for the reminder that is already in the form, while Cancel can still
 * be pressed for it.
 */
function ReminderRow({ reminder, isBusy, isEditing, actions }: ReminderRowProps) {
  const [label, tone] = STATUSES[reminder.status];
  // Serves as the title and also in the button labels, since Change and Cancel read the same in
  // each row.
  const time = formatDateTime(reminder.scheduledAt);
  return (
    <ListRow
      title={time}
      detail={reminder.message}
      selected={isEditing}
      badges={<StatusBadge tone={tone}>{label}</StatusBadge>}
      actions={
        reminder.status === 'pending' ? (
          <>
            <Button
              variant="ghost"
              size="sm"
              disabled={isBusy || isEditing}
              aria-label={`Change the reminder for ${time}`}
              onClick={() => actions.startEditingReminder(reminder)}
            >
              Change
            </Button>
            <Button
              variant="ghost"
              size="sm"
              disabled={isBusy}
              aria-label={`Cancel the reminder for ${time}`}
              onClick={() => void actions.cancelReminder(reminder.id)}
            >
              Cancel
            </Button>
          </>
        ) : null
      }
    />
  );
}
