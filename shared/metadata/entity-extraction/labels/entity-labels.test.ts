/*
 * Pins down how labels in plain words are read and which labels each document family is asked for.
 * The first part checks the taxonomy alone; the second checks the policy, using bank statements to
 * show how certainty about the family changes the list.
 */
import { describe, expect, test } from 'vitest';
import { DOCUMENT_PROFILE_IDS } from '../../document-profile/document-profile-types.ts';
import {
  DEFAULT_ROLE_LABELS,
  describeProfileScope,
  knownProfileIds,
  MAX_LABELS_PER_PASS,
  roleLabelsForProfile,
} from './entity-label-policy.ts';
import { ALL_MAPPINGS, mapLabel } from './label-taxonomy.ts';

// Labels outside the taxonomy are judged by their last whole word, which is why "company name"
// becomes a person and "update" is not a date.
test.each([
  ['  Parent   or Guardian ', { type: 'person', role: 'parent_or_guardian' }],
  ['Renewal Date', { type: 'date', role: null }],
  ['company name', { type: 'person', role: null }],
  ['identity number', { type: 'identifier', role: 'other' }],
  ['amount', { type: 'money', role: null }],
  ['number', { type: 'identifier', role: null }],
  ['update', null],
  ['surname', null],
  ['visa type', null],
  [' ', null],
])('the label %j means %j', (label, mapping) => {
  expect(mapLabel(label)).toEqual(mapping);
});

test('every role of the taxonomy is one that its type can play', () => {
  // A role that its type may not play comes back as null, so comparing it with the table lists
  // each faulty entry by name.
  expect([...ALL_MAPPINGS].filter(([label, mapping]) => mapLabel(label)?.role !== mapping.role)).toEqual([]);
});

describe('the labels of a family', () => {
  test('exist for every profile, within what one pass may ask', () => {
    expect([...knownProfileIds()].sort()).toEqual([...DOCUMENT_PROFILE_IDS].sort());
    for (const id of knownProfileIds())
      expect(roleLabelsForProfile(id).length).toBeLessThanOrEqual(MAX_LABELS_PER_PASS);
  });

  test('are pruned only when the family is certain', () => {
    // Confidence sits exactly on the bound, which is enough to prune. Ten default labels less
    // three dropped plus four added make eleven, below the cap of fourteen.
    expect(describeProfileScope(' Bank_Statement ', { profileConfidence: 0.6 })).toEqual({
      profileId: 'bank_statement',
      mapped: true,
      tier: 'scoped',
      labels: [
        'document holder',
        'issuing authority',
        'issue date',
        'expiry date',
        'reference number',
        'address',
        'amount',
        'account number',
        'statement period',
        'bank name',
        'balance',
      ],
      added: ['account number', 'statement period', 'bank name', 'balance'],
      dropped: ['parent or guardian', 'spouse', 'date of birth'],
      capped: false,
    });
    // No certainty, one just under the bound, and a high but ambiguous one all keep every default
    // label. Ten plus four reach fourteen, so the list counts as capped although nothing was cut.
    for (const certainty of [
      {},
      { profileConfidence: 0.59 },
      { profileConfidence: 0.9, profileAmbiguous: true },
    ])
      expect(describeProfileScope('bank_statement', certainty)).toMatchObject({
        tier: 'additive',
        dropped: [],
        capped: true,
      });
  });

  test('hold a shared label once, and are the default ones for an unknown family', () => {
    const investment = describeProfileScope('investment_record');
    // Both the default labels and the family's own contain "amount"; it must be asked for once yet
    // still be reported as added.
    expect(investment.labels.filter((label) => label === 'amount')).toHaveLength(1);
    expect(investment.added).toContain('amount');
    expect(describeProfileScope('toString')).toMatchObject({ tier: 'default', labels: DEFAULT_ROLE_LABELS });
  });
});
