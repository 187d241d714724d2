import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { parseAnnotation } from '../documents/annotation-content.ts';

/** The highest count, up to the limit, that papers, their names and vault items carry, and that any device has reached. */
export function highestEditCount(db: DatabaseHandle, limit: number): number {
  const highest = (column: string, table: string) =>
    `SELECT MAX(${column}) AS count FROM ${table} WHERE ${column} <= @limit`;
  return (
    db.value<number | null>(
      `SELECT MAX(count) FROM (
         ${highest('device_seq', 'documents')} UNION ALL ${highest('name_seq', 'documents')}
         UNION ALL ${highest('device_seq', 'credential_entries')} UNION ALL ${highest('sequence', 'device_clock')})`,
      { limit },
    ) ?? 0
  );
}

interface CoreRow {
  readonly id: number;
  readonly content: string;
}

/** What is known of papers, in parts: each begins after the id that the last one gave. Null when all has been read. */
export function readCores(
  db: DatabaseHandle,
  after: number,
  count: number,
): { readonly last: number; readonly cores: readonly MetadataCore[] } | null {
  // By the id, and not by the type's index, which would be sorted each time.
  const rows = db.all<CoreRow>(
    `SELECT id, content_json AS content FROM document_annotations
     WHERE id > ? AND +annotation_type = 'metadata_core_v1' ORDER BY id LIMIT ?`,
    after,
    count,
  );
  const last = rows.at(-1)?.id;
  if (last === undefined) return null;
  return { last, cores: rows.map(({ content }) => parseAnnotation('metadata_core_v1', content)) };
}
