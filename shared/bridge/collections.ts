import type { DocumentListRecord } from '../documents/document-record.ts';
import type { JsonRecord } from '../json/records.ts';
import type { LibraryDocument } from './library.ts';

/** `action` and `system` collections are built in; `custom` ones are the person's own. */
export type CollectionKind = 'action' | 'system' | 'custom';

/** A place in which documents lie. */
export interface CollectionView {
  readonly id: string;
  readonly slug: string;
  readonly name: string;
  readonly kind: CollectionKind;
  readonly description: string | null;
  readonly rule: JsonRecord;
  readonly pinned: boolean;
  /** Documents that a rule or a person filed there; what is only proposed doesn't count. */
  readonly documentCount: number;
  readonly createdAt: string;
  readonly updatedAt: string;
}

/** A document's place in one collection. `ai` is a proposal, which no list of filings includes. */
export interface MembershipView {
  readonly id: string;
  readonly collectionId: string;
  readonly documentId: string;
  readonly source: 'user' | 'rule' | 'ai';
  readonly confidence: number | null;
  readonly reason: JsonRecord;
  readonly collection: Pick<CollectionView, 'id' | 'slug' | 'name' | 'kind'>;
}

/** What the classifier, or a person, says of a document. */
export interface LabelView {
  readonly id: string;
  readonly documentId: string;
  /** A category's slug, a phone's tag, or one of ours that begins with `collection:`. */
  readonly labelKey: string;
  readonly labelName: string;
  /** `rule` for the classifier, `user` for a person's decisions and a phone's tags. */
  readonly source: string;
  readonly confidence: number | null;
  /** `suggested`, `accepted`, `rejected` or `draft`. */
  readonly status: string;
  /** `matchedRules`, `decisionSummary`, `missingSignals`, `alternatives` and `finalConfidence` of a rule's label. */
  readonly reason: JsonRecord;
  readonly createdAt: string;
  readonly updatedAt: string;
}

/** A category that the classifier proposes and a person hasn't decided on. */
export interface SuggestedLabelView extends LabelView {
  readonly document: Pick<DocumentListRecord, 'id' | 'originalName' | 'docType' | 'providerName' | 'status'>;
}

export interface OrganizationEventView {
  readonly id: number;
  /** Null for an event of the whole vault. */
  readonly documentId: string | null;
  readonly eventType: string;
  readonly payload: JsonRecord;
  readonly createdAt: string;
}

/** How one document is filed. */
export interface DocumentOrganization {
  readonly documentId: string;
  /** Changed last first. */
  readonly labels: readonly LabelView[];
  /** Filings by a rule or a person, never proposals. */
  readonly collections: readonly MembershipView[];
  /** The last 50, newest first. */
  readonly events: readonly OrganizationEventView[];
}

/** How the rules alone judged, whatever a person decided before. */
export interface ClassifiedDocument extends DocumentOrganization {
  readonly autoAccepted: boolean;
  readonly suggested: boolean;
}

export interface ClassifyAllOptions {
  /** Either of these two being true takes the whole vault. */
  readonly all?: boolean;
  readonly fullRun?: boolean;
  /** 100 unless given, at most 1,000. */
  readonly limit?: number;
  /** At most 500. */
  readonly batchSize?: number;
  readonly offset?: number;
  /** 5,000 unless given, at most 10,000. */
  readonly maxDocuments?: number;
  readonly computeRelationships?: boolean;
  readonly ensureCollections?: boolean;
}

export interface ClassificationRunResult {
  readonly ok: true;
  readonly mode: 'full' | 'paged';
  readonly total: number;
  readonly totalAvailable: number;
  readonly classified: number;
  readonly autoAccepted: number;
  readonly suggested: number;
  readonly lowConfidence: number;
  readonly failed: number;
  readonly failures: readonly {
    readonly documentId: string;
    readonly name: string;
    readonly error: string;
  }[];
  readonly batchCount: number;
  readonly offset: number;
  readonly nextOffset: number;
  /** Some documents were left for another run. */
  readonly runLimited: boolean;
  readonly partial: boolean;
  readonly startedAt: string;
  readonly completedAt: string;
}

export interface ClassificationProgress {
  readonly classified: number;
  readonly total: number | null;
  /** At most 99 before the end; null while the total is unknown. */
  readonly percent: number | null;
  readonly phase: 'starting' | 'classifying' | 'complete';
}

export interface OrganizationHealthCard {
  readonly id: string;
  readonly label: string;
  readonly count: number;
  readonly tone: 'warning' | 'neutral' | 'secure';
  readonly detail: string;
  /** The collection that the card opens. */
  readonly collectionSlug: string;
}

export interface OrganizationGap {
  readonly id: string;
  readonly severity: 'high' | 'medium' | 'low';
  readonly title: string;
  readonly detail: string;
}

/** How well the vault is in order, as of each document's last classification. */
export interface OrganizationSummary {
  readonly generatedAt: string;
  readonly totalCollections: number;
  /** At most 500 are counted. */
  readonly suggestedLabelCount: number;
  readonly actionCounts: {
    readonly needsReview: number;
    readonly metadataReview: number;
    readonly unclassified: number;
    readonly expiring30: number;
    readonly expiring90: number;
    readonly missingExpiry: number;
    readonly recentlyAdded: number;
    readonly duplicates: number;
  };
  /** Documents in each built-in category, by its slug. */
  readonly systemCounts: Readonly<Record<string, number>>;
  readonly healthCards: readonly OrganizationHealthCard[];
  readonly gaps: readonly OrganizationGap[];
}

