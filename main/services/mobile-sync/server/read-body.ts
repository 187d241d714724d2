import type { IncomingMessage } from 'node:http';
import { BadRequestError } from '../sync-errors.ts';

/** The whole body. One that grows past the limit loses its connection at once. */
export async function readBody(request: IncomingMessage, limit: number): Promise<Uint8Array> {
  const chunks: Buffer[] = [];
  let length = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    length += chunk.length;
    if (length > limit) {
      request.destroy();
      throw new BadRequestError('Request body too large.');
    }
    chunks.push(chunk);
  }
  return Buffer.concat(chunks, length);
}
