/** Which documents a search considers: those in use, those in the trash, or both. */
export type PlanScope = 'active' | 'trash' | 'all';

export type EntityField = 'owner' | 'provider' | 'guardian' | 'beneficiary';
export type DateField = 'expiry' | 'renewal' | 'paymentDue' | 'issue' | 'imported';

/**
 * The document has this value; a subtype also matches the other labels of its family. What a document is "about" are words by
 * which it is told: its title, its kind, its file's name and who issued it.
 */
export interface EqualsPredicate {
  readonly field: EntityField | 'subtype' | 'reviewState' | 'area' | 'about';
  readonly op: 'eq';
  readonly value: string;
}

/** The document has a value, and it is another one. */
export interface NotPredicate {
  readonly field: EntityField | 'area' | 'about';
  readonly op: 'not';
  readonly child: EqualsPredicate;
}

/** A date of the document lies between two days "YYYY-MM-DD", both included; null leaves a side open. */
export interface RangePredicate {
  readonly field: DateField;
  readonly op: 'range';
  readonly from: string | null;
  readonly to: string | null;
}

/** The document has no such date. */
export interface MissingPredicate {
  readonly field: DateField;
  readonly op: 'missing';
}

/** More or less than an amount, given as digits with at most two of them after a point. */
export interface MoneyPredicate {
  readonly field: 'invoiceTotal';
  readonly op: 'money_gt' | 'money_lt';
  /** ISO 4217. Any of them will do: "kr" is written in several countries. */
  readonly currencies: readonly string[];
  readonly value: string;
}

export interface NoticePredicate {
  readonly field: 'noticeDays';
  readonly op: 'lt' | 'gt';
  readonly value: number;
}

/** Something is still to be paid. */
export interface UnpaidPredicate {
  readonly field: 'totalDue';
  readonly op: 'unpaid';
}

/** What a document must fulfil, each proved by words of the search. */
export type SearchPredicate =
  | EqualsPredicate
  | NotPredicate
  | RangePredicate
  | MissingPredicate
  | MoneyPredicate
  | NoticePredicate
  | UnpaidPredicate;

/** What a search asks for, checked against the person's own words. */
export interface SearchQueryPlan {
  readonly version: 1;
  readonly scope: PlanScope;
  /** All of them must hold; no two are equal. */
  readonly predicates: readonly SearchPredicate[];
  /** The words left to be found in the documents; may be empty. */
  readonly text: string;
  /** What the search looks for, by its own words, apart from all conditions: it is asked for where nothing fulfils those. */
  readonly content?: string;
  /** What lies in it comes first, and nothing is left out. */
  readonly period?: RangePredicate;
  /** What stood in double quotes: each must occur as it stands. */
  readonly phrases: readonly string[];
  readonly operation: 'list' | 'count';
  readonly sort: 'relevance' | 'expiryAscending';
}

/** A predicate with the stretch of the search (UTF-16 offsets, end excluded) that says it. */
export interface AppliedFilter {
  readonly predicate: SearchPredicate;
  readonly start: number;
  readonly end: number;
  readonly text: string;
  /** For dates: the date's own words within the stretch. */
  readonly valueStart?: number;
  readonly valueEnd?: number;
  readonly state: 'validated';
}

export interface PlanValidation {
  readonly mode: 'typed-schema';
  readonly schemaVersion: 1;
  /** In the order of the plan's predicates. */
  readonly appliedFilters: readonly AppliedFilter[];
  /** The moment from which "next month" is counted, as an ISO text in UTC. */
  readonly referenceTime: string;
  readonly timezone: string;
}

/** A word that speaks of a condition which nothing in the plan accounts for. */
export interface Cue {
  readonly text: string;
  readonly start: number;
  readonly end: number;
}

/** The plan can be carried out: over words, by its predicates alone, or as everything in its scope. */
export interface ExecutableDecision {
  readonly status: 'discovery' | 'structured' | 'browse';
  readonly plan: SearchQueryPlan;
  readonly validation: PlanValidation;
}

/** The search cannot be understood with certainty; `reason` says why. */
export interface ClarifyDecision {
  readonly status: 'clarify';
  readonly reason: string;
  /** What was understood beyond doubt, with the whole search as text: for an approximate answer only. */
  readonly fallbackPlan?: SearchQueryPlan | null;
  /** The person may choose to look for the words as they stand; never done on its own. */
  readonly fallback?: { readonly action: 'search_words'; readonly requiresExplicitUserAction: true };
  readonly unresolved?: readonly (string | Cue)[];
  /** Known names that the typed name could mean. */
  readonly choices?: readonly string[];
  readonly validation?: { readonly mode: 'typed-schema'; readonly failureCode: string };
}

/** Not a search for documents, or too long for one. */
export interface UnsupportedDecision {
  readonly status: 'unsupported';
  readonly reason: 'query_limit' | 'outside_read_only_search';
}

export type SearchPlanDecision = ExecutableDecision | ClarifyDecision | UnsupportedDecision;

/** What the vault knows and when the search was typed. */
export interface QueryContext {
  readonly owners: readonly string[];
  readonly providers: readonly string[];
  /** The names that documents hold in another role. */
  readonly roleValues?: (field: 'guardian' | 'beneficiary') => readonly string[];
  readonly now: Date;
  /** An IANA name; days are counted there. */
  readonly timezone: string;
  /** By which the person writes dates, as a language tag; without it "12/03/2027" is two days. */
  readonly locale?: string | undefined;
}
