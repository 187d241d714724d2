import type { ChildProcess } from 'node:child_process';
import type { Readable } from 'node:stream';
import { opsError, type ToolFile } from '@korvano/shared/document-ops/tool-file.ts';
import { OUTPUT_PIPE, sharedMemoryOf, startLimitedProcess } from '../../workers/limited-process.ts';
import { ProcessPool } from '../../workers/process-pool.ts';
import type { SharedMemory } from '../../workers/shared-memory.ts';
import { removeInputFilesOf } from '../native-ocr/input-files.ts';
import type { NativeOcrSettings } from '../native-ocr/native-ocr-options.ts';
import {
  PREPARE,
  type TaskName,
  type ToolAnswer,
  type ToolJob,
  type ToolSuccess,
  type ToolTasks,
} from './worker/messages.ts';

const WORKER = 'document-tools-worker';
const MEGABYTE = 2 ** 20;
const MEMORY_BYTES = 2000 * MEGABYTE;
/** Larger inputs get a process of their own, with room for them and for what the libraries make of them. */
const LARGE_INPUT_BYTES = 100 * MEGABYTE;
const COPIES = 5;
const MOST_AT_ONCE = 4;
const MINUTE = 60_000;
/** Reading a long scan takes its time, and the person can stop it. What a screen waits for must not. */
const TIME_LIMITS: Readonly<Record<TaskName, number>> = {
  run: 120 * MINUTE,
  describe: MINUTE,
  preview: MINUTE,
  open: MINUTE,
  draw: MINUTE,
  close: MINUTE,
};

export interface ToolAnswerWithFiles<Name extends TaskName> {
  readonly value: ToolTasks[Name]['answer'];
  readonly files: readonly ToolFile[];
}

export const cancelledError = (): Error =>
  opsError('cancelled', 'This operation was discarded because its session ended or changed.');

/**
 * Runs tools and draws pages in processes with a limit of memory and of time, as the files may come from anybody. A signal
 * ends the work at once, and whatever of a document the process still had.
 */
export class ToolProcesses {
  readonly #pool = new ProcessPool(WORKER, MEMORY_BYTES);
  readonly #nativeOcr: NativeOcrSettings;
  /** Jobs that wait because enough others are under way. */
  readonly #waiting: (() => void)[] = [];
  #underWay = 0;

  constructor(nativeOcr: NativeOcrSettings) {
    this.#nativeOcr = nativeOcr;
  }

  /** To be called before the files of a run are read: a process gets ready meanwhile. */
  prepare(): void {
    this.#pool.prepare(PREPARE);
  }

