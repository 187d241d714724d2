/*
 * Drives a real NotificationService over a real document store in a temporary folder, with only
 * the desktop, the lock state and the clock replaced. The bridge records what the service hands it
 * in arrays shared by the whole module, so a test can play the desktop by calling the callbacks of
 * a recorded notification. Store, settings and service are built anew before each test and the
 * arrays emptied. Expected values are therefore counted from an empty notification centre.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { SystemNotification } from '@korvano/platform/notifications.ts';
import type { NotificationSummary } from '@korvano/shared/notifications/notification.ts';
import type { Command } from '@korvano/shared/sync/catalog/operations.ts';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SettingsService } from '../services/settings/settings-service.ts';
import { createDocumentStoreService, type DocumentStoreService } from '../store/document-store-service.ts';
import { followDocumentDecision } from '../store/phone-edits/document-decisions.ts';
import { DATABASE_KEY, insertDocument } from '../store/testing/test-vault.ts';
import { expiryNotice } from './notices.ts';
import { NotificationService } from './notification-service.ts';

let folder: string;
let store: DocumentStoreService;
let settings: SettingsService;
let service: NotificationService;
/**
 * The service reads this through a closure at each delivery, so a test can lock the vault halfway
 * through.
 */
let isUnlocked: boolean;
const shown: SystemNotification[] = [];
const summaries: NotificationSummary[] = [];
const activated: (string | null)[] = [];

const PASSPORT = { id: 'doc', originalName: 'Passport.pdf' };
/**
 * Dismissed notifications are included, so a status can be looked up whatever became of its
 * notice.
 */
const deliveryOf = (id: string) =>
  store.listNotifications({ includeDismissed: true }).find((one) => one.id === id)?.deliveryStatus;

beforeEach(() => {
  // Faked before the service exists, so that its delivery timeout can be run by hand. The date
  // stands still until a test moves it.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  folder = mkdtempSync(join(tmpdir(), 'korvano-notifications-'));
  store = createDocumentStoreService({ dbPath: join(folder, 'korvano.db'), getVaultKey: () => null });
  store.initialize();
  store.unlockDatabase(DATABASE_KEY);
  settings = new SettingsService(store);
  isUnlocked = true;
  // The bridge pushes into these same constant arrays, so they are emptied in place.
  for (const list of [shown, summaries, activated]) list.length = 0;
  service = new NotificationService({
    documentStoreService: store,
    settingsService: settings,
    authService: { isUnlocked: () => isUnlocked },
  });
  // Without a bridge, notices would only be stored: nothing would reach `shown` or `summaries`.
  service.setDesktopBridge({
    notifications: { isSupported: () => true, show: (notification) => shown.push(notification) },
    onActivate: ({ route }) => activated.push(route),
    onChanged: (summary) => summaries.push(summary),
  });
});
afterEach(() => {
  vi.useRealTimers();
  // The database is closed before its folder goes, since some platforms refuse to delete an open
  // file.
  store.close();
  rmSync(folder, { recursive: true });
});

test('a notice of the same key is told once, also after it was dismissed', () => {
  const first = service.notifyDocumentReady(PASSPORT);
  // Narrows the union: a skipped notice carries no notification.
  if (!('notification' in first)) throw new Error('It was not raised.');
  service.dismiss(first.notification.id);
  const again = service.notifyDocumentReady(PASSPORT);
  expect(again).toMatchObject({ created: false, notification: { id: first.notification.id } });
  expect(shown).toHaveLength(1);
  // Raising gives 1 and dismissing 0. The repeated notice creates nothing, yet the change is still
  // told, hence the second 0.
  expect(summaries.map(({ unread }) => unread)).toEqual([1, 0, 0]);
});

test('of many that come and go together a change is told once, with what stands then', () => {
  // While notices are gathered, a change only sets a flag. The summary is counted after the
  // callback: three raised less two dismissed leaves 1.
  service.showTogether(() => {
    for (const id of ['a', 'b', 'c']) service.notifyDocumentReady({ id, originalName: `${id}.pdf` });
    const [latest, ...others] = service.listNotifications();
    service.dismissAll(others.map(({ id }) => id));
    expect(latest).toBeTruthy();
  });
  expect(summaries.map(({ unread }) => unread)).toEqual([1]);
});

