import { subscribe } from 'node:diagnostics_channel';
import { appendFileSync } from 'node:fs';
import type { ClientRequest } from 'node:http';

/**
 * In a developer build, adds a line of JSON to the file that `KORVANO_NETWORK_AUDIT` names for each request that the
 * main process makes. The page makes none: the shell refuses them all. Queries are left out, for they may hold tokens.
 */
export function installNetworkAuditRecorder(developerBuild: boolean, env: NodeJS.ProcessEnv): void {
  const file = developerBuild ? env['KORVANO_NETWORK_AUDIT'] : undefined;
  if (!file) return;
  const record = (method: string | undefined, origin: string, path: string): void => {
    const entry = { time: new Date().toISOString(), method, address: `${origin}${path.split('?', 1)[0]}` };
    appendFileSync(file, `${JSON.stringify(entry)}\n`, { mode: 0o600 });
  };
  subscribe('http.client.request.start', (message) => {
    const { request } = message as { request: ClientRequest };
    record(request.method, `${request.protocol}//${request.host}`, request.path);
  });
  subscribe('undici:request:create', (message) => {
    const { request } = message as { request: { method: string; origin: string | URL; path: string } };
    record(request.method, new URL(request.origin).origin, request.path);
  });
}
