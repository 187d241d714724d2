import type { AuditEvent } from '../audit-repository.ts';
import type { VaultDatabase } from './vault-database.ts';

export interface AuditLog {
  logAuditEvent(eventType: string, entityId?: string | null, payload?: object): void;
  /** Newest first, 200 unless told otherwise. */
  listAuditLog(limit?: number): AuditEvent[];
  /** The events of one document, newest first. */
  listDocumentHistory(documentId: string, limit?: number): AuditEvent[];
}

export function auditLog(store: VaultDatabase): AuditLog {
  return {
    logAuditEvent: (eventType, entityId, payload) =>
      store.repositories.audit.logAuditEvent(eventType, entityId, payload),
    listAuditLog: (limit) => store.repositories.audit.listAuditLog(limit),
    listDocumentHistory: (documentId, limit) =>
      store.repositories.audit.listEntityAuditLog(documentId, limit),
  };
}
