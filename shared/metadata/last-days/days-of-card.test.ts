import { expect, test } from 'vitest';
import { daysOfCard } from './days-of-card.ts';
import type { LastDay, LastDays } from './last-day.ts';

const CAME_ON = '2026-07-01';

const asked = (value: string): LastDay => ({
  value,
  evidence: value,
  quote: value,
  confidence: 0.4,
  isDoubtful: true,
});

const daysWith = (pay: LastDay | null, ends: LastDay | null = null): LastDays => ({
  pay,
  namedToPay: pay,
  ends,
  cancel: null,
  event: null,
  answer: null,
  idle: [],
});

const toPay = asked('2028-02-21');

test.each([
  ['PASSPORT\nPays / Country FRA\nOate |e de rn fEt\n21.02.2028\nK7PE 4.7 $1<1<<', false],
  ['Your driving licence\nPlease pay for the next one by 21 February 2028.', true],
  ['Reisepass\nVerwaltungsgebühr 60,00 bis 21.02.2028', true],
  ['Passport photo order\nOutstanding: 8.50 by 21/02/2028', true],
  ['Passport renewal\n£88.50 by 21 February 2028', true],
])('only a letter about an identity card wants money: %j', (text, isOwed) => {
  const days = daysWith(toPay);
  expect(daysOfCard(days, text, CAME_ON)).toEqual(isOwed ? days : daysWith(null, toPay));
});

test('what a card calls its end stays, and what has passed is none', () => {
  const end = asked('2030-05-09');
  expect(daysOfCard(daysWith(toPay, end), 'PASSPORT', CAME_ON)).toEqual(daysWith(null, end));
  expect(daysOfCard(daysWith(asked('2018-02-21')), 'PASSPORT', CAME_ON)).toEqual(daysWith(null));
});
