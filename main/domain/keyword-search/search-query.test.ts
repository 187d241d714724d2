import { expect, test } from 'vitest';
import {
  buildCompoundTermVariants,
  buildFtsExpression,
  classifySearchQuery,
  fuzzyTermSimilarity,
  looksLikeGibberishToken,
  type MatchMode,
  parseSearchText,
} from './search-query.ts';

test.each<[string, MatchMode, string]>([
  ['licence', 'all', '(licence* OR licenc* OR license*)'],
  ['fd renewal', 'all', '(fd* OR "fixed deposit") AND renewal*'],
  ['my car insurance', 'important', '(car* OR auto* OR motor* OR vehicle*) AND (insurance* OR insuranc*)'],
  ['show me proof of citizenship', 'any', 'show* OR proof* OR citizenship*'],
  ['"blue cross" card renewal', 'phrase', '"blue cross" AND card* AND renewal*'],
  ['"Vitamin D test"', 'phrase', '"vitamin d test"'],
  ['"to be or not to be"', 'phrase', '"to be or not to be"'],
  ['passport', 'compound', '("pass" AND "port") OR ("pas" AND "sport")'],
  ['two words', 'compound', ''],
  ['"-" ** AND', 'all', 'and*'],
  ['***', 'all', ''],
])('%s in mode %s', (query, mode, expression) => {
  expect(buildFtsExpression(query, mode).expression).toBe(expression);
});

test('quoted words are told from the others', () => {
  expect(parseSearchText(' "Blue Cross" my "-" card " ')).toEqual({
    source: '"Blue Cross" my "-" card "',
    phrases: ['blue cross'],
    unquotedTerms: ['my', 'card'],
    terms: ['blue', 'cross', 'my', 'card'],
    importantTerms: ['blue', 'cross', 'card'],
  });
});

test.each([
  ['show me proof of citizenship', 'natural_language'],
  ['when does my passport expire', 'natural_language'],
  ['proof of address', 'natural_language'],
  ['passport expiry', 'lexical'],
  ['"proof of address" please now', 'lexical'],
  ['ABC-12345', 'identifier'],
  ['policy 123456', 'identifier'],
  ['ab12c', 'identifier'],
  ['tax 2023 return', 'identifier'],
  ['invoice 12345', 'lexical'],
  ['xkqzwvbn', 'low_signal'],
  ['xkqzwvbn passport', 'lexical'],
  ['', 'lexical'],
])('%j is a query of the kind %s', (query, mode) => {
  expect(classifySearchQuery(query).mode).toBe(mode);
});

test('gibberish is told from rare words', () => {
  const words = ['aaaaaa', 'rhythms', 'strengths', 'twelfths', 'passport', 'schmidt', 'abc123', 'xkqz'];
  expect(words.filter(looksLikeGibberishToken)).toEqual(words.slice(0, 4));
});

test.each([
  ['taxreturn', ['taxre turn', 'tax return']],
  ['my healthcard', ['healt hcard', 'heal thcard', 'health card', 'hea lthcard']],
  ['medical card', []],
])('%s may be %j', (query, variants) => {
  expect(buildCompoundTermVariants(query).map((parts) => parts.join(' '))).toEqual(variants);
});

test.each([
  ['pasport', 'passport', 0.875],
  ['Insurence', 'insurance', 1 - 1 / 9],
  ['tax', 'fax', 2 / 3],
  ['cat', 'cart', 0.75],
  ['abcde', 'abcdefg', 0],
  ['kitten', 'sitting', 0],
  ['', 'tax', 0],
])('%s is like %s by %s', (query, candidate, similarity) => {
  expect(fuzzyTermSimilarity(query, candidate)).toBeCloseTo(similarity, 10);
});
