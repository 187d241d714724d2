import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { App } from '../../app/app.tsx';
import { installBridge, vaultStatus } from '../../testing/install-bridge.ts';
import { redirectFor } from './use-route-guard.ts';

const lock = vi.fn(async (_reason?: string) => ({ locked: true }));
const getStatus = vi.fn(async () => vaultStatus());

beforeEach(() => {
  lock.mockClear();
  getStatus.mockReset().mockResolvedValue(vaultStatus());
});
afterEach(() => {
  location.hash = '';
});

const FRESH = { loading: false, isSetup: false, isUnlocked: false };
const LOCKED = { ...FRESH, isSetup: true };
const OPEN = { ...LOCKED, isUnlocked: true };

test.each([
  [{ ...FRESH, loading: true }, '/vault', undefined],
  [FRESH, '/vault', '/setup/start'],
  [FRESH, '/setup/welcome', undefined],
  [FRESH, '/setup/secure-access', '/setup/start'],
  [LOCKED, '/setup/complete', '/setup/secure-access'],
  [LOCKED, '/setup/secure-access', undefined],
  [OPEN, '/', '/vault'],
  [OPEN, '/setup/secure-access', '/vault'],
  [OPEN, '/setup/complete', undefined],
])('%o at %s goes to %s', (status, path, target) => {
  expect(redirectFor(status, path)).toBe(target);
});

test.each([
  ['an open vault', { isUnlocked: true }, '/vault/trash', '#/vault'],
  ['a locked vault', { isUnlocked: false }, '/vault', '#/setup/secure-access'],
  ['the first run', { isSetup: false, isUnlocked: false }, '/setup/welcome', '#/setup/welcome'],
])('a link to unlock leads %s to where it can go on', async (_state, status, from, target) => {
  getStatus.mockResolvedValue(vaultStatus(status));
  location.hash = from;
  const { emit } = installBridge({ auth: { lock, getStatus } });
  await act(async () => render(<App />));
  await act(async () => emit('onDeepLink', { route: 'unlock', section: null }));
  expect(location.hash).toBe(target);
});

test('a link from outside selects its screen, at a locked vault once it is open', async () => {
  getStatus.mockResolvedValue(vaultStatus({ isUnlocked: false }));
  const { emit } = installBridge({ auth: { lock, getStatus, unlock: async () => ({ unlocked: true }) } });
  // The link that starts the application comes before the vault's state is known.
  render(<App />);
  act(() => emit('onDeepLink', { route: 'settings', section: 'autofill' }));
  await act(async () => {});
  expect(location.hash).toBe('#/setup/secure-access');

  // The settings take the section from their address as soon as they are drawn.
  const pushState = vi.spyOn(history, 'pushState');
  getStatus.mockResolvedValue(vaultStatus());
  await userEvent.type(screen.getByLabelText('Master password'), 'open sesame{Enter}');
  await waitFor(() =>
    expect(pushState.mock.calls.map(([, , address]) => address)).toEqual(['#/settings?section=autofill']),
  );
  pushState.mockRestore();
});

test('a lock by the main process shows the lock screen and keeps its reason', async () => {
  const { emit } = installBridge({ auth: { lock, getStatus } });
  await act(async () => render(<App />));
  expect(location.hash).toBe('#/vault');
  const lockReason = 'auto_lock_idle';
  getStatus.mockResolvedValue(vaultStatus({ isUnlocked: false, lockedAt: '2026-01-05', lockReason }));
  await act(async () => emit('onForceLock', lockReason));
  expect(lock.mock.calls).toEqual([[lockReason]]);
  expect(location.hash).toBe('#/setup/secure-access');
  expect(screen.getByText('It locked because the computer was not in use.')).toBeDefined();
});

test('a lock from a screen names no reason, and its own echo locks nothing again', async () => {
  const { emit } = installBridge({ auth: { lock, getStatus } });
  lock.mockImplementationOnce(async () => {
    emit('onForceLock', 'unattributed');
    return { locked: true };
  });
  await act(async () => render(<App />));
  await userEvent.click(screen.getByRole('button', { name: 'Lock vault' }));
  expect(lock.mock.calls).toEqual([[undefined]]);
});

test('a vault that could not be locked stays on the screen and says so', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  installBridge({ auth: { lock, getStatus } });
  lock.mockRejectedValueOnce(new Error('The phone sync did not stop.'));
  await act(async () => render(<App />));
  await userEvent.click(screen.getByRole('button', { name: 'Lock vault' }));
  expect(location.hash).toBe('#/vault');
  expect(await screen.findByText('The phone sync did not stop.')).toBeDefined();
  vi.restoreAllMocks();

  // A message may name a document: it goes with the open vault.
  await userEvent.click(screen.getByRole('button', { name: 'Lock vault' }));
  await expect.poll(() => screen.queryByText('The phone sync did not stop.')).toBeNull();
});

test('areas that the build has are asked, and one that fails keeps no other from the screen', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const vault = {
    getLibraryOverview: vi.fn(async () => ({})),
    listProcessingQueue: () => Promise.reject(new Error('No rows.')),
    getQueueStats: async () => ({ pending: 0, failed: 0 }),
  };
  installBridge({ auth: { lock, getStatus }, vault });
  await act(async () => render(<App />));
  expect(vault.getLibraryOverview).toHaveBeenCalled();
  expect(console.error).toHaveBeenCalledWith('[vault-sync-presenter] initial refresh failed:', 'No rows.');
  vi.restoreAllMocks();
});

test('whoever goes on at once after an unlock is not led back', async () => {
  let tellDraft = (_draft: null) => {};
  const findDraft = () =>
    new Promise<null>((resolve) => {
      tellDraft = resolve;
    });
  const unlock = async () => void getStatus.mockResolvedValue(vaultStatus());
  getStatus.mockResolvedValue(vaultStatus({ isUnlocked: false }));
  installBridge({ auth: { lock, getStatus, unlock }, documents: { findDraft } });
  await act(async () => render(<App />));
  await userEvent.type(screen.getByLabelText('Master password'), 'four calm grey herons{Enter}');
  await userEvent.click(await screen.findByRole('link', { name: 'Trash' }));
  await act(async () => tellDraft(null));
  expect(location.hash).toBe('#/vault/trash');
});

test('a lock in the middle of a refresh is no failure', async () => {
  const complain = vi.spyOn(console, 'error').mockImplementation(() => {});
  const refuse = () => Promise.reject(Object.assign(new Error('Vault is locked.'), { code: 'vault_locked' }));
  installBridge({
    auth: { lock, getStatus },
    vault: { getLibraryOverview: refuse, listLibraryRange: refuse, getQueueStats: refuse },
  });
  await act(async () => render(<App />));
  expect(screen.queryByText('Your documents could not be listed')).toBeNull();
  expect(complain).not.toHaveBeenCalled();
  complain.mockRestore();
});

test('the Edit menu learns what the focused field can do, and nothing twice', async () => {
  const setMenuEditState = vi.fn();
  getStatus.mockResolvedValue(vaultStatus({ isUnlocked: false }));
  installBridge({ auth: { lock, getStatus }, app: { setMenuEditState } });
  await act(async () => render(<App />));
  await userEvent.type(await screen.findByLabelText('Master password'), 'secret');
  await expect
    .poll(() => setMenuEditState)
    .toHaveBeenLastCalledWith(expect.objectContaining({ canPaste: true, canCopy: false, canCut: false }));
  const states = setMenuEditState.mock.calls.map(([state]) => JSON.stringify(state));
  expect(states.some((state, index) => state === states[index - 1])).toBe(false);
});
