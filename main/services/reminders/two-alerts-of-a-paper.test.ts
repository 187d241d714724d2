import { addDaysIso, effectiveAlertDate, localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { listOf, membersOf } from '@korvano/shared/json/records.ts';
import { DOUBTFUL_LAST_DAY } from '@korvano/shared/metadata/last-days/doubtful-day.ts';
import type { LastDayField } from '@korvano/shared/metadata/last-days/last-day-fields.ts';
import type { ReminderItem } from '@korvano/shared/reminders/reminder-item.ts';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { NotificationService } from '../../notifications/notification-service.ts';
import { AFTER_SCHEMA_STEPS } from '../../store/document-store/after-schema-steps.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { openTestStore } from '../../store/testing/test-store.ts';
import { insertDocument } from '../../store/testing/test-vault.ts';
import { remindOf } from '../testing/reminded-vault.ts';
import type { ReminderService } from './reminder-service.ts';

const START = '2027-01-01';
const dayIn = (days: number, from = START) => addDaysIso(from, days) ?? '';

let store: DocumentStoreService;
let notifications: NotificationService;
let reminders: ReminderService;
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  goTo(START);
  ({ store } = openTestStore());
  ({ notifications, reminders } = remindOf(store));
});
afterEach(() => {
  vi.useRealTimers();
  store.close();
});

const goTo = (day: string) => vi.setSystemTime(`${day}T09:00:00`);

type Days = Partial<Record<LastDayField, string>>;

const DOUBT = { status: 'needs_review', reason: DOUBTFUL_LAST_DAY, confidence: 0.4 };

function add(id: string, days: Days, fieldQuality: object = {}): void {
  insertDocument(store.db, id, { imported_at: new Date().toISOString(), status: 'ready' });
  const core = {
    docType: 'Insurance',
    expiryDate: null,
    renewalDate: null,
    paymentDueDate: null,
    ...days,
    fieldQuality,
  };
  store.upsertDocumentAnnotation(id, 'metadata_core_v1', core);
  const facts = [
    { factKey: 'payment_due_date', label: 'Payment Due Date', value: days.paymentDueDate },
    { factKey: 'renewal_date', label: 'Renewal Date', value: days.renewalDate },
  ];
  store.replaceDocumentFacts(
    id,
    facts.flatMap(({ value, ...fact }) => (value ? [{ ...fact, value, category: 'date' }] : [])),
  );
}

/** What the sweep of today tells, each as its document and the date that it is about. */
function tellToday(): string[] {
  reminders.runReminderSweep();
  return notifications.listNotifications({ includeDismissed: true, limit: 200 }).flatMap((notice) => {
    if (localIsoDate(new Date(notice.createdAt)) !== localIsoDate(new Date())) return [];
    const { together, expiryDate } = notice.payload;
    const told = together ? listOf(together).map(membersOf) : [{ id: notice.documentId, expiryDate }];
    return told.map(({ id, expiryDate: date }) => `${String(id)}, ${String(date)}`);
  });
}

/** On which days before and after its date an alert is told, by what a person does about it 20 days before. */
const TOLD_ON = {
  untouched: [-30, -7, -1, 0, 1],
  settled: [-30],
  snoozed: [-30, -5, -1, 0, 1],
};
type Act = keyof typeof TOLD_ON;
const ACTS = Object.keys(TOLD_ON) as Act[];

const ORDERS: readonly (readonly LastDayField[])[] = [
  ['paymentDueDate', 'renewalDate', 'expiryDate'],
  ['paymentDueDate', 'expiryDate', 'renewalDate'],
  ['renewalDate', 'paymentDueDate', 'expiryDate'],
  ['renewalDate', 'expiryDate', 'paymentDueDate'],
  ['expiryDate', 'paymentDueDate', 'renewalDate'],
  ['expiryDate', 'renewalDate', 'paymentDueDate'],
  ['paymentDueDate', 'expiryDate'],
  ['expiryDate', 'paymentDueDate'],
  ['paymentDueDate', 'renewalDate'],
  ['renewalDate', 'paymentDueDate'],
];

const daysIn = (order: readonly LastDayField[]): Days =>
  Object.fromEntries(order.map((field, place) => [field, dayIn([32, 45, 70][place] ?? 0)]));

