import { isRecord, type JsonRecord, membersOf } from '../json/records.ts';
import { numberOf } from '../text/number-forms.ts';
import { isBlank, textOf } from '../text/text-forms.ts';

/**
 * Who read a document's values, and who may replace them. Records are read in either shape: a database row with
 * its column names, or the record that the application and the phone use.
 */

/** What a document's row tells of what it says. */
export const ROW_DETAILS = [
  'docType',
  'providerName',
  'issueDate',
  'expiryDate',
  'renewalDate',
  'amount',
  'currency',
] as const;

/** The columns that a reading may write, and no others. */
export const EXTRACTED_FIELDS = [...ROW_DETAILS, 'statementPeriodStart', 'statementPeriodEnd'] as const;
export type ExtractedField = (typeof EXTRACTED_FIELDS)[number];

export const SNAKE_BY_CAMEL: Readonly<Record<ExtractedField, string>> = {
  docType: 'doc_type',
  providerName: 'provider_name',
  issueDate: 'issue_date',
  expiryDate: 'expiry_date',
  renewalDate: 'renewal_date',
  amount: 'amount',
  currency: 'currency',
  statementPeriodStart: 'statement_period_start',
  statementPeriodEnd: 'statement_period_end',
};

/** Where a stored metadata core names a column otherwise. */
const CORE_KEYS: Partial<Record<ExtractedField, string>> = {
  statementPeriodStart: 'statementStartDate',
  statementPeriodEnd: 'statementEndDate',
};

const PROVENANCE_COLUMNS = {
  extractionSource: 'extraction_source',
  extractionConfidence: 'extraction_confidence',
  reviewRequired: 'review_required',
  reviewedAt: 'reviewed_at',
} as const;

export const SOURCE = Object.freeze({
  /** Read in the cloud for a document imported on the phone: a real reading like the desktop's. */
  CLOUD_AI: 'cloud_ai',
  PENDING: 'pending',
  PASSWORD_REQUIRED: 'password_required',
  FAILED: 'failed',
  /** The reading found nothing. */
  NONE: 'none',
});

/** Labels of documents that nothing has read yet. Every other label, known or not, is a real reading's. */
export const PLACEHOLDER_SOURCES: readonly string[] = [
  SOURCE.PENDING,
  SOURCE.PASSWORD_REQUIRED,
  SOURCE.FAILED,
  SOURCE.NONE,
  'unknown',
  '',
];

/** Joins the labels of the readings that a record's values come from. */
export const SOURCE_SEPARATOR = '+';

export type SourceClass = 'none' | 'placeholder' | 'desktop';

export interface ExtractionMerge {
  readonly changed: boolean;
  /** What the new reading puts into the record, and nothing else. */
  readonly fields: Readonly<Partial<Record<ExtractedField, unknown>>>;
  readonly keptFromExisting: readonly ExtractedField[];
  readonly takenFromIncoming: readonly ExtractedField[];
  /** What the record says of its origin after the write. */
  readonly source: string | null;
  readonly confidence: number | null;
  readonly reason: 'accepted' | 'merged' | 'unchanged';
}

/** Whether a person confirmed the record's values: nothing automatic may then replace them. */
export function isUserAccepted(record: unknown): boolean {
  const reviewedAt = readProvenance(record, 'reviewedAt');
  return (
    Boolean(reviewedAt) && !isBlank(reviewedAt) && isReviewCleared(readProvenance(record, 'reviewRequired'))
  );
}

/**
 * Whether nothing asks for review any more. What is not plainly cleared is not: a needless reading does less harm
 * than a document that is never read again.
 */
export function isReviewCleared(flag: unknown): boolean {
  if (typeof flag === 'string') return ['', '0', 'false', 'no'].includes(flag.trim().toLowerCase());
  return flag === undefined || flag === null || flag === 0 || flag === false;
}

/** Whether the desktop has to read the document. `force`: a person asked for it. */
export function needsDesktopExtraction(
  record: unknown,
  { force = false }: { readonly force?: boolean } = {},
): boolean {
  if (isUserAccepted(record)) return false;
  return force || classifySource(readProvenance(record, 'extractionSource')) !== 'desktop';
}

/** `desktop` for every real reading, in the cloud too: a document is read once, by whoever comes first. */
export function classifySource(source: unknown): SourceClass {
  const parts = sourceParts(source);
  if (parts.length === 0) return 'none';
  return parts.every(isPlaceholder) ? 'placeholder' : 'desktop';
}

