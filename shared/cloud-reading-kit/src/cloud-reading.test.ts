/*
 * Exercises consent, reading, withdrawal and deletion over real HTTP, against a small server on
 * the loopback interface. The server records each request before it answers, from a queue that a
 * test has filled or else by its own rules, and the receipts live in a store in memory. Both sides
 * share variables that are set anew before each test, so a test can change what either side knows
 * between two calls or in the middle of one. The last test goes without the server and passes its
 * own `fetch`.
 */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterEach, beforeEach, expect, test } from 'vitest';
import {
  type CloudReading,
  type ConsentReceipt,
  createClient,
  createCloudReading,
  type DocumentReadInput,
  refusalWait,
  type StoredReceipt,
} from './index.ts';

/**
 * Without a status it is sent as 200, and without a body as an empty object. A body that is a
 * string goes out as it stands, which lets a test send something that is not JSON.
 */
interface Answer {
  readonly status?: number;
  readonly headers?: Record<string, string>;
  readonly body?: unknown;
}
/**
 * `call` is the method and the path without its common beginning, such as "POST extractions".
 */
interface Sent {
  readonly call: string;
  readonly headers: IncomingMessage['headers'];
  readonly body: string;
}

const NOTICE = '2026-10-09';
const refusal = (status: number, code: string, headers = {}): Answer => ({
  status,
  headers,
  body: { error: { code } },
});
const RESULT = {
  requestId: 'r1',
  page: 1,
  pageCount: 3,
  transcription: { text: 'Passport Z1234567' },
  fields: [],
  warnings: [],
  reviewRequired: false,
  processedAt: 'now',
};

/** A service that knows its receipts; tests put other answers in front of its own. */
let server: Server;
let sent: Sent[];
let known: Set<string>;
/**
 * The queue of each call is used up from the front; once it is empty, the usual answer applies
 * again.
 */
let next: Map<string, (Answer | (() => Promise<Answer>))[]>;

/**
 * `pending` holds the ids of receipts that are still to be withdrawn at the service.
 */
let stored: { current?: StoredReceipt | undefined; pending: string[] };
let vaultId: string;
/**
 * Counts the resets, so the number in a bearer token tells which session a request belonged to.
 */
let tokens: number;
let lost: string[];
let cloud: CloudReading;

beforeEach(async () => {
  [sent, known, next, stored, vaultId, tokens, lost] = [
    [],
    new Set(),
    new Map(),
    { pending: [] },
    'a',
    0,
    [],
  ];
  server = createServer((request, response) => void respond(request, response));
  // Port 0 lets the system pick a free one, which is known only after listening has begun.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  // The two slashes at the end of the address have to be dropped, or the recorded calls would not
  // match the names that the tests use.
  cloud = createCloudReading({
    baseUrl: `http://127.0.0.1:${(server.address() as AddressInfo).port}//`,
    tokens: { getAccessToken: async () => `token-${tokens}`, reset: () => tokens++ },
    receipts: {
      read: async () => stored.current,
      save: async (receipt, vault) => void (stored.current = { ...receipt, vaultId: vault }),
      // Swaps only while the old receipt is still the current one. Otherwise the new one is queued
      // for withdrawal, so that a renewal cannot undo a withdrawal that overtook it.
      async replace(oldId, receipt, vault) {
        const isCurrent = stored.current?.id === oldId;
        if (isCurrent) stored.current = { ...receipt, vaultId: vault };
        else stored.pending.push(receipt.id);
        return isCurrent;
      },
      // The id has to be queued before `current` is cleared, or nothing would be left to withdraw
      // at the service.
      async retire() {
        if (stored.current) stored.pending.push(stored.current.id);
        stored.current = undefined;
      },
      // A copy, because `replace` and `retire` push into the same array while a caller may still
      // be going through it.
      pending: async () => [...stored.pending],
      forget: async (ids) => void (stored.pending = stored.pending.filter((id) => !ids.includes(id))),
    },
    noticeVersion: NOTICE,
    vaultId: () => vaultId,
    onConsentLost: (reason) => lost.push(reason),
  });
});
afterEach(() => {
  // `close` alone would wait for connections that are still in use.
  server.closeAllConnections();
  server.close();
});

async function respond(request: IncomingMessage, response: ServerResponse): Promise<void> {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  const body = Buffer.concat(parts).toString();
  const call = `${request.method} ${request.url?.replace('/v1/cloud-ai/', '')}`;
  sent.push({ call, headers: request.headers, body });
  // A prepared function runs while the client is still waiting for its response. That is how tests
  // withdraw, cancel or abort in the middle of a call.
  const prepared = next.get(call)?.shift();
  const answer = (typeof prepared === 'function' ? await prepared() : prepared) ?? usualAnswer(call, body);
  response.writeHead(answer.status ?? 200, answer.headers);
  response.end(typeof answer.body === 'string' ? answer.body : JSON.stringify(answer.body ?? {}));
}

