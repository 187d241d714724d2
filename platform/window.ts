import type { EditState } from './menu.ts';

export interface WindowOptions {
  title: string;
  width: number;
  height: number;
  minWidth: number;
  minHeight: number;
  backgroundColor: string;
  iconPath?: string;
  /** Developer tools and the reload shortcuts exist only when true. */
  developerTools: boolean;
  /** Becomes the bridge's `isDevBuild`. */
  isDev: boolean;
  /** Until then the page loads, but what it asks for waits, and nobody is told that it has loaded. */
  served?: Promise<void>;
}

/** Makes the application's windows. A window exists at once; commands given before its page is up are queued. */
export interface WindowFactory {
  create(options: WindowOptions): ApplicationWindow;
  all(): readonly ApplicationWindow[];
  primaryWorkArea(): Size;
}

export interface Size {
  width: number;
  height: number;
}

export interface ApplicationWindow {
  readonly page: Page;
  isDestroyed(): boolean;
  isMinimized(): boolean;
  isVisible(): boolean;
  contentSize(): Size;
  show(): void;
  hide(): void;
  focus(): void;
  restore(): void;
  maximize(): void;
  close(): void;
  setBackgroundColor(color: string): void;
  on(event: 'resize' | 'closed', listener: () => void): () => void;
}

/** Where a page comes from: the built files in a folder, or the developer server. */
export type PageSource =
  | { kind: 'folder'; folder: string; entry: string; contentSecurityPolicy: string }
  | { kind: 'server'; address: string; contentSecurityPolicy: string };

/** The web page of a window. It reaches the main process only through the channels. */
export interface Page {
  isDestroyed(): boolean;
  isLoading(): boolean;
  /** Rejects with the reason when the page cannot be loaded. */
  load(source: PageSource): Promise<void>;
  reload(): void;
  /** Loads its source anew in a process of its own: of what the page held, nothing is left in a page's memory. */
  renew(): void;
  /** Ends its process as a fault in it would, for tests. */
  crash(): void;
  /** Pushes an event to the bridge; held until the bridge is up. */
  send(channel: string, payload: unknown): void;
  /** Resolves once the page's listeners have run and what they have sent is being carried out, or there is no page. */
  deliver(channel: string): Promise<void>;
  focus(): void;
  /** 0 is 100 %; each level multiplies by 1.2. */
  getZoomLevel(): number;
  setZoomLevel(level: number): void;
  setZoomFactor(factor: number): void;
  /** Asked for each navigation the page starts; without an answer of true it stays where it is. */
  allowNavigation(decide: (address: string) => boolean): void;
  /** Every request for a new window is refused; the address is told here. */
  onWindowRequest(listener: (address: string) => void): void;
  /** Decides on the page's requests for browser permissions; without a decision all are refused. */
  decidePermissions(decide: (permission: string, origin: string | undefined) => boolean): void;
  edit(command: EditCommand): void;
  /** What the page shows now, as a PNG picture. */
  capture(): Promise<Uint8Array>;
  on<Name extends keyof PageEvents>(event: Name, listener: PageEvents[Name]): () => void;
}

type Verb<Flag> = Flag extends `can${infer Name}` ? Uncapitalize<Name> : never;
export type EditCommand = Verb<keyof EditState> | 'pasteAndMatchStyle';

export interface PageEvents {
  'finished-load': () => void;
  /** The person changed the zoom with the wheel; the page already shows it. */
  'wheel-zoom': () => void;
}
