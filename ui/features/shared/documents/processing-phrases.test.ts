/*
 * Checks the one-line phrases for a document's progress and for the queue's counts, together with
 * the queue entry rules that feed them. The inputs are partial objects, cast where needed, so a
 * case can leave out what does not matter to it.
 */
import { describe, expect, test } from 'vitest';
import { describeProcessingProgress, summarizeProcessingCounts } from './processing-phrases.ts';
import { countQueue, readingPercentOf, viewQueueEntry } from './queue-entries.ts';

/**
 * No stage completed out of 4 makes this 'Step 1 of 4'.
 */
const running = { currentStageStatus: 'running', currentStageKey: 'ocr', completedStages: 0, totalStages: 4 };

// The rows also pin down the order of the checks: `locked` wins over a failed status, a blank
// detail counts as none, and one completed stage turns 'Waiting to start' into 'Up next'.
describe('how far a document has come', () => {
  test.each([
    [{ currentStageStatus: 'failed' }, { locked: true }, 'Password required before it can be read'],
    [{ currentStageStatus: 'failed', currentStageDetail: ' ' }, {}, 'Could not finish reading this document'],
    [
      { currentStageDetail: 'The file is damaged.' },
      { failed: true },
      'Could not finish — The file is damaged',
    ],
    [{ currentStageStatus: 'blocked', currentStageDetail: 'Confirm it.' }, {}, 'Waiting on you · Confirm it'],
    [
      { ...running, currentStagePage: 3, currentStagePageCount: 12 },
      {},
      'Step 1 of 4 · Reading the text · Page 3 of 12',
    ],
    [{ currentStageStatus: 'running' }, {}, 'Working on it'],
    [
      { currentStageStatus: 'pending', currentStageKey: 'metadata', completedStages: 1 },
      {},
      'Up next: finding the details',
    ],
    [
      { currentStageStatus: 'pending', currentStageKey: 'metadata', completedStages: 0 },
      {},
      'Waiting to start',
    ],
    [null, {}, 'Waiting to start'],
  ] as const)('%j %j', (progress, flags, sentence) => {
    expect(
      describeProcessingProgress(progress as Parameters<typeof describeProcessingProgress>[0], flags),
    ).toBe(sentence);
  });
});

test('the queue is summed up in what counts', () => {
  expect(summarizeProcessingCounts({ pending: 1, locked: 2, failed: 1 })).toBe(
    '1 document in progress · 2 need a password · 1 could not be read',
  );
  // Zero, a negative number and NaN all drop out, which leaves no phrase to join.
  expect(summarizeProcessingCounts({ pending: 0, locked: -1, failed: Number.NaN })).toBe(
    'Everything is read and searchable',
  );
});

test('a job that runs again outweighs the failure of its document', () => {
  const entry = { status: 'failed', processingJobStatus: 'queued', pipelineProgress: {} };
  expect(viewQueueEntry(entry as never)).toMatchObject({ isFailed: false, percent: 0 });
  const others = [{ status: 'failed' }, { status: 'password_required' }];
  // The first entry is not counted as failed because its job status, 'queued', is looked at before
  // its own status. An undefined `pending` becomes 0 and is not worked out from the entries.
  expect(countQueue([entry, ...others] as never, undefined)).toEqual({ pending: 0, locked: 1, failed: 1 });
});

test.each([
  ['running', undefined, 47],
  ['running', 'system_resources', 0],
  ['paused', undefined, 0],
  ['pending', undefined, 0],
])('a document whose stage is %s, held back by %s, is read to %i percent', (stage, reason, percent) => {
  // The percentage is 47 in each case, so a 0 comes from the stage or the reason to wait.
  const pipelineProgress = { percent: 47, currentStageStatus: stage };
  expect(readingPercentOf({ pipelineProgress, processingWaitReason: reason } as never)).toBe(percent);
});
