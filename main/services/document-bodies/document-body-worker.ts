import { parentPort } from 'node:worker_threads';
import { type BodyJob, decryptFile, digestFile, type EncryptionResult, encryptFile } from './body-jobs.ts';

// The thread gets some jobs, answers them all at once, and may then get others.

export type BodyAnswer =
  | { readonly value: EncryptionResult | Uint8Array<ArrayBuffer> | string | null }
  | { readonly failure: { readonly message: string; readonly code?: unknown } };

if (!parentPort) throw new Error('This file runs in a thread of its own.');
const port = parentPort;

port.on('message', (jobs: readonly BodyJob[]) => {
  const answers = jobs.map(settle);
  const bytes = answers.flatMap((answer) =>
    'value' in answer && answer.value instanceof Uint8Array ? [answer.value.buffer] : [],
  );
  port.postMessage(answers, bytes);
});

function carryOut(job: BodyJob) {
  if (job.task === 'encrypt') return encryptFile(job);
  return job.task === 'decrypt' ? decryptFile(job) : digestFile(job);
}

function settle(job: BodyJob): BodyAnswer {
  try {
    return { value: carryOut(job) };
  } catch (error) {
    // An error would lose its code between threads.
    const { message, code } = error as NodeJS.ErrnoException;
    return { failure: { message, code } };
  } finally {
    job.key.fill(0);
  }
}
