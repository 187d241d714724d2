/** One value, or several in a list or with commas between them; "all" restricts nothing. */
export type FilterValues = string | readonly string[];

/**
 * The filters of one search request or list. An absent or empty field restricts nothing; a second name of a field is
 * read when the first is empty.
 */
export interface RequestedFilters {
  readonly docType?: FilterValues;
  readonly docTypeFilter?: FilterValues;
  readonly status?: FilterValues;
  readonly statusFilter?: FilterValues;
  readonly source?: FilterValues;
  readonly sourceFilter?: FilterValues;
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
  /** Further facets, all of which must fit too; of the keys of one, any. */
  readonly facets?: readonly { readonly kind: string; readonly keys: readonly string[] }[];
  readonly currency?: string;
  readonly amountMin?: string | number;
  readonly amountMax?: string | number;
  /** `recent`, `needs_review` or `expiring`; `all` unless given. */
  readonly scope?: string;
}
