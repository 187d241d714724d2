import type { ChildProcess } from 'node:child_process';
import { startUnlimitedProcess } from '../../workers/limited-process.ts';
import { setReferenced } from '../../workers/set-referenced.ts';
import type { TaskAnswerMessage, TaskKinds } from '../../workers/task-thread.ts';
import type { OwnedProcessRegistry } from '../system-state/owned-process-registry.ts';
import { type ModelTaskMessage, STOP } from './answer-as-process.ts';

interface Caller {
  readonly resolve: (answer: never) => void;
  readonly reject: (error: Error) => void;
}

/**
 * A worker that holds a model, in a process of its own: a fault of the native library ends that alone, and to end it at any
 * moment does no harm. It answers in the order in which it is asked.
 */
export class ModelProcess<Tasks extends TaskKinds<Tasks>> {
  readonly #child: ChildProcess;
  readonly #waiting: Caller[] = [];
  #hasEnded = false;

  constructor(worker: string, registry: OwnedProcessRegistry | undefined) {
    this.#child = startUnlimitedProcess(worker);
    const unregister = registry?.register({ pid: this.#child.pid, kind: worker });
    this.#child.on('message', (message: TaskAnswerMessage) => {
      const caller = this.#waiting.shift();
      if (this.#waiting.length === 0) setReferenced(this.#child, false);
      if ('failure' in message) caller?.reject(new Error(message.failure));
      else caller?.resolve(message.answer as never);
    });
    for (const event of ['exit', 'error'])
      this.#child.once(event, () => {
        unregister?.();
        this.end();
      });
  }

  get hasEnded(): boolean {
    return this.#hasEnded;
  }

  /** Rejects when the process ends before its answer. The signal asks for an early answer, of whatever kind. */
  async ask<Kind extends keyof Tasks>(
    kind: Kind,
    request: Tasks[Kind]['request'],
    signal?: AbortSignal,
  ): Promise<Tasks[Kind]['answer']> {
    if (this.#hasEnded) throw processEnded();
    const stop = () => this.#send(STOP);
    signal?.addEventListener('abort', stop, { once: true });
    try {
      return await new Promise((resolve, reject) => {
        this.#waiting.push({ resolve, reject });
        setReferenced(this.#child, true);
        this.#send({ kind, request });
      });
    } finally {
      signal?.removeEventListener('abort', stop);
    }
  }

  /** Ends it at once, whatever it does. Its memory goes with it. */
  end(): void {
    this.#hasEnded = true;
    this.#child.kill('SIGKILL');
    for (const { reject } of this.#waiting.splice(0)) reject(processEnded());
  }

  #send(message: ModelTaskMessage<Tasks>): void {
    // That it has ended is told by its end.
    this.#child.send(message, () => {});
  }
}

const processEnded = () => new Error('The process of the model has ended.');
