import { watchLimits } from '../../workers/parent-process.ts';
import type { TaskAnswerMessage, TaskKinds, TaskMessage } from '../../workers/task-thread.ts';

/** Ends the task that runs. */
export const STOP = 'stop';

export type ModelTaskMessage<Tasks extends TaskKinds<Tasks>> = TaskMessage<Tasks> | typeof STOP;

/** The whole of a worker that `ModelProcess` asks: one task after the other. */
export function answerAsProcess<Tasks extends TaskKinds<Tasks>>(
  answers: {
    readonly [Kind in keyof Tasks]: (
      request: Tasks[Kind]['request'],
      signal: AbortSignal,
    ) => Promise<Tasks[Kind]['answer']>;
  },
): void {
  watchLimits();
  let running = new AbortController();
  let last: Promise<unknown> = Promise.resolve();
  const carryOut = async ({ kind, request }: TaskMessage<Tasks>): Promise<TaskAnswerMessage> => {
    running = new AbortController();
    try {
      return { answer: await answers[kind](request, running.signal) };
    } catch (error) {
      return { failure: (error as Error)?.message || String(error) };
    }
  };
  process.on('message', (message: ModelTaskMessage<Tasks>) => {
    if (message === STOP) running.abort();
    else last = last.then(() => carryOut(message)).then((answer) => process.send?.(answer));
  });
}