const toldOn = (date: string, act: Act) => TOLD_ON[act].map((count) => dayIn(count, date));

/** What a person dealt with so is told of the end of a paper, by its dates. */
function toldOfEnd({ renewalDate, expiryDate }: Days, act: Act): [date: string, days: readonly string[]][] {
  const [first = ''] = [renewalDate, expiryDate].filter((day) => day !== undefined).sort();
  if (!expiryDate || first === expiryDate) return [[first, toldOn(first, act)]];
  // The end begins the day after the renewal, in the place of its "overdue".
  const dayAfter = dayIn(1, first);
  const ofEnd = toldOn(expiryDate, 'untouched').map((day) => (day < dayAfter ? dayAfter : day));
  return [
    [first, toldOn(first, act).filter((day) => day < dayAfter)],
    [expiryDate, [...new Set(ofEnd)]],
  ];
}

test('a payment and an end are each told in their own time, whatever became of the other', () => {
  const expected: Record<string, readonly string[]> = {};
  const acts: { readonly on: string; readonly id: string; readonly date: string; readonly act: Act }[] = [];
  for (const order of ORDERS)
    for (const [payment, end] of ACTS.flatMap((one) => ACTS.map((other) => [one, other] as const))) {
      const days = daysIn(order);
      const id = `${order.join()}: ${payment}, ${end}`;
      add(id, days);
      const { paymentDueDate = '' } = days;
      const ofEnd = toldOfEnd(days, end);
      for (const [date, told] of [[paymentDueDate, toldOn(paymentDueDate, payment)] as const, ...ofEnd])
        expected[`${id}, ${date}`] = told;
      acts.push({ on: dayIn(-20, paymentDueDate), id, date: paymentDueDate, act: payment });
      acts.push({ on: dayIn(-20, ofEnd[0]?.[0]), id, date: ofEnd[0]?.[0] ?? '', act: end });
    }

  const told: Record<string, string[]> = {};
  for (let today = START; today < dayIn(75); today = dayIn(1, today)) {
    goTo(today);
    for (const alert of tellToday()) (told[alert] ??= []).push(today);
    for (const { on, id, date, act } of acts) {
      if (on !== today || act === 'untouched') continue;
      if (act === 'settled') reminders.ack(id, false, date);
      else reminders.snooze(id, 15, date);
    }
  }
  expect(told).toEqual(expected);
});

test('of the two days that phones know none changes its column, and a passed one leaves it to one that is to come', () => {
  const papers = ORDERS.map((order) => [order.join(), daysIn(order)] as const);
  for (const [id, days] of papers) add(id, days);
  const columns = new Map<string, string>();
  for (const today of [0, 33, 46, 71].map((count) => dayIn(count))) {
    goTo(today);
    reminders.listUpcoming();
    for (const [id, { paymentDueDate = '', expiryDate, renewalDate = '' }] of papers) {
      const { expiryDate: first, renewalDate: second } = store.getListedDocument(id) ?? {};
      for (const [column, day] of Object.entries({ first, second })) {
        if (!day) continue;
        expect(columns.get(`${id} ${day}`) ?? column, `${id} on ${today}: ${day}`).toBe(column);
        columns.set(`${id} ${day}`, column);
      }
      const isToCome = paymentDueDate >= today || (expiryDate ?? renewalDate) >= today;
      const alertDate = effectiveAlertDate({ expiryDate: first, renewalDate: second }) ?? '';
      expect(alertDate >= today, `${id} on ${today}: ${alertDate}`).toBe(isToCome);
    }
  }
});

test('a day in doubt is asked about 30, 7 and 1 days before, also beside an end that is sure', () => {
  const [asked, ends] = [dayIn(35), dayIn(50)];
  const doubt = { paymentDueDate: { ...DOUBT, value: asked } };
  add('policy', { paymentDueDate: asked, expiryDate: ends }, doubt);
  // Of two such days the second waits until the first has passed.
  const twice = { ...doubt, expiryDate: { ...DOUBT, value: ends } };
  add('letter', { paymentDueDate: asked, expiryDate: ends }, twice);
  const told: Record<string, string[]> = {};
  for (let today = START; today < dayIn(55); today = dayIn(1, today)) {
    goTo(today);
    for (const alert of tellToday()) (told[alert] ??= []).push(today);
  }
  expect(told).toEqual({
    [`policy, ${asked}`]: [-30, -7, -1].map((count) => dayIn(count, asked)),
    [`policy, ${ends}`]: toldOn(ends, 'untouched'),
    [`letter, ${asked}`]: [-30, -7, -1].map((count) => dayIn(count, asked)),
    [`letter, ${ends}`]: [dayIn(1, asked), ...[-7, -1].map((count) => dayIn(count, ends))],
  });
});

