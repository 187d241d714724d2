/*
 * Turns captions, document shapes and short windows of lines into proposals, and these into ranked
 * identifier items. A shared table of caption rules gives each number its key and score, and words
 * elsewhere in the document or the evidence can change both. Proposals are merged in a fixed order
 * in which the first one accepted for a key and value wins. Sorting, cutting and the comparison
 * with a second reader come last, because they need the whole set.
 */
import { cleanBlockText } from '../../text/block-text.ts';
import { comparableText } from '../../text/text-forms.ts';
import { wholeWords } from '../../text/word-patterns.ts';
import { CompactText } from '../identifier-metadata/compact-text.ts';
import { findPhrase, squeeze } from '../identifier-metadata/flexible-phrase.ts';
import { canonicalizeIdentifier } from '../identifier-metadata/identifier-canonicalizer.ts';
import { enrichIdentifierFamily } from '../identifier-metadata/identifier-family-resolver.ts';
import type { IdentifierKey } from '../identifier-metadata/identifier-keys.ts';
import { classifyIdentifierShape } from '../identifier-metadata/identifier-screening.ts';
import { areScoresClose } from '../identifier-metadata/identifier-signals.ts';
import { compactIdentifierValue } from '../identifier-metadata/identifier-text.ts';
import { hasValidVerhoeffChecksum } from '../identifier-metadata/verhoeff.ts';
import type { IdentifierItem, IdentifierSignals } from '../records/identifier-records.ts';
import type { LabelValueSignal } from '../records/label-value-signal.ts';
import { findDocumentShapes, type LayoutIdentifierProposal } from './document-shapes.ts';
import { buildLayoutLinesForExtraction, type ExtractionLine } from './extraction-lines.ts';
import { type IdentifierCaptionRule, LAYOUT_IDENTIFIER_LABELS } from './identifier-caption-rules.ts';
import { extractCandidateTokens } from './identifier-tokens.ts';
import { extractLayoutLabelValueSignals, type LabelValueOptions } from './label-value-signals.ts';

export interface LayoutIdentifierOptions extends LabelValueOptions {
  /**
   * Items are built with "Other" when this is absent, while the shape finder gets an empty string.
   */
  readonly docType?: string;
  /** A second reader's text: a value that it holds too is confirmed. */
  readonly comparisonText?: unknown;
  /** Read from the text and the layout when absent. */
  readonly labelValueSignals?: readonly LabelValueSignal[] | null;
  /**
   * Zero counts as absent and gives the default of eight.
   */
  readonly maxIdentifiers?: number;
}

/** What the whole document says about the kinds of its numbers. */
interface DocumentContext {
  readonly text: string;
  readonly normalized: string;
}

/**
 * Holds for the line windows; the reader of captioned values falls back to its own limit of 800.
 */
const MAX_LINES = 900;
const MAX_IDENTIFIERS = 8;
const WINDOW_LINES = 3;
/**
 * Counts per caption and line window. Numbers inside a captioned value are not limited by it.
 */
const TOKENS_PER_CAPTION = 4;
const EVIDENCE_LENGTH = 260;
const LONGEST_CAPTION_WORDS = 7;

/** "IFSC: MERB0000451" belongs to no caption above it. */
const CAPTION_AND_VALUE = /^[a-z][^:=|]*[:=|]\s*\S/i;

/**
 * Pairs from words, tables and geometry match. "layout_inline_label_value" doesn't, nor does a
 * source that begins with "normalized_", so those are rated by score.
 */
const COORDINATE_SOURCE = /^layout_(?:word|table|geometry)/;
const PROPERTY_WORDS = wholeWords(
  'e stamp|non judicial|stamp duty|transfer deed|lease deed|sale deed|registry|registrar|property',
);
const LOAN_WORDS = wholeWords('loan|borrower|emi|outstanding');

const DATE_WORDS = wholeWords('date|dated|dt|dob|birth|issue|issued|expiry|valid|year');
const POSTAL_WORDS = wholeWords('pin|pincode|postal|zip|address|sector|road|street|district|state|india');

