import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { PipelineStageStatus } from '@korvano/shared/documents/pipeline-status.ts';
import type { DocumentProgress } from '@korvano/shared/documents/processing-progress.ts';
import {
  buildStageMedians,
  buildStageWeights,
  collectStageSamples,
  computeProcessingProgress,
  type StageMedians,
  type StageWeights,
} from '../../domain/processing-progress.ts';
import { parseJsonObject } from '../json-columns.ts';
import { PIPELINE_STATUS_TYPE, type PipelineStatuses } from './pipeline-status.ts';
import type { VaultDatabase } from './vault-database.ts';

export interface QueuedDocument extends DocumentListRecord {
  readonly pipelineProgress: DocumentProgress;
}

export interface DocumentProgresses {
  getProcessingProgress(documentId: string): DocumentProgress;
  /**
   * The documents that are being read, wait for it, have failed or want a password, latest change first: 100 unless told
   * otherwise.
   */
  listProcessingQueue(limit?: number): QueuedDocument[];
}

/** The stages that decide whether a document has been read and understood. */
const CORE_STAGES = ['ocr', 'metadata', 'facts', 'embedding'] as const;
/** Which of several stages a person is shown; the first in this order. */
const SHOWN_FIRST: readonly PipelineStageStatus[] = ['running', 'blocked', 'failed', 'pending'];
const LEARNED_FROM = 50;
const LEARNING_AGE_MS = 60_000;
const MAX_REMEMBERED = 500;

interface Learned {
  readonly at: number;
  readonly weights: StageWeights;
  readonly medians: StageMedians;
}

export function documentProgresses(store: VaultDatabase & PipelineStatuses): DocumentProgresses {
  /** What was last shown of each document's run. */
  const shown = new Map<string, { readonly run: string; readonly percent: number }>();
  let learned: Learned | undefined;

  const recentStatuses = () => {
    try {
      return store.db
        .all<{ content_json: string }>(
          'SELECT content_json FROM document_annotations WHERE annotation_type = ? ORDER BY updated_at DESC LIMIT ?',
          PIPELINE_STATUS_TYPE,
          LEARNED_FROM,
        )
        .map((row) => parseJsonObject(row.content_json));
    } catch {
      // Usual times will do.
      return [];
    }
  };

  const stageTimes = (now: number): Learned => {
    if (learned && now - learned.at < LEARNING_AGE_MS) return learned;
    const samples = collectStageSamples(recentStatuses());
    learned = { at: now, weights: buildStageWeights(samples), medians: buildStageMedians(samples) };
    return learned;
  };

  const getProcessingProgress = (documentId: string): DocumentProgress => {
    const status = store.getDocumentPipelineStatus(documentId);
    const stages = CORE_STAGES.map((key) => status.stages[key]);
    const job = store.repositories.processingJobs.getProcessingJob(documentId);
    // Without a job, a stage that is tried again belongs to the run that began with the first one.
    const run = job
      ? `${job.createdAt} ${job.attempts}`
      : (stages.find(({ startedAt }) => startedAt)?.startedAt ?? '');
    const last = shown.get(documentId);
    const now = Date.now();
    const { weights, medians } = stageTimes(now);
    const { percent, page, pageCount, weightSource } = computeProcessingProgress(status, {
      now,
      weights,
      medians,
      // What waits for its run has come nowhere yet, however far the last one came.
      previousPercent: last?.run === run && job?.status !== 'queued' ? last.percent : 0,
      stageKeys: CORE_STAGES,
    });
    if (shown.size > MAX_REMEMBERED) shown.clear();
    shown.set(documentId, { run, percent });

    const current =
      SHOWN_FIRST.map((wanted) => stages.find((stage) => stage.status === wanted)).find(Boolean) ??
      status.stages.embedding;
    return {
      percent,
      completedStages: stages.filter((stage) => ['succeeded', 'skipped'].includes(stage.status)).length,
      totalStages: stages.length,
      currentStageKey: current.key,
      currentStageLabel: current.label,
      currentStageStatus: current.status,
      currentStageDetail: current.detail,
      isFinal: current.status === 'failed' && current.isFinal === true,
      currentStagePage: page,
      currentStagePageCount: pageCount,
      weightSource,
    };
  };

  return {
    getProcessingProgress,
    listProcessingQueue: (limit) =>
      store.repositories.documents
        .listProcessingQueue(limit)
        .map((document) => ({ ...document, pipelineProgress: getProcessingProgress(document.id) })),
  };
}
