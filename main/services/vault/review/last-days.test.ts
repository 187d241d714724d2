/*
 * Checks how the day to pay, the end and the renewal of one imported paper live side by side and
 * which of them rings. Every test runs on its own vault in a temporary folder. Dates come in as a
 * stored reading, as a person's correction through approval, or as a phone's edit, and the outcome
 * is read back as the first alert and the three known dates. Most tests repeat such steps in
 * sequence, because what a later step may change depends on who set a date before.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { LastDayField } from '@korvano/shared/metadata/last-days/last-day-fields.ts';
import { mergeMetadataCore, withProvenance } from '@korvano/shared/sync/metadata-tier.ts';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { separateDays } from '../../../store/documents/separate-days.ts';
import { DocumentMetadataPreviewService } from '../../document-metadata-preview/document-metadata-preview-service.ts';
import type { EditOrder } from '../../mobile-sync/edits/edit-order.ts';
import { MetadataEdits } from '../../mobile-sync/edits/metadata-edits.ts';
import { readKnownMetadata } from '../../readings/known-metadata.ts';
import { VaultOnDisk } from '../../testing/vault-on-disk.ts';
import { buildVersionSnapshot, restorePersonsWord } from '../version-snapshot.ts';

const CORE = 'metadata_core_v1';
/**
 * In ascending order, which the expectations about the first date to ring rely on.
 */
const [FIRST, SECOND, THIRD] = ['2099-01-10', '2099-02-20', '2099-03-30'];

let folder: string;
let vault: VaultOnDisk;
let id: string;
// `vault` and `id` are set here, so code that runs while the tests are being declared must not
// read them.
beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'last-days-'));
  vault = new VaultOnDisk(folder);
  const path = join(folder, 'letter.txt');
  writeFileSync(path, 'A letter');
  id = (await vault.service.importService.importFiles([path])).imported[0]?.id ?? '';
});
// The vault is closed before its folder is deleted from under it.
afterEach(() => {
  vault.close();
  rmSync(folder, { recursive: true });
});

type Days = Partial<Record<LastDayField, string>>;

/** A reading, stored as one is. */
function read(days: Days): void {
  // Days that are not given stay null, so a reading speaks of all three dates.
  const reading = { docType: 'Bills', expiryDate: null, renewalDate: null, paymentDueDate: null, ...days };
  const stored = vault.store.getDocumentAnnotationByType(id, CORE)?.content;
  const core = withProvenance({ ...reading, source: 'heuristic' }, { tier: 1, sequence: 1, deviceId: 'd' });
  // Every reading carries the same tier and sequence, so a second one in a test does not outrank
  // the first by its provenance. If the merge yields nothing, the new core is stored as it is.
  vault.store.upsertDocumentAnnotation(id, CORE, mergeMetadataCore(stored, core) ?? core);
  const due = { factKey: 'payment_due_date', label: 'Payment Due Date', category: 'date' };
  const { paymentDueDate: value } = days;
  // The list is replaced even when there is no day to pay, so the fact of an earlier reading does
  // not linger.
  vault.store.replaceDocumentFacts(id, value ? [{ ...due, value }] : []);
  vault.store.updateDocumentStatus(id, 'ready');
}
/**
 * Stands for a person's word: an empty string or null clears a date, and a later reading does not
 * bring it back.
 */
const save = (updates: object) => vault.service.approveDocument(id, updates);
/** The date for which the alerts ring, and whether it is one to pay. */
function alert() {
  // The large argument lets dates in 2099 be listed under the real clock. Further alerts are
  // ignored here.
  const [item] = vault.store.listUpcomingRenewals(40_000);
  return item ? [item.alertDate, item.isPaymentDue] : null;
}
const known = () => {
  const document = vault.store.getListedDocument(id);
  const values = document && readKnownMetadata(vault.store, document).values;
  // Expected triples follow this order: day to pay, end, renewal. An absent date is undefined.
  return (['paymentDueDate', 'expiryDate', 'renewalDate'] as const).map((key) => values?.[key]);
};

test('the end and the day to pay of a renewal notice fall on one date, and each is corrected and cleared for itself', () => {
  read({ expiryDate: SECOND, paymentDueDate: SECOND });
  expect([alert(), known()]).toEqual([
    [SECOND, true],
    [SECOND, SECOND, undefined],
  ]);
  save({ paymentDueDate: FIRST });
  expect([alert(), known()]).toEqual([
    [FIRST, true],
    [FIRST, SECOND, undefined],
  ]);
  save({ paymentDueDate: '' });
  // The same reading again must not revive the day to pay that was just cleared.
  read({ expiryDate: SECOND, paymentDueDate: SECOND });
  expect([alert(), known()]).toEqual([
    [SECOND, false],
    [undefined, SECOND, undefined],
  ]);
  save({ expiryDate: '' });
  expect([alert(), known()]).toEqual([null, [undefined, undefined, undefined]]);
});

