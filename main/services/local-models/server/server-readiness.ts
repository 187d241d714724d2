import { resolve } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { readAnswer } from '../../read-answer.ts';
import { ModelError } from '../model-error.ts';
import type { LaunchedServer } from './launched-server.ts';

const POLL_MS = 250;
const LONGEST_ANSWER = 2 ** 20;

interface Expectation {
  /** Begins the messages. */
  readonly label: string;
  readonly modelPath: string;
  readonly apiKey: string;
  readonly timeoutMs: number;
}

/** Whatever answers on the port may not be the process that was launched: it gets no prompt before that is certain. */
export const OWNERSHIP_FAILED = 'llama_server_ownership_failed';

/**
 * Resolves once the launched process answers, knows the key and serves the model. Rejects with the code
 * `llama_server_ownership_failed` when somebody else answers, and when the time is up or the process has ended.
 */
export async function waitUntilReady(server: LaunchedServer, expected: Expectation): Promise<void> {
  const { label, timeoutMs } = expected;
  const deadline = Date.now() + timeoutMs;
  while (Date.now() < deadline) {
    if (!server.isAlive) throw new Error(await server.ended);
    const health = await ask(server, '/health', expected);
    if (health?.ok) {
      const { status } = await readJson(health, `${label}: health probe returned non-JSON content`);
      if (status !== 'ok') throw notOurs(`${label}: unexpected health response on ${server.baseUrl}`);
      return assertOwned(server, expected);
    }
    // The process may end meanwhile, and nobody has to wait for the next look then.
    await Promise.race([sleep(POLL_MS), server.ended]);
  }
  throw new Error(`did not become healthy within ${timeoutMs}ms`);
}

async function assertOwned(server: LaunchedServer, expected: Expectation): Promise<void> {
  const { label, modelPath } = expected;
  const answer = await ask(server, '/props', expected);
  if (!answer?.ok)
    throw notOurs(`${label}: authenticated ownership probe returned HTTP ${answer?.status ?? 'nothing'}`);
  const props = await readJson(answer, `${label}: ownership probe returned non-JSON content`);
  const servedPath = props['model_path'];
  if (
    typeof servedPath !== 'string' ||
    resolve(servedPath) !== resolve(modelPath) ||
    !Number.isFinite(props['total_slots'])
  )
    throw notOurs(`${label}: ownership probe did not describe the launched model`);
  // Somebody else may have answered on the port of a process that is gone.
  if (!server.isAlive) throw notOurs(`${label}: launched process is no longer active`);
}

async function ask(
  server: LaunchedServer,
  path: string,
  { apiKey, timeoutMs }: Expectation,
): Promise<Response | undefined> {
  try {
    return await fetch(`${server.baseUrl}${path}`, {
      headers: { Authorization: `Bearer ${apiKey}` },
      signal: AbortSignal.timeout(timeoutMs),
    });
  } catch {
    return undefined;
  }
}

async function readJson(answer: Response, otherwise: string): Promise<JsonRecord> {
  try {
    return membersOf(JSON.parse(await readAnswer(answer, LONGEST_ANSWER)));
  } catch {
    throw notOurs(otherwise);
  }
}

function notOurs(message: string): ModelError {
  return new ModelError(OWNERSHIP_FAILED, message);
}
