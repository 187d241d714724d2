import { confidenceOf } from '../../text/number-forms.ts';
import { cleanText } from '../../text/text-forms.ts';
import type { TitleTrustDecision } from '../records/classification-records.ts';
import type { TitleCandidate } from '../records/field-candidate.ts';
import type { FieldResolution } from '../records/field-resolution.ts';
import {
  isSubtypeEquivalent,
  shouldNormalizeTitleToSubtype,
  type TitleContext,
  titleCandidateRejectionReason,
  titleCandidateScoreAdjustment,
} from '../titles/title-quality.ts';
import { resolveTitleTrustDecision } from '../titles/title-trust.ts';
import { isDocumentHeading } from '../titles/title-vocabulary.ts';
import { clamp, comparedValue, nothingSelected, rank, type Scored, screen, uniqueBy } from './ranking.ts';

export const FILE_NAME_SOURCE = 'filename_fallback';

const MAX_ALTERNATES = 4;
const DEFAULT_CONFIDENCE = 0.6;
const SHORTEST_FILE_NAME = 3;
const LONGEST_FILE_NAME = 160;

/** A title of so few words gives way to a heading of so many that names the same document. */
const FEW_WORDS = 3;
const MANY_WORDS = 5;
const DESCRIPTIVE_MARGIN = 0.25;

/** What the document is called. */
export function resolveDocumentTitle(
  candidates: readonly TitleCandidate[],
  context: TitleContext,
): FieldResolution<TitleCandidate> {
  const titles = candidates.map(normalizeTitle).map((title) => foldIntoSubtype(title, context));
  const distinct = uniqueBy(titles, ({ value }) => comparedValue(value));
  const { valid, rejected } = screen(distinct, (title) => rejectionReason(title, context));
  const ranked = rank(
    valid,
    ({ value, confidence, score }) =>
      confidenceOf(confidence, DEFAULT_CONFIDENCE) +
      clamp(score ?? 0, 0, 20) / 50 +
      titleCandidateScoreAdjustment(value, context) / 50,
  );
  const selected = preferDescriptiveTitle(ranked, context.documentSubtype);
  if (!selected) return { ...nothingSelected('no_valid_title_candidate', rejected), reviewRequired: true };
  const isFileName = selected.source === FILE_NAME_SOURCE;
  return {
    status: isFileName ? 'estimated' : 'accepted',
    selected,
    alternates: ranked.filter((title) => title !== selected).slice(0, MAX_ALTERNATES),
    rejected,
    reason: isFileName ? FILE_NAME_SOURCE : 'schema_title_selected',
    reviewRequired: selected.status === 'needs_review',
    confidence: confidenceOf(selected.confidence),
  };
}

/** Whether the chosen title may be shown, judged beside every title that was proposed. */
export function resolveSelectedTitleTrust(
  { selected, alternates, rejected, reason, confidence }: FieldResolution<TitleCandidate>,
  proposed: readonly TitleCandidate[],
  context: TitleContext,
): TitleTrustDecision {
  if (!selected?.value) {
    return {
      trusted: false,
      evidence: [],
      reason: 'missing_positive_title_evidence',
      rejectedReason: null,
      confidence: null,
    };
  }
  return resolveTitleTrustDecision(selected.value, {
    ...context,
    source: selected.source,
    reason: selected.reason || reason,
    confidence: confidence || confidenceOf(selected.confidence),
    evidence: selected.evidence,
    lineIndex: selected.lineIndex,
    score: selected.score,
    candidates: [...proposed, selected, ...alternates, ...rejected],
  });
}

function normalizeTitle(candidate: TitleCandidate): TitleCandidate {
  const value = cleanText(candidate.value);
  return {
    ...candidate,
    value,
    source: cleanText(candidate.source) || 'title_candidate',
    reason: cleanText(candidate.reason) || 'candidate',
    evidence: cleanText(candidate.evidence) || value,
    lineIndex: candidate.lineIndex ?? null,
  };
}

/** A line that is the subtype or a part of its name takes the whole name. */
function foldIntoSubtype(title: TitleCandidate, context: TitleContext): TitleCandidate {
  const isNamed = shouldNormalizeTitleToSubtype(title.value, context.documentSubtype);
  return isNamed && !rejectionReason(title, context)
    ? { ...title, value: cleanText(context.documentSubtype) }
    : title;
}

function rejectionReason({ value, source }: TitleCandidate, context: TitleContext): string {
  if (source !== FILE_NAME_SOURCE) return titleCandidateRejectionReason(value, context);
  const isTitle = value.length >= SHORTEST_FILE_NAME && value.length <= LONGEST_FILE_NAME;
  return isTitle ? '' : 'title_length_invalid';
}

/** The best title, or a longer heading close behind it that says the same and more. */
function preferDescriptiveTitle(
  [top, ...others]: readonly Scored<TitleCandidate>[],
  subtype: string | null | undefined,
): Scored<TitleCandidate> | undefined {
  if (!top || !isSubtypeEquivalent(top.value, subtype) || countWords(top.value) > FEW_WORDS) return top;
  const descriptive = others.find(
    ({ value, resolverScore }) =>
      isDocumentHeading(value) &&
      countWords(value) >= MANY_WORDS &&
      resolverScore >= top.resolverScore - DESCRIPTIVE_MARGIN &&
      (isSubtypeEquivalent(value, subtype) || comparedValue(value).includes(comparedValue(top.value))),
  );
  return descriptive ?? top;
}

function countWords(title: string): number {
  return title.split(' ').length;
}