test('once a renewal notice is paid, its end on the same date still rings', () => {
  read({ expiryDate: FIRST, paymentDueDate: FIRST });
  vault.store.ackReminder(id);
  expect([alert(), vault.store.isPaid(id, FIRST)]).toEqual([[FIRST, false], true]);
  // The first call settled the payment, so this one settles the end that rang in its place. The
  // reset below brings the payment back.
  vault.store.ackReminder(id);
  expect([alert(), vault.store.isPaid(id, FIRST)]).toEqual([null, true]);
  vault.store.resetReminder(id);
  expect(alert()).toEqual([FIRST, true]);
});

// Paid for 10 January, the bill stays paid when moved two days later or to a month earlier, but 14
// days later counts as unpaid.
test.each([
  ['2099-01-12', true],
  ['2098-12-10', true],
  // The next instalment.
  ['2099-01-24', false],
])('a bill that was paid for 10 January stays so when its day becomes %s: %s', (day, isPaid) => {
  read({ paymentDueDate: FIRST });
  vault.store.ackPayment(id);
  save({ paymentDueDate: day });
  expect([vault.store.isPaid(id, day), alert()]).toEqual([isPaid, isPaid ? null : [day, true]]);
  vault.store.resetReminder(id);
  expect(alert()).toEqual([day, true]);
});

test('a policy may end, be renewed and be paid on three days, and the first one rings', () => {
  read({ expiryDate: THIRD });
  save({ paymentDueDate: FIRST });
  expect([alert(), known()]).toEqual([
    [FIRST, true],
    [FIRST, THIRD, undefined],
  ]);
  save({ paymentDueDate: SECOND, renewalDate: FIRST });
  expect([alert(), known()]).toEqual([
    [FIRST, false],
    [SECOND, THIRD, FIRST],
  ]);
  save({ paymentDueDate: FIRST, renewalDate: SECOND });
  expect(alert()).toEqual([FIRST, true]);
  // With the payment of 10 January gone, the renewal of 20 February comes before the end of 30
  // March.
  save({ paymentDueDate: null });
  expect([alert(), known()]).toEqual([
    [SECOND, false],
    [undefined, THIRD, SECOND],
  ]);
});

test('once a policy is paid its end rings, until the payment is brought back', () => {
  read({ expiryDate: THIRD, paymentDueDate: FIRST });
  expect(alert()).toEqual([FIRST, true]);
  vault.store.ackReminder(id);
  expect(alert()).toEqual([THIRD, false]);
  vault.store.resetReminder(id);
  expect(alert()).toEqual([FIRST, true]);
});

test('a renewal that has passed gives way to a later end, and an unpaid day to pay stands beside it', () => {
  // Months count from 0, so this is 9 January 2099. Faking just Date leaves real timers running.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2099, 0, 9) });
  // Registered at once, so the real clock returns even if an expectation fails.
  onTestFinished(() => void vi.useRealTimers());
  const days = () => {
    const alerts = vault.store.listUpcomingRenewals();
    return alerts.map(({ alertDate, dateKind, isPaymentDue }) => [alertDate, dateKind, isPaymentDue]);
  };
  read({ renewalDate: FIRST, expiryDate: SECOND });
  expect(days()).toEqual([[FIRST, 'renewal', false]]);
  vi.setSystemTime(new Date(2099, 0, 11));
  expect(days()).toEqual([[SECOND, 'expiry', false]]);
  save({ paymentDueDate: FIRST });
  vi.setSystemTime(new Date(2099, 0, 12));
  // On 12 January the payment of the 10th is overdue yet still listed, and its kind is 'renewal'
  // although no renewal is left to ring.
  expect(days()).toEqual([
    [FIRST, 'renewal', true],
    [SECOND, 'expiry', false],
  ]);
});

/**
 * Starts above the sequence of the readings and keeps growing across tests, so no two messages
 * share a number.
 */
let sequence = 100;
/** What a phone sends of the two days that it knows, as a mere reading or as a person's word. */
function say(days: Days, reviewedAt?: string): void {
  sequence += 1;
  const updatedAt = new Date().toISOString();
  const item = { id, ...days, updatedAt, deviceSeq: sequence, originDeviceId: 'phone', rev: sequence };
  // Built anew for each message, with an order that accepts everything, so the outcome rests on
  // the dates and not on arrival order.
  const edits = new MetadataEdits({
    documentStoreService: vault.store,
    metadataPreviewService: new DocumentMetadataPreviewService(),
    vaultService: vault.service,
    order: { takeIn: () => true } as unknown as EditOrder,
  });
  // A review time turns the message into a person's word.
  expect(edits.decide(reviewedAt ? { ...item, reviewedAt, reviewRequired: false } : item, 'phone')).toBe(
    true,
  );
}

