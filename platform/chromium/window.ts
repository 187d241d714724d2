import type { ApplicationWindow, Size, WindowOptions } from '../window.ts';
import type { Browser } from './browser/browser.ts';
import type { PageSession } from './browser/page-session.ts';
import { Listeners } from './listeners.ts';
import { ChromiumPage, type PageServices } from './page.ts';
import type { FrameMessage, MenuRequest } from './page-scripts/messages.ts';

type WindowState = 'normal' | 'maximized' | 'minimized' | 'fullscreen';

interface Bounds {
  width?: number;
  height?: number;
  windowState?: WindowState;
}

/** While somebody drags the window's edge it is left alone for so long. */
const RESIZE_PAUSE = 200;

export interface WindowHost {
  browser: Browser;
  onShortcut(id: number, window: ChromiumWindow): void;
  onMenu(window: ChromiumWindow, request: MenuRequest): void;
  onInput(): void;
}

export class ChromiumWindow implements ApplicationWindow {
  readonly page: ChromiumPage;
  readonly session: Promise<PageSession>;
  readonly #options: WindowOptions;
  readonly #host: WindowHost;
  readonly #listeners = new Listeners<{ resize: () => void; closed: () => void }>();
  /** What was asked of the window, in order; it may not be open yet. */
  #commands: Promise<unknown>;
  #windowId = 0;
  #contentSize: Size;
  #state: WindowState = 'normal';
  #resizeTimer: NodeJS.Timeout | undefined;
  #isDestroyed = false;

  constructor(
    session: Promise<PageSession>,
    options: WindowOptions,
    services: PageServices,
    host: WindowHost,
  ) {
    this.#options = options;
    this.#host = host;
    this.#contentSize = { width: options.width, height: options.height };
    this.page = new ChromiumPage(services, options, (message) => this.#receive(message));
    this.session = session;
    this.#commands = session.then((opened) => this.#open(opened));
    this.#commands.catch(() => this.#destroy());
    this.setBackgroundColor(options.backgroundColor);
  }

  isDestroyed(): boolean {
    return this.#isDestroyed;
  }

  isMinimized(): boolean {
    return this.#state === 'minimized';
  }

  isVisible(): boolean {
    return !this.#isDestroyed && this.#state !== 'minimized';
  }

  /** What the browser itself says, which tells late of a window that is gone when the computer is busy. */
  async isInBrowser(): Promise<boolean> {
    try {
      const { frameId } = await this.session;
      await this.#host.browser.session.send('Browser.getWindowForTarget', { targetId: frameId });
      return !this.#isDestroyed;
    } catch {
      return false;
    }
  }

  contentSize(): Size {
    return { ...this.#contentSize };
  }

  show(): void {
    this.restore();
    this.focus();
  }

  /** The browser cannot take a window off the desktop altogether; it goes to the task bar. */
  hide(): void {
    this.minimize();
  }

  focus(): void {
    this.#enqueue(async (session) => session.protocol.send('Page.bringToFront'));
  }

  restore(): void {
    if (this.#state === 'minimized') this.#setState('normal');
  }

  maximize(): void {
    this.#setState('maximized');
  }

  minimize(): void {
    this.#setState('minimized');
  }

  toggleFullScreen(): void {
    this.#setState(this.#state === 'fullscreen' ? 'normal' : 'fullscreen');
  }

  openDeveloperTools(): void {
    if (!this.#options.developerTools) return;
    this.#enqueue((session) =>
      this.#host.browser.session.send('Target.openDevTools', { targetId: session.frameId }),
    );
  }

  close(): void {
    this.#enqueue((session) => session.protocol.send('Page.close'));
  }

  setBackgroundColor(color: string): void {
    const [r = 0, g = 0, b = 0] = (color.match(/[\da-f]{2}/gi) ?? []).map((part) =>
      Number.parseInt(part, 16),
    );
    this.#enqueue((session) =>
      session.protocol.send('Emulation.setDefaultBackgroundColorOverride', { color: { r, g, b, a: 1 } }),
    );
  }

  on(event: 'resize' | 'closed', listener: () => void): () => void {
    return this.#listeners.on(event, listener);
  }

  async #open(session: PageSession): Promise<void> {
    const { browser } = this.#host;
    if (session.protocol.isDetached) return this.#destroy();
    session.protocol.on('detached', () => this.#destroy());
    if (this.#options.developerTools) browser.admitsDeveloperTools = true;
    this.page.attach(session);
    const { windowId, bounds } = await browser.session.send<{ windowId: number; bounds: Required<Bounds> }>(
      'Browser.getWindowForTarget',
      { targetId: session.frameId },
    );
    this.#windowId = windowId;
    const { width, height } = this.#options;
    // A new window covers the work area, which is as much as it can have.
    if (width < bounds.width || height < bounds.height) await this.#setBounds({ width, height });
  }

  #enqueue(act: (session: PageSession) => Promise<unknown>): void {
    this.#commands = this.#commands.then(async () => act(await this.session)).catch(() => {});
  }

  #setState(state: WindowState): void {
    const before = this.#state;
    this.#state = state;
    this.#enqueue(async () => {
      // A window that was maximised is so again after these two.
      const isLeaving = before === 'minimized' || before === 'fullscreen';
      if (isLeaving) await this.#setBounds({ windowState: 'normal' });
      if (state !== 'normal') await this.#setBounds({ windowState: state });
    });
  }

  #setBounds(bounds: Bounds): Promise<void> {
    return this.#host.browser.session.send('Browser.setWindowBounds', { windowId: this.#windowId, bounds });
  }

  #receive(message: FrameMessage): void {
    if (message.kind === 'shortcut') this.#host.onShortcut(message.id, this);
    if (message.kind === 'menu') this.#host.onMenu(this, message);
    if (message.kind === 'input') this.#host.onInput();
    if (message.kind !== 'state') return;
    const { width, height } = message.contentSize;
    const hasChanged = width !== this.#contentSize.width || height !== this.#contentSize.height;
    this.#contentSize = { width, height };
    if (hasChanged) this.#listeners.emit('resize');
    clearTimeout(this.#resizeTimer);
    this.#resizeTimer = setTimeout(() => this.#enqueue(() => this.#settle()), RESIZE_PAUSE).unref();
  }

  /** Learns what the person has done to the window, and gives it back its smallest size. */
  async #settle(): Promise<void> {
    const { bounds } = await this.#host.browser.session.send<{ bounds: Required<Bounds> }>(
      'Browser.getWindowBounds',
      {
        windowId: this.#windowId,
      },
    );
    this.#state = bounds.windowState;
    const { minWidth, minHeight } = this.#options;
    if (bounds.windowState !== 'normal' || (bounds.width >= minWidth && bounds.height >= minHeight)) return;
    await this.#setBounds({
      width: Math.max(bounds.width, minWidth),
      height: Math.max(bounds.height, minHeight),
    });
  }

  #destroy(): void {
    if (this.#isDestroyed) return;
    this.#isDestroyed = true;
    clearTimeout(this.#resizeTimer);
    this.#listeners.emit('closed');
  }
}
