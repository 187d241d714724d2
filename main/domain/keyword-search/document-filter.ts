import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import {
  daysUntilIsoDate,
  effectiveAlertDate,
  hadEndedOnArrival,
  localIsoDate,
  type Urgency,
  urgencyForDays,
} from '@korvano/shared/expiry/expiry-policy.ts';
import { foldCase } from '@korvano/shared/text/fold-case.ts';
import {
  type DocumentDateField,
  expiryBucketOf,
  fieldConditionsOf,
  filterSlug,
  type SearchFilters,
  scopeOf,
} from './search-document-filters.ts';

/** What filters, scopes and facets read of a document. */
export type FilteredDocument = Pick<
  DocumentListRecord,
  | 'id'
  | 'docType'
  | 'status'
  | 'sourceType'
  | 'providerName'
  | 'importedAt'
  | 'issueDate'
  | 'expiryDate'
  | 'renewalDate'
  | 'statementPeriodStart'
  | 'statementPeriodEnd'
  | 'folderId'
  | 'currency'
  | 'amount'
  | 'reviewRequired'
>;

const DAY_MS = 86_400_000;
const RECENT_DAYS = 30;
const EXPIRING: readonly Urgency[] = ['expired', 'critical', 'soon'];

const DATE_MEMBERS = {
  issued: 'issueDate',
  expiry: 'expiryDate',
  renewal: 'renewalDate',
  statement_start: 'statementPeriodStart',
  statement_end: 'statementPeriodEnd',
} as const satisfies Readonly<Record<DocumentDateField, keyof FilteredDocument>>;

/**
 * Reads the filters of one search, their folder, collection and facet looked up before; what it gives tells whether they
 * let a document through, as `documentFilterSql` does in the database.
 */
export function documentPassesFilters(
  filters: SearchFilters,
  now: Date,
): (document: FilteredDocument) => boolean {
  const asked = fieldConditionsOf(filters, now);
  const bucket = expiryBucketOf(filters);
  const scope = scopeOf(filters);
  const provider = foldCase(asked.providerContains);
  const currency = foldCase(asked.currency);
  const onlyIds = filters.facetDocumentIdSet ?? (asked.documentIds && new Set(asked.documentIds));
  const { folderSubtreeIds, collectionDocumentIds } = filters;

  const isIn = (values: readonly string[], value: unknown) =>
    values.length === 0 || values.includes(filterSlug(value));
  const isInFolder = (folderId: string | null) => {
    if (!asked.folderId) return true;
    if (asked.folderId === 'root') return !folderId;
    return folderSubtreeIds && folderId ? folderSubtreeIds.has(folderId) : folderId === asked.folderId;
  };
  const isInDates = (document: FilteredDocument) => {
    if (!asked.dates) return true;
    const { field, from, to } = asked.dates;
    const day = field ? (document[DATE_MEMBERS[field]] ?? '').slice(0, 10) : '';
    return day !== '' && (!from || day >= from) && (!to || day <= to);
  };
  const bucketOf = expiryBucketsAt(now);
  const isInScope = scopesAt(now);
  const isInBucket = (document: FilteredDocument) => {
    if (bucket === null) return true;
    const own = bucketOf(document);
    return own === bucket || (bucket === 'none' && (own === 'missing' || own === 'distant'));
  };

  return (document) =>
    isIn(asked.docTypes, document.docType) &&
    isIn(asked.statuses, document.status) &&
    isIn(asked.sources, document.sourceType || 'local') &&
    (!provider || foldCase(document.providerName ?? '').includes(provider)) &&
    (!asked.importedFrom || document.importedAt >= asked.importedFrom) &&
    (!asked.importedBefore || document.importedAt < asked.importedBefore) &&
    isInDates(document) &&
    isInBucket(document) &&
    isInFolder(document.folderId) &&
    (!onlyIds || onlyIds.has(document.id)) &&
    (!collectionDocumentIds || collectionDocumentIds.has(document.id)) &&
    (!currency || foldCase(document.currency ?? '') === currency) &&
    (asked.amountMin === null || (document.amount !== null && document.amount >= asked.amountMin)) &&
    (asked.amountMax === null || (document.amount !== null && document.amount <= asked.amountMax)) &&
    (scope === null || isInScope(document, scope));
}

type ScopedDocument = DatedDocument &
  Pick<FilteredDocument, 'importedAt' | 'status'> & {
    /** For those that are counted together, whatever the day on which each came. */
    readonly hadEnded?: boolean;
  };

/** Whether it was over long before it came into the vault, and asks for nothing. */
export const hadEnded = (
  { expiryDate, renewalDate, importedAt }: DatedDocument & Pick<FilteredDocument, 'importedAt'>,
  today: string,
): boolean =>
  Boolean(expiryDate || renewalDate) &&
  hadEndedOnArrival(effectiveAlertDate({ expiryDate, renewalDate }), importedAt, today);

/** Whoever was imported since then is recent. */
export const recentFrom = (now: Date): string => new Date(now.getTime() - RECENT_DAYS * DAY_MS).toISOString();

/** Reads the time once, for many documents; what it gives tells whether one belongs to a scope. */
export function scopesAt(now: Date): (document: ScopedDocument, scope: string) => boolean {
  const bucketOf = expiryBucketsAt(now);
  const earliest = recentFrom(now);
  const today = localIsoDate(now);
  return (document, scope) => {
    if (scope === 'recent') return document.importedAt >= earliest;
    // What has yet to be read has nothing to confirm.
    if (scope === 'needs_review')
      return (
        document.status === 'needs_review' ||
        (/[^a-z_]/.test(document.status) && filterSlug(document.status) === 'needs_review')
      );
    if (scope !== 'expiring') return true;
    return EXPIRING.includes(bucketOf(document)) && !(document.hadEnded ?? hadEnded(document, today));
  };
}

/** Whether the document belongs to the scope; to a name that is none, every document does. */
export function matchesScope(document: FilteredDocument, scope: string, now: Date): boolean {
  return scopesAt(now)(document, scope);
}

/** For gathering what every scope is counted over. */
export function withoutScopeFilter(filters: SearchFilters): SearchFilters {
  return scopeOf(filters) === null ? filters : { ...filters, scope: 'all' };
}

type DatedDocument = Pick<FilteredDocument, 'expiryDate' | 'renewalDate'>;

/** Reads the time once, for many documents; what it gives tells how near a document's alert date is. */
export function expiryBucketsAt(now: Date): (document: DatedDocument) => Urgency {
  // Most documents have no date, and the others share a few hundred.
  const known = new Map<string, Urgency>();
  return ({ expiryDate, renewalDate }) => {
    if (!expiryDate && !renewalDate) return 'missing';
    const dates = `${expiryDate ?? ''}|${renewalDate ?? ''}`;
    let bucket = known.get(dates);
    if (!bucket) {
      bucket = urgencyForDays(daysUntilIsoDate(effectiveAlertDate({ expiryDate, renewalDate }), now));
      known.set(dates, bucket);
    }
    return bucket;
  };
}