test('a phone knows two days, and what it says of one goes to the day behind it', () => {
  read({ paymentDueDate: FIRST });
  say({ expiryDate: SECOND });
  expect([alert(), known()]).toEqual([
    [SECOND, true],
    [SECOND, undefined, undefined],
  ]);
  say({ expiryDate: THIRD }, new Date().toISOString());
  expect(known()).toEqual([THIRD, undefined, undefined]);
  save({ expiryDate: THIRD });
  // The paper now has an end of its own, so the same field that reached the day to pay above
  // changes the end, and the day to pay stays at THIRD.
  say({ expiryDate: SECOND }, new Date().toISOString());
  expect(known()).toEqual([THIRD, SECOND, undefined]);
});

/**
 * Already past under the real clock, unlike the other dates.
 */
const OVER = '2020-01-10';
// Columns: title, reading, step taken here, what the phone sends, and the expected triple. The
// steps are functions because the vault does not exist yet when the table is built. The phone has
// no field for the day to pay, so its renewal may mean either: SECOND in the first case matches
// the renewal and leaves the payment at FIRST, while in the last case, with no renewal, SECOND
// becomes the day to pay. An empty field the phone merely lacks clears nothing.
test.each<[string, Days, () => void, Days, (string | undefined)[]]>([
  [
    'had the renewal before the day to pay came',
    { expiryDate: THIRD, renewalDate: SECOND },
    () => save({ paymentDueDate: FIRST }),
    { expiryDate: THIRD, renewalDate: SECOND },
    [FIRST, THIRD, SECOND],
  ],
  [
    'had no renewal before the day to pay came',
    { expiryDate: THIRD },
    () => save({ paymentDueDate: FIRST }),
    { expiryDate: THIRD, renewalDate: '' },
    [FIRST, THIRD, undefined],
  ],
  [
    'still has the day that was paid here',
    { paymentDueDate: FIRST, expiryDate: THIRD, renewalDate: SECOND },
    () => vault.store.ackPayment(id),
    { expiryDate: THIRD, renewalDate: FIRST },
    [FIRST, THIRD, SECOND],
  ],
  [
    'has no end, since that has left its column',
    { paymentDueDate: FIRST, expiryDate: OVER },
    () => {},
    { expiryDate: '', renewalDate: FIRST },
    [FIRST, OVER, undefined],
  ],
  [
    'has no end, since that had left its column until the bill was paid',
    { paymentDueDate: FIRST, expiryDate: OVER },
    () => vault.store.ackPayment(id),
    { expiryDate: '', renewalDate: FIRST },
    [FIRST, OVER, undefined],
  ],
  [
    'corrects the day to pay',
    { paymentDueDate: FIRST, expiryDate: THIRD },
    () => {},
    { expiryDate: THIRD, renewalDate: SECOND },
    [SECOND, THIRD, undefined],
  ],
])('a phone that %s mixes up no days when it confirms a paper', (_, days, meanwhile, sent, expected) => {
  read(days);
  meanwhile();
  say(sent, new Date().toISOString());
  expect(known()).toEqual(expected);
});

test('a restored version brings the day back, whatever its file is read as', () => {
  read({ paymentDueDate: FIRST });
  save({ paymentDueDate: SECOND });
  const document = vault.store.getDocument(id);
  if (!document) throw new Error('The document is gone.');
  const snapshot = buildVersionSnapshot(vault.store, document);
  save({ paymentDueDate: THIRD });
  restorePersonsWord(vault.store, id, snapshot);
  // A reading after the restore shows that SECOND came back as a person's word, since a plain
  // value could give way to FIRST.
  read({ paymentDueDate: FIRST });
  expect(alert()).toEqual([SECOND, true]);
});

test('a bill of an earlier build, which kept its day to pay as its end, gets its days apart and nothing else changes', () => {
  read({ expiryDate: FIRST });
  const due = { factKey: 'payment_due_date', label: 'Payment Due Date', category: 'date', value: FIRST };
  // Must follow the reading, which empties the facts when it has no day to pay. End and fact now
  // hold the same date.
  vault.store.replaceDocumentFacts(id, [due]);
  const before = [alert(), vault.store.getListedDocument(id)];
  separateDays(vault.store.db);
  expect([alert(), vault.store.getListedDocument(id)]).toEqual(before);
  expect(known()).toEqual([FIRST, undefined, undefined]);
  // Had the old end stayed behind, FIRST would still show up here beside the corrected day.
  save({ paymentDueDate: SECOND });
  expect([alert(), known()]).toEqual([
    [SECOND, true],
    [SECOND, undefined, undefined],
  ]);
});
