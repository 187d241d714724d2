import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { answerPlainly } from './answer.ts';
import type { ConnectionPlaces } from './connection-places.ts';

const HEADERS_TIMEOUT_MS = 20_000;
const REQUEST_TIMEOUT_MS = 300_000;

export type RequestHandler = (request: IncomingMessage, response: ServerResponse) => Promise<void>;

/** Resolves with the listening server; a port that was taken meanwhile is an error. */
export function listen(
  handle: RequestHandler,
  { places, address, port }: { places: ConnectionPlaces; address: string; port: number },
): Promise<Server> {
  const server = createServer(
    {
      headersTimeout: HEADERS_TIMEOUT_MS,
      requestTimeout: REQUEST_TIMEOUT_MS,
      connectionsCheckingInterval: 5_000,
    },
    (request, response) => {
      places.serve(request, response);
      handle(request, response).catch((error: Error) => {
        console.error('[mobile-sync] request failed outside a handler:', error.message);
        if (response.headersSent) response.socket?.destroy();
        else answerPlainly(response, 400, { error: 'Bad request.' }, { close: true });
      });
    },
  );
  server.on('connection', (socket) => places.take(socket));
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, address, () => {
      server.off('error', reject);
      server.on('error', (error) => console.error('[mobile-sync] server:', error.message));
      resolve(server);
    });
  });
}
