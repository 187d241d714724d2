import type { Worker } from 'node:worker_threads';
import type { SearchRefusalReason, UnifiedSearchAnswer } from '@korvano/shared/search/unified-search.ts';
import { personLocale, personRegion } from '../../config/person-locale.ts';
import { endThread } from '../../workers/ending-threads.ts';
import type {
  MessageFromWorker,
  MessageToWorker,
  PreparedSearch,
  SearchCall,
  SearchCalls,
  SearchedDatabase,
  SearchWorkerStartData,
} from './desktop-search-messages.ts';

import { SearchThreads } from './search-threads.ts';

/** Whose search it is, such as a window. One has at most one search at a time. */
export type SearchOwner = string | number | object;

/** What a thread may ask for, each with the signal that comes when its search is over. */
export type SearchProviders = {
  readonly [Call in SearchCall]?: (
    request: SearchCalls[Call]['request'] & { readonly signal: AbortSignal },
    search: PreparedSearch,
  ) => Promise<SearchCalls[Call]['answer']>;
};

export interface SearchContext {
  /** Names that the search knows besides those of the database; the desktop has none. */
  readonly owners: readonly string[];
  readonly providers: readonly string[];
  readonly database: SearchedDatabase;
}

export interface SearchWorkerOptions extends SearchProviders {
  /** A text for as long as the vault stays open; nothing while it is locked. */
  readonly session: () => string | null | undefined;
  readonly readContext: () => SearchContext | Promise<SearchContext>;
  readonly prepareRequest?: (request: PreparedSearch) => PreparedSearch;
  readonly now?: () => Date;
  /** For reading the context, and again for the thread. */
  readonly timeoutMs?: number;
  /** Where the threads come from; each carries out one search. */
  readonly threads?: SearchThreads;
  /** Whether only a preview of the understanding is wanted, for which a query must hold something. */
  readonly previewOnly?: boolean;
}

export interface SearchWorkerService {
  /** Never rejects: a search that may not run, fails or is cancelled has its answer too. */
  readonly run: (request: PreparedSearch, owner: SearchOwner) => Promise<UnifiedSearchAnswer>;
  readonly cancel: (owner: SearchOwner) => void;
  readonly cancelAll: () => void;
  /** Ends every search, and refuses all that come later. */
  readonly dispose: () => void;
}

const MAX_QUERY_LENGTH = 1000;
const MAX_CONTEXT_LENGTH = 512_000;
const TIME_LIMIT_MS = 30_000;
/** How soon a search ends whose vault was locked without anybody telling. */
const GUARD_MS = 100;

class ContextError extends Error {
  readonly code: SearchRefusalReason;

  constructor(message: string, code: SearchRefusalReason) {
    super(message);
    this.code = code;
  }
}

/** Runs each search in a thread of its own, which ends with it unless the search was answered. */
export function createSearchWorkerService(options: SearchWorkerOptions): SearchWorkerService {
  const { session, readContext, previewOnly = true, timeoutMs = TIME_LIMIT_MS } = options;
  const { threads = new SearchThreads() } = options;
  const running = new Map<SearchOwner, AbortController>();
  let isDisposed = false;

  const cancel = (owner: SearchOwner) => {
    running.get(owner)?.abort();
    running.delete(owner);
  };
  const cancelAll = () => {
    for (const owner of running.keys()) cancel(owner);
    threads.forgetVault();
  };
  const refuse = (reason: SearchRefusalReason) => ({ status: 'unsupported', reason, previewOnly }) as const;
  const cancelled = { status: 'cancelled', previewOnly } as const;

  return {
    async run(request, owner) {
      if (isDisposed) return refuse('preview_unavailable');
      cancel(owner);
      const epoch = session();
      if (!epoch) return refuse('vault_locked');
      if (!isSearchable(request.query, previewOnly)) return refuse('query_limit');
      const controller = new AbortController();
      running.set(owner, controller);
      const isCurrent = () => !controller.signal.aborted && !isDisposed && session() === epoch;
      try {
        const prepared = options.prepareRequest?.(request) ?? request;
        const context = await readWithCancellation(readContext, controller.signal, timeoutMs);
        if (!isCurrent()) return cancelled;
        refuseLargeContext(context);
        const startData = startDataOf(prepared, context, options);
        const answer = await runThread(startData, { ...options, threads, timeoutMs, controller, isCurrent });
        if (!isCurrent()) return cancelled;
        return typeof answer === 'string' ? refuse(answer) : { ...answer, previewOnly };
      } catch (error) {
        if (!isCurrent()) return cancelled;
        return refuse(error instanceof ContextError ? error.code : 'preview_unavailable');
      } finally {
        // Whatever a model or the keyword search still does for it may end.
        controller.abort();
        if (running.get(owner) === controller) running.delete(owner);
      }
    },
    cancel,
    cancelAll,
    dispose() {
      isDisposed = true;
      cancelAll();
      threads.dispose();
    },
  };
}

