/** An edit that a person has not saved yet. */
export interface DocumentDraft {
  readonly documentId: string;
  /** For the screen that made it, and nobody else. */
  readonly content: unknown;
}
