/*
 * Runs the choice among candidates against a fake model that answers with an id picked from the
 * candidates in the prompt. The questions pass through a real `DocumentQuestions`, so the number
 * of calls and the handling of failures are tested along with the choice itself.
 */
import { expect, test, vi } from 'vitest';
import { chooseCandidates, type OpenChoices } from './choose-candidates.ts';
import { DocumentQuestions } from './document-questions.ts';

const NONE: OpenChoices = { profileId: 'invoice_receipt', providers: [], owners: [], identifiers: [] };
const number = (candidateId: string, value: string) => ({
  candidateId,
  value,
  label: 'Number',
  role: 'invoice_number',
  shape: null,
  checksumValid: null,
  evidence: null,
});
const answering = (
  answer: (candidates: readonly { candidateId: string; value: string }[]) => string | null,
) =>
  vi.fn(({ prompt }: { prompt: string }) => {
    // The candidates are read back from the prompt, so its `Candidates:` line has to stay on one
    // line and hold valid JSON. Without such a line the fake is offered an empty list.
    const offered = JSON.parse(/^Candidates: (.*)$/m.exec(prompt)?.[1] ?? '[]');
    return Promise.resolve(JSON.stringify({ selectedCandidateId: answer(offered) }));
  });
const choose = (complete: ReturnType<typeof answering>, choices: Partial<OpenChoices>, answer = {}) =>
  chooseCandidates(
    new DocumentQuestions(complete, { hasGrammar: true, promptMs: 5000, documentMs: 5000 }),
    answer,
    {
      ...NONE,
      ...choices,
    },
  );

test('of several numbers and names the chosen ones are taken by their ids', async () => {
  const complete = answering(
    (candidates) => candidates.find(({ value }) => /Finch|INV/.test(value))?.candidateId ?? null,
  );
  const answer = await choose(
    complete,
    {
      identifiers: [number('a', '0207 946 0018'), number('b', 'INV-2041')],
      providers: [
        { value: 'Mill Lane Clinic' },
        { value: 'Sorrel and Finch' },
        { value: 'SORREL AND FINCH' },
      ],
    },
    { providerName: 'Mill Lane Clinic', ownerName: 'Asha Rao' },
  );
  expect(answer).toMatchObject({
    primaryIdentifierValue: 'INV-2041',
    providerName: 'Sorrel and Finch',
    ownerName: 'Asha Rao',
    providerSelection: { confidence: 0.92, votes: 3, candidateCount: 2 },
  });
  // One call for the number and three votes for the provider, whose four names come down to two.
  // The owner has a single name, which needs no question.
  expect(complete).toHaveBeenCalledTimes(4);
});

test('an id that was not offered chooses nothing, and "none" takes a name back', async () => {
  const choices = {
    identifiers: [number('a', '1'), number('b', '2')],
    providers: [{ value: 'Mill Lane Clinic' }],
  };
  const answer = { providerName: 'Sorrel and Finch' };
  const chosen = await choose(
    answering(() => 'z'),
    choices,
    answer,
  );
  // The number is left out and the provider's name is gone, but the record of the vote stays.
  expect(chosen).toEqual({ providerSelection: expect.objectContaining({ confidence: 0 }) });
  const failing = answering(() => null).mockRejectedValue(new Error('The model is gone.'));
  // When every call fails nobody has voted, so the name that the model gave before is kept.
  expect(await choose(failing, choices, answer)).toEqual(answer);
});
