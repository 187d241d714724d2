import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import { answerPlainly } from './answer.ts';
import type { ConnectionPlaces } from './connection-places.ts';

const HEADERS_TIMEOUT_MS = 20_000;
const REQUEST_TIMEOUT_MS = 300_000;

/** `isOpen` tells whether the server still serves: what has not reached its route by then must not. */
export type RequestHandler = (
  request: IncomingMessage,
  response: ServerResponse,
  isOpen: () => boolean,
) => Promise<void>;

export interface PhoneServer {
  /** Ends every connection, but for those on which a whole request is being answered: they end with the answer. */
  close(): void;
}

/** Resolves with the listening server; a port that was taken meanwhile is an error. */
export function listen(
  handle: RequestHandler,
  { places, address, port }: { places: ConnectionPlaces; address: string; port: number },
): Promise<PhoneServer> {
  /** Each with the request that it carries now. */
  const connections = new Map<Socket, IncomingMessage | null>();
  const isOpen = () => server.listening;
  const server = createServer(
    {
      headersTimeout: HEADERS_TIMEOUT_MS,
      requestTimeout: REQUEST_TIMEOUT_MS,
      connectionsCheckingInterval: 5_000,
    },
    (request, response) => {
      places.serve(request, response);
      const { socket } = request;
      connections.set(socket, request);
      response.once('close', () => {
        if (!isOpen()) socket.end();
        else if (connections.get(socket) === request) connections.set(socket, null);
      });
      handle(request, response, isOpen).catch((error: Error) => {
        console.error('[mobile-sync] request failed outside a handler:', error.message);
        if (response.headersSent) response.socket?.destroy();
        else answerPlainly(response, 400, { error: 'Bad request.' }, { close: true });
      });
    },
  );
  server.on('connection', (socket) => {
    connections.set(socket, null);
    socket.once('close', () => connections.delete(socket));
    places.take(socket);
  });
  const close = () => {
    server.close();
    for (const [socket, request] of connections) if (!request?.complete) socket.destroy();
  };
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, address, () => {
      server.off('error', reject);
      server.on('error', (error) => console.error('[mobile-sync] server:', error.message));
      resolve({ close });
    });
  });
}
