/** A parameter by its name; one with a default is a pair. A null passed by the page is sent as null. */
export type Parameter = string | readonly [name: string, byDefault: unknown];

/** A method that sends its parameters, in their order, as one request. Whatever else the page passes is dropped. */
export interface RequestEntry {
  readonly kind: 'request';
  readonly channel: string;
  readonly parameters: readonly Parameter[];
  /** Sends one object that holds the parameters under their names. */
  readonly asRecord?: boolean;
}

/** A method whose message gets no reply. */
export interface SendEntry {
  readonly kind: 'send';
  readonly channel: string;
  readonly parameters: readonly Parameter[];
}

/** A method, named `on…`, that takes a listener and returns the function that removes it. */
export interface EventEntry {
  readonly kind: 'event';
  readonly channel: string;
  /** Only these payloads reach a listener. */
  readonly only?: readonly unknown[];
  /** What a listener gets for an event without a payload. */
  readonly emptyPayload?: unknown;
  /** Events that come before the page's first listener wait for it. */
  readonly waitsForListener?: boolean;
}

export type NamespaceEntries = Readonly<Record<string, RequestEntry | SendEntry | EventEntry>>;

type EntryOf<Name, Member> = Name extends `on${Capitalize<string>}`
  ? EventEntry
  : Member extends (...values: never[]) => Promise<unknown>
    ? RequestEntry
    : SendEntry;

/** One area's methods and events, held to the interface that the page sees: `defineNamespace<VaultApi>({ … })`. */
export function defineNamespace<Api>(
  entries: {
    readonly [Name in keyof Api]-?: EntryOf<Name, Api[Name]>;
  },
): NamespaceEntries {
  return entries as NamespaceEntries;
}

export function request(channel: string, ...parameters: Parameter[]): RequestEntry {
  return { kind: 'request', channel, parameters };
}

/** Sends one object that holds the parameters under their names. */
export function recordRequest(channel: string, ...parameters: Parameter[]): RequestEntry {
  return { kind: 'request', channel, parameters, asRecord: true };
}

export function send(channel: string, ...parameters: Parameter[]): SendEntry {
  return { kind: 'send', channel, parameters };
}

export function event(channel: string, options: Omit<EventEntry, 'kind' | 'channel'> = {}): EventEntry {
  return { kind: 'event', channel, ...options };
}
