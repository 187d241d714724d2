import { expect, test } from 'vitest';
import { deserialize, secretHasContent, serializeItem } from './item-serializer.ts';

const throughJson = (value: unknown) => JSON.parse(JSON.stringify(value));

test('what a newer build wrote returns to the half it came from, at its top level', () => {
  const keys = { knownOpenKeys: ['title'], knownSecretKeys: ['password'] };
  const item = deserialize({ title: 'Bank', x: 1, rev: 4 }, { password: 'p', y: 2 }, keys);
  expect(item).toMatchObject({ title: 'Bank', password: 'p', rev: 4, _ext: { x: 1 }, _extSecret: { y: 2 } });
  expect(serializeItem({ ...item, title: 'New' }, { secretKeys: ['password'] })).toEqual({
    open: {
      title: 'New',
      x: 1,
      serializerVersion: 1,
      schemaVersion: 1,
      rev: 4,
      space_id: null,
      origin_device_id: null,
    },
    secret: { password: 'p', y: 2, serializerVersion: 1, schemaVersion: 1 },
  });
});

test('a secret field never reaches the open half, whatever brings it', () => {
  const hostile = JSON.parse('{"pin":"1","_extSecret":{"z":1},"rev":9,"__proto__":{"x":1},"title":"old"}');
  const { open, secret } = serializeItem(
    { title: 'new', card: '4', _ext: hostile, _extSecret: { card: 'old', token: 't' } },
    { secretKeys: new Set(['pin', 'card']) },
  );
  expect(Object.keys(open)).toEqual([
    'title',
    'serializerVersion',
    'schemaVersion',
    'rev',
    'space_id',
    'origin_device_id',
  ]);
  expect([open['title'], open['rev']]).toEqual(['new', 0]);
  expect(secret).toMatchObject({ card: '4', pin: '1', token: 't' });
});

test('a half from before the envelope reads cleanly, with what older builds nested', () => {
  expect(deserialize({ title: 'a', _ext: { x: 1 } }, undefined, { knownOpenKeys: ['title'] })).toEqual({
    title: 'a',
    _ext: { x: 1 },
    _extSecret: {},
    serializerVersion: 0,
    schemaVersion: 1,
    rev: 0,
    space_id: null,
    origin_device_id: null,
  });
});

test('bytes survive JSON down to the eighth level', () => {
  const nested = (value: unknown, levels: number): unknown =>
    levels === 0 ? value : { in: nested(value, levels - 1) };
  const bytes = new Uint8Array([0, 255, 7]);
  const item = { key: bytes, list: [bytes], deep: nested(bytes, 7), deeper: nested(bytes, 8) };
  const read = deserialize(throughJson(serializeItem(item).open), null, { knownOpenKeys: Object.keys(item) });
  expect(read).toMatchObject({ key: bytes, list: [bytes], deep: nested(bytes, 7) });
  expect(read['deeper']).not.toEqual(item.deeper);
});

test.each<[content: object, hasContent: boolean]>([
  [{ serializerVersion: 1, schemaVersion: 1, a: '', b: 0, c: false, d: null, e: [], _extSecret: {} }, false],
  [{ _extSecret: { x: 0 } }, true],
  [{ list: [0] }, true],
  [{ pin: { $bin: '' } }, true],
])('%j has to be sealed: %s', (content, hasContent) => {
  expect(secretHasContent({ ...content })).toBe(hasContent);
});
