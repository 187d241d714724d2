/** What a person noted about a document; empty and without times when there is nothing. */
export interface UserNote {
  readonly documentId: string;
  readonly noteText: string;
  readonly createdAt: string | null;
  readonly updatedAt: string | null;
}