  async run<Name extends TaskName>(
    task: Name,
    request: ToolTasks[Name]['request'],
    files: readonly ToolFile[],
    signal: AbortSignal,
  ): Promise<ToolAnswerWithFiles<Name>> {
    if (this.#underWay >= MOST_AT_ONCE) await new Promise<void>((resolve) => this.#waiting.push(resolve));
    this.#underWay++;
    try {
      const process = this.take(files, signal);
      try {
        return await process.run(task, request, files);
      } finally {
        process.release();
      }
    } finally {
      this.#underWay--;
      this.#waiting.shift()?.();
    }
  }

  /** A process for several jobs in turn, which ends with the signal or when it is released. */
  take(files: readonly ToolFile[], signal: AbortSignal): ToolProcess {
    if (signal.aborted) throw cancelledError();
    const size = files.reduce((sum, { bytes }) => sum + bytes.length, 0);
    const isOwn = size > LARGE_INPUT_BYTES;
    const child = isOwn ? startLimitedProcess(WORKER, MEMORY_BYTES + COPIES * size) : this.#pool.take();
    return new ToolProcess(child, signal, this.#nativeOcr, isOwn ? undefined : this.#pool);
  }

  /** Ends the processes that wait for work, with whatever their memory still holds. */
  endIdle(): void {
    this.#pool.endIdle();
  }
}

export class ToolProcess {
  readonly #child: ChildProcess;
  readonly #memory: SharedMemory | undefined;
  readonly #signal: AbortSignal;
  readonly #nativeOcr: NativeOcrSettings;
  readonly #pool: ProcessPool | undefined;
  #isLarge = false;

  constructor(
    child: ChildProcess,
    signal: AbortSignal,
    nativeOcr: NativeOcrSettings,
    pool: ProcessPool | undefined,
  ) {
    this.#child = child;
    this.#memory = sharedMemoryOf(child);
    this.#signal = signal;
    this.#nativeOcr = nativeOcr;
    this.#pool = pool;
    signal.addEventListener('abort', this.end);
  }

  async run<Name extends TaskName>(
    task: Name,
    request: ToolTasks[Name]['request'],
    files: readonly ToolFile[] = [],
  ): Promise<ToolAnswerWithFiles<Name>> {
    const bytes = files.map((file) => file.bytes);
    const isShared = this.#memory !== undefined && (await this.#orBreakdown(this.#memory.write(bytes)));
    const job = {
      task,
      request,
      files: files.map(({ name, password, bytes: { length } }) => ({
        name,
        length,
        ...(password && { password }),
      })),
      isShared,
      nativeOcr: this.#nativeOcr,
    };
    const answer = await this.#ask(job, isShared ? [] : bytes);
    if ('failure' in answer) {
      const { message, code } = answer.failure;
      throw code ? Object.assign(new Error(message), { code }) : new Error(message);
    }
    this.#isLarge = answer.isLarge;
    const outputs = await this.#orBreakdown(this.#receive(answer));
    return { value: answer.value as ToolTasks[Name]['answer'], files: outputs };
  }

  async #receive({ files, isShared }: ToolSuccess): Promise<ToolFile[]> {
    const parts = isShared ? await this.#memory?.take(files.map(({ length }) => length)) : undefined;
    const outputs: ToolFile[] = [];
    for (const [index, { name, length }] of files.entries())
      outputs.push({ name, bytes: parts?.[index] ?? (await receive(this.#child, length)) });
    return outputs;
  }

  /** Gives the process back; one that still holds a document ends. */
  release({ holdsDocument = false } = {}): void {
    this.#signal.removeEventListener('abort', this.end);
    if (this.#pool && !this.#isLarge && !holdsDocument) this.#pool.release(this.#child);
    else this.end();
  }

  readonly end = (): void => {
    this.#child.kill('SIGKILL');
    void removeInputFilesOf(this.#child.pid, this.#nativeOcr.tempDir);
  };

  #ask(job: ToolJob, streamed: readonly Uint8Array[]): Promise<ToolAnswer> {
    const answer = new Promise<ToolAnswer>((resolve) => this.#child.once('message', resolve));
    this.#child.send(job, () => {});
    for (const bytes of streamed) this.#child.stdin?.write(bytes);
    return this.#orBreakdown(answer, TIME_LIMITS[job.task]);
  }

  /** What is waited for, or the reason why the process ended before. */
  async #orBreakdown<Value>(waitedFor: Promise<Value>, timeLimitMs = MINUTE): Promise<Value> {
    let isLate = false;
    const timer = setTimeout(() => {
      isLate = true;
      this.end();
    }, timeLimitMs);
    let fail = () => {};
    const breakdown = new Promise<never>((_resolve, reject) => {
      fail = () => reject(this.#signal.aborted ? cancelledError() : describeBreakdown(isLate));
      if (this.#child.connected) this.#child.once('exit', fail).once('error', fail);
      else fail();
    });
    try {
      return await Promise.race([waitedFor, breakdown]);
    } finally {
      clearTimeout(timer);
      this.#child.off('exit', fail).off('error', fail);
    }
  }
}

const describeBreakdown = (isLate: boolean) =>
  isLate
    ? opsError('too_demanding', 'This took too long and was stopped. Nothing was changed.')
    : opsError(
        'too_demanding',
        'This file is damaged or needs more memory than it may take. Nothing was changed.',
      );

/** The next bytes that the process hands over. */
async function receive(child: ChildProcess, length: number): Promise<Uint8Array> {
  const pipe = child.stdio[OUTPUT_PIPE] as Readable;
  const bytes = new Uint8Array(length);
  let received = 0;
  if (length > 0)
    await new Promise<void>((resolve) => {
      const take = (part: Buffer) => {
        const own = part.subarray(0, length - received);
        bytes.set(own, received);
        received += own.length;
        if (received < length) return;
        pipe.off('data', take).pause();
        // The beginning of the next file.
        if (own.length < part.length) pipe.unshift(part.subarray(own.length));
        resolve();
      };
      pipe.on('data', take).resume();
    });
  return bytes;
}
