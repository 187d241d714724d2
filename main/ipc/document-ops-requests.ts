import type { ToolInput, ToolRunRequest, ToolValues } from '@korvano/shared/bridge/document-ops.ts';
import { MOST_FILES, MOST_PAGES, tooManyPages } from '@korvano/shared/document-ops/limits.ts';
import { isRecord, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

// What the page says of a run is built anew here, field by field. The tools then check what a value means, never its shape.

const TOOL_ID = /^[a-z0-9-]{1,64}$/;
const OPTION_KEY = /^[a-zA-Z][a-zA-Z0-9]{0,40}$/;
export const MAX_PARAM_LENGTH = 512;
const MAX_PLAN_LENGTH = 200_000;
const MAX_PLAN_PAGE_NUMBER = 200_000;
const MAX_PIPELINE_STEPS = 12;
const MAX_PIPELINE_LENGTH = 220_000;

/** The steps that the page may chain by itself. */
const PIPELINE_TOOLS: ReadonlySet<string> = new Set([
  'build',
  'page-numbers',
  'watermark',
  'flatten',
  'searchable-pdf',
  'compress',
  'fit-to-size',
  'clean-up',
  'scrub-metadata',
  'protect',
  'split',
]);

export function toolIdOf(value: unknown): string {
  const id = textOf(value);
  if (!TOOL_ID.test(id)) throw new Error('Unknown tool.');
  return id;
}

/** The options that have a sound shape; the others never reach a tool. */
export function sanitizeParams(params: unknown): ToolValues {
  return Object.fromEntries(
    Object.entries(membersOf(params)).flatMap(([key, value]) => {
      if (!OPTION_KEY.test(key)) return [];
      const plan = key === 'plan' ? sanitizeBuildPlan(value) : undefined;
      if (key === 'plan') return plan === undefined ? [] : [[key, plan]];
      return isPlain(value) ? [[key, value]] : [];
    }),
  );
}

function isPlain(value: unknown): value is string | number | boolean {
  if (typeof value === 'string') return value.length <= MAX_PARAM_LENGTH;
  return typeof value === 'boolean' || Number.isFinite(value);
}

/** The page plan as text again; nothing when any step of it is unsound. Throws for more pages than can be put together. */
export function sanitizeBuildPlan(raw: unknown): string | undefined {
  if (typeof raw !== 'string') return undefined;
  // No plan of fewer pages is as long.
  if (raw.length > MAX_PLAN_LENGTH) throw tooManyPages();
  const steps = parseJson(raw);
  if (!Array.isArray(steps) || steps.length === 0) return undefined;
  if (steps.length > MOST_PAGES) throw tooManyPages();
  const built = steps.map((step: unknown) => {
    const { blank, file, page, rotate } = membersOf(step);
    if (blank === true) return { blank };
    const [source, number] = [Number(file), Number(page)];
    const isSound = isWithin(source, 0, MOST_FILES - 1) && isWithin(number, 1, MAX_PLAN_PAGE_NUMBER);
    const turn = [90, 180, 270].includes(Number(rotate)) ? Number(rotate) : 0;
    return isSound ? { file: source, page: number, rotate: turn } : undefined;
  });
  return built.includes(undefined) ? undefined : JSON.stringify(built);
}

const isWithin = (value: number, least: number, most: number) =>
  Number.isInteger(value) && value >= least && value <= most;

/** Nothing when the whole is to be refused. Throws as a page plan does, which alone makes them long. */
export function sanitizePipelineSteps(raw: unknown): ToolRunRequest['steps'] {
  const isText = typeof raw === 'string';
  if (!isText && !(Array.isArray(raw) && raw.length <= MAX_PIPELINE_STEPS)) return undefined;
  const text = isText ? raw : JSON.stringify(raw);
  if (text.length > MAX_PIPELINE_LENGTH) throw tooManyPages();
  const steps = isText ? parseJson(text) : raw;
  if (!Array.isArray(steps) || steps.length === 0 || steps.length > MAX_PIPELINE_STEPS) return undefined;
  const built = steps.map(membersOf).map(({ tool, params }) => ({
    tool: textOf(tool),
    params: sanitizeParams(params),
  }));
  return built.every(({ tool }) => PIPELINE_TOOLS.has(tool)) ? built : undefined;
}

export function sanitizeInputs(inputs: unknown): ToolInput[] {
  return Array.isArray(inputs) ? inputs.map(sanitizeInput) : [];
}

export function sanitizeInput(input: unknown): ToolInput {
  const { password, state } = membersOf(input);
  return {
    ...sanitizeFile(input),
    ...(typeof password === 'string' && password && { password: password.slice(0, MAX_PARAM_LENGTH) }),
    ...(typeof state === 'string' && state && { state: state.slice(0, 128) }),
  };
}

function sanitizeFile(input: unknown): ToolInput {
  const { documentId, resultId, index, token } = isRecord(input) ? input : {};
  if (typeof documentId === 'string') return { documentId: documentId.slice(0, 128) };
  if (typeof resultId === 'string')
    return { resultId: resultId.slice(0, 64), index: Number.isInteger(index) ? Number(index) : 0 };
  return { token: textOf(token).slice(0, 64) };
}

export function sanitizeRun(request: unknown): ToolRunRequest {
  const { kind, id, steps, inputs, params } = membersOf(request);
  const work = { inputs: sanitizeInputs(inputs), params: sanitizeParams(params) };
  if (kind !== 'pipeline') return { ...work, kind: kind === 'recipe' ? kind : 'tool', id: toolIdOf(id) };
  const chain = sanitizePipelineSteps(steps);
  if (!chain) throw new Error('Nothing to run.');
  return { ...work, kind, steps: chain };
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
