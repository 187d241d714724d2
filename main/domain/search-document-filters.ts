/**
 * The filters of one search request. An absent or empty field restricts nothing; a second name of a field is
 * read when the first is empty. The document list, the full-text index and the search engine in memory all
 * apply them, and must let the same documents through: what a filter asks for is therefore read here.
 */
export interface SearchFilters {
  /** One type, status or source, or several with commas between them; "all" restricts nothing. */
  readonly docType?: string;
  readonly docTypeFilter?: string;
  readonly status?: string;
  readonly statusFilter?: string;
  readonly source?: string;
  readonly sourceFilter?: string;
  readonly providerContains?: string;
  /** A number of days, with or without a letter: "30" or "30d". */
  readonly modifiedWithin?: string;
  readonly beforeDate?: string;
  readonly afterDate?: string;
  /** The date that `dateFrom` and `dateTo` bound, both ends included. */
  readonly dateField?: string;
  readonly dateFrom?: string;
  readonly dateTo?: string;
  readonly expiryBucket?: string;
  readonly expires?: string;
  /** A folder with everything beneath it, or "root" for documents in no folder. */
  readonly folderId?: string;
  /** A collection's id, slug or name. */
  readonly collectionId?: string;
  readonly collection?: string;
  readonly facetKind?: string;
  readonly facetKey?: string;
  readonly currency?: string;
  readonly amountMin?: string;
  readonly amountMax?: string;
  readonly scope?: string;

  /** What the filters above stand for, looked up once for each request. */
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

function firstText(...values: readonly (string | null | undefined)[]): string {
  return values.map((value) => (value ?? '').trim()).find(Boolean) ?? '';
}
