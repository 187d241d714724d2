import type { PipelineStageKey, PipelineStageStatus } from './pipeline-status.ts';

/** The stages of a document's reading that take part in its progress, in the order in which a run drives them. */
export const PIPELINE_STAGE_ORDER = [
  'ocr',
  'metadata',
  'facts',
  'embedding',
  'chunks',
  'searchIndex',
  'preview',
  'organization',
] as const;

export type ProgressStageKey = (typeof PIPELINE_STAGE_ORDER)[number];

/** How far the reading of a document has come. */
export interface DocumentProgress {
  /** Never falls within one run. 100 when the document has been read and understood, or that has failed. */
  readonly percent: number;
  readonly completedStages: number;
  readonly totalStages: number;
  readonly currentStageKey: PipelineStageKey;
  readonly currentStageLabel: string;
  readonly currentStageStatus: PipelineStageStatus;
  readonly currentStageDetail: string;
  /** It failed for a reason that lies in the file. */
  readonly isFinal: boolean;
  readonly currentStagePage: number | null;
  readonly currentStagePageCount: number | null;
  /** Whether the stages' usual times are this computer's own. */
  readonly weightSource: 'seed' | 'learned';
}