test('whether a bill is to be paid is asked for 30 days after its day, in the list alone', () => {
  const asked = dayIn(5);
  const doubt = { ...DOUBT, value: asked };
  add('bill', { paymentDueDate: asked }, { paymentDueDate: doubt });
  add('debited', { paymentDueDate: asked }, { paymentDueDate: { ...doubt, inVainBy: 'We will debit it.' } });
  add('permit', { expiryDate: asked }, { expiryDate: doubt });
  const listed = () => reminders.listUpcoming().items.map(({ id }) => id);
  expect(listed()).toEqual(['bill', 'debited', 'permit']);
  goTo(dayIn(30, asked));
  expect([listed(), tellToday()]).toEqual([['bill'], []]);
  goTo(dayIn(31, asked));
  expect(listed()).toEqual([]);
});

test('an unpaid payment stands as overdue for 30 days where the paper ends later, else for good', () => {
  add('policy', { paymentDueDate: dayIn(5), expiryDate: dayIn(90) });
  add('last bill', { paymentDueDate: dayIn(5), expiryDate: dayIn(2) });
  const listed = () => reminders.listUpcoming().items.map(({ id, alertDate }) => [id, alertDate]);
  const others = [
    ['last bill', dayIn(2)],
    ['last bill', dayIn(5)],
    ['policy', dayIn(90)],
  ];
  goTo(dayIn(35));
  expect(listed()).toEqual([...others.slice(0, 2), ['policy', dayIn(5)], ...others.slice(2)]);
  goTo(dayIn(36));
  expect(listed()).toEqual(others);
});

test('a payment that a clock ahead has sent away rings once the clock is right', () => {
  const [toPay, ends] = [dayIn(7), dayIn(80)];
  add('policy', { paymentDueDate: toPay, expiryDate: ends });
  const isAsked = { renewalDate: { ...DOUBT, value: toPay } };
  add('renewed that day, maybe', { paymentDueDate: toPay, renewalDate: toPay, expiryDate: ends }, isAsked);
  const listed = () => store.listReminderCandidates().map(({ alertDate }) => alertDate);
  goTo(dayIn(60));
  expect(listed()).toEqual([ends, ends]);
  goTo(START);
  expect(listed()).toEqual([toPay, toPay, ends, ends]);
});

test('what is done means its own date, and is undone alone', () => {
  const [toPay, ends] = [dayIn(5), dayIn(20)];
  add('policy', { paymentDueDate: toPay, expiryDate: ends });
  const dates = (items: readonly ReminderItem[]) => items.map(({ alertDate }) => alertDate);
  const lists = () => [
    dates(reminders.listUpcoming().items),
    dates(reminders.listSnoozed()),
    dates(reminders.listArchived()),
  ];
  reminders.snooze('policy', 3, ends);
  reminders.ack('policy', false, toPay);
  expect(lists()).toEqual([[], [ends], [toPay]]);
  reminders.reset('policy', ends);
  expect(lists()).toEqual([[ends], [], [toPay]]);
  goTo(dayIn(1));
  reminders.ack('policy', false, ends);
  // From the page of the document: what was done last comes first.
  reminders.reset('policy');
  expect(lists()).toEqual([[ends], [], [toPay]]);
  reminders.reset('policy');
  expect(lists()).toEqual([[toPay, ends], [], []]);
});

test('a renewal that was gone through settles the end, and no payment', () => {
  add('policy', { paymentDueDate: dayIn(5), renewalDate: dayIn(20) });
  const { id } = store.createRenewalCase('policy');
  for (const step of [1, 2, 3, 4]) store.updateRenewalStep(id, `step-${step}`);
  expect(reminders.listUpcoming().items.map(({ alertDate }) => alertDate)).toEqual([dayIn(5)]);
});

