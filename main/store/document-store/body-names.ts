import type { VaultDatabase } from './vault-database.ts';

/** The tables whose rows name encrypted files, and the column that does. */
const NAME_COLUMNS = { documents: 'vault_file_name', document_versions: 'blob_file_name' } as const;

export type BodyTable = keyof typeof NAME_COLUMNS;

export interface BodyNames {
  /** The files that rows name, in the order of their ids, from the one after the given id on. Deleted documents count. */
  listBodyNames(
    table: BodyTable,
    afterId: string,
    limit: number,
  ): { readonly id: string; readonly name: string }[];
  /** Those of the files that no row names. */
  withoutRow(table: BodyTable, files: readonly string[]): string[];
  /** The id of the document whose file that is. */
  findDocumentOfBody(file: string): string | undefined;
  /** The version whose file that is. */
  findVersionOfBody(file: string): { readonly id: string; readonly documentId: string } | undefined;
  /** Gives the document's row the name of its file. */
  nameBody(documentId: string, file: string): void;
}

export function bodyNames(store: VaultDatabase): BodyNames {
  return {
    listBodyNames: (table, afterId, limit) =>
      store.db.all(
        `SELECT id, ${NAME_COLUMNS[table]} AS name FROM ${table} WHERE id > ? ORDER BY id LIMIT ?`,
        afterId,
        limit,
      ),
    withoutRow: (table, files) =>
      store.db
        .all<{ name: string }>(
          `SELECT value AS name FROM json_each(?) WHERE value NOT IN (SELECT ${NAME_COLUMNS[table]} FROM ${table})`,
          JSON.stringify(files),
        )
        .map(({ name }) => name),
    findDocumentOfBody: (file) => store.db.value('SELECT id FROM documents WHERE vault_file_name = ?', file),
    findVersionOfBody: (file) =>
      store.db.get(
        'SELECT id, document_id AS documentId FROM document_versions WHERE blob_file_name = ?',
        file,
      ),
    nameBody: (documentId, file) =>
      void store.db.run('UPDATE documents SET vault_file_name = ? WHERE id = ?', file, documentId),
  };
}
