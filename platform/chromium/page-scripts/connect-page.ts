import type { BridgePort } from '../../bridge-port.ts';
import type { DroppedPath, PageMessage, PageReply, SentValues } from './messages.ts';

export interface ConnectionSetup {
  /** The name of the function through which the page's scripts reach the main process. */
  binding: string;
  globalName: string;
  isDev: boolean;
  bytesPath: string;
  bytesKey: string;
  bytesPart: number;
  /** What secrets are sealed for on their way to the main process. */
  publicKey: string;
  /** Local storage as the page left it in an earlier run. */
  storedItems: Record<string, string>;
}

/** How the main process answers. Only it holds this object; no script of the page can reach it. */
export interface PagePort {
  reply(id: number, reply: PageReply): void;
  event(channel: string, payload: unknown): void;
  /** Hands over the files of one drop, once. */
  takeFiles(id: number): readonly File[] | undefined;
}

/**
 * Runs in a page before any of its own code, from its own text: it uses nothing but its arguments and the page.
 * Afterwards the road to the main process belongs to the bridge alone.
 */
export function connectPage(setup: ConnectionSetup, createBridge: (port: BridgePort) => object): PagePort {
  type Waiting = { resolve: (value: unknown) => void; reject: (error: Error) => void };
  const scope = globalThis as unknown as Record<string, (message: string) => void>;
  const post = scope[setup.binding] as (message: string) => void;
  delete scope[setup.binding];

  const load = fetch.bind(globalThis);
  const { subtle } = crypto;
  const waiting = new Map<number, Waiting>();
  const listeners = new Map<string, Set<(payload: unknown) => void>>();
  const droppedFiles = new Map<number, readonly File[]>();
  const paths = new WeakMap<object, DroppedPath>();
  let lastId = 0;

  const tell = (message: PageMessage): void => post(JSON.stringify(message));

  function ask(makeMessage: (id: number) => PageMessage): Promise<unknown> {
    const id = ++lastId;
    return new Promise((resolve, reject) => {
      waiting.set(id, { resolve, reject });
      tell(makeMessage(id));
    });
  }

  function pack(values: readonly unknown[]): SentValues {
    return {
      list: [...values],
      missing: values.flatMap((value, index) => (value === undefined ? [index] : [])),
    };
  }

  /** With a key of this moment, which ends with the message. */
  async function seal(values: readonly unknown[]): Promise<{ publicKey: string; sealed: string }> {
    const curve = { name: 'ECDH', namedCurve: 'P-256' };
    const theirs = Uint8Array.from(atob(setup.publicKey), (sign) => sign.charCodeAt(0));
    const own = await subtle.generateKey(curve, false, ['deriveKey']);
    const key = await subtle.deriveKey(
      { name: curve.name, public: await subtle.importKey('raw', theirs, curve, false, []) },
      own.privateKey,
      { name: 'AES-GCM', length: 256 },
      false,
      ['encrypt'],
    );
    const text = new TextEncoder().encode(JSON.stringify(pack(values)));
    const sealed = await subtle.encrypt({ name: 'AES-GCM', iv: new Uint8Array(12) }, key, text);
    const inBase64 = (bytes: ArrayBuffer) =>
      btoa(Array.from(new Uint8Array(bytes), (byte) => String.fromCharCode(byte)).join(''));
    return { publicKey: inBase64(await subtle.exportKey('raw', own.publicKey)), sealed: inBase64(sealed) };
  }

  async function loadBytes(address: string, size: number): Promise<Uint8Array> {
    const all = new Uint8Array(size);
    for (let start = 0; start < size; start += setup.bytesPart) {
      const response = await load(`${address}/${start}`, { cache: 'no-store' });
      if (!response.ok) throw new Error('The answer is no longer there.');
      all.set(new Uint8Array(await response.arrayBuffer()), start);
    }
    return all;
  }

  async function unpack(reply: PageReply): Promise<unknown> {
    const bytes = await Promise.all(
      (reply.sizes ?? []).map((size, index) => loadBytes(`${setup.bytesPath}${reply.ticket}/${index}`, size)),
    );
    const text = reply.text ?? (reply.ticket ? new TextDecoder().decode(bytes.at(-1)) : undefined);
    if (text === undefined) return undefined;
    // A long text comes as the last of the bytes. To look for the others in it takes as long as everything else.
    if (bytes.length === (reply.text === undefined ? 1 : 0)) return JSON.parse(text);
    return JSON.parse(text, (_key, value) => {
      const index = value === null || typeof value !== 'object' ? undefined : value[setup.bytesKey];
      return index === undefined ? value : bytes[index];
    });
  }

  /** The page may ask for a file's path only while it handles the drop, so the paths are learnt first. */
  async function learnPaths(files: readonly File[]): Promise<readonly DroppedPath[]> {
    const found = ask((id) => {
      droppedFiles.set(id, files);
      return { kind: 'locate', id, files: id };
    });
    return (found as Promise<readonly DroppedPath[]>).catch(() => []);
  }

  function pathOf(dropped: unknown, kind: keyof DroppedPath): string {
    const found = dropped !== null && typeof dropped === 'object' ? paths.get(dropped) : undefined;
    return found?.[kind] ?? '';
  }

  async function redispatchDrop(event: DragEvent, transfer: DataTransfer): Promise<void> {
    const files = [...transfer.files];
    const target = event.composedPath()[0];
    const found = await learnPaths(files);
    // What lay under the files may have gone meanwhile, and from there no event reaches the page.
    const place = target instanceof Node && !target.isConnected ? document.documentElement : target;
    const copy = new DataTransfer();
    for (const file of files) copy.items.add(file);
    for (const [index, file] of [...copy.files].entries()) paths.set(file, found[index] ?? {});
    const { clientX, clientY, ctrlKey, shiftKey, altKey, metaKey } = event;
    const state = { clientX, clientY, ctrlKey, shiftKey, altKey, metaKey };
    place?.dispatchEvent(
      new DragEvent('drop', {
        bubbles: true,
        cancelable: true,
        composed: true,
        dataTransfer: copy,
        ...state,
      }),
    );
  }

  function takeDrop(event: DragEvent): void {
    if (!event.isTrusted || !event.dataTransfer?.files.length) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    void redispatchDrop(event, event.dataTransfer);
  }
  addEventListener('drop', takeDrop, true);

  // What lay under the files may also be drawn anew just before they fall: the drop then reaches nothing but the old piece.
  let lastUnder: EventTarget | undefined;
  addEventListener(
    'dragover',
    (event) => {
      const under = event.composedPath()[0];
      if (under === lastUnder) return;
      lastUnder?.removeEventListener('drop', takeDrop as EventListener);
      under?.addEventListener('drop', takeDrop as EventListener);
      lastUnder = under;
    },
    true,
  );

  /** The main process decides on each request; most the browser would refuse in any case. */
  function guard(owner: object | undefined, method: string, permission: string): void {
    const methods = owner as Record<string, (...values: unknown[]) => unknown> | undefined;
    const original = methods?.[method];
    if (!methods || !original) return;
    methods[method] = async function (this: unknown, ...values: unknown[]) {
      if (await ask((id) => ({ kind: 'permission', id, permission }))) return original.apply(this, values);
      throw new DOMException(`The application refuses '${permission}'.`, 'NotAllowedError');
    };
  }
  guard(globalThis.Clipboard?.prototype, 'writeText', 'clipboard-sanitized-write');
  guard(globalThis.Clipboard?.prototype, 'write', 'clipboard-sanitized-write');
  guard(globalThis.Clipboard?.prototype, 'readText', 'clipboard-read');
  guard(globalThis.Clipboard?.prototype, 'read', 'clipboard-read');
  guard(globalThis.Notification, 'requestPermission', 'notifications');
  guard(globalThis.MediaDevices?.prototype, 'getUserMedia', 'media');
  guard(globalThis.MediaDevices?.prototype, 'getDisplayMedia', 'display-capture');

  for (const [key, value] of Object.entries(setup.storedItems)) localStorage.setItem(key, value);

  const bridge = createBridge({
    isDev: setup.isDev,
    request: (channel, args) => ask((id) => ({ kind: 'request', id, channel, values: pack(args) })),
    requestSealed: async (channel, args) => {
      const sealed = await seal(args);
      return ask((id) => ({ kind: 'sealed', id, channel, ...sealed }));
    },
    send: (channel, args) => tell({ kind: 'send', channel, values: pack(args) }),
    listen: (channel, listener) => {
      // A wrapper of its own, so that a function added twice is also removed one at a time.
      const added = (payload: unknown): void => listener(payload);
      const all = listeners.get(channel) ?? new Set();
      listeners.set(channel, all.add(added));
      return () => all.delete(added);
    },
    pathForDroppedFile: (file) => pathOf(file, 'file'),
    pathForDroppedFolder: (folder) => pathOf(folder, 'folder'),
  });
  Object.defineProperty(globalThis, setup.globalName, { value: Object.freeze(bridge), enumerable: true });

  return {
    reply(id, reply) {
      const request = waiting.get(id);
      waiting.delete(id);
      if (reply.error !== undefined)
        request?.reject(
          Object.assign(new Error(reply.error), reply.code === undefined ? {} : { code: reply.code }),
        );
      else if (request) unpack(reply).then(request.resolve, request.reject);
    },
    event(channel, payload) {
      for (const listener of Array.from(listeners.get(channel) ?? [])) {
        try {
          listener(payload);
        } catch (error) {
          reportError(error);
        }
      }
    },
    takeFiles(id) {
      const files = droppedFiles.get(id);
      droppedFiles.delete(id);
      return files;
    },
  };
}
