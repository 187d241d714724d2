/*
 * Runs the two top bar popups against a fake bridge and a minimal session, with real routing in
 * memory. The tests work as a person does, by clicks and keys, and check where the focus goes,
 * what the bridge is asked and what the panels show. `openTopBar` has to come first in each test,
 * since it installs the bridge that the components fetch.
 */
import type { Notification } from '@korvano/shared/notifications/notification.ts';
import { act, render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { MemoryRouter, useLocation } from 'react-router';
import { expect, test, vi } from 'vitest';
import { installBridge } from '../../testing/install-bridge.ts';
import { SessionContext } from '../session/session-context.ts';
import type { Session } from '../session/use-session-presenter.ts';
import { usePopupDismissal } from '../shared/popups.ts';
import { NotificationCenter, ProcessingStatus } from './top-bar-panels.tsx';

/**
 * Unread by default; `more` overrides single fields, as with `readAt`.
 */
const notification = (id: string, more: Partial<Notification> = {}) => ({
  id,
  type: 'processing_ready',
  severity: 'success',
  title: `Document ready: ${id}`,
  body: '',
  route: `/vault/doc/${id}`,
  payload: {},
  readAt: null,
  createdAt: new Date().toISOString(),
  ...more,
});

/**
 * The path is written into an `output` element, whose implicit role is status, so that a test can
 * read where a click has led.
 */
function TopBar() {
  usePopupDismissal();
  const { pathname } = useLocation();
  return (
    <>
      <ProcessingStatus />
      <NotificationCenter />
      <output>{pathname}</output>
    </>
  );
}

async function openTopBar(
  notifications: Parameters<typeof installBridge>[0] = {},
  processingQueue: readonly object[] = [],
) {
  const bridge = installBridge(notifications);
  // Holds just the two fields that the processing button reads, hence the cast. The pending number
  // is the length of the whole queue, failed and locked entries included.
  const session = { state: { processingQueue, queueStats: { pending: processingQueue.length } } };
  const page = (
    <MemoryRouter>
      <SessionContext value={session as unknown as Session}>
        <TopBar />
      </SessionContext>
    </MemoryRouter>
  );
  // The asynchronous `act` lets promises that the first effects started settle before the test
  // goes on.
  await act(async () => render(page));
  return bridge;
}

const center = () => screen.findByRole('dialog', { name: 'Notifications' });

test('a notification leads to its screen and is read; the keyboard comes back to the button', async () => {
  const markRead = vi.fn(async () => null);
  await openTopBar({
    notifications: {
      list: async () => [notification('lease.pdf'), notification('tax.pdf', { readAt: 'then' })],
      getSummary: async () => ({ unread: 1 }),
      markRead,
    },
  });
  const button = await screen.findByRole('button', { name: 'Notifications: 1 unread update' });
  await userEvent.click(button);
  // The dialog itself takes the focus, as this panel has no text area to prefer.
  expect(document.activeElement).toBe(await center());
  await userEvent.keyboard('{Escape}');
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(document.activeElement).toBe(button);

  // Enter reopens the panel only because Escape has put the focus back on the button.
  await userEvent.keyboard('{Enter}');
  // The name begins with "Unread:" for a notification without `readAt`; the one for tax.pdf has
  // been read already.
  await userEvent.click(await within(await center()).findByRole('button', { name: /^Unread:.*lease/ }));
  expect(markRead).toHaveBeenCalledExactlyOnceWith('lease.pdf');
  expect(screen.getByRole('status').textContent).toBe('/vault/doc/lease.pdf');
});

test('dismissing one after the other needs nothing but Enter, and the list follows what is told', async () => {
  let listed = ['a', 'b', 'c'].map((id) => notification(id));
  // A placeholder until the bridge exists. `dismiss` reads the variable when it is called, so it
  // gets the real function that is assigned once the top bar is open.
  let emit: (name: string, payload: unknown) => void = () => {};
  const dismiss = vi.fn(async (id: string) => {
    listed = listed.filter((one) => one.id !== id);
    // Plays the part of the bridge telling of a change: the panel reads the list again and the
    // number falls from 3 to 2, then to 1.
    emit('onNotificationsChanged', { unread: listed.length });
  });
  ({ emit } = await openTopBar({ notifications: { list: async () => listed, dismiss } }));
  await userEvent.click(screen.getByRole('button', { name: 'Notifications' }));
  const first = await screen.findByRole('button', { name: 'Dismiss Document ready: a' });
  await act(async () => first.focus());
  await userEvent.keyboard('{Enter}');
  await screen.findByText('2 unread updates');
  // No focus call comes before this second Enter, so it reaches "b" only if the focus has moved on
  // to the next dismiss button by itself.
  await userEvent.keyboard('{Enter}');
  expect(dismiss.mock.calls).toEqual([['a'], ['b']]);
  await screen.findByText('1 unread update');
});

test('the processing panel shows the eight documents that changed last', async () => {
  const entry = (index: number, more: object = {}) => ({
    id: `d${index}`,
    originalName: `Paper ${index}.pdf`,
    status: 'queued',
    pipelineProgress: { percent: 0 },
    ...more,
  });
  // Makes 100 entries: one failed, one locked and 98 waiting, numbered 3 to 100.
  const queue = [
    entry(1, { status: 'failed' }),
    entry(2, { status: 'password_required' }),
    ...Array.from({ length: 98 }, (_, index) => entry(index + 3)),
  ];
  await openTopBar({}, queue);
  await userEvent.click(await screen.findByRole('button', { name: /^Processing: 100 documents/ }));
  const panel = within(screen.getByRole('dialog', { name: 'Processing status' }));
  const rows = panel.getAllByRole('listitem');
  // Eight rows remain of the 100: the failed one, the locked one and six that wait.
  expect(rows.map((row) => row.querySelector('span')?.textContent)).toEqual([
    'Failed',
    'Locked',
    ...Array(6).fill('0%'),
  ]);
  const bars = panel.getAllByRole('progressbar');
  // Seven bars for eight rows, because a locked document has none. The failed one is full, and the
  // waiting ones stand at the least width of 4 although their text says 0%.
  expect(bars.map((bar) => bar.getAttribute('aria-valuenow'))).toEqual(['100', ...Array(6).fill('4')]);
});
