import { createHash, randomBytes } from 'node:crypto';
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { DocumentBodies, type SourceFile } from './document-bodies.ts';
import { decryptDocument, encryptDocument } from './document-crypto.ts';

const owner = { documentId: 'a', vaultId: 'vault', vaultKey: new Uint8Array(32).fill(7) };
const bodies = new DocumentBodies();
/** Of several parts, the last one short. */
const content = randomBytes(2_500_000);

let folder: string;
const file = (name: string) => join(folder, name);
beforeAll(() => {
  folder = mkdtempSync(join(tmpdir(), 'document-bodies-'));
  writeFileSync(file('source'), content);
});
afterAll(() => rmSync(folder, { recursive: true }));

const encrypt = (target: string, change: Partial<SourceFile> = {}) => {
  const { size: sizeBytes, mtimeMs } = statSync(file('source'));
  return bodies.encryptFile({ path: file('source'), sizeBytes, mtimeMs, ...change }, file(target), owner);
};

test('a file encrypted in parts opens as a whole, and the other way round', async () => {
  const { sha256, ...row } = await encrypt('in-parts');
  expect(sha256).toBe(createHash('sha256').update(content).digest('hex'));
  const encrypted = readFileSync(file('in-parts'));
  expect(content.equals(decryptDocument(encrypted, { ...row, id: 'a' }, owner.vaultKey, 'vault'))).toBe(true);

  const whole = encryptDocument(content, owner.vaultKey, 'a', 'vault');
  writeFileSync(file('whole'), whole.encrypted);
  expect(content.equals(await bodies.decryptFile(file('whole'), whole, owner))).toBe(true);
});

test('more files than threads all get their turn', async () => {
  const targets = Array.from({ length: 12 }, (_, index) => `many-${index}`);
  const encrypted = await Promise.all(targets.map((target) => encrypt(target)));
  expect(new Set(encrypted.map(({ wrappedDek }) => wrappedDek)).size).toBe(12);
});

test('a file that somebody still writes leaves nothing behind, and a changed body does not open', async () => {
  for (const change of [{ sizeBytes: content.length - 1 }, { sizeBytes: content.length + 1 }, { mtimeMs: 1 }])
    await expect(encrypt('growing', change)).rejects.toThrow('This file changed while it was being read.');
  await expect(encrypt('growing', { path: file('missing') })).rejects.toMatchObject({ code: 'ENOENT' });
  expect(existsSync(file('growing'))).toBe(false);

  const row = await encrypt('changed');
  const changed = readFileSync(file('changed'));
  changed[1_500_000] = (changed[1_500_000] ?? 0) ^ 1;
  writeFileSync(file('changed'), changed);
  await expect(bodies.decryptFile(file('changed'), row, owner)).rejects.toThrow();
  expect(readdirSync(folder)).not.toContain('growing');
});
