import { spawn } from 'node:child_process';
import { isRecord, type JsonRecord } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { endWithApplication } from '../../workers/end-with-application.ts';
import { createPasswordScopedEnv } from '../document-parsing/document-password.ts';
import {
  createReaderError,
  normalizePdfPasswordError,
  type ReaderError,
  readingStoppedError,
} from '../document-parsing/reader-errors.ts';
import type { OwnedProcessRegistry } from '../system-state/owned-process-registry.ts';
import type { HelperCommand } from './ocr-platform.ts';

interface HelperRun {
  readonly documentPassword: string;
  readonly timeoutMs: number;
  readonly signal?: AbortSignal | undefined;
  /** Told of the helper for as long as it runs. */
  readonly processes?: Pick<OwnedProcessRegistry, 'register'> | undefined;
}

/**
 * Runs an OCR helper and gives the JSON object that it prints. Fails with a code when it cannot be started, takes too
 * long, prints something else or reports a failure. A stopped helper takes the programs that it started with it.
 */
export async function runHelper(
  { command, args, env }: HelperCommand,
  { documentPassword, timeoutMs, signal, processes }: HelperRun,
): Promise<JsonRecord> {
  if (signal?.aborted) throw readingStoppedError();
  const hasGroup = process.platform !== 'win32';
  const helper = spawn(command, args, {
    env: { ...createPasswordScopedEnv(documentPassword), ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
    detached: hasGroup,
    windowsHide: true,
  });
  const stop = () => {
    if (!hasGroup || helper.pid === undefined) return helper.kill('SIGKILL');
    try {
      return process.kill(-helper.pid, 'SIGKILL');
    } catch {
      return false; // The whole group has just ended.
    }
  };
  // The one for Linux sees to it itself, as it has programs of its own to end.
  const callOffWatcher = process.platform === 'linux' ? () => {} : endWithApplication(helper.pid);
  const unregister = processes?.register({ pid: helper.pid, kind: 'recogniser' });
  const stdout: Buffer[] = [];
  const stderr: Buffer[] = [];
  helper.stdout.on('data', (part: Buffer) => stdout.push(part));
  helper.stderr.on('data', (part: Buffer) => stderr.push(part));

  const status = await new Promise<number | null>((resolve, reject) => {
    const endWith = (error: ReaderError) => {
      stop();
      reject(error);
    };
    const onAbort = () => endWith(readingStoppedError());
    const timer = setTimeout(() => {
      // On a busy computer a program may have answered and still not be gone.
      if (wholeAnswer(Buffer.concat(stdout).toString())) {
        stop();
        resolve(null);
      } else endWith(createReaderError('native_ocr_timeout', `Native OCR timed out after ${timeoutMs}ms.`));
    }, timeoutMs);
    signal?.addEventListener('abort', onAbort);
    const stopWaiting = () => {
      callOffWatcher();
      unregister?.();
      clearTimeout(timer);
      signal?.removeEventListener('abort', onAbort);
    };
    helper.on('error', (error) => {
      stopWaiting();
      reject(createReaderError('native_ocr_spawn_failed', error.message));
    });
    helper.on('close', (code) => {
      stopWaiting();
      resolve(code);
    });
  });
  return readAnswer(Buffer.concat(stdout).toString(), Buffer.concat(stderr).toString(), status);
}

/** An answer that says how it went. */
function wholeAnswer(stdout: string): JsonRecord | undefined {
  try {
    const answer = parseAnswer(stdout);
    return typeof answer['ok'] === 'boolean' ? answer : undefined;
  } catch {
    return undefined;
  }
}

/** How the libraries say that a picture needs more memory than they may take. */
const TOO_DEMANDING = /exceeds pixel limit|allocation failed|out of memory/i;

/** @param status None when a signal ended the helper: without a whole answer, it needed more than it may take. */
function readAnswer(stdout: string, stderr: string, status: number | null): JsonRecord {
  const wasEnded = status === null;
  const answer = wasEnded ? wholeAnswer(stdout) : parseAnswer(stdout);
  if (answer && answer['ok'] !== false && (wasEnded || status === 0)) return answer;
  const message =
    textOf(answer?.['error']) || stderr.trim() || `Native OCR exited with code ${status ?? 'unknown'}.`;
  const code = !answer || TOO_DEMANDING.test(message) ? 'document_too_demanding' : 'native_ocr_failed';
  const failure: ReaderError = createReaderError(code, message, {
    source: 'native_ocr',
    stderr,
    code: status,
  });
  throw normalizePdfPasswordError(failure) ?? failure;
}

/** Nothing of the output may reach an error: it is the document's text. */
function parseAnswer(stdout: string): JsonRecord {
  try {
    const answer: unknown = JSON.parse(stdout.trim() || '{}');
    if (answer !== null) return isRecord(answer) ? answer : {};
  } catch {
    // Reported below.
  }
  throw createReaderError('native_ocr_invalid_output', 'Native OCR returned invalid output.');
}
