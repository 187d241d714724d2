import { expect, it } from 'vitest';
import { askedFieldOf } from './asked-field.ts';

it.each([
  ['When does my passport expire?', 'expiry_date', ['passport']],
  ['Is it still valid?', 'expiry_date', []],
  ['Who issued this passport?', 'provider', ['passport']],
  ["What's my policy number?", 'identifier', ['policy']],
  ['When was I born?', 'birth_date', []],
  ['When is this due?', 'due_date', []],
  ['Does the policy cover dental?', undefined, undefined],
  ['How much notice do I have to give?', undefined, undefined],
])('%s', (question, field, names) => {
  const asked = askedFieldOf(question);
  expect([asked?.field, asked?.names.map(({ word }) => word)]).toEqual([field, names]);
});