/** The value of `read`, unless the signal or the time limit comes first. */
export async function readWithCancellation<Value>(
  read: () => Value | Promise<Value>,
  signal: AbortSignal,
  timeoutMs: number,
): Promise<Value> {
  let timer: NodeJS.Timeout | undefined;
  let stop = () => {};
  try {
    return await new Promise<Value>((resolve, reject) => {
      timer = setTimeout(() => reject(new ContextError('Context timeout', 'preview_timeout')), timeoutMs);
      stop = () => reject(new Error('Cancelled'));
      signal.addEventListener('abort', stop, { once: true });
      if (signal.aborted) stop();
      else Promise.resolve().then(read).then(resolve, reject);
    });
  } finally {
    clearTimeout(timer);
    signal.removeEventListener('abort', stop);
  }
}

function isSearchable(query: unknown, previewOnly: boolean): boolean {
  return (
    typeof query === 'string' && query.length <= MAX_QUERY_LENGTH && (!previewOnly || query.trim() !== '')
  );
}

function refuseLargeContext(context: SearchContext | undefined): void {
  const isWhole = Array.isArray(context?.owners) && Array.isArray(context.providers);
  if (!isWhole || JSON.stringify([context.owners, context.providers]).length > MAX_CONTEXT_LENGTH)
    throw new ContextError('The context of the search is too large.', 'preview_context_limit');
}

function startDataOf(
  request: PreparedSearch,
  { database }: SearchContext,
  { complete, now = () => new Date() }: SearchWorkerOptions,
): SearchWorkerStartData {
  return {
    request,
    // A buffer of its own: a pooled one would bring along whatever lies beside the key.
    database: { ...database, vaultKey: Uint8Array.from(database.vaultKey) },
    canComplete: complete !== undefined,
    now: now().toISOString(),
    timezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
    ...(personRegion() && { locale: personLocale() }),
  };
}

interface ThreadOptions extends SearchWorkerOptions {
  readonly threads: SearchThreads;
  readonly timeoutMs: number;
  readonly controller: AbortController;
  /** Whether anybody still waits for the answer, in the session in which it was asked for. */
  readonly isCurrent: () => boolean;
}

type ThreadResult = Extract<MessageFromWorker, { readonly type: 'result' }>['result'];

/** Resolves with the thread's answer, or with why there is none. By then the thread is gone, or waits for the next search. */
async function runThread(
  data: SearchWorkerStartData,
  options: ThreadOptions,
): Promise<ThreadResult | SearchRefusalReason> {
  const { threads, timeoutMs, controller, isCurrent } = options;
  const { signal } = controller;
  const thread = threads.take();
  const timers: NodeJS.Timeout[] = [];
  // At once: whoever exchanges the vault waits only for threads that are ending.
  const end = () => endThread(thread);
  signal.addEventListener('abort', end);
  let canGoOn = false;
  try {
    return await new Promise((settle) => {
      timers.push(setTimeout(() => settle('preview_timeout'), timeoutMs));
      timers.push(setInterval(() => isCurrent() || controller.abort(), GUARD_MS));
      signal.addEventListener('abort', () => settle('preview_unavailable'), { once: true });
      thread.once('error', () => settle('preview_unavailable'));
      thread.once('exit', () => settle('preview_unavailable'));
      thread.on('message', (message: MessageFromWorker) => {
        if (!isCurrent()) controller.abort();
        else if (message.type === 'result') {
          canGoOn = message.canGoOn;
          settle(message.result);
        } else if (message.type === 'failure') settle('preview_unavailable');
        else void answerCall(thread, message, data.request, options);
      });
      const start: MessageToWorker = { start: data };
      thread.postMessage(start, [data.database.vaultKey.buffer as ArrayBuffer]);
    });
  } finally {
    for (const timer of timers) clearTimeout(timer);
    signal.removeEventListener('abort', end);
    if (canGoOn && isCurrent()) threads.giveBack(thread);
    else end();
  }
}

async function answerCall(
  thread: Worker,
  { type, id, request }: Extract<MessageFromWorker, { readonly id: number }>,
  search: PreparedSearch,
  { controller: { signal }, isCurrent, ...providers }: ThreadOptions,
): Promise<void> {
  const provide = providers[type] as
    | ((request: object, search: PreparedSearch) => Promise<unknown>)
    | undefined;
  const reply = (message: MessageToWorker) => thread.postMessage(message);
  try {
    if (!provide) throw new Error(`Nobody answers ${type}.`);
    const answer = await provide({ ...request, signal }, search);
    if (isCurrent()) reply({ id, answer });
  } catch {
    if (!signal.aborted) reply({ id, error: true });
  }
}
