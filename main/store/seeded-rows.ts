import { deleteDocumentRows } from './document-store/document-removal.ts';
import type { DocumentStoreService } from './document-store-service.ts';

/** Deletes whatever a scenario has put into the vault: all ids that begin with the prefix. No phone is told. */
export function deleteSeededRows(store: DocumentStoreService, prefix: string): void {
  const { db } = store;
  const beginsWithPrefix = 'substr(id, 1, length(@prefix)) = @prefix';
  db.transaction(() => {
    const documents = db.all<{ id: string }>(`SELECT id FROM documents WHERE ${beginsWithPrefix}`, {
      prefix,
    });
    for (const { id } of documents) deleteDocumentRows(store, id);
    for (const table of ['notifications', 'backup_runs'])
      db.run(`DELETE FROM ${table} WHERE ${beginsWithPrefix}`, { prefix });
  });
}
