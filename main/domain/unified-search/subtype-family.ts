import { findDocumentsByTerm } from '@korvano/shared/document-schema/document-catalogue.ts';
import { normalizeText } from '@korvano/shared/metadata/document-profile/profiled-document.ts';
import { normalizeDocumentSubtype } from '@korvano/shared/metadata/document-type/document-subtype.ts';
import { wordsOf } from '@korvano/shared/search/query-terms.ts';
import { normalize } from './normalize.ts';

/** A vault has few kinds of documents and many of each kind. */
const MAX_REMEMBERED = 5000;
const familyLabels = new Map<string, readonly string[]>();
const matches = new Map<string, boolean>();
const leftOut = new Map<string, string>();

/** The labels under which the catalogue lists a document of this subtype, within its own type. */
export function subtypeFamilyLabels(subtype: string, docType: string): readonly string[] {
  if (!subtype || !docType) return [];
  return remembered(familyLabels, `${docType}\n${subtype}`, () =>
    catalogueLabels(normalizeDocumentSubtype(subtype, { docType }).value ?? '', docType),
  );
}

/**
 * Whether both subtypes go by one label of the catalogue. A subtype that the catalogue does not list is no family: it
 * is asked for as it stands. Where `wordsLeftOut` names some, the paper has to say them too.
 */
export function matchesSubtypeFamily(actual: string, requested: string, docType: string): boolean {
  return remembered(matches, `${docType}\n${actual}\n${requested}`, () => {
    const wanted = subtypeFamilyLabels(requested, docType).map(normalize);
    return subtypeFamilyLabels(actual, docType).some((label) => wanted.includes(normalize(label)));
  });
}

/**
 * What the asked kind says beyond the one that papers of this type are filed as: "subscription", where subscription agreements
 * are filed as agreements.
 */
export function wordsLeftOut(requested: string, docType: string): string {
  return remembered(leftOut, `${docType}\n${requested}`, () => {
    const asked = wordsOf(requested);
    const filed = wordsOf(normalizeDocumentSubtype(requested, { docType }).value);
    const isWider = filed.length > 0 && filed.every((word) => asked.includes(word));
    return isWider ? asked.filter((word) => !filed.includes(word)).join(' ') : '';
  });
}

function remembered<Value>(known: Map<string, Value>, key: string, find: () => Value): Value {
  const value = known.get(key) ?? find();
  if (known.size >= MAX_REMEMBERED) known.clear();
  known.set(key, value);
  return value;
}

function catalogueLabels(term: string, docType: string): readonly string[] {
  if (!term || !isSpecific(docType)) return [];
  const type = normalizeText(docType);
  const entries = findDocumentsByTerm(term).filter((entry) => normalizeText(entry.docType) === type);
  return [...new Set(entries.map(({ label }) => label))];
}

function isSpecific(docType: string): boolean {
  const type = normalizeText(docType);
  return type !== '' && type !== 'other';
}
