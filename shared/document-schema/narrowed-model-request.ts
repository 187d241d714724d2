import { metadataFieldRegistry } from '../metadata-field-registry.ts';
import { textOf } from '../text/text-forms.ts';
import { fieldExpectationOf, findDocumentsByTerm } from './document-catalogue.ts';
import type { DocumentCatalogueEntry } from './document-catalogue-types.ts';
import {
  resolveSchemaCandidates,
  type SchemaExtraction,
  type SchemaResolution,
} from './schema-candidate-resolver.ts';

export interface DocumentSchemaCandidates {
  /** The entries that could stand for the document: one when its own evidence selects it. */
  readonly candidates: readonly DocumentCatalogueEntry[];
  readonly decision: SchemaResolution | undefined;
}

export interface SchemaPromptOptions {
  readonly fieldKeys?: readonly string[];
  /** How a field is called towards the model. */
  readonly nameOf?: (fieldKey: string) => string;
}

/** The keys by which the model is asked for a field that the catalogue lists as one. */
export const CATALOGUE_FIELD_ALIASES: Readonly<Record<string, readonly string[]>> = Object.freeze({
  primaryIdentifier: ['primaryIdentifierLabel', 'primaryIdentifierValue'],
});

const MOST_IDENTIFIER_KINDS = 4;

/** The catalogue entries that a document's subtype label can mean. */
export function resolveDocumentSchemaCandidates(
  subtypeLabel: unknown,
  documentRegion?: string | null,
  context: { readonly rawText?: string | null; readonly extraction?: SchemaExtraction | null } = {},
): DocumentSchemaCandidates {
  const label = textOf(subtypeLabel).trim();
  if (!label) return { candidates: [], decision: undefined };
  const named = findDocumentsByTerm(label);
  const decision = resolveSchemaCandidates(named, {
    text: context.rawText,
    extraction: context.extraction,
    configuredRegion: documentRegion,
  });
  const selected = named.filter((entry) => entry.key === decision.selectedKey);
  return { candidates: selected.length > 0 ? selected : named, decision };
}

/**
 * The fields to ask the model for, or undefined for all of them. A model tends to fill every slot it is given,
 * so a field is asked for only when some candidate may carry it. A provisional entry never narrows.
 */
export function requestedScalarFields(
  candidates: readonly DocumentCatalogueEntry[] | null | undefined,
  fieldKeys: readonly string[] = metadataFieldRegistry.grammarFieldKeys,
): string[] | undefined {
  if (!candidates?.length || candidates.some((entry) => entry.validationStatus === 'provisional'))
    return undefined;
  const aliased = Object.entries(CATALOGUE_FIELD_ALIASES)
    .filter(([catalogueKey]) => isAllowed(candidates, catalogueKey))
    .flatMap(([, promptKeys]) => promptKeys);
  const requested = [...new Set([...aliased, ...fieldKeys.filter((key) => isAllowed(candidates, key))])];
  return requested.length > 0 ? requested : undefined;
}

/**
 * What the model is told to look for, or undefined when the catalogue has nothing to say. It is never told that
 * a field is absent: that could make it skip a printed value.
 */
export function schemaPromptBlock(
  candidates: readonly DocumentCatalogueEntry[] | null | undefined,
  options: SchemaPromptOptions = {},
): string | undefined {
  const [first] = candidates ?? [];
  if (!candidates || !first) return undefined;
  const { fieldKeys = metadataFieldRegistry.grammarFieldKeys, nameOf = labelOf } = options;
  const expected = fieldKeys.filter((key) => candidates.every((entry) => isRequired(entry, key)));
  const possible = fieldKeys.filter((key) => !expected.includes(key) && isAllowed(candidates, key));
  if (expected.length + possible.length === 0) return undefined;

  const kinds = [...new Set(candidates.flatMap((entry) => entry.identifiers?.primary ?? []))];
  const name = `Known document type: ${first.label}`;
  const count = candidates.length;
  return [
    count === 1 ? `${name}.` : `${name} (one of ${count} documents with this name).`,
    sentence('This document normally carries', expected.map(nameOf)),
    sentence('It may also carry', possible.map(nameOf)),
    sentence('Its primary identifier is usually one of', kinds.slice(0, MOST_IDENTIFIER_KINDS)),
    'Extract only what the document actually shows. This list says what to look for, never what to assume.',
  ]
    .filter(Boolean)
    .join('\n');
}

/** One candidate that may carry the field is enough. */
function isAllowed(candidates: readonly DocumentCatalogueEntry[], fieldKey: string): boolean {
  return candidates.some((entry) => ['required', 'optional'].includes(fieldExpectationOf(entry, fieldKey)));
}

function isRequired(entry: DocumentCatalogueEntry, fieldKey: string): boolean {
  return fieldExpectationOf(entry, fieldKey) === 'required';
}

function sentence(opening: string, items: readonly string[]): string {
  return items.length > 0 ? `${opening}: ${items.join(', ')}.` : '';
}

function labelOf(fieldKey: string): string {
  return metadataFieldRegistry.getField(fieldKey)?.label ?? fieldKey;
}
