import { PIPELINE_STAGE_ORDER } from '@korvano/shared/documents/processing-progress.ts';
import { expect, test } from 'vitest';
import {
  buildStageMedians,
  buildStageWeights,
  collectStageSamples,
  computeProcessingProgress,
} from './processing-progress.ts';

const NOW = Date.parse('2026-01-02T03:04:05.000Z');
const CORE = ['ocr', 'metadata', 'facts', 'embedding'];
const secondsAgo = (seconds: number) => new Date(NOW - seconds * 1000).toISOString();

const running = (fields: object = {}) => ({ status: 'running', ...fields });
const done = { status: 'succeeded' };

test.each<[string, object, object, object]>([
  ['nothing has begun', {}, {}, { percent: 0, complete: false, stageKey: null }],
  [
    'one page, half of the usual time',
    { ocr: running({ startedAt: secondsAgo(32.8), page: 1, pageCount: 1 }) },
    {},
    { percent: 24, stageFraction: 0.5, stageKey: 'ocr', pageCount: 1 },
  ],
  [
    'page 3 of 10, whatever the time',
    { ocr: running({ startedAt: secondsAgo(9999), page: 3, pageCount: 10 }) },
    {},
    { stageFraction: 0.2 },
  ],
  [
    'every unit done, the stage not',
    { ocr: done, metadata: running({ unitsDone: 6, unitsTotal: 6 }) },
    {},
    { stageFraction: 0.95, percent: 92 },
  ],
  [
    'the last stage takes long',
    { ocr: done, metadata: done, facts: done, embedding: running({ startedAt: secondsAgo(9999) }) },
    {},
    { percent: 99, complete: false },
  ],
  [
    'a failed stage has ended too',
    { ocr: done, metadata: done, facts: { status: 'skipped' }, embedding: { status: 'failed' } },
    {},
    { percent: 100, complete: true },
  ],
  ['a stopped stage adds nothing', { ocr: { status: 'stopped' } }, {}, { percent: 0, complete: false }],
  ['never backwards', { ocr: running() }, { previousPercent: 60 }, { percent: 60 }],
  ['stages that nobody knows', {}, { stageKeys: ['import'] }, { percent: 100, complete: true }],
  ['only the first running stage counts', { ocr: running(), facts: running() }, {}, { stageKey: 'ocr' }],
])('%s', (_, stages, options, expected) => {
  expect(computeProcessingProgress({ stages }, { now: NOW, stageKeys: CORE, ...options })).toMatchObject(
    expected,
  );
});

test('a stage record of another shape counts as absent', () => {
  for (const status of [null, 'x', { stages: [] }, { stages: { ocr: 'x' } }])
    expect(computeProcessingProgress(status, { now: NOW }).percent).toBe(0);
});

const recordOf = (elapsedMs: (key: string) => unknown) => ({
  stages: Object.fromEntries(PIPELINE_STAGE_ORDER.map((key) => [key, { elapsedMs: elapsedMs(key) }])),
});

test('weights are learned only once every stage has run five times', () => {
  const runs = [3000, 1000, 2000, 4000, 2500].map((elapsedMs) => recordOf(() => elapsedMs));
  const learned = buildStageWeights(collectStageSamples(runs));
  expect(learned).toMatchObject({ source: 'learned', ocr: 0.125, organization: 0.125 });

  const facts = recordOf((key) => (key === 'facts' ? 0 : 1000));
  expect(buildStageWeights(collectStageSamples([...runs.slice(1), facts])).source).toBe('seed');
});

test('a single run already tells how long its stages take', () => {
  const run = recordOf((key) => (key === 'ocr' ? 3000 : -1));
  expect(buildStageMedians(collectStageSamples([run, null]))).toEqual({ ocr: 3000 });
  expect(buildStageMedians({ ocr: [3000, 1000, 2000, 4000] })).toEqual({ ocr: 2500 });
});
