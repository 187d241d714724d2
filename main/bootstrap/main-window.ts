import { setImmediate as nextTurn, setTimeout as wait } from 'node:timers/promises';
import type { Application } from '@korvano/platform/application.ts';
import type { ApplicationWindow, Page } from '@korvano/platform/window.ts';

const PATIENCE_MS = 1_000;

/** The one window with the application's screens. It may be closed and made again while the application runs. */
export class MainWindow {
  readonly #application: Pick<Application, 'dock'>;
  readonly #create: () => ApplicationWindow;
  #window: ApplicationWindow | undefined;

  constructor(application: Pick<Application, 'dock'>, create: () => ApplicationWindow) {
    this.#application = application;
    this.#create = create;
  }

  /** None while the window is closed. */
  current(): ApplicationWindow | undefined {
    return this.#window?.isDestroyed() ? undefined : this.#window;
  }

  /** Makes the window when there is none. */
  ensure(): ApplicationWindow {
    const window = this.current() ?? this.#create();
    this.#window = window;
    return window;
  }

  owns(page: Page): boolean {
    return this.current()?.page === page;
  }

  /** Brings the application to the front; makes no window. */
  reveal(): void {
    this.#application.dock?.show();
    const window = this.current();
    if (!window) return;
    if (window.isMinimized()) window.restore();
    window.show();
    window.focus();
  }

  /** Keeps the application running without anything on the screen. */
  conceal(): void {
    this.current()?.hide();
    this.#application.dock?.hide();
  }

  /** Sends an event to the page; drops it when there is no window. */
  send(channel: string, payload: unknown): void {
    this.current()?.page.send(channel, payload);
  }

  /**
   * Has the page send off what is typed there and is not on its way yet, for what would refuse or lose it. Never rejects, and
   * takes no longer than a second: a page that hangs holds up no lock.
   */
  async collectTyping(): Promise<void> {
    // For a computer that has slept meanwhile the time is over at once, and what the page has sent is not read yet.
    const patience = wait(PATIENCE_MS).then(() => nextTurn());
    await Promise.race([this.current()?.page.deliver('app:collect-typing'), patience]);
  }

  /** Sends an event as soon as the page has loaded. */
  sendWhenLoaded(channel: string, payload: unknown): void {
    const window = this.current();
    if (!window?.page.isLoading()) return this.send(channel, payload);
    const stop = window.page.on('finished-load', () => {
      stop();
      if (!window.isDestroyed()) window.page.send(channel, payload);
    });
  }
}
