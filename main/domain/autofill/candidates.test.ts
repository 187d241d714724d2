/*
 * Checks, on a few shared fixtures, which vault items are offered for a page's fields, what a
 * search brings back and which value is typed into a field. The items hold flags and names in
 * place of secrets, so the offers rest on what a list can know. The order of the fixtures counts:
 * where two items rank alike, the result keeps it.
 */
import type { CredentialEntry } from '@korvano/shared/bridge/credentials.ts';
import { testEntry } from '@korvano/shared/credentials/test-entry.ts';
import { expect, test } from 'vitest';
import { offerFor, searchItems } from './candidates.ts';
import { canFill, fillValue } from './fill-values.ts';

const item = (fields: Partial<CredentialEntry>, hasSecrets = true) => ({
  entry: testEntry({ title: fields.id ?? 'item', ...fields }),
  hasSecrets,
});

const HARBOUR = item({
  id: 'harbour',
  website: 'https://accounts.harbour.example',
  username: 'ada@harbour.example',
  email: 'ada@mail.example',
  hasPassword: true,
});
/**
 * It stands before the harbour login in `ITEMS`, so an own login that comes first has got there by
 * its site.
 */
const ANOTHER = item({ id: 'another', website: 'https://other.example', username: 'ada', hasPassword: true });
const CARD = item({ id: 'card', type: 'card', cardholderName: 'ADA L', hasCardNumber: true });
/**
 * Both custom names begin with the letters "pan", but only the first has them as a whole word and
 * so counts for `tax_id`.
 */
const PERSON = item({
  id: 'person',
  type: 'identity',
  firstName: 'Ada',
  lastName: 'Lovelace',
  email: 'ada@mail.example',
  customFieldNames: ['PAN', 'Panasonic warranty PIN'],
});
const BANK = item({ id: 'bank', type: 'bank_account', bankName: 'Harbour', accountHolder: 'Ada Lovelace' });
const ITEMS = [ANOTHER, HARBOUR, BANK, CARD, PERSON];

/**
 * The object drops the order of the groups; the order of the ids within a group is still compared.
 */
const idsByGroup = (canonicals: Parameters<typeof offerFor>[1], origin: string) =>
  Object.fromEntries(
    offerFor(ITEMS, canonicals, origin).groups.map(({ group, candidates }) => [
      group,
      candidates.map(({ id }) => id),
    ]),
  );

test('a login is offered on its own site alone, under whatever its fields are; other items on any', () => {
  const fields = ['username', 'password', 'email', 'cc_number'] as const;
  expect(idsByGroup(fields, 'https://www.harbour.example/login')).toEqual({
    login: ['harbour'],
    contact: ['harbour', 'person'],
    card: ['card'],
  });
  // The host only begins with the shop's name. Its registrable domain is evil.example, so no login
  // is offered, and the empty login group stays to say so.
  const { groups, loginIds } = offerFor(ITEMS, fields, 'https://harbour.example.evil.example');
  expect(groups).toMatchObject([
    { group: 'login', candidates: [], noSiteMatch: true, site: 'evil.example' },
    { group: 'contact', candidates: [{ id: 'person' }] },
    { group: 'card', candidates: [{ id: 'card', preview: 'ADA L' }] },
  ]);
  expect([...loginIds]).toEqual([]);
  // A file has no host, so both logins count as own and keep the order of `ITEMS`.
  expect(idsByGroup(['password'], 'file:///form.html')).toEqual({ login: ['another', 'harbour'] });
});

test('who can fill more of the fields comes first, and ten are enough', () => {
  // The person fills two of the two fields, the bank account only the name.
  expect(idsByGroup(['name', 'tax_id'], 'https://tax.example')).toEqual({ identity: ['person', 'bank'] });
  const many = Array.from({ length: 30 }, (_, number) => ({
    ...CARD,
    entry: { ...CARD.entry, id: `${number}` },
  }));
  expect(offerFor(many, ['cc_number'], 'https://shop.example').groups[0]?.candidates).toHaveLength(10);
  // Every text contains the empty query, so all 30 match and the cap of 25 cuts them.
  expect(searchItems(many, '')[0]?.candidates).toHaveLength(25);
});

test('what only the secrets could tell counts for an item that has some', () => {
  // No flag tells of an iban, so having secrets at all is enough.
  expect(canFill(BANK, 'iban')).toBe(true);
  expect(canFill({ ...BANK, hasSecrets: false }, 'iban')).toBe(false);
  // A password has its own flag, and without that the item's other secrets don't count.
  expect(canFill(item({ username: 'ada' }), 'password')).toBe(false);
  expect(canFill(CARD, 'iban')).toBe(false);
});

test('values come from the type, from both parts of a name, from named fields, and never from the key of codes', () => {
  // This row comes first, so a match by part of a word would give "no".
  const custom = { id: 'c', name: 'Panasonic warranty PIN', type: 'text', value: 'no' } as const;
  const person = {
    ...PERSON.entry,
    customFields: [custom, { ...custom, name: 'my PAN', value: 'ABCDE1234F' }],
  };
  expect(fillValue(person, 'name')).toBe('Ada Lovelace');
  expect(fillValue(person, 'tax_id')).toBe('ABCDE1234F');
  const login = testEntry({ totpSecret: 'JBSWY3DP', totp: { code: '123456', period: 30, expiresIn: 9 } });
  expect(fillValue(login, 'totp')).toBe('123456');
  // Without a present code the field stays empty; the key is no substitute.
  expect(fillValue({ ...login, totp: null }, 'totp')).toBe('');
});

test('a search finds words of any site and shows no secret', () => {
  expect(searchItems(ITEMS, 'HARBOUR')).toEqual([
    {
      group: 'login',
      candidates: [
        {
          id: 'harbour',
          title: 'harbour',
          preview: 'a*a@harbour.example',
          website: 'https://accounts.harbour.example',
        },
      ],
    },
    { group: 'bank', candidates: [{ id: 'bank', title: 'bank', preview: 'Harbour', website: '' }] },
  ]);
});
