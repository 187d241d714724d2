import type { ProgressStageKey } from '@korvano/shared/documents/processing-progress.ts';
import { PIPELINE_STAGE_ORDER } from '@korvano/shared/documents/processing-progress.ts';
import { isRecord, type JsonRecord, memberOf, membersOf } from '@korvano/shared/json/records.ts';

/** The share of a run's time that each stage takes, and where the shares come from. */
export type StageWeights = Readonly<Record<ProgressStageKey, number>> & {
  readonly source: 'seed' | 'learned';
};

/** How long each stage took on this computer, in milliseconds. */
export type StageSamples = Readonly<Partial<Record<ProgressStageKey, readonly number[]>>>;
export type StageMedians = Readonly<Partial<Record<ProgressStageKey, number>>>;

export const SEED_STAGE_WEIGHTS: StageWeights = {
  ocr: 0.45,
  metadata: 0.45,
  facts: 0.01,
  embedding: 0.04,
  chunks: 0.03,
  searchIndex: 0.01,
  preview: 0.005,
  organization: 0.005,
  source: 'seed',
};

const SEED_STAGE_MEDIANS: Readonly<Record<ProgressStageKey, number>> = {
  ocr: 65_600,
  metadata: 74_700,
  facts: 1500,
  embedding: 6000,
  chunks: 4500,
  searchIndex: 1500,
  preview: 800,
  organization: 800,
};

/** Below this many runs a stage's share of the time is not trusted. */
export const MIN_SAMPLES_FOR_LEARNED_WEIGHTS = 5;

const ENDED: ReadonlySet<unknown> = new Set(['succeeded', 'failed', 'skipped']);

/** A running stage's own closing work follows its last unit. */
const MOST_OF_A_RUNNING_STAGE = 0.95;
const MOST_OF_AN_UNFINISHED_RUN = 0.99;

export interface ProcessingProgress {
  /** A whole number from 0 to 100; 100 only when every stage asked about has ended. */
  readonly percent: number;
  readonly complete: boolean;
  /** The running stage that the percentage counts in part. */
  readonly stageKey: ProgressStageKey | null;
  readonly stageLabel: string | null;
  readonly detail: string;
  /** How far that stage has come, from 0 to 1. */
  readonly stageFraction: number;
  readonly page: number | null;
  readonly pageCount: number | null;
  readonly unitsDone: number | null;
  readonly unitsTotal: number | null;
  readonly weightSource: 'seed' | 'learned';
}

export interface ProgressOptions {
  /** The current time in milliseconds. */
  readonly now: number;
  readonly weights?: StageWeights;
  readonly medians?: StageMedians;
  /** What the same run last reported: the percentage never falls below it. */
  readonly previousPercent?: number;
  /** The stages asked about; all of them when absent or empty. */
  readonly stageKeys?: readonly string[];
}

/**
 * How far the reading of a document has come, by the time that its stages usually take. The stage record is read as it
 * is stored: whatever has another shape counts as absent.
 */
export function computeProcessingProgress(
  pipelineStatus: unknown,
  { now, weights = SEED_STAGE_WEIGHTS, medians = {}, previousPercent = 0, stageKeys }: ProgressOptions,
): ProcessingProgress {
  const stages = membersOf(membersOf(pipelineStatus)['stages']);
  const keys = stageKeys?.length ? stageKeys.filter(isStageKey) : PIPELINE_STAGE_ORDER;
  const stageOf = (key: ProgressStageKey) => membersOf(memberOf(stages, key));
  const weightOf = (key: ProgressStageKey) => finiteNumber(weights[key] ?? SEED_STAGE_WEIGHTS[key]) ?? 0;

  const running = keys.find((key) => stageOf(key)['status'] === 'running');
  const stage = running && stageOf(running);
  const medianMs = running && (finiteNumber(medians[running]) ?? SEED_STAGE_MEDIANS[running]);
  const stageFraction = stage ? resolveStageFraction(stage, { now, medianMs }) : 0;

  const partOf = (key: ProgressStageKey) => {
    if (ENDED.has(stageOf(key)['status'])) return 1;
    return key === running ? stageFraction : 0;
  };
  const total = sum(keys.map(weightOf)) || 1;
  const done = sum(keys.map((key) => (weightOf(key) / total) * partOf(key)));
  const complete = keys.every((key) => ENDED.has(stageOf(key)['status']));
  const reached = complete ? 1 : Math.min(done, MOST_OF_AN_UNFINISHED_RUN);

  return {
    percent: Math.min(100, Math.max(Math.round(reached * 100), finiteNumber(previousPercent) ?? 0)),
    complete,
    stageKey: running ?? null,
    stageLabel: textOf(stage?.['label']) || null,
    detail: textOf(stage?.['detail']),
    stageFraction,
    page: finiteNumber(stage?.['page']),
    pageCount: finiteNumber(stage?.['pageCount']),
    unitsDone: finiteNumber(stage?.['unitsDone']),
    unitsTotal: finiteNumber(stage?.['unitsTotal']),
    weightSource: weights.source ?? 'seed',
  };
}

