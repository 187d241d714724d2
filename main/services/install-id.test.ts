import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test, vi } from 'vitest';
import { INSTALL_ID_FILE_NAME, readOrCreateInstallId } from './install-id.ts';

vi.mock('node:fs', async (importOriginal) => {
  const fileSystem = await importOriginal<typeof import('node:fs')>();
  return { ...fileSystem, readFileSync: vi.fn(fileSystem.readFileSync) };
});

const folder = mkdtempSync(join(tmpdir(), 'korvano-install-id-'));
afterAll(() => rmSync(folder, { recursive: true }));

test('the first start makes the id and every later one keeps it', () => {
  const configDir = join(folder, 'new', 'config');
  const id = readOrCreateInstallId(configDir);
  expect(id).toMatch(/^[\da-f-]{36}$/);
  expect(readOrCreateInstallId(configDir)).toBe(id);
});

test.each(['', '[]', 'null', '{"installId":"laptop"}'])('a file that holds %j is replaced', (text) => {
  const path = join(folder, INSTALL_ID_FILE_NAME);
  writeFileSync(path, text);
  const id = readOrCreateInstallId(folder);
  expect(JSON.parse(readFileSync(path, 'utf8'))).toMatchObject({ installId: id });
});

test('an id in capitals is kept as it is', () => {
  const text = '{"installId":"0F1E2D3C-0000-0000-0000-00000000000A","more":1}';
  writeFileSync(join(folder, INSTALL_ID_FILE_NAME), text);
  expect(readOrCreateInstallId(folder)).toBe('0F1E2D3C-0000-0000-0000-00000000000A');
  expect(readFileSync(join(folder, INSTALL_ID_FILE_NAME), 'utf8')).toBe(text);
});

test('a disk that fails for a moment, or for a whole run, takes the id from no later one', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const configDir = join(folder, 'failing');
  const id = readOrCreateInstallId(configDir);
  const failing = () => {
    throw Object.assign(new Error('i/o error'), { code: 'EIO' });
  };
  vi.mocked(readFileSync).mockImplementationOnce(failing);
  expect(readOrCreateInstallId(configDir)).toBe(id);
  for (let read = 0; read < 4; read++) vi.mocked(readFileSync).mockImplementationOnce(failing);
  expect(readOrCreateInstallId(configDir)).not.toBe(id);
  expect(readOrCreateInstallId(configDir)).toBe(id);
});
