import { expect, test } from 'vitest';
import { SUBTYPE_LABELS } from '../../metadata/document-type/document-subtype-labels.ts';
import { comparableAnyScript } from '../../text/text-forms.ts';
import { DOCUMENTS, findDocumentsByTerm } from '../document-catalogue.ts';
import type { DocumentCatalogueEntry } from '../document-catalogue-types.ts';

/** The names under which an entry is found and by which it is told from its namesakes, without its label. */
function namesOf(entry: DocumentCatalogueEntry): string[] {
  const label = comparableAnyScript(entry.label);
  return (entry.synonyms ?? []).map(({ text }) => comparableAnyScript(text)).filter((name) => name !== label);
}

test('every subtype that classification names is described', () => {
  const undescribed = SUBTYPE_LABELS.filter((label) => findDocumentsByTerm(label).length === 0);
  expect(undescribed).toEqual([]);
});

test('an English name means one kind of paper, or a heading would decide nothing', () => {
  const undecided = DOCUMENTS.flatMap(({ label, synonyms = [] }) => [
    label,
    ...synonyms.filter(({ lang }) => !lang).map(({ text }) => text),
  ]).filter((name) => {
    const kinds = findDocumentsByTerm(name).map((entry) => `${entry.docType} ${entry.profileId}`);
    return new Set(kinds).size > 1;
  });
  expect(undecided).toEqual([]);
});

test('no name stands inside the name of a namesake, which would then tell nothing', () => {
  const cancelled = DOCUMENTS.flatMap((entry) => {
    const names = namesOf(entry);
    return findDocumentsByTerm(entry.label)
      .filter((other) => other.label === entry.label && other !== entry)
      .flatMap(namesOf)
      .filter((other) => names.some((name) => name !== other && ` ${other} `.includes(` ${name} `)))
      .map((other) => `${entry.key}: "${other}"`);
  });
  expect(cancelled).toEqual([]);
});

test('of two namesakes in one country each has evidence of its own', () => {
  const indistinct = DOCUMENTS.flatMap((entry) => {
    const evidence = [...namesOf(entry), ...(entry.identifiers?.primary ?? [])];
    return findDocumentsByTerm(entry.label)
      .filter((other) => other.label === entry.label && other !== entry && !entry.regions.includes('*'))
      .filter((other) => entry.regions.every((region) => other.regions.includes(region)))
      .filter((other) => {
        const known = new Set<string>([...namesOf(other), ...(other.identifiers?.primary ?? [])]);
        return evidence.every((value) => known.has(value));
      })
      .map((other) => `${entry.key} within ${other.key}`);
  });
  expect(indistinct).toEqual([]);
});

test('an entry that expects an identifier says which', () => {
  const silent = DOCUMENTS.filter(
    (entry) => entry.fields?.required?.includes('primaryIdentifier') && !entry.identifiers?.primary?.length,
  );
  expect(silent.map(({ key }) => key)).toEqual([]);
});
