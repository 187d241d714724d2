import { type JsonRecord, membersOf } from '../../json/records.ts';
import { assertResult, type ExtractionResult } from './answer.ts';
import { CLOUD_AI_SCHEMA_VERSION, MAX_PAGES_PER_REQUEST, type ProcessingProfile } from './contract.ts';
import { CloudReadingError, errorFromResponse, hasCode } from './errors.ts';
import {
  baseAddressOf,
  type CancelSignal,
  type HttpFunction,
  type HttpRequest,
  host,
  sendHttp,
  type UploadForm,
} from './host.ts';

export type Scope = 'cloud-ai:consent' | 'cloud-ai:extract' | 'cloud-ai:delete';

/** Where access tokens come from. */
export interface Tokens {
  getAccessToken(scopes: readonly Scope[]): Promise<string>;
  /** Drops the token that is kept, so that the next one belongs to a new session. */
  reset?(): unknown;
}

export interface ClientOptions {
  readonly baseUrl: string;
  readonly tokens: Tokens;
  /** Without one, the platform's. */
  readonly fetch?: HttpFunction;
  /** The longest that one exchange may take. The service allows itself 110 seconds, and should be heard out. */
  readonly timeoutMs?: number;
  /** Makes an empty form of a kind that `fetch` can send; without one, the platform's. */
  readonly createForm?: () => UploadForm;
}

export interface CallOptions {
  /** Ends the call: the host goes to the background, or locks. */
  readonly signal?: CancelSignal;
}

export interface Page {
  /** The image as the host's form takes a file. */
  readonly part: unknown;
  readonly mimeType: 'image/png' | 'image/jpeg';
}

export interface ReadInput {
  /** One to three consecutive pages of one document. */
  readonly pages: readonly Page[];
  /** The number of the first of them. */
  readonly firstPage?: number;
  readonly requestId: string;
  /** Stays the same when the same request is sent again. */
  readonly idempotencyKey: string;
  readonly consentReceiptId: string;
  readonly profile?: ProcessingProfile;
  readonly locale?: string;
  /** Where the person's documents come from. */
  readonly region?: string;
  readonly requestedFields?: readonly string[];
}

/** The service's record of a person's agreement. */
export interface ConsentReceipt {
  readonly id: string;
  readonly noticeVersion: string;
  /** In milliseconds, by the service's clock. */
  readonly createdAt: number;
}

/** The cloud reading service. Every operation fails with a `CloudReadingError` only. */
export interface CloudClient {
  /** Whether the service runs, and to which notice it asks people to agree. */
  capabilities(options?: CallOptions): Promise<JsonRecord>;
  acceptConsent(noticeVersion: string, locale: string, options?: CallOptions): Promise<ConsentReceipt>;
  withdrawConsent(receiptId: string, options?: CallOptions): Promise<void>;
  read(input: ReadInput, options?: CallOptions): Promise<ExtractionResult>;
  cancel(requestId: string, idempotencyKey: string, options?: CallOptions): Promise<void>;
  deleteAccountData(options?: CallOptions): Promise<void>;
  /** The next call opens a new session. */
  forgetSession(): void;
}

/** A form or a `fetch` that cannot send a page throws an error with this code, or one of its own while the form is filled. */
const UNSENDABLE_PART = 'UNSENDABLE_PART';

const DEFAULT_TIMEOUT_MS = 120_000;

const MESSAGES = {
  INVALID_REQUEST: `A request carries 1 to ${MAX_PAGES_PER_REQUEST} pages of one document.`,
  ABORTED: 'Cloud reading was interrupted.',
  NETWORK_UNAVAILABLE: 'Cloud processing could not be reached.',
  DEADLINE_EXCEEDED: 'Cloud processing took too long.',
  UPLOAD_PREPARATION_FAILED: 'This document could not be prepared for upload.',
  OUTPUT_INVALID: 'Cloud processing returned an invalid result.',
};

interface Call extends Omit<HttpRequest, 'headers' | 'signal'> {
  readonly path: string;
  /** Without one the call needs no token. */
  readonly scope?: Scope;
  readonly headers?: HttpRequest['headers'];
}

