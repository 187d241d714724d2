import { chmodSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { DesktopSetup } from '../chromium/desktop/desktop.ts';

/** A home folder with programs that stand for those of another system. */
export interface OtherSystem {
  readonly folder: string;
  readonly setup: DesktopSetup;
  /** Everything that a program was started with, by its command line. */
  commandLines(): string;
}

/**
 * Each program is the body of a function of Node that gets its arguments and its standard input. What it returns it says;
 * what it throws it complains about, and ends with the error's `code`. `file` names one in the home folder.
 */
export function makeOtherSystem(programs: Readonly<Record<string, string>>): OtherSystem {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-system-'));
  for (const [name, body] of Object.entries(programs)) {
    const path = join(folder, name);
    writeFileSync(
      path,
      `#!${process.execPath}
const fs = require('node:fs');
const file = (name) => ${JSON.stringify(`${folder}/`)} + name;
const args = process.argv.slice(2);
fs.appendFileSync(file('command-lines'), JSON.stringify([${JSON.stringify(name)}, ...args]) + '\\n');
const input = fs.readFileSync(0, 'utf8');
const fail = (code, message) => { throw Object.assign(new Error(message), { code }); };
try {
  process.stdout.write(String((() => {${body}})() ?? ''));
} catch (error) {
  process.stderr.write(error.message + '\\n');
  process.exitCode = error.code;
}`,
    );
    chmodSync(path, 0o755);
  }
  return {
    folder,
    setup: {
      program: {
        name: 'Korvano',
        windowClass: 'korvano',
        command: ['/Program Files/Tom & "Ann"/node', '/the/main.js'],
      },
      environment: {},
      homeFolder: folder,
      testPrograms: folder,
      replaceFile: writeFileSync,
    },
    commandLines: () => readFileSync(join(folder, 'command-lines'), 'utf8'),
  };
}
