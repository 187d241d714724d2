/** Works out one document's relationships anew. */
export type RelationshipListener = (documentId: string) => void;

export interface RelationshipRecompute {
  /** One listener at a time; null removes it. */
  setIdentifierFactsChangedListener(listener: RelationshipListener | null): void;
  /**
   * Asks for the document's relationships to be worked out anew, on the next turn of the event loop: the requests of one
   * turn make one call for each document, which sees all that this turn wrote.
   */
  requestRelationshipRecompute(documentId: string): void;
}

export function relationshipRecompute(): RelationshipRecompute {
  let listener: RelationshipListener | null = null;
  let waiting = new Set<string>();

  const flush = () => {
    const documentIds = waiting;
    waiting = new Set();
    for (const documentId of documentIds)
      try {
        listener?.(documentId);
      } catch (error) {
        console.warn(
          '[identifier-relationships] Saved, but relationship recomputation was deferred:',
          (error as Error)?.message || 'unknown error',
        );
      }
  };

  return {
    setIdentifierFactsChangedListener: (next) => {
      listener = next;
    },
    requestRelationshipRecompute(documentId) {
      if (!listener) return;
      if (waiting.size === 0) setImmediate(flush);
      waiting.add(documentId);
    },
  };
}
