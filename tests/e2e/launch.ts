import { type ChildProcess, spawn } from 'node:child_process';
import { join } from 'node:path';
import { makeUnseenEnvironment } from '@korvano/platform/testing/unseen-display.ts';
import { onTestFinished } from 'vitest';

/**
 * A process of the application, of which nothing is known but what it writes and how it ends. It ends with its test at the
 * latest.
 */
export class Launched {
  /** Resolves with the exit status; null when a signal ended it. */
  readonly ended: Promise<number | null>;
  readonly #process: ChildProcess;
  #output = '';

  constructor(process: ChildProcess) {
    this.#process = process;
    for (const stream of [process.stdout, process.stderr])
      stream?.setEncoding('utf8').on('data', (text: string) => {
        this.#output += text;
      });
    this.ended = new Promise((resolve) => process.once('close', (code) => resolve(code)));
    onTestFinished(() => this.kill());
  }

  get output(): string {
    return this.#output;
  }

  get hasEnded(): boolean {
    return this.#process.exitCode !== null || this.#process.signalCode !== null;
  }

  /** Asks the application to quit, as the system does, and resolves with its exit status. */
  quit(): Promise<number | null> {
    this.#process.kill('SIGTERM');
    return this.ended;
  }

  async kill(): Promise<void> {
    if (!this.hasEnded) this.#process.kill('SIGKILL');
    await this.ended;
  }
}

export interface LaunchOptions {
  readonly args?: readonly string[] | undefined;
  readonly env?: NodeJS.ProcessEnv | undefined;
  /** A packaged folder, with a Node of its own; what was built here otherwise. */
  readonly installation?: string | undefined;
}

/** Starts one of the built entries: `main` as it is installed, `development` as from the source folder. */
export function launch(
  entry: 'main' | 'development',
  { args = [], env, installation }: LaunchOptions = {},
): Launched {
  const program = installation && join(installation, 'bin/node');
  return launchScript([join(installation ?? '', `dist/main/${entry}.js`), ...args], env, program);
}

export function launchScript(
  command: readonly string[],
  env: NodeJS.ProcessEnv = {},
  program = process.execPath,
): Launched {
  // The test runner's own settings are not those of the application.
  const { NODE_ENV: _mode, NODE_OPTIONS: _options, ...own } = makeUnseenEnvironment();
  return new Launched(
    spawn(program, command, { env: { ...own, ...env }, stdio: ['ignore', 'pipe', 'pipe'] }),
  );
}
