import type { SuggestionAnswer } from '@korvano/shared/bridge/collections.ts';
import type { DuplicateCluster } from '@korvano/shared/bridge/relationships.ts';
import { act, render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { App } from '../../app/app.tsx';
import { installBridge } from '../../testing/install-bridge.ts';
import { sampleDetail } from '../../testing/sample-detail.ts';
import { sampleDocument } from '../../testing/sample-documents.ts';

beforeEach(() => {
  Element.prototype.scrollIntoView = vi.fn();
});
afterEach(() => {
  location.hash = '';
});

const clusterOf = (relationType: 'duplicate_exact' | 'version_of', ...ids: readonly string[]) =>
  ({
    id: `cluster-${ids.join('')}`,
    size: ids.length,
    averageScore: 1,
    relationTypes: [relationType],
    edgeSummary: { exactDuplicateCount: 0, maxDuplicateScore: 0, maxVersionScore: 1 },
    latestDocumentId: null,
    isLatestMarked: false,
    partDocumentIds: [],
    documents: ids.map((id) => ({ id, originalName: `${id}.pdf`, extension: '.pdf', docType: null })),
  }) as unknown as DuplicateCluster;

async function openOrganize(clusters: DuplicateCluster[], areas = {}, decide = async () => {}) {
  const decisions: string[] = [];
  installBridge({
    organization: {
      listClusters: async () => [...clusters],
      listWithheldDuplicates: async () => [],
      markLatest: async (id: string, earlier: readonly string[]) => {
        await decide();
        decisions.push(`latest ${id} of ${earlier.join(' ')}`);
        return {
          ok: true,
          undoId: clusters
            .splice(0)
            .map((cluster) => cluster.id)
            .join(),
        };
      },
      keepAllDocuments: async (ids: readonly string[]) => {
        await decide();
        decisions.push(`keep ${ids.join(' ')}`);
        const settled = clusters.splice(0);
        return { ok: true, undoId: settled.map(({ id }) => id).join() };
      },
      takeBackDecision: async (undoId: string) => clusters.push(clusterOf('duplicate_exact', undoId)),
    },
    ...areas,
  });
  location.hash = '#/vault/organize?panel=duplicates';
  await act(async () => render(<App />));
  return decisions;
}

const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

test('a group of three is settled with one word', async () => {
  const decisions = await openOrganize([clusterOf('duplicate_exact', 'a', 'b', 'c')]);
  await screen.findByText('1 match');
  expect(location.hash).toBe('#/vault/organize');
  await press('Keep All Documents');
  await screen.findByText(/^All 3 documents are kept/);
  expect(decisions).toEqual(['keep a b c']);
  await screen.findByText('No duplicate groups need review');
  await press('Undo');
  await screen.findByText('1 match');
  await screen.findByText('Undone. Everything is as it was before.');
});

test('the latest of three versions is marked over both others, which stay', async () => {
  const decisions = await openOrganize([clusterOf('version_of', 'a', 'b', 'c')]);
  await press('Mark Latest: b.pdf');
  await screen.findByText('"b.pdf" is marked as the latest.');
  expect(decisions).toEqual(['latest b of a c']);
  await press('Undo');
  await screen.findByText('1 match');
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

test('a person settles one group after the other with the same key', async () => {
  const clusters = [clusterOf('duplicate_exact', 'a', 'b'), clusterOf('duplicate_exact', 'c', 'd')];
  await openOrganize(clusters, {
    organization: {
      listClusters: async () => [...clusters],
      keepAllDocuments: async () => ({ ok: true, undoId: clusters.shift()?.id }),
    },
  });
  const [first] = await screen.findAllByRole('button', { name: 'Keep All Documents' });
  first?.focus();
  await userEvent.keyboard('{Enter}');
  await screen.findByText('1 match');
  await waitFor(() => expect(document.activeElement?.textContent).toBe('Keep All Documents'));
  await userEvent.keyboard('{Enter}');
  await screen.findByText('No duplicate groups need review');
});

test('a copy that was moved to the trash can be taken back', async () => {
  const both = clusterOf('duplicate_exact', 'a', 'b');
  const clusters = [both];
  await openOrganize(clusters, {
    vault: {
      deleteDocument: async () => clusters.pop(),
      restoreDocument: async () => {
        clusters.push(both);
        return { restored: {} };
      },
    },
  });
  await press('Move to Trash: a.pdf');
  const question = await screen.findByRole('alertdialog', { name: 'Move "a.pdf" to Trash?' });
  await userEvent.click(within(question).getByRole('button', { name: 'Move to Trash' }));
  await screen.findByText('No duplicate groups need review');
  await press('Undo');
  await screen.findByText('1 match');
});

const collectionOf = (id: string, name: string, kind: string, documentCount: number) => ({
  id,
  slug: id,
  name,
  kind,
  documentCount,
  description: null,
});

const entryOf = (documentId: string, ...suggestions: readonly object[]) => ({
  documentId,
  document: sampleDocument({ id: documentId }),
  suggestions,
});

test('a row is decided as its proposals want it, and a proposal that comes later is listed too', async () => {
  const told: string[] = [];
  const ofRule = { collectionId: 'tax', name: 'Tax', basis: 'document_type', labelId: 'l1' };
  const similar = { collectionId: 'house', name: 'House', basis: 'members' };
  const listCollectionSuggestions = vi
    .fn(async () => [entryOf('a', ofRule), entryOf('b', ofRule, similar), entryOf('c')])
    .mockResolvedValueOnce([entryOf('a', ofRule)]);
  installBridge({
    organization: {
      listCollections: async () => [collectionOf('tax', 'Tax', 'system', 1)],
      listCollectionSuggestions,
      prepareCollectionSuggestions: async () => ({ embedded: 3 }),
      answerSuggestions: async (answers: readonly SuggestionAnswer[]) => {
        for (const { documentId, action, labelId, collectionId, collectionName } of answers)
          told.push([action, documentId, labelId, collectionId, collectionName].filter(Boolean).join(' '));
        return { failures: [], undoId: 'last' };
      },
      takeBackDecision: async (undoId: string) => told.push(`take back ${undoId}`),
      saveCollectionReview: async (id: string, ids: readonly string[]) =>
        told.push(`review ${id} ${ids.join()}`),
    },
  });
  location.hash = '#/vault/organize?mode=review';
  await act(async () => render(<App />));
  await press('Reject a.pdf');
  await press('Reject b.pdf');
  await press('Accept b.pdf');
  await screen.findByText('"b.pdf" is filed in Tax and House.');
  await press('Undo');
  await press('Review c.pdf');
  await userEvent.click(await screen.findByRole('checkbox', { name: 'Tax' }));
  await press('Done');
  await screen.findByText('Your choice is listed. Accept it to file the document.');
  expect(told).toEqual([
    'reject a l1',
    'reject b tax Tax',
    'reject b house House',
    'accept b l1',
    'accept b house House',
    'take back last',
    'review c tax',
  ]);
});

test('"Done" keeps another name that is being typed for a collection', async () => {
  const updateCollection = vi.fn(async (_id: string, { name }: { name: string }) => ({ name }));
  installBridge({
    organization: {
      listCollections: async () => [collectionOf('lisbon', 'Lisbon', 'custom', 0)],
      updateCollection,
    },
  });
  location.hash = '#/vault/organize';
  await act(async () => render(<App />));
  await press('New Collection');
  await press('Rename Lisbon');
  await userEvent.type(await screen.findByLabelText('New name'), ' 2027');
  await press('Done');
  await expect.poll(() => screen.queryByLabelText('New name')).toBeNull();
  expect(updateCollection).toHaveBeenCalledExactlyOnceWith('lisbon', { name: 'Lisbon 2027' });
});

test('everything that is proposed is accepted with one press, which leaves alone what has no proposal', async () => {
  const ofRule = { collectionId: 'tax', name: 'Tax', basis: 'document_type', labelId: 'l1' };
  const answerSuggestions = vi.fn(async () => ({ failures: [], undoId: 'last' }));
  installBridge({
    organization: {
      listCollections: async () => [collectionOf('tax', 'Tax', 'system', 1)],
      listCollectionSuggestions: async () => [entryOf('a', ofRule), entryOf('b', ofRule), entryOf('c')],
      answerSuggestions,
    },
  });
  location.hash = '#/vault/organize?mode=review';
  await act(async () => render(<App />));
  await press('Accept All 2');
  await screen.findByText('2 documents filed as suggested.');
  const answerOf = (documentId: string, action: string) => ({ documentId, action, labelId: 'l1' });
  expect(answerSuggestions).toHaveBeenLastCalledWith([answerOf('a', 'accept'), answerOf('b', 'accept')]);

  await userEvent.click(screen.getByRole('checkbox', { name: 'Select b.pdf' }));
  await press('Reject 1');
  await screen.findByText('Suggestions for 1 document rejected. They won’t be made again.');
  expect(answerSuggestions).toHaveBeenLastCalledWith([answerOf('b', 'reject')]);
});

test('a document in two chosen collections is listed once, and the way back leads to the same ones', async () => {
  const documents: Readonly<Record<string, readonly string[]>> = { tax: ['a', 'b'], house: ['b', 'c'] };
  installBridge({
    organization: {
      listCollections: async () => [
        collectionOf('tax', 'Tax', 'system', 2),
        collectionOf('house', 'House', 'custom', 2),
        collectionOf('travel', 'Travel', 'system', 0),
      ],
      getCollectionDocuments: async (id: string) => documents[id]?.map((one) => sampleDocument({ id: one })),
    },
    documents: { getDetail: async () => sampleDetail() },
    vault: { listDocumentVersions: async () => [] },
  });
  location.hash = '#/vault/organize';
  await act(async () => render(<App />));
  await userEvent.type(await screen.findByRole('searchbox', { name: 'Find a collection' }), 'zebra');
  await screen.findByText('Nothing is called "zebra". Clear the search to see all 3 collections.');
  await userEvent.click(await screen.findByText('Clear search'));
  expect(screen.queryByRole('button', { name: /^Open Travel/ })).toBeNull();
  await press('Open Tax collection, 2 documents');
  await press('Collection filters, 1 selected');
  await userEvent.click(await screen.findByRole('button', { name: /^House/ }));
  const listed = () =>
    screen.findAllByRole('gridcell').then((cells) => cells.map((cell) => cell.ariaLabel?.slice(0, 1)));
  await expect.poll(listed).toEqual(['a', 'b', 'c']);
  const opened = screen.getByRole('gridcell', { name: /^c/ });
  // A double click presses twice before the page has changed.
  await act(async () => {
    opened.click();
    opened.click();
  });
  await press('Back');
  await vi.waitFor(async () => expect(await listed()).toEqual(['a', 'b', 'c']), { timeout: 15_000 });
});

test('a collection’s name that would be cut is refused before it is sent, and stays to be shortened', async () => {
  const createCollection = vi.fn(async ({ name }: { name: string }) => ({ name }));
  installBridge({
    organization: {
      listCollections: async () => [collectionOf('tax', 'Tax', 'system', 2)],
      createCollection,
    },
  });
  location.hash = '#/vault/organize';
  await act(async () => render(<App />));
  await press('New Collection');
  const field = await screen.findByLabelText('New collection');
  await userEvent.click(field);
  // Each takes two of the bytes that devices keep.
  await userEvent.paste('ä'.repeat(128));
  await press('Add');
  await screen.findByText(/^Collection name can be at most 255 characters\./);
  expect(createCollection).not.toHaveBeenCalled();
  await userEvent.type(field, '{Backspace}{Enter}');
  expect(createCollection).toHaveBeenCalledExactlyOnceWith({ name: 'ä'.repeat(127) });
});

test('"Done" keeps a typed name too, which no refusal and no deletion takes away', async () => {
  const createCollection = vi
    .fn(async ({ name }: { name: string }) => ({ name }))
    .mockRejectedValueOnce(new Error('You have a collection of this name already.'));
  let collections = [collectionOf('tax', 'Tax', 'system', 2), collectionOf('lisbon', 'Lisbon', 'custom', 0)];
  const deleteCollection = async (deleted: string) => {
    collections = collections.filter(({ id }) => id !== deleted);
    return { ok: true, id: deleted };
  };
  installBridge({
    organization: { listCollections: async () => collections, createCollection, deleteCollection },
  });
  location.hash = '#/vault/organize';
  await act(async () => render(<App />));
  await press('New Collection');
  const field = await screen.findByLabelText('New collection');
  await userEvent.type(field, 'Porto ');
  await press('Done');
  await screen.findByText('You have a collection of this name already.');
  await press('Delete Lisbon');
  await press('Delete Collection');
  await expect.poll(() => screen.queryByText('Lisbon')).toBeNull();
  expect(screen.getByLabelText('New collection')).toHaveProperty('value', 'Porto ');
  await press('Done');
  await expect.poll(() => screen.queryByLabelText('New collection')).toBeNull();
  expect(createCollection.mock.calls).toEqual([[{ name: 'Porto' }], [{ name: 'Porto' }]]);
});
