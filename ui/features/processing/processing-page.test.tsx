/*
 * Renders the whole app at the Processing route against a stubbed bridge and drives it as a person
 * would. `openProcessing` installs the bridge, sets the hash, mounts the app and waits for the
 * heading; each test hands it a queue of made-up entries and finds the controls by their
 * accessible names. Covered are the answers to a stop, rows that hold still under the pointer, and
 * the order and buttons of the rows.
 */
import { act, render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, test, vi } from 'vitest';
import { App } from '../../app/app.tsx';
import { installBridge } from '../../testing/install-bridge.ts';

afterEach(() => {
  location.hash = '';
});

/**
 * A queued entry that has not begun. `more` is spread last, so it can replace any default, as
 * `status: 'failed'` does.
 */
const entry = (id: string, more: object = {}) => ({
  id,
  originalName: `${id}.pdf`,
  status: 'queued',
  processingJobStatus: 'queued',
  processingJobCreatedAt: '2026-01-01',
  importedAt: '2026-01-01',
  pipelineProgress: { percent: 0 },
  ...more,
});

const rerunDocumentExtraction = vi.fn(async () => ({ queued: true }));

/**
 * A queue given as a function is read anew at each bridge call, so a test can swap the list while
 * the app is open. Whatever stands in `vault` replaces the default answers.
 */
async function openProcessing(
  queue: readonly object[] | (() => readonly object[]),
  vault: Readonly<Record<string, unknown>> = {},
) {
  const read = () => (typeof queue === 'function' ? queue() : queue);
  const bridge = installBridge({
    vault: {
      listProcessingQueue: async () => read(),
      getQueueStats: async () => ({ pending: read().length, failed: 2, paused: false, pausedBy: [] }),
      ...vault,
    },
    maintenance: { rerunDocumentExtraction },
  });
  location.hash = '#/vault/scan';
  await act(async () => render(<App />));
  await screen.findByRole('heading', { name: 'Processing' });
  return bridge;
}

test('a stop tells what really became of the document', async () => {
  // The answers are used up in this order, one for each click, and must match the order of the
  // messages in the loop below.
  const cancelProcessing = vi
    .fn()
    .mockResolvedValueOnce({ cancelled: true, was: 'queued' })
    .mockResolvedValueOnce({ cancelled: true, was: 'processing' })
    .mockResolvedValueOnce({ cancelled: false, reason: 'not_processing' })
    .mockRejectedValueOnce(new Error('Vault is locked.'));
  await openProcessing([entry('lease')], { cancelProcessing });
  const stop = await screen.findByRole('button', { name: 'Stop processing lease.pdf' });
  for (const message of [
    'Stopped reading "lease.pdf".',
    'Stopping "lease.pdf" — this finishes the step it is on, then stops.',
    'This document is no longer being processed.',
    'Vault is locked.',
  ]) {
    await userEvent.click(stop);
    await screen.findByText(message);
    // Only the second message starts with this word, so Read Again is pressed in that round alone
    // and the exact count below holds.
    if (!message.startsWith('Stopping')) continue;
    await userEvent.click(screen.getByRole('button', { name: 'Read Again' }));
    expect(rerunDocumentExtraction).toHaveBeenCalledExactlyOnceWith('lease');
    await screen.findByText('"lease.pdf" will be read again.');
  }
});

test('no document moves under the hand of a person who is about to press its button', async () => {
  let queue = ['first', 'second', 'third'].map((id) => entry(id));
  const { emit } = await openProcessing(() => queue);
  const second = await screen.findByRole('button', { name: 'Stop processing second.pdf' });
  const list = () => [...document.querySelectorAll('.processingRow')].map((row) => row.textContent);
  const change = async (now: typeof queue) => {
    queue = now;
    await act(async () => emit('onDataChanged', { kind: 'processing' }));
  };
  const broken = entry('second', { status: 'failed', processingJobStatus: 'failed' });

  const hand = userEvent.setup();
  await hand.hover(second);
  // Both first and second are missing now. By turn, early would stand above third, since
  // "2026-01-01 early" sorts before "2026-01-01 third", but under the pointer it goes below the
  // last row.
  await change([entry('third'), entry('early', { importedAt: '2025-01-01' })]);
  await waitFor(() => expect(screen.queryByRole('button', { name: /first\.pdf/ })).toBeNull());
  const names = list().map((text) => text?.match(/\w+\.pdf/)?.[0]);
  expect(names).toEqual(['first.pdf', 'second.pdf', 'third.pdf', 'early.pdf']);
  await change([entry('third'), broken]);
  // The text of a row is its name followed at once by its detail, so the lookahead tells a row
  // that has moved to the other list from one that is gone.
  await waitFor(() => expect(list()[1]).toMatch(/^second\.pdf(?!No longer)/));
  expect(screen.queryByRole('button', { name: 'Retry second.pdf' })).toBeNull();

  // Off the lists, the rows are built afresh: second goes to its own list and gets its button,
  // while first and early drop out.
  await hand.hover(screen.getByRole('heading', { name: 'Processing' }));
  await screen.findByRole('button', { name: 'Retry second.pdf' });
  expect(list()).toHaveLength(2);
});

test('what needs the person comes first, each with its own way on', async () => {
  const retryFailedDocument = vi.fn(async () => ({ ok: true }));
  await openProcessing(
    [
      entry('late', { processingJobCreatedAt: '2026-01-02' }),
      entry('early', { processingWaitReason: 'system_resources' }),
      entry('broken', { status: 'failed', processingJobStatus: 'failed' }),
      entry('secret', { status: 'password_required', processingJobStatus: null }),
      entry('zigzag', {
        status: 'failed',
        processingJobStatus: 'failed',
        pipelineProgress: { percent: 0, isFinal: true },
      }),
    ],
    { retryFailedDocument },
  );
  await screen.findByRole('button', { name: 'Unlock secret.pdf' });
  const main = within(screen.getByRole('main'));
  // The pattern takes only the buttons that open a document; a label such as "Retry broken.pdf"
  // holds more than the file name.
  const documents = main.getAllByRole('button', { name: /^\w+\.pdf$/ }).map((row) => row.textContent);
  expect(documents).toEqual(['broken.pdf', 'secret.pdf', 'zigzag.pdf', 'early.pdf', 'late.pdf']);
  // Its file is damaged: no second reading mends that.
  expect(main.queryByRole('button', { name: 'Retry zigzag.pdf' })).toBeNull();
  expect(main.getByRole('button', { name: 'Continue now with early.pdf' })).toBeDefined();
  await userEvent.click(main.getByRole('button', { name: 'Retry broken.pdf' }));
  expect(retryFailedDocument).toHaveBeenCalledExactlyOnceWith('broken');
});
