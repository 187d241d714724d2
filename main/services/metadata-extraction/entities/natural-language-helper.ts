/*
 * Finds the macOS program that recognizes entities and runs it as a child process, one process for
 * each text. The text goes in as JSON, and one JSON object is expected back on the output. A
 * timer, the exit code and the answer itself can each turn the run into a rejection with a short
 * reason. Callers look up the command first and have to deal with null when there is none.
 */
import { spawn } from 'node:child_process';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { cleanText } from '@korvano/shared/text/text-forms.ts';
import { endWithApplication } from '../../../workers/end-with-application.ts';
import { isExecutableFile, isFile, packagedHelpers } from '../../native-ocr/helper-files.ts';
import { resolveNativeOcrOptions } from '../../native-ocr/native-ocr-options.ts';

export interface HelperCommand {
  readonly kind: 'binary' | 'source';
  readonly command: string;
  readonly args: readonly string[];
}

const HELPER = 'darwin/korvano-natural-language-entities';
const INTERPRETER = '/usr/bin/swift';

/** The program as it was built, else its source for a Mac that can run it. */
export function findNaturalLanguageHelper(): HelperCommand | null {
  const settings = { ...resolveNativeOcrOptions({}), helperPath: '' };
  const program = packagedHelpers(settings, HELPER).find(isExecutableFile);
  if (program) return { kind: 'binary', command: program, args: [] };
  const source = packagedHelpers(settings, `${HELPER}.swift`).find(isFile);
  // The source is of use only where the Swift interpreter is installed. Without either one the
  // caller gets null.
  return source && isExecutableFile(INTERPRETER)
    ? { kind: 'source', command: INTERPRETER, args: [source] }
    : null;
}

/** What the program says of the text. The text goes in through its input, so that no other process can see it. */
export function runHelper(
  { command, args }: HelperCommand,
  text: string,
  timeoutMs: number,
): Promise<JsonRecord> {
  return new Promise((resolve, reject) => {
    const env = { ...process.env, LANG: process.env['LANG'] ?? 'en_US.UTF-8' };
    const helper = spawn(command, args, { env, stdio: 'pipe' });
    const letLive = endWithApplication(helper.pid);
    const output = { stdout: '', stderr: '' };
    let isLate = false;
    // The timer only marks the run as late and kills it. The promise is settled once the process
    // has closed.
    const timer = setTimeout(() => {
      isLate = true;
      helper.kill('SIGKILL');
    }, timeoutMs);
    // Has to run however the process ends, or the timer and the tie to the application would
    // outlive it.
    const end = () => {
      clearTimeout(timer);
      letLive();
    };
    // Decoding in the stream keeps a character whole when its bytes arrive in two parts.
    helper.stdout.setEncoding('utf8').on('data', (part: string) => (output.stdout += part));
    helper.stderr.setEncoding('utf8').on('data', (part: string) => (output.stderr += part));
    // Comes when the program cannot be started, for example. Should close follow, its rejection
    // changes nothing, since a promise settles once.
    helper.on('error', (error) => {
      end();
      reject(error);
    });
    // Waits for close rather than exit, because output may still be arriving when the process has
    // exited.
    helper.on('close', (code) => {
      end();
      try {
        // Has to be asked before the exit code: a killed process has the code null, which would
        // otherwise be told as a failed exit.
        if (isLate) throw new Error('apple_natural_language_timeout');
        if (code !== 0) throw new Error(cleanText(output.stderr) || `apple_natural_language_exit_${code}`);
        resolve(readAnswer(output.stdout));
      } catch (error) {
        reject(error as Error);
      }
    });
    // It may end before it has read everything; how it ended says why.
    helper.stdin.on('error', () => {});
    helper.stdin.end(JSON.stringify({ text }));
  });
}

function readAnswer(text: string): JsonRecord {
  const answer = membersOf(parseAnswer(text));
  // Only an explicit false counts as failure; an answer without this member is passed on as it is.
  if (answer['ok'] === false) throw new Error(cleanText(answer['error']) || 'apple_natural_language_failed');
  return answer;
}

function parseAnswer(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    throw new Error(`apple_natural_language_invalid_json: ${(error as Error).message}`, { cause: error });
  }
}
