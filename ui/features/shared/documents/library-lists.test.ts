import type { LibraryDocument, LibraryPart } from '@korvano/shared/bridge/library.ts';
import { beforeEach, expect, test, vi } from 'vitest';
import { installBridge } from '../../../testing/install-bridge.ts';
import { libraryAnswers } from '../../../testing/library-answers.ts';
import { sampleDocument } from '../../../testing/sample-documents.ts';
import { LibraryLists } from './library-lists.ts';

const ALL: LibraryPart = {};
let documents: LibraryDocument[];
let listLibraryRange: ReturnType<typeof vi.fn>;
let lists: LibraryLists;

beforeEach(() => {
  documents = Array.from({ length: 1_000 }, (_, index) => sampleDocument({ id: `d${index}` }));
  const answers = libraryAnswers(async () => [...documents]);
  listLibraryRange = vi.fn(answers.listLibraryRange);
  installBridge({ vault: { ...answers, listLibraryRange } });
  lists = new LibraryLists();
});

const idsAt = (...places: readonly number[]) => places.map((place) => lists.documentsOf(ALL)?.[place]?.id);
const rangesAsked = () => listLibraryRange.mock.calls.map(([, start, count]) => [start, count]);

test('only what is in sight is fetched, once', async () => {
  lists.watch(ALL);
  await expect.poll(() => lists.documentsOf(ALL)).toHaveLength(1_000);
  lists.show(ALL, 930, 999);
  lists.show(ALL, 940, 999);
  await expect.poll(() => idsAt(0, 500, 999)).toEqual(['d0', undefined, 'd999']);
  expect(rangesAsked()).toEqual([
    [0, 50],
    [900, 100],
  ]);
});

test('what moved in the list stands in its new place, also when a scroll is the first to learn of it', async () => {
  lists.watch(ALL);
  await expect.poll(() => idsAt(0)).toEqual(['d0']);
  documents.unshift(sampleDocument({ id: 'new' }));
  lists.show(ALL, 0, 99);
  await expect.poll(() => idsAt(0, 1, 99)).toEqual(['new', 'd0', 'd98']);
});

test('a list that was left is there at once and current soon, and a lock leaves nothing', async () => {
  const leave = lists.watch(ALL);
  await expect.poll(() => idsAt(0)).toEqual(['d0']);
  leave();
  documents.shift();
  await lists.refresh();
  expect(idsAt(0)).toEqual(['d0']);
  lists.watch(ALL);
  await expect.poll(() => idsAt(0)).toEqual(['d1']);

  const late = lists.refresh();
  lists.forgetAll();
  await late;
  expect(lists.documentsOf(ALL)).toBeNull();
});
