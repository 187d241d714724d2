import type { DateRoleSelection } from '../../date-metadata/date-choice.ts';
import { toIsoDate } from '../../date-metadata/date-normalization.ts';
import { DATE_ROLES } from '../../date-metadata/date-roles.ts';
import type { DateSignals } from '../../date-metadata/date-signals.ts';
import { DOUBTFUL_LAST_DAY } from '../../last-days/doubtful-day.ts';
import type { DateFieldKey } from '../../records/field-candidate.ts';
import type { DateDecision, DateFieldDecision, DecisionStatus } from '../../records/field-decision.ts';
import { JUDGED_DAY } from './date-stages.ts';

const ACCEPTED_CONFIDENCE = 0.82;
/** What was made on that day is what the document tells of. */
const MADE_LONG_AGO = /\b(?:was|were|been) (?:created|made|prepared|generated)\b/i;

/** What each date role holds, and how far it can stand. Finding no date at all is no doubt. */
export function createDateDecisionFromSignals(
  signals: Partial<DateSignals> | null | undefined,
  { strategy = 'date_signal' }: { readonly strategy?: string } = {},
): DateDecision {
  const decide = (role: DateFieldKey) => decideRole(role, signals?.[role], signals?.roles?.[role], strategy);
  const fields = Object.fromEntries(DATE_ROLES.map((role) => [role, decide(role)])) as DateDecision['fields'];
  const status = overallStatus(Object.values(fields).map((field) => field.status));
  return { status, source: strategy, reviewRequired: status === 'needs_review', fields };
}

function decideRole(
  role: DateFieldKey,
  printedDate: string | null | undefined,
  selection: DateRoleSelection | undefined,
  source: string,
): DateFieldDecision {
  const value = toIsoDate(printedDate);
  const ambiguous = selection?.ambiguous ?? false;
  const confidence = selection?.confidence ?? 0;
  const evidence = selection?.evidence ?? null;
  if (value && selection?.source === JUDGED_DAY)
    return { status: 'accepted', confidence, reason: 'signs_around_day', source, evidence, ambiguous, value };
  const isDoubted = value !== null && role === 'generatedDate' && MADE_LONG_AGO.test(evidence ?? '');
  const [status, reason] = isDoubted
    ? (['needs_review', 'date_of_something_else'] as const)
    : value && ambiguous && selection?.source === 'last_day'
      ? (['needs_review', DOUBTFUL_LAST_DAY] as const)
      : judge(value, confidence, ambiguous);
  const inVainBy = selection?.inVainBy;
  return {
    status,
    confidence,
    reason,
    source,
    evidence,
    ambiguous,
    ...(value && { value }),
    ...(inVainBy && { inVainBy }),
  };
}

function judge(
  value: string | null,
  confidence: number,
  ambiguous: boolean,
): readonly [DecisionStatus, string] {
  if (!value) {
    return ambiguous ? ['needs_review', 'ambiguous_date_candidates'] : ['missing', 'date_not_detected'];
  }
  return confidence >= ACCEPTED_CONFIDENCE && !ambiguous
    ? ['accepted', 'role_labeled_date_signal']
    : ['estimated', 'weak_or_partial_date_signal'];
}

function overallStatus(statuses: readonly DecisionStatus[]): DecisionStatus {
  if (statuses.includes('needs_review')) return 'needs_review';
  return statuses.includes('estimated') ? 'estimated' : 'accepted';
}
