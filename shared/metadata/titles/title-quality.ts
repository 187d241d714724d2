import { cleanText, comparableText, textOf } from '../../text/text-forms.ts';
import {
  AGREEMENT_PREAMBLE_PATTERN,
  DOCUMENT_BOILERPLATE_PATTERN,
  DOCUMENT_HEADING_PATTERN,
  EXPLICIT_TITLE_LABEL,
  FIELD_LABEL_KIND_PATTERN,
  FIELD_VALUE_TOKEN_PATTERN,
  HELPER_CONTEXT_ROW,
  isDocumentHeading,
  LOCATION_SIGNALS,
  METADATA_FIELD_ROW_PATTERN,
  MODEL_COMMENTARY,
  PERSONAL_ATTRIBUTE_VALUE_PATTERN,
  PERSONAL_SIGNALS,
  READER_DIAGNOSTIC_TITLE,
  REGISTRATION_BOILERPLATE,
  STANDALONE_FIELD_LABEL,
  SUBTYPE_LABEL_PREFIX,
  TABLE_FIELDS,
} from './title-vocabulary.ts';

/** What is known of the document besides the title that is judged. */
export interface TitleContext {
  readonly providerName?: string | null;
  readonly ownerName?: string | null;
  readonly documentSubtype?: string | null;
}

export type TitleCandidateRole =
  | 'empty'
  | 'explicit_title'
  | 'field_label_value'
  | 'identifier_line'
  | 'field_label'
  | 'address_line'
  | 'document_heading'
  | 'body_text'
  | 'table_row'
  | 'ambiguous_heading';

/** A title candidate with everything that several rules ask about it. */
interface JudgedTitle {
  readonly text: string;
  readonly normalized: string;
  readonly context: TitleContext;
  readonly role: TitleCandidateRole;
  readonly isNamedBySubtype: boolean;
  /** It holds a document word, or the subtype names it. */
  readonly isHeading: boolean;
}

interface Rejection {
  readonly code: string;
  readonly holds: (title: JudgedTitle) => boolean;
}

const SHORTEST_TITLE = 3;
const LONGEST_TITLE = 160;

/** Why a line cannot be a title. The first reason that holds is given. */
const REJECTIONS: readonly Rejection[] = [
  { code: 'empty_title_candidate', holds: ({ normalized }) => normalized === '' },
  {
    code: 'title_matches_provider',
    holds: ({ normalized, context }) => normalized === comparableText(context.providerName),
  },
  {
    code: 'title_matches_owner',
    holds: ({ normalized, context }) => normalized === comparableText(context.ownerName),
  },
  textMatches('reader_diagnostic_title', READER_DIAGNOSTIC_TITLE),
  textMatches('title_is_helper_context_row', HELPER_CONTEXT_ROW),
  textMatches('title_is_ocr_commentary', MODEL_COMMENTARY),
  textMatches('title_looks_like_ocr_noise', /\uFFFD/),
  textMatches('title_is_subtype_label', SUBTYPE_LABEL_PREFIX),
  textMatches('title_is_metadata_field_row', METADATA_FIELD_ROW_PATTERN),
  textMatches('title_is_standalone_field_label', STANDALONE_FIELD_LABEL),
  textMatches('title_is_personal_attribute_value', PERSONAL_ATTRIBUTE_VALUE_PATTERN),
  roleIs('title_is_field_label_value', 'field_label_value'),
  roleIs('title_is_identifier_line', 'identifier_line'),
  roleIs('title_is_field_label', 'field_label'),
  roleIs('title_looks_like_location_block', 'address_line'),
  roleIs('title_looks_like_table_row', 'table_row'),
  {
    code: 'title_length_invalid',
    holds: ({ text }) => text.length < SHORTEST_TITLE || text.length > LONGEST_TITLE,
  },
  textMatches('title_looks_like_document_boilerplate', DOCUMENT_BOILERPLATE_PATTERN),
  textMatches('title_looks_like_registration_boilerplate', REGISTRATION_BOILERPLATE),
  {
    code: 'title_looks_like_agreement_preamble',
    holds: ({ text, isNamedBySubtype }) => !isNamedBySubtype && AGREEMENT_PREAMBLE_PATTERN.test(text),
  },
  {
    code: 'title_looks_like_location_block',
    holds: ({ text, isHeading }) => !isHeading && looksLikeLocationBlock(text),
  },
  { code: 'title_looks_like_personal_data_block', holds: looksLikePersonalDataBlock },
  {
    code: 'title_looks_like_table_row',
    holds: ({ text, isHeading }) => !isHeading && countTableFields(text) >= 3,
  },
  {
    code: 'title_has_excessive_identifier_data',
    holds: ({ text, isHeading }) => !isHeading && shareOf(/\d/g, text) > 0.22,
  },
  { code: 'title_looks_like_ocr_noise', holds: ({ text }) => isMostlySymbols(text) },
];

