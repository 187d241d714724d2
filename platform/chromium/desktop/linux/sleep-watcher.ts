import type { ChildProcess } from 'node:child_process';
import type { DesktopPowerMonitor, SleepWatcher } from '../power-monitor.ts';
import { letGo, type SystemTools } from '../system-tools.ts';
import { SignalListener } from './signal-listener.ts';

const SLEEP_SIGNAL = "type='signal',interface='org.freedesktop.login1.Manager',member='PrepareForSleep'";
const SCREEN_SIGNALS = ['org.freedesktop.ScreenSaver', 'org.gnome.ScreenSaver', 'org.mate.ScreenSaver'].map(
  (name) => `type='signal',interface='${name}',member='ActiveChanged'`,
);

export class LinuxSleepWatcher implements SleepWatcher {
  readonly #tools: SystemTools;
  readonly #name: string;
  readonly #listeners: SignalListener[] = [];
  #inhibitor: ChildProcess | undefined;

  constructor(tools: SystemTools, name: string) {
    this.#tools = tools;
    this.#name = name;
  }

  start(power: Pick<DesktopPowerMonitor, 'setSleeping' | 'setScreenLocked'>): void {
    this.#listen('--system', [SLEEP_SIGNAL], (isSleeping) => {
      power.setSleeping(isSleeping);
      if (isSleeping) this.#inhibitor?.kill();
      else this.#inhibitSleep();
    });
    this.#listen('--session', SCREEN_SIGNALS, (isActive) => power.setScreenLocked(isActive));
    this.#inhibitSleep();
  }

  stop(): void {
    for (const listener of this.#listeners) listener.stop();
    this.#inhibitor?.kill();
  }

  /** The computer waits with its sleep for as long as this program runs. */
  #inhibitSleep(): void {
    if (!this.#tools.find('systemd-inhibit')) return;
    const reason = ['--what=sleep', '--mode=delay', `--who=${this.#name}`, '--why=Locking the vault'];
    // It ends with our end of its input, so that it never outlives this process.
    this.#inhibitor = this.#tools.start('systemd-inhibit', [...reason, 'cat']).on('error', () => {});
    letGo(this.#inhibitor);
  }

  #listen(bus: string, signals: readonly string[], onChange: (value: boolean) => void): void {
    const listener = new SignalListener(this.#tools, [bus, ...signals], onChange);
    this.#listeners.push(listener);
    listener.start();
  }
}