/** Proposes a document's identifiers from its captions, wherever their values stand on the page. */
export function extractLayoutIdentifierSignals(
  rawText: unknown,
  options: LayoutIdentifierOptions = {},
): IdentifierSignals {
  const text = cleanBlockText(rawText);
  const docType = options.docType ?? 'Other';
  const document = { text, normalized: comparableText(text) };
  // An empty list is taken as given; only null or undefined starts the reading of pairs.
  const signals = options.labelValueSignals ?? extractLayoutLabelValueSignals(text, options);
  const lines = buildLayoutLinesForExtraction(text, {
    ...options,
    maxLines: options.maxLines || MAX_LINES,
  });
  // The order decides who keeps a value found more than once under a key. Captioned pairs come
  // first, then shapes, and the windows, which look at the text most loosely, fill in what is
  // left.
  const proposals = [
    ...proposeFromLabelValues(signals, document),
    ...findDocumentShapes(text, document.normalized, options.docType ?? ''),
    ...proposeFromLineWindows(lines, document),
  ];

  const candidates = createItems(proposals, new CompactText(text), docType);
  const comparison = new CompactText(options.comparisonText);
  // Equal scores are ordered by confidence, and items equal in both stay in the order they were
  // found, as the sort is stable. Ranks are given after the cut, so they run from 1 without gaps.
  const items = candidates
    .toSorted((left, right) => (right.score ?? 0) - (left.score ?? 0) || right.confidence - left.confidence)
    .slice(0, options.maxIdentifiers || MAX_IDENTIFIERS)
    .map((item, place) => ({
      ...item,
      rank: place + 1,
      crossReaderConfirmed: comparison.includes(item.canonicalValue),
    }));
  // The count covers all candidates, but ambiguity and review look only at the items that survived
  // the cut.
  return {
    items,
    candidateCount: candidates.length,
    rejected: [],
    ambiguous: areScoresClose(items),
    reviewRequired: items.some(({ status }) => status !== 'accepted'),
  };
}

/** Captioned values whose caption names an identifier. */
function proposeFromLabelValues(
  signals: readonly LabelValueSignal[],
  document: DocumentContext,
): LayoutIdentifierProposal[] {
  return signals.flatMap(({ label, normalizedLabel, value, source, evidence }) => {
    // The value goes along because the rule for immigration receipts depends on its form.
    const named = labelRuleFor(label || normalizedLabel, value);
    if (!named || isNoCaption(label)) return [];
    const rule = inferKeyForRule(named, document, evidence ?? '');
    const confidence = COORDINATE_SOURCE.test(source) ? { confidence: 0.88 } : {};
    // One value can hold several numbers, and each becomes a proposal. The extra point puts a
    // paired value ahead of the same rule's find in a line window: a policy number gets 9 here and
    // 8 there.
    return extractCandidateTokens(value, rule.key).map((token) => ({
      key: rule.key,
      label: rule.label,
      value: token,
      evidence: evidence || `${label}: ${value}`,
      source: `${source || 'layout_label_value'}_identifier`,
      score: rule.score + 1,
      ...confidence,
    }));
  });
}

