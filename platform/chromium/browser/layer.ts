import type { FramePort } from '../page-scripts/watch-frame.ts';
import type { PageObject } from './page-script.ts';
import type { Answer, PausedRequest } from './paused-request.ts';
import type { ProtocolSession } from './protocol.ts';

/** The one origin that the page's content policy lets be framed. Nothing but the shell answers for it. */
const LAYER_ORIGIN = 'https://korvano-preview.internal';

export interface LayerOptions {
  /** Path and query of the first page. */
  entry: string;
  /** With an origin of its own the page's scripts may load what `answer` gives; without it they load nothing. */
  hasOrigin: boolean;
  /** Whether the window's menu and its shortcuts work while the layer has the keyboard. */
  hasMenu: boolean;
  answer(request: { method: string; path: string }): Answer | Promise<Answer>;
  /** A navigation that the layer's page started, which never happens. */
  onNavigate?(path: string): void;
  /** Called once, when the layer went away by itself. */
  onGone(): void;
}

let lastId = 0;

/** A frame over a window's page: a process of its own that the page's scripts can neither see nor reach. */
export class Layer {
  readonly frameId: string;
  /** Resolves when the first page has loaded and has the keyboard. */
  readonly loaded: Promise<void>;
  session: ProtocolSession | undefined;
  readonly #id: number;
  readonly #port: PageObject<FramePort>;
  readonly #options: LayerOptions;
  readonly #forget: () => void;
  #finishLoading: (error?: Error) => void = () => {};
  #hasEntered = false;
  #isOpen = true;

  private constructor(
    id: number,
    frameId: string,
    port: PageObject<FramePort>,
    options: LayerOptions,
    forget: () => void,
  ) {
    this.#id = id;
    this.frameId = frameId;
    this.#port = port;
    this.#options = options;
    this.#forget = forget;
    this.loaded = new Promise((resolve, reject) => {
      this.#finishLoading = (error) => (error ? reject(error) : resolve());
    });
    this.loaded.catch(() => {});
  }

  static async create(
    page: ProtocolSession,
    port: PageObject<FramePort>,
    options: LayerOptions,
    forget: () => void,
  ): Promise<Layer> {
    const id = ++lastId;
    const sandbox = options.hasOrigin ? 'allow-scripts allow-same-origin' : 'allow-scripts';
    const objectId = await port.callForObject('layers', 'addLayer', id, sandbox);
    const { node } = await page.send<{ node: { frameId: string } }>('DOM.describeNode', { objectId });
    return new Layer(id, node.frameId, port, options, forget);
  }

  show(): void {
    this.#port.tell('showLayer', this.#id, LAYER_ORIGIN + this.#options.entry);
  }

  get hasMenu(): boolean {
    return this.#options.hasMenu;
  }

  /** The frame has its process. */
  enter(session: ProtocolSession): void {
    this.session = session;
    session.on('Page.loadEventFired', () => {
      this.#port.call('focusLayer', this.#id).then(() => this.#finishLoading(), this.#finishLoading);
    });
    session.on('Inspector.targetCrashed', () => this.lose());
    session.on('detached', () => this.lose());
    session.tell('Page.enable');
    session.tell('Inspector.enable');
  }

  async answer({ request, resourceType }: PausedRequest): Promise<Answer> {
    const address = new URL(request.url);
    const path = address.pathname + address.search;
    if (resourceType === 'Document') {
      // A navigation without an answer leaves the page as it is.
      if (this.#hasEntered) {
        this.#options.onNavigate?.(path);
        return { status: 204 };
      }
      this.#hasEntered = true;
    }
    if (address.origin !== LAYER_ORIGIN) return { status: 403 };
    return this.#options.answer({ method: request.method, path });
  }

  /** Removes the layer and gives the page the keyboard back. May be called repeatedly. */
  close(): void {
    if (!this.#end()) return;
    this.#port.tell('removeLayer', this.#id);
  }

  /** It went with its process or its document. */
  lose(): void {
    if (!this.#end()) return;
    this.#port.tell('removeLayer', this.#id);
    this.#options.onGone();
  }

  #end(): boolean {
    if (!this.#isOpen) return false;
    this.#isOpen = false;
    this.#forget();
    this.#finishLoading(new Error('The view was closed before it had loaded.'));
    return true;
  }
}
