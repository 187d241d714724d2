import type { ProtocolSession } from './browser/protocol.ts';

/** The browser's names for what a page may be granted; it refuses everything else. */
const GRANTS: Readonly<Record<string, string>> = {
  'clipboard-read': 'clipboardReadWrite',
  'clipboard-sanitized-write': 'clipboardSanitizedWrite',
  notifications: 'notifications',
};

/** What one page may do in the browser: nothing, until a request of the page has been decided on. */
export class Permissions {
  readonly #browser: ProtocolSession;
  readonly #origin: string;
  readonly #browserContextId: string | undefined;
  #granted: string[] = [];

  constructor(browser: ProtocolSession, origin: string, browserContextId: string | undefined) {
    this.#browser = browser;
    this.#origin = origin;
    this.#browserContextId = browserContextId;
    void this.#apply();
  }

  async ask(permission: string, decide: (permission: string, origin: string) => boolean): Promise<void> {
    const isAllowed = decide(permission, this.#origin);
    const grant = GRANTS[permission];
    if (!grant || this.#granted.includes(grant) === isAllowed) return;
    this.#granted = isAllowed ? [...this.#granted, grant] : this.#granted.filter((name) => name !== grant);
    await this.#apply();
  }

  /** Grants these and refuses all others. */
  async #apply(): Promise<void> {
    const { origin, browserContextId } = { origin: this.#origin, browserContextId: this.#browserContextId };
    await this.#browser
      .send('Browser.grantPermissions', { origin, browserContextId, permissions: this.#granted })
      .catch(() => {});
  }
}
