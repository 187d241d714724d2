import { afterEach, expect, test, vi } from 'vitest';
import {
  isStepUpRefusal,
  parseStepUpError,
  type StepUpHandler,
  setStepUpHandler,
  withStepUpRetry,
} from './step-up-bridge.ts';

const refusal = (tier = 'critical', biometric = 1) =>
  new Error(`Confirm it is you to continue. [step_up_required tier=${tier} biometric=${biometric}]`);

afterEach(() => setStepUpHandler(undefined));

test.each([
  [refusal(), { tier: 'critical', allowBiometric: true }],
  [refusal('secret', 0), { tier: 'secret', allowBiometric: false }],
  [refusal('admin', 1), { tier: 'sensitive', allowBiometric: true }],
  [new Error('Please confirm it is you.'), { tier: 'sensitive', allowBiometric: false }],
  [
    { code: 'step_up_required', tier: 'standard', allowBiometric: true },
    { tier: 'standard', allowBiometric: true },
  ],
])('reads what a refusal asks for: %o', (failure, need) => {
  expect(isStepUpRefusal(failure)).toBe(true);
  expect(parseStepUpError(failure)).toEqual(need);
});

test('a confirmed request goes out once more with the same input, and never a third time', async () => {
  const handler = vi.fn<StepUpHandler>(async () => true);
  setStepUpHandler(handler);
  const second = refusal('secret');
  const method = vi.fn(async (_id: string) => 'done');
  method.mockRejectedValueOnce(refusal());
  await expect(withStepUpRetry(method, 'exportAll')('d1')).resolves.toBe('done');
  expect(method.mock.calls).toEqual([['d1'], ['d1']]);
  expect(handler).toHaveBeenCalledExactlyOnceWith('critical', true, 'exportAll');

  method.mockRejectedValueOnce(refusal()).mockRejectedValueOnce(second);
  await expect(withStepUpRetry(method, 'exportAll')('d1')).rejects.toBe(second);
});

test.each([undefined, async () => false])(
  'a declined request fails with a sentence fit to show',
  async (handler) => {
    setStepUpHandler(handler);
    const request = withStepUpRetry(() => Promise.reject(refusal()), 'exportAll')();
    await expect(request).rejects.toMatchObject({
      message: 'Confirm it is you to continue.',
      code: 'step_up_required',
    });
  },
);

test('other failures and plain results pass unchanged', async () => {
  const failure = new Error('Vault is locked.');
  setStepUpHandler(async () => true);
  await expect(withStepUpRetry(() => Promise.reject(failure), 'exportAll')()).rejects.toBe(failure);
  expect(withStepUpRetry(() => 7, 'exportAll')()).toBe(7);
});
