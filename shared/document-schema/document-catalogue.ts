import { comparableAnyScript, textOf } from '../text/text-forms.ts';
import type { DocumentCatalogueEntry, DocumentCatalogueFile } from './document-catalogue-types.ts';
import { AFRICA } from './regions/africa.ts';
import { AUSTRALIA } from './regions/australia.ts';
import { describeKindsOfEverywhere } from './regions/describe-documents.ts';
import { EU_MEMBER_REGIONS } from './regions/eu-member-regions.ts';
import { EUROPE } from './regions/europe.ts';
import { INDIA } from './regions/india.ts';
import { JAPAN } from './regions/japan.ts';
import { US } from './regions/us.ts';

/** Whether a document carries a field. `unknown` says nothing, and never means that it cannot. */
export type FieldExpectation = 'required' | 'optional' | 'notApplicable' | 'unknown';

export interface RegionOption {
  /** An ISO 3166-1 code in any case. */
  readonly region?: string | null;
}

/** The files in the order in which their entries are listed and looked up: what every region shares comes first. */
export const CATALOGUE_FILES: Readonly<Record<string, DocumentCatalogueFile>> = Object.freeze({
  all_region: describeKindsOfEverywhere(),
  india: INDIA,
  us: US,
  europe: EUROPE,
  japan: JAPAN,
  africa: AFRICA,
  australia: AUSTRALIA,
});

/** Every known document, in catalogue order. */
export const DOCUMENTS: readonly DocumentCatalogueEntry[] = Object.freeze(
  Object.values(CATALOGUE_FILES).flatMap((file) => file.documents),
);

export { EU_MEMBER_REGIONS };

interface CatalogueIndex {
  readonly byKey: ReadonlyMap<string, DocumentCatalogueEntry>;
  /** Every entry that has a term as its label or among its synonyms, in catalogue order. */
  readonly byTerm: ReadonlyMap<string, readonly DocumentCatalogueEntry[]>;
}

let index: CatalogueIndex | undefined;

/** The entry with exactly this key. */
export function getDocument(key: unknown): DocumentCatalogueEntry | undefined {
  return catalogueIndex().byKey.get(textOf(key));
}

/** The first entry that bears the name. Names match whole, never in part. */
export function findDocumentByTerm(term: unknown): DocumentCatalogueEntry | undefined {
  return catalogueIndex().byTerm.get(comparableAnyScript(term))?.[0];
}

/**
 * Every entry that the name could mean, in catalogue order. A region narrows the answer to the entries that
 * serve it, unless none does.
 */
export function findDocumentsByTerm(term: unknown, options: RegionOption = {}): DocumentCatalogueEntry[] {
  const named = catalogueIndex().byTerm.get(comparableAnyScript(term)) ?? [];
  const serving = named.filter((entry) => !options.region || documentServesRegion(entry, options.region));
  return serving.length > 0 ? serving : [...named];
}

/** Every entry that serves the region, or every entry. */
export function listDocuments(region?: string | null): DocumentCatalogueEntry[] {
  return DOCUMENTS.filter((entry) => !region || documentServesRegion(entry, region));
}

/** Whether somebody in the region could plausibly hold the document. */
export function documentServesRegion(
  entry: Pick<DocumentCatalogueEntry, 'regions'>,
  region: string | null | undefined,
): boolean {
  const regions = entry.regions ?? [];
  const code = textOf(region).toUpperCase();
  return (
    regions.includes('*') ||
    regions.includes(code) ||
    (regions.includes('EU') && EU_MEMBER_REGIONS.includes(code))
  );
}

/** What one entry says about a field. */
export function resolveFieldExpectation(documentKey: unknown, fieldKey: string): FieldExpectation {
  const entry = getDocument(documentKey);
  return entry ? fieldExpectationOf(entry, fieldKey) : 'unknown';
}

export function isFieldNotApplicable(documentKey: unknown, fieldKey: string): boolean {
  return resolveFieldExpectation(documentKey, fieldKey) === 'notApplicable';
}

/**
 * Whether the name alone rules a field out. Only when every document of that name does, so that a name shared
 * by documents that disagree never costs a printed value.
 */
export function resolveFieldExpectationForLabel(
  label: unknown,
  fieldKey: string,
  options: RegionOption = {},
): Extract<FieldExpectation, 'notApplicable' | 'unknown'> {
  const candidates = findDocumentsByTerm(label, options);
  const isRuledOut = candidates.every((entry) =>
    entry.fields?.notApplicable?.some((key) => key === fieldKey),
  );
  return candidates.length > 0 && isRuledOut ? 'notApplicable' : 'unknown';
}

export function isFieldNotApplicableForLabel(
  label: unknown,
  fieldKey: string,
  options: RegionOption = {},
): boolean {
  return resolveFieldExpectationForLabel(label, fieldKey, options) === 'notApplicable';
}

/** The identifiers of a document, the most important first. */
export function identifierPriority(documentKey: unknown): string[] {
  const identifiers = getDocument(documentKey)?.identifiers;
  return [...(identifiers?.primary ?? []), ...(identifiers?.secondary ?? [])];
}

/** What an entry says about a field; the first of its lists that names the field decides. */
export function fieldExpectationOf(
  entry: Pick<DocumentCatalogueEntry, 'fields'>,
  fieldKey: string,
): FieldExpectation {
  const lists = ['required', 'optional', 'notApplicable'] as const;
  return lists.find((list) => entry.fields?.[list]?.some((key) => key === fieldKey)) ?? 'unknown';
}

function catalogueIndex(): CatalogueIndex {
  index ??= buildIndex(DOCUMENTS);
  return index;
}

function buildIndex(documents: readonly DocumentCatalogueEntry[]): CatalogueIndex {
  const byTerm = new Map<string, DocumentCatalogueEntry[]>();
  for (const entry of documents) {
    const names = [entry.label, ...(entry.synonyms ?? []).map((synonym) => synonym.text)];
    for (const term of new Set(names.map(comparableAnyScript))) {
      if (!term) continue;
      const named = byTerm.get(term);
      if (named) named.push(entry);
      else byTerm.set(term, [entry]);
    }
  }
  return { byKey: new Map(documents.map((entry) => [entry.key, entry])), byTerm };
}
