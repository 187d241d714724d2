import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { readAnswer } from '../read-answer.ts';

/** What the alert service answered. The body is empty when it was no JSON, or too long. */
export interface ServiceAnswer {
  readonly status: number;
  readonly body: JsonRecord;
  /** 0 when the service names none. */
  readonly retryAfterSeconds: number;
}

export type PostToService = (path: string, body: object) => Promise<ServiceAnswer>;

const REQUEST_TIMEOUT_MS = 20_000;
const LONGEST_ANSWER = 64 * 1024;

const readJson = async (response: Response): Promise<unknown> =>
  JSON.parse(await readAnswer(response, LONGEST_ANSWER));

/** Rejects only when no answer came in time. An answer never leads to another address. */
export function createAlertServiceClient(apiBaseUrl: string): PostToService {
  return async (path, body) => {
    const response = await fetch(`${apiBaseUrl}${path}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
      redirect: 'error',
      signal: AbortSignal.timeout(REQUEST_TIMEOUT_MS),
    });
    return {
      status: response.status,
      body: membersOf(await readJson(response).catch(() => null)),
      retryAfterSeconds: Number(response.headers.get('retry-after')) || 0,
    };
  };
}
