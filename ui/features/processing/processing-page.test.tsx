import { act, render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, test, vi } from 'vitest';
import { App } from '../../app/app.tsx';
import { installBridge } from '../../testing/install-bridge.ts';

afterEach(() => {
  location.hash = '';
});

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

async function openProcessing(queue: readonly object[], vault: Readonly<Record<string, unknown>> = {}) {
  const stats = { pending: queue.length, failed: 2, paused: false, pausedBy: [] };
  installBridge({
    vault: { listProcessingQueue: async () => queue, getQueueStats: async () => stats, ...vault },
  });
  location.hash = '#/vault/scan';
  await act(async () => render(<App />));
  await screen.findByRole('heading', { name: 'Processing' });
}

test('a stop tells what really became of the document', async () => {
  const cancelProcessing = vi
    .fn()
    .mockResolvedValueOnce({ cancelled: true, was: 'queued' })
    .mockResolvedValueOnce({ cancelled: true, was: 'processing' })
    .mockResolvedValueOnce({ cancelled: false, reason: 'not_processing' })
    .mockRejectedValueOnce(new Error('Vault is locked.'));
  await openProcessing([entry('lease')], { cancelProcessing });
  const stop = await screen.findByRole('button', { name: 'Stop processing lease.pdf' });
  for (const message of [
    'Processing stopped.',
    'Stopping — this finishes the step it is on, then stops.',
    'This document is no longer being processed.',
    'Vault is locked.',
  ]) {
    await userEvent.click(stop);
    await screen.findByText(message);
  }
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
  const documents = main.getAllByRole('button', { name: /^\w+\.pdf$/ }).map((row) => row.textContent);
  expect(documents).toEqual(['broken.pdf', 'secret.pdf', 'zigzag.pdf', 'early.pdf', 'late.pdf']);
  // Its file is damaged: no second reading mends that.
  expect(main.queryByRole('button', { name: 'Retry zigzag.pdf' })).toBeNull();
  expect(main.getByRole('button', { name: 'Continue now with early.pdf' })).toBeDefined();
  await userEvent.click(main.getByRole('button', { name: 'Retry broken.pdf' }));
  expect(retryFailedDocument).toHaveBeenCalledExactlyOnceWith('broken');
});
