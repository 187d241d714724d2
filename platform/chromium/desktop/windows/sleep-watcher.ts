import type { DesktopPowerMonitor, SleepWatcher } from '../power-monitor.ts';
import { StateListener } from '../state-listener.ts';
import type { PowerShell } from './powershell.ts';

/** The kinds of events that tell of it. */
const STATES: ReadonlyMap<string, boolean> = new Map([
  ['4', true],
  ['18', false],
]);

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
  #listener: StateListener | undefined;

  constructor(powerShell: PowerShell) {
    this.#powerShell = powerShell;
  }

  start(power: Pick<DesktopPowerMonitor, 'setSleeping'>): void {
    this.#listener = new StateListener({
      startProgram: () => this.#powerShell.start(WATCH),
      stateIn: (line) => STATES.get(line.trim()),
      onChange: (isSleeping) => void power.setSleeping(isSleeping),
    });
    this.#listener.start();
  }

  stop(): void {
    this.#listener?.stop();
  }
}
