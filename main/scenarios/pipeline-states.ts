import { type PipelineStageKey, STAGE_LABELS } from '@korvano/shared/documents/pipeline-status.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';

export const PASSWORD_NEEDED = 'This document needs a password before Korvano can read it.';

/** As after a reading that went well. */
export function finishedPipeline(updatedAt: string): JsonRecord {
  return pipelineOf(updatedAt, { status: 'succeeded', detail: '' });
}

/** As for a document that waits for its own password. */
export function blockedPipeline(updatedAt: string): JsonRecord {
  return pipelineOf(updatedAt, {
    status: 'blocked',
    detail: PASSWORD_NEEDED,
    reason: 'document_password_required',
  });
}

function pipelineOf(updatedAt: string, state: JsonRecord): JsonRecord {
  const imported = { status: 'succeeded', detail: 'Document imported into the encrypted vault.' };
  const stages = (Object.keys(STAGE_LABELS) as PipelineStageKey[]).map((key) => [
    key,
    { key, label: STAGE_LABELS[key], updatedAt, ...(key === 'import' ? imported : state) },
  ]);
  return { version: 'v1', updatedAt, stages: Object.fromEntries(stages) };
}
