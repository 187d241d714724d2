import { parseMultiValue } from '@korvano/shared/filters/document-filter-vocabulary.ts';
import type { FilterValues, RequestedFilters } from '@korvano/shared/filters/requested-filters.ts';
import { foldCase } from '@korvano/shared/text/fold-case.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { addDays, localInstant } from '@korvano/shared/time/calendar-days.ts';

/**
 * What a search request asks for, and what its folder, collection and facet stand for: looked up once for each request.
 * The document list, the full-text index and the search engine in memory all apply it, and must let the same documents
 * through: what a filter asks for is therefore read here.
 */
export interface SearchFilters extends RequestedFilters {
  readonly folderSubtreeIds?: ReadonlySet<string>;
  readonly collectionDocumentIds?: ReadonlySet<string>;
  readonly facetDocumentIds?: readonly string[];
  readonly facetDocumentIdSet?: ReadonlySet<string>;
}

/** The expiry bucket asked for, in lower case, or null for any. A name that is no bucket lets nothing through. */
export function expiryBucketOf(filters: SearchFilters): string | null {
  const bucket = firstText(filters.expiryBucket, filters.expires).toLowerCase();
  return bucket === '' || bucket === 'any' ? null : bucket;
}

/** The scope preset asked for, in lower case, or null for all documents. */
export function scopeOf(filters: SearchFilters): string | null {
  const scope = firstText(filters.scope).toLowerCase();
  return scope === '' || scope === 'all' ? null : scope;
}

/** The id, slug or name of the collection asked for, or null for none. */
export function collectionKeyOf(filters: SearchFilters): string | null {
  const key = firstText(filters.collectionId, filters.collection);
  return key === '' || key === 'all' ? null : key;
}

const DAY_MS = 86_400_000;
const MAX_WINDOW_DAYS = 3650;
const RECENT_DAYS = 30;

/** Other names under which a source is asked for. */
const SOURCE_ALIASES: Readonly<Record<string, string>> = {
  'google-drive': 'google_drive',
  gdrive: 'google_drive',
  one_drive: 'onedrive',
};

/** A document's own dates, other than its import. */
export type DocumentDateField = 'issued' | 'expiry' | 'renewal' | 'statement_start' | 'statement_end';

const DATE_FIELDS: readonly DocumentDateField[] = [
  'issued',
  'expiry',
  'renewal',
  'statement_start',
  'statement_end',
];

/**
 * What filters ask of a document's own fields, for any store to put into its own words; all of it must hold.
 * An empty list or text and null ask for nothing. Texts compare without regard to letter case.
 */
export interface FieldConditions {
  /** As `filterSlug` writes them; the document's value must be one of them. */
  readonly docTypes: readonly string[];
  readonly statuses: readonly string[];
  readonly sources: readonly string[];
  /** What the provider's name contains, as typed: no character stands for another. */
  readonly providerContains: string;
  readonly currency: string;
  /** The instants from which and before which it was imported, ISO-8601 UTC. */
  readonly importedFrom: string | null;
  readonly importedBefore: string | null;
  /** Whole days, both included; a document without the date fails either. */
  readonly dates: {
    /** Null for a date that no document has, which lets none through. */
    readonly field: DocumentDateField | null;
    readonly from: string | null;
    readonly to: string | null;
  } | null;
  /** A document without an amount fails either. */
  readonly amountMin: number | null;
  readonly amountMax: number | null;
  /** A folder with everything beneath it, or "root" for no folder. */
  readonly folderId: string | null;
  /** The only documents to let through, when there is a list. */
  readonly documentIds: readonly string[] | null;
}

/**
 * Reads every filter but the expiry bucket, the scopes by review and expiry, and the collection. A value that
 * cannot be read asks for nothing. Days are those of the computer's time zone.
 */
export function fieldConditionsOf(filters: SearchFilters, now: Date): FieldConditions {
  const dateField = firstText(filters.dateField).toLowerCase();
  const range = { from: dayOf(filters.dateFrom), to: dayOf(filters.dateTo) };
  const importRange = dateField === 'imported' ? range : { from: null, to: null };
  const folderId = firstText(filters.folderId);
  const currency = firstText(filters.currency);
  return {
    docTypes: askedTypes(filters),
    statuses: valuesOf(filters.status, filters.statusFilter),
    sources: valuesOf(filters.source, filters.sourceFilter).map((source) => SOURCE_ALIASES[source] ?? source),
    providerContains: firstText(filters.providerContains),
    currency: currency.toLowerCase() === 'all' ? '' : currency,
    importedFrom: latest(
      daysBefore(now, modifiedWindow(filters.modifiedWithin)),
      daysBefore(now, scopeOf(filters) === 'recent' ? RECENT_DAYS : 0),
      startOfDay(dayOf(filters.afterDate)),
      startOfDay(importRange.from),
    ),
    importedBefore: earliest(startOfDay(dayOf(filters.beforeDate)), startOfDay(importRange.to, 1)),
    dates:
      dateField !== '' && dateField !== 'imported' && (range.from || range.to)
        ? { field: DATE_FIELDS.find((field) => field === dateField) ?? null, ...range }
        : null,
    amountMin: numberOf(filters.amountMin),
    amountMax: numberOf(filters.amountMax),
    folderId: folderId === '' || folderId === 'all' ? null : folderId,
    documentIds: Array.isArray(filters.facetDocumentIds) ? filters.facetDocumentIds : null,
  };
}

/** Whether they let every document through, which spares looking at each. */
export function asksForNothing(filters: SearchFilters): boolean {
  return Object.values(filters).every(
    (value) => typeof value !== 'object' && ['', 'all', 'any'].includes(textOf(value).trim().toLowerCase()),
  );
}

export const askedTypes = (filters: SearchFilters): readonly string[] =>
  valuesOf(filters.docType, filters.docTypeFilter);

/** A type, status or source as filters compare it: "Needs review" and "needs_review" are one. */
export function filterSlug(value: unknown): string {
  return foldCase(textOf(value).trim()).replace(/\s+/g, '_');
}

function valuesOf(...alternatives: readonly (FilterValues | undefined)[]): string[] {
  return parseMultiValue(firstText(...alternatives)).map(filterSlug);
}

function modifiedWindow(value: string | undefined): number {
  return Math.min(Number(firstText(value).replace(/\D/g, '')), MAX_WINDOW_DAYS);
}

function daysBefore(now: Date, days: number): string | null {
  return days > 0 ? new Date(now.getTime() - days * DAY_MS).toISOString() : null;
}

/** The date at the start of the text, or null. */
function dayOf(value: string | undefined): string | null {
  const day = /^\d{4}-\d{2}-\d{2}/.exec(firstText(value))?.[0];
  return day && !Number.isNaN(Date.parse(day)) ? day : null;
}

function startOfDay(isoDay: string | null, daysLater = 0): string | null {
  if (!isoDay) return null;
  const [year = 0, month = 0, day = 0] = isoDay.split('-').map(Number);
  return localInstant(addDays({ year, month, day }, daysLater), 0).toISOString();
}

const latest = (...instants: readonly (string | null)[]) => inOrder(instants).at(-1) ?? null;
const earliest = (...instants: readonly (string | null)[]) => inOrder(instants)[0] ?? null;
const inOrder = (instants: readonly (string | null)[]) =>
  instants.filter((instant) => instant !== null).sort();

function firstText(...values: readonly (string | readonly string[] | null | undefined)[]): string {
  return (
    values.map((value) => (Array.isArray(value) ? value.join(',') : textOf(value)).trim()).find(Boolean) ?? ''
  );
}
