import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

/** A file by which the desktop knows a program: in its menus, for addresses, or when the person logs in. */
export interface DesktopEntry {
  name: string;
  command: readonly string[];
  windowClass: string;
  /** Further lines. */
  [key: `X-${string}`]: string;
  Icon?: string;
  MimeType?: string;
  NoDisplay?: string;
}

export function writeDesktopEntry(
  path: string,
  { name, command, windowClass, ...others }: DesktopEntry,
): void {
  const lines = {
    Type: 'Application',
    Name: name,
    Exec: command.map(quoteArgument).join(' ').replaceAll('\\', '\\\\'),
    StartupWMClass: windowClass,
    Terminal: 'false',
    ...others,
  };
  const text = `[Desktop Entry]\n${Object.entries(lines)
    .map(([key, value]) => `${key}=${value}\n`)
    .join('')}`;
  if (existsSync(path) && readFileSync(path, 'utf8') === text) return;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, text);
}

/** `%u` stands for the address that the desktop hands over; any other percent sign is meant as it is. */
function quoteArgument(argument: string): string {
  if (argument === '%u') return argument;
  return `"${argument.replace(/["`$\\]/g, '\\$&').replaceAll('%', '%%')}"`;
}
