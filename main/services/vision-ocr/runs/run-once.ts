/*
 * Collects the output of a program started for one question and turns its end into a promise: exit
 * code 0 gives the text, while another code, a failed start, the time limit or the signal gives an
 * error.
 */
import { createReaderError, readingStoppedError } from '../../document-parsing/reader-errors.ts';
import { cleanText } from '../texts/clean-answer.ts';
import type { ModelProgram } from './command-line.ts';

const LONGEST_REASON = 300;

/**
 * What a program prints that answers one question and ends. It is ended when it takes too long or the signal fires. What
 * it printed is a document's text, and reaches no error.
 */
export function readAnswerOf(
  program: ModelProgram,
  { timeoutMs, signal }: { readonly timeoutMs: number; readonly signal: AbortSignal },
): Promise<string> {
  program.stdin.end();
  // Joined before decoding, since a part may end in the middle of a character.
  const printed: Buffer[] = [];
  let log = '';
  program.stdout.on('data', (part: Buffer) => printed.push(part));
  program.stderr.setEncoding('utf8').on('data', (part: string) => (log = (log + part).slice(-4000)));
  return new Promise((resolve, reject) => {
    const endWith = (error: Error) => {
      program.kill('SIGKILL');
      settle(() => reject(error));
    };
    const onAbort = () => endWith(readingStoppedError());
    const timer = setTimeout(
      () =>
        endWith(
          createReaderError('qwen_vision_ocr_timeout', `Qwen vision OCR timed out after ${timeoutMs}ms.`),
        ),
      timeoutMs,
    );
    // Killing the program brings a close event later, whose second settling of the promise changes
    // nothing.
    const settle = (how: () => void) => {
      clearTimeout(timer);
      signal.removeEventListener('abort', onAbort);
      how();
    };
    program.once('error', (error) =>
      settle(() => reject(createReaderError('qwen_vision_ocr_spawn_failed', error.message))),
    );
    // Waits for close, not exit, because the output streams have ended by then.
    program.once('close', (code) =>
      settle(() => (code === 0 ? resolve(Buffer.concat(printed).toString()) : reject(failed(code, log)))),
    );
    // A signal that has already fired sends no further event to a new listener.
    if (signal.aborted) onAbort();
    else signal.addEventListener('abort', onAbort);
  });
}

function failed(code: number | null, log: string): Error {
  // The last line of the log; an empty one gives way to the exit code.
  const reason = cleanText(log).split('\n').at(-1)?.slice(0, LONGEST_REASON);
  return createReaderError(
    'qwen_vision_ocr_failed',
    reason || `Qwen vision OCR exited with code ${code ?? 'unknown'}.`,
    { code },
  );
}
