import { isRecord, listOf, membersOf } from '../../json/records.ts';
import { numberOf } from '../../text/number-forms.ts';

/**
 * What a phone and the cloud reading service agree on. Since 1.1 a request carries up to three consecutive pages of one
 * document; since 1.2 a field may tell how sure its reading is.
 */
export const CLOUD_AI_CONTRACT_VERSION = '1.2';
export const CLOUD_AI_SCHEMA_VERSION = '1.0';
/** The notice that the kit carries. */
export const CLOUD_AI_NOTICE_VERSION = '2026-10-09';
export const MAX_PAGES_PER_REQUEST = 3;

export const PROCESSING_PROFILES = ['balanced', 'high_accuracy'] as const;
export type ProcessingProfile = (typeof PROCESSING_PROFILES)[number];

export const FIELD_STATUSES = ['accepted', 'estimated', 'needs_review'] as const;
export type FieldStatus = (typeof FIELD_STATUSES)[number];

/** How sure the service is of one field. */
export interface CloudFieldQuality {
  readonly confidence: number;
  readonly status: FieldStatus;
}

/** The codes with which the service refuses. Whoever calls it branches on them, never on a message. */
export const CLOUD_AI_ERROR_CODES = Object.freeze({
  CONSENT_REQUIRED: 'CONSENT_REQUIRED',
  UNAUTHORIZED: 'UNAUTHORIZED',
  UNSUPPORTED_MEDIA: 'UNSUPPORTED_MEDIA',
  CONTENT_TOO_LARGE: 'CONTENT_TOO_LARGE',
  RATE_LIMITED: 'RATE_LIMITED',
  PROVIDER_UNAVAILABLE: 'PROVIDER_UNAVAILABLE',
  DEADLINE_EXCEEDED: 'DEADLINE_EXCEEDED',
  OUTPUT_INVALID: 'OUTPUT_INVALID',
  CONTENT_REJECTED: 'CONTENT_REJECTED',
  REQUEST_CANCELLED: 'REQUEST_CANCELLED',
  INVALID_REQUEST: 'INVALID_REQUEST',
  DUPLICATE_REQUEST: 'DUPLICATE_REQUEST',
  FEATURE_DISABLED: 'FEATURE_DISABLED',
  NOT_FOUND: 'NOT_FOUND',
  INTERNAL_ERROR: 'INTERNAL_ERROR',
});

/** Why the service opened no session, where the phone can do something about it: the only reasons it ever gives. */
export const CLOUD_AI_SESSION_REFUSAL_REASONS = Object.freeze({
  /** The one-time challenge was missing, too old or used: fetch a new one. */
  CHALLENGE: 'challenge',
  /** The service does not know the key of this install: enrol a new one. */
  UNKNOWN_INSTALL: 'unknown_install',
  /** Another request of this install came first: try again with a new challenge. */
  COUNTER: 'counter',
});

/** The regions that write 06/07 for the seventh of June. */
export const MONTH_FIRST_REGIONS: readonly string[] = Object.freeze([
  'US',
  'PR',
  'GU',
  'VI',
  'AS',
  'MP',
  'UM',
  'PH',
  'FM',
  'MH',
  'PW',
  'BZ',
]);

const MAX_TRANSCRIPTION = 100_000;
const MAX_FIELDS = 200;
const MAX_WARNINGS = 50;
const MAX_WARNING = 500;
const MAX_LABEL = 120;
const MAX_VALUE = 4000;
const MAX_EVIDENCE = 10;
const MAX_QUOTE = 1000;
const FIELD_ID = /^[a-z][a-z0-9_]{0,63}$/;

/** A reading as the service's model is to write it. */
export const EXTRACTION_RESULT_JSON_SCHEMA = {
  type: 'object',
  additionalProperties: false,
  required: ['transcription', 'fields', 'warnings', 'reviewRequired'],
  properties: {
    transcription: { type: 'string', maxLength: MAX_TRANSCRIPTION },
    fields: {
      type: 'array',
      maxItems: MAX_FIELDS,
      items: {
        type: 'object',
        additionalProperties: false,
        required: ['fieldId', 'label', 'value', 'evidence'],
        properties: {
          fieldId: { type: 'string', pattern: FIELD_ID.source },
          label: { type: 'string', minLength: 1, maxLength: MAX_LABEL },
          value: { type: ['string', 'number', 'boolean', 'null'], maxLength: MAX_VALUE },
          evidence: {
            type: 'array',
            maxItems: MAX_EVIDENCE,
            items: {
              type: 'object',
              additionalProperties: false,
              required: ['quote'],
              properties: {
                quote: { type: 'string', minLength: 1, maxLength: MAX_QUOTE },
                start: { type: ['integer', 'null'], minimum: 0 },
                end: { type: ['integer', 'null'], minimum: 0 },
              },
            },
          },
        },
      },
    },
    warnings: { type: 'array', maxItems: MAX_WARNINGS, items: { type: 'string', maxLength: MAX_WARNING } },
    reviewRequired: { type: 'boolean' },
  },
} as const;

/** How sure the service is of a field, when it said so in a form that can be believed. */
export function fieldQualityOf(field: unknown): CloudFieldQuality | undefined {
  const validation = membersOf(membersOf(field).validation);
  const confidence = numberOf(validation.confidence);
  const status = FIELD_STATUSES.find((known) => known === validation.status);
  if (!status || confidence === null || confidence < 0 || confidence > 1) return undefined;
  return { confidence, status };
}

