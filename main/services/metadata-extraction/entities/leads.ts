import { mergeEntityCandidates } from '@korvano/shared/metadata/entity-extraction/entity-candidate-merger.ts';
import { roleTargets } from '@korvano/shared/metadata/entity-extraction/entity-role-policy.ts';
import { settleName } from '@korvano/shared/metadata/field-resolution/name-resolution.ts';
import type {
  EntityCandidate,
  EntityEnrichmentResult,
} from '@korvano/shared/metadata/records/entity-enrichment.ts';
import type {
  DateCandidate,
  DateFieldKey,
  FieldCandidate,
} from '@korvano/shared/metadata/records/field-candidate.ts';
import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import { comparableWords } from '@korvano/shared/text/comparable-words.ts';
import type { ModelAnswer } from '../model/model-answer.ts';

// What one answer of the model alone speaks for is a lead: it shows where something is open, agrees with others, and is
// offered where nobody proposes anything. It never competes with what a rule read or what several answers say.

export const LABEL_SOURCE = 'semantic_label_interpretation';
const LEAD_SOURCES = [LABEL_SOURCE, 'local_ai_entity_role', 'local_ai_entity_promotion'];
/** The model is asked for these themselves. */
const VOTED_DATES = ['issueDate', 'expiryDate', 'renewalDate'] as const;
const RARE_DATES: readonly DateFieldKey[] = ['expiryDate', 'renewalDate'];

/** The reading with the entities among the proposals for what it leaves open, and with all of them on record. */
export function withEntityLeads<Reading extends HeuristicExtraction>(
  reading: Reading,
  enrichment: EntityEnrichmentResult,
) {
  const leads = enrichment.entities.filter((entity) => isLead(reading, entity));
  const ids = new Set(leads.map(({ id }) => id));
  const candidates = enrichment.candidates.filter(({ entityId }) => ids.has(entityId));
  const merged = mergeEntityCandidates(reading, { ...enrichment, entities: leads, candidates });
  return { ...merged, entityEnrichment: enrichment };
}

function isLead(reading: HeuristicExtraction, entity: EntityCandidate): boolean {
  const { type, value, suggestedRole } = entity;
  if (restatesRules(entity)) return false;
  const { owner, dateField } = roleTargets(type, suggestedRole);
  const { providerCandidates, ownerDecision, identifierDecision } = reading;
  switch (type) {
    case 'organization':
      return isNameOpenFor(providerCandidates, value);
    case 'person':
      return suggestedRole && !owner ? true : isNameOpenFor(ownerDecision.items, value);
    case 'identifier':
      return isOpenFor(identifierDecision.items, value);
    case 'date':
      // Most papers never expire, and a model that is asked when they do names any day.
      return dateField !== null && !RARE_DATES.includes(dateField) && !reading[dateField];
    default:
      return true;
  }
}

/** The rules have placed it already. Of places alone they only tell. */
function restatesRules({ type, source, sources = [source] }: EntityCandidate): boolean {
  return type !== 'location' && sources.every((name) => name.startsWith('deterministic_'));
}

/** The same of names: those that hardly anything speaks for are no proposals. */
function isNameOpenFor(proposals: readonly FieldCandidate[] | undefined = [], value: string): boolean {
  const { selected } = settleName(proposals);
  return isOpenFor(selected ? [selected] : [], value);
}

/** Whether nobody proposes anything, or somebody the same. */
function isOpenFor(
  proposals: readonly { readonly value: string }[] | undefined = [],
  value: string,
): boolean {
  const words = comparableWords(value);
  return proposals.length === 0 || proposals.some((proposal) => comparableWords(proposal.value) === words);
}

/** Once the model has named the values themselves, its leads have done their work: they bear nothing out. */
export function withoutAnsweredLeads(reading: HeuristicExtraction, answer: ModelAnswer): HeuristicExtraction {
  const { providerName, ownerName, amount } = answer;
  const { providerCandidates, ownerDecision, partyDecision, dateDecision, financialDecision } = reading;
  const named = [providerName, ownerName].map(comparableWords);
  const parties = partyDecision.items.filter(
    (item) => isNoLead(item) || !named.includes(comparableWords(item.value)),
  );
  const dates = VOTED_DATES.map((role) => {
    const { candidates, ...field } = dateDecision.fields[role];
    // A printed caption still says something where the model named no day.
    const isKept = (lead: DateCandidate) => isNoLead(lead) || (lead.source === LABEL_SOURCE && !answer[role]);
    return [role, { ...field, ...(candidates && { candidates: candidates.filter(isKept) }) }] as const;
  });
  return {
    ...reading,
    providerCandidates: providerName ? providerCandidates.filter(isNoLead) : providerCandidates,
    ownerDecision: ownerName
      ? { ...ownerDecision, items: ownerDecision.items?.filter(isNoLead) ?? [] }
      : ownerDecision,
    partyDecision: { ...partyDecision, items: parties },
    dateDecision: { ...dateDecision, fields: { ...dateDecision.fields, ...Object.fromEntries(dates) } },
    financialDecision: amount
      ? { ...financialDecision, items: financialDecision.items?.filter(isNoLead) ?? [] }
      : financialDecision,
  };
}

/** Whether a rule, and not one answer of the model, proposes it. */
export function isNoLead({ source }: { readonly source: string }): boolean {
  return !LEAD_SOURCES.includes(source);
}
