import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { PipelineStageKey, PipelineStatus } from '@korvano/shared/documents/pipeline-status.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import type { Tone } from '../../../components/tones.ts';
import { countOf } from '../../shared/formats.ts';

export interface ReviewBadge {
  readonly label: string;
  readonly tone: 'secure' | 'neutral' | 'warning';
}

export type AreaKey = 'import' | 'text' | 'metadata' | 'search';

export type AreaStatus =
  'succeeded' | 'running' | 'failed' | 'blocked' | 'stopped' | 'partial' | 'skipped' | 'pending';

/** How ready a document is for one of its uses. */
export interface ReadinessArea {
  readonly key: AreaKey;
  readonly label: string;
  readonly helper: string;
  readonly status: AreaStatus;
  readonly statusLabel: string;
  /** What a stage said of itself; may be empty. */
  readonly detail: string;
}

interface AreaPlan extends Pick<ReadinessArea, 'key' | 'label' | 'helper'> {
  readonly stageKeys: readonly PipelineStageKey[];
}

type Stage = { readonly status?: string | null; readonly detail?: string | null };

const AREAS: readonly AreaPlan[] = [
  { key: 'import', label: 'Stored', helper: 'The file is encrypted in your vault.', stageKeys: ['import'] },
  { key: 'text', label: 'Text', helper: 'What is written on the document.', stageKeys: ['ocr'] },
  {
    key: 'metadata',
    label: 'Details',
    helper: 'Names, dates, numbers and amounts.',
    stageKeys: ['metadata', 'facts', 'preview'],
  },
  {
    key: 'search',
    label: 'Search',
    helper: 'Its words are prepared for search.',
    stageKeys: ['searchIndex'],
  },
];

const REVIEW_BADGES: Readonly<Record<string, ReviewBadge>> = {
  ready: { label: 'Ready', tone: 'secure' },
  needs_review: { label: 'Needs Review', tone: 'neutral' },
  failed: { label: 'Could Not Read', tone: 'neutral' },
  password_required: { label: 'Locked', tone: 'warning' },
};

const STATUS_WORDS: Readonly<Record<string, string>> = {
  succeeded: 'Ready',
  failed: 'Could Not Finish',
  blocked: 'Blocked',
  stopped: 'Stopped',
  partial: 'Needs Review',
  skipped: 'Not Needed',
};

const MISSING_FILE = {
  status: 'failed',
  statusLabel: 'Missing',
  detail: 'The file is gone from your vault’s folder.',
} as const;

const STATUS_TONES: Readonly<Partial<Record<AreaStatus, Tone>>> = {
  succeeded: 'success',
  running: 'info',
  failed: 'danger',
  blocked: 'warning',
  partial: 'warning',
};

export function describeReviewBadge(status: string | null | undefined): ReviewBadge {
  const known = status?.toLowerCase() ?? '';
  return (
    (Object.hasOwn(REVIEW_BADGES, known) && REVIEW_BADGES[known]) || {
      label: known.replaceAll('_', ' ') || 'Unknown',
      tone: 'neutral',
    }
  );
}

/** What became of reading the document again, in one line. */
export function describeRetryHistory(telemetry: unknown): string {
  const record = membersOf(telemetry);
  const [retries, successes, failures] = ['retryCount', 'successCount', 'failureCount'].map(
    (name) => numberOf(record[name]) ?? 0,
  );
  switch (record['trend']) {
    case 'recovered':
      return `Recovered after retry (${successes}/${retries})`;
    case 'degrading':
      return `Degrading retries (${failures} failed)`;
    case 'flaky':
      return `Flaky retries (${successes} success, ${failures} failed)`;
    case 'stable_after_retry':
      return `Stable after retry (${retries})`;
    default:
      return retries ? `Retry history (${retries})` : 'No retry history';
  }
}

