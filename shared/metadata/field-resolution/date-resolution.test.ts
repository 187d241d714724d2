/*
 * Checks the choice of dates at two levels. resolveDateField gets ready candidates for one field,
 * which isolates merging, scoring and conflicts. resolveDates gets a decision and an extraction,
 * which adds the gathering of candidates, the check against today's date and the summary over the
 * fields. The last case feeds a result back in and expects it unchanged.
 */
import { describe, expect, it } from 'vitest';
import type { DateCandidate } from '../records/field-candidate.ts';
import type { DateDecision, DateFieldDecision } from '../records/field-decision.ts';
import { resolveDateField, resolveDates } from './date-resolution.ts';

describe('resolveDateField', () => {
  // With 0.7 as the usual confidence, a rival at 0.8 is 0.1 away and makes a conflict, while one
  // at 0.9 is 0.2 away and wins outright. The two agreeing readers reach 0.8 + 0.18 + 0.12 = 1.1.
  it.each<[string, readonly Partial<DateCandidate>[], object]>([
    [
      'nothing but printed forms',
      [{ value: '04/05/2024' }],
      { status: 'missing', reason: 'no_date_candidates' },
    ],
    [
      'two readers that agree',
      [
        { value: '2024-05-04', source: 'heuristic', confidence: 0.7, status: 'accepted' },
        { value: '2024-05-04', source: 'local_ai_entity_role', confidence: 0.8 },
      ],
      {
        status: 'accepted',
        selected: { source: 'date_candidate_consensus', confidence: 0.8, resolverScore: 1.1 },
        alternates: [],
      },
    ],
    [
      'one reader that repeats itself',
      [{ value: '2024-05-04' }, { value: '2024-05-04' }],
      { status: 'estimated', selected: { source: 'heuristic', resolverScore: 0.7 } },
    ],
    [
      'dates that are as likely',
      [{ value: '2024-05-04' }, { value: '2024-06-04', confidence: 0.8 }],
      {
        status: 'needs_review',
        reason: 'conflicting_date_candidates',
        selected: { value: '2024-06-04' },
        alternates: [{ value: '2024-05-04' }],
      },
    ],
    [
      'dates far apart',
      [{ value: '2024-05-04' }, { value: '2024-06-04', confidence: 0.9 }],
      { status: 'estimated', reason: 'schema_date_selected', reviewRequired: false },
    ],
    [
      'a doubtful date',
      [{ value: '2024-05-04', ambiguous: true }],
      { status: 'needs_review', confidence: 0.7 },
    ],
    ['a date for another field', [{ value: '2024-05-04', field: 'issueDate' }], { status: 'missing' }],
  ])('settles %s', (_, proposals, expected) => {
    // The proposal is spread last, so a row can replace any default, even the field.
    const candidates = proposals.map((proposal) => ({
      field: 'expiryDate' as const,
      value: '',
      source: 'heuristic',
      confidence: 0.7,
      ...proposal,
    }));
    expect(resolveDateField('expiryDate', candidates)).toMatchObject(expected);
  });
});

describe('resolveDates', () => {
  it('is content with a document without dates', () => {
    const { status, reviewRequired, fields } = resolveDates(null, {});
    // Fields that are missing are neither doubtful nor estimated, which leaves "accepted" for the
    // whole. The 10 is the number of date fields in the registry and changes with it.
    expect([status, reviewRequired, Object.keys(fields).length]).toEqual(['accepted', false, 10]);
  });

  it('hears what the extraction holds beside its decision', () => {
    const decision = decide({ value: '2024-05-04', confidence: 0.9, status: 'accepted' });
    // The decided date scores 0.9 + 0.12 = 1.02 against 0.6, far enough apart to avoid a conflict;
    // the extraction's differing date stays as an alternate.
    const { fields } = resolveDates(decision, {
      expiryDate: '2024-06-04',
      confidence: 0.6,
      source: 'heuristic',
    });
    expect(fields.expiryDate.selected?.value).toBe('2024-05-04');
    expect(fields.expiryDate.alternates).toMatchObject([{ value: '2024-06-04', reason: 'current_metadata' }]);
  });

  // A birth or issue date well in the future is refused, but a birth year printed with two digits
  // is moved back a century instead. A birth today, an issue date a week ahead and a distant
  // expiry all stand.
  it.each([
    ['dateOfBirth', '2028-03-04', 'Date of birth 04/03/2028', null],
    ['dateOfBirth', '2028-03-04', 'Date of birth 04/03/28', '1928-03-04'],
    ['dateOfBirth', '2026-07-25', 'Born today', '2026-07-25'],
    ['issueDate', '2031-03-04', 'Issued 04/03/2031', null],
    ['issueDate', '2026-08-01', 'Issued 01/08/2026', '2026-08-01'],
    ['expiryDate', '2036-03-04', 'Expires 04/03/2036', '2036-03-04'],
  ] as const)('knows on 25 July 2026 of a %s of %s, read in "%s": %s', (field, value, evidence, expected) => {
    const read = { value, evidence, confidence: 0.95, status: 'accepted' };
    const decision = { fields: { [field]: read } } as unknown as DateDecision;
    // The extraction repeats the decided value, so gatherDates adds no second candidate and the
    // outcome rests on this one reading.
    const { fields } = resolveDates(decision, { [field]: value }, '2026-07-25');
    expect(fields[field].selected?.value ?? null).toBe(expected);
  });

  it('chooses the same date when it reads its own doubtful choice again', () => {
    // The scores, 0.8 and 0.75, are close enough to make the first choice doubtful.
    const candidates = [
      { value: '2024-05-04', source: 'heuristic', confidence: 0.8, status: 'estimated' as const },
      { value: '2024-06-04', source: 'layout', confidence: 0.75, status: 'estimated' as const },
    ];
    const first = resolveDates(decide({ candidates }), {}).fields.expiryDate;
    const { selected, alternates } = first;
    // Mimics a stored result: it carries the review status, the conflict reason and the ambiguity
    // of the first run, with the selected date back among its candidates.
    const reread = decide({
      ...first,
      value: selected?.value,
      source: selected?.source,
      ambiguous: true,
      candidates: selected ? [selected, ...alternates] : [],
    });
    expect(first.reason).toBe('conflicting_date_candidates');
    // Full equality is meant here: status, scores and alternates must not drift when a document is
    // resolved repeatedly.
    expect(resolveDates(reread, { expiryDate: selected?.value }).fields.expiryDate).toEqual(first);
  });
});

/**
 * Fills one field only; the cast hides that the others are absent, which gatherDates tolerates.
 * The outer source serves an entry that has none.
 */
function decide(expiryDate: Partial<DateFieldDecision>): Partial<DateDecision> {
  return { source: 'heuristic', fields: { expiryDate } as unknown as DateDecision['fields'] };
}
