import type { FrameMessage, Shortcut } from './messages.ts';
import type { HandPort } from './watch-hand.ts';

export interface FrameSetup {
  binding: string;
  title: string | undefined;
  /** The window shows its page's icon. */
  iconAddress: string | undefined;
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
export function watchFrame(setup: FrameSetup, hand: HandPort): FramePort {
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
  let zoomFactor = 1;

  function tellState(): void {
    tell({
      kind: 'state',
      contentSize: { width: innerWidth, height: innerHeight },
    });
  }
  addEventListener('resize', tellState);
  document.addEventListener('visibilitychange', tellState);
  tellState();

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
      hand.setShortcuts(list);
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
      const below = [...layers.values()].at(-1);
      if (below) below.frame.focus();
      else if (layer?.focused instanceof HTMLElement) layer.focused.focus();
    },
  };
}