/** Why the value cannot be a document's title, or the empty text when it can. */
export function titleCandidateRejectionReason(value: unknown, context: TitleContext = {}): string {
  const title = judge(value, context);
  return REJECTIONS.find((rejection) => rejection.holds(title))?.code ?? '';
}

/** How much a candidate's ranking score rises or falls by its wording. Only for candidates that are not rejected. */
export function titleCandidateScoreAdjustment(value: unknown, context: TitleContext = {}): number {
  const text = normalizeTitleCandidatePresentation(value);
  let adjustment = 0;
  const isSubtype = shouldNormalizeTitleToSubtype(text, context.documentSubtype);
  // That a subtype is a kind of paper counts once.
  if (isSubtype ? DOCUMENT_HEADING_PATTERN.test(text) : isDocumentHeading(text)) adjustment += 5;
  if (AGREEMENT_PREAMBLE_PATTERN.test(text)) adjustment -= 8;
  if (isSubtype) adjustment += 6;
  if (text.length >= 4 && text.length <= 72) adjustment += 2;
  if (countPersonalSignals(text) >= 1) adjustment -= 2;
  if (countTableFields(text) >= 2) adjustment -= 2;
  if (countLocationSignals(text) >= 2) adjustment -= 3;
  return adjustment;
}

/** What part a line plays on its document. */
export function classifyTitleCandidateRole(value: unknown, context: TitleContext = {}): TitleCandidateRole {
  const text = normalizeTitleCandidatePresentation(value);
  if (!comparableText(text)) return 'empty';
  if (isExplicitTitleLabel(splitCandidateLabelValue(text)?.label)) return 'explicit_title';
  if (looksLikeFieldLabelValue(text)) return 'field_label_value';
  if (looksLikeIdentifierLine(text)) return 'identifier_line';
  if (looksLikeStandaloneFieldLabel(text)) return 'field_label';
  if (looksLikeLocationBlock(text)) return 'address_line';
  if (isDocumentHeading(text) || shouldNormalizeTitleToSubtype(text, context.documentSubtype)) {
    return 'document_heading';
  }
  if (AGREEMENT_PREAMBLE_PATTERN.test(text)) return 'body_text';
  return countTableFields(text) >= 3 ? 'table_row' : 'ambiguous_heading';
}

/** Whether the title is the subtype or a part of its name, so that the subtype's label is the better title. */
export function shouldNormalizeTitleToSubtype(value: unknown, subtype: unknown): boolean {
  const candidate = comparableText(value);
  return candidate !== '' && comparableText(subtype).includes(candidate);
}

/** The same, or the title holds the subtype's name. */
export function isSubtypeEquivalent(value: unknown, subtype: unknown): boolean {
  const expected = comparableText(subtype);
  return (
    shouldNormalizeTitleToSubtype(value, subtype) ||
    (expected !== '' && comparableText(value).includes(expected))
  );
}

