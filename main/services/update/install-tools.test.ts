import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { installToolFor } from './install-tools.ts';

/** Puts a bundle with the given content where the computer would unpack the download. */
function makeTools(folder: string, signature: 'valid' | 'broken'): string {
  const tools = join(folder, 'tools');
  mkdirSync(tools);
  const scripts = {
    ditto: 'mkdir -p "$4/Korvano.app" && cp "$3" "$4/Korvano.app/version"',
    codesign: signature === 'valid' ? 'exit 0' : 'exit 1',
    open: `echo "$1" > "${folder}/opened"`,
  };
  for (const [name, script] of Object.entries(scripts))
    writeFileSync(join(tools, name), `#!/bin/sh\n${script}\n`, { mode: 0o755 });
  return tools;
}

test.skipIf(process.platform === 'win32').each([
  ['valid', 'new'],
  ['broken', 'old'],
] as const)('with a %s signature the %s application stands there and is opened', (signature, version) => {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-install-'));
  const bundle = join(folder, "Ada's Apps", 'Korvano.app');
  mkdirSync(bundle, { recursive: true });
  writeFileSync(join(bundle, 'version'), 'old');
  writeFileSync(join(folder, 'update.zip'), 'new');
  const PATH = `${makeTools(folder, signature)}:${process.env['PATH']}`;
  const ended = String(spawnSync('true').pid);
  const tool = installToolFor('darwin', join(bundle, 'Contents/MacOS/Korvano'), (program, given) => {
    const itsArguments = given.map((argument) => (argument === String(process.pid) ? ended : argument));
    spawnSync(program, itsArguments, { env: { PATH } });
  });
  tool?.assertReplaceable();
  tool?.install(join(folder, 'update.zip'), { isRelaunch: true });
  expect(readFileSync(join(bundle, 'version'), 'utf8')).toBe(version);
  expect(readdirSync(join(folder, "Ada's Apps"))).toEqual(['Korvano.app']);
  expect(readFileSync(join(folder, 'opened'), 'utf8').trim()).toBe(bundle);
  rmSync(folder, { recursive: true });
});
