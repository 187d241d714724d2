import type { PhoneRequest } from './phone-request.ts';

/** One route that phones may call. What it leaves out is the strict form. */
export interface SyncRoute {
  readonly method: 'GET' | 'POST' | 'ANY';
  readonly path: string | RegExp;
  readonly handle: (request: PhoneRequest) => void | Promise<void>;
  /** Phones call it before they have stated a version. */
  readonly beforeHandshake?: true;
  /** Its body states the phone's version once more. */
  readonly statesVersion?: true;
  /** A phone that missed a change of the master password may call it all the same: it only reads, or mends that. */
  readonly withStalePassword?: true;
  /** Also answered by a computer that has no vault yet and waits for a phone's. */
  readonly onSetupHost?: true;
  /**
   * What becomes of a POST once the catalogue decides: `replaced` is refused to every phone, and `needs-context` to those
   * that don't speak of the catalogue.
   */
  readonly underCatalogue?: 'replaced' | 'needs-context';
  /** Of the body, in bytes; for a POST 16 MiB unless it says otherwise. */
  readonly bodyLimit?: number;
}

/** For what has no business carrying a long body: unknown routes, and whatever somebody can say who has only seen the code. */
export const SMALL_BODY = 64 * 1024;
const JSON_BODY = 16 * 1024 * 1024;
/** For routes that take a file in parts. */
export const CHUNK_BODY = 8 * 1024 * 1024;

export function findRoute(routes: readonly SyncRoute[], method: string, path: string): SyncRoute | undefined {
  return routes.find(
    (route) =>
      (route.method === 'ANY' || route.method === method) &&
      (typeof route.path === 'string' ? route.path === path : route.path.test(path)),
  );
}

export function bodyLimitFor(routes: readonly SyncRoute[], method: string, path: string): number {
  const route = method === 'POST' ? findRoute(routes, method, path) : undefined;
  return route ? (route.bodyLimit ?? JSON_BODY) : SMALL_BODY;
}
