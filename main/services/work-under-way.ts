import { randomUUID } from 'node:crypto';
import type { DocumentStoreService } from '../store/document-store-service.ts';

/** Keeps a note in the section as long as `work` lasts: nobody else could tell what a run that ended left undone. */
export async function noteWhile<Result>(
  store: DocumentStoreService,
  section: string,
  note: unknown,
  work: () => Promise<Result>,
): Promise<Result> {
  const id = randomUUID();
  const write = (value: unknown) => {
    try {
      store.db.transactionInPassing(() =>
        store.writeInternalState(section, { ...store.readInternalState(section), [id]: value }),
      );
    } catch (error) {
      console.warn(`[vault] ${section} could not be noted:`, (error as Error).message);
    }
  };
  write(note);
  try {
    return await work();
  } finally {
    write(undefined);
  }
}

/** For the first unlock of a run, before such work begins: `tell` gets what ended runs left noted, if anything, and it is over. */
export function tellWhatEnded(
  store: DocumentStoreService,
  section: string,
  tell: (notes: readonly unknown[]) => void,
): void {
  const notes = Object.values(store.readInternalState(section));
  if (notes.length === 0) return;
  store.db.transaction(() => {
    tell(notes);
    store.writeInternalState(section, {});
  });
}
