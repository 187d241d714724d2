import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { copyFileSync, existsSync, readFileSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { chromium, type Page } from 'playwright-core';
import { drawingThreadOf, watchOwnTime, workOf } from './work-of.ts';

/** What a person has waited for. */
export interface Waiting {
  /** From the event of their hand, as the page got it, to the frame that shows what they wait for. */
  readonly ms: number;
  /** The longest time meanwhile, and shortly after, that the main process served nobody. */
  readonly mainPauseMs: number;
  /** The same of the page. */
  readonly pagePauseMs: number;
  /** What all processes of the application worked meanwhile: it hardly changes with what else the computer does. */
  readonly workMs: number;
}

/** Pauses that begin so soon after the picture are still of the same doing. */
const AFTERMATH_MS = 1_000;
/** Nothing that a person waits for is given up while it may still come. */
const LONGEST_WAIT_MS = 180_000;
const PAGE_TRACES = [
  'devtools.timeline',
  'blink.user_timing',
  'disabled-by-default-v8.cpu_profiler',
  'toplevel',
  'v8',
];
/** Of what is dropped the page hears only when it is known where it lies; just before, it was still held over the page. */
const STARTING_EVENTS = ['click', 'keydown', 'dragover'];

/** The built application with its window, over a data folder that it changes. */
export class OpenApplication {
  readonly page: Page;
  readonly pid: number;
  readonly #pauses: string;
  readonly #end: () => Promise<number | null>;
  readonly #kill: () => Promise<void>;

  private constructor(
    page: Page,
    pid: number,
    pauses: string,
    { end, kill }: { readonly end: () => Promise<number | null>; readonly kill: () => Promise<void> },
  ) {
    this.page = page;
    this.pid = pid;
    this.#pauses = pauses;
    this.#end = end;
    this.#kill = kill;
  }

  static async start(dataFolder: string, environment: NodeJS.ProcessEnv = {}): Promise<OpenApplication> {
    const address = join(dataFolder, 'automation-address');
    const pauses = resolve(dataFolder, 'pauses');
    // What `explain-pauses.mjs` reads, for whoever looks for a cause: writing it down takes time itself.
    const traces = process.env.KORVANO_BENCH_TRACES;
    for (const path of [address, pauses]) rmSync(path, { force: true });
    const { DISPLAY: _x, WAYLAND_DISPLAY: _wayland, ...own } = process.env;
    const application = spawn(
      process.execPath,
      [
        ...(traces ? ['--cpu-prof', `--cpu-prof-dir=${traces}`, '--cpu-prof-interval=500'] : []),
        '--import',
        resolve('bench/window/watch-pauses.mjs'),
        'dist/main/development.js',
      ],
      {
        env: {
          ...own,
          KORVANO_E2E: '1',
          KORVANO_E2E_SYSTEM_PRESSURE_STATE: 'normal',
          KORVANO_USER_DATA_DIR: resolve(dataFolder),
          KORVANO_BENCH_PAUSES: pauses,
          ...environment,
        },
        stdio: 'ignore',
      },
    );
    const ended = once(application, 'exit');
    const page = await Promise.race([
      joinPage(address),
      ended.then(([code]) => Promise.reject(new Error(`The application ended as it started (${code}).`))),
    ]);
    page.setDefaultTimeout(LONGEST_WAIT_MS);
    const browser = traces ? page.context().browser() : null;
    await browser?.startTracing(page, { path: `${traces}/page.json`, categories: PAGE_TRACES });
    const end = async () => {
      await browser?.stopTracing();
      if (traces) copyFileSync(pauses, `${traces}/pauses`);
      application.kill('SIGTERM');
      const [status] = await ended;
      return status as number | null;
    };
    const kill = async () => {
      application.kill('SIGKILL');
      await ended;
    };
    return new OpenApplication(page, Number(application.pid), pauses, { end, kill });
  }

  /** How long the person waits after what they do for an element that matches, once it is drawn. */
  async waitAfter(act: () => Promise<unknown>, selector: string): Promise<Waiting> {
    const { page, pid } = this;
    const watch = await page.evaluateHandle(
      ([wanted, events]) => {
        const pauses: { readonly from: number; readonly to: number }[] = [];
        const observer = new PerformanceObserver((list) => {
          for (const { startTime, duration } of list.getEntries()) {
            const from = performance.timeOrigin + startTime;
            pauses.push({ from, to: from + duration });
          }
        });
        observer.observe({ type: 'longtask' });
        const drawn = new Promise<number>((begin) => {
          for (const name of events)
            addEventListener(name, ({ timeStamp }) => begin(timeStamp), { capture: true, once: true });
        }).then(async (start) => {
          const frame = () => new Promise(requestAnimationFrame);
          do await frame();
          while (!document.querySelector(wanted));
          // What was found in one frame is on the screen with the next.
          await frame();
          const end = performance.now();
          // Stands in a trace, so that whoever reads it finds the place.
          performance.measure(`until ${wanted}`, { start, end });
          return { ms: end - start, startedAt: performance.timeOrigin + start };
        });
        return { pauses, observer, drawn };
      },
      [selector, STARTING_EVENTS] as const,
    );
    const workBefore = workOf(pid);
    const endWatch = watchOwnTime(drawingThreadOf(pid));
    await act();
    const { ms, startedAt } = await watch.evaluate(({ drawn }) => drawn);
    const workMs = workOf(pid) - workBefore;
    await wait(AFTERMATH_MS);
    const pauses = await watch.evaluate(({ pauses: seen, observer }) => {
      observer.disconnect();
      return seen;
    });
    const ownTime = endWatch();
    const pagePauseMs = Math.max(0, ...pauses.map(({ from, to }) => ownTime(from, to)));
    return { ms, workMs, pagePauseMs, mainPauseMs: this.longestPauseSince(startedAt) };
  }

  /** Gives its status; null when a signal ended it. */
  quit(): Promise<number | null> {
    return this.#end();
  }

  /** Ends it at once, as a computer does that runs out of memory. */
  kill(): Promise<void> {
    return this.#kill();
  }

  /** How long the main process served nobody at a stretch, since that time. */
  longestPauseSince(time: number): number {
    if (!existsSync(this.#pauses)) return 0;
    const pauses = readFileSync(this.#pauses, 'utf8')
      .split('\n')
      .map((line) => line.split(' ').map(Number))
      .filter(([endedAt = 0]) => endedAt > time);
    return Math.max(0, ...pauses.map(([, length = 0]) => length));
  }
}

async function joinPage(addressFile: string): Promise<Page> {
  for (;;) {
    if (existsSync(addressFile) && readFileSync(addressFile, 'utf8')) {
      const browser = await chromium.connectOverCDP(readFileSync(addressFile, 'utf8'));
      for (;;) {
        const pages = browser.contexts().flatMap((context) => context.pages());
        const page = pages.find((candidate) => candidate.url().startsWith('https://korvano-app.internal'));
        if (page) return page;
        await wait(20);
      }
    }
    await wait(20);
  }
}
