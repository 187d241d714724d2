import { expect, test, vi } from 'vitest';
import { sendModelProgress } from './send-model-progress.ts';

test('a line that is cut right after a piece of a file is told, and not every piece is', () => {
  const send = vi.fn();
  const tell = sendModelProgress({ sender: { send } } as never);
  const counts = { downloadedBytes: 4, totalBytes: 9, percent: 44 };
  for (const state of ['downloading', 'downloading', 'retrying', 'downloading'] as const) {
    const assets = [{ ...counts, id: 'search', label: 'Search', state }];
    tell({ ...counts, type: 'parallel', state: 'downloading', overallPercent: 44, assets });
  }
  expect(send.mock.calls.map(([, { assets }]) => assets[0].state)).toEqual([
    'downloading',
    'retrying',
    'downloading',
  ]);
});
