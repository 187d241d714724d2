import { availableParallelism } from 'node:os';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';

const node = { environment: 'node', pool: 'threads', isolate: true } as const;

/** Node's own `localStorage`, where it has one, hides the page's. */
const withoutOwnStorage = ['--no-experimental-webstorage'].filter((option) =>
  process.allowedNodeEnvironmentFlags.has(option),
);

export default defineConfig({
  test: {
    reporters: ['default', './tools/closing-line-reporter.ts'],
    // Sent through the runner, a line that comes when a test file has just ended fails the whole run.
    disableConsoleIntercept: true,
    // What a test waits for may come late on a busy computer.
    expect: { poll: { timeout: 15_000 } },
    // Only what hangs may take so long. A busy computer needs several times the half minute of the longest tests.
    testTimeout: 240_000,
    hookTimeout: 240_000,
    projects: [
      {
        extends: true,
        test: {
          ...node,
          name: 'pure',
          isolate: false,
          include: ['shared/**/*.test.ts', 'packages/**/*.test.ts', 'main/domain/**/*.test.ts'],
        },
      },
      {
        extends: true,
        test: {
          ...node,
          name: 'main',
          pool: 'forks',
          globalSetup: './tools/build.setup.ts',
          include: [
            'main/**/*.test.ts',
            'platform/**/*.test.ts',
            'tools/**/*.test.ts',
            'tests/corpus/*.test.ts',
          ],
          exclude: ['main/domain/**'],
        },
      },
      {
        extends: true,
        plugins: [react()],
        test: {
          name: 'ui',
          environment: 'jsdom',
          pool: 'threads',
          isolate: false,
          include: ['ui/**/*.test.{ts,tsx}'],
          setupFiles: './ui/test-setup.ts',
          execArgv: ['--import', './tools/ignore-css.mjs', ...withoutOwnStorage],
        },
      },
      {
        extends: true,
        test: {
          ...node,
          name: 'e2e',
          globalSetup: './tools/build.setup.ts',
          include: ['tests/e2e/**/*.e2e.ts'],
          // Each file starts its applications over data of their own. An application keeps two cores busy.
          maxWorkers: Math.max(Math.floor(availableParallelism() / 2), 1),
          sequence: { groupOrder: 1 },
          // Only what hangs may take so long. The longest tests read two hundred documents, or look through all of a page's
          // memory several times, for which a busy computer needs more than three minutes.
          testTimeout: 480_000,
          expect: { poll: { timeout: 120_000 } },
        },
      },
    ],
  },
});