/** Documents that a person is likely to need together. */
export interface LifeEventBundle {
  readonly id: string;
  readonly title: string;
  readonly description: string;
  readonly type: 'life_event';
  readonly score: number;
  readonly dueDate: string | null;
  readonly documents: readonly Pick<
    DocumentListRecord,
    'id' | 'originalName' | 'docType' | 'providerName' | 'status' | 'expiryDate' | 'importedAt'
  >[];
  readonly documentCount: number;
}

/** A collection proposed for a document. */
export interface CollectionSuggestion {
  readonly collectionId: string;
  readonly name: string;
  /** Which engine speaks; `review` for what a person ticked in a review that isn't settled. */
  readonly source: 'rule' | 'affinity' | 'similarity' | 'review';
  readonly basis: 'document_type' | 'document_family' | 'members' | 'description' | 'review';
  /** The suggested label that a rule's suggestion stands for: settle it with `updateLabel`. */
  readonly labelId?: string | null;
  /** Other engines that named the same collection, joined by commas. */
  readonly alsoMatchedBy?: string | null;
  /** A sentence with the evidence. */
  readonly reason?: string | null;
}

export interface SuggestionQueueEntry {
  readonly documentId: string;
  readonly document: DocumentListRecord;
  /** At most two; none when the person has to choose. */
  readonly suggestions: readonly CollectionSuggestion[];
  readonly reviewPending?: boolean;
}

/**
 * A person's answer to one proposal: to the category of a label, or else to a collection, or else to what they ticked in a
 * review.
 */
export interface SuggestionAnswer {
  readonly documentId: string;
  readonly action: 'accept' | 'reject';
  readonly labelId?: string | undefined;
  readonly collectionId?: string | undefined;
  readonly collectionName?: string | undefined;
}

export interface AnsweredSuggestions {
  /** Why some answers could not be stored, a sentence for each. */
  readonly failures: readonly string[];
  /** For `takeBackDecision`; null when nothing was stored. */
  readonly undoId: string | null;
}

export interface CollectionDocumentView extends LibraryDocument {
  readonly membership: Pick<MembershipView, 'source' | 'confidence' | 'reason'>;
}

export interface LabelDecision {
  readonly labelId?: string;
  readonly labelKey?: string;
  readonly action: 'accept' | 'reject' | 'suggest';
  readonly labelName?: string;
  readonly confidence?: number;
  readonly reasonJson?: JsonRecord;
}

/** The organisation namespace's part for collections, categories and proposals. */
export interface CollectionsApi {
  /** With `isCounted` false each tells of 0 documents: in a very large vault counting them takes a second. */
  listCollections(isCounted?: boolean): Promise<readonly CollectionView[]>;
  getSummary(): Promise<OrganizationSummary>;
  /** 100 unless given, at most 500. */
  listLabelSuggestions(limit?: number): Promise<readonly SuggestedLabelView[]>;
  /** Newest import first: 100 unless given, at most 500. */
  getCollectionDocuments(
    collectionId: string,
    filters?: { readonly limit?: number; readonly offset?: number; readonly status?: readonly string[] },
  ): Promise<readonly CollectionDocumentView[]>;
  getDocumentOrganization(documentId: string): Promise<DocumentOrganization>;
  classifyDocument(documentId: string): Promise<ClassifiedDocument>;
  /** Its progress reaches the window that asked. */
  classifyAll(options?: ClassifyAllOptions): Promise<ClassificationRunResult>;
  createCollection(payload: {
    readonly name: string;
    readonly description?: string | null;
    readonly pinned?: boolean;
  }): Promise<CollectionView>;
  /** Renames a person's own collection. */
  updateCollection(collectionId: string, payload: { readonly name: string }): Promise<CollectionView>;
  /** Removes a person's own collection; its documents stay in the vault. */
  deleteCollection(collectionId: string): Promise<{ readonly ok: true; readonly id: string }>;
  /** Holds against every later classification. */
  updateLabel(documentId: string, payload: LabelDecision): Promise<DocumentOrganization>;
  /** Holds against every later classification. */
  updateMembership(
    documentId: string,
    collectionId: string,
    action?: 'add' | 'remove',
  ): Promise<DocumentOrganization>;
  /** Never waits for a model: 100 documents unless given, at most 1,000. */
  listCollectionSuggestions(limit?: number): Promise<readonly SuggestionQueueEntry[]>;
  /** More than 0: ask for the suggestions again. */
  prepareCollectionSuggestions(): Promise<{ readonly embedded: number }>;
  /** Keeps what a person ticked; files nothing. */
  saveCollectionReview(documentId: string, collectionIds: readonly string[]): Promise<true>;
  resolveCollectionReview(documentId: string, decision: 'accept' | 'reject'): Promise<true>;
  acceptCollectionSuggestion(documentId: string, collectionId: string): Promise<boolean>;
  /** It isn't proposed for this document again. */
  rejectCollectionSuggestion(
    documentId: string,
    collectionId: string,
    collectionName?: string,
  ): Promise<boolean>;
  /** Works them out anew and writes nothing. */
  suggestCollections(documentId: string): Promise<readonly CollectionSuggestion[]>;
  /** Stores them as the four calls above do, one after the other, and together they can be taken back. */
  answerSuggestions(answers: readonly SuggestionAnswer[]): Promise<AnsweredSuggestions>;
  /** 600 documents are looked at unless told otherwise. */
  listLifeEvents(options?: { readonly limit?: number }): Promise<readonly LifeEventBundle[]>;
  /** Gives the function that ends it. */
  onClassifyProgress(callback: (progress: ClassificationProgress) => void): () => void;
}