/**
 * Whether the needle stands in the haystack, whatever their case, line breaks and compatibility forms. The service tests
 * its quotes in the same way.
 */
export function containsNormalized(haystack: string, needle: string): boolean {
  return quoteFinder(haystack)(needle);
}

/** `containsNormalized` for many quotes from one text. */
export function quoteFinder(text: string): (quote: string) => boolean {
  const normalized = normalizeQuoted(text);
  return (quote) => normalized.includes(normalizeQuoted(quote));
}

/** Lower case by Unicode alone: by the device's language a Turkish phone would miss every capital I. */
function normalizeQuoted(text: string): string {
  return text.normalize('NFKC').replace(/\s+/g, ' ').trim().toLowerCase();
}

/** Everything that is wrong with what the model wrote. Never throws. */
export function validateExtractionResult(value: unknown): {
  readonly ok: boolean;
  readonly errors: readonly string[];
} {
  const errors = isRecord(value) ? faultsOfResult(value) : ['result must be an object'];
  return { ok: errors.length === 0, errors };
}

function faultsOfResult(result: Readonly<Record<string, unknown>>): string[] {
  const { transcription, fields, warnings, reviewRequired } = result;
  const errors = unsupportedMembers('result', result, [
    'transcription',
    'fields',
    'warnings',
    'reviewRequired',
  ]);
  if (!isTextUpTo(transcription, MAX_TRANSCRIPTION))
    errors.push(`transcription must be a string of at most ${MAX_TRANSCRIPTION} characters`);
  if (!Array.isArray(fields) || fields.length > MAX_FIELDS)
    errors.push(`fields must be an array of at most ${MAX_FIELDS} entries`);
  else errors.push(...faultsOfFields(fields, typeof transcription === 'string' ? transcription : undefined));
  if (
    !Array.isArray(warnings) ||
    warnings.length > MAX_WARNINGS ||
    !warnings.every((warning) => isTextUpTo(warning, MAX_WARNING))
  )
    errors.push(`warnings must contain at most ${MAX_WARNINGS} strings`);
  if (typeof reviewRequired !== 'boolean') errors.push('reviewRequired must be boolean');
  return errors;
}

function faultsOfFields(fields: readonly unknown[], transcription: string | undefined): string[] {
  const isQuoted = transcription === undefined ? undefined : quoteFinder(transcription);
  const errors = fields.flatMap((field, index) =>
    faultsOfField(`fields[${index}]`, field, { transcription, isQuoted }),
  );
  const ids = fields.map((field) => membersOf(field).fieldId).filter((id) => typeof id === 'string' && id);
  if (new Set(ids).size !== ids.length) errors.push('field identifiers must be unique');
  return errors;
}

interface QuotedText {
  readonly transcription: string | undefined;
  readonly isQuoted: ((quote: string) => boolean) | undefined;
}

function faultsOfField(path: string, field: unknown, text: QuotedText): string[] {
  if (!isRecord(field)) return [`${path} must be an object`];
  const { fieldId, label, value, evidence } = field;
  const errors = unsupportedMembers(path, field, ['fieldId', 'label', 'value', 'evidence']);
  if (typeof fieldId !== 'string' || !FIELD_ID.test(fieldId)) errors.push(`${path}.fieldId is invalid`);
  if (!isFilledText(label, MAX_LABEL)) errors.push(`${path}.label is invalid`);
  if (value !== null && !['string', 'number', 'boolean'].includes(typeof value))
    errors.push(`${path}.value is invalid`);
  if (typeof value === 'string' && value.length > MAX_VALUE) errors.push(`${path}.value is too long`);
  const items = listOf(evidence);
  if (items.length === 0 || items.length > MAX_EVIDENCE) return [...errors, `${path}.evidence is required`];
  return [
    ...errors,
    ...items.flatMap((item, index) => faultsOfEvidence(`${path}.evidence[${index}]`, item, text)),
  ];
}

function faultsOfEvidence(path: string, item: unknown, { transcription, isQuoted }: QuotedText): string[] {
  if (!isRecord(item) || !isFilledText(item.quote, MAX_QUOTE)) return [`${path} is invalid`];
  const { quote, start, end } = item;
  const errors = unsupportedMembers(path, item, ['quote', 'start', 'end']);
  if (transcription === undefined) return errors;
  if (!isQuoted?.(quote as string)) errors.push(`${path} is not grounded in transcription`);
  const hasSpan = (start ?? null) !== null || (end ?? null) !== null;
  if (hasSpan && !isSpanOf(transcription, quote, start, end)) errors.push(`${path} span is invalid`);
  return errors;
}

/** Unlike a quote, a span matches to the letter. */
function isSpanOf(text: string, quote: unknown, start: unknown, end: unknown): boolean {
  if (!Number.isInteger(start) || !Number.isInteger(end)) return false;
  const [from, to] = [Number(start), Number(end)];
  return from >= 0 && from < to && to <= text.length && text.slice(from, to) === quote;
}

function unsupportedMembers(path: string, value: object, supported: readonly string[]): string[] {
  const others = Object.keys(value).filter((key) => !supported.includes(key));
  return others.length > 0 ? [`${path} contains unsupported properties: ${others.join(', ')}`] : [];
}

const isTextUpTo = (value: unknown, length: number): value is string =>
  typeof value === 'string' && value.length <= length;

const isFilledText = (value: unknown, length: number): value is string =>
  isTextUpTo(value, length) && value.trim() !== '';
