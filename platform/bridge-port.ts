/**
 * What the page's half of the shell hands to the application's bridge script: the only road out of the page.
 * It never reaches the page's own code.
 */
export interface BridgePort {
  /** True in an unpackaged run. */
  readonly isDev: boolean;
  /**
   * Sends a request and resolves with the handler's value. Rejects with the handler's message, or with
   * `No handler registered for 'CHANNEL'`.
   */
  request(channel: string, args: readonly unknown[]): Promise<unknown>;
  /** As `request`, for arguments that no process between the page and the application may keep a readable copy of. */
  requestSealed(channel: string, args: readonly unknown[]): Promise<unknown>;
  /** Sends a message that gets no reply. */
  send(channel: string, args: readonly unknown[]): void;
  /** Adds one listener to an event channel; the returned function removes exactly that listener. */
  listen(channel: string, listener: (payload: unknown) => void): () => void;
  /** The absolute path of a dropped or chosen file; an empty text for anything that has none. Never throws. */
  pathForDroppedFile(file: unknown): string;
  /** The absolute path of a dropped folder; an empty text for anything else. Never throws. */
  pathForDroppedFolder(folder: unknown): string;
}
