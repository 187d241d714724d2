import type { DuplicateCluster, DuplicateRequest } from '@korvano/shared/bridge/relationships.ts';
import { act, render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { App } from '../../app/app.tsx';
import { installBridge } from '../../testing/install-bridge.ts';

beforeEach(() => {
  Element.prototype.scrollIntoView = vi.fn();
});
afterEach(() => {
  location.hash = '';
  localStorage.clear();
});

const clusterOf = (relationType: 'duplicate_exact' | 'version_of', ...ids: readonly string[]) =>
  ({
    id: `cluster-${ids.join('')}`,
    size: ids.length,
    averageScore: 1,
    relationTypes: [relationType],
    edgeSummary: { exactDuplicateCount: 0, maxDuplicateScore: 0, maxVersionScore: 1 },
    latestDocumentId: null,
    documents: ids.map((id) => ({ id, originalName: `${id}.pdf`, extension: '.pdf', docType: null })),
  }) as unknown as DuplicateCluster;

async function openOrganize(clusters: DuplicateCluster[], areas = {}, decide = async () => {}) {
  const decisions: string[] = [];
  installBridge({
    organization: {
      listClusters: async () => [...clusters],
      listWithheldDuplicates: async () => [],
      resolveDuplicate: async (
        id: string,
        { action, targetDocumentId, latestDocumentId }: DuplicateRequest,
      ) => {
        await decide();
        decisions.push([action, id, targetDocumentId, latestDocumentId].filter(Boolean).join(' '));
        clusters.length = 0;
      },
    },
    ...areas,
  });
  location.hash = '#/vault/organize?panel=duplicates';
  await act(async () => render(<App />));
  return decisions;
}

const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

test('a group of three is settled with a decision for each two of them', async () => {
  const decisions = await openOrganize([clusterOf('duplicate_exact', 'a', 'b', 'c')]);
  await screen.findByText('1 match');
  expect(location.hash).toBe('#/vault/organize');
  await press('Keep All Documents');
  await screen.findByText(/^All 3 documents are kept/);
  expect(decisions).toEqual(['keep_both a b', 'keep_both a c', 'keep_both b c']);
  await screen.findByText('No duplicate groups need review');
});

test('the latest of three versions is marked over both others, which stay', async () => {
  const decisions = await openOrganize([clusterOf('version_of', 'a', 'b', 'c')]);
  await press('Mark Latest: b.pdf');
  await screen.findByText('"b.pdf" is marked as the latest.');
  expect(decisions).toEqual(['set_latest b a b', 'set_latest b c b', 'keep_both a c']);
});

test('a decision that is not stored says so, and the group stays', async () => {
  const refuse = vi.fn(async () => {}).mockRejectedValueOnce(new Error('The disk is full.'));
  const clusters = [clusterOf('duplicate_exact', 'a', 'b')];
  await openOrganize(clusters, {}, refuse);
  await press('Keep All Documents');
  await screen.findByText('The disk is full.');
  await press('Keep All Documents');
  await screen.findByText(/^Both documents are kept/);
});

test('a copy that was moved to the trash can be taken back', async () => {
  const both = clusterOf('duplicate_exact', 'a', 'b');
  const clusters = [both];
  await openOrganize(clusters, {
    vault: {
      deleteDocument: async () => clusters.pop(),
      restoreDocument: async () => clusters.push(both),
    },
  });
  await press('Move to Trash: a.pdf');
  const question = await screen.findByRole('alertdialog', { name: 'Move "a.pdf" to Trash?' });
  await userEvent.click(within(question).getByRole('button', { name: 'Move to Trash' }));
  await screen.findByText('No duplicate groups need review');
  await press('Undo');
  await screen.findByText('1 match');
});
