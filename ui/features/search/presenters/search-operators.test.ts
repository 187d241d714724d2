import { expect, test, vi } from 'vitest';
import { parseSearchOperators, withOperator, withoutToken } from './search-operators.ts';

test.each([
  ['type:Insurance passport', 'passport', { docTypeFilter: 'insurance' }, []],
  ['type:tax type:insurance', '', { docTypeFilter: 'insurance' }, []],
  ['provider:"City Bank" "gas bill"', '"gas bill"', { providerContains: 'City Bank' }, []],
  [
    'source:gdrive min:1e3 currency:usd',
    '',
    { sourceFilter: 'google_drive', amountMin: '1000', currency: 'USD' },
    [],
  ],
  ['person:"Ada Lovelace" tag:Tax', '', { facetPerson: 'ada lovelace', facetTag: 'tax' }, []],
  [':10 a', ':10 a', {}, []],
  ['type: a', 'a', {}, ['type: requires a value.']],
  ['colour:red passport', 'passport', {}, ['Unknown search operator "colour:".']],
  [
    'min:-5 currency:US',
    '',
    {},
    ['min must be a non-negative amount', 'currency must be a three-letter code such as USD or INR'],
  ],
  ['before:2025-13-40', '', {}, ['before must use YYYY-MM-DD']],
  ['"open type:tax', '"open', { docTypeFilter: 'tax' }, ['Close the open quote before searching.']],
])('%s', (query, plainQuery, overrides, messages) => {
  const parsed = parseSearchOperators(query);
  expect(parsed).toMatchObject({ plainQuery, overrides });
  expect(Object.keys(parsed.overrides)).toEqual(Object.keys(overrides));
  expect(parsed.validationIssues.map(({ message }) => message)).toEqual(messages);
});

test.each([
  ['de-DE', '1.250', '1250'],
  ['de-DE', '1250,5', '1250.5'],
  ['en-GB', '1.250', '1.25'],
  ['en-GB', '1,250', '1250'],
  ['de-CH', "1'250.50", '1250.5'],
])('in %s %s are %s', (locale, typed, amountMin) => {
  vi.stubGlobal('korvano', { env: { locale } });
  expect(parseSearchOperators(`min:${typed}`).overrides).toEqual({ amountMin });
  vi.unstubAllGlobals();
});

test('a removed token leaves the rest as it was written', () => {
  expect(withoutToken('type:tax "gas bill" type:tax', 'type:tax')).toBe('"gas bill" type:tax');
});

test('an operator written anew takes the place of the old one, and its value stays whole', () => {
  const query = withOperator('lease PERSON:bob "gas bill"', 'person', 'Ada "May" Lovelace');
  expect(query).toBe('lease "gas bill" person:"Ada May Lovelace"');
  expect(parseSearchOperators(query).overrides).toEqual({ facetPerson: 'ada may lovelace' });
  expect(withOperator(query, 'person', '')).toBe('lease "gas bill"');
});
