import { expect, test } from 'vitest';
import { currenciesCalled } from './money-words.ts';

test.each([
  ['Mexican pesos', ['MXN'], ['USD']],
  // A Mexican bill says "$", and one without an address is taken for American.
  ['pesos', ['MXN', 'PHP', 'USD'], ['EUR', 'INR']],
  ['dollars', ['USD', 'CAD', 'AUD'], ['MXN', 'EUR']],
  ['$', ['USD', 'CAD', 'MXN'], ['EUR', 'INR']],
  ['kr', ['SEK', 'NOK', 'DKK'], ['USD']],
  ['euros', ['EUR'], ['USD']],
  ['all', [], ['ALL']],
])('%s', (wording, meant, others) => {
  const codes = currenciesCalled(wording);
  expect(codes).toEqual(expect.arrayContaining(meant));
  expect(codes.filter((code) => others.includes(code))).toEqual([]);
});
