export interface Clipboard {
  writeText(text: string): Promise<void>;
  /**
   * Rejects once when whoever held the text that was written has ended, for others may still keep it. Asked again, it tells
   * what is there now.
   */
  readText(): Promise<string>;
}
