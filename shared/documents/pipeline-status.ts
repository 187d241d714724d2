import type { JsonRecord } from '../json/records.ts';

/** The stages of a document's way through the vault, in their order, as people read them. */
export const STAGE_LABELS = {
  import: 'Import',
  ocr: 'OCR',
  metadata: 'Metadata',
  facts: 'Facts',
  embedding: 'Embedding',
  chunks: 'Search passages',
  searchIndex: 'Search index',
  preview: 'Metadata preview',
  organization: 'Organization',
} as const;

export type PipelineStageKey = keyof typeof STAGE_LABELS;

export type PipelineStageStatus =
  'pending' | 'running' | 'paused' | 'blocked' | 'succeeded' | 'failed' | 'skipped' | 'stopped';

/** Whoever writes a stage may add fields of its own, which stay from write to write. */
export interface PipelineStage extends JsonRecord {
  readonly key: PipelineStageKey;
  readonly label: string;
  readonly status: PipelineStageStatus;
  /** A sentence for the person; may be empty. */
  readonly detail: string;
  /** Of a failed stage: the reason lies in the file, and reading it again would end the same way. */
  readonly isFinal?: boolean;
  /** When it last began to run. */
  readonly startedAt?: string;
  /** How long its last run took. */
  readonly elapsedMs?: number;
  readonly updatedAt: string;
}

export interface PipelineStatus {
  readonly version: 'v1';
  readonly updatedAt: string;
  readonly stages: Readonly<Record<PipelineStageKey, PipelineStage>>;
}
