import type { ListedDocument } from '@korvano/shared/bridge/relationships.ts';
import type { CatalogWriter } from '../catalog-writer.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { sureKindSql } from '../documents/paper-records-sql.ts';
import type { ColumnCipher } from '../field-cipher.ts';

/** What the groups of the organisation repository share. */
export interface OrganizationContext {
  readonly db: DatabaseHandle;
  readonly cipher: ColumnCipher;
  /** The catalogue while it decides, else null. Ask at every write. */
  readonly catalog: () => CatalogWriter | null;
}

/** The JSON text of a `ListedDocument`, from a row of `documents` under that name. */
export function relatedDocumentSql(alias: string): string {
  return `json_object('id', ${alias}.id, 'originalName', ${alias}.original_name, 'extension', ${alias}.extension,
    'sha256', ${alias}.sha256, 'importedAt', ${alias}.imported_at,
    'docType', ${alias}.doc_type, 'kind', ${sureKindSql(alias)},
    'providerName', ${alias}.provider_name, 'ownerName', ${alias}.owner_name, 'status', ${alias}.status)`;
}

export function parseRelatedDocument(json: string): ListedDocument {
  return JSON.parse(json);
}

/** A word of ours as it is stored: a kind, source, status or type. */
export function normalizedWord(text: string | null | undefined): string {
  return (text ?? '').trim().toLowerCase();
}

/** The words of a filter as one value for `json_each`; null, which asks for nothing, when there is no filter. */
export function wordListOf(words: readonly string[] | null | undefined): string | null {
  return words ? JSON.stringify(words.map(normalizedWord).filter(Boolean)) : null;
}
