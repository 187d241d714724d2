import { expect, test } from 'vitest';
import { openTestStore } from '../testing/test-store.ts';
import { insertDocument } from '../testing/test-vault.ts';
import { reopenUntickedSteps } from './renewal-cases.ts';

test('a case follows its steps, forth and back', () => {
  const { store } = openTestStore();
  insertDocument(store.db, 'a', {
    doc_type: 'Identity',
    expiry_date: '2027-01-01',
    provider_name: 'Passport Office',
    owner_name: 'Ada Lovelace',
  });
  const { id } = store.createRenewalCase('a');
  expect(store.getRenewalDraft(id)?.data).toEqual({
    fullName: 'Ada Lovelace',
    documentType: 'Identity',
    expiryDate: '2027-01-01',
  });
  const after = (step: string, status?: string) => {
    const { title: _title, ...renewal } = store.updateRenewalStep(id, step, { status, data: { step } }).case;
    return [renewal.currentStep, renewal.progress, renewal.status];
  };
  expect(after('step-1')).toEqual([2, 25, 'active']);
  expect(after('step-1', 'pending')).toEqual([1, 20, 'active']);
  for (const step of ['step-1', 'step-2', 'step-3']) after(step);
  expect(after('step-4')).toEqual([4, 100, 'completed']);

  expect(store.createRenewalCase('a')).toEqual(store.getRenewalCase(id));
  expect(store.listRenewalSteps(id).map(({ data }) => data['step'])).toEqual([
    'step-1',
    'step-2',
    'step-3',
    'step-4',
  ]);
  expect(store.listRenewalEvents(id).map(({ eventType }) => eventType)).toEqual([
    ...Array<string>(6).fill('step_updated'),
    'case_created',
  ]);
  expect(() => store.updateRenewalStep(id, ' ')).toThrow('Step key is required.');
  expect(() => store.updateRenewalStep('gone', 'step-1')).toThrow('Renewal case not found.');
});

test('a completed renewal stays, and the next date has a case of its own', () => {
  const { store } = openTestStore();
  insertDocument(store.db, 'a', { expiry_date: '2027-01-01' });
  const first = store.createRenewalCase('a');
  for (const step of ['step-1', 'step-2', 'step-3', 'step-4']) store.updateRenewalStep(first.id, step);
  expect(store.createRenewalCase('a').id).toBe(first.id);
  store.db.run("UPDATE documents SET expiry_date = '2037-01-01'");
  const next = store.createRenewalCase('a');
  expect(next).toMatchObject({ status: 'active', progress: 20 });
  expect(store.createRenewalCase('a').id).toBe(next.id);
  expect(store.getRenewalCase(first.id)?.status).toBe('completed');
});

test('a step that an earlier build took for done without a tick is open again, unless its day has passed', () => {
  const { store } = openTestStore();
  const complete = (id: string, expiry_date: string, boxes: object) => {
    insertDocument(store.db, id, { expiry_date });
    const renewal = store.createRenewalCase(id);
    for (const step of ['step-1', 'step-2', 'step-3', 'step-4'])
      store.updateRenewalStep(renewal.id, step, { data: step === 'step-3' ? { ...boxes } : { name: 'Ada' } });
    return renewal.id;
  };
  const cases = {
    looked: complete('looked', '2027-01-01', { priceCorrect: false, tipDismissed: false }),
    ticked: complete('ticked', '2027-01-01', { priceCorrect: true, compared: false, manualMode: false }),
    passed: complete('passed', '2026-01-01', { priceCorrect: false }),
  };
  reopenUntickedSteps(store.db, '2026-06-01');
  expect(Object.values(cases).map((id) => store.getRenewalCase(id))).toMatchObject([
    { status: 'active', progress: 75, currentStep: 4 },
    { status: 'completed', progress: 100 },
    { status: 'completed', progress: 100 },
  ]);
});

test('a case is opened whole or not at all', () => {
  const { store } = openTestStore();
  insertDocument(store.db, 'a');
  insertDocument(store.db, 'trashed', { deleted_at: '2026-01-03T00:00:00.000Z' });
  expect(() => store.createRenewalCase('trashed')).toThrow('Document not found.');
  store.db.execute('DROP TABLE renewal_drafts');
  expect(() => store.createRenewalCase('a')).toThrow('renewal_drafts');
  expect(store.db.value('SELECT COUNT(*) FROM renewal_cases')).toBe(0);
});
