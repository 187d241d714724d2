import type { AuditRepository } from '../audit-repository.ts';
import type { CatalogWriter } from '../catalog-writer.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import type { ColumnCipher } from '../field-cipher.ts';

/** What the groups of the document repository share. */
export interface DocumentContext {
  readonly db: DatabaseHandle;
  readonly cipher: ColumnCipher;
  readonly audit: AuditRepository;
  /** The catalogue while it decides, else null. Ask at every write. */
  readonly catalog: () => CatalogWriter | null;
  /**
   * Brings the document's search entry in line with what is stored now. Call it after the write is done. Never throws:
   * an entry that could not be written stays marked as out of date and is made at the next unlock.
   */
  readonly index: (documentId: string) => void;
}
