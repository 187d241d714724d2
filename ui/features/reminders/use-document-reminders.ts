/*
 * Holds the state of the reminder dialog for one document and carries out its actions over the
 * bridge. Opening the dialog loads the list; creating, updating, sending and cancelling go through
 * `run`, which checks the message, calls the bridge, reloads the list and then tells the owner
 * through `onChanged`. A failure is kept in `reminderError` with the dialog open. A success closes
 * the dialog, except after cancelling, which leaves the list in view.
 */
import type { DocumentReminderRequest } from '@korvano/shared/bridge/reminders.ts';
import { type DocumentReminder, REMINDER_MESSAGE_MAX } from '@korvano/shared/reminders/document-reminder.ts';
import { assertFits } from '@korvano/shared/text/longest-text.ts';
import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { formatDateTime } from '../shared/formats.ts';
import { runAction } from '../shared/run-action.ts';
import { useNotifier } from '../shared/toasts.ts';

export type DocumentRemindersPresenter = ReturnType<typeof useDocumentReminders>;

const NOT_DELIVERED = 'The reminder could not be delivered. Check your channel settings.';

/** The reminders that a person sets on one document, and the dialog in which they do. */
export function useDocumentReminders(documentId: string, onChanged: () => unknown) {
  const [reminderDialogOpen, setOpen] = useState(false);
  const [reminderPending, setPending] = useState(false);
  const [reminderError, setError] = useState('');
  const [documentReminders, setReminders] = useState<readonly DocumentReminder[]>([]);
  const [editingReminder, setEditing] = useState<DocumentReminder | null>(null);
  const { showSuccess } = useNotifier();

  // Must stay the same function between renders: the effect below depends on it, and a new one
  // each time would load again after each `setReminders`. Without a document id the list is
  // emptied and the bridge is not asked.
  const load = useCallback(
    async () => setReminders(documentId ? await getBridge().documentReminders.list(documentId) : []),
    [documentId],
  );
  useEffect(() => {
    if (!reminderDialogOpen) return;
    void runAction({ action: load, fallbackError: 'Could not load reminders.', setError });
  }, [reminderDialogOpen, load]);

  const stopEditingReminder = () => {
    setEditing(null);
    setError('');
  };
  const closeReminderDialog = () => {
    setOpen(false);
    // Also forgets the reminder being edited and the error, so neither turns up at the next
    // opening.
    stopEditingReminder();
  };
  /** On a document's own page nothing else shows that the reminder is there. */
  const closeWithWord = ({ scheduledAt }: DocumentReminderRequest) => {
    closeReminderDialog();
    showSuccess(`Korvano will remind you on ${formatDateTime(scheduledAt)}.`);
  };
  /** Whether it was done; what fails is told in the dialog, which stays. */
  const run = async (
    fallbackError: string,
    action: () => Promise<unknown>,
    message = '',
  ): Promise<boolean> => {
    const isDone = await runAction({
      action: async () => {
        // Stands before the action, so when it throws, nothing has been sent yet.
        assertFits('Message', message, REMINDER_MESSAGE_MAX);
        await action();
        await load();
        await onChanged();
        return true;
      },
      fallbackError,
      setError,
      before: () => setPending(true),
      after: () => setPending(false),
    });
    // Only the `true` from above counts as done, and that is reached once the action, the reload
    // and `onChanged` have all succeeded.
    return isDone === true;
  };

  return {
    state: { reminderDialogOpen, reminderPending, reminderError },
    vm: { documentReminders, editingReminder },
    actions: {
      openReminderDialog: () => setOpen(true),
      closeReminderDialog,
      startEditingReminder: (reminder: DocumentReminder) => {
        setEditing(reminder);
        setOpen(true);
      },
      stopEditingReminder,

      createReminder: async (request: DocumentReminderRequest) => {
        const create = () => getBridge().documentReminders.create(documentId, request);
        if (documentId && (await run('Could not schedule reminder.', create, request.message)))
          closeWithWord(request);
      },

      updateReminder: async (reminderId: string, request: DocumentReminderRequest) => {
        const update = () => getBridge().documentReminders.update(reminderId, request);
        if (await run('Could not update the reminder.', update, request.message)) closeWithWord(request);
      },

      sendReminderNow: async (request: Pick<DocumentReminderRequest, 'message'>) => {
        // A failed delivery comes back as an answer, not as a rejection, so `run` still counts it
        // as done and renews the list. The problem is kept here and told after that, with the
        // dialog left open.
        let problem = '';
        const send = async () => {
          // For `partially_sent` with one channel `ok` and another not, the error of the one that
          // is not `ok` is shown. Without `delivery`, or without an error in it, the general words
          // are used.
          const { status, delivery } = await getBridge().documentReminders.sendNow(documentId, request);
          if (status === 'failed' || status === 'partially_sent')
            problem = Object.values(delivery ?? {}).find(({ ok }) => !ok)?.error ?? NOT_DELIVERED;
        };
        if (!documentId || !(await run('Could not send reminder.', send, request.message))) return;
        if (problem) setError(problem);
        else closeReminderDialog();
      },

      cancelReminder: async (reminderId: string) => {
        const cancel = async () => {
          await getBridge().documentReminders.cancel(reminderId);
          // The form must not go on changing a reminder that has been cancelled, so the dialog
          // turns back to a new one.
          if (editingReminder?.id === reminderId) setEditing(null);
        };
        await run('Could not cancel reminder.', cancel);
      },
    },
  };
}
