import type { ChannelEvent, ChannelRegistry } from '../channels.ts';
import type { Page } from '../window.ts';

type Handler = (event: ChannelEvent, ...args: unknown[]) => unknown;

export class ChromiumChannels implements ChannelRegistry {
  readonly #handlers = new Map<string, Handler>();
  readonly #listeners = new Map<string, Set<Handler>>();

  handle(channel: string, handler: Handler): void {
    if (this.#handlers.has(channel)) throw new Error(`The channel '${channel}' already has a handler.`);
    this.#handlers.set(channel, handler);
  }

  removeHandler(channel: string): void {
    this.#handlers.delete(channel);
  }

  on(channel: string, listener: Handler): void {
    const listeners = this.#listeners.get(channel) ?? new Set();
    this.#listeners.set(channel, listeners.add(listener));
  }

  async request(sender: Page, channel: string, args: unknown[]): Promise<unknown> {
    const handler = this.#handlers.get(channel);
    if (!handler)
      throw Object.assign(new Error(`No handler registered for '${channel}'`), { code: 'no_handler' });
    return handler({ sender }, ...args);
  }

  receive(sender: Page, channel: string, args: unknown[]): void {
    for (const listener of this.#listeners.get(channel) ?? []) listener({ sender }, ...args);
  }
}
