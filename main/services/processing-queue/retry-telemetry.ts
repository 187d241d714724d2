import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

export type RetryOutcome = 'retry_queued' | 'retry_succeeded' | 'retry_failed';

/** How a document fares that had to be tried again. */
export interface RetryTelemetry {
  readonly version: 'v1';
  readonly retryCount: number;
  readonly successCount: number;
  readonly failureCount: number;
  readonly lastOutcome: RetryOutcome;
  readonly lastError: string | null;
  readonly lastAttempt: number;
  readonly lastAttemptAt: string;
  readonly updatedAt: string;
  /** Oldest first. */
  readonly history: readonly unknown[];
  readonly trend: 'recovered' | 'degrading' | 'stable_after_retry' | 'flaky' | 'none';
}

const RETRY_TELEMETRY_ANNOTATION = 'processing_retry_telemetry_v1';
const HISTORY_LENGTH = 12;

/** Does nothing for a document that got through, or failed, at its first attempt. */
export function recordRetryTelemetry(
  store: DocumentStoreService,
  documentId: string,
  outcome: RetryOutcome,
  { attempt, error = null }: { readonly attempt: number; readonly error?: string | null },
): void {
  const stored = store.annotationOf(documentId, RETRY_TELEMETRY_ANNOTATION);
  if (!stored && outcome !== 'retry_queued' && attempt <= 1) return;
  store.upsertDocumentAnnotation(
    documentId,
    RETRY_TELEMETRY_ANNOTATION,
    nextTelemetry(membersOf(stored), outcome, { attempt, error }),
  );
}

function nextTelemetry(
  stored: JsonRecord,
  outcome: RetryOutcome,
  { attempt, error }: { readonly attempt: number; readonly error: string | null },
): RetryTelemetry {
  const now = new Date().toISOString();
  const countOf = (key: string, counted: RetryOutcome) =>
    (numberOf(stored[key]) ?? 0) + Number(outcome === counted);
  const counts = {
    retryCount: countOf('retryCount', 'retry_queued'),
    successCount: countOf('successCount', 'retry_succeeded'),
    failureCount: countOf('failureCount', 'retry_failed'),
  };
  const lastAttempt = attempt > 0 ? attempt : (numberOf(stored['lastAttempt']) ?? 0);
  const earlier = Array.isArray(stored['history']) ? (stored['history'] as unknown[]) : [];
  return {
    version: 'v1',
    ...counts,
    lastOutcome: outcome,
    lastError: error,
    lastAttempt,
    lastAttemptAt: now,
    updatedAt: now,
    history: [...earlier, { at: now, outcome, attempt: lastAttempt, error }].slice(-HISTORY_LENGTH),
    trend: resolveRetryTrend(outcome, counts),
  };
}

function resolveRetryTrend(
  lastOutcome: RetryOutcome,
  {
    retryCount,
    successCount,
    failureCount,
  }: Pick<RetryTelemetry, 'retryCount' | 'successCount' | 'failureCount'>,
): RetryTelemetry['trend'] {
  if (lastOutcome === 'retry_succeeded' && retryCount > 0) return 'recovered';
  if (failureCount > successCount) return 'degrading';
  if (retryCount === 0 || successCount === 0) return 'none';
  return failureCount === 0 ? 'stable_after_retry' : 'flaky';
}
