import { describe, expect, it } from 'vitest';
import type { OwnerCandidate, PartyItem } from '../records/field-candidate.ts';
import { independentAgreementBonus, type OwnerContext, resolveOwner } from './owner-resolution.ts';
import { normalizePartyDecision } from './party-decision.ts';

const ANYWHERE: OwnerContext = { docType: 'Other', profileId: 'generic_document' };

describe('resolveOwner', () => {
  it.each<[string, Partial<OwnerCandidate>, string]>([
    ['Ravi Rao', { role: 'spouse', confidence: 1 }, 'owner_candidate_is_secondary_party_role'],
    ['ACME, Ltd', {}, 'owner_matches_provider'],
    ['Dr Jane Doe', {}, 'owner_matches_author'],
    ['Ravi Rao', { evidence: 'Anita Rao S/O Ravi Rao' }, 'owner_is_relationship_named_person'],
    ['Under the Marriage Act', {}, 'owner_candidate_is_document_boilerplate'],
    ['Customer Number', {}, 'owner_value_is_metadata_label'],
    ['insured person', {}, 'owner_value_is_label_or_stopword'],
    ['Member wise split', {}, 'owner_value_is_sentence_fragment'],
    ['I hereby', {}, ''],
    ['We have read the terms', {}, 'owner_value_is_declarative_sentence'],
    ['Ravi Rao 42', {}, 'person_shape_invalid'],
    ['Sunrise Housing Society 42', {}, ''],
    ['山田太郎', {}, ''],
    ['Imran Ahmed Khan Qureshi and Sana Bano Begum Qureshi', {}, ''],
  ])('judges %s', (value, more, rejectedReason) => {
    const context = { ...ANYWHERE, providerName: 'Acme Ltd.', authorName: 'Dr. Jane Doe' };
    const { selected, rejected } = resolveOwner([owner(value, more)], context);
    expect([selected?.value, rejected[0]?.rejectedReason]).toEqual(
      rejectedReason ? [undefined, rejectedReason] : [value, undefined],
    );
  });

  it.each<[string, Partial<OwnerContext>, string, string]>([
    ['lease', { documentSubtype: 'Lease Agreement' }, 'landlord', 'tenant'],
    ['sale', { documentSubtype: 'Sale Deed' }, 'seller', 'buyer'],
  ])('gives a %s to whom it serves', (_, document, first, second) => {
    const items = [owner('Ann Lee', { role: first }), owner('Bob Ray', { role: second })];
    const context = { docType: 'Property', profileId: 'property_record', ...document };
    expect(resolveOwner(items, context)).toMatchObject({ status: 'accepted', selected: { role: second } });
  });

  it('asks a person when two people are as likely, and not for one of two joint owners', () => {
    const [ann, bob, both] = ['Ann Lee', 'Bob Ray', 'Ann Lee and Bob Ray'].map((name) => owner(name)) as [
      OwnerCandidate,
      OwnerCandidate,
      OwnerCandidate,
    ];
    expect(resolveOwner([ann, bob], ANYWHERE)).toMatchObject({
      status: 'needs_review',
      reason: 'ambiguous_owner_candidates',
      alternates: [{ value: 'Bob Ray' }],
    });
    expect(resolveOwner([both, { ...ann, value: 'Ms Ann Lee' }, bob], ANYWHERE)).toMatchObject({
      status: 'accepted',
      selected: { value: 'Ann Lee and Bob Ray' },
    });
  });

  it('knows one person with and without an honorific', () => {
    const { selected, alternates } = resolveOwner([owner('Smt. Anita Rao'), owner('ANITA RAO')], ANYWHERE);
    expect([selected?.value, alternates]).toEqual(['Smt. Anita Rao', []]);
  });
});

it.each([
  [{ derivationFamilies: ['text', 'layout', 'model'] }, 0.15],
  [{ derivationFamilies: ['text', 'layout'] }, 0.1],
  [{ derivationFamilies: ['text'], source: 'candidate_consensus' }, 0.1],
  [{}, 0],
])('%j is worth %d', (agreement, bonus) => {
  expect(independentAgreementBonus({ source: 'heuristic', ...agreement })).toBe(bonus);
});

describe('normalizePartyDecision', () => {
  it('shows a party without her relatives', () => {
    const decision = normalizePartyDecision({
      primaryDisplay: 'Anita Rao and Ravi Rao',
      items: [party('', 'patient'), party('Anita Rao', 'patient'), party('Ravi Rao', 'spouse')],
    });
    expect(decision).toMatchObject({
      status: 'accepted',
      primaryDisplay: 'Anita Rao',
      label: 'People / Parties',
      reason: 'multiple_parties_detected',
      candidateCount: 2,
      items: [{ id: 'party_2' }, { id: 'party_3' }],
      secondaryItems: [{ value: 'Ravi Rao' }],
    });
  });

  it('keeps the display of a couple, and finds nobody in nothing', () => {
    const items = [party('Ann Lee', 'spouse'), party('Bob Ray', 'spouse')];
    expect(normalizePartyDecision({ primaryDisplay: 'Ann & Bob', items }).primaryDisplay).toBe('Ann & Bob');
    expect(normalizePartyDecision(null)).toMatchObject({
      status: 'missing',
      primaryDisplay: null,
      label: 'Person / Party',
      reason: 'parties_not_detected',
      confidence: 0,
    });
  });
});

function owner(value: string, more: Partial<OwnerCandidate> = {}): OwnerCandidate {
  return {
    value,
    role: 'holder',
    confidence: 0.8,
    source: 'owner_inline_label',
    evidence: `Name: ${value}`,
    ...more,
  };
}

function party(name: string, role: string): PartyItem {
  return { id: '', label: '', role, name, value: name, confidence: 0.8, source: 'party_signal' };
}
