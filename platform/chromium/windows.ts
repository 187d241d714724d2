import { setTimeout as wait } from 'node:timers/promises';
import type { NativeTheme, ThemeSource } from '../native-theme.ts';
import type { ApplicationWindow, Size, WindowFactory, WindowOptions } from '../window.ts';
import type { Browser } from './browser/browser.ts';
import { HEADLESS_SIZE } from './browser/browser-process.ts';
import { PageSession } from './browser/page-session.ts';
import { ChromiumMenuBar } from './menu-bar.ts';
import type { PageServices } from './page.ts';
import { USUAL_ADDRESS } from './page-source.ts';
import { ChromiumWindow } from './window.ts';

/** A page that doesn't answer keeps its window for half of it. */
const LONGEST_CLOSING = 1_000;

export interface WindowsOptions {
  browser: Browser;
  services: PageServices;
  quit(): void;
  /** The person uses one of the windows. */
  onInput(): void;
  onAllClosed(): void;
}

/** The application's windows, and what they share: the menu and the theme. */
export class ChromiumWindows implements WindowFactory, NativeTheme {
  readonly menuBar: ChromiumMenuBar;
  /** Resolves when a window has shown its page for the first time. */
  readonly firstLoad: Promise<void>;
  readonly #options: WindowsOptions;
  #tellFirstLoad: () => void = () => {};
  readonly #sessions = new Set<PageSession>();
  #windows: ChromiumWindow[] = [];
  /** The browser opens with a window; the application's next one takes it over, even while it still comes. */
  #startPage: Promise<PageSession> | undefined;
  #workArea: Size = HEADLESS_SIZE;
  #theme: ThemeSource = 'system';

  constructor(options: WindowsOptions) {
    this.#options = options;
    this.firstLoad = new Promise((resolve) => {
      this.#tellFirstLoad = resolve;
    });
    this.menuBar = new ChromiumMenuBar(
      () => options.quit(),
      () => {
        for (const session of this.#sessions) session.setShortcuts(this.menuBar.shortcuts);
      },
    );
  }

  async open(): Promise<void> {
    const startPage = await this.#openStartPage();
    // The application's window takes it over even if the person closes it meanwhile, and is closed like any other.
    this.#startPage = Promise.resolve(startPage);
    const position = this.#options.browser.session.send<{ bounds: Size }>('Browser.getWindowForTarget', {
      targetId: startPage.frameId,
    });
    startPage.goTo(USUAL_ADDRESS).catch(() => {});
    try {
      // The browser's first window covers as much as a window can have.
      const { bounds } = await position;
      this.#workArea = { width: bounds.width, height: bounds.height };
    } catch (error) {
      if (await this.#options.browser.hasFailed()) throw error;
    }
  }

  create(options: WindowOptions): ApplicationWindow {
    const { browser } = this.#options;
    const session = this.#startPage ?? this.#openWindow();
    this.#startPage = undefined;
    const window = new ChromiumWindow(session, options, this.#options.services, {
      browser,
      onShortcut: (id, target) => this.menuBar.run(id, target),
      onMenu: (target, request) => void this.menuBar.open(target, request),
      onInput: () => this.#options.onInput(),
    });
    this.#windows = [...this.#windows, window];
    window.page.on('finished-load', () => this.#tellFirstLoad());
    window.on('closed', () => {
      this.#windows = this.#windows.filter((other) => other !== window);
      if (this.#windows.length === 0) this.#options.onAllClosed();
    });
    return window;
  }

  findByTarget(targetId: string): ChromiumWindow | undefined {
    return this.#windows.find((window) => window.page.isShownBy(targetId));
  }

  all(): readonly ChromiumWindow[] {
    return this.#windows;
  }

  /** Whether there is a window that nobody is closing. */
  async hasLasting(): Promise<boolean> {
    const window = this.#windows.at(-1);
    await wait(LONGEST_CLOSING);
    return window !== undefined && window.isInBrowser();
  }

  primaryWorkArea(): Size {
    return { ...this.#workArea };
  }

  getSource(): ThemeSource {
    return this.#theme;
  }

  setSource(source: ThemeSource): void {
    this.#theme = source;
    for (const session of this.#sessions) session.setTheme(source);
  }

  /** Where a dialog is drawn: over the last window, or in the one that still waits for the application's. */
  async findPageForDialog(): Promise<PageSession> {
    const window = this.#windows.at(-1);
    const page = await (window ? window.session : this.#openStartPage());
    // Nothing can be shown while it waits for the application's page. One that is closed meanwhile shows nothing either.
    if (!page.hasOwner) await page.goTo(this.#options.browser.startPage).catch(() => {});
    return page;
  }

  #openStartPage(): Promise<PageSession> {
    if (this.#startPage) return this.#startPage;
    const startPage = this.#openWindow();
    const forget = () => {
      if (this.#startPage === startPage) this.#startPage = undefined;
    };
    startPage.then(({ protocol }) => {
      if (protocol.isDetached) forget();
      else protocol.on('detached', forget);
    }, forget);
    this.#startPage = startPage;
    return startPage;
  }

  async #openWindow(): Promise<PageSession> {
    const page = await this.#options.browser.openWindow();
    const session = new PageSession(page);
    this.#sessions.add(session);
    page.on('detached', () => this.#sessions.delete(session));
    session.setTheme(this.#theme);
    session.setShortcuts(this.menuBar.shortcuts);
    session.open();
    return session;
  }
}
