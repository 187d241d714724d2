// npm test: checks the types, the rules and the format, builds, and runs every test.
import { spawnSync } from 'node:child_process';
import { prepare } from './prepare.mjs';

prepare();
const steps = [
  ['node_modules/typescript/bin/tsc', '-b'],
  ['node_modules/oxlint/bin/oxlint'],
  ['node_modules/@biomejs/biome/bin/biome', 'check'],
  ['node_modules/vitest/vitest.mjs', 'run', ...process.argv.slice(2)],
];
for (const step of steps) {
  const { status } = spawnSync(process.execPath, step, { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}
