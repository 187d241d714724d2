import { describe, expect, it } from 'vitest';
import type { DocumentCatalogueEntry } from './document-catalogue-types.ts';
import {
  requestedScalarFields,
  resolveDocumentSchemaCandidates,
  schemaPromptBlock,
} from './narrowed-model-request.ts';
import { resolveSchemaCandidates } from './schema-candidate-resolver.ts';

function entry(key: string, members: Partial<DocumentCatalogueEntry> = {}): DocumentCatalogueEntry {
  return {
    key,
    label: 'Permit',
    docType: 'Identity',
    profileId: 'identity_document',
    regions: ['FR'],
    ...members,
  };
}

describe('which of the documents that share a name', () => {
  const indian = entry('a', { regions: ['IN'], identifiers: { primary: ['pan_number'] } });
  const american = entry('b', { regions: ['US'], synonyms: [{ text: 'Form I-551' }, { text: 'Permit' }] });

  it.each([
    ['a country and an identifier', 'issued in INDIA', { primaryIdentifierLabel: 'PAN' }, 'a', 0.98, 7],
    ['a synonym', 'form i 551', {}, 'b', 0.83, 2],
    ['United States', 'UNITED  STATES OF AMERICA', {}, 'b', 0.92, 3],
    ['no phrase of letters', 'U.S.A.', {}, undefined, 0, 0],
    ['an identifier by its key', '', { identifiers: [{ key: 'pan_number' }] }, 'a', 0.98, 4],
  ])('%s', (_, text, extraction, selectedKey, confidence, margin) => {
    const resolution = resolveSchemaCandidates([american, indian], { text, extraction });
    expect(resolution).toMatchObject({ selectedKey, confidence, margin, ambiguous: !selectedKey });
  });

  it('never selects one of several on the configured region alone', () => {
    const resolution = resolveSchemaCandidates([american, indian], {
      configuredRegion: 'us',
      extraction: { docType: 'identity', documentProfile: { id: 'identity_document' } },
    });
    expect(resolution).toMatchObject({
      configuredRegion: 'US',
      selectedKey: undefined,
      ambiguous: true,
      margin: 0.35,
    });
    expect(resolution.ranked.map(({ score }) => score)).toEqual([0.85, 0.5]);
  });

  it('selects a single candidate, and nothing from none', () => {
    expect(resolveSchemaCandidates([indian], { configuredRegion: 'IN' })).toMatchObject({
      selectedKey: 'a',
      confidence: 0.66,
      inferredDocumentRegions: ['IN'],
    });
    expect(resolveSchemaCandidates([])).toMatchObject({
      confidence: 0,
      margin: 0,
      ambiguous: false,
      ranked: [],
    });
  });
});

describe('what the model is asked', () => {
  const card = entry('card', {
    label: 'PAN Card',
    identifiers: { primary: ['pan_number'] },
    fields: { required: ['ownerName', 'dateOfBirth', 'primaryIdentifier'], optional: ['issueDate'] },
  });

  it('asks for what the document may carry, the identifier first', () => {
    expect(requestedScalarFields([card])).toEqual([
      'primaryIdentifierLabel',
      'primaryIdentifierValue',
      'ownerName',
      'issueDate',
      'dateOfBirth',
    ]);
  });

  it('keeps a field that one of several documents carries', () => {
    const other = entry('other', { fields: { notApplicable: ['ownerName', 'eventDate'] } });
    expect(requestedScalarFields([card, other], ['ownerName', 'eventDate'])).toContain('ownerName');
    expect(requestedScalarFields([card, other], ['ownerName', 'eventDate'])).not.toContain('eventDate');
    expect(requestedScalarFields([other])).toBeUndefined();
    expect(schemaPromptBlock([other])).toBeUndefined();
  });

  it('lets a provisional entry guide, but not narrow', () => {
    const provisional = { ...card, validationStatus: 'provisional' as const };
    expect(requestedScalarFields([provisional])).toBeUndefined();
    expect(schemaPromptBlock([provisional])).toBe(
      [
        'Known document type: PAN Card.',
        'This document normally carries: Document Owner, Date of Birth.',
        'It may also carry: Issue Date.',
        'Its primary identifier is usually one of: pan_number.',
        'Extract only what the document actually shows. This list says what to look for, never what to assume.',
      ].join('\n'),
    );
  });

  it('counts the documents of one name and names at most four identifiers', () => {
    const others = [
      entry('x', { identifiers: { primary: ['ssn', 'vin'] } }),
      entry('y', { identifiers: { primary: ['iban', 'ein', 'apn'] } }),
    ];
    const block = schemaPromptBlock([card, ...others]);
    expect(block).toContain(
      'PAN Card (one of 3 documents with this name).\nIt may also carry: Document Owner,',
    );
    expect(block).toContain('one of: pan_number, ssn, vin, iban.');
  });

  it('resolves a label through the catalogue', () => {
    expect(resolveDocumentSchemaCandidates('  ')).toEqual({ candidates: [], decision: undefined });
    const { candidates, decision } = resolveDocumentSchemaCandidates('Passport', 'US', {
      rawText: 'Republic of India, Ministry of External Affairs',
    });
    expect(candidates.map((candidate) => candidate.key)).toEqual([decision?.selectedKey]);
    expect(candidates[0]?.regions).toEqual(['IN']);
  });
});
