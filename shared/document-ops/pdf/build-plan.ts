import { isRecord } from '../../json/records.ts';
import { textOf } from '../../text/text-forms.ts';
import type { QuarterTurn } from '../page-ranges.ts';
import { opsError } from '../tool-file.ts';

/** A page of one of several files, or a blank one. */
export type BuildStep =
  | { readonly blank: true }
  | {
      readonly blank?: false;
      /** Counted from 0. */
      readonly file: number;
      /** Counted from 1. */
      readonly page: number;
      readonly rotate: QuarterTurn;
    };

const refuse = (message: string) => opsError('invalid_pages', message);

/** Reads the plan that the page queue writes, as JSON text. */
export function parseBuildPlan(plan: unknown, fileCount: number): BuildStep[] {
  const steps = readPlan(plan);
  if (!Array.isArray(steps) || steps.length === 0) throw refuse('Add at least one page.');
  const parsed = steps.map((step) => parseStep(step, fileCount));
  if (parsed.every(({ blank }) => blank)) throw refuse('That would leave no pages.');
  return parsed;
}

function readPlan(plan: unknown): unknown {
  if (plan === undefined || plan === null || plan === '') return [];
  try {
    return JSON.parse(textOf(plan));
  } catch {
    throw refuse('That page plan could not be read.');
  }
}

function parseStep(step: unknown, fileCount: number): BuildStep {
  const { blank, file, page, rotate } = isRecord(step) ? step : {};
  if (blank === true) return { blank };
  if (!isWhole(file, 0) || file >= fileCount)
    throw refuse('That page plan refers to a file that is not there.');
  if (!isWhole(page, 1)) throw refuse('That page plan refers to a page that does not exist.');
  const turn = ([90, 180, 270] as const).find((degrees) => degrees === rotate);
  return { file, page, rotate: turn ?? 0 };
}

const isWhole = (value: unknown, least: number): value is number =>
  typeof value === 'number' && Number.isInteger(value) && value >= least;
