/*
 * Looks for identifiers by the keys that the catalogue's matching schemas name as primary, and
 * merges any finds into the existing decision. Each early return hands back the extraction
 * untouched, so the decision is rebuilt only when there is something to add.
 */
import { createIdentifierDecisionFromSignals } from '@korvano/shared/metadata/heuristic-extraction/numbers/identifier-decision.ts';
import { mergeIdentifierSignals } from '@korvano/shared/metadata/heuristic-extraction/numbers/identifier-merge.ts';
import { extractSchemaScopedIdentifierSignals } from '@korvano/shared/metadata/identifier-metadata/schema-scoped-identifiers.ts';
import type { IdentifierItem } from '@korvano/shared/metadata/records/identifier-records.ts';
import { resolveDocumentSchemaCandidates, type SchemaSettings } from '../document-schema.ts';
import type { UnfinishedExtraction } from '../extraction-stages.ts';

const strategy = 'schema_scoped_identifier';

/**
 * Adds the number that the catalogue says the document carries, when its format proves it and no caption led to it. What
 * was found by its caption is never displaced.
 */
export function withSchemaScopedIdentifiers(
  text: string,
  extraction: UnfinishedExtraction,
  settings: SchemaSettings,
): UnfinishedExtraction {
  const { candidates, decision } = resolveDocumentSchemaCandidates(text, extraction, settings);
  // Without a selected schema, exactly one candidate is still clear enough; none, or two and more,
  // would make the wanted keys a guess.
  if (!decision?.selectedKey && candidates.length !== 1) return extraction;
  // Schemas may share a key, so duplicates are removed before the search.
  const keys = [...new Set(candidates.flatMap(({ identifiers }) => identifiers?.primary ?? []))];
  const { identifierDecision, docType, documentProfile } = extraction;
  const known = identifierDecision.items ?? [];
  // One known identifier under any wanted key ends the search, even if other wanted keys are still
  // open.
  if (keys.length === 0 || known.some(({ key }) => keys.some((wanted) => wanted === key))) return extraction;

  const { items } = extractSchemaScopedIdentifierSignals({ rawText: text, keys });
  if (items.length === 0) return extraction;
  const merged = mergeIdentifierSignals({ items: items as readonly IdentifierItem[] }, identifierDecision);
  // The decision is made anew from the merged items, and its first item becomes the primary
  // identifier; if it has none, the earlier primary stays.
  const decided = createIdentifierDecisionFromSignals(merged, { strategy, docType, documentProfile });
  return {
    ...extraction,
    identifierDecision: decided,
    primaryIdentifier: decided.items?.[0] ?? extraction.primaryIdentifier ?? null,
  };
}
