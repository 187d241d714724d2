import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import {
  type DeserializedItem,
  deserialize,
  EXT_OPEN_KEY,
  serializeItem,
} from '../../store/item-serializer.ts';

/** What a version remembers of its document, besides the body. */
export const DOCUMENT_SNAPSHOT_KEYS = [
  'originalName',
  'sourcePath',
  'sourceType',
  'extension',
  'sizeBytes',
  'sha256',
  'importedAt',
  'docType',
  'providerName',
  'issueDate',
  'expiryDate',
  'renewalDate',
  'amount',
  'currency',
] as const satisfies readonly (keyof DocumentRecord)[];

/** The document as a version keeps it. What a newer build put into its `_ext` comes along. */
export function buildVersionSnapshot(
  document: DocumentRecord & { readonly [EXT_OPEN_KEY]?: unknown },
): JsonRecord {
  const fields = DOCUMENT_SNAPSHOT_KEYS.map((key) => [key, document[key]]);
  return serializeItem({ ...Object.fromEntries(fields), [EXT_OPEN_KEY]: document[EXT_OPEN_KEY] }).open;
}

/** A stored snapshot, of any build: what this one does not know is under `_ext`. */
export function readVersionSnapshot(snapshot: unknown): DeserializedItem {
  return deserialize(snapshot, undefined, { knownOpenKeys: DOCUMENT_SNAPSHOT_KEYS });
}
