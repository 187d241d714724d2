import { expect, test } from 'vitest';
import { fieldHintsFor, hasExactIdentifierMatch, type SearchTexts } from './search-field-hints.ts';

const EMPTY: SearchTexts = {
  title: '',
  fileName: '',
  provider: '',
  docType: '',
  facts: '',
  identifiers: '',
  dates: '',
  body: '',
};

const hintOf = (query: string, body: string) => fieldHintsFor(query, query.split(' '))({ ...EMPTY, body })[0];

test.each([
  ['the words as typed', 'gas bill', 'Paid: the Gas-Bill of May', { exactPhrase: true, termsNear: true }],
  ['close, in another order', 'gas bill', 'a bill for gas', { exactPhrase: false, termsNear: true }],
  ['far apart', 'gas bill', `gas ${'x1 '.repeat(20)} bill`, { exactPhrase: false, termsNear: false }],
  ['one of them', 'gas bill', 'a bill', { matchedTerms: ['bill'], termsNear: false }],
  ['a synonym', 'car', 'Motor insurance', { matchedTerms: ['car'], evidence: 'Motor insurance' }],
  ['without accents', 'ecole', 'Frais\n  Ecole\u0301 primaire ', { matchedValue: 'Ecolé primaire' }],
  ['inside another word', 'rent', 'a parent', undefined],
])('a hint for %s', (_, query, body, hint) => {
  if (hint) expect(hintOf(query, body)).toMatchObject(hint);
  else expect(hintOf(query, body)).toBeUndefined();
});

test('a snippet is cut around the first word, never through a character', () => {
  const text = `${'🏠'.repeat(60)} rent ${'🏠'.repeat(100)}`;
  expect(hintOf('missing rent', text)?.evidence).toMatch(/^\.\.\.🏠+ rent 🏠+\.\.\.$/u);
  expect(hintOf('rent', 'Rent  of\nMay')?.evidence).toBe('Rent of May');
});

test('an identifier matches as a whole, however it is spaced', () => {
  const identifiers = 'Passport number\nAB 12-345';
  expect(
    ['ab-12', 'AB12345', 'ab', '345passport'].map((query) => hasExactIdentifierMatch({ identifiers }, query)),
  ).toEqual([true, true, false, false]);
});

test('the longest texts take no longer than their length allows', () => {
  const start = performance.now();
  for (const body of [' '.repeat(400_000), 'rent'.repeat(100_000), 'a\n'.repeat(200_000)])
    hintOf('rent a', `${body} rent a`);
  // With the square of the text it would be minutes.
  expect(performance.now() - start).toBeLessThan(20_000);
});
