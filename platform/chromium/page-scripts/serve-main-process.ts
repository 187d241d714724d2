export type ServiceMessage =
  | { kind: 'idle'; isIdle: boolean; isLocked: boolean }
  | { kind: 'notification'; id: string; event: 'show' | 'click' | 'close' | 'error' };

/** What the browser does for the main process through a page that nobody sees. */
export interface ServicePort {
  writeClipboard(text: string): Promise<void>;
  readClipboard(): Promise<string>;
  /** Tells the state now and at each change. The browser takes no threshold below a minute. */
  watchIdle(threshold: number): Promise<void>;
  notify(id: string, title: string, options: { body: string; icon?: string; silent?: boolean }): void;
}

/** Runs in the hidden page from its own text: it uses nothing but its arguments and the page. */
export function serveMainProcess(binding: string): ServicePort {
  interface IdleDetector extends EventTarget {
    readonly userState: string;
    readonly screenState: string;
    start(options: { threshold: number }): Promise<void>;
  }
  const scope = globalThis as unknown as {
    [name: string]: (message: string) => void;
  } & { IdleDetector: new () => IdleDetector };
  const tell = (message: ServiceMessage): void => scope[binding]?.(JSON.stringify(message));
  return {
    writeClipboard: (text) => navigator.clipboard.writeText(text),
    readClipboard: () => navigator.clipboard.readText(),
    async watchIdle(threshold) {
      const detector = new scope.IdleDetector();
      const report = (): void =>
        tell({
          kind: 'idle',
          isIdle: detector.userState === 'idle',
          isLocked: detector.screenState === 'locked',
        });
      detector.addEventListener('change', report);
      await detector.start({ threshold });
      report();
    },
    notify(id, title, options) {
      const notification = new Notification(title, { ...options, tag: id });
      for (const event of ['show', 'click', 'close', 'error'] as const)
        notification.addEventListener(event, () => tell({ kind: 'notification', id, event }));
    },
  };
}
