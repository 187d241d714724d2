import type { UserNote } from '../documents/user-note.ts';
import type { DocumentDetail } from './document-detail.ts';
import type { DocumentDraft } from './document-drafts.ts';
import type { DocumentQuestion, PassageAnswer } from './document-questions.ts';

/** What the `documents` namespace offers for the page of one document. */
export interface DocumentDetailApi {
  /** Counts as an opening of the document. */
  getDetail(id: string): Promise<DocumentDetail>;
  /** Keeps the first 10,000 characters; a blank text deletes the note. */
  saveUserNote(documentId: string, noteText?: string): Promise<UserNote>;
  /** Forgets what the person confirmed; the stored values show again. */
  resetTrustedMetadata(documentId: string): Promise<{ readonly ok: true; readonly removed: number }>;
  /**
   * Keeps the person's unsaved edit in the main process, sealed and in memory alone, so that it is there again after a
   * lock; null forgets it. There is one at a time.
   */
  keepDraft(draft: DocumentDraft | null): Promise<void>;
  readDraft(): Promise<DocumentDraft | null>;
  answerQuestion(documentId: string, payload?: DocumentQuestion): Promise<PassageAnswer>;
  /** From the whole vault, or from as much of it as the filters let through. */
  answerVaultQuestion(payload: Omit<DocumentQuestion, 'scope'>): Promise<PassageAnswer>;
}
