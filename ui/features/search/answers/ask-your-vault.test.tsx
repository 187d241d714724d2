import type { DocumentQuestion } from '@korvano/shared/bridge/document-questions.ts';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { App } from '../../../app/app.tsx';
import { installBridge } from '../../../testing/install-bridge.ts';
import { libraryAnswers } from '../../../testing/library-answers.ts';
import { sampleDetail } from '../../../testing/sample-detail.ts';
import { answerWith } from '../../../testing/search-answers.ts';
import { normalizeSavedAnswers, storeSavedAnswers } from './saved-answers.ts';

test('a question is answered from what was found, and its evidence leads to the page and back to the answer', async () => {
  localStorage.setItem('korvano.featureFlagOverrides', '{"searchCitedAnswers":true}');
  const citation = {
    citationId: 'd1:2',
    documentId: 'd1',
    documentName: 'policy.pdf',
    quote: 'Dogs are insured.',
    textAfter: ' Cats are not.',
    source: 'chunk',
    pageLabel: 'Page 3',
    sectionLabel: '',
  };
  const answerVaultQuestion = vi.fn(async ({ question, filters }: DocumentQuestion) => {
    const abstained = Boolean(filters?.['documentIds']) && question.includes('cat');
    const claims = [{ id: 'claim-1', text: 'Dogs are insured.', citationIds: ['d1:2', 'gone'] }];
    if (question.includes('pay')) {
      const bills = ['1. Gas', '2. Rent', '3. Water'].map((text) => ({ id: text, text, citationIds: [] }));
      const citations = [{ ...citation, source: 'metadata' }];
      return { question, answer: 'Gas, rent, water', abstained: false, claims: bills, citations };
    }
    return abstained
      ? { question, answer: 'I could not find enough.', abstained, citations: [] }
      : { question, answer: 'Dogs are insured.', abstained, claims, citations: [citation] };
  });
  const openDocumentPreview = vi.fn(async () => ({ ok: true }));
  installBridge({
    e2e: {},
    documents: { answerVaultQuestion, getDetail: async () => sampleDetail() },
    vault: {
      ...libraryAnswers(async () => []),
      searchDocuments: async () => answerWith(['d1', 'd2']),
      searchFolders: async () => [],
      listDocumentVersions: async () => [],
      openDocumentPreview,
    },
  });
  location.hash = '#/vault/search?q=lease';
  await act(async () => render(<App />));
  const ask = async (question: string) => {
    const field = await screen.findByLabelText('Question for your vault');
    await userEvent.clear(field);
    await userEvent.type(field, `${question}{Enter}`);
  };
  await screen.findAllByRole('gridcell');

  await ask('Is my cat insured?');
  await screen.findByText('I could not find enough.');
  await userEvent.click(screen.getByRole('button', { name: 'Ask All Documents' }));
  await screen.findByRole('button', { name: 'Open citation 1 from policy.pdf' });
  expect(answerVaultQuestion.mock.lastCall?.[0].filters).toEqual({});

  // A list that ends early would hide a bill.
  await ask('What do I have to pay?');
  await screen.findByText('3. Water');

  await ask('Is my dog insured?');
  const evidence = await screen.findByRole('button', { name: 'Open citation 1 from policy.pdf' });
  expect(answerVaultQuestion.mock.lastCall?.[0]).toMatchObject({
    question: 'Is my dog insured?',
    filters: { documentIds: ['d1', 'd2'] },
  });
  await screen.findByText('This may answer it');
  await screen.findByText('Dogs are insured.', { selector: 'mark' });
  await userEvent.click(evidence);
  await screen.findByRole('heading', { name: 'Evidence From Your Vault Answer' });
  await userEvent.click(screen.getByRole('button', { name: 'Preview Page 3' }));
  expect(openDocumentPreview).toHaveBeenCalledWith('d1', 3);
  await userEvent.click(screen.getByRole('button', { name: 'Back to Search' }));
  expect(await screen.findByLabelText('Question for your vault')).toHaveProperty(
    'value',
    'Is my dog insured?',
  );
  await screen.findByText('Dogs are insured.', { selector: 'p' });
});

test('stored answers are read as far as they are answers, and no new one pushes out an old one', async () => {
  const stored = [
    { answer: ' ' },
    ...Array.from({ length: 25 }, () => ({ answer: 'Yes', citationCount: -1 })),
  ];
  const answers = normalizeSavedAnswers(stored);
  expect(answers).toHaveLength(20);
  expect(answers[0]).toMatchObject({ question: '', citationCount: 0, savedAt: '1970-01-01T00:00:00.000Z' });
  expect(normalizeSavedAnswers('text')).toEqual([]);
  await expect(storeSavedAnswers([...answers, ...answers.slice(0, 1)])).rejects.toThrow('Remove one');
});
