import { randomUUID } from 'node:crypto';

type TakeBack = () => Promise<void>;

/** A person's last decision about the order of their documents, while it can be taken back. */
export class LastDecision {
  #last: { readonly id: string; readonly takeBack: TakeBack } | null = null;

  /** Gives the id by which it is taken back, until the next one comes. */
  remember(takeBack: TakeBack): string {
    const id = randomUUID();
    this.#last = { id, takeBack };
    return id;
  }

  /** Throws, with a sentence for the person, when another decision or a lock came in between. */
  async takeBack(id: string): Promise<void> {
    const last = this.#last;
    if (last?.id !== id) throw new Error('This can no longer be undone. You can still change it by hand.');
    this.#last = null;
    await last.takeBack();
  }

  forget(): void {
    this.#last = null;
  }
}
