/*
 * Runs the reminder repository against an encrypted test vault and checks the stored rows as well
 * as the returned objects. Each test begins with `openReminders`, which inserts one document with
 * the id `a` and hands back the repository, its database and a shorthand for creating reminders on
 * that document. To reach states that the repository's methods don't produce, the tests take the
 * vault key away or change columns with plain SQL.
 */
import type { DeliveryResults } from '@korvano/shared/reminders/document-reminder.ts';
import { expect, test, vi } from 'vitest';
import { DocumentReminderRepository } from './document-reminder-repository.ts';
import { isFieldCiphertext } from './field-cipher.ts';
import { openEncryptedTestVault } from './testing/encrypted-test-vault.ts';
import { insertDocument } from './testing/test-vault.ts';

const MAY = '2026-05-01T09:00:00.000Z';
const JUNE = '2026-06-01T09:00:00.000Z';

function openReminders() {
  const vault = openEncryptedTestVault();
  insertDocument(vault.db, 'a', { doc_type: 'lease' });
  const reminders = new DocumentReminderRepository(vault.db, vault.cipher);
  const create = (scheduledAt = MAY) => reminders.create('a', { scheduledAt, channels: ['local'] });
  return { vault, db: vault.db, reminders, create };
}

test('recipients are sealed, and an edit clears only what could be read', () => {
  const { vault, db, reminders } = openReminders();
  const { id } = reminders.create('a', {
    scheduledAt: MAY,
    channels: ['local'],
    recipientEmail: 'me@example.org',
    recipientPhone: '',
  });
  // Reads the columns as they are stored, past the cipher that `get` applies.
  const stored = () =>
    db.get<Record<string, string>>('SELECT recipient_email, recipient_phone FROM document_reminders');
  // An empty phone number is stored as null, not as a sealed empty string.
  expect([isFieldCiphertext(stored()?.['recipient_email']), stored()?.['recipient_phone']]).toEqual([
    true,
    null,
  ]);
  expect(reminders.get(id)?.recipientEmail).toBe('me@example.org');

  const key = vault.vaultKey;
  vault.vaultKey = undefined;
  // Without the key the stored address cannot be opened, so the edit shows it as null but leaves
  // its ciphertext in place.
  const edited = reminders.update(id, { scheduledAt: JUNE, channels: ['local'], message: 'Call' });
  expect(edited).toMatchObject({ scheduledAt: JUNE, message: 'Call', recipientEmail: null });
  // A new recipient has to be sealed before anything is written, so the date is still June further
  // down.
  expect(() =>
    reminders.update(id, { scheduledAt: MAY, channels: [], recipientPhone: '+41 44 000 00 00' }),
  ).toThrow(expect.objectContaining({ code: 'vault_locked' }));
  vault.vaultKey = key;
  expect(reminders.get(id)).toMatchObject({ scheduledAt: JUNE, recipientEmail: 'me@example.org' });
  // The same kind of edit with the key back does clear the address, because now it could be read.
  reminders.update(id, { scheduledAt: JUNE, channels: ['local'] });
  expect(stored()?.['recipient_email']).toBeNull();
});

test.each<[DeliveryResults, string]>([
  [{}, 'failed'],
  [{ local: { ok: true } }, 'sent'],
  [{ local: { ok: true }, email: { ok: false } }, 'partially_sent'],
  [{ local: { ok: false, error: 'no' } }, 'failed'],
])('the outcome %j is %s, and final', (results, status) => {
  const { reminders, create } = openReminders();
  const { id } = create();
  expect(reminders.markDelivered(id, results)).toMatchObject({ status, delivery: results });
  expect(() => reminders.cancel(id)).toThrow('this one has already run');
  expect(() => reminders.update(id, { scheduledAt: JUNE, channels: [] })).toThrow('Only scheduled reminders');
});

test('only live documents have due reminders, and every change sends the document to the phones', () => {
  const { db, reminders, create } = openReminders();
  const updatedAt = () => db.value<string>("SELECT updated_at FROM documents WHERE id = 'a'") ?? '';
  const before = updatedAt();
  const may = create();
  expect(updatedAt() > before).toBe(true);
  const june = create(JUNE);
  const cancelled = create('2026-07-01T09:00:00.000Z');
  const sent = create('2026-04-01T09:00:00.000Z');
  reminders.cancel(cancelled.id);
  const events = db.value('SELECT COUNT(*) FROM audit_log');
  // The second cancel returns the stored row without logging, so the count of events stays the
  // same.
  expect(reminders.cancel(cancelled.id).status).toBe('cancelled');
  expect(db.value('SELECT COUNT(*) FROM audit_log')).toBe(events);
  reminders.markDelivered(sent.id, { local: { ok: true } });

  // May and June are pending and come soonest first; the others follow latest first, July before
  // April.
  expect(reminders.listAll().map(({ id }) => id)).toEqual([may.id, june.id, cancelled.id, sent.id]);
  expect(reminders.listPending(1)).toMatchObject([{ id: may.id, documentName: 'a.pdf', docType: 'lease' }]);
  // A reminder is due at the very moment it is set for, not only after it.
  expect(reminders.listDue(MAY).map(({ id }) => id)).toEqual([may.id]);
  db.run("UPDATE documents SET deleted_at = '2026-01-03'");
  expect([reminders.listDue(JUNE), reminders.listAll(), reminders.listPending()]).toEqual([[], [], []]);
  expect(reminders.listByDocument('a')).toHaveLength(4);
  db.run('UPDATE documents SET deleted_at = NULL');
  expect(reminders.listDue(JUNE)).toHaveLength(2);
});

test('rows of other builds and damaged ones can be read', () => {
  const { db, reminders, create } = openReminders();
  const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { id } = create();
  // The delivery is valid JSON but a string, not an object, so it reads as null. The unknown
  // channel is dropped and `local` kept.
  db.run(
    `UPDATE document_reminders SET channels_json = '["local","pigeon"]', delivery_json = '"x"',
       recipient_email = 'in the clear', message = NULL`,
  );
  expect(reminders.get(id)).toMatchObject({
    channels: ['local'],
    delivery: null,
    recipientEmail: null,
    message: '',
  });
  // A lone brace is not JSON at all; the reminder still loads, with no channels.
  db.run("UPDATE document_reminders SET channels_json = '{'");
  expect(reminders.get(id)?.channels).toEqual([]);
  expect(() => reminders.markDelivered('missing')).toThrow('Reminder not found.');
  warnings.mockRestore();
});
