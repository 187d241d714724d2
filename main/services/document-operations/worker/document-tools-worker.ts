import { receiveBytes, sendBytes, watchLimits } from '../../../workers/parent-process.ts';
import { codeOf, messageOf } from '../../document-parsing/reader-errors.ts';
import type { ToolAnswer, ToolJob } from './messages.ts';
import { runTask } from './run-task.ts';

// One job at a time: the process gets its files, answers, hands over what it made, and may then get another job.

/** With more it would soon reach its limit, and the next job would pay for it. */
const LARGE_BYTES = 600 * 2 ** 20;

watchLimits();
const send = (answer: ToolAnswer) => process.send?.(answer);

process.on('message', (job: ToolJob) => void answer(job));

async function answer(job: ToolJob): Promise<void> {
  const received = await receiveBytes(job.files.reduce((sum, { length }) => sum + length, 0));
  let from = 0;
  const files = job.files.map(({ name, length }) => {
    from += length;
    return { name, bytes: received.subarray(from - length, from) };
  });
  try {
    const { value, outputs } = await runTask(job, files);
    const sent = outputs.map(({ name, bytes }) => ({ name, length: bytes.length }));
    send({ value, files: sent, isLarge: process.memoryUsage.rss() > LARGE_BYTES });
    for (const { bytes } of outputs) sendBytes(bytes);
  } catch (error) {
    const code = codeOf(error);
    send({ failure: { message: messageOf(error, String(error)), ...(code && { code }) } });
  }
  if (job.task !== 'open') received.fill(0);
}
