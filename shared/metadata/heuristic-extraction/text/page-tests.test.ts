import { expect, test } from 'vitest';
import { Page, says } from './page-tests.ts';

/** Long texts are looked through by their words first, which must never change an answer. */
test.each([
  ['invoices?', 'an invoice'],
  ['invoices?', 'two invoices'],
  ['policy~?(?:no|number)', 'policyno 5'],
  ['form~?w~?2|form~?1099', 'form 1099'],
  [String.raw`due\(s\)|rent`, 'the rent'],
  ['(?:pre)?paid', 'prepaid'],
  ['sum insured', 'sum  insured'],
  ['ein', 'einstein'],
  ['tax', 'a syntax'],
  ['bank', 'nothing'],
])('"%s" is answered alike in a short and in a long text: %s', (term, words) => {
  const question = says(term);
  const filling = 'zebra 77 '.repeat(3000);
  expect(question(new Page(`${filling}${words} ${filling}`))).toBe(question(new Page(words)));
});
