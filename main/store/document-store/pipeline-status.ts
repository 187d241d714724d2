import {
  type PipelineStage,
  type PipelineStageKey,
  type PipelineStageStatus,
  type PipelineStatus,
  STAGE_LABELS,
} from '@korvano/shared/documents/pipeline-status.ts';
import { isRecord, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { DocumentAnnotations } from './annotations.ts';

/** How far each stage of a document's processing has come. */
export interface PipelineStatuses {
  /** Every stage is there; one that nobody has written is pending. */
  getDocumentPipelineStatus(documentId: string): PipelineStatus;
  /** Writes one stage and gives the whole record. Does nothing for a stage that there is not. */
  updatePipelineStage(
    documentId: string,
    stageKey: string,
    status: PipelineStageStatus,
    detail?: string,
    extra?: object,
  ): PipelineStatus | undefined;
}

export const PIPELINE_STATUS_TYPE = 'pipeline_status_v1';

const STAGE_KEYS = Object.keys(STAGE_LABELS) as PipelineStageKey[];
/** What a run leaves of a stage. */
export const ENDED_STATUSES: readonly PipelineStageStatus[] = ['succeeded', 'failed', 'skipped', 'stopped'];
/** What a run counts; the next one begins without it. */
const RUN_COUNTERS: readonly string[] = ['page', 'pageCount', 'unitsDone', 'unitsTotal'];

export function pipelineStatuses(store: DocumentAnnotations): PipelineStatuses {
  const getDocumentPipelineStatus = (documentId: string): PipelineStatus => {
    const stored = documentId && store.getDocumentAnnotationByType(documentId, PIPELINE_STATUS_TYPE);
    const now = new Date().toISOString();
    const content = stored ? stored.content : {};
    const storedStages = membersOf(content['stages']);
    const stages = STAGE_KEYS.map((key) => [key, stageOf(key, storedStages[key], now)]);
    return {
      ...content,
      version: 'v1',
      updatedAt: textOf(content['updatedAt']) || (stored ? stored.updatedAt : now),
      stages: Object.fromEntries(stages) as PipelineStatus['stages'],
    };
  };

  return {
    getDocumentPipelineStatus,

    updatePipelineStage(documentId, stageKey, status, detail = '', extra = {}) {
      const [id, key] = [documentId.trim(), stageKey.trim()];
      if (!id || !isStageKey(key)) return undefined;
      const record = getDocumentPipelineStatus(id);
      const now = new Date();
      const stage = nextStage(record.stages[key], { status, detail, extra, now });
      const updated = { ...record, updatedAt: now.toISOString(), stages: { ...record.stages, [key]: stage } };
      store.upsertDocumentAnnotation(id, PIPELINE_STATUS_TYPE, updated);
      return updated;
    },
  };
}

function isStageKey(key: string): key is PipelineStageKey {
  return Object.hasOwn(STAGE_LABELS, key);
}

function stageOf(key: PipelineStageKey, stored: unknown, now: string): PipelineStage {
  const entry = membersOf(stored);
  const label = textOf(entry['label']) || STAGE_LABELS[key];
  return { status: 'pending', detail: '', updatedAt: now, ...entry, key, label };
}

function nextStage(
  previous: PipelineStage,
  write: {
    readonly status: PipelineStageStatus;
    readonly detail: string;
    readonly extra: unknown;
    readonly now: Date;
  },
): PipelineStage {
  const updatedAt = write.now.toISOString();
  const status = (write.status.trim() || 'pending') as PipelineStageStatus;
  const begins = status === 'running' && previous.status !== 'running';
  const startedAt = begins ? updatedAt : previous.startedAt;
  const carried = Object.entries(previous).filter(([name]) => !(begins && RUN_COUNTERS.includes(name)));
  return {
    ...Object.fromEntries(carried),
    ...(isRecord(write.extra) ? write.extra : {}),
    key: previous.key,
    label: STAGE_LABELS[previous.key],
    status,
    detail: write.detail.trim(),
    startedAt,
    elapsedMs:
      startedAt && ENDED_STATUSES.includes(status)
        ? Math.max(write.now.getTime() - Date.parse(startedAt), 0)
        : previous.elapsedMs,
    updatedAt,
  };
}
