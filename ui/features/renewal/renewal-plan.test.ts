import type { RenewalEvent } from '@korvano/shared/renewal/renewal-case.ts';
import { expect, test } from 'vitest';
import { isShipped, planFor } from './renewal-plan.ts';
import { newShipment, timelineOf } from './renewal-timeline.ts';
import { isStepDone, isStepTicked, keptOf, MANUAL_MODE, summarizeStep, valuesOf } from './step-values.ts';

const PASSPORT = {
  docType: 'Identity',
  documentSubtype: 'Passport',
  documentTitle: null,
  providerName: 'Avonmere Passport Office',
  primaryLocation: null,
  ownerName: 'Ada Lovelace',
  dateOfBirth: null,
  primaryIdentifierValue: 'A1',
};

test.each([
  ['United States Department of State', 'Passport', 'Form DS-82'],
  ['U.S. Department of State', 'Passport', 'Form DS-82'],
  ['Avonmere Passport Office', 'Passport', 'Application'],
  ['United States Post', 'Certificate', 'Application'],
  ['Harbour Mutual', 'Home Insurance', 'Your Details'],
])('what %s issued as %s gets the step "%s"', (providerName, documentSubtype, title) => {
  expect(planFor({ ...PASSPORT, providerName, documentSubtype })[2].title).toBe(title);
});

test.each([
  ['Identity', 'Residence Permit', true],
  ['Other', null, false],
  ['Other', 'Receipt', false],
  ['Property', null, false],
])('a shipment is followed for %s, %s: %s', (docType, documentSubtype, expected) => {
  expect(isShipped(planFor({ ...PASSPORT, docType, documentSubtype }))).toBe(expected);
});

test('insurance is renewed without a form to mail, and a step is done once somebody did it', () => {
  const plan = planFor({ ...PASSPORT, docType: 'Insurance', documentSubtype: 'Motor Policy' });
  expect([plan[4].title, plan[4].fields]).toEqual(['New Policy', []]);
  const [first] = plan[1].checks;
  expect(isStepDone(plan[1], { [first?.key ?? '']: true })).toBe(false);
  // As the window sends a step that somebody has only looked at.
  for (const step of [plan[1], plan[3], plan[4]])
    expect(isStepTicked(step, valuesOf(step, {}, PASSPORT))).toBe(false);
  expect(isStepDone(plan[1], { existingDocument: true, offer: true })).toBe(true);
  expect(isStepDone(planFor(PASSPORT)[4], { shipmentStatus: ' ' })).toBe(false);
  // Who has ticked every box need say no more; fields may have been filled in by the vault.
  expect(isStepTicked(plan[1], { existingDocument: true, offer: true })).toBe(true);
  const known = { fullLegalName: 'Ada', mailingAddress: 'Rose Lane', dateOfBirth: '1990-01-01' };
  expect([isStepDone, isStepTicked].map((judge) => judge(planFor(PASSPORT)[2], known))).toEqual([
    true,
    false,
  ]);
});

test('a field follows what the vault knows until somebody has entered something, emptiness included', () => {
  const plan = planFor(PASSPORT)[2];
  const first = valuesOf(plan, {}, PASSPORT);
  expect(first).toMatchObject({ fullLegalName: 'Ada Lovelace', mailingAddress: '', documentNumber: 'A1' });
  expect(summarizeStep(plan, first)).toBe('2/4 form fields');

  const renumbered = { ...PASSPORT, ownerName: 'Ada King', primaryIdentifierValue: 'B2' };
  const reopened = (values: typeof first) => valuesOf(plan, { ...keptOf(values, PASSPORT) }, renumbered);
  expect(reopened(first)).toMatchObject({ fullLegalName: 'Ada King', documentNumber: 'B2' });
  expect(reopened({ ...first, documentNumber: '' })).toMatchObject({ documentNumber: '' });
  expect(reopened({ ...first, [MANUAL_MODE]: true })).toMatchObject({ documentNumber: 'A1' });
  // Nobody applies without a name.
  expect(reopened({ ...first, fullLegalName: '' })).toMatchObject({ fullLegalName: 'Ada King' });
});

test('the timeline tells what was done and what the person noted of the shipment, and nothing else', () => {
  const plan = planFor(PASSPORT);
  const event = (id: number, eventType: string, payload: object): RenewalEvent => ({
    id,
    caseId: 'c',
    eventType,
    payload: { ...payload },
    createdAt: `2026-01-0${id}T00:00:00.000Z`,
  });
  const done = event(1, 'step_updated', { stepKey: 'step-1', status: 'completed' });
  const steps = [{ step: 'step-1', status: 'completed' }];
  const renewal = { status: 'active' } as const;
  const told = (events: readonly RenewalEvent[]) =>
    timelineOf({ renewal, plan, steps, events }).map(
      ({ label, status, reachedAt }) => `${label} ${status} ${reachedAt?.slice(0, 10) ?? ''}`,
    );
  expect(told([done])).toEqual([
    'Requirement Checklist completed 2026-01-01',
    'Application pending ',
    'Application Preview pending ',
    'Mailed pending ',
  ]);

  const entered = { trackingId: ' 9400 1 ', carrier: '', shipmentStatus: 'Mailed' };
  const mailed = event(2, 'tracking_updated', newShipment([done], entered) ?? {});
  expect(newShipment([mailed, done], entered)).toBeNull();
  const renamed = event(3, 'tracking_updated', { ...mailed.payload, carrier: 'USPS' });
  const arrived = event(4, 'tracking_updated', { shipmentStatus: 'Arrived' });
  expect(told([arrived, renamed, mailed, done]).slice(3)).toEqual([
    'Mailed completed 2026-01-02',
    'Arrived in_progress 2026-01-04',
  ]);
});
