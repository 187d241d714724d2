import {
  type FieldExpectation,
  resolveFieldExpectation,
  resolveFieldExpectationForLabel,
} from '@korvano/shared/document-schema/document-catalogue.ts';
import {
  type DocumentSchemaCandidates,
  resolveDocumentSchemaCandidates as findSchemaCandidates,
} from '@korvano/shared/document-schema/narrowed-model-request.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { PartialExtraction } from './extraction-stages.ts';

/** How the document catalogue is asked. */
export interface SchemaSettings {
  /** While off, the catalogue has no opinion on anything. */
  readonly usesCatalogue: boolean;
  /** Where the person's documents come from, as an ISO 3166-1 code. */
  readonly region: string | null;
}

/** The catalogue entries that the document can be, told by its subtype and by what it shows. */
export function resolveDocumentSchemaCandidates(
  text: string,
  extraction: PartialExtraction,
  { usesCatalogue, region }: SchemaSettings,
): DocumentSchemaCandidates {
  if (!usesCatalogue || !extraction.documentSubtype) return { candidates: [], decision: undefined };
  const identifiers = extraction.identifierDecision?.items ?? [];
  return findSchemaCandidates(extraction.documentSubtype, region, {
    rawText: text,
    extraction: { ...extraction, identifiers },
  });
}

/** Answers, for the fields of one document, whether it carries them. The catalogue is searched at the first question. */
export function createSchemaExpectation(
  text: string,
  extraction: PartialExtraction,
  settings: SchemaSettings,
): (fieldKey: string) => FieldExpectation {
  const subtype = textOf(extraction.documentSubtype).trim();
  if (!settings.usesCatalogue || !subtype) return () => 'unknown';
  let found: DocumentSchemaCandidates | undefined;
  return (fieldKey) => {
    found ??= resolveDocumentSchemaCandidates(text, extraction, settings);
    const { candidates, decision } = found;
    if (decision?.selectedKey) return resolveFieldExpectation(decision.selectedKey, fieldKey);
    if (candidates.length === 0) return resolveFieldExpectationForLabel(subtype, fieldKey);
    const isRuledOut = candidates.every(
      ({ key }) => resolveFieldExpectation(key, fieldKey) === 'notApplicable',
    );
    return isRuledOut ? 'notApplicable' : 'unknown';
  };
}
