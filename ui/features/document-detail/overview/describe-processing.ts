import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { Tone } from '../../../components/tones.ts';
import { hasFailed, isInProgress, statusOf } from '../../shared/documents/document-status.ts';
import type { ReadinessArea } from './readiness.ts';

/** How the reading of a document stands, for the banner and the readiness section. */
export interface ProcessingOverview {
  readonly state: 'ready' | 'running' | 'queued' | 'missing' | 'locked' | 'failed' | 'stopped';
  readonly label: string;
  readonly tone: Tone;
  readonly readyCount: number;
  readonly totalCount: number;
  readonly title: string;
  readonly message: string;
  readonly icon: string;
  /** It failed, and reading it again would end the same way. */
  readonly isFinal?: boolean;
}

type Words = Omit<ProcessingOverview, 'readyCount' | 'totalCount'>;

export function buildProcessingOverview(
  detail: DocumentDetail,
  areas: readonly ReadinessArea[],
): ProcessingOverview {
  const finished = areas.filter(({ status }) => status === 'succeeded' || status === 'skipped');
  return { ...wordsOf(detail, areas), readyCount: finished.length, totalCount: areas.length };
}

/** Whether the reading goes on only when the person does something. */
export const waitsForPerson = ({ state }: Pick<ProcessingOverview, 'state'>): boolean =>
  !['ready', 'running', 'queued', 'missing'].includes(state);

/** Whether nothing will change by itself any more: the document is neither waiting nor being read. */
export function isProcessingAtRest(detail: Pick<DocumentDetail, 'status' | 'pipelineStatus'>): boolean {
  const stages = Object.values(detail.pipelineStatus.stages);
  return !isInProgress(detail) && stages.every(({ status }) => status !== 'running' && status !== 'paused');
}

function wordsOf(detail: DocumentDetail, areas: readonly ReadinessArea[]): Words {
  const idle = { title: '', message: '', icon: '' };
  // The page says so above everything else, and nothing more can be read until then.
  if (detail.isFileMissing) return { ...idle, state: 'missing', label: 'File Missing', tone: 'danger' };
  if (statusOf(detail) === 'password_required')
    return { ...idle, state: 'locked', label: 'Locked', tone: 'warning' };
  if (hasFailed(detail)) {
    const { isFinal } = detail.pipelineProgress;
    return {
      state: 'failed',
      label: 'Could Not Read',
      tone: 'danger',
      icon: 'error',
      title: 'Korvano could not read this document',
      isFinal,
      message: [
        areas.find(({ status }) => status === 'failed')?.detail || detail.processingJob?.lastError,
        isFinal
          ? 'You can also fill in its details yourself.'
          : 'The file itself is safe in your vault. You can read it again, or fill in its details yourself.',
      ]
        .filter(Boolean)
        .join(' '),
    };
  }
  if (areas.some(({ status }) => status === 'stopped'))
    return {
      state: 'stopped',
      label: 'Stopped',
      tone: 'neutral',
      icon: 'stop_circle',
      title: 'Reading was stopped',
      message: 'Read the document again when you want its details.',
    };
  if (!isProcessingAtRest(detail))
    return areas.some(({ status }) => status === 'running')
      ? { ...idle, state: 'running', label: 'Preparing', tone: 'info' }
      : { ...idle, state: 'queued', label: 'Waiting', tone: 'info' };
  return { ...idle, state: 'ready', label: 'Ready', tone: 'success' };
}
