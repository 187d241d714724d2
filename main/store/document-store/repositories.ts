import { AuditRepository } from '../audit-repository.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import type { VaultKey } from '../field-cipher.ts';

/**
 * Every repository over one connection. They read nothing when they are built: the database may still be locked.
 * One that owns sealed columns gets `new ColumnCipher(db, getVaultKey)`.
 */
export function buildRepositories(db: DatabaseHandle, _getVaultKey: () => VaultKey) {
  return {
    audit: new AuditRepository(db),
  };
}

export type Repositories = ReturnType<typeof buildRepositories>;
