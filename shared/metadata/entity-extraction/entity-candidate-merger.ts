/*
 * Adds the entities found in a document to the candidates that the rules already collected, field
 * by field. Each candidate with a role is turned into items for one or more fields, entities that
 * no candidate refers to may be promoted to owners or providers, and uniqueCandidates then joins
 * equal readings in each list. Dates take their own path, because a day claimed by several fields
 * has to be arbitrated after all dates are in place. The result is a new object around the
 * extraction.
 */
import type { EntityEnrichmentResult } from '../records/entity-enrichment.ts';
import type { MetadataExtractionResult } from '../records/extraction-result.ts';
import type { DateCandidate, DateFieldKey, ProviderCandidate } from '../records/field-candidate.ts';
import type { DateDecision, DateFieldDecision } from '../records/field-decision.ts';
import { uniqueCandidates } from './candidate-consensus.ts';
import { arbitrateDuplicateDates } from './date-entity-metadata.ts';
import { itemsOfRole, type RoleItems } from './entity-role-items.ts';
import { promoteUnroledEntities } from './unroled-entity-promotion.ts';

/** The rules' reading of a document, as far as entities add to it. */
export type MergedIntoExtraction = Pick<
  MetadataExtractionResult,
  'ownerDecision' | 'partyDecision' | 'identifierDecision' | 'dateDecision' | 'authorName'
> &
  Partial<Pick<MetadataExtractionResult, 'providerCandidates' | 'authorCandidates' | 'entityFacts'>>;

/**
 * Required turns the three optional lists of the input into fields that are present after a merge,
 * so later steps need no fallback for them.
 */
export type EntityMergeResult = Required<
  Pick<MetadataExtractionResult, keyof MergedIntoExtraction | 'entityEnrichment'>
>;

/** The least confidence at which an entity names the author. */
const AUTHOR_CONFIDENCE = 0.78;

/**
 * The extraction with the document's entities among the candidates of its fields. Which candidate a field takes is
 * decided afterwards; the names shown for the parties are made again then.
 */
export function mergeEntityCandidates<Extraction extends MergedIntoExtraction>(
  extraction: Extraction,
  enrichment: EntityEnrichmentResult,
): Omit<Extraction, keyof EntityMergeResult> & EntityMergeResult {
  const { ownerDecision, partyDecision, identifierDecision } = extraction;
  const placed = joinItems(enrichment.candidates.map(itemsOfRole));
  // Ids are taken from all candidates, also from those that yielded no item. A person who is
  // merely referenced must not come back as an owner through promotion.
  const placedIds = new Set(enrichment.candidates.map(({ entityId }) => entityId));
  const promoted = promoteUnroledEntities(enrichment.entities, placedIds);

  // The rules' items come first, then those with a role, then the promoted ones. The order
  // matters, since a joined item keeps the id and spelling of the earlier reading.
  const owners = uniqueCandidates(
    [...(ownerDecision.items ?? []), ...placed.owners, ...promoted.owners],
    ({ value }) => value,
  );
  // A party with an empty or missing value is compared by its name.
  const parties = uniqueCandidates(
    [...partyDecision.items, ...placed.parties],
    ({ value, name }) => value || name,
  );
  const identifiers = uniqueCandidates(
    [...(identifierDecision.items ?? []), ...placed.identifiers],
    ({ rawValue, value }) => rawValue || value,
  );
  const authorCandidates = uniqueCandidates(
    [...(extraction.authorCandidates ?? []), ...placed.authors],
    ({ value }) => value,
  );
  // The extraction is spread first so that the merged fields replace its own and all others pass
  // through. In the decisions only the items and their count change, besides primaryDisplay; the
  // chosen value and status stay as they were. A fact with neither factKey nor normalizedValue is
  // compared by a key such as "address:12 Park Road", so one place can stand under two roles.
  return {
    ...extraction,
    ownerDecision: { ...ownerDecision, candidateCount: owners.length, items: owners },
    partyDecision: {
      ...partyDecision,
      candidateCount: parties.length,
      items: parties,
      primaryDisplay: null,
    },
    identifierDecision: { ...identifierDecision, candidateCount: identifiers.length, items: identifiers },
    providerCandidates: uniqueCandidates(
      [...(extraction.providerCandidates ?? []), ...placed.providers, ...promoted.providers],
      ({ value }) => value,
    ),
    authorCandidates,
    authorName: extraction.authorName || findAuthorName(authorCandidates),
    entityFacts: uniqueCandidates(
      [...(extraction.entityFacts ?? []), ...placed.facts],
      ({ factKey, role, label, normalizedValue, value }) =>
        `${factKey || role || label}:${normalizedValue || value}`,
    ),
    dateDecision: mergeDates(extraction.dateDecision, placed.dates),
    entityEnrichment: enrichment,
  };
}

/**
 * Flattening keeps the order of the candidates within each list, and with it which of two equal
 * readings comes first.
 */
function joinItems(items: readonly RoleItems[]): RoleItems {
  return {
    owners: items.flatMap(({ owners }) => owners),
    parties: items.flatMap(({ parties }) => parties),
    providers: items.flatMap(({ providers }) => providers),
    authors: items.flatMap(({ authors }) => authors),
    identifiers: items.flatMap(({ identifiers }) => identifiers),
    dates: items.flatMap(({ dates }) => dates),
    facts: items.flatMap(({ facts }) => facts),
  };
}

function findAuthorName(candidates: readonly ProviderCandidate[]): string | null {
  // The list is copied because sort works in place. Ties keep their order, which puts the rules'
  // authors ahead. Only the top score is then tested: a leader of score 9 and confidence 0.7 gives
  // null, even if a runner-up of score 7 has 0.9.
  const [best] = [...candidates].sort((a, b) => (b.score ?? 0) - (a.score ?? 0));
  return best && best.confidence >= AUTHOR_CONFIDENCE ? best.value : null;
}

function mergeDates(
  decision: DateDecision,
  dates: readonly (DateCandidate & { readonly field: DateFieldKey })[],
): DateDecision {
  // The copy keeps the assignments below from changing the decision that was passed in.
  const fields: Record<DateFieldKey, DateFieldDecision> = { ...decision.fields };
  for (const date of dates) {
    const field = fields[date.field];
    // The field is read anew for each date, so a second date for it is appended to the first
    // instead of replacing it.
    fields[date.field] = { ...field, candidates: [...(field.candidates ?? []), date] };
  }
  const arbitrated = arbitrateDuplicateDates(fields);
  const { conflicts } = arbitrated;
  // Without new conflicts nothing is spread, and conflicts that the decision already had remain.
  return { ...decision, fields: arbitrated.fields, ...(conflicts.length > 0 && { conflicts }) };
}
