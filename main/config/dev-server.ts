import { DEFAULT_DEV_SERVER_URL } from './content-security-policy.ts';

const LOOPBACK = /^http:\/\/(localhost|127\.0\.0\.1):\d{2,5}$/;

/** Where an unpackaged run takes its page from: always this computer. */
export function devServerUrl(env: NodeJS.ProcessEnv = process.env): string {
  let address = (env['KORVANO_DEV_SERVER_URL'] ?? '').trim();
  while (address.endsWith('/')) address = address.slice(0, -1);
  return LOOPBACK.test(address) ? address : DEFAULT_DEV_SERVER_URL;
}
