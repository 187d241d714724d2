import { expect, test } from 'vitest';
import { DatabaseHandle } from './database-handle.ts';

test('a part of a transaction can fail by itself; a failure of the whole changes nothing', () => {
  const db = new DatabaseHandle(':memory:');
  db.execute('CREATE TABLE notes (text TEXT)');
  const add = (text: string) => db.run('INSERT INTO notes VALUES (?)', text);
  const failing = (text: string) => () => {
    add(text);
    throw new Error(text);
  };
  db.transaction(() => {
    add('kept');
    expect(() => db.transaction(failing('part'))).toThrow('part');
  });
  expect(() => db.transaction(failing('whole'))).toThrow('whole');
  expect(db.all('SELECT text FROM notes')).toEqual([{ text: 'kept' }]);
});

test('the last part of a transaction runs once in it, and not after one that failed', () => {
  const db = new DatabaseHandle(':memory:');
  db.execute('CREATE TABLE notes (text TEXT)');
  const add = (text: string) => db.run('INSERT INTO notes VALUES (?)', text);
  const addLast = () => db.beforeCommit('last', () => add('last'));
  const failing = () => {
    addLast();
    throw new Error('failed');
  };
  expect(() => db.transaction(failing)).toThrow('failed');
  db.transaction(() => {
    addLast();
    db.transaction(addLast);
    add('first');
  });
  db.transaction(() => add('next'));
  addLast();
  expect(() =>
    db.transaction(() => {
      add('undone');
      db.beforeCommit('last', failing);
    }),
  ).toThrow('failed');
  expect(db.all<{ text: string }>('SELECT text FROM notes').map(({ text }) => text)).toEqual([
    'first',
    'last',
    'next',
    'last',
  ]);
});

test('when the disk undoes a transaction, no part of it is written alone, though the work catches that', () => {
  const db = new DatabaseHandle(':memory:');
  db.execute('CREATE TABLE notes (text TEXT)');
  db.pragma('max_page_count = 4');
  const add = (text: string) => db.run('INSERT INTO notes VALUES (?)', text);
  const addMore = [
    () => add('more'),
    () => db.transaction(() => add('more')),
    () => db.execute("INSERT INTO notes VALUES ('more')"),
    () => db.note(() => add('more')),
    () => db.beforeCommit('last', () => add('more')),
    () => {},
  ];
  for (const goOn of addMore)
    expect(() =>
      db.transaction(() => {
        add('first');
        expect(() => add('too long'.repeat(9_000))).toThrow('full');
        goOn();
      }),
    ).toThrow('The disk has undone the transaction.');
  expect(db.all('SELECT text FROM notes')).toEqual([]);
  db.transaction(() => add('next'));
  expect(db.all('SELECT text FROM notes')).toEqual([{ text: 'next' }]);
});

test('SQL compares without regard to letter case in every script', () => {
  const db = new DatabaseHandle(':memory:');
  expect(db.value('SELECT fold_case(?) = fold_case(?)', 'ÉCOLE', 'école')).toBe(1);
  expect(db.value('SELECT fold_case(NULL)')).toBeNull();
});

test('only a transaction in passing leaves the disk to itself, also after one that failed', () => {
  const db = new DatabaseHandle(':memory:');
  db.pragma('synchronous = FULL');
  const waiting = () => db.pragma('synchronous');
  const failing = () => {
    throw new Error('failed');
  };
  expect(db.transactionInPassing(waiting)).toBe(1);
  expect(() => db.transactionInPassing(failing)).toThrow('failed');
  expect(db.transaction(() => db.transactionInPassing(waiting))).toBe(2);
});

test('a connection that forgets what it read goes on as before', () => {
  const db = new DatabaseHandle(':memory:');
  db.execute('CREATE VIRTUAL TABLE texts USING fts5 (text); CREATE TEMP TABLE own (text)');
  const add = (text: string) => db.run('INSERT INTO texts VALUES (?)', text);
  const find = () => db.column<string>('SELECT text FROM texts WHERE texts MATCH ?', 'paper');
  add('a paper');
  db.run('INSERT INTO own VALUES (?)', 'kept');
  db.forgetContent(() => {});
  add('another paper');
  expect(find()).toEqual(['a paper', 'another paper']);
  expect(db.value('SELECT fold_case(text) FROM own')).toBe('kept');
});
