/** The private origin of in-memory document previews: the one page that may be framed. */
const PREVIEW_ORIGIN = 'https://korvano-preview.internal';

/** Where the developer server listens unless `KORVANO_DEV_SERVER_URL` says otherwise. */
export const DEFAULT_DEV_SERVER_URL = 'http://localhost:5173';

/**
 * The policy of the application's own page, as the text of a `Content-Security-Policy` header or meta element.
 * A run on the developer server also admits that server's scripts and its live-reload socket.
 */
export function buildContentSecurityPolicy(isDev = false, devServerUrl = DEFAULT_DEV_SERVER_URL): string {
  const scripts = isDev ? "'unsafe-inline' 'unsafe-eval'" : "'wasm-unsafe-eval'";
  const connections = isDev ? ` ${devServerUrl.replace(/^http/, 'ws')} ${devServerUrl}` : '';
  return [
    "default-src 'self'",
    `script-src 'self' ${scripts}`,
    "style-src 'self' 'unsafe-inline'",
    "img-src 'self' data: blob:",
    "font-src 'self' data:",
    "media-src 'self' blob:",
    "worker-src 'self' blob:",
    `connect-src 'self'${connections}`,
    "object-src 'none'",
    "base-uri 'none'",
    `frame-src ${PREVIEW_ORIGIN}`,
  ].join('; ');
}
