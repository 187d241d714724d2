import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import {
  daysUntilIsoDate,
  effectiveAlertDate,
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
} from '../search-document-filters.ts';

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
    const day = (document[DATE_MEMBERS[field]] ?? '').slice(0, 10);
    return day !== '' && (!from || day >= from) && (!to || day <= to);
  };
  const isInBucket = (document: FilteredDocument) => {
    if (bucket === null) return true;
    const own = expiryBucketForDocument(document, now);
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
    (scope === null || matchesScope(document, scope, now));
}

/** Whether the document belongs to the scope; to a name that is none, every document does. */
export function matchesScope(document: FilteredDocument, scope: string, now: Date): boolean {
  if (scope === 'recent') return Date.parse(document.importedAt) >= now.getTime() - RECENT_DAYS * DAY_MS;
  if (scope === 'needs_review')
    return document.reviewRequired || filterSlug(document.status) === 'needs_review';
  return scope !== 'expiring' || EXPIRING.includes(expiryBucketForDocument(document, now));
}

/** For gathering what every scope is counted over. */
export function withoutScopeFilter(filters: SearchFilters): SearchFilters {
  return scopeOf(filters) === null ? filters : { ...filters, scope: 'all' };
}

export function expiryBucketForDocument(
  document: Pick<FilteredDocument, 'expiryDate' | 'renewalDate'>,
  now: Date,
): Urgency {
  return urgencyForDays(daysUntilIsoDate(effectiveAlertDate(document), now));
}
