import type { RelationType, Verdict } from '../duplicates/relation-types.ts';

/** A document as the lists of copies and versions show it. */
export interface ListedDocument {
  readonly id: string;
  readonly originalName: string;
  readonly extension: string;
  /** The digest of its file. */
  readonly sha256: string;
  readonly importedAt: string;
  readonly docType: string | null;
  /** Where that is certain. */
  readonly kind: string | null;
  readonly providerName: string | null;
  readonly ownerName: string | null;
  readonly status: string;
}

/** What joins one document to another. */
export interface RelatedLink {
  readonly id: string;
  /** Of a `version_of` link the older document; else the order says nothing. */
  readonly sourceDocumentId: string;
  readonly targetDocumentId: string;
  readonly relationType: RelationType;
  /** From 0 to 1. */
  readonly score: number | null;
  /** Its `reason` is a code; `user_resolved_duplicate` and `user_marked_latest` are a person's word. */
  readonly reason: Readonly<Record<string, unknown>>;
  readonly createdAt: string;
  readonly updatedAt: string;
  /** The other end. */
  readonly relatedDocument: ListedDocument;
}

/** How much of what was read from documents agrees. */
export interface GroupMatch {
  /** Of the least alike two, from 0 to 100; null when nothing can be compared. */
  readonly matchPercent: number | null;
  /** What those two leave open, in words that name fields and never a value; may be empty. */
  readonly matchDetails: string;
}

export interface ClusterEdgeSummary {
  readonly totalEdges: number;
  readonly exactDuplicateCount: number;
  readonly nearDuplicateCount: number;
  readonly versionCount: number;
  readonly similarCount: number;
  readonly maxDuplicateScore: number;
  readonly maxVersionScore: number;
  readonly maxSimilarScore: number;
  readonly strongestScore: number;
  /** Empty when no link scores above 0. */
  readonly strongestRelationType: RelationType | '';
}

/** Documents that are copies of one another, or versions of one record; never both in one group. */
export interface DuplicateCluster extends Partial<GroupMatch> {
  readonly id: string;
  readonly size: number;
  readonly averageScore: number;
  readonly relationTypes: readonly RelationType[];
  readonly edgeSummary: ClusterEdgeSummary;
  readonly dominantDocType: string;
  /** The version that a person marked as the latest of all, or that took the place of the others; null while that is open. */
  readonly latestDocumentId: string | null;
  /** A person said so. */
  readonly isLatestMarked: boolean;
  /** By name. */
  readonly documents: readonly ListedDocument[];
  /** Those that show less than another one. */
  readonly partDocumentIds: readonly string[];
}

/** Two documents that look alike, were compared and found to be two. */
export interface KeptApartPair extends GroupMatch {
  readonly id: string;
  readonly documents: readonly [ListedDocument, ListedDocument];
  readonly verdict: Verdict;
  readonly reason: string;
  /** The reason in a sentence. */
  readonly description: string;
  readonly judgedAt: string | null;
  /** The one that shows less than the other. */
  readonly partDocumentId: string | null;
  /** A person has looked at the two and keeps both. */
  readonly isSettled: boolean;
}

/** What is listed at all. Duplicate Cleanup passes `PANEL_BARS` of `shared/duplicates/duplicate-edges.ts`. */
export interface ClusterOptions {
  /** For `similar` links; without it the vault's own floor. Above 1 none is listed. */
  readonly minScore?: number | null;
  readonly minDuplicateScore?: number | null;
  readonly minVersionScore?: number | null;
  /** Lists a version below `minVersionScore` too when this share of its fields agrees. */
  readonly minVersionMatchPercent?: number | null;
  /** 25 unless given, at most 200. */
  readonly maxClusters?: number | null;
  /** Adds `matchPercent` and `matchDetails`. */
  readonly withMatchPercent?: boolean;
}

export const DUPLICATE_ACTIONS = Object.freeze([
  'mark_exact',
  'mark_duplicate',
  'set_latest',
  'keep_both',
] as const);
export type DuplicateAction = (typeof DUPLICATE_ACTIONS)[number];

/** What a person decides about two documents. */
export interface DuplicateRequest {
  /** `mark_duplicate` unless given. */
  readonly action?: DuplicateAction;
  readonly targetDocumentId: string;
  /** For `set_latest`: one of the two, the target unless given. */
  readonly latestDocumentId?: string;
}

/** The decision as it was stored. */
export type DuplicateResolution = {
  readonly ok: true;
  readonly sourceDocumentId: string;
  readonly targetDocumentId: string;
} & (
  | { readonly relationType: Exclude<RelationType, 'similar'> }
  | { readonly decision: 'keep_both'; readonly updatedAt: string }
);

/** The organisation namespace's part for copies and versions. */
export interface RelationshipsApi {
  /** What is known already, changed last first: at most 30. */
  listRelated(documentId: string): Promise<readonly RelatedLink[]>;
  /** Works the document's links out anew and lists them: 30 unless given, at most 200. */
  refreshRelated(documentId: string, options?: { readonly limit?: number }): Promise<readonly RelatedLink[]>;
  /** Largest groups first. Pairs that a person keeps both are left out. */
  listClusters(options?: ClusterOptions): Promise<readonly DuplicateCluster[]>;
  /** How many groups, pairs and proposals wait for the person's decision. Worked out while nothing else is wanted. */
  countWaiting(): Promise<number>;
  /** 30 unless given, at most 100. */
  listWithheldDuplicates(options?: { readonly limit?: number }): Promise<readonly KeptApartPair[]>;
  /** Holds for good: only a later decision replaces it. */
  resolveDuplicate(
    documentId: string,
    request: DuplicateRequest,
  ): Promise<DuplicateResolution & { readonly related: readonly RelatedLink[] }>;
  /** The others become earlier versions; what else joins any two of them stays as it is. */
  markLatest(
    latestDocumentId: string,
    earlierDocumentIds: readonly string[],
  ): Promise<{ readonly ok: true; readonly undoId: string }>;
  /** The decision to keep both, for each two of the documents: an account has hundreds of statements. */
  keepAllDocuments(documentIds: readonly string[]): Promise<{ readonly ok: true; readonly undoId: string }>;
  /**
   * Puts everything back as it was before the decision that gave the id. Only the person's last one can be taken back, and
   * only until the vault is locked.
   */
  takeBackDecision(undoId: string): Promise<true>;
}
