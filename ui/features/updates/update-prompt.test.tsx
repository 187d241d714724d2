import { NO_ROOM_FOR_UPDATE } from '@korvano/shared/bridge/updates.ts';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, onTestFinished, test, vi } from 'vitest';
import { installBridge, updateState } from '../../testing/install-bridge.ts';
import { UpdatePrompt } from './update-prompt.tsx';

test('a restart can be put off until it is required, and a failure lets the person go on', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const installUpdate = vi.fn(async () => {});
  const downloadUpdate = vi.fn(async () => {});
  const { emit } = installBridge({ app: { installUpdate, downloadUpdate } });
  const { unmount } = await act(async () => render(<UpdatePrompt />));
  const tell = (state: Parameters<typeof updateState>[0]) =>
    act(async () => emit('onUpdateState', updateState({ version: '2.0.0', ...state })));
  const button = (name: string) => screen.queryByRole('button', { name });

  await tell({ status: 'downloading', percent: 40 });
  expect(screen.queryByRole('dialog')).toBeNull();
  await tell({ status: 'ready', deadline: Date.now() });
  await screen.findByText(/^Korvano 2\.0\.0 is ready\. .* You can wait until /);
  await userEvent.click(screen.getByRole('button', { name: 'Later' }));
  await tell({ status: 'ready' });
  expect(button('Restart now')).toBeNull();

  // A lock begins a new page.
  unmount();
  const nextPage = await act(async () => render(<UpdatePrompt />));
  await tell({ status: 'ready' });
  expect(button('Restart now')).toBeNull();
  nextPage.unmount();
  vi.setSystemTime(Date.now() + 4 * 3_600_000);
  await act(async () => render(<UpdatePrompt />));
  await tell({ status: 'ready' });
  expect(button('Restart now')).not.toBeNull();

  await tell({ status: 'ready', mandatory: true });
  expect([button('Later'), button('Remind me later')]).toEqual([null, null]);
  await userEvent.keyboard('{Escape}');
  await userEvent.click(screen.getByRole('button', { name: 'Restart now' }));
  expect(installUpdate).toHaveBeenCalledOnce();
});

test('an update without room asks for room, and not for a connection', async () => {
  const getUpdateState = async () =>
    updateState({ status: 'error', errorStep: 'download', error: NO_ROOM_FOR_UPDATE });
  installBridge({ app: { getUpdateState } });
  await act(async () => render(<UpdatePrompt />));
  expect((await screen.findByRole('dialog')).textContent).toMatch(/Make some room/);
  expect(screen.queryByText(/internet connection/)).toBeNull();
});

test.each([
  ['download', false, 1, 0],
  ['install', false, 0, 1],
] as const)(
  'trying a failed %s again asks for the same',
  async (errorStep, installFailed, downloads, installs) => {
    const installUpdate = vi.fn(async () => {});
    const downloadUpdate = vi.fn(async () => {});
    const getUpdateState = async () => updateState({ status: 'error', errorStep, installFailed });
    installBridge({ app: { installUpdate, downloadUpdate, getUpdateState } });
    await act(async () => render(<UpdatePrompt />));
    await userEvent.click(await screen.findByRole('button', { name: 'Try again' }));
    expect([downloadUpdate.mock.calls.length, installUpdate.mock.calls.length]).toEqual([
      downloads,
      installs,
    ]);
  },
);
