/*
 * Rebuilds a reading's date decision so that its values and candidates have the ISO form, with an
 * entry for every date role. `preserveDate` settles one role, `preserveGroundedDateDecision`
 * derives the overall status from all of them, and `preservedDates` turns a decision into plain
 * date fields.
 */
import { DATE_ROLES } from '@korvano/shared/metadata/date-metadata/date-roles.ts';
import type { ExtractedDates } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { DateFieldKey } from '@korvano/shared/metadata/records/field-candidate.ts';
import type { DateDecision, DateFieldDecision } from '@korvano/shared/metadata/records/field-decision.ts';
import { createMissingDateDecision, missingDate } from '../date-decisions.ts';
import type { PartialExtraction } from '../extraction-stages.ts';

const NOTHING_FOUND = 'apple_nlp_candidate_discovery';
const PRESERVED = 'grounded_deterministic_date_preserved';
const SOURCE = 'deterministic_date_candidate';
const CANDIDATE_CONFIDENCE = 0.65;
/**
 * Only the shape is tested, not the calendar: 2026-02-31 would pass.
 */
const ISO_DATE = /^\d{4}-\d{2}-\d{2}$/;

/** The decision with well-formed dates alone. */
export function preserveGroundedDateDecision(reading: PartialExtraction): DateDecision {
  const base = reading.dateDecision ?? createMissingDateDecision(NOTHING_FOUND);
  const fields = Object.fromEntries(
    DATE_ROLES.map((role) => [role, preserveDate(base.fields?.[role], reading[role], base.source)]),
  ) as DateDecision['fields'];
  // A candidate without a chosen value is enough to count as found. When no role has either, the
  // status becomes missing and any earlier reason is replaced.
  const isFound = DATE_ROLES.some((role) => fields[role].value || fields[role].candidates?.length);
  return {
    ...base,
    status: isFound ? base.status || 'estimated' : 'missing',
    source: base.source || SOURCE,
    reason: isFound ? base.reason || PRESERVED : NOTHING_FOUND,
    reviewRequired: Boolean(base.reviewRequired),
    fields,
  };
}

/** The dates of the decision; where it has none, those of the reading. */
export function preservedDates(reading: PartialExtraction, { fields }: DateDecision): ExtractedDates {
  const valueOf = (role: DateFieldKey) => fields[role].value ?? reading[role] ?? null;
  return Object.fromEntries(DATE_ROLES.map((role) => [role, valueOf(role)])) as unknown as ExtractedDates;
}

function preserveDate(
  decided: DateFieldDecision | undefined,
  current: string | null | undefined,
  source: string,
): DateFieldDecision {
  // An empty decided value falls back to the reading's own, because `||` passes over empty strings
  // as well as null.
  const value = (decided?.value || current || '').trim();
  // Candidates are filtered before the emptiness check, so a role with only malformed candidates
  // and no value counts as having none.
  const candidates = (decided?.candidates ?? []).filter((candidate) => ISO_DATE.test(candidate.value));
  if (!value && candidates.length === 0) return { ...missingDate('no_date_candidates'), candidates };
  const hasCandidates = candidates.length > 0;
  // The order of the spreads matters: defaults first, then the earlier decision, then the checked
  // fields. For example, an entry marked missing with the value `14 March 2026` and a candidate
  // 2026-03-14 ends with a null value, that candidate and the status `estimated`.
  return {
    ...missingDate(),
    ...decided,
    value: ISO_DATE.test(value) ? value : null,
    candidates,
    source: decided?.source || source || SOURCE,
    reason: decided?.reason || PRESERVED,
    status:
      decided && decided.status !== 'missing' ? decided.status : hasCandidates ? 'estimated' : 'missing',
    confidence: decided?.confidence ?? (hasCandidates ? CANDIDATE_CONFIDENCE : 0),
  };
}
