/*
 * Checks how the printed text of a date becomes an ISO day, which field a date role fills, and
 * which field keeps a day that several claim. Arbitration looks at the best candidate of each
 * field, ranks the fields that share a day and returns new decisions without changing those it was
 * given.
 */
import { expect, test } from 'vitest';
import type { DateCandidate, DateFieldKey } from '../records/field-candidate.ts';
import type { DateDecision, DateFieldDecision } from '../records/field-decision.ts';
import { arbitrateDuplicateDates, dateRoleToField, describeDateEntityValue } from './date-entity-metadata.ts';

// "02/03/1995" is also a valid 3 February, so it is ambiguous; "31/12/2020" has no month 31 and is
// not.
test.each([
  ['31/12/2020', '2020-12-31', 'day_first', false],
  ['12/31/2020', '2020-12-31', 'month_first', false],
  ['02/03/1995', '1995-03-02', 'day_first', true],
  ['1/2/95', '1995-02-01', 'day_first', true],
  ['1/2/07', '2007-02-01', 'day_first', true],
  ['29-02-2000', '2000-02-29', 'day_first', false],
  ['2020/01-05', '2020-01-05', 'explicit', false],
  ['5\nSept   2021', '2021-09-05', 'explicit', false],
  ['Sept 5, 2021', '2021-09-05', 'explicit', false],
])('%j is the day %s', (text, value, reading, ambiguous) => {
  expect(describeDateEntityValue(text)).toEqual({ value, reading, ambiguous });
});

// 2100 is within the range but no leap year, so its 29 February fails. "1/2/123" has the right
// form, but the year 123 is too early.
test.each([
  '13/13/2020',
  '31/02/2020',
  '29/02/2100',
  '1/2/123',
  '1899-12-31',
  '2101-01-01',
  '5 Septembre 2021',
  'March 2020',
  '',
])('%j is no day', (text) => {
  expect(describeDateEntityValue(text)).toEqual({ value: null, reading: null, ambiguous: false });
});

// A date role without a field of its own gives null.
test('a date role names its field', () => {
  expect([' Issue_Date ', 'date_of_birth', 'payment_due_date', null].map(dateRoleToField)).toEqual([
    'issueDate',
    'dateOfBirth',
    null,
    null,
  ]);
});

test('a day that several fields claim stays with the strongest one', () => {
  const day = '2019-05-01';
  const claim = (value: string, confidence: number, score = 0): DateCandidate => ({
    value,
    confidence,
    score,
    source: 'test',
  });
  // Confidence ranks first, then score, then the field name. At 0.9 expiryDate beats issueDate by
  // the alphabet; at 0.8 generatedDate beats registrationDate by its score of 2.
  const fields = {
    registrationDate: decision(claim(day, 0.8), claim(day, 0.3), claim('2018-01-01', 0.7)),
    issueDate: decision(claim(day, 0.9)),
    expiryDate: decision(claim(day, 0.9)),
    generatedDate: decision(claim(day, 0.8, 2)),
    // Its best claim is another day.
    eventDate: decision(claim(day, 0.5), claim('2020-02-02', 0.6)),
    renewalDate: decision(),
  } as Partial<Record<DateFieldKey, DateFieldDecision>> as DateDecision['fields'];

  const result = arbitrateDuplicateDates(fields);

  const demoted = ['issueDate', 'generatedDate', 'registrationDate'];
  expect(result.conflicts).toEqual([{ value: day, winner: 'expiryDate', demoted }]);
  // Both candidates of the lost day are marked, and the one of another day stays as it was.
  expect(result.fields.registrationDate).toMatchObject({
    ambiguous: true,
    candidates: [
      { status: 'needs_review', conflictsWith: 'expiryDate' },
      { status: 'needs_review', reason: 'same_date_claimed_by_stronger_field' },
      claim('2018-01-01', 0.7),
    ],
  });
  // A field outside the conflict is passed on as the same object.
  expect(result.fields.eventDate).toBe(fields.eventDate);
  expect(fields.registrationDate.ambiguous).toBe(false);
});

/**
 * Starts out accepted and unambiguous, so that a demotion shows.
 */
function decision(...candidates: readonly DateCandidate[]): DateFieldDecision {
  return {
    status: 'accepted',
    confidence: 0.9,
    reason: 'test',
    source: 'test',
    evidence: null,
    ambiguous: false,
    candidates,
  };
}
