/*
 * Runs the whole app against a fake bridge to check how the developer settings are unlocked, and
 * that they stay hidden where they aren't offered. Each test opens the profile page first, with
 * the bridge areas it needs.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, test, vi } from 'vitest';
import { App } from '../../../app/app.tsx';
import { installBridge } from '../../../testing/install-bridge.ts';

// jsdom has no scrollIntoView, so a call to it would throw without this stub.
Element.prototype.scrollIntoView = () => {};

// The tests share one location, so the route of one must not carry over to the next.
afterEach(() => {
  location.hash = '';
});

/**
 * Answers the status requests of both maintenance jobs, so that their rows find a job at rest.
 */
const idle = async () => ({ state: 'idle', jobId: null, lastError: '' });
const JOBS = { getGuardedBackfillStatus: idle, getReaderReprocessStatus: idle };

/**
 * The bridge and the hash have to be in place before the app renders, since its first render may
 * already read them.
 */
async function openProfile(areas: Parameters<typeof installBridge>[0]) {
  installBridge(areas);
  location.hash = '#/settings?section=profile-details';
  await act(async () => render(<App />));
  await screen.findByText('Profile Details');
}

// Six taps leave 7 - 6 = 1 missing, which gives the hint in the singular and still no link. The
// seventh brings the link.
test('seven taps on the avatar open the developer settings, whose switches wait for a restart', async () => {
  const setOverrides = vi.fn(async () => ({}));
  await openProfile({ e2e: {}, featureFlags: { setOverrides }, maintenance: JOBS });
  const avatar = screen.getByRole('button', { name: 'Profile avatar' });
  for (let tap = 1; tap <= 6; tap++) await userEvent.click(avatar);
  await screen.findByText('1 more tap to unlock developer settings...');
  expect(screen.queryByRole('link', { name: 'Developer' })).toBeNull();
  await userEvent.click(avatar);
  await userEvent.click(await screen.findByRole('link', { name: 'Developer' }));
  await userEvent.click(await screen.findByRole('switch', { name: 'Answers in the search' }));
  expect(setOverrides).toHaveBeenCalledWith({ searchCitedAnswers: true });
  await screen.findByRole('button', { name: 'Restart App Now' });
});

test('a released build has no such settings', async () => {
  // The stored unlock is set on purpose: it must not be enough by itself to show the link.
  localStorage.setItem('korvano.developerModeUnlocked', 'true');
  await openProfile({});
  expect(screen.queryByRole('button', { name: 'Profile avatar' })).toBeNull();
  expect(screen.queryByRole('link', { name: 'Developer' })).toBeNull();
});
