/*
 * Takes the search index section through one repair, from an incomplete index to a complete one.
 * The hook and the section are the real ones; only the bridge is replaced.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test } from 'vitest';
import { installBridge } from '../../../testing/install-bridge.ts';
import { SearchIndexSection } from './search-index-section.tsx';
import { useSearchIndex } from './use-search-index.ts';

function Section() {
  return <SearchIndexSection {...useSearchIndex()} />;
}

test('the index is repaired under the eyes of the person, who then reads that it is whole', async () => {
  const health = (indexedDocuments: number) => ({
    totalDocuments: 3,
    indexedDocuments,
    semanticAvailable: false,
    keyword: { issues: indexedDocuments < 3 ? ['1 document is not in the keyword index yet.'] : [] },
    semantic: { issues: ['Semantic search is not configured.'] },
  });
  // Read anew at each health request. It starts at 2 of 3, which yields the keyword issue, and the
  // polled status raises it to 3, so the health loaded after the repair has none.
  let indexed = 2;
  const statuses = [
    { jobId: 'a', state: 'running', scanned: 3, processed: 1 },
    { jobId: 'a', state: 'completed', scanned: 3, processed: 3 },
  ];
  installBridge({
    vault: { getSearchHealth: async () => health(indexed) },
    maintenance: {
      startSearchRepair: async () => statuses[0],
      getSearchRepairStatus: async (jobId?: string) => {
        // On mount the hook asks without an id whether a repair is running already; idle keeps it
        // from following one.
        if (!jobId) return { jobId: null, state: 'idle' };
        indexed = 3;
        return statuses[1];
      },
    },
  });
  await act(async () => render(<Section />));
  await screen.findByText('1 document is not in the keyword index yet.');
  await userEvent.click(screen.getByRole('button', { name: 'Repair index' }));
  // Comes from the started status, which is shown before the first poll.
  await screen.findByText('1 of 3 documents done.');
  await screen.findByText(/^3 of 3 documents indexed for keyword search/);
  expect(screen.getByRole<HTMLButtonElement>('button', { name: 'Repair index' }).disabled).toBe(false);
});