/** How far a stage has come: by its counted units, else by its pages, else by the time that it usually takes. */
export function resolveStageFraction(
  stage: unknown,
  { now, medianMs }: { readonly now: number; readonly medianMs?: number | undefined },
): number {
  const { status, unitsDone, unitsTotal, page, pageCount, startedAt } = membersOf(stage);
  if (ENDED.has(status)) return 1;
  if (status !== 'running') return 0;

  const [done, planned] = [finiteNumber(unitsDone), finiteNumber(unitsTotal)];
  if (done !== null && planned !== null && done >= 0 && planned > 0)
    return Math.min(done / planned, MOST_OF_A_RUNNING_STAGE);

  const [current, pages] = [finiteNumber(page), finiteNumber(pageCount)];
  if (current !== null && pages !== null && current >= 0 && pages > 1)
    return Math.min(Math.max((current - 1) / pages, 0), 1);

  const elapsedMs = now - Date.parse(textOf(startedAt));
  if (!medianMs || medianMs < 0 || !Number.isFinite(elapsedMs)) return 0;
  return Math.min(Math.max(elapsedMs / medianMs, 0), MOST_OF_A_RUNNING_STAGE);
}

/** The durations that stage records hold, by stage. */
export function collectStageSamples(pipelineStatuses: readonly unknown[]): StageSamples {
  const records = pipelineStatuses.map((status) => membersOf(membersOf(status)['stages']));
  return byStage((key) =>
    records.map((stages) => finiteNumber(elapsedMsOf(stages, key)) ?? 0).filter((elapsedMs) => elapsedMs > 0),
  );
}

/** Learned weights once every stage has run often enough, else the seed weights: the two are never mixed. */
export function buildStageWeights(samples: StageSamples): StageWeights {
  const medians = byStage((key) => {
    const durations = samples[key] ?? [];
    return durations.length >= MIN_SAMPLES_FOR_LEARNED_WEIGHTS ? (medianOf(durations) ?? 0) : 0;
  });
  const total = sum(Object.values(medians));
  if (Object.values(medians).some((median) => median === 0)) return SEED_STAGE_WEIGHTS;
  return { ...byStage((key) => medians[key] / total), source: 'learned' };
}

/** The usual duration of each stage that has ended at least once. */
export function buildStageMedians(samples: StageSamples): StageMedians {
  const known = PIPELINE_STAGE_ORDER.flatMap((key) => {
    const median = medianOf(samples[key] ?? []);
    return median === null ? [] : [[key, median] as const];
  });
  return Object.fromEntries(known);
}

function medianOf(values: readonly number[]): number | null {
  const sorted = values
    .filter((value) => Number.isFinite(value) && value >= 0)
    .toSorted((left, right) => left - right);
  const middle = sorted.length / 2;
  const [low, high] = [sorted[Math.ceil(middle) - 1], sorted[Math.floor(middle)]];
  return low === undefined || high === undefined ? null : (low + high) / 2;
}

function elapsedMsOf(stages: JsonRecord, key: ProgressStageKey): unknown {
  const stage = memberOf(stages, key);
  return isRecord(stage) ? stage['elapsedMs'] : undefined;
}

function byStage<Value>(valueOf: (key: ProgressStageKey) => Value): Record<ProgressStageKey, Value> {
  return Object.fromEntries(PIPELINE_STAGE_ORDER.map((key) => [key, valueOf(key)])) as Record<
    ProgressStageKey,
    Value
  >;
}

const isStageKey = (key: string): key is ProgressStageKey =>
  (PIPELINE_STAGE_ORDER as readonly string[]).includes(key);

const finiteNumber = (value: unknown): number | null =>
  typeof value === 'number' && Number.isFinite(value) ? value : null;

const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

const sum = (values: readonly number[]): number => values.reduce((total, value) => total + value, 0);
