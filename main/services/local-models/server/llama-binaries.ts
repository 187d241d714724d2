import { accessSync, constants } from 'node:fs';
import { homedir } from 'node:os';
import { delimiter, join, resolve } from 'node:path';
import { developerEnv, isDeveloperBuild } from '../../../config/dev-build.ts';
import { runningApplication } from '../../../config/running-application.ts';
import { isRegularFile, resolveUserPath } from '../files/model-files.ts';

export const NO_BINARY_MESSAGE =
  'No llama.cpp runtime is bundled with this build of Korvano, and a packaged app will not run one from your PATH. Local AI features stay off.';

/** A program of llama.cpp, by the beginning of its file's name. */
export type LlamaProgram = 'llama-server' | 'llama-mtmd-cli';

export function llamaBinaryName(program: LlamaProgram, platform = process.platform): string {
  return platform === 'win32' ? `${program}.exe` : program;
}

/**
 * Where the program may lie, best first; nobody has looked yet. A released build knows its own folder alone: whatever
 * lies on the search path may be anybody's.
 */
export function resolveLlamaBinaryCandidates(
  program: LlamaProgram,
  overrides: readonly (string | undefined)[] = [],
): string[] {
  const name = llamaBinaryName(program);
  const resources = runningApplication()?.installFolder;
  const bundled = resources
    ? ['llama.cpp/bin', 'llama/bin', ''].map((folder) => join(resources, folder, name))
    : [];
  const candidates = isDeveloperBuild() ? [...bundled, ...developerCandidates(name, overrides)] : bundled;
  return [...new Set(candidates.filter(Boolean))];
}

/** Whether the candidate can be started. A bare name is looked for where the system would. */
export function llamaBinaryExists(candidate: string): boolean {
  if (!candidate) return false;
  if (!isPath(candidate)) {
    const folders = (process.env['PATH'] ?? '').split(delimiter).filter(Boolean);
    return folders.some((folder) => llamaBinaryExists(resolve(folder, candidate)));
  }
  if (process.platform === 'win32') return isRegularFile(candidate);
  try {
    accessSync(candidate, constants.X_OK);
    return isRegularFile(candidate);
  } catch {
    return false;
  }
}

/** The first candidate that can be started; empty when there is none. */
export function findLlamaBinary(
  program: LlamaProgram,
  overrides: readonly (string | undefined)[] = [],
): string {
  return resolveLlamaBinaryCandidates(program, overrides).find(llamaBinaryExists) ?? '';
}

/** Whether there is such a program. What needs one is off otherwise. */
export function hasLlamaRuntime(
  program: LlamaProgram = 'llama-server',
  overrides: readonly (string | undefined)[] = [],
): boolean {
  return findLlamaBinary(program, overrides) !== '';
}

/** The programs that a developer names for the shared server. */
export function serverOverrides(env: NodeJS.ProcessEnv = process.env): (string | undefined)[] {
  return [env['KORVANO_LLAMA_SERVER_BIN'], env['KORVANO_LLAMA_SERVER_PATH']];
}

/**
 * What a program of llama.cpp gets as its environment. It reads variables of its own, which may write prompts to a file
 * or let another key in: a released build passes none of them on.
 */
export function llamaSpawnEnv(
  env: NodeJS.ProcessEnv = process.env,
  developerBuild = isDeveloperBuild(),
): NodeJS.ProcessEnv {
  if (developerBuild) return env;
  return Object.fromEntries(Object.entries(env).filter(([name]) => !name.toUpperCase().startsWith('LLAMA_')));
}

export const isPath = (candidate: string): boolean => /[\\/]/.test(candidate);

function developerCandidates(name: string, overrides: readonly (string | undefined)[]): string[] {
  const home = homedir();
  const llamaFolder = developerEnv('KORVANO_LLAMA_CPP_BIN');
  const packageFolder = developerEnv('HOMEBREW_PREFIX');
  return [
    ...overrides.map((override) => resolveUserPath(override ?? '')),
    ...(llamaFolder ? [join(llamaFolder, name)] : []),
    ...(packageFolder ? [join(packageFolder, 'bin', name)] : []),
    ...['/opt/homebrew/bin', '/usr/local/bin', join(home, '.local/bin'), join(home, 'bin')].map((folder) =>
      join(folder, name),
    ),
    name,
  ];
}
