/*
 * Follows one note through saving, cutting, typing on and deleting, and checks the audit events
 * that this leaves.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openTestStore } from '../testing/test-store.ts';
import { insertDocument } from '../testing/test-vault.ts';

// Only `Date` is faked: the test can move the clock past the time of one writing, while real
// timers keep running.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

test('a note is kept, cut and deleted, and its text stays out of the audit log', () => {
  const { store } = openTestStore();
  insertDocument(store.db, 'a');
  insertDocument(store.db, 'trashed', { deleted_at: '2026-01-03T00:00:00.000Z' });
  // Trimming takes the two blanks first, then the cut takes one of the 10,001 characters.
  const saved = store.saveDocumentUserNote('a', ` ${'x'.repeat(10_001)} `);
  expect(saved.noteText).toHaveLength(10_000);
  vi.setSystemTime(Date.now() + 11 * 60_000);
  expect(store.saveDocumentUserNote('a', 'short')).toMatchObject({ createdAt: saved.createdAt });
  // Typed on at once, it is the same writing.
  store.saveDocumentUserNote('a', 'shorter');
  expect(store.saveDocumentUserNote('a', ' \n')).toEqual({
    documentId: 'a',
    noteText: '',
    createdAt: null,
    updatedAt: null,
  });
  // Newest first. `shorter` came within ten minutes of `short` and left no event, so the count is
  // 5 and not 7.
  expect(store.listDocumentHistory('a').map(({ eventType, payload }) => [eventType, payload])).toEqual([
    ['document_note_deleted', {}],
    ['document_note_saved', { characterCount: 5 }],
    ['document_note_saved', { characterCount: 10_000 }],
  ]);
  for (const id of ['missing', 'trashed']) {
    expect(() => store.getDocumentUserNote(id)).toThrow('Document not found.');
    expect(() => store.saveDocumentUserNote(id, 'x')).toThrow('Document not found.');
  }
});
