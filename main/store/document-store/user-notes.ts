import type { UserNote } from '@korvano/shared/documents/user-note.ts';
import { cutText } from '@korvano/shared/text/cut-text.ts';
import type { AuditEvent } from '../audit-repository.ts';
import { requireLiveDocument } from './live-documents.ts';
import type { VaultDatabase } from './vault-database.ts';

/** One private note for each document. Both throw when there is no such live document. */
export interface UserNotes {
  getDocumentUserNote(documentId: string): UserNote;
  /**
   * Keeps the first 10,000 characters; a blank text deletes the note. A note that is saved with every word of it leaves
   * one audit event, not one for each.
   */
  saveDocumentUserNote(documentId: string, text?: string): UserNote;
}

const MAX_LENGTH = 10_000;
/** What is saved again within this time belongs to the same writing. */
const ONE_WRITING_MS = 10 * 60_000;

export function userNotes(store: VaultDatabase): UserNotes {
  const getDocumentUserNote = (documentId: string): UserNote => {
    requireLiveDocument(store.db, documentId);
    const note = store.db.get<UserNote>(
      `SELECT document_id AS documentId, note_text AS noteText, created_at AS createdAt, updated_at AS updatedAt
       FROM document_user_notes WHERE document_id = ?`,
      documentId,
    );
    return note ?? { documentId, noteText: '', createdAt: null, updatedAt: null };
  };

  return {
    getDocumentUserNote,

    saveDocumentUserNote(documentId, text = '') {
      const { audit } = store.repositories;
      const note = cutText(text.trim(), MAX_LENGTH);
      return store.db.transaction(() => {
        requireLiveDocument(store.db, documentId);
        if (note) {
          store.db.run(
            `INSERT INTO document_user_notes (document_id, note_text, created_at, updated_at)
             VALUES (@documentId, @note, @now, @now)
             ON CONFLICT (document_id) DO UPDATE SET note_text = excluded.note_text, updated_at = excluded.updated_at`,
            { documentId, note, now: new Date().toISOString() },
          );
          if (!isWritingOn(audit.listEntityAuditLog(documentId, 1)[0]))
            audit.logAuditEvent('document_note_saved', documentId, { characterCount: note.length });
        } else {
          store.db.run('DELETE FROM document_user_notes WHERE document_id = ?', documentId);
          audit.logAuditEvent('document_note_deleted', documentId);
        }
        return getDocumentUserNote(documentId);
      });
    },
  };
}

const isWritingOn = (last: AuditEvent | undefined): boolean =>
  last?.eventType === 'document_note_saved' && Date.now() - Date.parse(last.createdAt) < ONE_WRITING_MS;
