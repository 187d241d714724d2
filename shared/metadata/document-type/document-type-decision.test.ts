import { describe, expect, it } from 'vitest';
import {
  type AdjudicatedDocType,
  type DocTypeCandidate,
  decideDocumentType,
} from './document-type-decision.ts';
import type { DocType } from './document-types.ts';

const TAX = found('Tax', 2, 'tax_form', ['form 16']);
const PROPERTY = found('Property', 20, 'property_context', ['sale deed', 'stamp duty']);

describe('decideDocumentType', () => {
  it('says nothing about a document that no rule knows, whatever an adjudicator says', () => {
    expect(decideDocumentType([], { adjudicatedAnswer: 'Tax' })).toEqual({
      version: 'v1',
      type: 'Other',
      profileId: null,
      confidence: 0.3,
      source: 'no_evidence',
      reason: 'no_branch_matched',
      evidence: null,
      contains: [],
      alternatives: [],
      contested: false,
      candidateCount: 0,
    });
  });

  it('takes the only type that has evidence, and gathers the evidence once', () => {
    const card = found('Identity', 3, 'identity_credential', ['passport', 'visa']);
    const decision = decideDocumentType(
      [
        card,
        { ...card, page: 2 },
        found('Identity', 9, 'catalogue_heading', ['passport'], 'identity_document'),
      ],
      { adjudicatedAnswer: 'Tax' },
    );
    expect(decision).toMatchObject({
      type: 'Identity',
      profileId: 'identity_document',
      confidence: 0.9,
      source: 'single_signal',
      evidence: { signals: ['identity_credential', 'catalogue_heading'], matchedTerms: ['passport', 'visa'] },
      contested: false,
      candidateCount: 1,
    });
  });

  it.each<[AdjudicatedDocType | null, DocType, number, string]>([
    [null, 'Tax', 0.55, 'contested_no_adjudicator'],
    ['Banking', 'Tax', 0.55, 'adjudicated_type_not_in_evidence'],
    [{ confidence: 0.9 }, 'Tax', 0.55, 'adjudicated_type_not_in_evidence'],
    ['Property', 'Property', 0.85, 'adjudicated_among_evidenced_types'],
    [{ type: 'Property', confidence: 1 }, 'Property', 0.85, 'adjudicated_among_evidenced_types'],
    [{ type: 'Property', confidence: 0.4 }, 'Property', 0.4, 'adjudicated_among_evidenced_types'],
    [{ type: 'Property', confidence: 'high' }, 'Property', 0.85, 'adjudicated_among_evidenced_types'],
  ])('settles a contest by the answer %j', (adjudicatedAnswer, type, confidence, reason) => {
    const decision = decideDocumentType([PROPERTY, TAX], { adjudicatedAnswer });
    expect(decision).toMatchObject({ type, confidence, reason, contested: true, candidateCount: 2 });
    expect(decision.alternatives.map((alternative) => alternative.type)).toEqual([
      type === 'Tax' ? 'Property' : 'Tax',
    ]);
  });

  it('names the papers of other types that a packet holds on pages of their own', () => {
    const identity = found('Identity', 30, 'identity_credential');
    const { type, contains } = decideDocumentType([
      { ...found('Tax', 31, 'tax_form'), page: 4 },
      PROPERTY,
      identity,
      { ...identity, page: 3 },
      { ...identity, page: 2 },
    ]);
    expect([type, contains]).toEqual([
      'Property',
      [
        { type: 'Identity', pages: [2, 3] },
        { type: 'Tax', pages: [4] },
      ],
    ]);
  });
});

function found(
  type: DocType,
  index: number,
  signal: string,
  matchedTerms: readonly string[] = [],
  profileId: string | null = null,
): DocTypeCandidate {
  return { type, profileId, signal, index, matchedTerms };
}
