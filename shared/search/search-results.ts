import type { DocumentListRecord } from '../documents/document-record.ts';
import type { JsonRecord } from '../json/records.ts';

/** What goes out with every hit of its document: neither its text nor anything of its file. */
export interface SearchDocumentDto
  extends Pick<
    DocumentListRecord,
    | 'id'
    | 'originalName'
    | 'extension'
    | 'sizeBytes'
    | 'importedAt'
    | 'status'
    | 'docType'
    | 'kind'
    | 'providerName'
    | 'ownerName'
    | 'issueDate'
    | 'expiryDate'
    | 'renewalDate'
    | 'amount'
    | 'currency'
    | 'extractionConfidence'
    | 'ocrConfidence'
    | 'textSource'
    | 'extractionSource'
    | 'reviewRequired'
    | 'reviewedAt'
    | 'folderId'
    | 'sourceType'
    | 'statementPeriodStart'
    | 'statementPeriodEnd'
    | 'createdAt'
    | 'updatedAt'
    | 'processingJobStatus'
    | 'processingAttempts'
    | 'processingLastError'
    | 'processingJobCreatedAt'
    | 'processingJobUpdatedAt'
  > {
  readonly fileType?: string;
  readonly metadataCore?: JsonRecord;
  /** What it calls itself. */
  readonly documentTitle?: string | null;
  readonly documentSubtype?: string | null;
}

/** One hit of a search, whichever engine found it. */
export interface SearchResultDocument extends SearchDocumentDto {
  /** Compares hits of one search with one another. */
  readonly searchScore: number;
  /** `no_evidence` when nothing was asked for, neither words nor filters. */
  readonly matchDecision: 'match' | 'no_evidence';
  /** 0 to 1. */
  readonly matchConfidence: number;
  /** 1 to 100; absent without evidence, as is the tier. */
  readonly matchPercent?: number;
  readonly matchTier?: 'best' | 'related';
  /** Why it was found, in short phrases for the person. */
  readonly matchReasons: readonly string[];
  /** The text that matched, or nothing. */
  readonly searchSnippet: string;
}

/** Where the keyword index found a query in one field of a document. */
export interface SearchFieldHint {
  /** `title`, `fileName`, `provider`, `docType`, `facts`, `identifiers`, `dates` or `body`. */
  readonly key: string;
  readonly label: string;
  readonly matchedTerms: readonly string[];
  /** The query's words stand there one after the other. */
  readonly exactPhrase?: boolean;
  /** All of its words stand there, a few words apart. */
  readonly termsNear?: boolean;
  readonly matchedValue?: string;
  readonly evidence?: string;
}

/** How far a document's values were confirmed: by values of the person's own, by their review, or not at all. */
export type SearchTrustLevel = 'trusted' | 'reviewed' | 'extracted';

/** A hit of the keyword search, which also tells how it came about. */
export interface KeywordResultDocument extends SearchResultDocument {
  readonly keywordScore: number;
  readonly semanticScore: number;
  readonly chunkScore: number;
  /** The first two reasons. */
  readonly matchSummary: string;
  /** At most three; the first is `searchSnippet`. */
  readonly snippets: readonly string[];
  readonly searchFieldHints: readonly SearchFieldHint[];
  readonly searchTrustLevel: SearchTrustLevel;
  /** One of the document's numbers holds the whole query. */
  readonly exactIdentifierMatch: boolean;
  /** Only where the query plainly asks for documents of this kind. */
  readonly intentBoost?: number;
  readonly intentReason?: string;
  /** Of the whole search, the same for each of its hits. */
  readonly searchDiagnostics?: HitDiagnostics;
}

/** What a hit tells of the search that found it. */
export type HitDiagnostics = Pick<
  KeywordSearchDiagnostics,
  | 'semanticUnavailable'
  | 'semanticError'
  | 'lexicalMode'
  | 'lexicalError'
  | 'chunkLexicalMode'
  | 'chunkLexicalError'
>;

type Counts = Readonly<Record<string, number>>;

/** How many of all hits, not only those of the page, each value has. */
export interface SearchFacets {
  readonly docType: Counts;
  readonly status: Counts;
  readonly source: Counts;
  readonly expiry: Counts;
  readonly currency: Counts;
  readonly folder: Counts;
  /** Always empty. */
  readonly collection: Counts;
  /** What each scope would show: the same whichever is chosen. */
  readonly scope: {
    readonly all: number;
    readonly recent: number;
    readonly needs_review: number;
    readonly expiring: number;
  };
}

export interface SearchPageDiagnostics {
  /** The search went by words alone. */
  readonly semanticUnavailable: boolean;
  /** Always empty: a query is never rewritten. */
  readonly spellingSuggestion: string;
}

/** How a keyword search went. */
export interface KeywordSearchDiagnostics extends SearchPageDiagnostics {
  /** Why, in one plain sentence; empty when it did not. */
  readonly semanticError: string;
  readonly semanticSkippedReason: string;
  readonly semanticQueryExpanded: boolean;
  readonly semanticThresholds: Readonly<Record<string, number>>;
  readonly semanticRejected: Readonly<Record<string, number>>;
  /** `fts`; `none` for a blank query, `no-terms` for one without words, `fallback` when the index could not answer. */
  readonly lexicalMode: string;
  readonly lexicalError: string;
  readonly chunkLexicalMode: string;
  readonly chunkLexicalError: string;
  /** The loosest way in which the words had to meet. */
  readonly queryMode: string;
  readonly relaxed: boolean;
  readonly relaxationStages: readonly {
    readonly key: string;
    readonly label: string;
    readonly matches: number;
  }[];
  readonly fuzzyMatchCount: number;
  readonly rankingProfile: string;
  readonly queryProfile: string;
  readonly matchRejected: Readonly<Record<string, number>>;
  readonly candidateCounts?: Readonly<Record<string, number>>;
}

export interface SearchResultPage<
  Result extends SearchResultDocument = SearchResultDocument,
  Diagnostics extends SearchPageDiagnostics = SearchPageDiagnostics,
> {
  readonly results: readonly Result[];
  /** Of all hits. */
  readonly total: number;
  readonly offset: number;
  readonly limit: number;
  readonly hasMore: boolean;
  readonly facets: SearchFacets;
  readonly diagnostics: Diagnostics;
}

export type KeywordResultPage = SearchResultPage<KeywordResultDocument, KeywordSearchDiagnostics>;
