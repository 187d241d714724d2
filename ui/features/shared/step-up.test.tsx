import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { getBridge } from '../../api/bridge.ts';
import { installBridge } from '../../testing/install-bridge.ts';
import { StepUpProvider } from './step-up-provider.tsx';

const refusal = (tier: string, biometric: number) =>
  new Error(`Confirm it is you to continue. [step_up_required tier=${tier} biometric=${biometric}]`);
const verify = vi.fn<(proof: { tier: string }) => Promise<unknown>>();
const decline = vi.fn(async () => {});
const rotateRecoveryKey = vi.fn(async () => 'rotated');
const enableBiometric = vi.fn(async () => 'enabled');
let emit: ReturnType<typeof installBridge>['emit'];

beforeEach(async () => {
  verify.mockReset().mockResolvedValue({ ok: true });
  const biometricStatus = async () => ({ available: true, enrolled: true, hardwareBacked: true });
  ({ emit } = installBridge({
    auth: { rotateRecoveryKey, enableBiometric, biometricStatus },
    stepUp: { verify, decline },
  }));
  await act(async () => render(<StepUpProvider>page</StepUpProvider>));
});

const request = async <Result,>(send: () => Promise<Result>) => {
  let answer: Promise<Result> | undefined;
  await act(async () => {
    answer = send();
    answer.catch(() => {});
  });
  return { answer };
};

test('a wrong password asks again, and the right one sends the request once more', async () => {
  rotateRecoveryKey.mockRejectedValueOnce(refusal('critical', 0));
  verify.mockRejectedValueOnce(new Error('Invalid master password.'));
  const { answer } = await request(() => getBridge().auth.rotateRecoveryKey());
  expect(screen.queryByRole('button', { name: 'Use biometric' })).toBeNull();

  await userEvent.keyboard('wrong{Enter}');
  expect((await screen.findByRole('alert')).textContent).toContain('Invalid master password.');
  await userEvent.keyboard('right{Enter}');
  expect(await answer).toBe('rotated');
  expect(verify.mock.lastCall).toEqual([{ factor: 'password', password: 'right', tier: 'critical' }]);
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('requests refused together share one prompt, which asks for what the strictest needs', async () => {
  rotateRecoveryKey.mockRejectedValueOnce(refusal('sensitive', 1));
  enableBiometric.mockRejectedValueOnce(refusal('critical', 0));
  const first = await request(() => getBridge().auth.rotateRecoveryKey());
  expect(screen.getByRole('button', { name: 'Use biometric' })).toBeDefined();
  const second = await request(() => getBridge().auth.enableBiometric());
  expect(screen.getAllByRole('dialog')).toHaveLength(1);

  await userEvent.keyboard('right{Enter}');
  expect(await Promise.all([first.answer, second.answer])).toEqual(['rotated', 'enabled']);
  expect(verify.mock.calls.map(([{ tier }]) => tier)).toEqual(['critical']);
});

test('cancelling and a lock both end the request with a sentence fit to show', async () => {
  const leave = [() => userEvent.keyboard('{Escape}'), async () => emit('onForceLock', 'auto_lock_idle')];
  for (const way of leave) {
    rotateRecoveryKey.mockRejectedValueOnce(refusal('critical', 0));
    const { answer } = await request(() => getBridge().auth.rotateRecoveryKey());
    await way();
    await expect(answer).rejects.toThrow(/^Confirm it is you to continue\.$/);
    await expect.poll(() => screen.queryByRole('dialog')).toBeNull();
  }
});

test('what the main process asks by itself says why, and it hears only of a no', async () => {
  const ask = (detail: string | null) =>
    act(async () => emit('onStepUpRequested', detail && { tier: 'secret', detail }));
  await ask('Enter your master password to fill Password for harbour.example.');
  expect(screen.getByRole('dialog').textContent).toContain('fill Password for harbour.example');
  await userEvent.keyboard('right{Enter}');
  expect(verify).toHaveBeenCalledWith({ factor: 'password', password: 'right', tier: 'secret' });

  expect(decline).not.toHaveBeenCalled();
  await ask('Once more.');
  await userEvent.keyboard('{Escape}');
  expect(decline).toHaveBeenCalledOnce();
  await ask('Too late.');
  await ask(null);
  expect(screen.queryByRole('dialog')).toBeNull();
});
