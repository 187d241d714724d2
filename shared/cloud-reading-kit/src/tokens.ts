import { membersOf } from '../../json/records.ts';
import type { Tokens } from './client.ts';
import { errorFromResponse } from './errors.ts';
import { baseAddressOf, type HttpFunction, host, sendHttp } from './host.ts';

/** A token is renewed this long before it ends. */
const REFRESH_MARGIN_MS = 30_000;
const SHORTEST_SECRET = 32;
const LOGIN_FAILED = 'Debug Cloud AI authentication failed.';

export interface CachedToken {
  readonly token: string;
  /** By the device's own clock, in milliseconds. */
  readonly freshUntil: number;
}

/**
 * How many seconds a new token lasts, as far as the answer tells. Its end by the service's clock says nothing on a
 * device whose clock is wrong.
 */
export function tokenLifetimeSeconds(body: unknown): number | undefined {
  const { token, expiresIn } = membersOf(body);
  if (isLifetime(expiresIn)) return expiresIn;
  try {
    const claims = String(token).split('.')[1] ?? '';
    const base64 = claims.replaceAll('-', '+').replaceAll('_', '/');
    const { exp, iat } = membersOf(
      JSON.parse(host.atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, '='))),
    );
    const lifetime = Number(exp) - Number(iat);
    return isLifetime(lifetime) ? lifetime : undefined;
  } catch {
    return undefined;
  }
}

/** `sentAtMs` is when the token was asked for, so that it never ends sooner than we think. */
export function cachedToken(token: string, lifetimeSeconds: number, sentAtMs: number): CachedToken {
  return { token, freshUntil: sentAtMs + lifetimeSeconds * 1000 - REFRESH_MARGIN_MS };
}

export interface DebugTokensOptions {
  readonly baseUrl: string;
  /** Only a development service takes it; the host gets it when it starts, and a release has none. */
  readonly secret: string;
  readonly deviceId: () => Promise<string>;
  readonly fetch?: HttpFunction;
  readonly clock?: { now(): number };
}

/** Tokens of a development service. */
export function createDebugTokens(options: DebugTokensOptions): Required<Tokens> {
  const { secret, deviceId, clock = host.Date } = options;
  const baseUrl = baseAddressOf(options.baseUrl);
  if (!baseUrl) throw new Error('cloud-reading-kit: createDebugTokens needs the service baseUrl.');
  if (typeof secret !== 'string' || secret.length < SHORTEST_SECRET)
    throw new Error('cloud-reading-kit: the debug bootstrap secret is at least 32 characters.');
  if (typeof deviceId !== 'function')
    throw new Error('cloud-reading-kit: createDebugTokens needs a deviceId function.');

  let cached: CachedToken | undefined;
  return {
    async getAccessToken() {
      if (cached && cached.freshUntil > clock.now()) return cached.token;
      const device = await deviceId();
      const sentAt = clock.now();
      const response = await sendHttp(options.fetch, `${baseUrl}/v1/cloud-ai/debug/token`, {
        method: 'POST',
        headers: { 'content-type': 'application/json', 'x-korvano-debug-secret': secret },
        body: JSON.stringify({ device }),
      });
      const body = await response.json();
      if (!response.ok) throw errorFromResponse(response, body, LOGIN_FAILED);
      const { token, error } = membersOf(body);
      const lifetime = tokenLifetimeSeconds(body);
      if (typeof token !== 'string' || lifetime === undefined) {
        const { message } = membersOf(error);
        throw new Error(typeof message === 'string' ? message : LOGIN_FAILED);
      }
      cached = cachedToken(token, lifetime, sentAt);
      return token;
    },
    reset() {
      cached = undefined;
    },
  };
}

function isLifetime(value: unknown): value is number {
  return Number.isInteger(value) && Number(value) > 0;
}
