import { expect, it } from 'vitest';
import { answerKindOf } from './answer-kinds.ts';
import { askedWords } from './asked-words.ts';
import { findEvidence } from './evidence.ts';

const LEASE = `LEASE OF THE MILL COTTAGE
LANDLORD: Agnes B. Fairweather
ENTRY BY LANDLORD
The landlord may enter with a day's notice in writing.
SECURITY DEPOSIT
The tenant leaves a deposit of 1,250.75 EUR with the landlord, who returns it within 21 days of the last.
The tenant is responsible for minor repairs under Rs. 500.
The landlord may keep what is needed to repay damages and unpaid bills from the sum that was left.
This lease is governed by the laws of the Free State of New
Avalon.
Oil tank, yearly check
AIR PUMP 28.67
Next meter reading: 14 May 2027`;

function answer(question: string): string | null {
  const kind = answerKindOf(question);
  const words = askedWords(question, kind).map((word) => ({ ...word, weight: 1 }));
  return findEvidence({ text: LEASE }, { words, kind }, 'Lease')[0]?.text ?? null;
}

it.each([
  ['Who is the landlord?', 'LANDLORD: Agnes B. Fairweather'],
  ['How much is the deposit?', expect.stringContaining('1,250.75 EUR')],
  ['When do I get the deposit back?', expect.stringContaining('within 21 days')],
  ['Who pays for repairs?', 'The tenant is responsible for minor repairs under Rs. 500.'],
  ['Which law applies?', expect.stringContaining('New Avalon.')],
  ['When is the next meter reading?', expect.stringContaining('14 May 2027')],
])('%s', (question, expected) => {
  expect(answer(question)).toEqual(expected);
});

it.each([
  'How much was the oil pump?',
  'Is the garden included?',
  'What is the fine for smoking?',
  'Who is the tenant?',
])('%s is not answered', (question) => {
  expect(answer(question)).toBeNull();
});
