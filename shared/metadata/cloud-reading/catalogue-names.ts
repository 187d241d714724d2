import { findDocumentsByTerm, listDocuments } from '../../document-schema/document-catalogue.ts';
import type { DocumentCatalogueEntry } from '../../document-schema/document-catalogue-types.ts';
import { comparableText } from '../../text/text-forms.ts';
import { valueText } from './cloud-values.ts';

type Entries = readonly DocumentCatalogueEntry[];

/** The papers that a wording names, and by which of its words. */
export interface NamedDocuments {
  readonly term: string;
  readonly entries: Entries;
}

interface CatalogueTerm {
  readonly text: string;
  /** Its words between spaces, so that it is never found inside a longer word. */
  readonly needle: string;
}

const SHORTEST_TERM = 4;
const NOTHING_NAMED: NamedDocuments = { term: '', entries: [] };

/** Longest first. The catalogue never changes while the process runs. */
const termsByRegion = new Map<string, readonly CatalogueTerm[]>();

/** What all entries say alike, if they say anything. */
export function agreedOn<Value extends string>(
  entries: Entries,
  valueOf: (entry: DocumentCatalogueEntry) => Value | undefined,
): Value | undefined {
  const [first, ...others] = new Set(entries.map(valueOf));
  return others.length === 0 ? first || undefined : undefined;
}

/** The papers of that name. Those whose own label it is go before those that only bear it too. */
export function namedBy(name: string, region: string): Entries {
  const entries = findDocumentsByTerm(name, { region });
  const label = name.trim().toLowerCase();
  const labelled = entries.filter((entry) => entry.label.trim().toLowerCase() === label);
  return labelled.length > 0 ? labelled : entries;
}

/** Whether the entries stand for a whole family of papers ("Bank Statement") instead of one paper. */
export function isCatchAll(entries: Entries): boolean {
  return entries.some(({ key, profileId }) => key === profileId);
}

/** The paper with the longest name in the wording; one that stands for a family only when there is no other. */
export function namedWithin(wording: string, region: string): NamedDocuments {
  const words = ` ${comparableText(wording)} `;
  let catchAll: NamedDocuments | undefined;
  for (const { text, needle } of termsOf(region)) {
    if (!words.includes(needle)) continue;
    const named = { term: text, entries: namedBy(text, region) };
    if (!isCatchAll(named.entries)) return named;
    catchAll ??= named;
  }
  return catchAll ?? NOTHING_NAMED;
}

function termsOf(region: string): readonly CatalogueTerm[] {
  const known = termsByRegion.get(region);
  if (known) return known;
  const names = listDocuments(region).flatMap(({ label, synonyms = [] }) => [
    label,
    ...synonyms.map(({ text }) => text),
  ]);
  const terms = Array.from(new Set(names.map((name) => valueText(name).toLowerCase())))
    .filter((text) => text.length >= SHORTEST_TERM && comparableText(text) !== '')
    .sort((left, right) => right.length - left.length)
    .map((text) => ({ text, needle: ` ${comparableText(text)} ` }));
  termsByRegion.set(region, terms);
  return terms;
}
