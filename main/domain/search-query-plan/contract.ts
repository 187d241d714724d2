/** What a condition of a search can be about. */
export const FIELDS = [
  'owner',
  'provider',
  'subtype',
  'guardian',
  'beneficiary',
  'expiry',
  'renewal',
  'paymentDue',
  'issue',
  'imported',
  'invoiceTotal',
  'totalDue',
  'noticeDays',
  'reviewState',
  'area',
] as const;
export type ConditionField = (typeof FIELDS)[number];

export const CURRENCIES = ['INR', 'USD', 'GBP', 'CAD', 'EUR'] as const;

export const OPERATORS = [
  'equals',
  'not_equals',
  'date_phrase',
  'missing',
  'money_gt',
  'lt',
  'gt',
  'unpaid',
] as const;

/** One thing that a search asks of a document, with the words that say so. */
export interface Condition {
  readonly field: ConditionField;
  readonly operator: (typeof OPERATORS)[number];
  readonly value: string | null;
  readonly currency: (typeof CURRENCIES)[number] | null;
  readonly source: string;
}

/** What a search seems to ask for, before each part of it was proved by the search's own words. */
export interface SearchIntent {
  readonly schemaVersion: 1;
  readonly operation: 'search' | 'count' | 'unsupported';
  readonly operationSource: string | null;
  readonly scope: 'active' | 'trash' | 'all';
  readonly scopeSource: string | null;
  readonly sort: 'relevance' | 'expiryAscending';
  readonly sortSource: string | null;
  readonly logic: 'and' | 'or' | 'complex';
  readonly logicSource: string | null;
  readonly content: { readonly value: string; readonly source: string } | null;
  readonly conditions: readonly Condition[];
  readonly unresolved: readonly string[];
}
