/** The text of a server's answer. Hangs up and rejects once that is longer than so many bytes. */
export async function readAnswer({ body }: Response, longest: number): Promise<string> {
  const parts: Uint8Array[] = [];
  let length = 0;
  // Leaving the loop closes the connection.
  for await (const part of (body ?? []) as AsyncIterable<Uint8Array>) {
    length += part.length;
    if (length > longest) throw new Error('The server answered with more than could be meant.');
    parts.push(part);
  }
  return Buffer.concat(parts).toString('utf8');
}

const LONGEST_REFUSAL = 16 * 1024;

/** What a server says to its refusal. Of a longer text nothing but its beginning is taken. */
export async function readRefusal({ body }: Response): Promise<string> {
  const parts: Uint8Array[] = [];
  let length = 0;
  for await (const part of (body ?? []) as AsyncIterable<Uint8Array>) {
    length += part.length;
    parts.push(part);
    if (length > LONGEST_REFUSAL) break;
  }
  return Buffer.concat(parts).toString('utf8', 0, LONGEST_REFUSAL);
}

/** Whether a server, or a network that asks for a login first, answers with a page for people. */
export const isWebPage = ({ headers }: Pick<Response, 'headers'>): boolean =>
  /^\s*text\/html\b/i.test(headers.get('content-type') ?? '');