test('whoever has reviewed a document is no longer asked to', () => {
  service.notifyDocumentReady(PASSPORT, true);
  // Settling dismisses the notice, which the default listing then leaves out.
  service.settleReview(PASSPORT.id);
  expect(store.listNotifications()).toEqual([]);
  expect(summaries.at(-1)).toMatchObject({ unread: 0 });
});

test('that a document could not be read is taken back once it has been, and told again when it fails anew', () => {
  const told = () => service.listNotifications().map(({ title }) => title);
  service.notifyProcessingFailure(PASSPORT, 'The file is damaged.');
  // Taking back, unlike dismissing, frees the dedupe key. Otherwise the second failure below would
  // count as a repeat and create nothing.
  service.settleFailure(PASSPORT.id);
  expect(told()).toEqual([]);
  service.notifyProcessingFailure(PASSPORT, 'The file is damaged.');
  expect(told()).toEqual([expect.stringMatching(/^Processing failed/)]);

  const failures = ['a', 'b', 'c'].map((id) => ({ id, sentence: 'The package tesseract-ocr is missing.' }));
  service.notifyProcessingFailures(failures);
  // The joint notice remembers which documents it covers, so settling one outside that list leaves
  // it standing.
  service.settleFailure('another');
  expect(service.listNotifications()[0]).toMatchObject({
    title: '3 documents could not be read',
    body: 'The package tesseract-ocr is missing.',
  });
  // One covered document is enough to take back the whole joint notice; only the one for the
  // passport remains.
  service.settleFailure('c');
  expect(told()).toHaveLength(1);
  service.notifyProcessingFailures(failures.slice(1));
  expect(told()).toContain('2 documents could not be read');
});

// The steps are functions because this table is built before `beforeEach` has assigned the store.
test.each<[where: string, trash: () => void, restore: () => void]>([
  ['here', () => store.trashDocument(PASSPORT.id), () => store.restoreDocument(PASSPORT.id)],
  ['on a phone', () => decideOnPhone('document.trash'), () => decideOnPhone('document.restore')],
])(
  'a document that is taken out of the trash %s brings its notices along, but for those that the person had dismissed',
  (_, trash, restore) => {
    insertDocument(store.db, PASSPORT.id);
    const failure = service.notifyProcessingFailure(PASSPORT, 'The file is damaged.');
    if (!('notification' in failure)) throw new Error('It was not raised.');
    service.dismiss(failure.notification.id);
    // Puts the person's own dismissal a second earlier than the trashing; with the clock standing
    // still both would bear the same time.
    vi.setSystemTime(Date.now() + 1000);
    service.notifyDocumentReady(PASSPORT);
    trash();
    expect(service.getSummary().unread).toBe(0);
    restore();
    // The failure notice stays dismissed, as the person had put it away before the document was
    // trashed.
    expect(service.listNotifications({ unreadOnly: true }).map(({ title }) => title)).toEqual([
      'Document ready: Passport.pdf',
    ]);
  },
);

function decideOnPhone(type: 'document.trash' | 'document.restore'): void {
  followDocumentDecision(store, { type, target: { entityId: PASSPORT.id } } as Command);
}

test('that documents wait to be read is taken back once none does', () => {
  const waiting = () => service.listNotifications().map(({ title }) => title);
  service.notify({ type: 'import_queued', title: '1 document queued for processing' });
  service.notifyDocumentReady(PASSPORT);
  insertDocument(store.db, 'doc');
  store.enqueueProcessingJob('doc', '.pdf');
  // One job is still pending, so this returns without dismissing anything.
  service.settleImports();
  expect(waiting()).toHaveLength(2);
  store.completeProcessingJob('doc');
  service.settleImports();
  expect(waiting()).toEqual(['Document ready: Passport.pdf']);
});