/** One status for several stages: trouble comes first, then what is under way. */
export function combineStageStatuses(stages: readonly Stage[]): AreaStatus {
  const statuses = stages.map(({ status }) => status?.toLowerCase() ?? 'pending');
  const has = (status: string) => statuses.includes(status);
  if (has('failed')) return 'failed';
  if (has('blocked')) return 'blocked';
  if (has('running') || has('processing')) return 'running';
  if (has('stopped')) return 'stopped';
  if (has('succeeded')) return statuses.every((status) => status === 'succeeded') ? 'succeeded' : 'partial';
  return has('skipped') ? 'skipped' : 'pending';
}

export function readinessStatusLabel(status: string): string {
  return (Object.hasOwn(STATUS_WORDS, status) && STATUS_WORDS[status]) || 'Preparing';
}

export function readinessTone(status: AreaStatus): Tone {
  return STATUS_TONES[status] ?? 'neutral';
}

/** For documents whose stages were never recorded: what they hold tells what has been done. */
export function inferReadinessStatus(area: AreaKey, detail: DocumentDetail | null | undefined): AreaStatus {
  if (!detail) return 'pending';
  const isDone: Readonly<Record<AreaKey, boolean>> = {
    import: Boolean(detail.importedAt || detail.id),
    text: !['', 'pending'].includes(detail.textSource?.toLowerCase() ?? ''),
    metadata:
      detail.metadataPreview !== null ||
      detail.documentFacts.length > 0 ||
      (detail.extractionConfidence ?? 0) > 0,
    search: ['ready', 'needs_review'].includes(detail.status.toLowerCase()) && detail.chunkCount > 0,
  };
  return isDone[area] ? 'succeeded' : 'pending';
}

export function buildReadinessAreas(
  pipelineStatus: PipelineStatus | null | undefined,
  detail: DocumentDetail | null | undefined,
): readonly ReadinessArea[] {
  const stages: Readonly<Record<string, Stage>> = pipelineStatus?.stages ?? {};
  // The main process fills in the stages that nobody recorded as pending.
  const isRecorded = Object.values(stages).some(({ status }) => status && status !== 'pending');
  return AREAS.map(({ stageKeys, ...area }) => {
    if (area.key === 'import' && detail?.isFileMissing) return { ...area, ...MISSING_FILE };
    const own = stageKeys.flatMap((key) => stages[key] ?? []);
    const recorded = isRecorded ? combineStageStatuses(own) : 'pending';
    // The record begins anew with another file, which is stored by then.
    const isUnknown = !isRecorded || (area.key === 'import' && recorded === 'pending');
    const status = isUnknown ? inferReadinessStatus(area.key, detail) : recorded;
    const telling = own.find(
      (stage) => /^(?:failed|blocked|running|processing)$/i.test(stage.status ?? '') && stage.detail?.trim(),
    );
    return {
      ...area,
      status,
      statusLabel: readinessStatusLabel(status),
      detail: telling?.detail?.trim() ?? '',
    };
  });
}

/** The state of the document in one sentence. */
export function summarizeReadiness(
  areas: readonly ReadinessArea[],
  detail: Pick<DocumentDetail, 'processingJob'> | null | undefined,
): string {
  const withStatus = (status: AreaStatus) => areas.filter((area) => area.status === status).length;
  const failed = withStatus('failed');
  if (failed > 0 || detail?.processingJob?.lastError) {
    const count = Math.max(failed, 1);
    return `${countOf(count, 'readiness area needs', 'readiness areas need')} attention.`;
  }
  if (withStatus('running') > 0) return 'Korvano is still preparing this document.';
  const unfinished = areas.filter(
    ({ key, status }) =>
      (key === 'metadata' || key === 'search') && !['succeeded', 'skipped', 'running'].includes(status),
  ).length;
  if (unfinished > 0)
    return `${countOf(unfinished, 'document tool still needs', 'document tools still need')} stronger processing evidence.`;
  return withStatus('succeeded') > 0
    ? 'This document is ready for the available actions below.'
    : 'No user action is needed right now.';
}
