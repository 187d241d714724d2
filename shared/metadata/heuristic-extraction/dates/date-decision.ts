import type { DateRoleCandidate, DateRoleSelection } from '../../date-metadata/date-choice.ts';
import { toIsoDate } from '../../date-metadata/date-normalization.ts';
import { DATE_ROLES } from '../../date-metadata/date-roles.ts';
import type { DateSignals } from '../../date-metadata/date-signals.ts';
import { DOUBTFUL_LAST_DAY } from '../../last-days/doubtful-day.ts';
import type { DateFieldKey } from '../../records/field-candidate.ts';
import type { DateDecision, DateFieldDecision, DecisionStatus } from '../../records/field-decision.ts';

const ACCEPTED_CONFIDENCE = 0.82;
const SHORT_EVIDENCE = 20;
const LEAST_SCORE = 6;
/** In characters: beyond the first pages. */
const FAR_BELOW = 6000;
/** What was made on that day is what the document tells of. */
const MADE_LONG_AGO = /\b(?:was|were|been) (?:created|made|prepared|generated)\b/i;
const START_CAPTION = /\b(?:valid from|effective|commenc\w+|with effect from|period|from)\b/i;
const ISSUE_CAPTION =
  /\b(?:issued?|dated|made|signed|executed|(?<!\b(?:effective|start|commencement|commencing) )date)\b/i;

/** What each date role holds, and how far it can stand. Finding no date at all is no doubt. */
export function createDateDecisionFromSignals(
  signals: Partial<DateSignals> | null | undefined,
  { strategy = 'date_signal', text = '' }: { readonly strategy?: string; readonly text?: string } = {},
): DateDecision {
  const decide = (role: DateFieldKey) => decideRole(role, signals?.[role], signals?.roles?.[role], strategy);
  const decided = Object.fromEntries(
    DATE_ROLES.map((role) => [role, decide(role)]),
  ) as DateDecision['fields'];
  const { issueDate } = decided;
  const isOther =
    issueDate.value &&
    (issueDate.reason === 'date_of_something_else' || isOfSomethingElse(issueDate.evidence ?? '', text));
  const ownDate = isOther ? nextIssueDate(signals?.candidates ?? [], issueDate, text) : issueDate;
  const fields = {
    ...decided,
    issueDate: isStartOfPeriod(ownDate) ? decideRole('issueDate', null, undefined, strategy) : ownDate,
  };
  const status = overallStatus(Object.values(fields).map((field) => field.status));
  return { status, source: strategy, reviewRequired: status === 'needs_review', fields };
}

/** It is known as what it is, so that nothing about it is left to ask. */
function isStartOfPeriod({ status, evidence }: DateFieldDecision): boolean {
  return status === 'needs_review' && isStartOfValidity(evidence ?? '');
}

/** The only other date that speaks for itself, in place of one that is of something else. */
function nextIssueDate(
  candidates: readonly DateRoleCandidate[],
  refused: DateFieldDecision,
  text: string,
): DateFieldDecision {
  const others = candidates.filter(
    ({ role, value, score, evidence }) =>
      role === 'issueDate' &&
      value !== refused.value &&
      score >= LEAST_SCORE &&
      !isStartOfValidity(evidence) &&
      !isOfSomethingElse(evidence, text),
  );
  const [next] = others;
  if (!next || others.some(({ value }) => value !== next.value))
    return { ...refused, status: 'needs_review', reason: 'date_of_something_else' };
  const { value, evidence, confidence } = next;
  const [status, reason] = judge(value, confidence, false);
  return { ...refused, value, evidence, confidence, status, reason };
}

/** The day on which a thing was bought, and the one beside a signature at the end, which each party writes for itself. */
function isOfSomethingElse(evidence: string, text: string): boolean {
  if (/\bpurchase date\b|\bdate of purchase\b/i.test(evidence))
    return !/\b(?:receipt|invoice|warranty)\b/i.test(text);
  const signed = evidence.slice(0, SHORT_EVIDENCE);
  // Both parties signed on one day.
  const isAgreed = text.indexOf(signed) !== text.lastIndexOf(signed);
  return /^dated?\s*:/i.test(evidence) && text.indexOf(signed) > FAR_BELOW && !isAgreed;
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
  const isDoubted =
    value !== null &&
    ((role === 'issueDate' && isStartOfValidity(evidence ?? '')) ||
      (role === 'generatedDate' && MADE_LONG_AGO.test(evidence ?? '')));
  const [status, reason] = isDoubted
    ? (['needs_review', 'date_of_something_else'] as const)
    : value && ambiguous && selection?.source === 'last_day'
      ? (['needs_review', DOUBTFUL_LAST_DAY] as const)
      : judge(value, confidence, ambiguous);
  return { status, confidence, reason, source, evidence, ambiguous, ...(value && { value }) };
}

/** What is valid from a day was often issued on another. */
function isStartOfValidity(evidence: string): boolean {
  return START_CAPTION.test(evidence) && !ISSUE_CAPTION.test(evidence);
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
