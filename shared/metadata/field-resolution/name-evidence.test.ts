import { expect, it } from 'vitest';
import { applyMetadataFieldResolution } from '../field-resolution.ts';

const PRESCRIPTION = `Larkfield Family Practice
14 Mill Road, Exeter EX4 2AB
Tel 01392 555 010

PRESCRIPTION
Patient Name: Anita Rao     Date: 12/03/2025
3 Hill Lane, Exeter EX1 1AA

Amoxicillin 500 mg, one capsule three times a day
Signature: Dr. Helen Marsh`;

const LETTER = `Anita Rao
3 Hill Lane
Exeter EX1 1AA

Larkfield Energy Ltd
Customer Relations
PO Box 44
Leeds LS1 4AP

Dear Sir or Madam,
My bill of February is wrong.
Yours faithfully,
Anita Rao`;

const proposed = { confidence: 0.9, score: 9, status: 'accepted', source: 'local_ai' } as const;

function resolve(text: string, docType: 'Medical' | 'Other', issuer: string, owner: string) {
  const ownerItem = { ...proposed, value: owner, role: 'local_ai', evidence: owner };
  return applyMetadataFieldResolution(
    {
      docType,
      providerCandidates: [{ ...proposed, value: issuer, evidence: issuer }],
      ownerDecision: { items: [ownerItem] } as never,
    },
    { text },
  );
}

it('gives a prescription back to the patient when a model took the doctor for its owner', () => {
  const { ownerName, providerName } = resolve(
    PRESCRIPTION,
    'Medical',
    'Larkfield Family Practice',
    'Helen Marsh',
  );
  expect([ownerName, providerName]).toEqual(['Anita Rao', 'Larkfield Family Practice']);
});

it('asks who wrote a letter when whom it is for was taken for its sender', () => {
  const { metadataResolution } = resolve(LETTER, 'Other', 'Larkfield Energy Ltd', 'Anita Rao');
  expect(metadataResolution.provider.reviewRequired).toBe(true);
});
