import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { addDaysIso, localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { NotificationService } from '../../notifications/notification-service.ts';
import { AFTER_SCHEMA_STEPS } from '../../store/document-store/after-schema-steps.ts';
import { DocumentMetadataPreviewService } from '../document-metadata-preview/document-metadata-preview-service.ts';
import { findLastDays } from '../maintenance/catch-up/find-last-days.ts';
import type { MaintenanceServices } from '../maintenance/maintenance-services.ts';
import { applyExtractionToDocument, buildPolicyFromExtraction } from '../maintenance/write-gate.ts';
import { MetadataExtractionService } from '../metadata-extraction/metadata-extraction-service.ts';
import { DocumentRelationshipService } from '../organization/document-relationship-service.ts';
import { remindOf } from '../testing/reminded-vault.ts';
import { VaultOnDisk } from '../testing/vault-on-disk.ts';
import type { ReminderService } from './reminder-service.ts';

const written = (day: string) =>
  new Intl.DateTimeFormat('en-GB', { dateStyle: 'long', timeZone: 'UTC' }).format(new Date(day));
const gasBill = (issued: string, due: string, sum: string) => `NORTHGATE GAS LTD
Gas bill
Customer number: 4471 2093
Mr Daniel Okafor, 14 Rose Lane, Leeds LS6 2AB
Bill date: ${written(issued)}
Total amount due: £${sum}
Please pay by ${written(due)}`;
const policy = (kind: string, number: string, ends: string) => `HARBOUR MUTUAL INSURANCE LTD
${kind} Insurance Policy
Policy number: ${number}
Policyholder: Daniel Okafor
Expiry date: ${written(ends)}`;
const small = Array.from(
  { length: 30 },
  (_, line) => `Rule ${line} holds for parking places and for all roads.`,
);
const longFine = (due: string) =>
  Array.from(
    { length: 6 },
    (_, page) => `## Page ${page + 1}
### PDF text layer
${page === 0 ? 'INNER HARBOUR COUNCIL\nPenalty notice' : `Conditions, part ${page}`}
${small.join('\n')}
${small.join('\n')}
${page === 0 ? `The penalty of £70.00 must be paid no later than ${written(due)}.` : ''}`,
  ).join('\n\n');

let folder: string;
let vault: VaultOnDisk;
let notifications: NotificationService;
let reminders: ReminderService;
const reader = new MetadataExtractionService();
const metadataPreviewService = new DocumentMetadataPreviewService();

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.setSystemTime('2027-01-01T09:00:00');
  folder = mkdtempSync(join(tmpdir(), 'household-year-'));
  vault = new VaultOnDisk(folder);
  ({ notifications, reminders } = remindOf(vault.store));
});
afterEach(() => {
  vi.useRealTimers();
  vault.close();
  rmSync(folder, { recursive: true });
});

const services = () => ({
  documentStoreService: vault.store,
  metadataExtractionService: reader,
  metadataPreviewService,
  notificationService: notifications,
});

/** As a paper is imported, read and compared with the others. */
async function add(name: string, text: string): Promise<string> {
  const path = join(folder, `${name}.txt`);
  writeFileSync(path, text);
  const id = (await vault.service.importService.importFiles([path])).imported[0]?.id ?? '';
  vault.store.updateDocumentStatus(id, 'ready', { rawText: text, ocrConfidence: 1 });
  const document = vault.store.getDocument(id);
  if (!document) throw new Error('The paper was not imported.');
  const reading = await reader.extract(text, { forceHeuristic: true, originalName: `${name}.txt` });
  const policyOfReading = buildPolicyFromExtraction(vault.store, document, reading);
  applyExtractionToDocument(services() as unknown as MaintenanceServices, document, reading, policyOfReading);
  vault.store.getOrganizationRepository().indexMatchKeys(id);
  await new DocumentRelationshipService({ documentStoreService: vault.store }).computeSimilarityGraph(id);
  return id;
}

test('through a year every notice comes on its day, once, and none of what was dealt with', async () => {
  const { store } = vault;
  const ids: Record<string, string> = {};
  const idOf = (name: string) => ids[name] ?? '';
  const renew = (name: string, isTicked: boolean) => {
    const { id } = store.createRenewalCase(idOf(name));
    for (const step of ['step-1', 'step-2', 'step-3', 'step-4'])
      store.updateRenewalStep(id, step, { status: 'completed', data: { accepted: isTicked } });
  };
  const update = async () => {
    store.db.run("DELETE FROM schema_migrations WHERE name = 'alerts_silenced_wrongly'");
    for (const step of AFTER_SCHEMA_STEPS) step({ db: store.db });
    await findLastDays(services());
  };
  const events: Readonly<Record<string, () => unknown>> = {
    '2027-01-01': async () => {
      ids['first gas bill'] = await add('gas 1', gasBill('2026-12-10', '2027-01-04', '82.40'));
      ids['home'] = await add('home', policy('Home', 'HM-20417733', '2027-05-20'));
      ids['car'] = await add('car', policy('Motor', 'HM-55110942', '2027-06-15'));
      ids['boat'] = await add('boat', policy('Boat', 'HM-81127730', '2027-08-10'));
    },
    '2027-01-08': async () => {
      ids['second gas bill'] = await add('gas 2', gasBill('2027-01-08', '2027-01-27', '97.15'));
    },
    '2027-01-25': () => reminders.ack(idOf('second gas bill'), true),
    // An earlier build completed it so, though somebody had only looked at it.
    '2027-04-01': () => renew('home', false),
    '2027-04-10': update,
    '2027-05-25': () => renew('car', true),
    '2027-07-12': () => reminders.snooze(idOf('boat'), 25),
    '2027-09-01': async () => {
      ids['fine'] = await add('fine', longFine('2027-09-19'));
    },
    '2027-09-15': update,
  };

  const told: Record<string, string[]> = {};
  const listed = new Map<string, string>();
  for (let today = '2027-01-01'; today < '2028-01-01'; today = addDaysIso(today, 1) ?? '') {
    vi.setSystemTime(`${today}T09:00:00`);
    await events[today]?.();
    for (const _ of ['at nine', 'five minutes later']) reminders.runReminderSweep();
    const names = new Map(Object.entries(ids).map(([name, id]) => [id, name]));
    for (const { documentId, createdAt } of notifications.listNotifications({ includeDismissed: true }))
      if (localIsoDate(new Date(createdAt)) === today)
        (told[names.get(documentId ?? '') ?? 'others'] ??= []).push(today.slice(5));
    for (const { id } of reminders.listUpcoming().items) listed.set(names.get(id) ?? '', today.slice(5));
  }

  expect(told).toEqual({
    // The second one neither pays nor silences it.
    'first gas bill': ['01-01', '01-03', '01-04', '01-05'],
    'second gas bill': ['01-08', '01-20'],
    home: ['04-20', '05-13', '05-19', '05-20', '05-21'],
    car: ['05-16'],
    boat: ['07-11', '08-06', '08-09', '08-10', '08-11'],
    fine: ['09-01', '09-12', '09-18', '09-19', '09-20'],
  });
  // Long after its day an unpaid bill has given way to the next one.
  expect(listed.get('first gas bill')).toBe('02-03');
});
