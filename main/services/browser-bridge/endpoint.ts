import { execFileSync } from 'node:child_process';
import { randomBytes, timingSafeEqual } from 'node:crypto';
import { mkdirSync } from 'node:fs';
import { connect } from 'node:net';
import { dirname } from 'node:path';
import { icaclsPath } from '../../config/system-tools.ts';
import { replaceFile } from '../replace-file.ts';

const PROBE_TIMEOUT_MS = 1_000;

/** Where the bridge of this run listens, and what whoever calls there has to know. */
export interface Endpoint {
  readonly address: string;
  readonly token: string;
}

/** Drawn anew at each start, so that nobody who called an earlier run gets in. */
export function drawEndpoint(platform: NodeJS.Platform, socketPath: string): Endpoint {
  return {
    token: randomBytes(32).toString('hex'),
    // Anybody may look for a pipe by its name.
    address: platform === 'win32' ? `\\\\.\\pipe\\korvano-${randomBytes(16).toString('hex')}` : socketPath,
  };
}

/** Tells the endpoint to the programs of this user alone. */
export function writeTokenFile(path: string, { address, token }: Endpoint, platform: NodeJS.Platform): void {
  mkdirSync(dirname(path), { recursive: true, mode: 0o700 });
  replaceFile(path, JSON.stringify({ token, endpoint: address }));
  if (platform === 'win32') restrictToCurrentUser(path);
}

/** Takes the same time for every wrong token of the right length. */
export function tokensMatch(candidate: unknown, expected: unknown): boolean {
  if (typeof candidate !== 'string' || typeof expected !== 'string' || !expected) return false;
  const [given, wanted] = [Buffer.from(candidate), Buffer.from(expected)];
  return given.length === wanted.length && timingSafeEqual(given, wanted);
}

/** Whether somebody serves the socket. One that neither answers nor refuses in time is somebody's. Never rejects. */
export function isSocketLive(path: string): Promise<boolean> {
  return new Promise((resolve) => {
    const probe = connect(path);
    const settle = (isLive: boolean) => {
      clearTimeout(timer);
      probe.destroy();
      resolve(isLive);
    };
    const timer = setTimeout(settle, PROBE_TIMEOUT_MS, true);
    probe.once('connect', () => settle(true)).once('error', () => settle(false));
  });
}

/** Windows gives a new file the rights of its folder. Never throws. */
export function restrictToCurrentUser(path: string): void {
  const { USERDOMAIN: domain, USERNAME: name } = process.env;
  if (!name) return;
  const rights = `${domain ? `${domain}\\` : ''}${name}:F`;
  try {
    execFileSync(icaclsPath(), [path, '/inheritance:r', '/grant:r', rights], {
      stdio: 'ignore',
      windowsHide: true,
    });
  } catch {
    // The folder is this user's own too.
  }
}
