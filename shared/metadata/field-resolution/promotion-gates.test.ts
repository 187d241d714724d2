/*
 * Fixes which values may be promoted to a final field and what is recorded about those that are
 * held back. The cases go from the reason for a single item, through a selected value with its
 * alternates, to a whole party decision. Two tables at the end cover the labels and the joined
 * names of parties. The gate tests build on small fixtures that pass unless a case changes
 * something.
 */
import { describe, expect, it } from 'vitest';
import type { PartyItem } from '../records/field-candidate.ts';
import type { PartyDecision } from '../records/field-decision.ts';
import type { FieldResolution } from '../records/field-resolution.ts';
import { formatPartyDisplay } from './party-display.ts';
import { labelForPartyRole } from './party-roles.ts';
import {
  applyPartyPromotionGate,
  applySelectedPromotionGate,
  type PromotableItem,
  promotionRejectionReason,
} from './promotion-gates.ts';

/**
 * Passes as it stands: its confidence is above the floor of 0.72 and it has evidence. Most rows
 * change one thing about it, so the expected reason can be traced to that change.
 */
const SEEN: PromotableItem = { source: 'heuristic', confidence: 0.8, evidence: 'Name: Anita Rao' };

describe('promotionRejectionReason', () => {
  // Each row holds a title, the item, the decision around it and the expected reason, where an
  // empty text means that the item may be promoted. Some rows fix an order: a required review is
  // reported before an ambiguity, and a decision's confidence of 0.5 outweighs the item's 0.8. The
  // source 'untrusted' makes sure that merely containing the word "trusted" does not help.
  it.each<[string, PromotableItem, object, string]>([
    ['a seen value', SEEN, {}, ''],
    ['a value at the floor', { ...SEEN, confidence: 0.72 }, {}, ''],
    ['a confirmed value', { source: 'trusted_metadata_v1' }, { reviewRequired: true }, ''],
    ['a reviewed fallback', { source: 'manual_review fallback_key_value' }, {}, ''],
    [
      'an untrusted source',
      { ...SEEN, source: 'untrusted', confidence: 0 },
      {},
      'confidence_below_canonical_threshold',
    ],
    [
      'a bare fallback',
      { ...SEEN, source: 'fallback_key_value' },
      {},
      'unsafe_fallback_source_not_promotable',
    ],
    ['a checked fallback', { ...SEEN, source: 'fallback_key_value_only' }, {}, ''],
    [
      'a doubt before an ambiguity',
      SEEN,
      { reviewRequired: true, reason: 'ambiguous_x' },
      'candidate_requires_review',
    ],
    ['an ambiguity', SEEN, { reason: 'ambiguous_owner_candidates' }, 'ambiguous_candidate_not_promoted'],
    ['the decision before the item', SEEN, { confidence: 0.5 }, 'confidence_below_canonical_threshold'],
    ['an unseen value', { ...SEEN, evidence: ' ' }, {}, 'missing_text_evidence'],
  ])('%s', (_, item, decision, reason) => {
    // The row with exactly 0.72 passes, so the floor itself is still enough.
    expect(promotionRejectionReason(item, decision, { minConfidence: 0.72 })).toBe(reason);
  });

  it('relies on no rule for a document that nobody knows', () => {
    // The same item passes in the first row of the table; only the context makes the difference.
    expect(promotionRejectionReason(SEEN, {}, { genericUnknownContext: true })).toBe(
      'generic_unknown_document_requires_review',
    );
  });
});

it('withholds a refused choice, which then leads the alternates', () => {
  const selected = { value: 'Acme', source: 'letterhead', confidence: 0.6, evidence: 'Acme' };
  const decision: FieldResolution = {
    status: 'accepted',
    selected,
    alternates: [{ ...selected, value: 'Apex' }],
    rejected: [],
    reason: 'schema_provider_selected',
    reviewRequired: false,
    confidence: 0.6,
  };
  const gated = applySelectedPromotionGate(decision, 'providerName', { minConfidence: 0.72 });
  const reason = 'confidence_below_canonical_threshold';
  // The refused value moves to the head of the alternates with its reason, ahead of 'Apex', so the
  // choice is withheld without being lost.
  expect(gated).toMatchObject({
    status: 'needs_review',
    selected: null,
    confidence: 0,
    reason,
    alternates: [{ value: 'Acme', status: 'needs_review', rejectedReason: reason }, { value: 'Apex' }],
    unsafePromotion: { field: 'providerName', rejectedValue: 'Acme', rejectedConfidence: 0.6, reason },
  });
  // With the floor lowered to the value's own 0.6 the gate must hand back the very same object,
  // not a copy.
  expect(applySelectedPromotionGate(decision, 'providerName', { minConfidence: 0.6 })).toBe(decision);
});

