import { randomUUID } from 'node:crypto';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Desktop, DesktopSetup } from '../desktop.ts';
import { SystemTools } from '../system-tools.ts';
import { windowsBrowser } from './browser.ts';
import { WindowsOpener } from './opener.ts';
import { PowerShell } from './powershell.ts';
import { ProtectedKeyFile } from './protected-key-file.ts';
import { claimScheme, RunEntry } from './registry.ts';
import { WindowsSleepWatcher } from './sleep-watcher.ts';
import { startAfterExit } from './start-after-exit.ts';
import { WindowsDialogs } from './system-dialogs.ts';

export function makeWindowsDesktop(setup: DesktopSetup): Desktop {
  const { program, environment, homeFolder, replaceFile } = setup;
  const system32 = join(environment['SystemRoot'] || 'C:\\Windows', 'System32');
  const tools = new SystemTools(setup, [system32, join(system32, 'WindowsPowerShell/v1.0')]);
  const powerShell = new PowerShell(tools);
  const userDataFolder = join(environment['APPDATA'] || join(homeFolder, 'AppData/Roaming'), program.name);
  // The person's profile admits nobody else, and what is made in it inherits that.
  const localFolder = join(environment['LOCALAPPDATA'] || join(homeFolder, 'AppData/Local'), program.name);
  mkdirSync(localFolder, { recursive: true });
  return {
    userDataFolder,
    runtimeFolder: localFolder,
    hasDisplay: true,
    browser: windowsBrowser(tools, environment),
    keySafe: new ProtectedKeyFile(powerShell, join(userDataFolder, 'safe-storage.key'), replaceFile),
    sleepWatcher: new WindowsSleepWatcher(powerShell),
    loginItems: new RunEntry(tools, program),
    opener: new WindowsOpener(powerShell),
    dialogs: (drawn) => new WindowsDialogs(powerShell, drawn),
    nameSocket: () => `\\\\.\\pipe\\${program.windowClass}-${randomUUID()}`,
    claimScheme: (scheme) => claimScheme(tools, scheme, program),
    startAfterExit: (command) => startAfterExit(command, environment),
  };
}
