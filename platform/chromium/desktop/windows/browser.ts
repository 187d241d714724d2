import { spawn } from 'node:child_process';
import { join } from 'node:path';
import type { BrowserHost } from '../desktop.ts';
import type { SystemTools } from '../system-tools.ts';
import { readRegistry } from './registry.ts';

const PROGRAMS = [
  'Google/Chrome/Application/chrome.exe',
  'Microsoft/Edge/Application/msedge.exe',
  'BraveSoftware/Brave-Browser/Application/brave.exe',
  'Chromium/Application/chrome.exe',
];
const FOLDERS = ['ProgramFiles', 'ProgramFiles(x86)', 'LOCALAPPDATA'];

/** Where installed programs tell Windows their place. */
const APP_PATHS = 'Software\\Microsoft\\Windows\\CurrentVersion\\App Paths';

export function windowsBrowser(tools: SystemTools, environment: NodeJS.ProcessEnv): BrowserHost {
  return {
    places: { [Symbol.iterator]: () => listPlaces(tools, environment) },
    // Not detached: Windows then ends the browser with this process, however that ends.
    start: (program, switches, browserEnvironment) =>
      spawn(program, switches, {
        env: browserEnvironment,
        stdio: ['ignore', 'ignore', 'pipe', 'pipe', 'pipe'],
      }),
    end({ pid, exitCode, signalCode }) {
      if (pid && exitCode === null && signalCode === null)
        tools.runNow('taskkill.exe', ['/pid', String(pid), '/t', '/f']);
    },
  };
}

/** The registry is asked only when no browser lies where browsers usually do. */
function* listPlaces(tools: SystemTools, environment: NodeJS.ProcessEnv): Generator<string> {
  const folders = FOLDERS.map((name) => environment[name]).filter((folder) => folder !== undefined);
  for (const program of PROGRAMS) for (const folder of folders) yield join(folder, program);
  for (const program of ['chrome.exe', 'msedge.exe', 'brave.exe'])
    for (const root of ['HKCU', 'HKLM']) {
      const place = readRegistry(tools, `${root}\\${APP_PATHS}\\${program}`);
      if (place) yield place.replaceAll('"', '');
    }
}
