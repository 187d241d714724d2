import type { DocumentJudge, StoredSide } from './document-judge.ts';
import type { JudgedStore } from './stored-metadata.ts';
import { WorkInTurns } from './work-in-turns.ts';

/** One document while it is compared with others, over as many turns as that takes. */
export class ComparedDocument {
  readonly #store: JudgedStore;
  readonly #judge: DocumentJudge;
  readonly #documentId: string;
  readonly #turns = new WorkInTurns();
  #side: StoredSide | null = null;

  constructor(store: JudgedStore, judge: DocumentJudge, documentId: string) {
    this.#store = store;
    this.#judge = judge;
    this.#documentId = documentId;
  }

  /**
   * The document as it is now; null once it is gone. Pauses when it is time to: whatever the caller learned before may
   * have changed then, so it looks at the other document and at the person's decisions after this, and writes before the
   * next.
   */
  async now(): Promise<StoredSide | null> {
    if ((await this.#turns.pauseWhenDue()) || !this.#side) this.#side = this.#read();
    return this.#side;
  }

  #read(): StoredSide | null {
    const document = this.#store.getDocument(this.#documentId);
    return document && this.#judge.pairSide(document);
  }
}
