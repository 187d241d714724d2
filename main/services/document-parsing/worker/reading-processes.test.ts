/*
 * Sends hostile documents through real reading processes and checks two things: the failure turns
 * into a sentence that names the exhausted limit, and the same `ReadingProcesses` still reads a
 * plain text file afterwards.
 */
import { expect, test } from 'vitest';
import { toUserFacingProcessingMessage } from '../../../domain/processing-message.ts';
import { makeDocxBomb, makePdfBomb } from '../testing/make-hostile-documents.ts';
import { ReadingProcesses } from './reading-processes.ts';

const MEGABYTE = 2 ** 20;

function read(readers: ReadingProcesses, extension: string, bytes: Uint8Array): Promise<unknown> {
  const setup = {
    mode: 'gateway_primary',
    nativeOcrMode: 'off',
    flags: {} as never,
    hasVisionOcr: false,
  } as const;
  return readers.run({ task: 'read', extension, documentPassword: '', setup }, bytes, {
    answerVision: () => undefined,
  });
}

test.each([
  ['memory', '.docx', makeDocxBomb(20), { memoryBytes: 250 * MEGABYTE }, 'it needs too much memory'],
  ['time', '.pdf', makePdfBomb(100), { timeLimitMs: 8000 }, 'took too long'],
])('a document that takes too much %s fails alone', async (_what, extension, bytes, limits, sentence) => {
  const readers = new ReadingProcesses(limits);
  // The rejection is caught as a value, so that the message mapping can be tried on it. Should the
  // reading succeed, its result would go there instead and miss the sentence.
  const failure = await read(readers, extension, bytes).catch((error: unknown) => error);
  expect(toUserFacingProcessingMessage(failure)).toContain(sentence);
  expect(await read(readers, '.txt', Buffer.from('The next one'))).toMatchObject({ rawText: 'The next one' });
});
