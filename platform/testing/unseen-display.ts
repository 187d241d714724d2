import { execFileSync, spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import type { Readable } from 'node:stream';

/** Whether this computer has what the functions below need. */
export const canOpenDisplay = (): boolean => ['Xvfb', 'xclip'].every(isInstalled);

/** On such a display the application draws its dialogs itself, as the system has no program for them. */
export const canDrawDialogs = (): boolean =>
  canOpenDisplay() && !isInstalled('zenity') && !isInstalled('kdialog');

/**
 * For an application whose windows are not to be in the person's way. A keyring that is locked would ask for its password too,
 * and each start waits a minute for the answer.
 */
export function makeUnseenEnvironment(): NodeJS.ProcessEnv {
  const { DISPLAY: _x, WAYLAND_DISPLAY: _wayland, ...others } = process.env;
  return { ...others, DBUS_SESSION_BUS_ADDRESS: 'disabled:' };
}

const isInstalled = (program: string): boolean => spawnSync('which', [program]).status === 0;

/** A desktop that nobody sees. */
export async function openDisplay(): Promise<{ readonly name: string; readonly close: () => void }> {
  // Without others on it, it would begin anew whenever a program leaves it.
  const server = spawn('Xvfb', ['-displayfd', '3', '-screen', '0', '1400x900x24', '-noreset'], {
    stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
  });
  const [name] = await once(server.stdio[3] as Readable, 'data');
  return { name: `:${String(name).trim()}`, close: () => void server.kill() };
}

/** Arguments of `xclip` for what stands on the clipboard. */
export const PASTE = ['-o', '-selection', 'clipboard'];

/** What another program gets by pasting; empty when nobody offers a text. */
export const paste = (display: string): string => readText(display, PASTE);

/** What it gets by a press of the middle button: the text that was marked last, copied or not. */
export const pasteMarked = (display: string): string => readText(display, ['-o', '-selection', 'primary']);

function readText(display: string, request: readonly string[]): string {
  try {
    const options = { env: { ...process.env, DISPLAY: display }, stdio: 'pipe', timeout: 2_000 } as const;
    return execFileSync('xclip', request, options).toString();
  } catch {
    return '';
  }
}
