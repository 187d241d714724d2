import {
  appendFileSync,
  chmodSync,
  closeSync,
  mkdirSync,
  openSync,
  renameSync,
  rmSync,
  statSync,
} from 'node:fs';
import { join } from 'node:path';
import type { Application } from '@korvano/platform/application.ts';
import { redactLogLine } from './redact-log-line.ts';

export const MAX_LOG_BYTES = 5 * 1024 * 1024;

type Level = 'ERROR' | 'WARN' | 'INFO';

/**
 * The lasting log that a person can send to support. One instance serves the whole process, so that a wipe stays a
 * wipe. Entries are redacted before they are written and on the disk when the call returns; writing never throws.
 */
export class DiagnosticLogService {
  readonly #application: Pick<Application, 'getUserDataFolder'>;
  #openFile: string | undefined;
  #isStopped = false;

  constructor({ application }: { application: Pick<Application, 'getUserDataFolder'> }) {
    this.#application = application;
  }

  error(message: unknown): void {
    this.#write('ERROR', message);
  }

  warn(message: unknown): void {
    this.#write('WARN', message);
  }

  info(message: unknown): void {
    this.#write('INFO', message);
  }

  /** The folder of the log, made with an empty file when there is none. */
  getLogsDir(): string {
    this.#open();
    return this.#folder();
  }

  /** Deletes every log and stops writing for good. Throws, and goes on writing, when they cannot be deleted. */
  stopAndDelete(): void {
    rmSync(this.#folder(), { recursive: true, force: true });
    this.#isStopped = true;
  }

  // Resolved late: the data folder may be moved after the log is made.
  #folder(): string {
    return join(this.#application.getUserDataFolder(), 'logs');
  }

  #open(): string {
    if (this.#openFile) return this.#openFile;
    const folder = this.#folder();
    const file = join(folder, 'main.log');
    mkdirSync(folder, { recursive: true, mode: 0o700 });
    closeSync(openSync(file, 'a', 0o600));
    tighten(file, 0o600);
    tighten(folder, 0o700);
    this.#openFile = file;
    return file;
  }

  #write(level: Level, message: unknown): void {
    if (this.#isStopped) return;
    const entry = `[${level}] ${redactLogLine(message)}`;
    try {
      const file = this.#open();
      rotate(file);
      appendFileSync(file, `${new Date().toISOString()} ${entry}\n`, { mode: 0o600 });
    } catch (error) {
      process.stderr.write(
        `[diagnostic-log] could not write to the log file: ${(error as Error).message}\n${entry}\n`,
      );
    }
  }
}

function rotate(file: string): void {
  const size = statSync(file, { throwIfNoEntry: false })?.size ?? 0;
  if (size > MAX_LOG_BYTES) renameSync(file, `${file}.1`);
}

function tighten(path: string, mode: number): void {
  try {
    chmodSync(path, mode);
  } catch {
    // A looser mode does not keep the log from being written.
  }
}
