import { expect, it } from 'vitest';
import { CREDENTIAL_KEY as KEY, openTestCredentials } from '../testing/credential-vault.ts';
import { expectPasswords, withPasswordsRated } from './rated-write.ts';

it('rates passwords by a thread as without one, while others write, and stores each item once', async () => {
  const { vault } = openTestCredentials();
  const common = { title: 'Harbour Bank', username: 'anna', password: 'harbour-anna-2024' };
  const strong = { ...common, password: 'velvet-Otter-42-ladder!' };
  expectPasswords();
  const writes = [common, strong].map((item) => withPasswordsRated(() => vault.createEntry(item, KEY)));
  const atOnce = [common, strong].map((item) => vault.createEntry(item, KEY));
  const rated = await Promise.all(writes);
  expect(rated.map(({ passwordScore }) => passwordScore)).toEqual(
    atOnce.map(({ passwordScore }) => passwordScore),
  );
  expect(vault.listEntries()).toHaveLength(4);
});

it('tells what else is wrong with a write', async () => {
  const { vault } = openTestCredentials();
  const write = withPasswordsRated(() => vault.createEntry({ title: 'Bank', password: 'x' }));
  await expect(write).rejects.toThrow('Confirm your master password');
});
