import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { endWithApplication } from '../../../workers/end-with-application.ts';
import type { OwnedProcessRegistry } from '../../system-state/owned-process-registry.ts';
import { llamaSpawnEnv } from './llama-binaries.ts';

const HOST = '127.0.0.1';
const MOST_OUTPUT = 80;
/** A server that is asked to end and still runs after this time is ended. */
const PATIENCE_MS = 2_000;

export interface Launch {
  readonly binary: string;
  readonly modelPath: string;
  readonly port: number;
  readonly apiKey: string;
  readonly args: readonly string[];
  readonly registry?: OwnedProcessRegistry | undefined;
}

/** One run of the model server, from its start to its end. */
export class LaunchedServer {
  readonly baseUrl: string;
  /** Resolves with how the process ended, or why it never began. */
  readonly ended: Promise<string>;
  readonly #child: ChildProcess;
  readonly #output: string[] = [];
  #isAlive = true;

  constructor({ binary, modelPath, port, apiKey, args, registry }: Launch) {
    this.baseUrl = `http://${HOST}:${port}`;
    const keyFolder = mkdtempSync(join(tmpdir(), 'korvano-llama-'));
    const keyFile = join(keyFolder, 'api-key');
    // Not among the arguments, which every account of the computer can read.
    writeFileSync(keyFile, `${apiKey}\n`, { mode: 0o600 });
    const address = ['--host', HOST, '--port', String(port), '--api-key-file', keyFile];
    this.#child = spawn(binary, ['-m', modelPath, ...address, ...args], {
      env: llamaSpawnEnv(),
      stdio: ['ignore', 'pipe', 'pipe'],
      windowsHide: true,
    });
    const callOffWatcher = endWithApplication(this.#child.pid);
    const unregister = registry?.register({ pid: this.#child.pid, kind: 'llama-server' });
    const endWithThisProcess = () => this.#child.kill('SIGKILL');
    process.once('exit', endWithThisProcess);
    for (const stream of [this.#child.stdout, this.#child.stderr])
      stream?.on('data', (chunk: Buffer) => this.#keepOutput(chunk.toString()));
    this.ended = new Promise((resolve) => {
      const end = (how: string) => {
        this.#isAlive = false;
        callOffWatcher();
        unregister?.();
        process.off('exit', endWithThisProcess);
        removeQuietly(keyFolder);
        resolve(how);
      };
      this.#child.once('error', (error) => end(error.message));
      this.#child.once('exit', (code, signal) =>
        end(`exited before ready (code=${code}, signal=${signal}). ${this.#output.slice(-6).join(' | ')}`),
      );
    });
  }

  get isAlive(): boolean {
    return this.#isAlive && !this.#child.killed;
  }

  /** Resolves when the process is gone, and its memory with it. */
  async stop(): Promise<void> {
    if (!this.#isAlive) return;
    this.#child.kill('SIGTERM');
    const impatience = setTimeout(() => this.#child.kill('SIGKILL'), PATIENCE_MS);
    await this.ended;
    clearTimeout(impatience);
  }

  #keepOutput(chunk: string): void {
    const text = chunk.trim();
    if (text) this.#output.push(text);
    if (this.#output.length > MOST_OUTPUT) this.#output.shift();
  }
}

function removeQuietly(folder: string): void {
  try {
    rmSync(folder, { recursive: true, force: true });
  } catch {
    // The key in it opens nothing any more.
  }
}
