import { expect, test } from 'vitest';
import { openTestStore } from '../testing/test-store.ts';
import { insertDocument } from '../testing/test-vault.ts';

test('a date keeps the role that it has', () => {
  const { store } = openTestStore();
  insertDocument(store.db, 'a', { issue_date: '2026-01-01' });
  store.updateDocumentStatus('a', 'ready', { expiryDate: '2026-01-01' });
  expect(store.getDocument('a')).toMatchObject({ issueDate: '2026-01-01', expiryDate: null });
});
