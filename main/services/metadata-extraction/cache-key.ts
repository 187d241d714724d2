import { createHash } from 'node:crypto';
import { statSync } from 'node:fs';
import { basename } from 'node:path';
import { isRecord } from '@korvano/shared/json/records.ts';
import type { RulesExtractionRequest } from './rules-extraction.ts';

/** What an extraction depends on besides its request. */
export interface ExtractionOrigin {
  /** Tells one version of the code that reads from every other. */
  readonly code: string;
  readonly documentHash: string | null;
  readonly model: object;
}

/** Put in when the application is built. */
declare const KORVANO_EXTRACTION_CODE: string | undefined;

export const EXTRACTION_CODE =
  typeof KORVANO_EXTRACTION_CODE === 'undefined' ? null : KORVANO_EXTRACTION_CODE;

/** The same for the same document, settings, model and code, on whichever day it is asked. */
export function hashExtraction(
  { today: _today, finalization, ...request }: RulesExtractionRequest,
  origin: ExtractionOrigin,
): string {
  const { now: _now, ...settled } = finalization;
  const runtime = { ...request.runtime, activeModelPath: null };
  const text = JSON.stringify({ ...request, runtime, finalization: settled, origin }, (_, value: unknown) =>
    isRecord(value) ? Object.fromEntries(Object.entries(value).sort(([a], [b]) => (a < b ? -1 : 1))) : value,
  );
  return createHash('sha256').update(text).digest('hex');
}

/** A model file is known by its name, size and time, so that it may be moved. */
export function describeModelFile(path: string): object {
  const { size, mtimeMs } = statSync(path);
  return { path: basename(path), size, modifiedMs: Math.floor(mtimeMs) };
}
