/*
 * Checks how the place that a document is about is chosen, from facts to the final decision. The
 * cases cover the choice itself, the profile of the document, the doubts that call for a person,
 * and the reasons for which a value is refused. Facts are passed in as entityFacts or as facts,
 * and both lead through the same path.
 */
import { describe, expect, it } from 'vitest';
import { resolvePrimaryLocation } from './primary-location.ts';
import type { EntityFact } from './records/extraction-result.ts';

const PLOT: EntityFact = {
  factKey: 'property_location',
  label: 'Property Address',
  value: 'Plot 14, Sector 9',
};
/**
 * The property_record profile is the one that raises a doubt when the selected place has no
 * property role; a bill has no such demand.
 */
const DEED = { documentProfile: { id: 'property_record' } };
const BILL = { documentProfile: { id: 'invoice_receipt' } };

describe('resolvePrimaryLocation', () => {
  it('finds nothing without doubt', () => {
    expect(resolvePrimaryLocation({ facts: null })).toMatchObject({
      status: 'missing',
      selected: null,
      reason: 'no_location_candidates',
      reviewRequired: false,
    });
  });

  it('takes the property that a deed is about, and says why', () => {
    // The seller's home is a valid place too, so it must end up among the alternates and not be
    // refused.
    const seller = { factKey: 'address', value: '7 Park Road', evidence: 'Seller residing at 7 Park Road' };
    const decision = resolvePrimaryLocation({
      ...DEED,
      entityFacts: [seller, PLOT, { ...PLOT, value: 'PLOT 14 SECTOR 9' }],
    });
    expect(decision).toMatchObject({
      status: 'accepted',
      reason: 'property_location_selected',
      confidence: 0.99,
      selected: {
        value: 'Plot 14, Sector 9',
        category: 'property',
        score: 2.07,
        selectionReasons: [
          'explicit_property_location_role',
          'property_fact_category',
          'property_label_or_evidence',
          'address_components_present',
          'property_profile_prefers_property_location',
        ],
      },
      alternates: [{ value: '7 Park Road' }],
    });
    // The plot in capitals and without its comma counts as the same place in the same role, so it
    // is no second alternate.
    expect(decision.alternates).toHaveLength(1);
  });

  it('takes no passport for a paper about the town where its holder was born', () => {
    const born: EntityFact = { factKey: 'event_place', label: 'Event Place', value: 'London' };
    // The same fact is judged under two profiles: an event place is filtered out for an identity
    // document, which leaves no candidate.
    const of = (id: string) =>
      resolvePrimaryLocation({ documentProfile: { id }, entityFacts: [born] }).status;
    expect([of('identity_document'), of('civil_registration_document')]).toEqual(['missing', 'needs_review']);
  });

  // A row gives the document, the changes to a plain address fact, and the expected status and
  // reason. The first row has no specific doubt, so it keeps the ordinary reason although weak
  // figures send it to review.
  it.each<[string, object, Partial<EntityFact>, string, string]>([
    ['a shop, seen dimly', BILL, { confidence: undefined }, 'needs_review', 'best_location_candidate'],
    ['a shop', BILL, { confidence: 0.75 }, 'accepted', 'best_location_candidate'],
    ['no property on a deed', DEED, { confidence: 1 }, 'needs_review', 'property_location_not_explicit'],
    [
      'a place nobody saw',
      BILL,
      { confidence: 1, reason: 'missing_text_evidence' },
      'needs_review',
      'location_missing_text_evidence',
    ],
  ])('judges %s', (_, document, fact, status, reason) => {
    const address = { factKey: 'address', value: '12 Harbour Road', ...fact };
    expect(resolvePrimaryLocation({ ...document, entityFacts: [address] })).toMatchObject({ status, reason });
  });

  it('leaves two places that are as likely to a person', () => {
    // The two facts differ in nothing but their value, so their scores lie within the margin that
    // makes a choice doubtful. A place is still selected, for a person to confirm.
    const facts = ['12 Harbour Road', '9 Hill Street'].map((value) => ({
      factKey: 'address',
      value,
      confidence: 1,
    }));
    expect(resolvePrimaryLocation({ ...BILL, facts })).toMatchObject({
      status: 'needs_review',
      selected: { value: '12 Harbour Road' },
      reason: 'ambiguous_location_candidates',
    });
  });

  // The refusals are tried in order, so a value has to pass the earlier ones to reach its own.
  // "Pune" has 4 characters where 5 are needed; the long value has 13 + 248 = 261 where 260 are
  // allowed.
  it.each([
    ['Address', 'address', 'location_is_label_only'],
    ['Pune', 'address', 'location_value_too_short'],
    [`12 Park Road ${'x'.repeat(248)}`, 'address', 'location_value_too_long'],
    ['Opposite the old temple', 'address', 'location_lacks_place_evidence'],
    ['Anita Rao, M.D', 'issuing_place', 'location_value_looks_like_person_name'],
    ['See attached list of sites', 'address', 'location_value_is_not_a_place'],
  ])('refuses %.30s as %s', (value, factKey, rejectionReason) => {
    expect(resolvePrimaryLocation({ entityFacts: [{ factKey, value }] })).toMatchObject({
      status: 'missing',
      rejected: [{ rejectionReason }],
    });
  });

  it('asks for less where a place of issue is named', () => {
    // The same words are refused above as an address. An issuing place is not among the roles that
    // need evidence of a place.
    const fact = { factKey: 'issuing_place', value: 'Opposite the old temple' };
    expect(resolvePrimaryLocation({ entityFacts: [fact] }).selected?.value).toBe(fact.value);
  });
});
