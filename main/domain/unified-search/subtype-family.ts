import { findDocumentsByTerm } from '@korvano/shared/document-schema/document-catalogue.ts';
import { normalizeText } from '@korvano/shared/metadata/document-profile/profiled-document.ts';
import { normalizeDocumentSubtype } from '@korvano/shared/metadata/document-subtype.ts';
import { normalize } from './normalize.ts';

/** A vault has few kinds of documents and many of each kind. */
const MAX_REMEMBERED = 5000;
const familyLabels = new Map<string, readonly string[]>();

/** The labels under which the catalogue lists a document of this subtype, within its own type. */
export function subtypeFamilyLabels(subtype: string, docType: string): readonly string[] {
  if (!subtype || !isSpecific(docType)) return [];
  const key = `${docType}\n${subtype}`;
  const known = familyLabels.get(key);
  if (known) return known;
  if (familyLabels.size >= MAX_REMEMBERED) familyLabels.clear();
  const labels = catalogueLabels(normalizeDocumentSubtype(subtype, { docType }).value ?? '', docType);
  familyLabels.set(key, labels);
  return labels;
}

/**
 * Whether both subtypes go by one label of the catalogue. A subtype that the catalogue does not list is no family: it
 * is asked for as it stands.
 */
export function matchesSubtypeFamily(actual: string, requested: string, docType: string): boolean {
  const labels = subtypeFamilyLabels(actual, docType);
  if (labels.length === 0) return false;
  const wanted = catalogueLabels(requested, docType).map(normalize);
  return labels.some((label) => wanted.includes(normalize(label)));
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