/** The text as it would be printed: without tags, heading and list markers, and emphasis. */
export function normalizeTitleCandidatePresentation(value: unknown): string {
  const plain = withoutTags(textOf(value).replace(/\r?\n/g, ' '))
    .replace(/^\s{0,3}#{1,6}\s+/, '')
    .replace(/^\s*(?:[-*+•‣◦]|\d+[.)])\s+/, '')
    .replace(/\*\*([^*]+)\*\*/g, '$1')
    .replace(/__([^_]+)__/g, '$1')
    .replace(/\*([^*]+)\*/g, '$1')
    .replace(/_([^_]+)_/g, '$1')
    .replace(/`([^`]+)`/g, '$1');
  return cleanText(plain).replace(/ ([:;,.])/g, '$1');
}

/** Whether a text holds one of the captions under which documents print their own title. */
export function isExplicitTitleLabel(label: unknown): boolean {
  return EXPLICIT_TITLE_LABEL.test(comparableText(label));
}

function judge(value: unknown, context: TitleContext): JudgedTitle {
  const text = normalizeTitleCandidatePresentation(value);
  const isNamedBySubtype = shouldNormalizeTitleToSubtype(text, context.documentSubtype);
  return {
    text,
    normalized: comparableText(text),
    context,
    role: classifyTitleCandidateRole(text, context),
    isNamedBySubtype,
    isHeading: isNamedBySubtype || isDocumentHeading(text),
  };
}

/** Takes out every "<...>". A "<" that nothing closes stays, as in a machine-readable zone. */
function withoutTags(text: string): string {
  let plain = '';
  let from = 0;
  for (;;) {
    const open = text.indexOf('<', from);
    const close = open < 0 ? -1 : text.indexOf('>', open);
    if (close < 0) return plain + text.slice(from);
    const isTag = close > open + 1;
    plain += isTag ? `${text.slice(from, open)} ` : text.slice(from, close + 1);
    from = close + 1;
  }
}

/** A caption and the value behind its separator. */
function splitCandidateLabelValue(text: string): { readonly label: string; readonly value: string } | null {
  const parts = /^(.{2,80}?)(?:\s*[:#]\s*|\s+[–—-]\s+)(.{1,120})$/.exec(text);
  if (!parts) return null;
  return { label: cleanText(parts[1]).replace(/[()[\]{}]{1,80}$/, ''), value: cleanText(parts[2]) };
}

function isLabelShapedText(text: string): boolean {
  if (text.length > 80 || !/\p{L}/u.test(text) || /[.!?;]$/.test(text)) return false;
  return text.split(' ').length <= 8;
}

function looksLikeFieldLabelValue(text: string): boolean {
  const split = splitCandidateLabelValue(text);
  if (!split?.value || !isLabelShapedText(split.label) || isExplicitTitleLabel(split.label)) return false;
  return (
    FIELD_LABEL_KIND_PATTERN.test(split.label) ||
    FIELD_VALUE_TOKEN_PATTERN.test(split.value) ||
    countTableFields(split.label) >= 1 ||
    countPersonalSignals(split.label) >= 1
  );
}

function looksLikeIdentifierLine(text: string): boolean {
  if (!text || isExplicitTitleLabel(text)) return false;
  const namesIdentifier = /\b(?:number|no|id|identifier|code|reference)\b/.test(comparableText(text));
  if (namesIdentifier && FIELD_VALUE_TOKEN_PATTERN.test(text)) return true;
  const captioned = /^(\p{L}[\p{L}\p{M}\s()/&.-]{1,70})\s+[A-Z0-9<][A-Z0-9</.-]{3,}$/u.exec(text);
  return captioned !== null && FIELD_LABEL_KIND_PATTERN.test(captioned[1] ?? '');
}

function looksLikeStandaloneFieldLabel(text: string): boolean {
  return (
    isLabelShapedText(text) &&
    !isExplicitTitleLabel(text) &&
    text.split(' ').length <= 5 &&
    FIELD_LABEL_KIND_PATTERN.test(text)
  );
}

function looksLikeLocationBlock(text: string): boolean {
  if (/^(?:address|property address|location|place)\s*[:#-]/i.test(text)) return true;
  return countLocationSignals(text) >= 2 && (/[\d,]/.test(text) || text.length > 28);
}

function looksLikePersonalDataBlock({ text, isHeading, isNamedBySubtype }: JudgedTitle): boolean {
  if (isNamedBySubtype || countPersonalSignals(text) < 2) return false;
  return !isHeading || text.length > 48 || countTableFields(text) >= 2;
}

function isMostlySymbols(text: string): boolean {
  return text.length > 20 && /[a-z]/i.test(text) && shareOf(/[^\p{L}\p{M}\p{N}\s.,'&/():-]/gu, text) > 0.18;
}

function countPersonalSignals(text: string): number {
  return PERSONAL_SIGNALS.filter((signal) => signal.test(text)).length;
}

function countTableFields(text: string): number {
  return new Set(Array.from(text.matchAll(TABLE_FIELDS), ([field]) => field.toLowerCase())).size;
}

function countLocationSignals(text: string): number {
  return LOCATION_SIGNALS.filter((signal) => signal.test(text)).length;
}

/** How much of the text the characters make up. */
function shareOf(characters: RegExp, text: string): number {
  return (text.match(characters)?.length ?? 0) / text.length;
}

function textMatches(code: string, pattern: RegExp): Rejection {
  return { code, holds: ({ text }) => pattern.test(text) };
}

function roleIs(code: string, role: TitleCandidateRole): Rejection {
  return { code, holds: (title) => title.role === role };
}
