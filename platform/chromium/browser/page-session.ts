import type { ThemeSource } from '../../native-theme.ts';
import type { FrameMessage, Shortcut } from '../page-scripts/messages.ts';
import { type FramePort, watchFrame } from '../page-scripts/watch-frame.ts';
import { Layer, type LayerOptions } from './layer.ts';
import { BINDING, callText, installScript, type PageObject } from './page-script.ts';
import type { ProtocolSession } from './protocol.ts';

/** The world, apart from the page's own, in which the window's script lives. */
const FRAME_WORLD = 'korvano-frame';
const WHEEL_STEP = 100;
const LAYER_FAREWELL = 100;

export interface PausedRequest {
  requestId: string;
  frameId: string;
  resourceType: string;
  request: { url: string; method: string };
}

export interface Answer {
  status: number;
  headers?: Readonly<Record<string, string>>;
  body?: Uint8Array;
}

interface Context {
  id: number;
  uniqueId: string;
  name: string;
  origin: string;
  auxData?: { isDefault: boolean; frameId: string };
}

/** What the owner of a page does about it. The start page has no owner yet. */
export interface PageOwner {
  /** Answers a request of the page itself. Gives undefined where the request may go to the network. */
  answer(request: PausedRequest): Promise<Answer | undefined>;
  /** A new document begins; none of its scripts has run, or will before this resolves. */
  connect(document: { contextId: string; origin: string }): Promise<void>;
  receive(message: string): void;
  receiveFrameMessage(message: FrameMessage): void;
}

/** A window's page as the browser has it: its requests, its scripts and the layers over it. */
export class PageSession {
  readonly protocol: ProtocolSession;
  readonly frameId: string;
  readonly #layers = new Map<string, Layer>();
  #owner: PageOwner | undefined;
  #title: string | undefined;
  #developerTools = false;
  #shortcuts: readonly Shortcut[] = [];
  #theme: ThemeSource = 'system';
  #zoomFactor = 1;
  #framePort: Promise<PageObject<FramePort>> = new Promise(() => {});
  #frameContext = -1;
  #pageContext = -1;
  #pageConnected: Promise<void> | undefined;

  constructor(protocol: ProtocolSession) {
    this.protocol = protocol;
    this.frameId = protocol.target?.targetId ?? '';
  }

