import type { HitSource } from '@korvano/shared/search/unified-search.ts';
import type { DateField } from '../search-query-plan/search-plan.ts';

/** A stretch of a document's text. */
export interface DocumentPage {
  readonly id: string;
  readonly text: string;
}

export type FieldValue = string | number | boolean | readonly string[] | null | undefined;

/** The days that a document tells of, each "YYYY-MM-DD". */
export type DateRole = DateField | 'statementStart' | 'statementEnd';

/**
 * What a search in a person's own words knows of one document. A text that is empty says that the document names no
 * such value. `fields`, `facts` and `pages` may be read from the vault when somebody first asks for them.
 */
export interface SearchableDocument {
  readonly id: string;
  readonly filename: string;
  readonly owner: string;
  readonly provider: string;
  readonly docType: string;
  readonly subtype: string;
  readonly scope: 'active' | 'trash';
  /** Whether the document has been read, so that what it does not say can be relied on. */
  readonly extractionState: 'ready' | 'pending';
  readonly fields: Readonly<Record<string, FieldValue>>;
  /** Everything that was read in the paper, each value with its caption. */
  readonly facts: readonly string[];
  /** Its numbers, as `identityOf` writes them. */
  readonly identities: readonly string[];
  readonly dates: Readonly<Partial<Record<DateRole, string>>>;
  readonly pages: readonly DocumentPage[];
}

/** Where a document shows that it belongs to the answer. */
export interface Evidence {
  readonly pageId: string;
  readonly text: string;
}

export interface MatchReason extends Evidence {
  readonly kind: EvidenceKind;
}

export type EvidenceKind = 'benefit_terms' | 'contrary_evidence' | 'text_match';

/** One document of an answer. */
export interface SearchHit {
  readonly id: string;
  readonly score: number;
  readonly source: HitSource;
  /** Every lane that found the document, once lanes were joined. */
  readonly sources?: readonly HitSource[];
  readonly evidence: Evidence | null;
  /** How much of the query's words the document holds, from 0 to 1; of keyword hits only. */
  readonly agreement?: number;
  readonly exactPriority?: number;
  /** Words of the query that it doesn't have, each with what it says in its place, or nothing. */
  readonly saidInstead?: ReadonlyMap<string, string>;
}
