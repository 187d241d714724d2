import { describe, expect, it } from 'vitest';
import { assignDateRoles, type DateRoleEntry, projectDateColumns } from './date-role-assignment.ts';

const DAY = '2024-03-12';

function entry(id: string, members: Partial<DateRoleEntry> = {}): DateRoleEntry {
  return { id, value: DAY, source: 'date_decision', status: 'accepted', confidence: 0.9, ...members };
}

describe('one date in one role', () => {
  it.each<[string, DateRoleEntry[], string[]]>([
    ['the surer one', [entry('issue_date'), entry('expiry_date', { confidence: 0.95 })], ['expiry_date']],
    [
      'status before confidence',
      [entry('issue_date'), entry('expiry_date', { confidence: 0.95, status: 'estimated' })],
      ['issue_date'],
    ],
    [
      'a person before a sure reading',
      [
        entry('issue_date', { source: 'metadata', confidence: 1 }),
        entry('expiry_date', { source: 'manual_review', confidence: 0.5 }),
      ],
      ['expiry_date'],
    ],
    [
      'role order last',
      [entry('expiry_date'), entry('issue_date'), entry('date_of_birth')],
      ['date_of_birth'],
    ],
    [
      'an end before an event that is surer',
      [entry('event_date', { confidence: 0.99 }), entry('renewal_date', { confidence: 0.6 })],
      ['renewal_date'],
    ],
    ['imports claim nothing', [entry('imported_at'), entry('issue_date')], ['imported_at', 'issue_date']],
    [
      'empty dates stay',
      [entry('issue_date', { value: ' ' }), entry('expiry_date')],
      ['issue_date', 'expiry_date'],
    ],
    [
      'both dates that a person confirmed, without the reading that repeats them',
      [
        entry('issue_date', { source: 'trusted_metadata_v1' }),
        entry('event_date'),
        entry('expiry_date', { source: 'trusted_metadata_v1', value: ` ${DAY} ` }),
      ],
      ['issue_date', 'expiry_date'],
    ],
  ])('%s', (_, entries, kept) => {
    expect(assignDateRoles(entries).map(({ id }) => id)).toEqual(kept);
    expect(assignDateRoles([...entries].reverse()).map(({ id }) => id)).toEqual([...kept].reverse());
  });
});

describe('date columns of a write', () => {
  const reviewed = { reviewedAt: '2026-01-01T00:00:00.000Z', reviewRequired: false };

  it.each<[string, object | null, object, object]>([
    ['a stored date stands', { issueDate: DAY }, { expiryDate: DAY }, { expiryDate: null }],
    [
      'role order among written ones',
      null,
      { issueDate: DAY, expiryDate: DAY },
      { issueDate: DAY, expiryDate: null },
    ],
    [
      'a stored collision is not this write’s business',
      { issueDate: DAY, expiryDate: DAY },
      { renewalDate: '2025-01-01' },
      { renewalDate: '2025-01-01' },
    ],
    [
      'a cleared column claims nothing',
      { issueDate: DAY },
      { issueDate: null, expiryDate: DAY },
      { issueDate: null, expiryDate: DAY },
    ],
    [
      'a person may save an expiry on the day of issue',
      { issueDate: DAY },
      { expiryDate: DAY, ...reviewed },
      { expiryDate: DAY, ...reviewed },
    ],
    [
      'a later write of the same confirmed date clears neither',
      { issueDate: DAY, expiryDate: DAY, ...reviewed },
      { expiryDate: DAY },
      { expiryDate: DAY },
    ],
  ])('%s', (_, row, updates, expected) => {
    expect(projectDateColumns(row, updates)).toEqual(expected);
  });

  it('hands back a write without dates as it is', () => {
    const updates = { notes: [] };
    expect(projectDateColumns({ issueDate: DAY }, updates)).toBe(updates);
  });
});
