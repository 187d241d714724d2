/** An edit of a document's details that a person has not saved yet. */
export interface DocumentDraft {
  /** The document's. */
  readonly id: string;
  /** For the screen that made it, and nobody else. */
  readonly content: unknown;
}
