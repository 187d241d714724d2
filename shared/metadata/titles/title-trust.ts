import { numberOf, scoreOf } from '../../text/number-forms.ts';
import { cleanText, comparableText, textOf, trimCharacters } from '../../text/text-forms.ts';
import type { TitleTrustDecision } from '../records/classification-records.ts';
import {
  isExplicitTitleLabel,
  isSubtypeEquivalent,
  normalizeTitleCandidatePresentation,
  type TitleContext,
  titleCandidateRejectionReason,
} from './title-quality.ts';
import { isDocumentHeading } from './title-vocabulary.ts';

/** A title as some reader or stage proposed it. */
export interface ProposedTitle {
  readonly value?: unknown;
  readonly title?: unknown;
  readonly text?: unknown;
  readonly line?: unknown;
  readonly source?: string | null;
  readonly reason?: string | null;
  readonly confidence?: number | null;
  readonly score?: number | null;
  readonly lineIndex?: number | null;
  readonly evidence?: unknown;
}

type EarlierTrust = Partial<Pick<TitleTrustDecision, 'evidence' | 'confidence'>>;

/** Where a title stands, and what speaks for it. */
export interface TitleTrustContext
  extends TitleContext,
    Omit<ProposedTitle, 'value' | 'title' | 'text' | 'line'> {
  /** Every candidate that was considered, the refused ones too. */
  readonly candidates?: readonly (ProposedTitle | null | undefined)[] | null;
  /** What earlier decisions found. It is carried into every later one. */
  readonly titleEvidence?: readonly string[] | null;
  readonly titleTrust?: EarlierTrust | null;
  readonly fieldProvenance?: {
    readonly userEdited?: boolean | null;
    readonly reviewAction?: string | null;
    readonly action?: string | null;
    readonly titleEvidence?: readonly string[] | null;
    readonly titleTrust?: EarlierTrust | null;
    readonly confidence?: number | null;
  } | null;
}

const HIGH_CONFIDENCE = 0.92;

/** Subtypes that name no particular document. */
const GENERAL_SUBTYPES: ReadonlySet<string> = new Set([
  '',
  'other',
  'document',
  'identity',
  'legal',
  'medical',
  'banking',
  'tax',
  'property',
  'education',
  'employment',
]);

/** The reader or stage behind a source, told by a part of its name. */
const SOURCE_FAMILIES: readonly (readonly [family: string, names: RegExp])[] = [
  ['pdf_text_layer', /pdfjs|pdf_text/],
  ['qwen_vision_ocr', /qwen/],
  ['native_ocr', /native|vision|ocr/],
  ['local_ai', /llm|llama|local_model/],
  ['layout_model', /layout/],
  ['trusted_metadata', /manual|trusted/],
  ['filename', /filename/],
];

/** Families that did not read the document. */
const NO_READERS: ReadonlySet<string> = new Set(['', 'filename', 'trusted_metadata']);

/** Pairs of findings that together support a title, with the reason they give. */
const SUPPORTING_PAIRS: readonly (readonly [reason: string, first: string, second: string])[] = [
  ['layout_cross_reader_title', 'layout_confirmed_heading', 'cross_reader_agreement'],
  ['layout_profile_title', 'layout_confirmed_heading', 'profile_subtype_alignment'],
  ['cross_reader_profile_title', 'cross_reader_agreement', 'profile_subtype_alignment'],
  ['high_confidence_supported_title', 'high_confidence_title', 'layout_confirmed_heading'],
  ['high_confidence_supported_title', 'high_confidence_title', 'cross_reader_agreement'],
  ['high_confidence_supported_title', 'high_confidence_title', 'profile_subtype_alignment'],
];

/**
 * Whether a title may be shown instead of the file name. A person's edit always may. Otherwise nothing must
 * speak against the title, and a printed title caption or two independent findings must speak for it.
 */
export function resolveTitleTrustDecision(
  value: unknown,
  context: TitleTrustContext = {},
): TitleTrustDecision {
  const evidence = collectTitleTrustEvidence(value, context);
  const rejection = titleCandidateRejectionReason(value, context);
  const isEdited = evidence.includes('user_edited_title');
  const support = supportOf(evidence);
  return {
    trusted: isEdited || (!rejection && support !== null),
    evidence,
    reason: (isEdited && 'user_edited_title') || rejection || support || 'missing_positive_title_evidence',
    rejectedReason: isEdited ? null : rejection || null,
    confidence: scoreOf(context.confidence),
  };
}

export function isTitleTrusted(value: unknown, context: TitleTrustContext = {}): boolean {
  return resolveTitleTrustDecision(value, context).trusted;
}

