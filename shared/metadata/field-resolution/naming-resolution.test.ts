import { describe, expect, it } from 'vitest';
import type { SubtypeCandidate, TitleCandidate } from '../records/field-candidate.ts';
import { resolveDocumentSubtype } from './subtype-resolution.ts';
import { resolveDocumentTitle } from './title-resolution.ts';

describe('resolveDocumentTitle', () => {
  it.each<[string, readonly Partial<TitleCandidate>[], string, object]>([
    [
      'nothing',
      [{ value: 'Page 1' }],
      '',
      { status: 'missing', reviewRequired: true, reason: 'no_valid_title_candidate' },
    ],
    [
      'the whole name of the subtype once',
      [{ value: 'LEASE' }, { value: 'Lease Agreement' }],
      'Lease Agreement',
      { selected: { value: 'Lease Agreement', evidence: 'LEASE' }, alternates: [] },
    ],
    [
      'a heading that says more',
      [
        { value: 'Passport', confidence: 0.9 },
        { value: 'Passport Application Form of Ireland', confidence: 0.85 },
      ],
      'Passport',
      { selected: { value: 'Passport Application Form of Ireland' } },
    ],
    [
      'the title before another heading',
      [
        { value: 'Passport', confidence: 0.9 },
        { value: 'Summary of the fees you paid', confidence: 0.85 },
      ],
      'Passport',
      { selected: { value: 'Passport' } },
    ],
    [
      'the file name for want of better',
      [{ value: 'scan 12', source: 'filename_fallback', confidence: 0.38 }],
      '',
      { status: 'estimated', reason: 'filename_fallback', reviewRequired: false },
    ],
    [
      'no file name of two letters',
      [{ value: 'ab', source: 'filename_fallback' }],
      '',
      { rejected: [{ rejectedReason: 'title_length_invalid' }] },
    ],
  ])('finds %s', (_, proposals, documentSubtype, expected) => {
    const titles = proposals.map((title) => ({
      value: '',
      source: 'visible_text',
      confidence: 0.8,
      ...title,
    }));
    expect(resolveDocumentTitle(titles, { documentSubtype })).toMatchObject(expected);
  });
});

describe('resolveDocumentSubtype', () => {
  it.each([
    [['N/A', 'NA', 'General Document'], undefined, 3],
    [['Bank Statement', 'Bank statement', 'Passbook'], 'Bank Statement', 0],
    [['x'.repeat(101), '住民票'], '住民票', 1],
  ])('of %j takes %j', (values, selected, refused) => {
    const candidates = values.map(
      (value): SubtypeCandidate => ({ value, source: 'subtype_signal', confidence: 0.7 }),
    );
    const resolution = resolveDocumentSubtype(candidates);
    expect([resolution.selected?.value, resolution.rejected.length]).toEqual([selected, refused]);
    expect(resolution.reviewRequired).toBe(false);
  });
});

it.each([
  [{ status: 'accepted' as const }, false],
  [{ status: 'needs_review' as const }, true],
  [{ source: 'profile_signal' }, true],
])('a kind of document read with %j', (more, reviewRequired) => {
  const candidate = { value: 'Passport', source: 'subtype_signal', confidence: 0.8, ...more };
  expect(resolveDocumentSubtype([candidate]).reviewRequired).toBe(reviewRequired);
});
