import { existsSync, mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { LoginItemRequest, LoginItemSettings, LoginItems } from '../../../login-item.ts';
import type { LaunchedProgram } from '../desktop.ts';

/** The system starts what lies in the person's folder of agents when they log in. */
export class LaunchAgent implements LoginItems {
  readonly #label: string;
  readonly #path: string;
  readonly #command: readonly string[];

  constructor(homeFolder: string, { windowClass, command }: LaunchedProgram) {
    this.#label = `app.${windowClass}`;
    this.#path = join(homeFolder, 'Library/LaunchAgents', `${this.#label}.plist`);
    this.#command = command;
  }

  isSupported(): boolean {
    return true;
  }

  get(serviceType?: string): LoginItemSettings {
    if (serviceType !== undefined) throw new Error(`No login service '${serviceType}' can be reached.`);
    return { openAtLogin: existsSync(this.#path), wasOpenedAtLogin: false, wasOpenedAsHidden: false };
  }

  set({ openAtLogin, arguments: launchArguments = [] }: LoginItemRequest): void {
    if (!openAtLogin) return rmSync(this.#path, { force: true });
    mkdirSync(dirname(this.#path), { recursive: true });
    writeFileSync(this.#path, describeAgent(this.#label, [...this.#command, ...launchArguments]));
  }
}

function describeAgent(label: string, command: readonly string[]): string {
  return `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0">
<dict>
	<key>Label</key>
	<string>${escapeXml(label)}</string>
	<key>ProgramArguments</key>
	<array>
${command.map((word) => `\t\t<string>${escapeXml(word)}</string>\n`).join('')}	</array>
	<key>RunAtLoad</key>
	<true/>
	<!-- Agents are otherwise slowed down as work that nobody waits for. -->
	<key>ProcessType</key>
	<string>Interactive</string>
</dict>
</plist>
`;
}

function escapeXml(text: string): string {
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
}
