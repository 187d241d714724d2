import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, test, vi } from 'vitest';
import { App } from '../../../app/app.tsx';
import { installBridge } from '../../../testing/install-bridge.ts';
import { libraryAnswers } from '../../../testing/library-answers.ts';
import { sampleDocument } from '../../../testing/sample-documents.ts';

afterEach(() => {
  location.hash = '';
});

test('a document is filed from its menu, and stays where it was when that fails', async () => {
  let filed = ['tax'];
  const organization = () => ({ collections: filed.map((collectionId) => ({ collectionId })) });
  const updateMembership = vi.fn(async (_documentId: string, collectionId: string, action: string) => {
    if (collectionId === 'tax') throw new Error('The disk is full.');
    filed = action === 'add' ? [...filed, collectionId] : filed.filter((id) => id !== collectionId);
    return organization();
  });
  installBridge({
    vault: libraryAnswers(async () => [sampleDocument({ id: 'a' })]),
    organization: {
      listCollections: async () => [
        { id: 'house', slug: 'house', name: 'House', kind: 'custom' },
        { id: 'tax', slug: 'tax', name: 'Tax', kind: 'system' },
        { id: 'recent', slug: 'recently-added', name: 'Recently Added', kind: 'action' },
      ],
      getDocumentOrganization: async () => organization(),
      updateMembership,
    },
  });
  location.hash = '#/vault';
  await act(async () => render(<App />));
  await userEvent.click(await screen.findByRole('button', { name: 'More actions for a.pdf' }));
  await userEvent.click(await screen.findByRole('menuitem', { name: 'Add to collection' }));

  const box = (name: string) => screen.findByRole<HTMLInputElement>('checkbox', { name });
  expect((await box('Tax')).checked).toBe(true);
  expect(screen.queryByRole('checkbox', { name: 'Recently Added' })).toBeNull();
  await userEvent.click(await box('House'));
  expect((await box('House')).checked).toBe(true);
  expect(updateMembership).toHaveBeenLastCalledWith('a', 'house', 'add');

  await userEvent.click(await box('Tax'));
  await screen.findByText('The disk is full.');
  expect((await box('Tax')).checked).toBe(true);
});
