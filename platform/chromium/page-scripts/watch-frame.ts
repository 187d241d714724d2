import type { FrameMessage, Shortcut } from './messages.ts';

export interface FrameSetup {
  binding: string;
  title: string | undefined;
  /** The window shows its page's icon. */
  iconAddress: string | undefined;
  developerTools: boolean;
  /** Input is told once in so many milliseconds. */
  inputPause: number;
  /** How far the wheel turns for one zoom level. */
  wheelStep: number;
  /** Milliseconds for which a closed layer stays, unseen. */
  layerFarewell: number;
}

/** What the main process does with the window's page. It lives in a world that the page's own scripts cannot see. */
export interface FramePort {
  setZoom(factor: number): void;
  setShortcuts(shortcuts: readonly Shortcut[]): void;
  /** Lays an empty frame over the page, which gets neither keys nor clicks until it is removed. */
  addLayer(id: number, sandbox: string): HTMLIFrameElement;
  showLayer(id: number, address: string): void;
  focusLayer(id: number): void;
  removeLayer(id: number): void;
}

/** Runs in every page of a window from its own text: it uses nothing but its arguments and the page. */
export function watchFrame(setup: FrameSetup): FramePort {
  interface OpenLayer {
    host: HTMLElement;
    dialog: HTMLDialogElement;
    frame: HTMLIFrameElement;
    /** What had the keyboard before. */
    focused: Element | null;
  }
  const post = (globalThis as unknown as Record<string, (message: string) => void>)[setup.binding];
  const tell = (message: FrameMessage): void => post?.(JSON.stringify(message));
  const layers = new Map<number, OpenLayer>();
  let shortcuts: readonly Shortcut[] = [];
  let zoomFactor = 1;
  let wheelTravel = 0;
  let isAltAlone = false;

  function tellState(): void {
    tell({
      kind: 'state',
      contentSize: { width: innerWidth, height: innerHeight },
    });
  }
  addEventListener('resize', tellState);
  document.addEventListener('visibilitychange', tellState);
  tellState();

  let lastInput = -setup.inputPause;
  function tellInput({ isTrusted, timeStamp }: Event): void {
    if (!isTrusted || timeStamp < lastInput + setup.inputPause) return;
    lastInput = timeStamp;
    tell({ kind: 'input' });
  }
  for (const type of ['keydown', 'pointerdown', 'pointermove', 'wheel'])
    addEventListener(type, tellInput, { capture: true, passive: true });

  /** What the browser would do with these keys belongs to a browser: new windows, printing, saving, bookmarks. */
  function isBrowserShortcut(event: KeyboardEvent, key: string): boolean {
    const command = event.ctrlKey || event.metaKey;
    if (setup.developerTools && (key === 'f12' || (command && event.shiftKey && key === 'i'))) return false;
    if (command) return 'ntospujhdwgfrl+-=0'.includes(key) || (event.shiftKey && 'icjnm'.includes(key));
    if (event.altKey) return ['arrowleft', 'arrowright', 'home', 'f', 'e', 'd'].includes(key);
    return ['f1', 'f3', 'f5', 'f6', 'f7', 'f10', 'f11', 'f12'].includes(key);
  }

  function findShortcut(event: KeyboardEvent, key: string): Shortcut | undefined {
    const isLetter = /^[a-z]$/.test(key) || key.length > 1;
    return shortcuts.find(
      (shortcut) =>
        shortcut.key === key &&
        shortcut.control === (event.ctrlKey || event.metaKey) &&
        shortcut.alt === event.altKey &&
        (!isLetter || shortcut.shift === event.shiftKey),
    );
  }

  addEventListener(
    'keydown',
    (event) => {
      const key = event.key.toLowerCase();
      isAltAlone = key === 'alt' && !event.ctrlKey && !event.shiftKey && !event.metaKey;
      if (!event.isTrusted) return;
      const shortcut = findShortcut(event, key);
      if (shortcut || isBrowserShortcut(event, key)) event.preventDefault();
      if (shortcut) tell({ kind: 'shortcut', id: shortcut.id });
      // With Shift it asks for the menu of what has the focus.
      else if (key === 'f10' && !event.shiftKey) tell({ kind: 'menu' });
    },
    true,
  );
  addEventListener(
    'keyup',
    (event) => {
      if (event.isTrusted && event.key === 'Alt' && isAltAlone) tell({ kind: 'menu' });
      isAltAlone = false;
    },
    true,
  );
  addEventListener('blur', () => {
    isAltAlone = false;
  });
  addEventListener(
    'wheel',
    (event) => {
      if (!event.ctrlKey) return;
      event.preventDefault();
      wheelTravel -= event.deltaY;
      const steps = Math.trunc(wheelTravel / setup.wheelStep);
      wheelTravel -= steps * setup.wheelStep;
      if (steps !== 0) tell({ kind: 'wheel-zoom', steps });
    },
    { capture: true, passive: false },
  );

  // The browser's own menu offers to save, print and inspect the page.
  addEventListener('contextmenu', (event) => event.preventDefault());
  addEventListener('dragover', (event) => {
    if (event.defaultPrevented) return;
    event.preventDefault();
    if (event.dataTransfer) event.dataTransfer.dropEffect = 'none';
  });

  /** Links that would open a window are told instead: the browser would show it before it could be refused. */
  function refuseWindow(event: MouseEvent): void {
    const link = event.composedPath().find((node) => node instanceof HTMLAnchorElement);
    if (!link?.href || event.button === 2) return;
    const opensWindow = link.target && !['_self', '_top', '_parent'].includes(link.target);
    if (!opensWindow && event.button === 0 && !event.ctrlKey && !event.metaKey && !event.shiftKey) return;
    event.preventDefault();
    tell({ kind: 'window-request', address: link.href });
  }
  addEventListener('click', refuseWindow, true);
  addEventListener('auxclick', refuseWindow, true);

  // An address of another scheme never loads a page: the browser would offer it to other programs.
  (globalThis as unknown as { navigation?: EventTarget }).navigation?.addEventListener(
    'navigate',
    (event) => {
      const { destination } = event as unknown as { destination: { url: string } };
      if (!/^https?:/.test(destination.url)) event.preventDefault();
    },
  );

  function whenParsed(act: (root: HTMLElement) => void): void {
    if (document.documentElement) return act(document.documentElement);
    const observer = new MutationObserver(() => {
      if (!document.documentElement) return;
      observer.disconnect();
      act(document.documentElement);
    });
    observer.observe(document, { childList: true });
  }

  function keepTitle(title: string): void {
    const restore = (): void => {
      if (document.title !== title) document.title = title;
    };
    new MutationObserver(restore).observe(document.head, {
      childList: true,
      subtree: true,
      characterData: true,
    });
    restore();
  }
  function showIcon(address: string): void {
    for (const other of document.querySelectorAll('link[rel~=icon]')) other.remove();
    const link = document.createElement('link');
    link.rel = 'icon';
    link.href = address;
    document.head.append(link);
  }

  document.addEventListener('DOMContentLoaded', () => {
    if (setup.title !== undefined) keepTitle(setup.title);
    if (setup.iconAddress) showIcon(setup.iconAddress);
  });

  return {
    setZoom(factor) {
      zoomFactor = factor;
      whenParsed((root) => {
        root.style.setProperty('zoom', String(zoomFactor));
        // For what is measured in the window's own lengths.
        root.style.setProperty('--window-zoom', String(zoomFactor));
      });
    },
    setShortcuts(list) {
      shortcuts = list;
    },
    addLayer(id, sandbox) {
      const host = document.createElement('div');
      const dialog = document.createElement('dialog');
      const frame = document.createElement('iframe');
      const style = new CSSStyleSheet();
      // Marked important, these rules win over any that the page has for the element.
      style.replaceSync(`
        :host { all: initial !important; display: block !important }
        dialog { position: fixed; inset: 0; width: 100%; height: 100%; max-width: none; max-height: none;
          margin: 0; border: 0; padding: 0; background: none; outline: none; overflow: hidden }
        dialog::backdrop { background: none }
        iframe { width: 100%; height: 100%; border: 0; color-scheme: light dark }`);
      dialog.setAttribute('closedby', 'none');
      dialog.addEventListener('cancel', (event) => event.preventDefault());
      frame.setAttribute('credentialless', '');
      frame.setAttribute('sandbox', sandbox);
      dialog.append(frame);
      const root = host.attachShadow({ mode: 'closed' });
      root.adoptedStyleSheets = [style];
      root.append(dialog);
      layers.set(id, { host, dialog, frame, focused: document.activeElement });
      (document.documentElement ?? document).append(host);
      dialog.showModal();
      return frame;
    },
    showLayer(id, address) {
      layers.get(id)?.frame.setAttribute('src', address);
    },
    focusLayer(id) {
      const frame = layers.get(id)?.frame;
      // Opening the dialog has focused the frame, but a page has come into it since.
      frame?.blur();
      frame?.focus();
    },
    removeLayer(id) {
      const layer = layers.get(id);
      layers.delete(id);
      layer?.frame.blur();
      layer?.dialog.close();
      // The key that closed it is still on its way through the frame's process.
      setTimeout(() => layer?.host.remove(), setup.layerFarewell);
      if (layer?.focused instanceof HTMLElement) layer.focused.focus();
    },
  };
}
