/*
 * Runs the client against a local HTTP server that answers one path briefly and floods the other
 * without end. From the flood the client must still return the status and the `retry-after`
 * seconds, with an empty body, and hang up.
 */
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, onTestFinished, test } from 'vitest';
import { createAlertServiceClient } from './alert-service-client.ts';

const CHUNK = 'x'.repeat(65_536);

function goOnForEver(response: ServerResponse): void {
  response.writeHead(200, { 'retry-after': '7' });
  const goOn = () => {
    // `write` returns false once the buffer is full, and `drain` starts the loop again;
    // `destroyed` ends it when the client has closed the line.
    while (!response.destroyed && response.write(CHUNK));
  };
  response.on('drain', goOn);
  goOn();
}

test('an answer is read as far as one can be meant, and the line is closed then', async () => {
  let isClosed = false;
  const server = createServer((request, response) => {
    if (request.url === '/short') return void response.writeHead(202).end('{"sent":1}');
    response.once('close', () => {
      isClosed = true;
    });
    goOnForEver(response);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  onTestFinished(() => void server.close());
  const post = createAlertServiceClient(`http://127.0.0.1:${(server.address() as AddressInfo).port}`);
  expect(await post('/short', {})).toEqual({ status: 202, body: { sent: 1 }, retryAfterSeconds: 0 });
  expect(await post('/endless', {})).toEqual({ status: 200, body: {}, retryAfterSeconds: 7 });
  await expect.poll(() => isClosed).toBe(true);
});