export function createClient(options: ClientOptions): CloudClient {
  const { tokens, timeoutMs = DEFAULT_TIMEOUT_MS, createForm = () => new host.FormData() } = options;
  const baseUrl = baseAddressOf(options.baseUrl);
  if (!baseUrl) throw new Error('cloud-reading-kit: createClient needs the service baseUrl.');
  if (typeof tokens?.getAccessToken !== 'function')
    throw new Error('cloud-reading-kit: createClient needs tokens: { getAccessToken(scopes), reset() }.');

  /** A refused token may be the fault of a clock, a key or a session that is gone: one new session settles that. */
  async function request(call: Call, { signal }: CallOptions = {}): Promise<JsonRecord> {
    const { scope } = call;
    if (!scope) return exchange(call, undefined, signal);
    const token = await getToken(scope, signal);
    try {
      return await exchange(call, token, signal);
    } catch (error) {
      if (!hasCode(error, 'UNAUTHORIZED')) throw error;
    }
    return exchange(call, await getToken(scope, signal, true), signal);
  }

  async function getToken(scope: Scope, signal?: CancelSignal, isNewSession = false): Promise<string> {
    if (signal?.aborted) throw failure('ABORTED');
    try {
      if (isNewSession) await tokens.reset?.();
      return await tokens.getAccessToken([scope]);
    } catch (error) {
      if (signal?.aborted) throw failure('ABORTED');
      throw error instanceof CloudReadingError ? error : failure('NETWORK_UNAVAILABLE');
    }
  }

  /** Its time runs from here on: how long the token took is not the page's fault. */
  async function exchange(call: Call, token?: string, signal?: CancelSignal): Promise<JsonRecord> {
    if (signal?.aborted) throw failure('ABORTED');
    const { path, method, body, headers } = call;
    const controller = new host.AbortController();
    const stop = () => controller.abort();
    let isTooLate = false;
    const timer = host.setTimeout(() => {
      isTooLate = true;
      stop();
    }, timeoutMs);
    signal?.addEventListener('abort', stop);
    try {
      const response = await sendHttp(options.fetch, baseUrl + path, {
        method,
        headers: {
          ...headers,
          accept: 'application/json',
          ...(token && { authorization: `Bearer ${token}` }),
        },
        body,
        signal: controller.signal,
      });
      const answer = await response.json();
      if (!response.ok) throw errorFromResponse(response, answer, 'Cloud processing failed.');
      return membersOf(answer);
    } catch (error) {
      if (signal?.aborted) throw failure('ABORTED');
      if (error instanceof CloudReadingError) throw error;
      if (isTooLate) throw failure('DEADLINE_EXCEEDED');
      throw failure(
        membersOf(error).code === UNSENDABLE_PART ? 'UPLOAD_PREPARATION_FAILED' : 'NETWORK_UNAVAILABLE',
      );
    } finally {
      host.clearTimeout(timer);
      signal?.removeEventListener('abort', stop);
    }
  }

  return {
    capabilities: (callOptions) => request({ method: 'GET', path: '/v1/cloud-ai/capabilities' }, callOptions),

    async acceptConsent(noticeVersion, locale, callOptions) {
      const consent = { noticeVersion, locale, accepted: true };
      const { receipt } = await request(
        { path: '/v1/cloud-ai/consents', scope: 'cloud-ai:consent', ...jsonPost(consent) },
        callOptions,
      );
      if (!isReceipt(receipt)) throw failure('OUTPUT_INVALID');
      return receipt;
    },

    async withdrawConsent(receiptId, callOptions) {
      const path = `/v1/cloud-ai/consents/${encodeURIComponent(receiptId)}`;
      await request({ method: 'DELETE', path, scope: 'cloud-ai:consent' }, callOptions);
    },

    async read(input, callOptions) {
      const { pages } = input;
      if (!Array.isArray(pages) || pages.length < 1 || pages.length > MAX_PAGES_PER_REQUEST)
        throw failure('INVALID_REQUEST');
      const { result } = await request(
        {
          method: 'POST',
          path: '/v1/cloud-ai/extractions',
          scope: 'cloud-ai:extract',
          // Ahead of the upload, so that a refusal costs none.
          headers: { 'x-korvano-pages': String(pages.length) },
          body: fillForm(createForm, input),
        },
        callOptions,
      );
      try {
        return assertResult(result);
      } catch {
        throw failure('OUTPUT_INVALID');
      }
    },

    async cancel(requestId, idempotencyKey, callOptions) {
      const path = `/v1/cloud-ai/extractions/${encodeURIComponent(requestId)}/cancel`;
      await request({ path, scope: 'cloud-ai:extract', ...jsonPost({ idempotencyKey }) }, callOptions);
    },

    async deleteAccountData(callOptions) {
      const path = '/v1/cloud-ai/account-data';
      await request({ method: 'DELETE', path, scope: 'cloud-ai:delete' }, callOptions);
    },

    forgetSession: () => void tokens.reset?.(),
  };
}

/** The name of the document's own file never leaves the device. */
function fillForm(createForm: () => UploadForm, input: ReadInput): UploadForm {
  const { pages, firstPage = 1, profile = 'balanced', locale, region, requestedFields } = input;
  const texts = {
    requestId: input.requestId,
    idempotencyKey: input.idempotencyKey,
    consentReceiptId: input.consentReceiptId,
    profile,
    page: String(firstPage),
    schemaVersion: CLOUD_AI_SCHEMA_VERSION,
    locale,
    region,
    requestedFields: requestedFields?.join(','),
  };
  try {
    const form = createForm();
    for (const { part, mimeType } of pages)
      form.append('image', part as never, mimeType === 'image/png' ? 'page.png' : 'page.jpg');
    for (const [name, text] of Object.entries(texts)) if (text) form.append(name, text as never);
    return form;
  } catch {
    throw failure('UPLOAD_PREPARATION_FAILED');
  }
}

function jsonPost(body: object): Pick<Call, 'method' | 'headers' | 'body'> {
  return { method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify(body) };
}

function isReceipt(value: unknown): value is ConsentReceipt {
  const { id, noticeVersion } = membersOf(value);
  return typeof id === 'string' && id !== '' && typeof noticeVersion === 'string';
}

function failure(code: keyof typeof MESSAGES): CloudReadingError {
  return new CloudReadingError(code, MESSAGES[code], code !== 'INVALID_REQUEST');
}
