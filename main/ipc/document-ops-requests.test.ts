import { expect, test } from 'vitest';
import {
  sanitizeBuildPlan,
  sanitizeInputs,
  sanitizeParams,
  sanitizePipelineSteps,
  sanitizeRun,
} from './document-ops-requests.ts';

test('options of an unsound shape never reach a tool', () => {
  const long = 'x'.repeat(512);
  expect(
    sanitizeParams({
      text: long,
      longer: `${long}x`,
      size: 12,
      none: Number.NaN,
      nested: {},
      '1st': true,
      [`a${'b'.repeat(41)}`]: 1,
      isBold: true,
    }),
  ).toEqual({ text: long, size: 12, isBold: true });
  expect(sanitizeParams(null)).toEqual({});
});

test('a page plan is built anew, or refused as a whole', () => {
  const plan = (steps: unknown) => sanitizeBuildPlan(JSON.stringify(steps));
  expect(
    plan([
      { file: 0, page: 3, rotate: 45, more: 1 },
      { blank: true, file: 7 },
    ]),
  ).toBe('[{"file":0,"page":3,"rotate":0},{"blank":true}]');
  for (const unsound of [[], [{ file: 100, page: 1 }], [{ file: 0, page: 0 }]])
    expect(plan(unsound)).toBeUndefined();
  for (const pageCount of [2001, 20_000])
    expect(() => plan(Array(pageCount).fill({ blank: true }))).toThrow('2,000 pages at most');
});

test('a pipeline has few steps, of tools that may be chained', () => {
  const steps = [
    { tool: 'build', params: { plan: '[{"file":0,"page":1}]' } },
    { tool: 'protect', params: { newPassword: 'x' } },
  ];
  expect(sanitizePipelineSteps(JSON.stringify(steps))).toEqual(sanitizePipelineSteps(steps));
  expect(sanitizePipelineSteps(steps)).toHaveLength(2);
  for (const unsound of [[], [{ tool: 'unlock' }], Array(13).fill(steps[0]), 'no json'])
    expect(() => sanitizeRun({ kind: 'pipeline', steps: unsound })).toThrow('Nothing to run.');
  expect(() => sanitizeRun({ id: 'Merge' })).toThrow('Unknown tool.');
});

test('inputs are references and nothing else', () => {
  expect(
    sanitizeInputs([{ documentId: 'd', path: '/etc/passwd' }, { resultId: 'r', index: 1.5 }, '/etc/passwd']),
  ).toEqual([{ documentId: 'd' }, { resultId: 'r', index: 0 }, { token: '' }]);
});
