import type { LoginItemRequest, LoginItemSettings, LoginItems } from '../../../login-item.ts';
import type { LaunchedProgram } from '../desktop.ts';
import type { SystemTools } from '../system-tools.ts';

const RUN_KEY = 'HKCU\\Software\\Microsoft\\Windows\\CurrentVersion\\Run';
/** Windows starts no longer ones. */
const LONGEST_RUN_COMMAND = 260;

/** The text that stands under a name of a key, or the key's own without one. Undefined when there is none. */
export function readRegistry(tools: SystemTools, key: string, name?: string): string | undefined {
  const { exitCode, output } = tools.runNow('reg.exe', ['query', key, ...nameOption(name)]);
  return exitCode === 0 ? /\sREG_(?:EXPAND_)?SZ\s+(.*\S)/.exec(output)?.[1] : undefined;
}

function writeRegistry(tools: SystemTools, key: string, name: string | undefined, text: string): void {
  const value = [...nameOption(name), '/t', 'REG_SZ', '/d', text, '/f'];
  const { exitCode, errors } = tools.runNow('reg.exe', ['add', key, ...value]);
  if (exitCode !== 0) throw new Error(errors.trim() || 'The registry could not be changed.');
}

const nameOption = (name: string | undefined) => (name === undefined ? ['/ve'] : ['/v', name]);

/** What Windows starts when the person logs in. */
export class RunEntry implements LoginItems {
  readonly #tools: SystemTools;
  readonly #program: LaunchedProgram;

  constructor(tools: SystemTools, program: LaunchedProgram) {
    this.#tools = tools;
    this.#program = program;
  }

  isSupported(): boolean {
    return true;
  }

  get(serviceType?: string): LoginItemSettings {
    if (serviceType !== undefined) throw new Error(`Windows knows no login service '${serviceType}'.`);
    const command = readRegistry(this.#tools, RUN_KEY, this.#program.name);
    return { openAtLogin: command !== undefined, wasOpenedAtLogin: false, wasOpenedAsHidden: false };
  }

  set({ openAtLogin, arguments: launchArguments = [] }: LoginItemRequest): void {
    const { name, command } = this.#program;
    if (openAtLogin) {
      const line = commandLine([...command, ...launchArguments]);
      if (line.length > LONGEST_RUN_COMMAND)
        throw new Error(`${name} lies too deep in folders for Windows to start it at login.`);
      return writeRegistry(this.#tools, RUN_KEY, name, line);
    }
    if (!this.get().openAtLogin) return;
    const { exitCode, errors } = this.#tools.runNow('reg.exe', ['delete', RUN_KEY, '/v', name, '/f']);
    if (exitCode !== 0) throw new Error(errors.trim() || 'The registry could not be changed.');
  }
}

/** For this person alone. Windows puts the address in the place of `%1`. */
export function claimScheme(tools: SystemTools, scheme: string, { name, command }: LaunchedProgram): void {
  const key = `HKCU\\Software\\Classes\\${scheme}`;
  const openCommand = commandLine([...command, '%1']);
  if (readRegistry(tools, `${key}\\shell\\open\\command`) === openCommand) return;
  try {
    writeRegistry(tools, key, undefined, `URL:${name}`);
    writeRegistry(tools, key, 'URL Protocol', '');
    writeRegistry(tools, `${key}\\shell\\open\\command`, undefined, openCommand);
  } catch (error) {
    console.warn(`[shell] addresses of ${name} will not open it:`, (error as Error).message);
  }
}

/** As programs take a command line apart: backslashes count only before a quotation mark. */
export function commandLine(words: readonly string[]): string {
  return words.map((word) => `"${word.replace(/(\\*)"/g, '$1$1\\"').replace(/\\+$/, '$&$&')}"`).join(' ');
}
