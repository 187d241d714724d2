import { expect, it } from 'vitest';
import { keptName, nameKeyOf } from './kept-name.ts';

it.each([
  [' Home / Car ', 'Home Car'],
  ['Novo\u200e\t\u0007Nordisk \uff0f A\\S', 'Novo Nordisk A S'],
  ['\ud83d \u0378 / ', ''],
  ['Re\u0301sume\u0301', 'Résumé'],
  ['🏠'.repeat(70), '🏠'.repeat(63)],
])('keeps %j as %j', (typed, name) => {
  expect(keptName(typed)).toBe(name);
});

it('knows the same name in other letters, also one that would not be kept today', () => {
  expect(nameKeyOf(' STRASSE')).toBe(nameKeyOf('Straße'));
  expect(nameKeyOf('Home/Car')).toBe(nameKeyOf('HOME/car'));
  expect(nameKeyOf('Home Car')).not.toBe(nameKeyOf('Home/Car'));
});