  /** Takes the page over. The browser carries out commands in order, so nothing has to wait for these. */
  open(): void {
    const { protocol } = this;
    protocol.on(
      'Fetch.requestPaused',
      (request: PausedRequest) => void this.#handleRequest(protocol, request),
    );
    protocol.on('Runtime.executionContextCreated', ({ context }: { context: Context }) =>
      this.#enter(context),
    );
    protocol.on(
      'Runtime.bindingCalled',
      (call: { name: string; payload: string; executionContextId: number }) => this.#receive(call),
    );
    // What a page logs would otherwise be kept for somebody who looks into it.
    protocol.on('Runtime.consoleAPICalled', () =>
      protocol.tell('Runtime.releaseObjectGroup', { objectGroup: 'console' }),
    );
    protocol.on('attached', (child: ProtocolSession) => this.#receiveChild(child));
    protocol.tell('Fetch.enable', { patterns: [{ urlPattern: '*' }] });
    protocol.tell('Page.enable');
    protocol.tell('Runtime.enable');
    protocol.tell('Runtime.addBinding', { name: BINDING });
    // Makes the world in each new document, and in the one that is already there.
    protocol.tell('Page.addScriptToEvaluateOnNewDocument', {
      source: '',
      worldName: FRAME_WORLD,
      runImmediately: true,
    });
    protocol.tell('Target.setAutoAttach', { autoAttach: true, waitForDebuggerOnStart: true, flatten: true });
    protocol.tell('Runtime.runIfWaitingForDebugger');
  }

  adopt(owner: PageOwner, title: string, developerTools: boolean): void {
    this.#owner = owner;
    this.#title = title;
    this.#developerTools = developerTools;
  }

  setShortcuts(shortcuts: readonly Shortcut[]): void {
    this.#shortcuts = shortcuts;
    this.#tellFrame((port) => port.tell('setShortcuts', shortcuts));
  }

  setZoomFactor(factor: number): void {
    this.#zoomFactor = factor;
    this.#tellFrame((port) => port.tell('setZoom', factor));
  }

  setTheme(theme: ThemeSource): void {
    this.#theme = theme;
    applyTheme(this.protocol, theme);
    for (const layer of this.#layers.values()) if (layer.session) applyTheme(layer.session, theme);
  }

  /** Lays a frame with a process of its own over the page. */
  async addLayer(options: LayerOptions): Promise<Layer> {
    const port = await this.#framePort;
    const layer = await Layer.create(this.protocol, port, options, () => this.#layers.delete(layer.frameId));
    this.#layers.set(layer.frameId, layer);
    layer.show();
    return layer;
  }

  #tellFrame(act: (port: PageObject<FramePort>) => void): void {
    this.#framePort.then(act, () => {});
  }

  #enter(context: Context): void {
    if (context.auxData?.frameId !== this.frameId) return;
    if (context.auxData.isDefault) {
      this.#pageContext = context.id;
      this.#pageConnected = this.#owner?.connect({ contextId: context.uniqueId, origin: context.origin });
      this.#pageConnected?.catch(() => {});
    } else if (context.name === FRAME_WORLD) {
      this.#frameContext = context.id;
      this.#framePort = this.#installFrameScript(context.uniqueId);
      this.#framePort.catch(() => {});
    }
  }

  async #installFrameScript(contextId: string): Promise<PageObject<FramePort>> {
    const setup = {
      binding: BINDING,
      title: this.#title,
      developerTools: this.#developerTools,
      wheelStep: WHEEL_STEP,
      layerFarewell: LAYER_FAREWELL,
    };
    const port = await installScript<FramePort>(this.protocol, callText(watchFrame, setup), contextId);
    port.tell('setShortcuts', this.#shortcuts);
    if (this.#zoomFactor !== 1) port.tell('setZoom', this.#zoomFactor);
    return port;
  }

  /** Only the page's own document and the window's script are heard; frames that a page makes have the binding too. */
  #receive({
    name,
    payload,
    executionContextId,
  }: {
    name: string;
    payload: string;
    executionContextId: number;
  }) {
    if (name !== BINDING) return;
    if (executionContextId === this.#pageContext) this.#owner?.receive(payload);
    else if (executionContextId === this.#frameContext)
      this.#owner?.receiveFrameMessage(JSON.parse(payload) as FrameMessage);
  }

  /** A frame with a process of its own, or a worker of the page. */
  #receiveChild(child: ProtocolSession): void {
    const layer = this.#layers.get(child.target?.targetId ?? '');
    child.on('Fetch.requestPaused', (request: PausedRequest) => void this.#handleRequest(child, request));
    child.tell('Fetch.enable', { patterns: [{ urlPattern: '*' }] });
    if (layer) {
      applyTheme(child, this.#theme);
      layer.enter(child);
    }
    child.tell('Runtime.runIfWaitingForDebugger');
  }

  async #handleRequest(session: ProtocolSession, paused: PausedRequest): Promise<void> {
    const { requestId } = paused;
    const answer = await this.#findAnswer(session, paused).catch((): Answer => ({ status: 500 }));
    if (!answer) return session.tell('Fetch.continueRequest', { requestId });
    session.tell('Fetch.fulfillRequest', {
      requestId,
      responseCode: answer.status,
      responseHeaders: Object.entries(answer.headers ?? {}).map(([name, value]) => ({ name, value })),
      body: answer.body ?? new Uint8Array(),
    });
  }

  async #findAnswer(session: ProtocolSession, paused: PausedRequest): Promise<Answer | undefined> {
    const layer = this.#layers.get(paused.frameId);
    if (layer) return layer.answer(paused);
    const isOwnDocument = session === this.protocol && paused.resourceType === 'Document';
    if (isOwnDocument && paused.frameId !== this.frameId) return { status: 403 };
    // Whatever a document loads waits until both of our scripts are in it: none of its own can run before them.
    if (!isOwnDocument) await Promise.allSettled([this.#pageConnected, this.#framePort]);
    return this.#owner ? this.#owner.answer(paused) : { status: 404 };
  }
}

/** The theme that the page's styles ask about. */
function applyTheme(session: ProtocolSession, theme: ThemeSource): void {
  const value = theme === 'system' ? '' : theme;
  session.tell('Emulation.setEmulatedMedia', { features: [{ name: 'prefers-color-scheme', value }] });
}
