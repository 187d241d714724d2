import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { mergeMetadataCore, withProvenance } from '@korvano/shared/sync/metadata-tier.ts';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { storeUnconfirmedValues } from '../../mobile-sync/readings/unconfirmed-values.ts';
import { readKnownMetadata } from '../../readings/known-metadata.ts';
import { VaultOnDisk } from '../../testing/vault-on-disk.ts';
import { buildVersionSnapshot, restorePersonsWord } from '../version-snapshot.ts';

const CORE = 'metadata_core_v1';
const [FIRST, SECOND, THIRD] = ['2099-01-10', '2099-02-20', '2099-03-30'];

let folder: string;
let vault: VaultOnDisk;
let id: string;
beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'day-to-pay-'));
  vault = new VaultOnDisk(folder);
  const path = join(folder, 'letter.txt');
  writeFileSync(path, 'A letter');
  id = (await vault.service.importService.importFiles([path])).imported[0]?.id ?? '';
});
afterEach(() => {
  vault.close();
  rmSync(folder, { recursive: true });
});

/** A reading, stored as one is: a day to pay is a last day with a fact that calls it so. */
function read(dates: { expiryDate?: string; renewalDate?: string }, dueOn?: string): void {
  const reading = { docType: 'Bills', expiryDate: null, renewalDate: null, paymentDueDate: null, ...dates };
  const stored = vault.store.getDocumentAnnotationByType(id, CORE)?.content;
  const core = withProvenance({ ...reading, source: 'heuristic' }, { tier: 1, sequence: 1, deviceId: 'd' });
  vault.store.upsertDocumentAnnotation(id, CORE, mergeMetadataCore(stored, core) ?? core);
  const due = { factKey: 'payment_due_date', label: 'Payment Due Date', category: 'date', value: dueOn };
  vault.store.replaceDocumentFacts(id, dueOn ? [due] : []);
  vault.store.updateDocumentStatus(id, 'ready');
}
const save = (updates: object) => vault.service.approveDocument(id, updates);
/** The date for which the alerts ring, and whether it is one to pay. */
function alert() {
  const [item] = vault.store.listUpcomingRenewals(40_000);
  return item ? [item.alertDate, item.isPaymentDue] : null;
}
const known = () => {
  const document = vault.store.getListedDocument(id);
  const values = document && readKnownMetadata(vault.store, document).values;
  return ['paymentDueDate', 'expiryDate', 'renewalDate'].map((key) => values?.[key]);
};

test('a day to pay that was read is corrected and cleared, and no later reading brings it back', () => {
  read({ expiryDate: FIRST }, FIRST);
  save({ paymentDueDate: SECOND });
  expect([alert(), known()]).toEqual([
    [SECOND, true],
    [SECOND, SECOND, undefined],
  ]);
  read({ expiryDate: THIRD }, THIRD);
  expect(alert()).toEqual([SECOND, true]);
  save({ paymentDueDate: '' });
  read({ expiryDate: THIRD }, THIRD);
  expect([alert(), known()]).toEqual([null, [undefined, undefined, undefined]]);
});

test('a policy may end, be renewed and be paid on three days, and the first one rings', () => {
  read({ expiryDate: THIRD });
  save({ paymentDueDate: FIRST });
  expect([alert(), known()]).toEqual([
    [FIRST, true],
    [FIRST, THIRD, FIRST],
  ]);
  save({ paymentDueDate: SECOND, renewalDate: FIRST });
  expect([alert(), known()]).toEqual([
    [FIRST, false],
    [SECOND, THIRD, FIRST],
  ]);
  save({ paymentDueDate: FIRST, renewalDate: SECOND });
  expect(alert()).toEqual([FIRST, true]);
  save({ paymentDueDate: null });
  expect([alert(), known()]).toEqual([
    [SECOND, false],
    [undefined, THIRD, SECOND],
  ]);
});

test.each([
  ['read', () => read({ expiryDate: THIRD, renewalDate: FIRST }, FIRST)],
  [
    'given by hand',
    () => {
      read({ expiryDate: THIRD });
      save({ paymentDueDate: FIRST });
    },
  ],
])(
  'once a policy is paid its end rings, until the payment is brought back: its day was %s',
  (_how, prepare) => {
    prepare();
    expect(alert()).toEqual([FIRST, true]);
    vault.store.ackReminder(id);
    expect(alert()).toEqual([THIRD, false]);
    vault.store.resetReminder(id);
    expect(alert()).toEqual([FIRST, true]);
  },
);

test('a bill that is given an end keeps its day to pay, also when that was only sent along', () => {
  read({ expiryDate: FIRST }, FIRST);
  save({
    paymentDueDate: FIRST,
    expiryDate: THIRD,
    fieldProvenance: { paymentDueDate: { userEdited: false }, expiryDate: { userEdited: true } },
  });
  expect([alert(), known()]).toEqual([
    [FIRST, true],
    [FIRST, THIRD, FIRST],
  ]);
});

test('phones know the day to pay as the date on which the bill ends', () => {
  read({ expiryDate: FIRST }, FIRST);
  const stamp = { sequence: 2, deviceId: 'phone' };
  storeUnconfirmedValues(vault.store, id, { expiryDate: THIRD }, { stamp, at: new Date().toISOString() });
  expect(alert()).toEqual([THIRD, true]);
  save({ expiryDate: SECOND });
  expect(alert()).toEqual([SECOND, true]);
  save({ expiryDate: '' });
  expect(alert()).toBeNull();
});

test('a restored version brings the day back, whatever its file is read as', () => {
  read({ expiryDate: FIRST }, FIRST);
  save({ paymentDueDate: SECOND });
  const document = vault.store.getDocument(id);
  if (!document) throw new Error('The document is gone.');
  const snapshot = buildVersionSnapshot(vault.store, document);
  save({ paymentDueDate: THIRD });
  restorePersonsWord(vault.store, id, snapshot);
  read({ expiryDate: FIRST }, FIRST);
  expect(alert()).toEqual([SECOND, true]);
});
