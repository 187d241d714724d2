import { type ChildProcess, spawn, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { DesktopSetup } from './desktop.ts';

/** Dialogs and listeners of this application: left alone, they would stay for as long as the person's session. */
const END_WITH_US: readonly string[] = ['dbus-monitor', 'kdialog', 'zenity'];

export interface ToolResult {
  exitCode: number;
  output: string;
  errors: string;
}

/** The desktop's small programs. They are looked for in the system's own folders only, whatever the path says. */
export class SystemTools {
  readonly #folders: readonly string[];
  readonly #environment: NodeJS.ProcessEnv;

  constructor(
    { environment, testPrograms }: Pick<DesktopSetup, 'environment' | 'testPrograms'>,
    folders: readonly string[],
  ) {
    this.#environment = environment;
    this.#folders = testPrograms ? [testPrograms, ...folders] : folders;
  }

  find(name: string): string | undefined {
    return this.#folders.map((folder) => join(folder, name)).find((path) => existsSync(path));
  }

  /** Fails only when the program is not there. One that complains of a hopeless case is not waited for. */
  async run(
    name: string,
    args: readonly string[],
    { input = '', timeout = 0, hopeless }: { input?: string; timeout?: number; hopeless?: RegExp } = {},
  ): Promise<ToolResult> {
    const child = this.start(name, args, timeout);
    const output: Buffer[] = [];
    const errors: Buffer[] = [];
    child.stdout?.on('data', (data: Buffer) => output.push(data));
    child.stderr?.on('data', (data: Buffer) => {
      errors.push(data);
      if (hopeless?.test(Buffer.concat(errors).toString())) child.kill();
    });
    child.stdin?.on('error', () => {});
    child.stdin?.end(input);
    const exitCode = await new Promise<number>((resolve, reject) => {
      child.once('error', reject);
      child.once('close', (code) => resolve(code ?? -1));
    });
    return { exitCode, output: Buffer.concat(output).toString(), errors: Buffer.concat(errors).toString() };
  }

  /** For what cannot wait for an answer. Never throws: a program that cannot be started has failed with the reason. */
  runNow(name: string, args: readonly string[]): ToolResult {
    const path = this.find(name);
    if (!path) return { exitCode: -1, output: '', errors: notInstalled(name) };
    const options = { env: this.#environment, encoding: 'utf8', windowsHide: true } as const;
    const { status, stdout, stderr, error } = spawnSync(path, args, options);
    return { exitCode: status ?? -1, output: stdout ?? '', errors: error?.message ?? stderr };
  }

  start(name: string, args: readonly string[], timeout = 0): ChildProcess {
    const path = this.find(name);
    if (!path) throw new Error(notInstalled(name));
    const options = { env: this.#environment, stdio: 'pipe', timeout, windowsHide: true } as const;
    const watcher = END_WITH_US.includes(name) ? this.find('setpriv') : undefined;
    return watcher
      ? spawn(watcher, ['--pdeathsig', 'TERM', path, ...args], options)
      : spawn(path, args, options);
  }
}

const notInstalled = (name: string) => `The program ${name} is not installed.`;

/** Each whole line that the program says. */
export function followLines(child: ChildProcess, onLine: (line: string) => void): void {
  let rest = '';
  child.stdout?.setEncoding('utf8').on('data', (text: string) => {
    const lines = (rest + text).split('\n');
    rest = lines.pop() ?? '';
    for (const line of lines) onLine(line);
  });
}

/** A child that runs on must not keep this process alive. */
export function letGo(child: ChildProcess): void {
  child.unref();
  for (const stream of child.stdio) (stream as unknown as { unref?(): void } | null)?.unref?.();
}
