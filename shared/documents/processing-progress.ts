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
export interface ProcessingProgress {
  /** A whole number from 0 to 100; 100 only when every stage asked about has ended. */
  readonly percent: number;
  readonly complete: boolean;
  /** The running stage that the percentage counts in part. */
  readonly stageKey: ProgressStageKey | null;
  readonly stageLabel: string | null;
  readonly detail: string;
  /** How far that stage has come, from 0 to 1. */
  readonly stageFraction: number;
  readonly page: number | null;
  readonly pageCount: number | null;
  readonly unitsDone: number | null;
  readonly unitsTotal: number | null;
  readonly weightSource: 'seed' | 'learned';
}
