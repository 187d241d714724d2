import type { DeepLinkTarget } from '@korvano/shared/bridge/app.ts';
import type { MainWindow } from './main-window.ts';

export const PROTOCOL = 'korvano';

/** The screens that an address may select, by its host and path. Any web page can open such an address. */
const ROUTES: ReadonlyMap<string, DeepLinkTarget> = new Map<string, DeepLinkTarget>([
  ['settings/autofill', { route: 'settings', section: 'autofill' }],
  ['settings', { route: 'settings', section: null }],
  ['unlock', { route: 'unlock', section: null }],
  ['vault', { route: 'vault', section: null }],
]);

/** The screen of an allowed address, or null. Nothing but its host and path plays a part. Never throws. */
export function parseDeepLink(rawUrl: unknown): DeepLinkTarget | null {
  if (typeof rawUrl !== 'string' || !URL.canParse(rawUrl)) return null;
  const address = new URL(rawUrl);
  if (address.protocol !== `${PROTOCOL}:`) return null;
  const key = [address.host, ...address.pathname.split('/').filter(Boolean)].join('/').toLowerCase();
  return ROUTES.get(key) ?? null;
}

/** The screen that a launch asks for: its first argument of our scheme decides. */
export function deepLinkFromArgv(argv: readonly unknown[] = []): DeepLinkTarget | null {
  return parseDeepLink(argv.find((value) => typeof value === 'string' && value.startsWith(`${PROTOCOL}://`)));
}

/** Hands targets to the page; until the window is there it holds the latest one. */
export class DeepLinkRouter {
  #mainWindow: MainWindow | undefined;
  #pending: DeepLinkTarget | null = null;

  route(target: DeepLinkTarget | null): void {
    if (!target) return;
    if (!this.#mainWindow) {
      this.#pending = target;
      return;
    }
    this.#mainWindow.ensure();
    this.#mainWindow.reveal();
    this.#mainWindow.send('app:deep-link', target);
  }

  /** From now on targets reach this window, the one held so far first. */
  open(mainWindow: MainWindow): void {
    this.#mainWindow = mainWindow;
    this.route(this.#pending);
    this.#pending = null;
  }
}
