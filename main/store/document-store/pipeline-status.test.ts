import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openTestStore } from '../testing/test-store.ts';
import { insertDocument } from '../testing/test-vault.ts';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-05-01T10:00:00.000Z') });
});
afterEach(() => {
  vi.useRealTimers();
});

function storeWithDocument() {
  const { store } = openTestStore();
  insertDocument(store.db, 'a');
  return store;
}
const pass = (milliseconds: number) => vi.setSystemTime(Date.now() + milliseconds);

test('a stage keeps its time, and a new run forgets what the last one counted', () => {
  const store = storeWithDocument();
  const write = (
    ...[status, detail, extra]: [status: 'running' | 'paused' | 'succeeded', string?, object?]
  ) => store.updatePipelineStage('a', 'ocr', status, detail, extra)?.stages.ocr;
  expect(write('running', ' Reading. ', { page: 2, parserName: 'x', status: 'failed' })).toMatchObject({
    status: 'running',
    detail: 'Reading.',
    page: 2,
  });
  pass(2000);
  expect(write('running')).toMatchObject({ startedAt: '2026-05-01T10:00:00.000Z', page: 2 });
  expect(write('succeeded')).toMatchObject({ elapsedMs: 2000, page: 2 });
  pass(1000);
  const again = write('running');
  expect(again).toMatchObject({ startedAt: '2026-05-01T10:00:03.000Z', parserName: 'x' });
  expect(again).not.toHaveProperty('page');

  expect(store.updatePipelineStage('a', 'unknown', 'running')).toBeUndefined();
  const { stages } = store.getDocumentPipelineStatus('a');
  expect(Object.values(stages).map(({ status }) => status)).toEqual([
    'pending',
    'running',
    ...Array<string>(7).fill('pending'),
  ]);
});

test('what waits to be read again has come nowhere yet, and what a pause held up goes on from there', () => {
  const store = storeWithDocument();
  const percent = () => store.getProcessingProgress('a').percent;
  const write = (status: 'running' | 'paused' | 'pending' | 'failed', extra?: object) =>
    store.updatePipelineStage('a', 'ocr', status, '', extra);
  const wait = () => {
    store.enqueueProcessingJob('a', '.pdf');
    write('pending');
  };
  wait();
  expect(percent()).toBe(0);
  store.markProcessingJobStarted('a');
  write('running', { page: 6, pageCount: 10 });
  const reached = percent();
  expect(reached).toBeGreaterThan(20);
  for (const status of ['paused', 'pending', 'running'] as const) {
    pass(1000);
    write(status);
    expect(percent()).toBe(reached);
  }
  write('failed');
  store.markProcessingJobFailed('a', 'No.');
  expect(percent()).toBeGreaterThan(reached);
  wait();
  expect(percent()).toBe(0);
});

test('progress never falls within a run, and begins again with the next', () => {
  const store = storeWithDocument();
  const percent = () => store.getProcessingProgress('a').percent;
  expect(percent()).toBe(0);
  store.updatePipelineStage('a', 'ocr', 'running', '', { page: 6, pageCount: 10 });
  const half = percent();
  expect(half).toBeGreaterThan(20);
  store.updatePipelineStage('a', 'ocr', 'running', '', { page: 2 });
  expect(store.getProcessingProgress('a')).toMatchObject({
    percent: half,
    completedStages: 0,
    totalStages: 4,
    currentStageKey: 'ocr',
    currentStagePage: 2,
    currentStagePageCount: 10,
    weightSource: 'seed',
  });
  for (const stage of ['ocr', 'metadata', 'facts', 'embedding'])
    store.updatePipelineStage('a', stage, 'succeeded');
  expect(percent()).toBe(100);

  pass(1000);
  store.updatePipelineStage('a', 'ocr', 'running');
  for (const stage of ['metadata', 'facts', 'embedding']) store.updatePipelineStage('a', stage, 'pending');
  expect(percent()).toBeLessThan(half);
  store.enqueueProcessingJob('a', '.pdf');
  expect(store.listProcessingQueue()).toMatchObject([
    { id: 'a', pipelineProgress: { currentStageKey: 'ocr' } },
  ]);
});