export function sourceParts(source: unknown): string[] {
  return textOf(source)
    .split(SOURCE_SEPARATOR)
    .map((part) => part.trim())
    .filter(Boolean);
}

/** The label of a record with values of both readings: the same text whatever their order, or null. */
export function combineSources(existing: unknown, incoming: unknown): string | null {
  const parts = [...sourceParts(existing), ...sourceParts(incoming)].filter((part) => !isPlaceholder(part));
  return [...new Set(parts)].sort().join(SOURCE_SEPARATOR) || null;
}

export function hasAnyMetadata(record: unknown): boolean {
  return EXTRACTED_FIELDS.some((field) => !isBlank(readField(record, field)));
}

/** Decides, field by field, what a new reading changes. A reader that found nothing disproves nothing. */
export function mergeExtraction(existing: unknown, incoming: unknown): ExtractionMerge {
  const existingSource = readProvenance(existing, 'extractionSource');
  if (isUserAccepted(existing))
    return {
      changed: false,
      fields: {},
      keptFromExisting: EXTRACTED_FIELDS,
      takenFromIncoming: [],
      source: textOf(existingSource) || null,
      confidence: numberOf(readProvenance(existing, 'extractionConfidence')),
      reason: 'accepted',
    };
  const fields: Partial<Record<ExtractedField, unknown>> = {};
  const keptFromExisting: ExtractedField[] = [];
  for (const field of EXTRACTED_FIELDS) {
    const [before, after] = [readField(existing, field), readField(incoming, field)];
    if (isBlank(after)) {
      if (!isBlank(before)) keptFromExisting.push(field);
    } else if (!isSameValue(before, after)) fields[field] = after;
  }
  const takenFromIncoming = EXTRACTED_FIELDS.filter((field) => field in fields);
  const incomingSource = readProvenance(incoming, 'extractionSource');
  const changed = takenFromIncoming.length > 0;
  return {
    changed,
    fields,
    keptFromExisting,
    takenFromIncoming,
    source:
      keptFromExisting.length > 0
        ? combineSources(existingSource, incomingSource)
        : textOf(incomingSource) || null,
    confidence: numberOf(readProvenance(incoming, 'extractionConfidence')),
    reason: changed ? 'merged' : 'unchanged',
  };
}

/** Who read the document, in words for the person. */
export function describeSource(record: unknown): string {
  if (isUserAccepted(record)) return 'Confirmed by you';
  const source = readProvenance(record, 'extractionSource');
  const sourceClass = classifySource(source);
  if (sourceClass === 'none' && hasAnyMetadata(record)) return 'Source not recorded';
  if (sourceClass !== 'desktop') return 'Not read yet';
  const readers = sourceParts(source).filter((part) => !isPlaceholder(part));
  if (!readers.includes(SOURCE.CLOUD_AI)) return 'Read on your desktop';
  return readers.length === 1
    ? 'Read by cloud reading on your phone'
    : 'Read on your desktop and by cloud reading on your phone';
}

/** The columns that a metadata core from another device fills: texts and finite numbers only. */
export function columnsFromMetadataCore(core: unknown): Partial<Record<ExtractedField, string | number>> {
  const payload = membersOf(core);
  const columns: Partial<Record<ExtractedField, string | number>> = {};
  for (const field of EXTRACTED_FIELDS) {
    const value = payload[CORE_KEYS[field] ?? field];
    if (typeof value === 'string' || (typeof value === 'number' && Number.isFinite(value)))
      columns[field] = value;
  }
  return columns;
}

function readField(record: unknown, field: ExtractedField): unknown {
  const members = recordOf(record);
  return members[field] === undefined ? members[SNAKE_BY_CAMEL[field]] : members[field];
}

function readProvenance(record: unknown, field: keyof typeof PROVENANCE_COLUMNS): unknown {
  const members = recordOf(record);
  return members[field] ?? members[PROVENANCE_COLUMNS[field]];
}

const recordOf = (record: unknown): JsonRecord => (isRecord(record) ? record : {});
const isPlaceholder = (part: string): boolean => PLACEHOLDER_SOURCES.includes(part);

function isSameValue(before: unknown, after: unknown): boolean {
  if (isBlank(before) || isBlank(after)) return isBlank(before) && isBlank(after);
  if (typeof before === 'number' || typeof after === 'number') return Number(before) === Number(after);
  return textOf(before) === textOf(after);
}
