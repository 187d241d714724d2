/*
 * Renders the whole app at the autofill section of the settings over a faked bridge, and checks
 * the words on the page. The first test gives the bridge no autofill part and expects the notice
 * without a switch. The second starts from a registration with problems, then repairs it and adds
 * an extension by clicks. Its fakes answer with what holds after the change, and the panel has to
 * follow those answers.
 */
import type { AutofillState } from '@korvano/shared/bridge/autofill.ts';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, test, vi } from 'vitest';
import { App } from '../../../app/app.tsx';
import { installBridge } from '../../../testing/install-bridge.ts';

/**
 * Has neither an at sign nor a hyphen, so the settings hook sorts it under chromium.
 */
const CHROMIUM_ID = 'abcdefghijklmnopabcdefghijklmnop';

Element.prototype.scrollIntoView = () => {};

/**
 * Both problems lead to the same mendable finding, which is what brings up the "Set up" button.
 */
const STATE: AutofillState = {
  enabled: true,
  registration: {
    healthy: false,
    problems: ['wrapper_missing', 'no_browser_registered'],
    browsers: [{ browser: 'Chrome', registered: false }],
    hostScriptPath: '',
    wrapperPath: '',
  },
  pairings: [],
  biometric: { available: false, enrolled: false, hardwareBacked: false },
  extensionIds: { chromium: [], firefox: [] },
};

afterEach(() => {
  // The location outlives a test, so the next one would otherwise start in this section.
  location.hash = '';
});

async function openPanel(autofill?: Readonly<Record<string, unknown>>) {
  // The test's own methods are spread last and so win over the default getState.
  installBridge(autofill && { autofill: { getState: async () => STATE, ...autofill } });
  location.hash = '#/settings?section=autofill';
  await act(async () => render(<App />));
  await screen.findByText('Logins in your browser');
}

test('a build that fills nothing in says so, and offers no control for it', async () => {
  await openPanel();
  await screen.findByText('Not part of this version');
  expect(screen.queryByRole('switch', { name: 'Fill logins into web pages' })).toBeNull();
});

test('what keeps logins from being filled in is told with what mends it', async () => {
  const { registration } = STATE;
  const repair = vi.fn(async () => ({
    ...registration,
    problems: [],
    browsers: [{ browser: 'Chrome', registered: true }],
  }));
  // Of these two problems the unsupported platform ranks first, so its title is the one expected
  // below.
  const addExtensionId = vi.fn(async () => ({
    ...STATE,
    registration: { ...registration, problems: ['platform_unsupported', 'no_browser_registered'] },
    extensionIds: { chromium: [CHROMIUM_ID], firefox: [] },
  }));
  await openPanel({ repair, addExtensionId });
  await userEvent.click(await screen.findByRole('button', { name: 'Set up' }));
  await screen.findByText('Your browsers can find Korvano');

  // The leading space is typed on purpose: the call must get the ID without it.
  await userEvent.type(screen.getByLabelText('Extension ID'), ` ${CHROMIUM_ID}`);
  await userEvent.click(screen.getByRole('button', { name: 'Allow' }));
  expect(addExtensionId).toHaveBeenCalledWith(CHROMIUM_ID, 'chromium');
  await screen.findByText("Korvano can't reach the browsers of this system");
  await screen.findByRole('button', { name: `Remove the extension ${CHROMIUM_ID}` });
});