/** The keys of everything that speaks for a title, in the order in which it was found. */
export function collectTitleTrustEvidence(value: unknown, context: TitleTrustContext = {}): string[] {
  const title = cleanText(value);
  if (!title) return [];
  const candidates = [{ ...context, value: title }, ...(context.candidates ?? [])].filter(
    (candidate) =>
      candidate !== null && typeof candidate === 'object' && candidateMatchesTitle(candidate, title),
  ) as ProposedTitle[];
  const readers = new Set(candidates.map((candidate) => titleSourceFamily(candidate.source)));
  for (const family of NO_READERS) readers.delete(family);

  const findings: Readonly<Record<string, boolean>> = {
    explicit_title_label: candidates.some(hasExplicitTitleLabelSignal),
    layout_confirmed_heading: candidates.some(hasLayoutHeadingSignal),
    cross_reader_agreement: readers.size >= 2,
    profile_subtype_alignment:
      isSpecificDocumentSubtype(context.documentSubtype) &&
      isSubtypeEquivalent(title, context.documentSubtype),
    high_confidence_title: knownConfidence(context) >= HIGH_CONFIDENCE,
  };
  const found = Object.keys(findings).filter((key) => findings[key]);
  const edited = isUserEdited(context) ? ['user_edited_title'] : [];
  return [...new Set([...edited, ...earlierEvidence(context), ...found])];
}

function supportOf(evidence: readonly string[]): string | null {
  if (evidence.includes('explicit_title_label')) return 'explicit_title_label';
  const pair = SUPPORTING_PAIRS.find(
    ([, first, second]) => evidence.includes(first) && evidence.includes(second),
  );
  return pair?.[0] ?? null;
}

function isUserEdited({ fieldProvenance }: TitleTrustContext): boolean {
  const action = evidenceKey(fieldProvenance?.reviewAction || fieldProvenance?.action);
  return Boolean(fieldProvenance?.userEdited) || action === 'user_edited' || action === 'user_edited_title';
}

function earlierEvidence({ titleEvidence, titleTrust, fieldProvenance }: TitleTrustContext): string[] {
  return [
    titleEvidence,
    titleTrust?.evidence,
    fieldProvenance?.titleEvidence,
    fieldProvenance?.titleTrust?.evidence,
  ]
    .flatMap((keys) => (Array.isArray(keys) ? (keys as readonly unknown[]) : []))
    .map(evidenceKey)
    .filter(Boolean);
}

function knownConfidence({ confidence, titleTrust, fieldProvenance }: TitleTrustContext): number {
  return numberOf(confidence ?? titleTrust?.confidence ?? fieldProvenance?.confidence) ?? 0;
}

function candidateMatchesTitle(candidate: ProposedTitle, title: string): boolean {
  const proposed = comparableTitle(candidate.value || candidate.title || candidate.text);
  const wanted = comparableTitle(title);
  return proposed !== '' && wanted !== '' && (proposed.includes(wanted) || wanted.includes(proposed));
}

function comparableTitle(value: unknown): string {
  return comparableText(normalizeTitleCandidatePresentation(value));
}

function hasExplicitTitleLabelSignal(candidate: ProposedTitle): boolean {
  return (
    evidenceKey(candidate.source).includes('explicit_title_label') ||
    /explicit_title_label|label_value_title/.test(evidenceKey(candidate.reason)) ||
    isExplicitTitleLabel(candidate.evidence || candidate.line || candidate.text)
  );
}

/** Whether a reader found the title where headings stand. */
function hasLayoutHeadingSignal(candidate: ProposedTitle): boolean {
  const source = evidenceKey(candidate.source);
  const reason = evidenceKey(candidate.reason);
  if (!/visible_text|pdfjs|qwen|native|ocr|layout/.test(source)) return false;
  if (source.includes('layout') || /layout|heading_zone/.test(reason)) return true;
  const score = scoreOf(candidate.score) ?? 0;
  const line = scoreOf(candidate.lineIndex) ?? -1;
  return (
    (line >= 0 && line <= 8 && score >= 7) || (reason.includes('ranked_heading_candidate') && score >= 14)
  );
}

function titleSourceFamily(source: unknown): string {
  const key = evidenceKey(source);
  return SOURCE_FAMILIES.find(([, names]) => names.test(key))?.[0] ?? key;
}

function isSpecificDocumentSubtype(subtype: unknown): boolean {
  if (GENERAL_SUBTYPES.has(comparableText(subtype))) return false;
  const text = cleanText(subtype);
  return text.includes(' ') || isDocumentHeading(text);
}

/** "Visible Text (PDFJS)" becomes "visible_text_pdfjs". */
function evidenceKey(value: unknown): string {
  return trimCharacters(
    textOf(value)
      .toLowerCase()
      .replace(/[^a-z0-9_]+/g, '_'),
    '_',
  );
}
