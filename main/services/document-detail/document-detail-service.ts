import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { PassageAnswer } from '@korvano/shared/bridge/document-questions.ts';
import type { UserNote } from '@korvano/shared/documents/user-note.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import { answerQuestion } from '../questions/answer-question.ts';
import { answerVaultQuestion } from '../questions/answer-vault-question.ts';
import { storeDayToPay } from '../readings/day-to-pay.ts';
import { buildDetail, type DetailServices, readTitledCore } from './detail-record.ts';
import { traceDetail } from './detail-trace.ts';

/**
 * What the vault knows of one document, for every screen alike, with the person's confirmed values over the stored
 * ones. Keeps nothing between calls.
 */
export class DocumentDetailService {
  readonly #services: DetailServices;

  constructor(services: DetailServices) {
    this.#services = services;
  }

  /** Counts as an opening of the document. Rejects for one that is missing or in the trash. */
  async getDetail(documentId: string): Promise<DocumentDetail> {
    const store = this.#services.documentStoreService;
    const findDocument = () => {
      const document = store.getDocument(documentId);
      if (!document) throw new Error('Document not found.');
      return document;
    };
    // To judge the first title of a run takes as long as all the rest: others have their turn in between.
    const turns = new WorkInTurns();
    readTitledCore(store, findDocument());
    await turns.pauseWhenDue();
    const document = findDocument();
    store.db.note(() => store.recordDocumentOpened(documentId));
    const detail = buildDetail(this.#services, document, {
      showReaderOutput: this.isReaderDebugOutputEnabled(),
      readerComparison: this.isParserComparisonEnabled(),
    });
    traceDetail(detail);
    return detail;
  }

  /** A blank text deletes the note. */
  saveUserNote(documentId: string, noteText = ''): UserNote {
    return this.#services.documentStoreService.saveDocumentUserNote(documentId, noteText);
  }

  /** Forgets that the person confirmed the document's values, which stay until the next reading. */
  resetTrustedMetadata(documentId: string): { readonly ok: true; readonly removed: number } {
    const id = documentId.trim();
    if (!id) throw new Error('Document id is required.');
    const store = this.#services.documentStoreService;
    const { removed } = store.clearConfirmation(id);
    storeDayToPay(store, id);
    store.logAuditEvent('trusted_metadata_reset', id, { removed });
    return { ok: true, removed };
  }

  /** Answers from the document's stored details or its text; declines when neither says it. */
  answerQuestion(documentId: string, payload?: unknown): Promise<PassageAnswer> {
    return answerQuestion(this.#services, documentId, payload);
  }

  /** The same for the whole vault, or for as much of it as the filters let through. */
  answerVaultQuestion(payload?: unknown): Promise<PassageAnswer> {
    return answerVaultQuestion(this.#services, payload);
  }

  isReaderDebugOutputEnabled(): boolean {
    return process.env['KORVANO_DEBUG_READER_OUTPUT'] === '1' || this.#isSwitchedOn('showReaderOutput');
  }

  isParserComparisonEnabled(): boolean {
    return process.env['KORVANO_READER_COMPARISON'] === '1' || this.#isSwitchedOn('readerComparison');
  }

  #isSwitchedOn(name: string): boolean {
    try {
      return Boolean(membersOf(this.#services.documentStoreService.getAllSettings()['debug'])[name]);
    } catch {
      return false;
    }
  }
}
