import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdtempSync, readFileSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { findBrowser } from '@korvano/platform/chromium/browser/find-browser.ts';
import { chromium, type Page } from 'playwright-core';
import type { BenchResult } from './bench-result.ts';

const ROUNDS = 7;
/** Joining a page would slow its start, so it is joined afterwards and tells when it was drawn. */
const SETTLING_TIME = 2000;
/** The browser tells no time for a page with nothing on it. */
const EMPTY_PAGE = 'data:text/html,.';

/** From the command to a window whose first screen is drawn, against the bare browser with an empty page. */
export async function run(): Promise<BenchResult[]> {
  // In turns, so that a busy moment of the machine meets both; the middle round is an ordinary one.
  const rounds: { ratio: number; note: string }[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const bare = await timeStart(startBareBrowser);
    const application = await timeStart(startApplication);
    const note = `${Math.round(application)} against ${Math.round(bare)} ms`;
    rounds.push({ ratio: application / bare, note });
  }
  const [middle = { ratio: Number.NaN, note: '' }] = rounds
    .sort((left, right) => left.ratio - right.ratio)
    .slice(ROUNDS >> 1);
  return [{ name: 'window usable / bare browser with an empty page', limit: 1.5, ...middle }];
}

/** A started program and the file in which it tells where its page can be joined. */
interface Started {
  process: ChildProcess;
  readAddress: () => string | undefined;
}

async function timeStart(start: (folder: string) => Started): Promise<number> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-bench-'));
  const begin = Date.now();
  const { process, readAddress } = start(folder);
  const ended = once(process, 'exit');
  try {
    await wait(SETTLING_TIME);
    return (await readDrawingTime(await joinPage(readAddress))) - begin;
  } finally {
    process.kill('SIGTERM');
    await ended;
    // The browser's helpers may still write for a moment.
    await rm(folder, { recursive: true, force: true, maxRetries: 20, retryDelay: 50 });
  }
}

/** When something was first seen on the page, in milliseconds since the epoch. */
function readDrawingTime(page: Page): Promise<number> {
  return page.evaluate(async () => {
    for (;;) {
      const [drawn] = performance.getEntriesByName('first-contentful-paint');
      if (drawn) return performance.timeOrigin + drawn.startTime;
      await new Promise(requestAnimationFrame);
    }
  });
}

async function joinPage(readAddress: () => string | undefined): Promise<Page> {
  for (;;) {
    const address = readAddress();
    if (address) {
      const browser = await chromium.connectOverCDP(address);
      const page = browser.contexts().flatMap((context) => context.pages())[0];
      if (page) return page;
    }
    await wait(2);
  }
}

function startBareBrowser(folder: string): Started {
  const switches = [
    '--headless=new',
    '--no-first-run',
    '--remote-debugging-port=0',
    `--user-data-dir=${folder}`,
  ];
  const sandbox = process.getuid?.() === 0 ? ['--no-sandbox'] : [];
  const browser = spawn(findBrowser(process.env), [...switches, ...sandbox, EMPTY_PAGE], {
    stdio: 'ignore',
  });
  const file = join(folder, 'DevToolsActivePort');
  return {
    process: browser,
    readAddress: () => {
      const port = existsSync(file) && readFileSync(file, 'utf8').split('\n')[0];
      return port ? `http://127.0.0.1:${port}` : undefined;
    },
  };
}

function startApplication(folder: string): Started {
  const { DISPLAY: _x, WAYLAND_DISPLAY: _wayland, ...own } = process.env;
  const env = { ...own, KORVANO_E2E: '1', KORVANO_USER_DATA_DIR: folder };
  const application = spawn(process.execPath, ['dist/main/development.js'], { env, stdio: 'ignore' });
  const file = join(folder, 'automation-address');
  return {
    process: application,
    readAddress: () => (existsSync(file) && readFileSync(file, 'utf8')) || undefined,
  };
}
