import type {
  ClusterOptions,
  DuplicateCluster,
  DuplicateResolution,
  KeptApartPair,
  RelatedLink,
} from '@korvano/shared/bridge/relationships.ts';
import type { KeptPairs, RequestedDecision, VersionsBefore } from './persons-decision.ts';

/**
 * What the rest of the main process may ask about documents that are copies or versions of one another. Whatever takes
 * longer pauses for the main process's other work, so its answer is a promise; a lock in a pause ends it with
 * `vault_locked`. What a person decided about two documents is never changed here but by their next decision.
 */
export interface RelationshipOperations {
  /**
   * Finds the copies, versions and similar documents of one document anew, stores them, and lists what joins it to
   * others: 20 unless told otherwise, at most 100. Throws "Document not found." unless the document is live.
   */
  computeSimilarityGraph(
    documentId: string,
    options?: { readonly limit?: number | null },
  ): Promise<readonly RelatedLink[]>;
  /** What is stored, changed last first; 30 unless told otherwise. */
  listRelated(documentId: string, limit?: number): readonly RelatedLink[];
  /** Judges what detection stored once more, and withdraws what no longer holds. */
  listSemanticClusters(options?: ClusterOptions): Promise<readonly DuplicateCluster[]>;
  /** Look-alike pairs that were compared and kept apart: 30 unless told otherwise, at most 100. */
  listWithheldDuplicatePairs(options?: { readonly limit?: number | null }): Promise<readonly KeptApartPair[]>;
  /** Stores a person's decision about two documents, or throws before anything is written. */
  resolveDuplicate(documentId: string, decision?: RequestedDecision): DuplicateResolution;
  /** Stores that the others are earlier versions of that document; throws before anything is written. */
  markLatest(latestDocumentId: string, earlierDocumentIds: readonly string[]): Promise<VersionsBefore>;
  /** Takes that back. */
  restoreVersions(latestDocumentId: string, before: VersionsBefore): Promise<void>;
  /**
   * Stores for each two of the documents that a person keeps both; throws before anything is written. Gives the pairs of
   * which that is new.
   */
  keepAllDocuments(documentIds: readonly string[]): Promise<KeptPairs>;
  /** Takes that back. */
  forgetKeptPairs(kept: KeptPairs): Promise<void>;
  /** Whether the two documents are one that is held twice, as they are now; a newer version is none. */
  isStillNearCopy(sourceDocumentId: string, targetDocumentId: string): boolean;
  /** Withdraws what detection stored of the two as one document held twice, and gives the number of rows. */
  removeAutomaticNearDuplicate(sourceDocumentId: string, targetDocumentId: string): number;
  /** How close two documents' vectors must be in this vault to call the documents similar. */
  similarityFloor(): Promise<number>;
}
