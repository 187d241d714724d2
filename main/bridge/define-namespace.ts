/** A parameter by its name; one with a default is a pair. A null passed by the page is sent as null. */
export type Parameter = string | readonly [name: string, byDefault: unknown];

/** A method that sends its parameters, in their order, as one request. Whatever else the page passes is dropped. */
export interface RequestEntry<Channel extends string = string> {
  readonly kind: 'request';
  readonly channel: Channel;
  readonly parameters: readonly Parameter[];
  /** Sends one object that holds the parameters under their names. */
  readonly asRecord?: boolean;
  /** The page passes the files of a drop, and the bridge sends their paths: the page can name no other. */
  readonly takesDroppedFiles?: boolean;
  /** The parameters travel sealed. */
  readonly isSecret?: boolean;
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

declare const ANSWERS: unique symbol;

/** Entries that also know, as a type alone, what the page was promised on each of their request channels. */
export type Namespace<Answers> = NamespaceEntries & { readonly [ANSWERS]?: Answers };

type AnswersOf<Api, Entries> = {
  readonly [Name in keyof Api & keyof Entries as Entries[Name] extends RequestEntry<infer Channel>
    ? Channel
    : never]: Api[Name] extends (...values: never[]) => Promise<infer Answer> ? Answer : never;
};

/** What the given namespaces promise on a channel; anything where they promise nothing. */
export type AnswerIn<Namespaces, Channel> = [PromisedIn<Namespaces, Channel>] extends [never]
  ? unknown
  : PromisedIn<Namespaces, Channel>;

type PromisedIn<Namespaces, Channel> =
  Namespaces extends Namespace<infer Answers>
    ? Channel extends keyof Answers
      ? Answers[Channel]
      : never
    : never;

/** One area's methods and events, held to the interface that the page sees: `defineNamespace<VaultApi>()({ … })`. */
export function defineNamespace<Api>() {
  return <const Entries extends { readonly [Name in keyof Api]-?: EntryOf<Name, Api[Name]> }>(
    entries: Entries & { readonly [Name in Exclude<keyof Entries, keyof Api>]: never },
  ) => entries as unknown as Namespace<AnswersOf<Api, Entries>>;
}

export function request<const Channel extends string>(
  channel: Channel,
  ...parameters: Parameter[]
): RequestEntry<Channel> {
  return { kind: 'request', channel, parameters };
}

/** Sends one object that holds the parameters under their names. */
export function recordRequest<const Channel extends string>(
  channel: Channel,
  ...parameters: Parameter[]
): RequestEntry<Channel> {
  return { kind: 'request', channel, parameters, asRecord: true };
}

/** The same entry, for parameters that open the vault. */
export function sealed<const Channel extends string>(entry: RequestEntry<Channel>): RequestEntry<Channel> {
  return { ...entry, isSecret: true };
}

/** Sends the paths of the dropped files that the page passes. */
export function droppedFilesRequest<const Channel extends string>(channel: Channel): RequestEntry<Channel> {
  return { kind: 'request', channel, parameters: ['files'], takesDroppedFiles: true };
}

export function send(channel: string, ...parameters: Parameter[]): SendEntry {
  return { kind: 'send', channel, parameters };
}

export function event(channel: string, options: Omit<EventEntry, 'kind' | 'channel'> = {}): EventEntry {
  return { kind: 'event', channel, ...options };
}
