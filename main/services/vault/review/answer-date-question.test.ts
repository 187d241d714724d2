import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { addDaysIso, localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { DOUBTFUL_LAST_DAY } from '@korvano/shared/metadata/last-days/doubtful-day.ts';
import { afterEach, beforeEach, expect, test } from 'vitest';
import '../../../config/testing/at-noon.ts';
import type { NotificationService } from '../../../notifications/notification-service.ts';
import type { ReminderService } from '../../reminders/reminder-service.ts';
import { remindOf } from '../../testing/reminded-vault.ts';
import { VaultOnDisk } from '../../testing/vault-on-disk.ts';

const dayIn = (days: number) => addDaysIso(localIsoDate(new Date()), days) ?? '';

let folder: string;
let vault: VaultOnDisk;
let notifications: NotificationService;
let reminders: ReminderService;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'date-questions-'));
  vault = new VaultOnDisk(folder);
  ({ notifications, reminders } = remindOf(vault.store));
});
afterEach(() => {
  vault.close();
  rmSync(folder, { recursive: true });
});

/** A letter with a day to pay that is in doubt, and maybe an end that is not. */
async function add(name: string, paymentDueDate: string, expiryDate: string | null = null): Promise<string> {
  const path = join(folder, `${name}.txt`);
  writeFileSync(path, name);
  const id = (await vault.service.importService.importFiles([path])).imported[0]?.id ?? '';
  vault.store.updateDocumentStatus(id, 'needs_review', { reviewRequired: true });
  const doubt = { value: paymentDueDate, status: 'needs_review', reason: DOUBTFUL_LAST_DAY, confidence: 0.4 };
  vault.store.upsertDocumentAnnotation(id, 'metadata_core_v1', {
    docType: 'Other',
    paymentDueDate,
    expiryDate,
    fieldQuality: { paymentDueDate: doubt },
    fieldProvenance: {},
  });
  return id;
}
const listed = () =>
  reminders
    .listUpcoming()
    .items.map((item) => [item.id, item.alertDate, 'isQuestion' in item && item.isQuestion]);
const told = () => notifications.listNotifications({}).map(({ title }) => title);

test('a doubtful day is asked about once, and rings only after a yes', async () => {
  const [yes, no] = [await add('yes', dayIn(12)), await add('no', dayIn(14))];
  await add('over', dayIn(-3));
  expect(listed()).toEqual([
    [yes, dayIn(12), true],
    [no, dayIn(14), true],
  ]);
  // No filter, phone or list takes it for a date that ends anything.
  expect(vault.store.listUpcomingRenewals(4000)).toEqual([]);
  for (let sweep = 0; sweep < 2; sweep += 1) reminders.runReminderSweep();
  expect(told()).toEqual(['2 dates may ask for something']);

  for (const [id, date] of [
    [yes, dayIn(12)],
    [no, dayIn(14)],
  ] as const) {
    vault.service.answerDateQuestion(id, date, id === yes);
    reminders.noteAnswer(id, date);
  }
  reminders.runReminderSweep();
  expect([listed(), told()]).toEqual([[[yes, dayIn(12), false]], []]);
  // Its other details are as open as before.
  expect(vault.store.getListedDocument(yes)).toMatchObject({ status: 'needs_review', reviewRequired: true });
});

test('a no is kept whatever a later reading makes of the day, and can be taken back', async () => {
  const id = await add('no', dayIn(12), dayIn(90));
  vault.service.answerDateQuestion(id, dayIn(12), false);
  const readAgain = (quality: object) => {
    const core = vault.store.getDocumentAnnotationByType(id, 'metadata_core_v1')?.content;
    vault.store.upsertDocumentAnnotation(id, 'metadata_core_v1', { ...core, ...quality });
  };
  const archived = () => reminders.listArchived().map((item) => [item.id, item.alertDate]);
  readAgain({ fieldQuality: { paymentDueDate: { value: dayIn(12), status: 'accepted' } } });
  expect([listed(), archived()]).toEqual([[[id, dayIn(90), false]], [[id, dayIn(12)]]]);
  // Whoever confirms the paper as its page shows it says nothing else of that day.
  vault.service.approveDocument(id, { documentTitle: 'The letter', expiryDate: dayIn(90) });
  expect(listed()).toEqual([[id, dayIn(90), false]]);
  // Phones are told of these days only.
  expect(vault.store.getListedDocument(id)).toMatchObject({ expiryDate: dayIn(90), renewalDate: null });

  reminders.reset(id);
  expect([listed(), archived()]).toEqual([
    [
      [id, dayIn(12), false],
      [id, dayIn(90), false],
    ],
    [],
  ]);
});

test('a day that was done is not asked about again, and one that was put off only after that', async () => {
  const [done, later] = [await add('done', dayIn(12)), await add('later', dayIn(14))];
  vault.store.upsertReminderAction(done, dayIn(12), 'ack');
  vault.store.snoozeReminder(later, 3, dayIn(14));
  expect(listed()).toEqual([]);
  expect([reminders.listArchived(), reminders.listSnoozed()]).toMatchObject([
    [{ id: done }],
    [{ id: later }],
  ]);
  vault.store.db.run('UPDATE reminder_actions SET snooze_until = ?', dayIn(0));
  expect(listed()).toEqual([[later, dayIn(14), true]]);
  vault.service.answerDateQuestion(later, dayIn(14), true);
  expect(listed()).toEqual([[later, dayIn(14), false]]);
});

test('a day in doubt is asked about also beside an end that is sure', async () => {
  const id = await add('policy', dayIn(5), dayIn(20));
  expect(listed()).toEqual([
    [id, dayIn(5), true],
    [id, dayIn(20), false],
  ]);
  vault.service.answerDateQuestion(id, dayIn(5), false);
  expect(listed()).toEqual([[id, dayIn(20), false]]);
});

test.each([
  ['a form is wanted by the day that was in doubt', {}, 12, true],
  ['the form is wanted by another day', {}, 13, false],
  ['money is wanted, too', { amount: 32 }, 12, false],
  [
    'an objection is due on the day of a sure bill',
    { fieldQuality: { paymentDueDate: { value: dayIn(12), status: 'accepted' } } },
    12,
    false,
  ],
])('only a yes to something else than money is no payment: %s', async (_, read, days, isTask) => {
  const id = await add('form', dayIn(12));
  const core = vault.store.getDocumentAnnotationByType(id, 'metadata_core_v1')?.content;
  vault.store.upsertDocumentAnnotation(id, 'metadata_core_v1', { ...core, ...read });
  vault.service.answerDateQuestion(id, dayIn(12), true);
  const fact = { label: 'Date', category: 'date', valueType: 'date' };
  vault.store.replaceDocumentFacts(id, [
    { ...fact, factKey: 'event_date', value: dayIn(days) },
    { ...fact, factKey: 'payment_due_date', value: dayIn(12) },
  ]);
  expect(reminders.listUpcoming().items).toMatchObject([{ id, isPaymentDue: true, isTask }]);
});
