import { describe, expect, it } from 'vitest';
import type { ProviderCandidate, SubtypeCandidate, TitleCandidate } from '../records/field-candidate.ts';
import { resolveProvider } from './provider-resolution.ts';
import { providerCandidatesRepresentSameEntity } from './provider-sameness.ts';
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

describe('resolveProvider', () => {
  it.each<[string, readonly Partial<ProviderCandidate>[], object]>([
    [
      'an office before its ministry',
      [
        { value: 'Ministry of Transport', providerRole: 'parent_authority', authorityLevel: 'government' },
        { value: 'Licensing Office Pune', providerRole: 'issuing_office', authorityLevel: 'office' },
      ],
      { status: 'accepted', selected: { value: 'Licensing Office Pune' } },
    ],
    [
      'the full name',
      [
        { value: 'FNB', confidence: 0.9 },
        { value: 'First National Bank', confidence: 0.6 },
      ],
      { status: 'accepted', selected: { value: 'First National Bank' }, reason: 'provider_alias_selected' },
    ],
    [
      'the only name',
      [{ value: 'COMBINED CUST OMER ST AT EMENT' }, { value: 'Sdn Bhd' }, { value: 'Acme Ltd' }],
      { status: 'accepted', selected: { value: 'Acme Ltd' }, alternates: [] },
    ],
    ['a person to ask about a single word', [{ value: 'Notes' }], { status: 'needs_review' }],
    [
      'a person to ask',
      [{ value: 'Acme Ltd' }, { value: 'Zenith GmbH', confidence: 0.75 }],
      { status: 'needs_review', reason: 'ambiguous_provider_candidates' },
    ],
    [
      'nobody',
      [
        { value: 'PDF text layer' },
        { value: 'ANITA RAO' },
        { value: 'Policy Number' },
        { value: 'Wellness Corner' },
        { value: 'AB' },
      ],
      {
        status: 'missing',
        rejected: [
          { rejectedReason: 'reader_diagnostic_provider' },
          { rejectedReason: 'provider_matches_owner' },
          { rejectedReason: 'provider_value_is_metadata_label' },
          { rejectedReason: 'provider_value_is_product' },
          { rejectedReason: 'provider_length_invalid' },
        ],
      },
    ],
  ])('finds %s', (_, proposals, expected) => {
    const providers = proposals.map((item) => ({
      value: '',
      source: 'issuer_signal',
      confidence: 0.8,
      ...item,
    }));
    expect(resolveProvider(providers, { ownerName: 'Anita Rao' })).toMatchObject(expected);
  });

  it('takes a passport for its state\'s, not for a word behind "Authority"', () => {
    const kingdom = {
      value: 'Kingdom of Norway',
      providerRole: 'sovereign_authority',
      confidence: 0.9,
      score: 9,
    };
    const office = { value: 'HMPO', confidence: 0.82, score: 8 };
    const issuerOf = (id: string) =>
      resolveProvider([office, kingdom] as ProviderCandidate[], { documentProfile: { id } });
    expect(issuerOf('identity_document')).toMatchObject({ status: 'accepted', selected: kingdom });
    expect(issuerOf('medical_record')).toMatchObject({ status: 'needs_review', selected: office });
  });

  it.each([
    ['F.N.B.', 'First National Bank', true],
    ['USPS', 'US Postal Service', true],
    ['Harbour', 'Harbour Coffee Ltd', true],
    ['Delta', 'Delta Airlines', false],
    ['Bank', 'Bank', true],
    ['みずほ', 'みずほ銀行', false],
  ])('%s and %s: one organisation is %s', (left, right, expected) => {
    expect(providerCandidatesRepresentSameEntity({ value: left }, { value: right })).toBe(expected);
  });
});
