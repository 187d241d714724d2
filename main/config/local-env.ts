import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { isUnpackagedRun } from './dev-build.ts';

/**
 * Puts the variables of `.env` and `.env.local` into the environment of an unpackaged run. The first definition of a
 * name stands, and the real environment comes before both files.
 */
export function loadLocalEnv(
  folder = process.cwd(),
  isPackaged = !isUnpackagedRun(),
  env: NodeJS.ProcessEnv = process.env,
): void {
  if (isPackaged) return;
  for (const name of ['.env', '.env.local'])
    for (const [key, value] of parseEnv(readIfPresent(join(folder, name)))) env[key] ??= value;
}

function readIfPresent(path: string): string {
  try {
    return readFileSync(path, 'utf8');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT')
      console.warn(`[startup] could not read ${path}:`, (error as Error).message);
    return '';
  }
}

function parseEnv(text: string): [string, string][] {
  return text.split(/\r?\n/).flatMap((raw): [string, string][] => {
    const line = raw.trim();
    if (line.startsWith('#')) return [];
    const definition = line.startsWith('export ') ? line.slice('export '.length) : line;
    const equals = definition.indexOf('=');
    const key = definition.slice(0, Math.max(equals, 0)).trim();
    return key ? [[key, parseEnvValue(definition.slice(equals + 1))]] : [];
  });
}

/** Takes off one pair of quotes. There are no escapes, no expansion and no comments after a value. */
function parseEnvValue(raw: string): string {
  const value = raw.trim();
  const isQuoted = ['"', "'"].some((quote) => value.startsWith(quote) && value.endsWith(quote));
  return isQuoted ? value.slice(1, -1) : value;
}
