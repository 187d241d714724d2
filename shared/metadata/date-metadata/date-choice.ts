import type { DateFieldKey } from '../records/field-candidate.ts';
import { isGenericDateLine, isPlaceInSeries } from './date-scores.ts';

/** One reading of one date for one role. */
export interface DateRoleCandidate {
  readonly role: DateFieldKey;
  readonly value: string;
  readonly evidence: string;
  readonly score: number;
  readonly confidence: number;
}

export interface DateRoleSelection {
  readonly value: string | null;
  readonly evidence: string | null;
  readonly confidence: number;
  /** Two different dates scored too closely to choose. */
  readonly ambiguous: boolean;
  readonly candidateCount: number;
  /** Set by whoever fills the role from another reader. */
  readonly source?: string;
  readonly label?: string;
  readonly reason?: string;
  /** The line of the paper by which nobody may have to pay on that day. */
  readonly inVainBy?: string | undefined;
}

const MINIMUM_SCORE = 4;
/** "Date" with words that no rule knows may be that of anything. */
const MINIMUM_ISSUE_SCORE = 6;
/** Two dates whose scores lie no further apart compete. */
const CLOSE_SCORES = 1;
const CERTAIN_SCORE = 9;

/** The date of a role, or none where two compete. */
export function chooseDate(role: DateFieldKey, all: readonly DateRoleCandidate[]): DateRoleSelection {
  const minimumScore = role === 'issueDate' ? MINIMUM_ISSUE_SCORE : MINIMUM_SCORE;
  const candidates = all
    .filter((candidate) => candidate.role === role)
    .toSorted((left, right) => right.score - left.score || right.confidence - left.confidence);
  const candidateCount = candidates.length;
  const [best, second] = candidates;
  if (!best || best.score < minimumScore) {
    return { value: null, evidence: null, confidence: 0, ambiguous: false, candidateCount };
  }
  const isContested =
    second !== undefined &&
    second.score >= minimumScore &&
    best.score - second.score <= CLOSE_SCORES &&
    best.value !== second.value;
  const eligible = candidates.filter(({ score }) => score >= minimumScore);
  const chosen = isContested ? settle(role, best, eligible) : best;
  if (!chosen) {
    const confidence = roundToHundredths(best.confidence * 0.6);
    return { value: null, evidence: null, confidence, ambiguous: true, candidateCount };
  }
  const { value, evidence, confidence } = chosen;
  return { value, evidence, confidence, ambiguous: false, candidateCount };
}

/** The first line captioned just "Date:" gives the issue date; of a series of doses the last one counts. */
function settle(
  role: DateFieldKey,
  best: DateRoleCandidate,
  eligible: readonly DateRoleCandidate[],
): DateRoleCandidate | null {
  if (role === 'issueDate' && isGenericDateLine(best.evidence)) return best;
  if (role === 'eventDate' && eligible.every(({ evidence }) => isPlaceInSeries(evidence))) {
    return eligible.reduce((latest, candidate) => (candidate.value > latest.value ? candidate : latest));
  }
  return null;
}

export function confidenceOf(score: number): number {
  return Math.min(1, Math.max(0, roundToHundredths(score / CERTAIN_SCORE)));
}

function roundToHundredths(value: number): number {
  return Math.round(value * 100) / 100;
}
