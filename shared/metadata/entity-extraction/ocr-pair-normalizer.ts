import { comparableWords, holdsWords } from '../../text/comparable-words.ts';
import { cleanText, comparableText } from '../../text/text-forms.ts';
import type { LooseFieldPair } from '../pipeline-contracts.ts';
import type { EntityCandidate } from '../records/entity-enrichment.ts';
import type { EntityEvidenceRef } from '../records/evidence-ref.ts';
import type { LabelValueSignal } from '../records/label-value-signal.ts';
import type { FieldPair } from '../records/reader-sources.ts';
import { mapLabelToRole } from './caption-role-rules.ts';
import { findEvidenceRef } from './entity-normalizer.ts';
import type { CaptionFamily } from './family-caption-role.ts';
import { resolveFieldPairSource } from './field-pair-sources.ts';

export const SOURCE = 'ocr_field_pair_candidate';
export const DERIVATION_FAMILY = 'ocr_field_pair';
const PROVIDER = 'ocr_field_pairs';

/** Of the signal of a pair that the document's own text confirms. */
export const PAIR_CONFIDENCE = 0.86;
/** The most that a value can reach which only another reading of the page holds. */
export const UNCORROBORATED_PAIR_CONFIDENCE = 0.6;
/** From this share of pairs that repeat their caption on, the producer echoed the page and read nothing. */
export const MAX_SELF_REFERENTIAL_RATIO = 0.5;
const MIN_PAIRS_FOR_RATIO_CHECK = 3;
const MAX_REJECTED_DETAIL = 40;

/** Where the value of a pair was found again. `transcription` also when nothing had to be proved. */
export type PairGrounding = 'transcription' | 'secondary_reader_only';

export interface ScreenedPair extends FieldPair {
  readonly grounding: PairGrounding;
}

export interface RejectedPair extends FieldPair {
  readonly reason:
    | 'empty_value'
    | 'self_referential'
    | 'ungrounded_in_any_reader'
    | 'label_not_mappable'
    | 'no_evidence_ref';
}

export interface PairScreen {
  /** The producer echoed the document: none of its pairs is trusted. */
  readonly rejectedWholesale: boolean;
  readonly kept: readonly ScreenedPair[];
  readonly rejected: readonly RejectedPair[];
  readonly selfReferential: number;
  readonly pairs: number;
}

export interface PairScreenOptions {
  /** Other readings of the same pages. */
  readonly secondaryTexts?: readonly string[];
  readonly minPairsForRatioCheck?: number;
}

export interface PairNormalizerOptions extends PairScreenOptions, CaptionFamily {
  /** Refused pairs are texts of the document, and so are told only when asked for. */
  readonly includeRejectedDetail?: boolean;
}

export type PairDiagnostics =
  | {
      readonly status: 'rejected';
      readonly source: string;
      readonly reason: 'majority_self_referential';
      readonly pairs: number;
      readonly selfReferential: number;
      readonly detail: string;
    }
  | {
      readonly status: 'ok' | 'empty';
      readonly source: string;
      readonly pairs: number;
      readonly accepted: number;
      readonly rejected: number;
      readonly selfReferential: number;
      readonly rejectedDetail?: readonly RejectedPair[];
    };

type IncomingPairs = readonly LooseFieldPair[] | null | undefined;

/** Parts the pairs that the page shows from those that a producer made up. Every use of pairs goes through here. */
export function screenOcrPairs(
  pairs: IncomingPairs,
  transcriptionText: string | null | undefined,
  options: PairScreenOptions = {},
): PairScreen {
  const incoming = (pairs ?? []).map(cleanPair);
  const selfReferential = incoming.filter(isSelfReferential).length;
  const counts = { selfReferential, pairs: incoming.length };
  const { minPairsForRatioCheck = 0 } = options;
  const enoughPairs = minPairsForRatioCheck > 0 ? minPairsForRatioCheck : MIN_PAIRS_FOR_RATIO_CHECK;
  if (incoming.length >= enoughPairs && selfReferential / incoming.length >= MAX_SELF_REFERENTIAL_RATIO)
    return { rejectedWholesale: true, kept: [], rejected: [], ...counts };

  const transcription = comparableWords(transcriptionText);
  const secondary = (options.secondaryTexts ?? []).map(comparableWords);
  const kept: ScreenedPair[] = [];
  const rejected: RejectedPair[] = [];
  for (const pair of incoming) {
    const grounding = groundingOf(pair, transcription, secondary);
    if (pair.value === '') rejected.push({ ...pair, reason: 'empty_value' });
    else if (isSelfReferential(pair)) rejected.push({ ...pair, reason: 'self_referential' });
    else if (!grounding) rejected.push({ ...pair, reason: 'ungrounded_in_any_reader' });
    else kept.push({ ...pair, grounding });
  }
  return { rejectedWholesale: false, kept, rejected, ...counts };
}

