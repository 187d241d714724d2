import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { initializeSchema } from '../schema/initialize-schema.ts';
import { findDamage } from './find-damage.ts';
import { openDatabase } from './open-database.ts';

const KEY = new Uint8Array(32).fill(1);
const NEVER = new AbortController().signal;
let folder: string;
let path: string;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'find-damage-'));
  path = join(folder, 'korvano.db');
  const db = openDatabase(path, KEY);
  initializeSchema(db);
  db.close();
});
afterEach(() => rmSync(folder, { recursive: true }));

test('a sound database passes while another connection writes to it, and a damaged page is found', async () => {
  const db = openDatabase(path, KEY);
  const check = findDamage(path, KEY, NEVER);
  db.run("INSERT INTO app_settings VALUES ('section', '{}', '')");
  expect(await check).toBeUndefined();
  db.close();

  const bytes = readFileSync(path);
  bytes.fill(0, 4096 * 5, 4096 * 5 + 100);
  writeFileSync(path, bytes);
  expect(await findDamage(path, KEY, NEVER)).toMatch(/malformed|tree/i);
});

test('a check ends with the connection it belongs to, and tells when it could not look', async () => {
  const closing = new AbortController();
  const check = findDamage(path, KEY, closing.signal);
  closing.abort();
  expect(await check).toBeUndefined();
  await expect(findDamage(path, new Uint8Array(32), NEVER)).rejects.toThrow('broke down');
});
