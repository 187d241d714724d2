import type { Page } from './window.ts';

/** Who sent a request: the page, so that a handler can compare it with the main window's. */
export interface ChannelEvent {
  readonly sender: Page;
}

/**
 * The requests and messages of pages. A request gets the handler's value or, when the handler throws, an error
 * with the same message and code and nothing else. Byte arrays travel as bytes. Only messages from a window's own top
 * frame are ever delivered.
 */
export interface ChannelRegistry {
  /** Throws when the channel already has a handler. */
  handle(channel: string, handler: (event: ChannelEvent, ...args: unknown[]) => unknown): void;
  removeHandler(channel: string): void;
  on(channel: string, listener: (event: ChannelEvent, ...args: unknown[]) => void): void;
}
