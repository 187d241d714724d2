/*
 * Gives the debug log a short account of the core metadata and of the preview that a run stored.
 * Each account is passed as a callback, so it is put together only when the logger calls for it.
 */
import { isRecord } from '@korvano/shared/json/records.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { MetadataPreview } from '@korvano/shared/metadata/records/metadata-preview.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { logExtractionDebug } from '../../extraction-debug-log.ts';

// What a run stored, in the trace that developers may switch on.

export function traceStoredCore(documentId: string, core: MetadataCore): void {
  // Nested values are left out, which is why the text of the primary identifier gets an entry of
  // its own; the key count still includes null and nested ones.
  logExtractionDebug('stored-annotation', () => ({
    documentId,
    keys: Object.keys(core).length,
    values: Object.fromEntries(
      Object.entries(core).filter(
        ([, value]) => value !== null && value !== undefined && typeof value !== 'object',
      ),
    ),
    primaryIdentifier: core.primaryIdentifier?.value ?? null,
  }));
}

export function tracePreview(documentId: string, preview: MetadataPreview): void {
  logExtractionDebug('stored-preview', () => ({
    documentId,
    previewVersion: preview.version,
    aiSummaryFields: (preview.aiSummaryFields ?? []).map(
      ({ fieldKey, value, confidence, status }) =>
        `${fieldKey} = ${value} (conf=${confidence}, status=${status})`,
    ),
    rows: [...new Set(labelledRows(preview))],
  }));
}

/**
 * Searches arrays and records at every depth, also below a record that has no label or value
 * itself. The same row can turn up twice; the caller's Set drops repeats.
 */
function labelledRows(value: unknown): string[] {
  if (Array.isArray(value)) return value.flatMap(labelledRows);
  if (!isRecord(value)) return [];
  const [label, shown] = [textOf(value['label']), textOf(value['value'])];
  const own = label && shown ? [`${label} = ${shown}`] : [];
  return [...own, ...Object.values(value).flatMap(labelledRows)];
}
