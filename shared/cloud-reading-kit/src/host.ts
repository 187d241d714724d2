/**
 * What the kit uses of whatever runs it, a phone's engine as well as Node, and no more than that. Everything else in the
 * kit is pure.
 */

export interface CancelSignal {
  readonly aborted: boolean;
  addEventListener(type: 'abort', listener: () => void): void;
  removeEventListener(type: 'abort', listener: () => void): void;
}

export interface HttpRequest {
  readonly method: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly body?: unknown;
  readonly signal?: CancelSignal;
}

export interface HttpResponse {
  readonly ok: boolean;
  readonly headers: { get(name: string): string | null };
  json(): Promise<unknown>;
}

/** Any platform's `fetch`; its own types ask for more than the kit gives and needs. */
export type HttpFunction = (url: string, request: never) => Promise<HttpResponse>;

/** A multipart form. */
export interface UploadForm {
  append(name: string, value: never, fileName?: string): void;
}

interface Host {
  readonly fetch: HttpFunction;
  readonly FormData: new () => UploadForm;
  readonly AbortController: new () => { readonly signal: CancelSignal; abort(): void };
  readonly Date: { now(): number };
  readonly setTimeout: (callback: () => void, milliseconds: number) => unknown;
  readonly clearTimeout: (timer: unknown) => void;
  readonly atob: (base64: string) => string;
}

export const host = globalThis as unknown as Host;

/** Sends with the host's own function, or the platform's as it is at this moment. */
export function sendHttp(
  send: HttpFunction | undefined,
  url: string,
  request: HttpRequest,
): Promise<HttpResponse> {
  return (send ?? host.fetch)(url, request as never);
}

/** The base address to which a path is appended, or nothing when there is none. */
export function baseAddressOf(baseUrl: unknown): string | undefined {
  return typeof baseUrl === 'string' && baseUrl.trim() ? baseUrl.trim().replace(/\/+$/, '') : undefined;
}
