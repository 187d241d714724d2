import { expect, it } from 'vitest';
import { askedFieldOf, askedOfVault } from './asked-field.ts';

it.each([
  ['When does my passport expire?', 'expiry_date', ['passport']],
  ['Is it still valid?', 'expiry_date', []],
  ['Who issued this passport?', 'provider', ['passport']],
  ['Who is the author of this report?', 'author', ['report']],
  ['Who authored this document?', 'author', []],
  ['Who is the issuing authority?', 'provider', []],
  ["What's my policy number?", 'identifier', ['policy']],
  ['When was I born?', 'birth_date', []],
  ['When is this due?', 'due_date', []],
  ['When do I need to renew my passport?', 'renewal_date', ['passport']],
  ['What is the title number?', 'identifier', ['title']],
  ['passport good till when', 'expiry_date', ['passport']],
  ['member id westlake', 'identifier', ['member', 'westlake']],
  ['For what amount am I insured?', undefined, undefined],
  ['Does the policy cover dental?', undefined, undefined],
  ['How much notice do I have to give?', undefined, undefined],
])('%s', (question, field, names) => {
  const asked = askedFieldOf(question);
  expect([asked?.field, asked?.names.map(({ word }) => word)]).toEqual([field, names]);
});

it.each([
  ['How much did the plumber charge?', 'amount'],
  ['How much does Joanna earn?', undefined],
  ['How much did Dan get paid in December?', undefined],
])('of many papers only what a bill may say is told: %s', (question, field) => {
  expect(askedOfVault(question)?.field).toBe(field);
});

it.each([
  ['Who is the provider or issuer for this insurance?', 'provider', ['insurance']],
  ['What is the title of this document?', 'title', []],
  ['Who is listed as the author or preparer of this document?', 'author', []],
  ['Who is the owner, person, or entity this document is about?', 'owner', []],
  ['What is the issue or effective date on this document?', 'issue_date', []],
  ['What is the expiry or valid till date on this document?', 'expiry_date', []],
  ['When is the next renewal date for this document?', 'renewal_date', []],
  ['What is the primary amount or premium listed in this document?', 'amount', []],
])('a suggested question asks for nothing beside its field: %s', (question, field, names) => {
  const asked = askedFieldOf(question);
  expect([asked?.field, asked?.names.map(({ word }) => word)]).toEqual([field, names]);
});
