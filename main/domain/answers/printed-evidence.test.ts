/*
 * Follows a question to the value printed beside a caption, on one bill of mixed languages. The
 * question is put into English, askedThing picks the captions, and findPrinted searches the text
 * for them.
 */
import { expect, it } from 'vitest';
import { askedThing, findPrinted } from './printed-evidence.ts';
import { inEnglish } from './questions-in-english.ts';

/**
 * Two or more spaces part the columns here, so the spacing decides what stands beside what.
 */
const BILL = `Stadtwerke Freudenau                          Kundennummer: K-4471882
BIC: ABCDEF22XXX Kreditrahmen: EUR      4.000,00
Nettobetrag 100,00 €
USt. (19 %)  19,00 €
Zu zahlender Betrag  119,00 €
Uiterste betaaldatum / Fällig am   05.08.2026
Alter Saldo  12,00  8,00
Neuer Saldo  20,00
Country of Birth
Bahamas
Date of Birth
31 MAY 1988
Nationality
Sex
F
Installation  Total: 8.00 EUR`;

function answer(question: string, text = BILL): string | undefined {
  const thing = askedThing(inEnglish(question));
  return thing && findPrinted(text, thing)[0]?.text;
}

// The cases include a currency alone before its sum, which is left out of the answer, and a value
// on the line below its caption.
it.each([
  ['How much do I have to pay?', 'Zu zahlender Betrag 119,00 €'],
  ['Wie hoch ist der Kreditrahmen?', 'Kreditrahmen: 4.000,00'],
  ['Quel est le montant de la TVA ?', 'USt. (19 %) 19,00 €'],
  ['When is the bill due?', 'Uiterste betaaldatum / Fällig am 05.08.2026'],
  ['What is my customer number?', 'Kundennummer: K-4471882'],
  ['What is the new balance?', 'Neuer Saldo 20,00'],
  ['Where was Emily born?', 'Country of Birth Bahamas'],
])('%s is told beside a caption in whatever language', (question, expected) => {
  expect(answer(question)).toBe(expected);
});

it('a caption is no value, and a part is not the total', () => {
  expect(answer('What is my nationality?')).toBeUndefined();
  expect(answer('What is the total?')).toBeUndefined();
});

it('of several sums beside a caption none is meant', () => {
  const thing = askedThing('What is the old balance?');
  // The caption is still found, but two sums beside it leave its value empty.
  expect(thing && findPrinted(BILL, thing).map(({ value }) => value)).toEqual(['']);
});

it('a question that asks for more than a caption names asks for no such thing', () => {
  // Only endings that name a paper, such as "on the bill", are cut off, so "for the dog" stays.
  expect(askedThing('How much do I have to pay for the dog?')).toBeUndefined();
  expect(askedThing('What is the phone number of the shop?')).toBeUndefined();
});