/** A whole row of captions, a caption with its value, and one that asks for somebody else's number. */
function isNoCaption(label: string): boolean {
  // Eight words are too many for a caption, and four digits in a row suggest that a value was
  // caught with it. The apostrophe may be missing, so "Employers Name" is refused like "Employer's
  // Name".
  return (
    label.split(/\s+/).length > LONGEST_CAPTION_WORDS ||
    /\d{4}/.test(label) ||
    /\b(?:employer|spouse)['’]?s\b/i.test(label)
  );
}

/** Numbers behind a caption on its line, or else on one of the next two. */
function proposeFromLineWindows(
  lines: readonly ExtractionLine[],
  document: DocumentContext,
): LayoutIdentifierProposal[] {
  // Windows overlap, so a caption on the third line is met again in the next two windows. The
  // repeated finds are harmless, since createItems keeps a value once for its key.
  return lines.flatMap((line, index) => {
    const window = lines
      .slice(index, index + WINDOW_LINES)
      .map(({ text }) => text)
      .join('\n');
    // True for every window that reaches the last line: with five lines, from the third line on.
    const isEnd = index + WINDOW_LINES >= lines.length;
    const squeezed = squeeze(window);
    const evidence = window.replaceAll('\n', ' ');
    const confidence = line.source === 'qwen_vision_ocr' ? { confidence: 0.84 } : {};
    return LAYOUT_IDENTIFIER_LABELS.flatMap((named) => {
      const match = firstMatch(named, window, squeezed);
      if (!match) return [];
      const rule = inferKeyForRule(named, document, evidence);
      const behind = window.slice(match.index + match[0].length);
      // A caption with nothing behind it is tried again in a later window, which shows the lines
      // below. At the end of the text there are none, so the whole window is read instead:
      // "K123456789" above a closing "Policy Number" is still found.
      return tokensBehind(behind.trim() || !isEnd ? behind : window, rule.key).map((value) => ({
        key: rule.key,
        label: rule.label,
        value,
        evidence,
        source: 'layout_context_identifier',
        score: rule.score,
        ...confidence,
      }));
    });
  });
}

/** The numbers on the rest of a caption's line, else on the next line that has them and no caption of its own. */
function tokensBehind(text: string, key: IdentifierKey): readonly string[] {
  const [rest = '', ...following] = text.split('\n');
  // Lines are read one at a time so that digits from two of them never join into one number. Only
  // the following lines are tested for a caption of their own; the rest of the caption's line is
  // read in any case.
  for (const line of [rest, ...following.filter((next) => !CAPTION_AND_VALUE.test(next))]) {
    const tokens = extractCandidateTokens(line, key).slice(0, TOKENS_PER_CAPTION);
    if (tokens.length > 0) return tokens;
  }
  return [];
}

/**
 * The strongest rule that the caption names in whole words. "Receipt Number" also stands on immigration notices: it
 * means theirs only when the value has their form.
 */
function labelRuleFor(caption: string, value: string): IdentifierCaptionRule | null {
  const text = cleanBlockText(caption);
  // The blanks at both ends let a phrase match only as whole words, even at the edges: " pan " is
  // not in " japan code ".
  const words = ` ${comparableText(text)} `;
  const squeezed = squeeze(text);
  // A rule fits by its normalized phrase or by the looser phrase search. Among those that fit the
  // highest score wins, and on a tie the one earlier in the table, so the order of the rules
  // matters. For "EAC1234567890" the immigration rule passes the filter and beats the plain
  // receipt rule; for "RC-2024-00981" it is filtered out.
  return LAYOUT_IDENTIFIER_LABELS.filter(
    (rule) =>
      rule.phrases.some((phrase) => words.includes(` ${phrase.normalized} `)) ||
      firstMatch(rule, text, squeezed) !== null,
  )
    .filter(({ key }) => key !== 'uscis_receipt_number' || extractCandidateTokens(value, key).length > 0)
    .reduce<IdentifierCaptionRule | null>(
      (best, rule) => (best && best.score >= rule.score ? best : rule),
      null,
    );
}

function firstMatch(
  { phrases }: IdentifierCaptionRule,
  text: string,
  squeezed: string,
): RegExpExecArray | null {
  // The order of the phrases decides, not their place in the text. The match's end is where the
  // search for numbers begins, so a short phrase listed before a longer one would leave part of
  // the caption behind it.
  for (const phrase of phrases) {
    const match = findPhrase(phrase, text, squeezed);
    if (match) return match;
  }
  return null;
}

/** Some captions mean another kind of number on documents of a kind. */
function inferKeyForRule(
  rule: IdentifierCaptionRule,
  document: DocumentContext,
  evidence: string,
): IdentifierCaptionRule {
  // A word anywhere in the document is enough, so a single "sale deed" changes the key of every
  // certificate caption in it. Each branch below returns a copy, because the rules are shared by
  // all calls.
  const says = (words: RegExp) => words.test(document.normalized) || words.test(comparableText(evidence));
  const { key, score } = rule;
  if (key === 'application_number' && says(/certificate ?of ?registration/)) {
    return { ...rule, key: 'registration_number', label: 'Registration Number', score: score + 1 };
  }
  if ((key === 'certificate_number' || key === 'document_id') && says(PROPERTY_WORDS)) {
    const label = rule.label === 'Certificate Number' ? 'E-Stamp Certificate Number' : 'Registration Number';
    return { ...rule, key: 'registration_number', label, score: score + 1 };
  }
  if (key === 'account_number' && says(LOAN_WORDS)) {
    return { ...rule, key: 'loan_account_number', label: 'Loan Account Number', score: score + 1 };
  }
  return rule;
}

/** The proposals that can be identifiers, each value once for its key. */
function createItems(
  proposals: readonly LayoutIdentifierProposal[],
  text: CompactText,
  docType: string,
): IdentifierItem[] {
  // The key is part of the identity, so one number found under two keys gives two items. The map
  // keeps the order of the proposals, on which ties in the later sort rest.
  const items = new Map<string, IdentifierItem>();
  for (const proposal of proposals) {
    const { key, label, evidence, source, score } = proposal;
    const form = canonicalizeIdentifier(proposal.value, { label });
    const canonicalValue = form.canonicalValue || cleanBlockText(proposal.value);
    const identity = `${key}:${compactIdentifierValue(canonicalValue).toLowerCase()}`;
    // A refused proposal leaves no trace in the map. The same value can still enter through a
    // later proposal whose evidence has no date or postal words.
    if (items.has(identity) || isLikelyBadIdentifier(canonicalValue, evidence)) continue;
    const shape = classifyIdentifierShape(canonicalValue, key);
    // Null means that no check digit was tested. Only a false result sends the item to review.
    const checksumValid = shape === 'aadhaar_12_digit' ? hasValidVerhoeffChecksum(canonicalValue) : null;
    // A score of 9 gives 0.845 and one of 10 gives 0.87; from 14 on the cap of 0.96 holds.
    const confidence = proposal.confidence ?? Math.min(0.96, Math.round(620 + score * 25) / 1000);
    // The number in the id follows the order of finding across all keys, not the rank. The rank
    // and the second reader's confirmation get their final values after sorting, in
    // extractLayoutIdentifierSignals.
    const item = {
      id: `${key}_${items.size + 1}`,
      key,
      label,
      value: form.displayValue || canonicalValue,
      rawValue: form.rawValue || canonicalValue,
      canonicalValue,
      confidence: Math.min(0.98, Math.max(0.5, confidence)),
      evidence: cleanBlockText(evidence).slice(0, EVIDENCE_LENGTH),
      source,
      status: checksumValid === false ? ('needs_review' as const) : ('accepted' as const),
      reason: 'layout_label_value_identifier',
      isPrimaryDocumentId: true,
      rank: 1,
      score,
      shape,
      checksumValid,
      occurrenceCount: text.count(canonicalValue),
      crossReaderConfirmed: false,
    };
    items.set(identity, enrichIdentifierFamily(item, { docType, evidence, label }));
  }
  return [...items.values()];
}

/** Whether a value is too short or too long, or a date or postal code by what stands around it. */
function isLikelyBadIdentifier(value: string, evidence: string): boolean {
  const compact = compactIdentifierValue(value);
  // Lengths of 5 and 40 still pass, and a value without a digit is refused at any length.
  if (compact.length < 5 || compact.length > 40 || !/\d/.test(compact)) return true;
  if (/^\d{1,2}\/\d{1,2}\/\d{2,4}$/.test(value)) return true;
  // Short runs of digits are refused only with a telling word in the evidence. Five digits are
  // tested for a postal code, seven and eight for a date, and six for both, so 560001 falls beside
  // a word such as "pin" but passes alone.
  return (
    (/^\d{6,8}$/.test(compact) && DATE_WORDS.test(evidence)) ||
    (/^\d{5,6}$/.test(compact) && POSTAL_WORDS.test(evidence))
  );
}
