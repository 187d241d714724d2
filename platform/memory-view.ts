/** What a view's private origin answers for one path. */
export interface ViewAnswer {
  status: number;
  headers: Readonly<Record<string, string>>;
  body: Uint8Array;
}

export interface MemoryViewOptions {
  /** Path and query of the first page. */
  entry: string;
  answer(request: { method: string; path: string }): ViewAnswer | Promise<ViewAnswer>;
  /** Called once when the view's or the window's process ended or the window closed. */
  onGone(): void;
  /** A navigation that the page started; it never happens, but the view may act on it. */
  onNavigate(path: string): void;
}

/** A page of a private origin laid over a window: its own process, no bridge, nothing of it on the disk. */
export interface MemoryView {
  /** Resolves when the first page has loaded and has the keyboard. */
  readonly loaded: Promise<void>;
  /** Removes the view and gives the window's page the keyboard back. May be called repeatedly. */
  close(): void;
}
