import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { App } from '../../app/app.tsx';
import { installBridge } from '../../testing/install-bridge.ts';
import { libraryAnswers } from '../../testing/library-answers.ts';
import { sampleDocument } from '../../testing/sample-documents.ts';

test('what was opened last fills its row also when the documents come after the page', async () => {
  vi.spyOn(HTMLElement.prototype, 'clientWidth', 'get').mockReturnValue(1000);
  const opened = ['a', 'b', 'c'].map((id) =>
    sampleDocument({ id, lastOpenedAt: '2026-01-05T10:00:00.000Z' }),
  );
  let answer = (_documents: typeof opened) => {};
  const documents = new Promise<typeof opened>((resolve) => {
    answer = resolve;
  });
  installBridge({ vault: libraryAnswers(() => documents) });
  location.hash = '#/vault';
  await act(async () => render(<App />));
  await act(async () => answer(opened));
  const row = await screen.findByRole('region', { name: 'Recently opened' });
  await waitFor(() => expect(within(row).getAllByRole('link')).toHaveLength(3));
});

test('names that no device could keep change once the person agrees', async () => {
  const repairForCatalogue = vi.fn(async () => {});
  installBridge({
    vault: {
      ...libraryAnswers(async () => []),
      listCatalogueRepairs: async () => [
        { kind: 'renamed-collection', name: 'Home / Car', to: 'Home Car' },
        { kind: 'papers-without-folder', count: 1 },
      ],
      repairForCatalogue,
    },
  });
  location.hash = '#/vault';
  await act(async () => render(<App />));
  fireEvent.click(await screen.findByRole('button', { name: 'Show Changes' }));
  const dialog = await screen.findByRole('dialog');
  within(dialog).getByText('The collection “Home / Car” becomes “Home Car”.');
  expect(repairForCatalogue).not.toHaveBeenCalled();
  await act(async () => fireEvent.click(within(dialog).getByRole('button', { name: 'Change Them' })));
  expect(repairForCatalogue).toHaveBeenCalledOnce();
  await waitFor(() => expect(screen.queryByText('Show Changes')).toBeNull());
});
