import { expect, test } from 'vitest';
import { createPersistedStore } from './persisted-store.ts';

test('a phone writes one state after the other, and goes on after one that failed', async () => {
  const written: string[] = [];
  const failures: unknown[] = [];
  const store = await createPersistedStore({
    read: async () => '{"email":"ada@example.com","later":1}',
    write: async (text) => {
      await new Promise((resolve) => setTimeout(resolve, 5 - written.length));
      if (JSON.parse(text).email === 'b') throw new Error('full');
      written.push(JSON.parse(text).email);
    },
    onSaveError: (error) => failures.push(error),
  });
  expect(store.load()).toMatchObject({ email: 'ada@example.com', later: 1, queue: [] });
  for (const email of ['a', 'b', 'c'])
    expect(store.update((state) => ({ ...state, email })).email).toBe(email);
  await store.flushed();
  expect([written, failures]).toEqual([['a', 'c'], [new Error('full')]]);
});

test('a state that cannot be read is never written over', async () => {
  const written: string[] = [];
  const store = await createPersistedStore({
    read: async () => '{"email":',
    write: async (text) => void written.push(text),
  });
  expect(store.unreadable).toBe(true);
  expect(() => store.load()).toThrow();
  expect(() => store.update((state) => state)).toThrow();
  await store.flushed();
  expect(written).toEqual([]);
});
