import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import { answerPlainly } from './answer.ts';

/** Together with the largest body they bound what the network can make this computer hold. */
const MAX_CONNECTIONS = 32;
const MAX_CONNECTIONS_PER_ADDRESS = 8;
const HEADERS_TIMEOUT_MS = 20_000;
const REQUEST_TIMEOUT_MS = 300_000;

export type RequestHandler = (request: IncomingMessage, response: ServerResponse) => Promise<void>;

/** Resolves with the listening server; a port that was taken meanwhile is an error. */
export function listen(handle: RequestHandler, address: string, port: number): Promise<Server> {
  const server = createServer(
    {
      headersTimeout: HEADERS_TIMEOUT_MS,
      requestTimeout: REQUEST_TIMEOUT_MS,
      connectionsCheckingInterval: 5_000,
    },
    (request, response) => {
      handle(request, response).catch((error: Error) => {
        console.error('[mobile-sync] request failed outside a handler:', error.message);
        if (response.headersSent) response.socket?.destroy();
        else answerPlainly(response, 400, { error: 'Bad request.' }, { close: true });
      });
    },
  );
  server.maxConnections = MAX_CONNECTIONS;
  server.on('connection', limitPerAddress());
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, address, () => {
      server.off('error', reject);
      server.on('error', (error) => console.error('[mobile-sync] server:', error.message));
      resolve(server);
    });
  });
}

/** One host in the network never takes all places. */
function limitPerAddress(): (socket: Socket) => void {
  const open = new Map<string, number>();
  return (socket) => {
    const address = socket.remoteAddress ?? '';
    const count = (open.get(address) ?? 0) + 1;
    if (count > MAX_CONNECTIONS_PER_ADDRESS) {
      socket.destroy();
      return;
    }
    open.set(address, count);
    socket.once('close', () => {
      const left = (open.get(address) ?? 1) - 1;
      if (left > 0) open.set(address, left);
      else open.delete(address);
    });
  };
}
