/*
 * Declares two namespaces: `reminders` lists upcoming, archived and snoozed entries and acts on
 * them by `id`, while `documentReminders` manages the ones requested for a document.
 */
import type { DocumentRemindersApi, RemindersApi } from '@korvano/shared/bridge/reminders.ts';
import { LIST_LIMIT, LOOKAHEAD_DAYS } from '@korvano/shared/expiry/expiry-policy.ts';
import { defineNamespace, request } from './define-namespace.ts';

/**
 * The window and the limits come from the shared expiry policy, so a change there reaches these
 * lists too. In `snooze`, `days` stands between `id` and `date`.
 */
export const reminders = defineNamespace<RemindersApi>()({
  listUpcoming: request('reminders:list-upcoming', ['windowDays', LOOKAHEAD_DAYS], ['limit', LIST_LIMIT]),
  listUpcomingPapers: request('reminders:list-upcoming-papers'),
  listArchived: request('reminders:list-archived', ['limit', LIST_LIMIT]),
  listSnoozed: request('reminders:list-snoozed', ['limit', LIST_LIMIT]),
  ack: request('reminders:ack', 'id', 'isPayment', 'date'),
  snooze: request('reminders:snooze', 'id', ['days', 7], 'date'),
  reset: request('reminders:reset', 'id', 'date'),
  answerQuestion: request('reminders:answer-question', 'id', 'date', 'isSomethingToDo'),
});

/**
 * `create` and `sendNow` name a document, `update` and `cancel` a reminder. The channel prefix is
 * in camel case, unlike the hyphenated prefixes of other namespaces.
 */
export const documentReminders = defineNamespace<DocumentRemindersApi>()({
  list: request('documentReminders:list', 'documentId'),
  listPending: request('documentReminders:list-pending', ['limit', 100]),
  listAll: request('documentReminders:list-all', ['limit', 200]),
  create: request('documentReminders:create', 'documentId', 'request'),
  update: request('documentReminders:update', 'reminderId', 'request'),
  cancel: request('documentReminders:cancel', 'reminderId'),
  sendNow: request('documentReminders:send-now', 'documentId', 'request'),
});
