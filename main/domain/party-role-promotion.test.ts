import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import { expect, test } from 'vitest';
import { promotePartyRolesToFields } from './party-role-promotion.ts';

const withParties = (items: readonly object[], fields: object = {}) =>
  ({ partyDecision: { items }, ...fields }) as unknown as Partial<MetadataExtractionResult>;

test('one person, read several times, fills the field as the surest reading spells the name', () => {
  const { fields, promotions } = promotePartyRolesToFields(
    withParties([
      { role: 'nominee', value: 'ASHA RAO', confidence: 0.6 },
      {
        role: ' Nominee ',
        value: '',
        name: 'Asha Rao',
        confidence: 0.8,
        evidenceRef: { quote: 'Nominee: Asha Rao' },
      },
      { role: 'nominee', value: 'Somebody Else', confidence: 0.49 },
      { role: 'owner', value: 'Ravi Rao', confidence: 1 },
    ]),
  );
  expect(fields).toEqual({ nomineeName: 'Asha Rao' });
  expect(promotions).toEqual([
    {
      field: 'nomineeName',
      status: 'promoted',
      value: 'Asha Rao',
      role: 'nominee',
      confidence: 0.8,
      source: 'party_role_promotion',
      evidence: 'Nominee: Asha Rao',
    },
  ]);
});

test('two different people fill nothing, and a filled or impossible field is left alone', () => {
  const parties = withParties(
    [
      { role: 'nominee', value: 'Asha Rao' },
      { role: 'nominee', value: 'Ravi Rao' },
      { role: 'spouse', value: 'Mira Rao' },
      { role: 'beneficiary', value: 'Dev Rao' },
    ],
    { spouseName: 'Meera Rao' },
  );
  expect(
    promotePartyRolesToFields(parties, { isFieldImpossible: (key) => key === 'beneficiaryName' }),
  ).toEqual({
    fields: {},
    promotions: [
      { field: 'nomineeName', status: 'skipped', reason: 'ambiguous_party_role', candidateCount: 2 },
    ],
  });
});
