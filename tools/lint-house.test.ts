import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { afterAll, beforeAll, expect, it } from 'vitest';

const DATABASE = "import 'better-sqlite3-multiple-ciphers';";

const REFUSED: readonly [file: string, line: string][] = [
  ['shared/a.ts', DATABASE],
  ['shared/b.ts', "import 'node:fs';"],
  ['shared/c.ts', "import 'fs';"],
  ['shared/d.ts', "export * from '../main/domain/x.ts';"],
  ['main/domain/a.ts', DATABASE],
  ['main/domain/b.ts', "import '../store/x.ts';"],
  ['main/domain/words/c.ts', "export const load = () => import('../../services/x.ts');"],
  ['main/store/a.ts', "import '../services/x.ts';"],
  ['main/store/db/b.ts', "import type { X } from '@korvano/main/bootstrap/x.ts';\nexport type Y = X;"],
  ['main/services/a.ts', DATABASE],
  ['main/services/b.ts', "import '@korvano/ui/x.ts';"],
  ['main/services/c.ts', "export const count = (db) => db.value('SELECT COUNT(*) FROM documents');"],
  ['main/services/d.ts', 'export const rename = (db, t) => db.run(`UPDATE documents SET title = ${t}`);'],
  ['main/services/e.ts', "export const clear = (db) => db.pragma('shrink_memory');"],
  ['main/f.ts', DATABASE],
  ['ui/a.tsx', "import '../main/store/x.ts';"],
  ['ui/b.tsx', "import '@korvano/platform/x.ts';"],
  ['ui/c.tsx', "import 'node:fs';"],
  ['ui/d.tsx', DATABASE],
  ['platform/a.ts', "import '../main/store/x.ts';"],
  ['platform/b.ts', DATABASE],
  ['packages/vault-core/src/a.ts', "import '@korvano/shared/x.ts';"],
  ['native-host/a.ts', "import '../main/config/x.ts';"],
];

const ALLOWED: readonly [file: string, line: string][] = [
  ['shared/ok.ts', "import '@korvano/vault-core/x.ts';\nimport 'tldts';"],
  ['main/domain/ok.ts', "import '@korvano/shared/x.ts';\nimport './words/x.ts';"],
  ['main/store/ok.ts', `${DATABASE}\nimport '../domain/x.ts';\nimport 'node:fs';`],
  ['main/store/sql.ts', "export const count = (db) => db.value('SELECT COUNT(*) FROM documents');"],
  ['main/services/ok.ts', "import '../store/x.ts';\nimport '@korvano/platform/x.ts';\nimport 'node:fs';"],
  ['ui/ok.tsx', "import '@korvano/shared/x.ts';\nimport 'react';"],
];

let house = '';

beforeAll(() => {
  house = mkdtempSync(join(tmpdir(), 'korvano-house-'));
  cpSync('tools/lint-house.mjs', join(house, 'tools/lint-house.mjs'));
  // Types are not asked for: nothing that is imported here exists.
  const rules = { ...JSON.parse(readFileSync('.oxlintrc.json', 'utf8')), options: {} };
  writeFileSync(join(house, '.oxlintrc.json'), JSON.stringify(rules));
  for (const [file, line] of [...REFUSED, ...ALLOWED]) {
    mkdirSync(dirname(join(house, file)), { recursive: true });
    writeFileSync(join(house, file), `${line}\n`);
  }
});
afterAll(() => rmSync(house, { recursive: true, force: true }));

it('refuses each import that crosses a border, and SQL outside the store', () => {
  const { stdout } = spawnSync(process.execPath, [resolve('node_modules/oxlint/bin/oxlint'), '-f', 'json'], {
    cwd: house,
    encoding: 'utf8',
  });
  const { diagnostics } = JSON.parse(stdout) as { diagnostics: { code: string; filename: string }[] };
  const refused = diagnostics.filter(({ code }) => code.startsWith('house(')).map(({ filename }) => filename);
  expect([...new Set(refused)].sort()).toEqual(REFUSED.map(([file]) => file).sort());
});
