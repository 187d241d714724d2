import { expect, it } from 'vitest';
import { answerKindOf } from './answer-kinds.ts';
import { askedWords } from './asked-words.ts';
import { tellDifferently } from './certainty.ts';
import { findEvidence } from './evidence.ts';

const MENTIONED =
  'Whoever breaks one of the promises made here, be it by word or by deed, on purpose or not, pays a fine of $500.';

function answer(question: string, text: string, documentLength: number): string | undefined {
  const kind = answerKindOf(question);
  const words = askedWords(question, kind).map((word) => ({ ...word, weight: 1 }));
  return findEvidence({ text, documentLength }, { words, kind }, '')[0]?.text;
}

it('takes a word far behind in a sentence for what it is about in a letter, and not in a long contract', () => {
  expect(answer('How much is the fine?', MENTIONED, 900)).toBe(MENTIONED);
  expect(answer('How much is the fine?', MENTIONED, 30_000)).toBeUndefined();
});

it.each([
  ['When does it expire?', 'Effective Date: 04/07/2027 Expiration Date'],
  ['How much interest did I get?', 'Interest   - - - 20.69'],
  ['How much tax was withheld?', 'Social tax and tips Social tax withheld   37160.56 538.83'],
  ['What is my taxable income?', 'Federal Income Tax   $536.49'],
  ['Who is Ada Byron?', 'Name: Ada M. Byron'],
  [
    'How do I report an outage?',
    'When you report an outage, our system knows your address by your phone number.',
  ],
  ['How many kWh did I use?', 'For the first 103 kWh x $0.05   $5.15'],
])('%s is not told by %s', (question, row) => {
  expect(answer(question, row, 900)).toBeUndefined();
});

it.each([
  ['How long is the notice?', 'Notice is 30 days.', 'A notice of two weeks is enough.', true],
  ['How long is the notice?', 'Notice is 30 days.', 'Whoever gives notice has 30 days to go.', false],
  ['Who is the agent?', 'Ada Byron is the agent.', 'The agent is Agnes Fairweather.', true],
  ['Who is the agent?', 'Ada Byron is the agent.', 'Ada Byron is the agent. She', false],
  ['Is theft covered?', 'Theft is covered.', 'You are not covered for theft of keys.', false],
])('%s %s / %s', (question, one, other, expected) => {
  expect(tellDifferently(answerKindOf(question), one, other)).toBe(expected);
});
