/*
 * Settles which date each date field takes. resolveDates gathers the candidates of all fields into
 * one pool, drops or corrects those that possibleDate finds impossible, and lets resolveDateField
 * choose for each field from that pool. There, readings of the same day are merged before scoring,
 * so agreement strengthens a date instead of competing with it. The field results are then summed
 * up in one status. Results can be fed back in as a decision, and gatherDates takes care that
 * their doubts are not counted again.
 */
import { metadataFieldRegistry } from '../../metadata-field-registry.ts';
import { confidenceOf } from '../../text/number-forms.ts';
import { cleanText } from '../../text/text-forms.ts';
import { possibleDate } from '../date-metadata/possible-dates.ts';
import { DOUBTFUL_LAST_DAY } from '../last-days/doubtful-day.ts';
import type { DateCandidate, DateFieldKey } from '../records/field-candidate.ts';
import type { DateDecision, DateFieldDecision } from '../records/field-decision.ts';
import type { DateResolution, FieldResolution } from '../records/field-resolution.ts';
import { nothingSelected, rank, settledStatus } from './ranking.ts';

/** The dates that an extraction holds, and how it came by them. */
export type DatedExtraction = { readonly [Field in DateFieldKey]?: string | null } & {
  readonly confidence?: number;
  readonly source?: string;
};

const CONFLICT = 'conflicting_date_candidates';
const CONSENSUS = 'date_candidate_consensus';
/** Another date that scores no further below makes the choice doubtful. */
const CLOSE_SCORES = 0.15;
const MAX_ALTERNATES = 4;
const DEFAULT_CONFIDENCE = 0.5;

/** Which of the proposed dates each of the date fields takes; `today`, an ISO date, says which of them can't be. */
export function resolveDates(
  dateDecision: Partial<DateDecision> | null | undefined,
  extraction: DatedExtraction,
  today = '',
): DateResolution {
  const roles = metadataFieldRegistry.dateFieldKeys;
  // All fields are gathered before any is resolved, because a candidate listed under one field may
  // name another as its own and must reach that one.
  const candidates = roles
    .flatMap((role) => gatherDates(role, dateDecision, extraction))
    .flatMap((candidate) => {
      const value = possibleDate(
        candidate.field ?? '',
        cleanText(candidate.value),
        today,
        candidate.evidence,
      );
      // The returned value replaces the proposed one, since it may have been corrected, as with a
      // two-digit birth year.
      return value === null ? [] : { ...candidate, value };
    });
  const fields = Object.fromEntries(
    roles.map((role) => [role, resolveDateField(role, candidates)]),
  ) as DateResolution['fields'];
  const outcomes = Object.values(fields);
  const reviewRequired = outcomes.some((outcome) => outcome.reviewRequired);
  // Missing fields count neither here nor as doubt, so a document without dates ends as
  // "accepted".
  const isEstimated = outcomes.some(({ status }) => status === 'estimated');
  return {
    status: reviewRequired ? 'needs_review' : isEstimated ? 'estimated' : 'accepted',
    source: 'metadata_resolver',
    reviewRequired,
    fields,
  };
}

/** Which date one field takes. Candidates of the other fields are passed by. */
export function resolveDateField(
  role: DateFieldKey,
  candidates: readonly DateCandidate[],
): FieldResolution<DateCandidate> {
  // Keyed by the ISO date, so each day competes once however many readers proposed it.
  const dates = new Map<string, DateCandidate>();
  for (const candidate of candidates) {
    const value = cleanText(candidate.value);
    // Printed forms such as 04/05/2024 are skipped, as day and month can't be told apart.
    if (candidate.field !== role || !/^\d{4}-\d{2}-\d{2}$/.test(value)) continue;
    const date = normalizeDate(candidate, value);
    const known = dates.get(value);
    dates.set(value, known ? merge(known, date) : date);
  }

  const ranked = rank([...dates.values()], scoreDate);
  const [selected, second] = ranked;
  if (!selected) return nothingSelected('no_date_candidates');
  // The two are different days by construction, so closeness alone is a conflict: 0.8 against 0.7
  // is doubtful, 0.9 against 0.7 is not. This relies on rank putting the best first.
  const isConflict = second !== undefined && selected.resolverScore - second.resolverScore <= CLOSE_SCORES;
  const reviewRequired = isConflict || selected.status === 'needs_review' || selected.ambiguous === true;
  // A conflict outranks the other reasons. A doubtful last day keeps its reason through the
  // selection; every other candidate reason gives way to the general one.
  return {
    status: settledStatus(reviewRequired, selected.status),
    selected,
    alternates: ranked.slice(1, 1 + MAX_ALTERNATES),
    rejected: [],
    reason: isConflict
      ? CONFLICT
      : selected.reason === DOUBTFUL_LAST_DAY
        ? DOUBTFUL_LAST_DAY
        : 'schema_date_selected',
    reviewRequired,
    confidence: selected.confidence,
  };
}

