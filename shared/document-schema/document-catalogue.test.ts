/*
 * Checks the catalogue data itself and then the lookups built on it. The first group walks the
 * real entries and files, so a bad entry in a region file fails here and not in the code that
 * reads it. The later groups query the same shared entries by name, region, field and heading, so
 * their expectations depend on what the region files contain.
 */
import { describe, expect, it } from 'vitest';
import { docTypesOfProfile } from '../metadata/document-profile/document-profile-types.ts';
import {
  findCatalogueHeadingDocument,
  normalizeDocumentSubtype,
} from '../metadata/document-type/document-subtype.ts';
import { IDENTIFIER_KEYS } from '../metadata/identifier-metadata/identifier-keys.ts';
import { metadataFieldRegistry } from '../metadata-field-registry.ts';
import { comparableAnyScript } from '../text/text-forms.ts';
import {
  CATALOGUE_FILES,
  DOCUMENTS,
  documentServesRegion,
  findDocumentByTerm,
  findDocumentsByTerm,
  getDocument,
  identifierPriority,
  isFieldNotApplicableForLabel,
  listDocuments,
  resolveFieldExpectation,
  resolveFieldExpectationForLabel,
} from './document-catalogue.ts';
import type { DocumentCatalogueEntry } from './document-catalogue-types.ts';

describe('the whole catalogue', () => {
  /** Everything that is wrong with an entry, in words. */
  function faultsOf(entry: DocumentCatalogueEntry): string[] {
    // An entry may leave out its identifiers and fields; the empty defaults let it pass those
    // checks.
    const { primary = [], secondary = [] } = entry.identifiers ?? {};
    const { required = [], optional = [], notApplicable = [] } = entry.fields ?? {};
    const identifiers = [...primary, ...secondary];
    // Joined across the three lists, so a field named in two of them counts as a duplicate.
    // fieldExpectationOf would otherwise let the first list win and hide the contradiction.
    const fields = [...required, ...optional, ...notApplicable];
    // Compared in the form that the index uses for its terms. A name that comes out empty there is
    // skipped by the index and could never be found.
    const names = [entry.label, ...(entry.synonyms ?? []).map(({ text }) => text)].map(comparableAnyScript);
    // Each check gives either false or a sentence, and the filter at the end keeps the sentences.
    return [
      !docTypesOfProfile(entry.profileId).includes(entry.docType) &&
        `${entry.profileId} is never ${entry.docType}`,
      normalizeDocumentSubtype(entry.label).value !== entry.label && `"${entry.label}" is no subtype`,
      !entry.regions.length && 'issued nowhere',
      ...entry.regions.map((region) => !/^(?:\*|EU|[A-Z]{2})$/.test(region) && `no region ${region}`),
      ...identifiers.map((key) => !IDENTIFIER_KEYS.includes(key) && `no identifier ${key}`),
      ...fields.map((key) => !metadataFieldRegistry.getField(key) && `no field ${key}`),
      new Set(identifiers).size !== identifiers.length && 'an identifier is listed twice',
      new Set(fields).size !== fields.length && 'a field is listed twice',
      names.some((name) => name.length < 2) && 'a name is empty',
    ].filter((fault) => fault !== false);
  }

  it('names only fields, types, profiles, subtypes and identifiers that exist', () => {
    const faults = DOCUMENTS.flatMap((entry) => faultsOf(entry).map((fault) => `${entry.key}: ${fault}`));
    expect(faults).toEqual([]);
  });

  it('has one entry for each key, and universal entries in their own file only', () => {
    // The index maps each key to one entry, so a repeated key would silently hide the earlier one.
    expect(new Set(DOCUMENTS.map(({ key }) => key)).size).toBe(DOCUMENTS.length);
    for (const [name, file] of Object.entries(CATALOGUE_FILES)) {
      const isUniversal = file.documents.map(({ regions }) => regions.includes('*'));
      // The set must be exactly {true} for all_region and {false} for the others. A mixed file
      // gives both values and an empty file gives none, so either fails.
      expect(new Set(isUniversal), name).toEqual(new Set([name === 'all_region']));
    }
  });
});

describe('looking documents up', () => {
  it('finds a name whole, the universal entry first', () => {
    const passports = findDocumentsByTerm('PASSPORT');
    expect(passports.length).toBeGreaterThan(1);
    expect(passports[0]?.regions).toEqual(['*']);
    expect(findDocumentByTerm(' passport ')).toBe(passports[0]);
    expect(findDocumentByTerm('passp')).toBeUndefined();
    // An empty term is never indexed, so it matches nothing instead of everything.
    expect(findDocumentsByTerm('')).toEqual([]);
  });

  it('narrows by region, but never to nothing', () => {
    const named = findDocumentsByTerm('PAN Card');
    expect(named.every((entry) => entry.regions.includes('IN'))).toBe(true);
    // No PAN Card entry serves Japan, so the answer falls back to the full list.
    expect(findDocumentsByTerm('PAN Card', { region: 'jp' })).toEqual(named);
    const licences = findDocumentsByTerm('Driver License', { region: 'in' });
    // A strictly shorter list also proves that the fallback was not taken.
    expect(licences.length).toBeLessThan(findDocumentsByTerm('Driver License').length);
    expect(licences.every((entry) => documentServesRegion(entry, 'IN'))).toBe(true);
    expect(listDocuments('IN').length).toBeLessThan(listDocuments().length);
  });

  // EU stands for its member states only, the case of the code doesn't matter, and `*` serves even
  // a missing region.
  it.each([
    [['EU'], 'fr', true],
    [['EU'], 'GR', true],
    [['EU'], 'GB', false],
    [['EU'], 'CH', false],
    [['*'], undefined, true],
    [['IN'], 'US', false],
  ])('%j serves %s: %s', (regions, region, expected) => {
    expect(documentServesRegion({ regions }, region)).toBe(expected);
  });

  it('rules a field out only where every document of the name does', () => {
    const pan = findDocumentByTerm('PAN Card');
    expect(identifierPriority(pan?.key)[0]).toBe('pan_number');
    expect(resolveFieldExpectation(pan?.key, 'expiryDate')).toBe('notApplicable');
    expect(isFieldNotApplicableForLabel('PAN Card', 'expiryDate')).toBe(true);
    // Documents called Passport don't all rule the field out, so the name alone decides nothing.
    expect(resolveFieldExpectationForLabel('Passport', 'expiryDate')).toBe('unknown');
    // Without candidates `every` would hold trivially; the length check keeps the answer at
    // unknown.
    expect(resolveFieldExpectationForLabel('No such paper', 'expiryDate')).toBe('unknown');
    expect(getDocument('no-such-key')).toBeUndefined();
  });
});

describe('a document’s own heading', () => {
  // The title must stand on a line of its own near the top: the eight filler lines push it to the
  // ninth, which is too late.
  it.each([
    ['Government of India\n\nSALE DEED\nThis deed …', 'property_record'],
    ['PASSPORT\nSurname', 'identity_document'],
    ['Passport:\nK1234567', undefined],
    ['please bring your sale deed along today', undefined],
    [`${'line\n'.repeat(8)}SALE DEED`, undefined],
    ['INVOICE\nNo 17', undefined],
    ['', undefined],
  ])('%j', (text, profileId) => {
    expect(findCatalogueHeadingDocument(text)?.profileId).toBe(profileId);
  });
});
