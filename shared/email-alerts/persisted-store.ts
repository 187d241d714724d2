import { type EmailAlertsState, normalizeState } from './email-alerts-state.ts';

export interface PersistedStoreOptions {
  /** The stored text, or nothing. */
  readonly read: () => Promise<string | null | undefined>;
  readonly write: (text: string) => Promise<void>;
  /** Hears of a write that failed; the later ones go on. */
  readonly onSaveError?: (error: unknown) => void;
}

/** Keeps the state of e-mail alerts where storage answers later, as on a phone. It reads once, and writes in order. */
export interface PersistedStore {
  /** This and `update` fail, for good, when what was stored could not be read: it is never written over. */
  readonly load: () => EmailAlertsState;
  readonly update: (mutate: (state: EmailAlertsState) => EmailAlertsState) => EmailAlertsState;
  readonly canEncrypt: () => boolean;
  readonly unreadable: boolean;
  /** Resolves once every write that was asked for until now has been tried. */
  readonly flushed: () => Promise<void>;
}

export async function createPersistedStore({
  read,
  write,
  onSaveError,
}: PersistedStoreOptions): Promise<PersistedStore> {
  let failure: { readonly error: unknown } | null = null;
  let state = normalizeState({});
  try {
    const text = await read();
    if (text) state = normalizeState(JSON.parse(text));
  } catch (error) {
    failure = { error };
  }
  let writes = Promise.resolve();
  const load = () => {
    if (failure) throw failure.error;
    return state;
  };
  return {
    load,
    update(mutate) {
      state = normalizeState(mutate({ ...load() }));
      const text = JSON.stringify(state);
      writes = writes.then(() => write(text)).catch((error: unknown) => onSaveError?.(error));
      return state;
    },
    canEncrypt: () => false,
    unreadable: failure !== null,
    flushed: () => writes,
  };
}