test('the desktop names a document only in an open vault whose owner allows it', () => {
  // The three states build on each other: privacy mode, on by default, stays off after 'named', so
  // in 'locked' the closed vault alone hides the name.
  const wordings = ['private', 'named', 'locked'].map((state) => {
    if (state === 'named') settings.updateSection('notifications', { privacyMode: false });
    isUnlocked = state !== 'locked';
    // Each state has its own document id and thus its own dedupe key; a repeat would not reach the
    // desktop.
    service.notifyProcessingFailure({ ...PASSPORT, id: state }, 'The file is damaged.');
    const { title, body } = shown.at(-1) ?? {};
    return `${title} | ${body}`;
  });
  const unnamed = 'Korvano processing update | Open Korvano to review the failed local processing step.';
  expect(wordings).toEqual([unnamed, 'Processing failed: Passport.pdf | The file is damaged.', unnamed]);
});

test('a type that is switched off stores nothing, unless the person has to know', () => {
  settings.updateSection('notifications', { processingAlerts: false, desktopNotifications: false });
  expect(service.notifyDocumentReady(PASSPORT)).toMatchObject({ skipped: true, reason: 'disabled' });
  expect(store.listNotifications()).toEqual([]);
  // The type is trimmed, and the severity trimmed and lowercased, so ' Danger ' is stored as
  // 'danger'.
  service.notify({ type: ' import_failed ', severity: ' Danger ' }, { respectSettings: false });
  // An empty type becomes 'system', and a severity outside the known list becomes 'info'.
  service.notify({ type: '', severity: 'urgent' });
  expect(
    store.listNotifications().map(({ type, severity, deliveryStatus }) => [type, severity, deliveryStatus]),
  ).toEqual([
    ['system', 'info', 'desktop_disabled'],
    ['import_failed', 'danger', 'desktop_disabled'],
  ]);
});

test('what the desktop does with a notification is written down, and a click leads to its screen', () => {
  for (const id of ['shown', 'failed', 'silent']) service.notifyDocumentReady({ ...PASSPORT, id });
  const [first, second, third] = shown;
  first?.onShow?.();
  second?.onFail?.('');
  // Only the third notification still has its timer: an answer from the desktop clears it, so the
  // first two keep their status.
  vi.advanceTimersByTime(120_000);
  expect(shown.map(({ id }) => deliveryOf(id))).toEqual([
    'shown_private',
    'desktop_failed:native notification failed',
    'queued_no_show_event',
  ]);
  // A click on a single notification marks it read before its route is opened, leaving 2 of 3
  // unread.
  third?.onClick();
  expect(activated).toEqual(['/vault/doc/silent']);
  expect(service.getSummary()).toMatchObject({ total: 3, unread: 2 });
});

test('an expiry is told the more urgently the nearer it is', () => {
  // The window key is the same for all six cases, so the severity can only follow from the days
  // left.
  const tell = (daysUntilExpiry?: number) => {
    const { severity, title } = expiryNotice({ ...PASSPORT, daysUntilExpiry }, '30');
    return `${severity}: ${title}`;
  };
  expect([-3, 0, 1, 7, 8, undefined].map(tell)).toEqual([
    'critical: Renewal overdue: Passport.pdf',
    'critical: Renewal due today: Passport.pdf',
    'critical: Renewal due in 1 day: Passport.pdf',
    'warning: Renewal due in 7 days: Passport.pdf',
    'info: Renewal due in 8 days: Passport.pdf',
    'info: Renewal due soon: Passport.pdf',
  ]);
  const bill = { ...PASSPORT, expiryDate: '2026-03-09', isPaymentDue: true };
  expect(expiryNotice({ ...bill, daysUntilExpiry: -3 }, 'overdue')).toMatchObject({
    title: 'Payment overdue: Passport.pdf',
    body: expect.stringMatching(/Was due (?!2026-03-09).*2026$/),
  });
  // With both flags set, the wording for a task wins over the one for a payment.
  const form = expiryNotice({ ...bill, isTask: true, daysUntilExpiry: 3 }, '7');
  expect(form.title).toBe('Task due in 3 days: Passport.pdf');
  const inDoubt = expiryNotice({ ...bill, daysUntilExpiry: 3, isDateDoubtful: true }, '7');
  expect(inDoubt.body).toMatch(/Due .*2026 • Compare this date with the paper$/);
});
