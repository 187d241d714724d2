import type { ClusterOptions } from '@korvano/shared/bridge/relationships.ts';
import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import { DUPLICATE_RULES_VERSION } from '@korvano/shared/duplicates/duplicate-verdict.ts';
import { vaultLockedError } from '../../domain/vault-locked-error.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { DocumentJudge } from './document-judge.ts';
import { DuplicateListing } from './duplicate-listing.ts';
import { type DiscoveryCounters, IdentifierDiscovery } from './identifier-discovery.ts';
import type { RequestedDecision } from './persons-decision.ts';
import {
  forgetKeptPairs,
  type KeptPairs,
  keepEachPair,
  markLatestOf,
  restoreVersions,
  storePersonsDecision,
  type VersionsBefore,
} from './persons-decision.ts';
import { RelatedByMeaning, type SimilarityOptions } from './related-by-meaning.ts';
import { RelationshipDetection } from './relationship-detection.ts';
import type { RelationshipOperations } from './relationship-operations.ts';
import { removeAutomaticRelationships } from './relationship-rules.ts';
import { purgeStaleRelationships } from './stale-relationships.ts';
import { isStillNearCopy } from './stored-relationship-check.ts';
import { listWithheldDuplicates } from './withheld-duplicates.ts';

export interface RelationshipServiceOptions extends SimilarityOptions {
  readonly documentStoreService: DocumentStoreService;
}

const DEFAULT_LIMIT = 20;
const MAX_LIMIT = 100;

/** Keeps what joins the vault's documents: copies, versions, and what a person decided about them. */
export class DocumentRelationshipService implements RelationshipOperations {
  readonly #store: DocumentStoreService;
  readonly #judge: DocumentJudge;
  readonly #discovery: IdentifierDiscovery;
  readonly #detection: RelationshipDetection;
  readonly #meaning: RelatedByMeaning;
  readonly #listing: DuplicateListing;
  readonly #changedMeanwhile = new Set<string>();

  constructor({ documentStoreService: store, ...similarity }: RelationshipServiceOptions) {
    this.#store = store;
    this.#judge = new DocumentJudge(store);
    this.#discovery = new IdentifierDiscovery(store);
    this.#detection = new RelationshipDetection({ store, judge: this.#judge, discovery: this.#discovery });
    this.#meaning = new RelatedByMeaning(store, similarity);
    this.#listing = new DuplicateListing(store, this.#judge, () => this.#meaning.floor());
  }

  async computeSimilarityGraph(documentId: string, options: { readonly limit?: number | null } = {}) {
    const limit = limitWithin(options.limit || DEFAULT_LIMIT, DEFAULT_LIMIT, MAX_LIMIT);
    if (!this.#store.hasVaultKey()) throw vaultLockedError();
    if (!this.#store.getListedDocument(documentId)) throw new Error('Document not found.');
    this.#changedMeanwhile.delete(documentId);
    this.#detection.detectExactDuplicates(documentId);
    await this.#detection.detectDuplicatesByIdentifier(documentId, limit);
    await this.#detection.detectVersionCandidates(documentId);
    // Last: what merely resembles the document is not said of its copies and versions.
    await this.#meaning.detect(documentId, limit);
    const repository = this.#store.getOrganizationRepository();
    if (!this.#changedMeanwhile.has(documentId))
      repository.runInPassing(() => repository.markCompared(documentId, DUPLICATE_RULES_VERSION));
    return this.listRelated(documentId, limit);
  }

  /** Notes that the document is to be compared, so that neither a lock nor the end of the process loses that. */
  requestComparison(documentId: string): void {
    this.#changedMeanwhile.add(documentId);
    this.#store.getOrganizationRepository().forgetComparison(documentId);
  }

  /** Goes on where discovery stopped for the budget, with as many documents as told: 50 unless it says otherwise. */
  async continuePendingIdentifierDiscovery({ maxDocuments = 50 }: { readonly maxDocuments?: number } = {}) {
    const waiting = [...this.#discovery.pending()].slice(0, Math.max(1, maxDocuments));
    for (const [documentId, cursor] of waiting)
      if (!this.#store.getListedDocument(documentId)) this.#discovery.clearPending(documentId);
      else await this.#detection.detectDuplicatesByIdentifier(documentId, DEFAULT_LIMIT, { cursor });
    return { continued: waiting.length, pending: this.#discovery.pending().size };
  }

  /** What discovery did since it was last asked. */
  takeDiscoveryCounters(): DiscoveryCounters {
    return this.#discovery.takeCounters();
  }

  listRelated(documentId: string, limit = 30) {
    return this.#store.listDocumentRelationships(documentId, limit);
  }

  listSemanticClusters(options: ClusterOptions = {}) {
    return this.#listing.listClusters(options);
  }

  /** Of the vault's documents nothing stays in memory after a lock. */
  forgetListed(): void {
    this.#listing.forget();
  }

  listWithheldDuplicatePairs({ limit }: { readonly limit?: number | null } = {}) {
    return this.#listing.listKeptApart(limitWithin(limit || 30, 30, 100));
  }

  /** The look-alikes of one document that were kept apart from it, each with the reason in words. */
  listWithheldDuplicates(documentId: string) {
    return listWithheldDuplicates(this.#store, documentId);
  }

  resolveDuplicate(documentId: string, decision: RequestedDecision = {}) {
    return storePersonsDecision(this.#store, documentId, decision);
  }

  markLatest(latestDocumentId: string, earlierDocumentIds: readonly string[]) {
    return markLatestOf(this.#store, latestDocumentId, earlierDocumentIds);
  }

  restoreVersions(latestDocumentId: string, before: VersionsBefore) {
    return restoreVersions(this.#store, latestDocumentId, before);
  }

  keepAllDocuments(documentIds: readonly string[]) {
    return keepEachPair(this.#store, documentIds);
  }

  forgetKeptPairs(kept: KeptPairs) {
    return forgetKeptPairs(this.#store, kept);
  }

  isStillNearCopy(sourceDocumentId: string, targetDocumentId: string) {
    return isStillNearCopy(this.#store, this.#judge, [sourceDocumentId, targetDocumentId]);
  }

  removeAutomaticNearDuplicate(sourceDocumentId: string, targetDocumentId: string) {
    return removeAutomaticRelationships(
      this.#store.getOrganizationRepository(),
      sourceDocumentId,
      targetDocumentId,
      ['duplicate_near'],
    );
  }

  /** Judges stored copies and versions once more, 5,000 unless told otherwise, and withdraws what no longer holds. */
  purgeStaleAutoDuplicates({ limit }: { readonly limit?: number | null } = {}) {
    return purgeStaleRelationships(this.#store, this.#judge, limitWithin(limit || 5000, 5000, 20_000));
  }

  similarityFloor() {
    return this.#meaning.floor();
  }

  /** What that floor was last measured on; null before. */
  similarityFloorDetail() {
    return this.#meaning.floorDetail();
  }
}
