import { addDaysIso, localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { expect, test } from 'vitest';
import '../config/testing/at-noon.ts';
import type { SqlValue } from './db/database-handle.ts';
import { packJsonObject } from './json-columns.ts';
import { ReminderRepository } from './reminder-repository.ts';
import { openEncryptedTestVault } from './testing/encrypted-test-vault.ts';
import { insertDocument } from './testing/test-vault.ts';

const inDays = (days: number) => addDaysIso(localIsoDate(new Date()), days) ?? '';

function openReminders(documents: Readonly<Record<string, Readonly<Record<string, SqlValue>>>>) {
  const { db } = openEncryptedTestVault();
  for (const [id, columns] of Object.entries(documents)) insertDocument(db, id, columns);
  const reminders = new ReminderRepository(db);
  return { db, reminders, candidates: () => reminders.listReminderCandidates().map(({ id }) => id) };
}

test('candidates are live documents with a date within the window, whatever raised it', () => {
  const { reminders, candidates } = openReminders({
    distant: { expiry_date: inDays(200) },
    overdue: { expiry_date: inDays(-365), imported_at: inDays(-380) },
    renewal: { expiry_date: inDays(90), renewal_date: inDays(10) },
    'read in vain': { expiry_date: inDays(5), status: 'failed' },
    'to be read again': { expiry_date: inDays(20), status: 'queued' },
    trashed: { expiry_date: inDays(5), deleted_at: '2026-01-03' },
    undated: { expiry_date: '' },
    'old when it came': { expiry_date: inDays(-365), imported_at: inDays(-10) },
  });
  expect(reminders.countEndedOnArrival()).toBe(1);
  expect(candidates()).toEqual(['overdue', 'read in vain', 'renewal', 'to be read again']);
  expect(reminders.listUpcomingRenewals(365)).toMatchObject([
    { id: 'overdue' },
    { id: 'read in vain', dateKind: 'expiry' },
    { id: 'renewal', alertDate: inDays(10), dateKind: 'renewal', reminderAction: null },
    { id: 'to be read again' },
    { id: 'distant' },
  ]);
});

test('a paper without a title is called by its kind and issuer, as far as these are known', () => {
  const { reminders } = openReminders({
    a: { expiry_date: inDays(1), doc_type: 'Insurance', provider_name: 'Harbour Mutual' },
    b: { expiry_date: inDays(2), doc_type: 'Other', provider_name: 'Harbour Mutual' },
    c: { expiry_date: inDays(3), doc_type: 'Other', provider_name: null },
  });
  expect(reminders.listReminderCandidates().map(({ documentTitle }) => documentTitle)).toEqual([
    'Insurance, Harbour Mutual',
    'Harbour Mutual',
    null,
  ]);
});

test('a bill is due on its last day to pay, which nobody compares twice with the paper, and ends on any other date', () => {
  const due = inDays(5);
  const { db, reminders } = openReminders({
    bill: { expiry_date: due, review_required: 0 },
    'bill in doubt': { expiry_date: due, review_required: 1 },
    'bill that a person dated': { expiry_date: inDays(6), review_required: 1 },
  });
  for (const id of ['bill', 'bill in doubt', 'bill that a person dated'])
    db.run(
      `INSERT INTO document_facts (id, document_id, fact_key, label, value, status, created_at, updated_at)
       VALUES (?, ?, 'payment_due_date', 'Payment Due Date', ?, 'needs_review', '', '')`,
      `due-${id}`,
      id,
      due,
    );
  const alerts = reminders.listReminderCandidates();
  expect(alerts.map(({ id, isPaymentDue, isDateDoubtful }) => [id, isPaymentDue, isDateDoubtful])).toEqual([
    ['bill', true, false],
    ['bill in doubt', true, true],
    ['bill that a person dated', false, false],
  ]);
});

test('an alert tells papers apart whose names say nothing, also where an earlier build packed what is known', () => {
  const known = { documentSubtype: 'Car Insurance', primaryIdentifier: { value: 'KV 77' } };
  const kind = { expiry_date: inDays(5), preview_subtype: known.documentSubtype, is_subtype_guess: 0 };
  const { db, reminders } = openReminders({
    read: kind,
    'read earlier': kind,
    corrected: kind,
    guessed: { ...kind, is_subtype_guess: 1 },
    'said to have none': { ...kind, preview_subtype: '' },
  });
  const confirmed = { fields: { primaryIdentifierValue: { value: 'KV 78' } } };
  const records = [
    ['read', 'metadata_core_v1', packJsonObject(known, ['documentSubtype', 'primaryIdentifier'])],
    ['read earlier', 'metadata_core_v1', packJsonObject(known, ['documentSubtype'])],
    ['corrected', 'metadata_core_v1', JSON.stringify(known)],
    ['guessed', 'metadata_core_v1', JSON.stringify(known)],
    ['corrected', 'trusted_metadata_v1', JSON.stringify(confirmed)],
    ['said to have none', 'metadata_core_v1', packJsonObject({}, ['documentSubtype', 'primaryIdentifier'])],
  ];
  for (const record of records)
    db.run(
      `INSERT INTO document_annotations (document_id, annotation_type, content_json, created_at, updated_at)
       VALUES (?, ?, ?, '', '')`,
      ...record,
    );
  const told = reminders
    .listReminderCandidates()
    .map(({ id, documentSubtype, documentNumber }) => [id, [documentSubtype, documentNumber]]);
  expect(Object.fromEntries(told)).toEqual({
    read: ['Car Insurance', 'KV 77'],
    'read earlier': ['Car Insurance', 'KV 77'],
    corrected: ['Car Insurance', 'KV 78'],
    guessed: [null, 'KV 77'],
    'said to have none': [null, null],
  });
});

test('over the limit the coming dates stay, and the oldest overdue ones drop out', () => {
  const { reminders } = openReminders({
    'long ago': { expiry_date: inDays(-300), imported_at: inDays(-300) },
    'a while ago': { expiry_date: inDays(-30) },
    yesterday: { expiry_date: inDays(-1) },
    soon: { expiry_date: inDays(7) },
  });
  expect(reminders.listReminderCandidates(180, 2).map(({ id }) => id)).toEqual(['yesterday', 'soon']);
});

test('behind many that need no reminder the others are found, each as it is when it is read', () => {
  const dealtWith = Array.from({ length: 50 }, (_, count) => `paid ${count}`);
  const { db, reminders } = openReminders({
    ...Object.fromEntries(dealtWith.map((id) => [id, { expiry_date: inDays(1) }])),
    ...Object.fromEntries(dealtWith.map((_, count) => [`open ${count}`, { expiry_date: inDays(2 + count) }])),
  });
  for (const id of dealtWith) reminders.ackReminder(id);
  expect(reminders.listReminderCandidates(180, 2).map(({ id }) => id)).toEqual(['open 0', 'open 1']);

  const reading = reminders.readUpcomingRenewals();
  expect(reading.next().value).toMatchObject({ id: 'open 0' });
  db.run("UPDATE documents SET deleted_at = '2026-01-03' WHERE id = 'open 47'");
  db.run('UPDATE documents SET expiry_date = ? WHERE id = ?', inDays(400), 'open 48');
  reminders.snoozeReminder('open 49');
  expect([...reading].map(({ id }) => id)).toEqual(
    dealtWith.slice(1, 47).map((_, count) => `open ${count + 1}`),
  );
});

test('an action counts for its own date, and the later of two stands', () => {
  const { db, reminders, candidates } = openReminders({ a: { expiry_date: inDays(7) } });
  expect(reminders.ackReminder('a')).toEqual({ ok: true, snoozeUntil: null });
  expect([candidates(), reminders.listArchivedReminders()]).toMatchObject([
    [],
    [{ id: 'a', reminderAction: 'ack' }],
  ]);
  db.run('UPDATE documents SET expiry_date = ?', inDays(8));
  expect([candidates(), reminders.listArchivedReminders()]).toEqual([['a'], []]);

  const at = '2026-01-05T00:00:00.000Z';
  const date = inDays(8);
  reminders.upsertReminderAction('a', date, 'snooze', inDays(0), at);
  expect(candidates()).toEqual(['a']);
  expect(reminders.upsertReminderAction('a', date, 'ack', null, '2026-01-04T00:00:00.000Z')).toEqual({
    ok: true,
    skipped: true,
  });
  reminders.upsertReminderAction('a', date, 'ack', null, at);
  expect(reminders.isReminderSuppressed('a', date)).toBe(true);
  expect(() => reminders.upsertReminderAction('a', date, 'hide')).toThrow('Unknown reminder action.');
  // The clock has gone back since: what the person does here and now counts all the same.
  reminders.upsertReminderAction('a', date, 'snooze', inDays(0), '2999-01-01T00:00:00.000Z');
  expect(reminders.ackReminder('a')).toEqual({ ok: true, snoozeUntil: null });
  expect(candidates()).toEqual([]);

  reminders.resetReminder('a');
  expect([candidates(), db.value('SELECT COUNT(*) FROM reminder_actions')]).toEqual([['a'], 0]);
});

test.each([
  [0, 1],
  [2.6, 3],
  [100, 60],
  [undefined, 7],
])('a snooze of %s days lasts %s', (days, lasts) => {
  const { reminders, candidates } = openReminders({ a: { expiry_date: inDays(90) } });
  expect(reminders.snoozeReminder('a', days)).toEqual({ ok: true, snoozeUntil: inDays(lasts) });
  expect(candidates()).toEqual([]);
});

test('a snooze ends the day before the date, also one from a phone; one chosen on that day lasts as chosen', () => {
  const { reminders } = openReminders({
    soon: { expiry_date: inDays(10) },
    tomorrow: { expiry_date: inDays(1) },
    'long over': { expiry_date: inDays(-90), imported_at: `${inDays(0)}T00:00:00.000Z` },
  });
  expect(reminders.snoozeReminder('soon', 30).snoozeUntil).toBe(inDays(9));
  expect(reminders.snoozeReminder('tomorrow', 30).snoozeUntil).toBe(inDays(30));
  const chosen = reminders.upsertReminderAction(
    'soon',
    inDays(10),
    'snooze',
    inDays(20),
    new Date().toISOString(),
  );
  expect(chosen.snoozeUntil).toBe(inDays(9));
  expect(reminders.listSnoozedReminders().map(({ id }) => id)).toEqual(['soon', 'tomorrow']);
  expect(reminders.listReminderCandidates()).toEqual([]);
});

test('a payment card has its actions under its own id, given its date', () => {
  const { db, reminders } = openReminders({});
  expect(() => reminders.ackReminder('card')).toThrow('Document has no expiry date.');
  reminders.ackReminder('card', '2027-05-31');
  expect(reminders.getReminderAction('card', '2027-05-31')?.action).toBe('ack');
  reminders.resetReminder('card');
  expect(reminders.getReminderAction('card', '2027-05-31')).toBeUndefined();
  expect(db.value("SELECT payload_json FROM audit_log WHERE event_type = 'reminder_reset'")).toBe(
    '{"expiryDate":null}',
  );
});

test('a delivered day is recorded once', () => {
  const { db, reminders } = openReminders({ a: {} });
  reminders.markReminderNotified('a', 7);
  db.run("UPDATE reminder_notifications SET notified_on = 'first'");
  reminders.markReminderNotified('a', 7);
  expect(db.value('SELECT notified_on FROM reminder_notifications')).toBe('first');
  expect([reminders.hasReminderNotified('a', 7), reminders.hasReminderNotified('a', 1)]).toEqual([
    true,
    false,
  ]);
});
