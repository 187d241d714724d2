import { refuseDays } from '@korvano/shared/metadata/last-days/refuse-days.ts';
import type { DateCandidate, DateFieldKey } from '@korvano/shared/metadata/records/field-candidate.ts';
import { missingDate } from '../date-decisions.ts';
import { isNoLead } from '../entities/leads.ts';
import type { UnfinishedExtraction } from '../extraction-stages.ts';
import { MODEL_SOURCE } from '../model/proposals.ts';

/**
 * The extraction without the last days that only a model proposes and the words around them speak against. They are no
 * doubt either: nobody is asked about them. A bill for which the rules found no end has none. The rules' own dates have been
 * judged when they were read.
 */
export function judgeProposedLastDays<E extends UnfinishedExtraction>(
  text: string,
  extraction: E,
  today: string,
): E {
  const proposed = PROPOSED.flatMap((role) => proposalsOf(extraction, role).filter(isByModel));
  if (proposed.length === 0) return extraction;
  const days = proposed.map(({ value }) => value);
  const refused = refuseDays(days, text, today, extraction.dateOrder?.order);
  return PROPOSED.reduce<E>((judged, role) => {
    const proposals = proposalsOf(judged, role);
    const known = proposals.filter((proposal) => !isByModel(proposal)).map(({ value }) => value);
    const isBill = Boolean(extraction.paymentDueDate) && role === 'expiryDate' && known.length === 0;
    const candidates = proposals.filter(
      ({ value }) => known.includes(value) || !(isBill || refused.includes(value)),
    );
    if (candidates.length === proposals.length) return judged;
    const [first] = candidates;
    const { dateDecision } = judged;
    const decided = { ...missingDate('no_last_day'), ...first, candidates };
    return {
      ...judged,
      [role]: first?.value ?? null,
      dateDecision: { ...dateDecision, fields: { ...dateDecision.fields, [role]: decided } },
    };
  }, extraction);
}

/** Of the last days, those that a model is asked for. */
const PROPOSED = ['expiryDate', 'renewalDate'] as const;

const isByModel = (proposal: DateCandidate): boolean =>
  proposal.source === MODEL_SOURCE || !isNoLead(proposal);

/** The chosen one first, which may stand among the others too. */
function proposalsOf({ dateDecision }: UnfinishedExtraction, role: DateFieldKey): DateCandidate[] {
  const { candidates = [], value, ...field } = dateDecision.fields[role];
  const isListed = candidates.some((one) => one.value === value && one.source === field.source);
  if (!value || isListed) return [...candidates];
  const status = field.status === 'missing' ? 'estimated' : field.status;
  return [{ ...field, field: role, value, status }, ...candidates];
}