describe('applyPartyPromotionGate', () => {
  it('measures every party by the surest one', () => {
    // The landlord's 0.5 does not count against him, because the tenant beside him has 0.9.
    const decision = parties([party('tenant', 0.9), party('landlord', 0.5)]);
    expect(applyPartyPromotionGate(decision).decision).toBe(decision);
  });

  it('leaves out a party whose role nobody knows', () => {
    // The party left out is also the surest, so the confidence has to be worked out again from
    // those that remain: 0.9, not 0.95. The spouse counts among the two candidates but is not
    // displayed.
    const { decision, unsafePromotions } = applyPartyPromotionGate(
      parties([party('unknown', 0.95), party('tenant', 0.9), party('spouse', 0.8)]),
    );
    expect(decision).toMatchObject({
      status: 'accepted',
      primaryDisplay: 'The tenant',
      candidateCount: 2,
      confidence: 0.9,
      secondaryItems: [{ role: 'spouse' }],
      rejected: [{ role: 'unknown', rejectedReason: 'role_not_canonical' }],
    });
    expect(unsafePromotions).toMatchObject([{ field: 'partyDecision', rejectedValue: 'The unknown' }]);
  });

  it('leaves out a party that is no name', () => {
    const { decision } = applyPartyPromotionGate(
      parties([{ ...party('tenant', 0.9), value: '14/2' }, party('spouse', 0.8)]),
    );
    expect(decision.rejected).toMatchObject([{ role: 'tenant', rejectedReason: 'party_is_no_name' }]);
  });

  it('does not ask a person about a document without a party that can be shown', () => {
    const { decision } = applyPartyPromotionGate(parties([party('unknown', 0.95)]));
    // The status says 'needs_review' while reviewRequired stays false; callers have to keep the
    // two apart.
    expect(decision).toMatchObject({
      status: 'needs_review',
      reason: 'no_promotable_party_candidates',
      primaryDisplay: null,
      confidence: 0,
      reviewRequired: false,
    });
  });
});

// A connector or a generic caption gives way to the role's standard label, while a telling caption
// is kept. Tenant and spouse have no standard label, so the first keeps its own, with the spaces
// tidied, and the second ends as 'Party'.
it.each([
  ['parent_or_guardian', 'S/O', 'Parent / Guardian'],
  ['parent_or_guardian', "Father's Name", "Father's Name"],
  ['nominee', 'Owner / Subject', 'Nominee'],
  ['tenant', ' Second  Party ', 'Second Party'],
  ['spouse', null, 'Party'],
])('the label of a %s captioned %j', (role, label, expected) => {
  expect(labelForPartyRole(role, label)).toBe(expected);
});

// The last row has two people who share one word: neither name is part of the other, so both must
// stay. It also requires that the compared form keeps letters outside the Latin script, or the two
// would look alike.
it.each([
  [[], ''],
  [['Anita Rao', 'ANITA RAO', 'Anita'], 'Anita Rao'],
  [['Anita Rao', 'Ravi Rao', 'Ravi'], 'Anita Rao and Ravi Rao'],
  [['Ann', 'Bob', 'Cid'], 'Ann, Bob and Cid'],
  [['सीता राव', 'सुनीता राव'], 'सीता राव and सुनीता राव'],
])('%j are shown as %j', (names, expected) => {
  expect(formatPartyDisplay(names.map((value) => ({ value })))).toBe(expected);
});

/**
 * The evidence repeats the name, so no party fails for want of text evidence.
 */
function party(role: string, confidence: number): PartyItem {
  const name = `The ${role}`;
  return {
    id: role,
    label: role,
    role,
    name,
    value: name,
    confidence,
    source: 'party_signal',
    evidence: name,
  };
}

/**
 * Needs at least one item, since Math.max of nothing is -Infinity.
 */
function parties(items: readonly PartyItem[]): PartyDecision {
  return {
    status: 'accepted',
    primaryDisplay: null,
    source: 'party_signal',
    confidence: Math.max(...items.map(({ confidence }) => confidence)),
    reviewRequired: false,
    items,
  };
}
