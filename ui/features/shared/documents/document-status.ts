import type { Tone } from '../../../components/tones.ts';
import type { DocumentSummary } from './document-summary.ts';
import { FACT_SEPARATOR } from './document-words.ts';

/** Tried in this order: a "tax policy" has the icon of a policy. */
const TYPE_ICONS: readonly (readonly [RegExp, string])[] = [
  [/passport|identity|license/, 'badge'],
  [/insurance|policy/, 'policy'],
  [/medical|health|vaccine/, 'medical_services'],
  [/contract|lease|agreement/, 'contract'],
  [/tax|finance|bank/, 'account_balance'],
];

/** The icon that stands for a document without a picture. */
export function documentTypeIcon({ docType }: Pick<DocumentSummary, 'docType'>): string {
  const type = docType?.toLowerCase() ?? '';
  return TYPE_ICONS.find(([words]) => words.test(type))?.[1] ?? 'description';
}

const IN_PROGRESS: ReadonlySet<string> = new Set(['queued', 'ocr_processing', 'extracting', 'processing']);
const TO_REVIEW: ReadonlySet<string> = new Set([
  'needs_review',
  'low_confidence_requires_review',
  'partial',
  'rejected',
]);

/** A document's status as it is compared: in small letters, without blanks around it. */
export function statusOf({ status }: Pick<DocumentSummary, 'status'>): string {
  return status?.trim().toLowerCase() ?? '';
}

/** Whether the document is being read or waits for it. */
export function isInProgress(document: Pick<DocumentSummary, 'status'>): boolean {
  return IN_PROGRESS.has(statusOf(document));
}

/** Whether the reading ended without a result. */
export function hasFailed(document: Pick<DocumentSummary, 'status'>): boolean {
  return ['failed', 'error'].includes(statusOf(document));
}

export interface ReadabilityBadge {
  readonly label: string;
  readonly icon: string;
  readonly tone: 'ok' | 'pending' | 'warning' | 'error';
}

/** Whether Korvano could read the document, and how far it has come with it. */
export function describeReadability(document: DocumentSummary): ReadabilityBadge {
  const status = statusOf(document);
  if (status === 'password_required') return { label: 'Locked', icon: 'lock', tone: 'warning' };
  if (status === 'failed') return { label: 'Could Not Read', icon: 'error', tone: 'error' };
  if (IN_PROGRESS.has(status))
    return { label: progressLabel(document), icon: 'progress_activity', tone: 'pending' };
  return { label: 'Readable', icon: 'check_circle', tone: 'ok' };
}

/** How far its reading has come, in a word or two; `percent` is 0 until its turn has come. */
export function describeReading(percent: number): string {
  return percent > 0 ? `Reading${FACT_SEPARATOR}${percent}%` : 'Waiting';
}

function progressLabel({ pipelineProgress }: DocumentSummary): string {
  const stage = pipelineProgress?.currentStageLabel;
  if (!stage) return 'Processing';
  const percent = pipelineProgress?.percent;
  return Number.isFinite(percent) ? `${stage}${FACT_SEPARATOR}${percent}%` : stage;
}

export interface DocumentStatus {
  readonly status: string;
  readonly tone: Tone;
  readonly icon: string;
  readonly label: string;
  /** The same in full, for a tooltip. */
  readonly fullLabel: string;
}

/** What the person has to do about the document; undefined when there is nothing. */
export function describeDocumentStatus(document: DocumentSummary): DocumentStatus | undefined {
  const status = statusOf(document);
  if (hasFailed(document))
    return {
      status: 'failed',
      tone: 'danger',
      icon: 'error',
      label: 'Failed',
      fullLabel: 'Could not finish processing',
    };
  if (status === 'password_required')
    return { status, tone: 'warning', icon: 'lock', label: 'Locked', fullLabel: 'Password required' };
  // Nothing is there to review before it has been read.
  if ((document.reviewRequired && !isInProgress(document)) || TO_REVIEW.has(status))
    return {
      status: 'needs_review',
      tone: 'warning',
      icon: 'warning',
      label: 'Review',
      fullLabel: 'Needs review',
    };
  return undefined;
}