/** Makes an entity, with the role that its caption gives it, of every pair that the document bears out. */
export function normalizeOcrPairs(
  pairs: IncomingPairs,
  transcriptionText: string | null | undefined,
  options: PairNormalizerOptions = {},
): { readonly entities: readonly EntityCandidate[]; readonly diagnostics: PairDiagnostics } {
  const screen = screenOcrPairs(pairs, transcriptionText, options);
  const { selfReferential } = screen;
  if (screen.rejectedWholesale) {
    const diagnostics: PairDiagnostics = {
      status: 'rejected',
      source: SOURCE,
      reason: 'majority_self_referential',
      pairs: screen.pairs,
      selfReferential,
      detail: 'The model echoed the document back rather than reading its fields.',
    };
    return { entities: [], diagnostics };
  }

  const texts = [transcriptionText ?? '', ...(options.secondaryTexts ?? [])];
  const entities: EntityCandidate[] = [];
  const rejected = [...screen.rejected];
  for (const { grounding, ...pair } of screen.kept) {
    const mapping = mapLabelToRole(pair.label, options);
    const evidenceRef = mapping && locatePair(pair, texts);
    if (!mapping) rejected.push({ ...pair, reason: 'label_not_mappable' });
    else if (!evidenceRef) rejected.push({ ...pair, reason: 'no_evidence_ref' });
    else {
      const number = entities.length + 1;
      entities.push({
        id: `${mapping.type}_ocr_pair_${number}`,
        type: mapping.type,
        suggestedRole: mapping.role,
        rootCandidateId: `ocr_pair_${mapping.type}_${number}`,
        evidenceRef,
        ...describePair(pair, grounding),
      });
    }
  }
  const diagnostics: PairDiagnostics = {
    status: entities.length > 0 ? 'ok' : 'empty',
    source: SOURCE,
    pairs: screen.pairs,
    accepted: entities.length,
    rejected: rejected.length,
    selfReferential,
    ...(options.includeRejectedDetail === true && { rejectedDetail: rejected.slice(0, MAX_REJECTED_DETAIL) }),
  };
  return { entities, diagnostics };
}

/** The pairs as captioned values for the rules, also those whose caption gives no role. */
export function toLabelValueSignals(
  pairs: IncomingPairs,
  transcriptionText: string | null | undefined,
  options: PairScreenOptions = {},
): LabelValueSignal[] {
  return screenOcrPairs(pairs, transcriptionText, options).kept.map(({ label, value, grounding }) => ({
    label,
    normalizedLabel: comparableText(label),
    value,
    source: SOURCE,
    lineIndex: null,
    confidence: grounding === 'transcription' ? PAIR_CONFIDENCE : UNCORROBORATED_PAIR_CONFIDENCE,
    grounding,
    layoutDerived: true,
  }));
}

/** Whether the value only repeats its caption, or the Latin half of a bilingual one. */
export function isSelfReferential({ label, value }: LooseFieldPair): boolean {
  const words = comparableWords(value);
  return words !== '' && (words === comparableWords(label) || words === comparableText(label));
}

function cleanPair(pair: LooseFieldPair): FieldPair {
  return {
    label: cleanText(pair.label),
    value: cleanText(pair.value),
    source: resolveFieldPairSource(pair.source).id,
  };
}

/** Where the value stands as whole words; null when it must stand somewhere and does not. */
function groundingOf(
  { value, source }: FieldPair,
  transcription: string,
  secondary: readonly string[],
): PairGrounding | null {
  const words = comparableWords(value);
  if (!resolveFieldPairSource(source).requiresGrounding || holdsWords(transcription, words))
    return 'transcription';
  if (secondary.some((text) => holdsWords(text, words))) return 'secondary_reader_only';
  return transcription === '' ? 'transcription' : null;
}

function locatePair(pair: FieldPair, texts: readonly string[]): EntityEvidenceRef | null {
  for (const text of texts) {
    const found = findEvidenceRef(text, pair.value, pair.value);
    if (found) return found;
  }
  // The file's own text needs no quote: that the reading lacks it says nothing against the pair.
  return resolveFieldPairSource(pair.source).verbatim
    ? { start: 0, end: 0, quote: quoteOf(pair), synthetic: true }
    : null;
}

function describePair(pair: FieldPair, grounding: PairGrounding) {
  const { label, value } = pair;
  const { id, confidence, verbatim } = resolveFieldPairSource(pair.source);
  const corroborated = grounding === 'transcription';
  return {
    value,
    sourceValue: value,
    label,
    // With its caption: only that shows when a name is somebody's relative.
    evidence: quoteOf(pair),
    confidence: corroborated ? confidence : Math.min(confidence, UNCORROBORATED_PAIR_CONFIDENCE),
    status: corroborated ? 'accepted' : 'needs_review',
    source: SOURCE,
    grounded: true,
    groundingLevel: DERIVATION_FAMILY,
    derivationFamily: DERIVATION_FAMILY,
    crossReaderConfirmed: false,
    metadata: {
      provider: PROVIDER,
      deterministicCandidate: false,
      printedLabel: label,
      layoutDerived: true,
      fieldPairSource: id,
      verbatim,
      grounding,
      corroborated,
    },
  } as const;
}

function quoteOf({ label, value }: FieldPair): string {
  return `${label}: ${value}`;
}
