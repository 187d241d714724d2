import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { PipelineStageKey } from '@korvano/shared/documents/pipeline-status.ts';
import type { DocumentFact } from '@korvano/shared/metadata/records/document-fact.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { ReaderResult } from '@korvano/shared/metadata/records/reader-result.ts';
import type { ReaderSources } from '@korvano/shared/metadata/records/reader-sources.ts';
import type { StoredFact } from '@korvano/shared/metadata/records/stored-fact.ts';
import type { ReviewDecision } from '../../../domain/review-decision.ts';
import type { ResourceCheckpoint } from '../checkpoint-record.ts';
import type { RunningDocument } from '../queue-context.ts';

/** One document on its way through the stages. */
export interface DocumentRun {
  readonly documentId: string;
  readonly running: RunningDocument;
  /** The document before this run; null when it could not be read. */
  readonly priorRow: DocumentListRecord | null;
  /** Against which a failure is reported. */
  stage: PipelineStageKey;
  /** What the document's page tells of the run. */
  notes: string[];
  /** What of the reading is still being stored. */
  besides?: Promise<void>;
}

/** A reading, or what is on record of one that need not be repeated. */
export type RunReading = Pick<ReaderResult, 'rawText' | 'confidence' | 'pageCount'> &
  Partial<ReaderResult> & {
    /** Of a reading that was stored; of a new one they follow from the rest. */
    readonly readerSources?: ReaderSources;
  };

export interface ReadDocument {
  /** As it was when the reading began. */
  readonly document: DocumentListRecord;
  readonly reading: RunReading;
  /** What an earlier run left to go on from; empty when this one started afresh. */
  readonly checkpoint: ResourceCheckpoint;
  /** Why this computer could not read the document, which goes on with the reading that a phone had made. */
  readonly failureKeptOver?: unknown;
}

/** What is known of a document, whoever found it out. */
export type RunExtraction = Omit<Partial<MetadataExtractionResult>, 'facts'> &
  Pick<MetadataExtractionResult, 'source' | 'confidence' | 'needsReview'> & {
    readonly facts: readonly (DocumentFact | StoredFact)[];
  };

export interface UnderstoodDocument {
  readonly extraction: RunExtraction;
  readonly decision: ReviewDecision;
  /** Whether the cloud reading of a phone stands for the document. */
  readonly isCloudReading: boolean;
  readonly timing: ExtractionTiming;
}

export interface ExtractionTiming {
  /** On the monotonic clock. */
  readonly startedAt: number;
  /** The extraction's own report; none when it did not run. */
  performance?: object;
}
