import { readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { LoginItemRequest, LoginItemSettings, LoginItems } from '../../../login-item.ts';
import type { LaunchedProgram } from '../desktop.ts';
import { writeDesktopEntry } from './desktop-entry.ts';

/** Desktops start what lies in the person's autostart folder. */
export class AutostartItems implements LoginItems {
  readonly #path: string;
  readonly #program: LaunchedProgram;

  constructor(configurationFolder: string, program: LaunchedProgram) {
    this.#path = join(configurationFolder, 'autostart', `${program.windowClass}.desktop`);
    this.#program = program;
  }

  isSupported(): boolean {
    return true;
  }

  get(serviceType?: string): LoginItemSettings {
    if (serviceType !== undefined) throw new Error(`This desktop knows no login service '${serviceType}'.`);
    return { openAtLogin: this.#isEnabled(), wasOpenedAtLogin: false, wasOpenedAsHidden: false };
  }

  set({ openAtLogin, arguments: launchArguments = [] }: LoginItemRequest): void {
    if (!openAtLogin) return rmSync(this.#path, { force: true });
    const { name, windowClass, command } = this.#program;
    writeDesktopEntry(this.#path, { name, windowClass, command: [...command, ...launchArguments] });
  }

  /** The person may have switched the item off in the desktop's own settings. */
  #isEnabled(): boolean {
    try {
      return !/^(Hidden=true|X-GNOME-Autostart-enabled=false)$/m.test(readFileSync(this.#path, 'utf8'));
    } catch {
      return false;
    }
  }
}
