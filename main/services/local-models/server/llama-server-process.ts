import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import { createServer } from 'node:net';
import { promisify } from 'node:util';
import type { OwnedProcessRegistry } from '../../system-state/owned-process-registry.ts';
import { isRegularFile } from '../files/model-files.ts';
import { ModelError } from '../model-error.ts';
import { LaunchedServer } from './launched-server.ts';
import {
  isPath,
  llamaBinaryExists,
  llamaSpawnEnv,
  NO_BINARY_MESSAGE,
  resolveLlamaBinaryCandidates,
  serverOverrides,
} from './llama-binaries.ts';
import { OWNERSHIP_FAILED, waitUntilReady } from './server-readiness.ts';

export interface LlamaServerOptions {
  /** Begins every message. */
  readonly label?: string;
  readonly modelPath: string;
  /** What the server demands of every request. */
  readonly apiKey: string;
  /** Further arguments, asked for at each start. `knows` tells whether the program has an option. */
  readonly args?: (knows: (option: string) => boolean) => readonly string[];
  /** A developer's own program. */
  readonly binaryPath?: string | undefined;
  readonly startupTimeoutMs?: number;
  /** How often a program is started when its port was taken meanwhile. */
  readonly maxStartAttempts?: number;
  readonly ownedProcessRegistry?: OwnedProcessRegistry | undefined;
  readonly allocatePort?: () => Promise<number>;
}

const PORT_TAKEN = /address already in use|eaddrinuse|failed to bind|bind[\s\S]*failed/i;

/** Runs the model server as a child process that only this application can ask. It is started anew when it has ended. */
export class LlamaServerProcess {
  readonly #options: LlamaServerOptions;
  readonly #label: string;
  readonly #binaryCandidates: readonly string[];
  readonly #helpTexts = new Map<string, Promise<string>>();
  #server: LaunchedServer | undefined;
  #start: Promise<void> | undefined;
  /** Counts the stops, so that a start that was overtaken by one gives up. */
  #stops = 0;

  constructor(options: LlamaServerOptions) {
    this.#options = options;
    this.#label = options.label ?? 'llama-server';
    this.#binaryCandidates = resolveLlamaBinaryCandidates('llama-server', [
      options.binaryPath,
      ...serverOverrides(),
    ]).filter(llamaBinaryExists);
  }

  /** Empty while no server is ready. */
  get baseUrl(): string {
    return this.isRunning() && this.#server ? this.#server.baseUrl : '';
  }

  isRunning(): boolean {
    return this.#start === undefined && this.#server?.isAlive === true;
  }

  /** Resolves when the server can be asked; callers at the same time share one start. */
  async ensureStarted(): Promise<void> {
    if (this.isRunning()) return;
    this.#start ??= this.#startAny().finally(() => {
      this.#start = undefined;
    });
    return this.#start;
  }

  /** Resolves when the process has ended, so that the next one never finds it in memory. */
  async stop(): Promise<void> {
    this.#stops += 1;
    await this.#letGo();
  }

  /** Tries one program after another. Rejects with the reason of each. */
  async #startAny(): Promise<void> {
    const { modelPath } = this.#options;
    if (!isRegularFile(modelPath))
      throw new Error(`${this.#label}: model file is unavailable (${modelPath || 'not configured'}).`);
    if (this.#binaryCandidates.length === 0) throw new Error(`${this.#label}: ${NO_BINARY_MESSAGE}`);
    const notes: string[] = [];
    for (const binary of this.#binaryCandidates) {
      if (isPath(binary) && !existsSync(binary)) notes.push(`${binary}: not found`);
      else if (await this.#startProgram(binary, notes)) return;
    }
    throw new Error(`${this.#label}: could not start. ${notes.join(' | ')}`);
  }

  async #startProgram(binary: string, notes: string[]): Promise<boolean> {
    const { maxStartAttempts = 3, allocatePort = findFreePort } = this.#options;
    const stops = this.#stops;
    const help = await this.#readHelp(binary);
    const args = this.#options.args?.((option) => help.includes(option)) ?? [];
    for (let attempt = 1; attempt <= maxStartAttempts; attempt += 1) {
      const port = await allocatePort();
      if (this.#stops !== stops) throw this.#wasStopped();
      try {
        await this.#launch(binary, port, args);
        return true;
      } catch (error) {
        await this.#letGo();
        if (this.#stops !== stops) throw this.#wasStopped();
        const { message } = error as Error;
        notes.push(`${binary} on 127.0.0.1:${port} (attempt ${attempt}/${maxStartAttempts}): ${message}`);
        const isTransient =
          (error instanceof ModelError && error.code === OWNERSHIP_FAILED) || PORT_TAKEN.test(message);
        if (!isTransient) return false;
      }
    }
    return false;
  }

  async #launch(binary: string, port: number, args: readonly string[]): Promise<void> {
    const { modelPath, apiKey, ownedProcessRegistry: registry, startupTimeoutMs = 180_000 } = this.#options;
    this.#server = new LaunchedServer({ binary, modelPath, port, apiKey, args, registry });
    await waitUntilReady(this.#server, {
      label: this.#label,
      modelPath,
      apiKey,
      timeoutMs: startupTimeoutMs,
    });
  }

  #wasStopped(): Error {
    return new Error(`${this.#label}: stopped while it was starting.`);
  }

  async #letGo(): Promise<void> {
    const server = this.#server;
    this.#server = undefined;
    await server?.stop();
  }

  /** What the program says of its options, asked once. A program that says nothing has none that may be missing. */
  #readHelp(binary: string): Promise<string> {
    const known = this.#helpTexts.get(binary);
    if (known) return known;
    const help = promisify(execFile)(binary, ['--help'], {
      env: llamaSpawnEnv(),
      timeout: 10_000,
      maxBuffer: 4 * 2 ** 20,
      windowsHide: true,
    }).then(
      ({ stdout, stderr }) => stdout + stderr,
      () => '',
    );
    this.#helpTexts.set(binary, help);
    return help;
  }
}

/** A port of the loopback address that nobody uses; somebody may take it before the server does. */
function findFreePort(): Promise<number> {
  return new Promise((resolve, reject) => {
    const listener = createServer();
    listener.once('error', reject);
    listener.listen({ host: '127.0.0.1', port: 0, exclusive: true }, () => {
      const address = listener.address();
      listener.close((error) => {
        if (error) reject(error);
        else if (address && typeof address === 'object') resolve(address.port);
        else reject(new Error('llama-server: OS did not allocate a loopback port'));
      });
    });
  });
}
