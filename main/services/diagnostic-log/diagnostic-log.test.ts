import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DiagnosticLogService, MAX_LOG_BYTES } from './diagnostic-log-service.ts';
import { redactLogLine } from './redact-log-line.ts';

const HEX_KEY = '0f'.repeat(32);
const RANDOM = 'aB3'.repeat(13);

test.each([
  ['password: "correct horse", next', 'password=[redacted], next'],
  ['{"Token":"a b","id":7}', '{"Token=[redacted],"id":7}'],
  ["pin = '12 34') done", 'pin=[redacted]) done'],
  ['url=https://x.example?token=abc&y=1 end', 'url=https://x.example?token=[redacted] end'],
  [
    'pairing_secret=abc masterPassword=def recoveryKey: ABCD-1234',
    'pairing_secret=[redacted] masterPassword=[redacted] recoveryKey=[redacted]',
  ],
  ['Authorization: Bearer abc.def\nnext line', 'Authorization=[redacted]\nnext line'],
  ['passphrase: correct horse battery staple', 'passphrase=[redacted]'],
  [
    'spinner: on, maxTokens=200, publicKey=title, password unknown',
    'spinner: on, maxTokens=200, publicKey=title, password unknown',
  ],
  [`key ${HEX_KEY}.`, 'key [redacted-blob].'],
  [`${RANDOM}x`, '[redacted-blob]'],
  [RANDOM, RANDOM],
  ['a'.repeat(40), 'a'.repeat(40)],
  [`${'a'.repeat(40)}=`, '[redacted-blob]'],
  ['row \0kve\u0003abc.def.ghi failed', 'row [redacted-ciphertext] failed'],
  [undefined, ''],
])('%j is logged as %j', (message, logged) => {
  expect(redactLogLine(message)).toBe(logged);
});

test('redaction takes linear time', () => {
  const awkward = [' ', 'a', 'a ', 'token=', 'token="', "pin:'\\", 'a=\n', 'f'].map((part) =>
    part.repeat(200_000),
  );
  const start = performance.now();
  for (const text of awkward) redactLogLine(`token${text}`);
  expect(performance.now() - start).toBeLessThan(5_000);
});

let folder: string;
const open = () => new DiagnosticLogService({ application: { getUserDataFolder: () => folder } });
const file = () => join(folder, 'logs', 'main.log');
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'log-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

test('entries go to a file of the owner alone, which is moved aside when it grows too large', () => {
  mkdirSync(join(folder, 'logs'), { mode: 0o755 });
  writeFileSync(file(), 'x'.repeat(MAX_LOG_BYTES), { mode: 0o644 });
  const log = open();
  log.warn('first secret=abc');
  expect(existsSync(`${file()}.1`)).toBe(false);
  log.info('second');
  expect(readFileSync(`${file()}.1`, 'utf8')).toMatch(/x\d{4}-.*Z \[WARN\] first secret=\[redacted\]\n$/);
  expect(readFileSync(file(), 'utf8')).toMatch(/^\S+Z \[INFO\] second\n$/);
  expect([statSync(file()).mode & 0o777, statSync(join(folder, 'logs')).mode & 0o777]).toEqual([
    0o600, 0o700,
  ]);
});

test('a wiped log stays wiped', () => {
  const log = open();
  log.error('before');
  log.stopAndDelete();
  log.error('after');
  expect(existsSync(join(folder, 'logs'))).toBe(false);
});

test('an entry that cannot be written goes to the console, redacted', () => {
  writeFileSync(join(folder, 'logs'), 'a file in the way');
  const write = vi.spyOn(process.stderr, 'write').mockReturnValue(true);
  open().error('token=abc');
  expect(write.mock.calls.join('')).toContain('[ERROR] token=[redacted]');
  write.mockRestore();
});