function usualAnswer(call: string, body: string): Answer {
  if (call === 'GET capabilities') return { body: { noticeVersion: NOTICE } };
  if (call === 'POST consents') {
    // The request is already in `sent`, which only grows during a test, so a later agreement gets
    // another id.
    const receipt: ConsentReceipt = { id: `c${sent.length}`, noticeVersion: NOTICE, createdAt: 1 };
    known.add(receipt.id);
    return { body: { receipt } };
  }
  if (call.startsWith('DELETE consents/'))
    return known.delete(call.slice('DELETE consents/'.length)) ? {} : refusal(404, 'NOT_FOUND');
  // The upload is accepted when the text of its body contains the id of a known receipt.
  if (call === 'POST extractions')
    return [...known].some((id) => body.includes(id))
      ? { body: { result: RESULT } }
      : refusal(403, 'CONSENT_REQUIRED');
  return {};
}

const answerNext = (call: string, ...answers: (Answer | (() => Promise<Answer>))[]) =>
  next.set(call, answers);
const turnOn = () => cloud.consent(NOTICE, 'en');
const callsOf = (call: string) => sent.filter((one) => one.call === call);
const page = (mimeType: 'image/png' | 'image/jpeg') => ({
  part: new Blob(['page'], { type: mimeType }),
  mimeType,
});
const INPUT: DocumentReadInput = {
  documentId: 'secret-document',
  pages: [page('image/png'), page('image/png'), page('image/jpeg')],
  requestId: 'r1',
  idempotencyKey: 'k1',
};
/**
 * Turns either outcome into a string, so a call that succeeds unexpectedly fails the comparison
 * with "done".
 */
const codeOf = (call: Promise<unknown>) =>
  call.then(
    () => 'done',
    (error: { code: string }) => error.code,
  );

