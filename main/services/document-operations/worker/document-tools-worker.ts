import { openParentMemory, receiveBytes, sendBytes, watchLimits } from '../../../workers/parent-process.ts';
import { codeOf, messageOf } from '../../document-parsing/reader-errors.ts';
import { PREPARE, type ToolAnswer, type ToolJob } from './messages.ts';
import { loadTools, runTask } from './run-task.ts';

// One job at a time: the process gets its files, answers, hands over what it made, and may then get another job.

/** With more it would soon reach its limit, and the next job would pay for it. */
const LARGE_BYTES = 600 * 2 ** 20;

/** Of the document whose pages are being looked at. */
let held: Uint8Array = new Uint8Array();

watchLimits();
const memory = openParentMemory();
const send = (answer: ToolAnswer) => process.send?.(answer);

process.on('message', (message: ToolJob | typeof PREPARE) => {
  if (message === PREPARE) void loadTools();
  else void answer(message);
});

async function answer(job: ToolJob): Promise<void> {
  const size = job.files.reduce((sum, { length }) => sum + length, 0);
  const [received = new Uint8Array()] =
    job.isShared && memory ? await memory.take([size]) : [await receiveBytes(size)];
  let from = 0;
  const files = job.files.map(({ length, ...file }) => {
    from += length;
    return { ...file, bytes: received.subarray(from - length, from) };
  });
  try {
    const { value, outputs } = await runTask(job, files);
    const sent = outputs.map(({ name, bytes }) => ({ name, length: bytes.length }));
    const isShared = (await memory?.write(outputs.map(({ bytes }) => bytes))) ?? false;
    send({ value, files: sent, isShared, isLarge: process.memoryUsage.rss() > LARGE_BYTES });
    if (!isShared) for (const { bytes } of outputs) sendBytes(bytes);
  } catch (error) {
    const code = codeOf(error);
    send({ failure: { message: messageOf(error, String(error)), ...(code && { code }) } });
  }
  if (job.task === 'open') held = received;
  else received.fill(0);
  if (job.task === 'close') held.fill(0);
}
