import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { ReaderSourcesInput } from '@korvano/shared/metadata/pipeline-contracts.ts';
import type { DocumentFact } from '@korvano/shared/metadata/records/document-fact.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { FamilyContext } from '../../domain/family-graph-metadata-context.ts';
import type { FailedDocument, NoticeDocument } from '../../notifications/notices.ts';
import type { ExtractOptions } from '../metadata-extraction/extraction-options.ts';
import type { ExtractionRuntimeConfig } from '../metadata-extraction/runtime-config.ts';
import type { PackedPages } from '../readings/open-pages.ts';

// What the queue asks of the services that its stages belong to.

export interface ExtractionRequest extends ExtractOptions {
  readonly documentHash: string | null;
}

export interface MetadataExtractor {
  getRuntimeConfig(): ExtractionRuntimeConfig;
  /** Told when a text is about to come. */
  prepare?(): void;
  extract(text: string, options: ExtractionRequest | ExtractOptions): Promise<MetadataExtractionResult>;
  /** Names everything that an extraction depends on; null for one that is not worth keeping. */
  buildCacheKey?(text: string, options: ExtractionRequest): Promise<string | null>;
  openPages(pages: PackedPages): Promise<ReaderSourcesInput>;
  /** Settles by the person's family what a caption left open. */
  applyFamilyGraphContext?<Extraction extends object>(
    extraction: Extraction,
    context: Omit<FamilyContext, 'familyGraphService'>,
  ): Extraction;
}

/** What a phone's cloud reading is in the desktop's terms. */
export interface CloudReadingRules {
  normalizeCloudReading(core: MetadataCore): MetadataCore;
  factsFromCloudCore(core: MetadataCore): readonly DocumentFact[];
}

/** How a caller of a model yields to the computer's other work. */
export interface ModelYielding {
  /** Awaited before the request joins the others. */
  readonly beforeNativeInference: () => Promise<unknown>;
  /** Asked right before the model runs; true sends the request back to wait. */
  readonly shouldDeferNativeInference: () => boolean;
}

export interface DocumentEmbedder {
  getReadiness(): {
    readonly ready: boolean;
    readonly startupIssue?: string | null;
    readonly isBuiltIn?: boolean;
  };
  /** The part of a long text that stands for the whole. */
  prepareDocumentSummaryInput(text: string): string;
  embed(
    text: string,
    options: ModelYielding & { readonly task: 'document' },
  ): Promise<{ readonly model: string; readonly vector: readonly number[] } | null | undefined>;
  getDiagnostics(): { readonly lastNativeRequest?: object | null };
}

export interface PassageIndexer {
  indexDocumentChunks(
    documentId: string,
    text: string,
    options: {
      readonly embed: boolean;
      readonly beforeEmbedding: () => Promise<unknown>;
      readonly shouldDeferEmbedding: () => boolean;
    },
  ): Promise<{ readonly chunkCount: number; readonly embeddedCount: number }>;
}

export interface DocumentOrganizer {
  classifyDocument(documentId: string, options: { readonly computeRelationships: true }): unknown;
  logClassificationFailure(documentId: string, error: unknown): void;
}

/** What a person is told of. The document may be one that cannot be read any more. */
export interface ProcessingNotifier {
  notifyProcessingFailure(document: NoticeDocument | null, sentence: string): unknown;
  notifyProcessingFailures(failures: readonly FailedDocument[]): unknown;
  notifyDocumentReady(document: NoticeDocument | null, needsReview: boolean): unknown;
  notifyDocumentsReady(read: { readonly total: number; readonly toReview: number }): unknown;
  /** Nothing runs or waits in this process any more. */
  settleImports?(): void;
  /** Read, whatever an earlier try has told. */
  settleFailure?(documentId: string): unknown;
  /** Read again, and nothing is left to check. */
  settleReview?(documentId: string): unknown;
  notifyIndexRepairNeeded(document: NoticeDocument | null, reason: string): unknown;
  /** Told for each document, and raised once. */
  notifySearchModelMissing(): unknown;
}
