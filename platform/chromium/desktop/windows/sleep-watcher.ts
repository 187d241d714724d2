import type { ChildProcess } from 'node:child_process';
import type { DesktopPowerMonitor, SleepWatcher } from '../power-monitor.ts';
import { followLines, letGo } from '../system-tools.ts';
import type { PowerShell } from './powershell.ts';

const FALLS_ASLEEP = '4';
const WAKES = '18';

/** Says the kind of each event of the computer's power. */
const WATCH = `
$ErrorActionPreference = 'Stop'
Register-WmiEvent -Class Win32_PowerManagementEvent -SourceIdentifier Power
while ($true) {
  $power = Wait-Event -SourceIdentifier Power
  Remove-Event -EventIdentifier $power.EventIdentifier
  [Console]::Out.WriteLine($power.SourceEventArgs.NewEvent.EventType)
}`;

/** Windows doesn't wait with its sleep for a script. The browser tells when the screen is locked. */
export class WindowsSleepWatcher implements SleepWatcher {
  readonly #powerShell: PowerShell;
  #script: ChildProcess | undefined;

  constructor(powerShell: PowerShell) {
    this.#powerShell = powerShell;
  }

  start(power: Pick<DesktopPowerMonitor, 'setSleeping'>): void {
    const script = this.#powerShell.start(WATCH).on('error', () => {});
    this.#script = script;
    followLines(script, (line) => {
      if (line.trim() === FALLS_ASLEEP) power.setSleeping(true);
      if (line.trim() === WAKES) power.setSleeping(false);
    });
    letGo(script);
  }

  stop(): void {
    this.#script?.kill();
  }
}