function gatherDates(
  role: DateFieldKey,
  dateDecision: Partial<DateDecision> | null | undefined,
  extraction: DatedExtraction,
): DateCandidate[] {
  const entry = dateDecision?.fields?.[role];
  const proposed = (entry?.candidates ?? []).map((candidate) => ({
    ...candidate,
    field: candidate.field || role,
  }));
  const current = cleanText(extraction[role]);
  // Without a decided value the extraction's date takes its place, with the entry's details where
  // there are any.
  const decided = cleanText(entry?.value) || current;
  const candidates: DateCandidate[] = [...proposed];
  // Adding an already chosen date again would bring its doubts in as evidence. Take 0.8 chosen
  // over 0.75: marked ambiguous it would fall to 0.8 - 0.25 = 0.55, and the other date would win.
  if (decided && !isChosenCandidate(entry, decided)) {
    // Goes in front of the field's own candidates, because merge keeps the ambiguity and, short of
    // an acceptance, the status of the reading that came first.
    candidates.unshift({
      field: role,
      value: decided,
      confidence: confidenceOf(entry?.confidence, DEFAULT_CONFIDENCE),
      source: entry?.source || dateDecision?.source || 'date_decision',
      reason: entry?.reason,
      evidence: entry?.evidence,
      evidenceRef: entry?.evidenceRef,
      status: entry?.status === 'missing' ? 'estimated' : entry?.status,
      ambiguous: entry?.ambiguous,
    });
  }
  // Only a differing date is added, so the extraction can't pass for a second reader that confirms
  // the decision.
  if (current && current !== decided) {
    candidates.push({
      field: role,
      value: current,
      confidence: confidenceOf(extraction.confidence, DEFAULT_CONFIDENCE),
      source: extraction.source || 'current_metadata',
      reason: 'current_metadata',
      status: 'estimated',
    });
  }
  return candidates;
}

/**
 * Whether an earlier resolution chose the date. It then stands among the candidates as its producer proposed it, and
 * the doubts of that resolution are no evidence against it.
 */
function isChosenCandidate(entry: DateFieldDecision | undefined, value: string): boolean {
  // Date and source must both match; the same day from another producer is separate evidence.
  return (entry?.candidates ?? []).some(
    (candidate) => candidate.value === value && candidate.source === entry?.source,
  );
}

/**
 * Gives merge and scoreDate definite values to work on: blank evidence becomes null and both flags
 * become real booleans.
 */
function normalizeDate(candidate: DateCandidate, value: string): DateCandidate {
  return {
    ...candidate,
    value,
    confidence: confidenceOf(candidate.confidence, DEFAULT_CONFIDENCE),
    source: cleanText(candidate.source) || 'date_candidate',
    reason: cleanText(candidate.reason) || 'candidate',
    evidence: cleanText(candidate.evidence) || null,
    evidenceRef: candidate.evidenceRef ?? null,
    status: candidate.status ?? 'estimated',
    ambiguous: candidate.ambiguous === true,
    crossReaderConfirmed: candidate.crossReaderConfirmed === true,
  };
}

/** Two proposals of one date. From different producers they are agreement. */
function merge(known: DateCandidate, other: DateCandidate): DateCandidate {
  // The comparison also holds over several merges: once the source is the consensus, further
  // readings leave it so. A reader that repeats itself earns no bonus.
  const isAgreement = known.source !== other.source;
  // The higher confidence counts, not a sum, and one accepted reading is enough to make the merged
  // date accepted.
  return {
    ...known,
    confidence: Math.max(known.confidence, other.confidence),
    source: isAgreement ? CONSENSUS : known.source,
    reason: isAgreement ? 'independent_date_candidate_agreement' : known.reason,
    evidence: known.evidence || other.evidence,
    evidenceRef: known.evidenceRef ?? other.evidenceRef,
    status: other.status === 'accepted' ? 'accepted' : known.status,
    crossReaderConfirmed: known.crossReaderConfirmed || other.crossReaderConfirmed,
  };
}

/**
 * Review status and ambiguity cost 0.25 together, not each, so a date at 0.8 with both scores
 * 0.55.
 */
function scoreDate({ confidence, source, status, ambiguous, crossReaderConfirmed }: DateCandidate): number {
  return (
    confidence +
    (source.includes('consensus') ? 0.18 : 0) +
    (crossReaderConfirmed ? 0.12 : 0) +
    (status === 'accepted' ? 0.12 : 0) -
    (status === 'needs_review' || ambiguous ? 0.25 : 0)
  );
}