test('three pages are read, through a refusal, a wait and a consent withdrawn in between', async () => {
  expect(await codeOf(cloud.read(INPUT))).toBe('CONSENT_REQUIRED');
  expect([sent, lost]).toEqual([[], ['missing']]);

  await turnOn();
  // The 401 costs one reset and a second upload with token-1. The 429 is not tried again: its 900
  // seconds come back as 900,000 milliseconds.
  answerNext(
    'POST extractions',
    refusal(401, 'UNAUTHORIZED'),
    refusal(429, 'RATE_LIMITED', { 'retry-after': '900' }),
  );
  const busy = await cloud.read(INPUT).catch((error: unknown) => error);
  expect(refusalWait(busy as never)).toEqual({ waitMs: 900_000, long: true });
  expect(callsOf('POST extractions').map(({ headers }) => headers.authorization)).toEqual([
    'Bearer token-0',
    'Bearer token-1',
  ]);

  await cloud.withdrawConsent();
  expect([stored, known.size]).toEqual([{ current: undefined, pending: [] }, 0]);
  expect(await codeOf(cloud.read(INPUT))).toBe('CONSENT_REQUIRED');
  // Still the two uploads from before: without a receipt the read fails before it sends any page.
  expect(callsOf('POST extractions')).toHaveLength(2);

  await turnOn();
  expect(await cloud.read(INPUT)).toEqual(RESULT);
  const upload = callsOf('POST extractions').at(-1);
  const body = upload?.body ?? '';
  expect(upload?.headers['x-korvano-pages']).toBe('3');
  expect(body.match(/filename="[^"]*"/g)).toEqual(
    ['page.png', 'page.png', 'page.jpg'].map((name) => `filename="${name}"`),
  );
  // The space in the pattern keeps `filename` out, and the slice skips the three image parts.
  // Locale, region and requested fields are not given, so the form leaves them out.
  expect(body.match(/(?<= name=")\w+/g)?.slice(3)).toEqual([
    'requestId',
    'idempotencyKey',
    'consentReceiptId',
    'profile',
    'page',
    'schemaVersion',
  ]);
  expect(body).not.toContain('secret-document');
});

test('an agreement that the service has lost is renewed once, and not over a person’s head', async () => {
  const { id } = await turnOn();
  // The service now refuses the stored receipt with 403, and the read succeeds only with a new
  // one.
  known.clear();
  expect(await cloud.read(INPUT)).toEqual(RESULT);
  expect(stored.current?.id).not.toBe(id);

  known.clear();
  // The withdrawal comes while the renewal is under way, and the service issues a receipt after
  // it. That receipt must be withdrawn too, hence the count of 0.
  answerNext('POST consents', async () => {
    await cloud.withdrawConsent();
    return usualAnswer('POST consents', '');
  });
  expect(await codeOf(cloud.read(INPUT))).toBe('ABORTED');
  expect([stored, known.size]).toEqual([{ current: undefined, pending: [] }, 0]);

  await turnOn();
  known.clear();
  // When the renewal itself is refused, the stored receipt goes and the host is told why. The two
  // earlier rounds have reported nothing.
  answerNext('POST consents', refusal(400, 'INVALID_REQUEST'));
  expect(await codeOf(cloud.read(INPUT))).toBe('CONSENT_REQUIRED');
  expect([stored.current, lost]).toEqual([undefined, ['not_renewed']]);
});

test('no page goes out under a notice or in a vault for which nobody agreed', async () => {
  expect(await codeOf(cloud.consent('2027', 'en'))).toBe('NOTICE_CHANGED');
  await turnOn();
  // The receipt was saved for vault "a", so in "b" it counts as missing.
  vaultId = 'b';
  expect(await codeOf(cloud.read(INPUT))).toBe('CONSENT_REQUIRED');
  vaultId = 'a';
  await turnOn();
  // Prepared only after the agreement, so that the notice changes between agreeing and reading.
  answerNext('GET capabilities', { body: { noticeVersion: '2027' } });
  expect(await codeOf(cloud.read(INPUT))).toBe('CONSENT_REQUIRED');
  expect(lost).toEqual(['missing', 'notice_changed']);
  expect(callsOf('POST extractions')).toEqual([]);
});

test('whoever turns cloud reading off while it is being turned on has it off', async () => {
  // Nothing is stored yet when the withdrawal runs; the receipt that arrives afterwards must still
  // be deleted at the service.
  answerNext('POST consents', async () => {
    await cloud.withdrawConsent();
    return usualAnswer('POST consents', '');
  });
  expect(await codeOf(turnOn())).toBe('ABORTED');
  expect([stored, known.size]).toEqual([{ current: undefined, pending: [] }, 0]);
});

test('a receipt that the service does not know holds up no other; a service out of reach does', async () => {
  // "unknown" gets a 404 and counts as withdrawn, and "x" is deleted. The 503 for "y" ends the
  // round, so "z" waits although the service would have accepted it.
  stored.pending = ['unknown', 'x', 'y', 'z'];
  known = new Set(['x', 'y', 'z']);
  answerNext('DELETE consents/y', refusal(503, 'INTERNAL_ERROR'));
  await cloud.flushWithdrawals();
  expect(stored.pending).toEqual(['y', 'z']);

  // A failed deletion must leave the queue alone, or those withdrawals would be forgotten.
  answerNext('DELETE account-data', refusal(503, 'INTERNAL_ERROR'));
  expect(await codeOf(cloud.deleteCloudData())).toBe('INTERNAL_ERROR');
  expect(stored.pending).toEqual(['y', 'z']);
  await cloud.deleteCloudData();
  expect(stored.pending).toEqual([]);
});

test('a call fails with the reason that counts', async () => {
  await turnOn();
  expect(await codeOf(cloud.read({ ...INPUT, pages: [] }))).toBe('INVALID_REQUEST');
  // A plain object is no Blob, so appending it with a file name throws while the form is filled,
  // before an upload starts.
  expect(await codeOf(cloud.read({ ...INPUT, pages: [{ part: {}, mimeType: 'image/png' }] }))).toBe(
    'UPLOAD_PREPARATION_FAILED',
  );
  // A page count of 0 breaks the rule of at least 1. The second body cannot be parsed as JSON,
  // which counts as a failed connection.
  answerNext('POST extractions', { body: { result: { ...RESULT, pageCount: 0 } } }, { body: '<html>' });
  expect(await codeOf(cloud.read(INPUT))).toBe('OUTPUT_INVALID');
  expect(await codeOf(cloud.read(INPUT))).toBe('NETWORK_UNAVAILABLE');
  // This call carries no token, so a new session could not help. A second try would get the usual
  // answer and end as "done".
  answerNext('GET capabilities', refusal(401, 'UNAUTHORIZED'));
  expect(await codeOf(cloud.capabilities())).toBe('UNAUTHORIZED');

  const controller = new AbortController();
  // Only the document being read sends a cancellation, with the key of its upload. The abort then
  // counts for more than whatever the broken exchange reports.
  answerNext('POST extractions', async () => {
    await cloud.cancelDocument('another');
    await cloud.cancelDocument('secret-document');
    controller.abort();
    return {};
  });
  expect(await codeOf(cloud.read(INPUT, { signal: controller.signal }))).toBe('ABORTED');
  expect(callsOf('POST extractions/r1/cancel').map(({ body }) => body)).toEqual(['{"idempotencyKey":"k1"}']);
  const before = sent.length;
  // With a signal that is already aborted, the call fails before anything is sent.
  expect(await codeOf(cloud.capabilities({ signal: controller.signal }))).toBe('ABORTED');
  expect(sent).toHaveLength(before);
});

test('the time of a call does not include that of its token', async () => {
  let isAnswering = true;
  // The token takes 100 ms, twice the limit of 50 ms. If the clock started with the token, the
  // first call would reach `fetch` with an aborted signal and fail.
  const client = createClient({
    baseUrl: 'https://cloud.test',
    timeoutMs: 50,
    tokens: { getAccessToken: () => new Promise((resolve) => setTimeout(resolve, 100, 'token')) },
    // Once `isAnswering` is false, the promise settles only through the abort, so the second call
    // can end only by its timeout.
    fetch: (_url, { signal }: { signal: AbortSignal }) =>
      isAnswering && !signal.aborted
        ? Promise.resolve(Response.json({}))
        : new Promise((_, reject) => signal.addEventListener('abort', reject)),
  });
  expect(await codeOf(client.deleteAccountData())).toBe('done');
  isAnswering = false;
  expect(await codeOf(client.deleteAccountData())).toBe('DEADLINE_EXCEEDED');
});