test('what was dealt with on one copy is told of by no other', () => {
  const days = { paymentDueDate: dayIn(5), expiryDate: dayIn(20) };
  for (const id of ['a', 'b']) add(id, days);
  store.upsertDocumentRelationship({
    sourceDocumentId: 'a',
    targetDocumentId: 'b',
    relationType: 'duplicate_near',
    reasonJson: {},
  });
  const listed = () => reminders.listUpcoming().items.map(({ id, alertDate }) => [id, alertDate]);
  const both = [
    ['a', dayIn(5)],
    ['a', dayIn(20)],
  ];
  expect(listed()).toEqual(both);
  for (const id of ['a', 'b']) {
    reminders.ack(id, true);
    expect(listed()).toEqual(both.slice(1));
    reminders.reset(id, dayIn(5));
    expect(listed()).toEqual(both);
  }
  reminders.ack('a', true);
  store.trashDocument('a');
  expect(listed()).toEqual([['b', dayIn(20)]]);
});

test('a notice says how many days are left today', () => {
  for (const id of ['a', 'b', 'c', 'd']) add(id, { expiryDate: dayIn(7) });
  add('policy', { expiryDate: dayIn(6) });
  const titles = () => {
    reminders.runReminderSweep();
    return notifications.listNotifications({}).map(({ title }) => title);
  };
  expect(titles()).toEqual(['4 renewals due in 7 days', 'Renewal due in 6 days: policy.pdf']);
  goTo(dayIn(4));
  expect(titles()).toEqual(['4 renewals due in 3 days', 'Renewal due in 2 days: policy.pdf']);
});

test('a notice of several papers counts one again that left the trash, and comes back with the first of them', () => {
  const papers = ['a', 'b', 'c', 'd'];
  for (const id of papers) add(id, { expiryDate: dayIn(7) });
  reminders.runReminderSweep();
  const titleAfter = (work: (id: string) => void, ids: readonly string[]) => {
    for (const id of ids) {
      work(id);
      reminders.settleNoticesOf(id);
    }
    return notifications.listNotifications({}).map(({ title }) => title);
  };
  const trash = (id: string) => store.trashDocument(id);
  const restore = (id: string) => store.restoreDocument(id);
  expect(titleAfter(trash, ['b'])).toEqual(['3 renewals due in 7 days']);
  expect(titleAfter(restore, ['b'])).toEqual(['4 renewals due in 7 days']);
  expect(titleAfter(trash, papers)).toEqual([]);
  expect(titleAfter(restore, ['c'])).toEqual(['1 renewal due in 7 days']);
  expect(titleAfter(restore, ['a', 'b', 'd'])).toEqual(['4 renewals due in 7 days']);
  // What the person has dismissed stays away.
  notifications.dismissAll(notifications.listNotifications({}).map(({ id }) => id));
  vi.setSystemTime(Date.now() + 1000);
  expect(titleAfter(trash, ['a'])).toEqual([]);
  expect(titleAfter(restore, ['a'])).toEqual([]);
});

test('after an update what an earlier build hid is told of in its time, and nobody of what has passed', () => {
  /** As an earlier build has left it, which told of the first day alone. */
  const addEarlier = (id: string, paymentDueDate: string, expiryDate: string) => {
    add(id, { paymentDueDate, expiryDate });
    store.db.run(
      'UPDATE documents SET expiry_date = ?, renewal_date = ?, other_date = NULL, imported_at = ? WHERE id = ?',
      expiryDate,
      paymentDueDate,
      dayIn(-310),
      id,
    );
    const first = paymentDueDate < expiryDate ? paymentDueDate : expiryDate;
    store.markReminderWindowDelivered(id, first, 'overdue');
  };
  for (const id of ['a', 'b', 'c', 'd']) addEarlier(id, dayIn(-300), dayIn(-20));
  addEarlier('last bill', dayIn(-2), dayIn(-10));
  addEarlier('running', dayIn(-5), dayIn(20));
  store.db.run("DELETE FROM schema_migrations WHERE name = 'two_alerts_of_a_paper'");
  for (const step of AFTER_SCHEMA_STEPS) step({ db: store.db });
  expect(tellToday()).toEqual([`running, ${dayIn(20)}`]);
  expect(reminders.listUpcoming().items).toHaveLength(8);
});
