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
  /** Keeps the unsaved edit of a document's details, sealed, so that it outlives a lock and the end of the day. */
  keepDraft(draft: DocumentDraft): Promise<void>;
  dropDraft(id: string): Promise<void>;
  /** The document with the last edit that is neither saved nor dropped. */
  findDraft(): Promise<string | null>;
  readDraft(id: string): Promise<DocumentDraft | null>;
  answerQuestion(documentId: string, payload?: DocumentQuestion): Promise<PassageAnswer>;
  /** From the whole vault, or from as much of it as the filters let through. */
  answerVaultQuestion(payload: Omit<DocumentQuestion, 'scope'>): Promise<PassageAnswer>;
}
