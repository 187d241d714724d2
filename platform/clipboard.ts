export interface Clipboard {
  /**
   * True while the desktop lets only the program in use change the clipboard: what is written then may stay until the person
   * copies something else, and a later write may do nothing.
   */
  readonly keepsTexts?: boolean;
  writeText(text: string): Promise<void>;
  /**
   * Rejects once when whoever held the text that was written has ended, for others may still keep it. Asked again, it tells
   * what is there now.
   */
  readText(): Promise<string>;
}
