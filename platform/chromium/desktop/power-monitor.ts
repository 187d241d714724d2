import type { ChildProcess } from 'node:child_process';
import type { PowerEvent, PowerMonitor } from '../../power-monitor.ts';
import { startStopwatch } from '../../stopwatch.ts';
import { Listeners } from '../listeners.ts';
import type { SystemTools } from './system-tools.ts';

/** The browser tells idle time only from here on. */
export const IDLE_THRESHOLD = 60;

const SLEEP_SIGNAL = "type='signal',interface='org.freedesktop.login1.Manager',member='PrepareForSleep'";
const SCREEN_SIGNALS = ['org.freedesktop.ScreenSaver', 'org.gnome.ScreenSaver', 'org.mate.ScreenSaver'].map(
  (name) => `type='signal',interface='${name}',member='ActiveChanged'`,
);

type Events = Record<PowerEvent, () => void>;

export class DesktopPowerMonitor implements PowerMonitor {
  readonly #tools: SystemTools;
  readonly #name: string;
  readonly #listeners = new Listeners<Events>();
  readonly #children = new Set<ChildProcess>();
  #inhibitor: ChildProcess | undefined;
  #isScreenLocked = false;
  /** How long ago the last input was, in milliseconds; undefined while it cannot be told. */
  #idleTime: (() => number) | undefined;

  constructor(tools: SystemTools, name: string) {
    this.#tools = tools;
    this.#name = name;
  }

  idleSeconds(): number {
    if (!this.#idleTime) throw new Error('This computer does not tell when it was last used.');
    return this.#idleTime() / 1000;
  }

  on(event: PowerEvent, listener: () => void): void {
    this.#listeners.on(event, listener);
  }

  /** Until now no event comes: starting these programs can wait for the application's window. */
  start(): void {
    this.#watch('--system', [SLEEP_SIGNAL], (isSleeping) => this.#setSleeping(isSleeping));
    this.#watch('--session', SCREEN_SIGNALS, (isActive) => this.setScreenLocked(isActive));
    this.#inhibitSleep();
  }

  /** Somebody uses the computer, or nobody has for the length of the threshold. */
  setIdle(isIdle: boolean): void {
    const since = startStopwatch();
    this.#idleTime = isIdle ? () => IDLE_THRESHOLD * 1000 + since() : () => 0;
  }

  /** The browser tells of it up to a quarter of a minute later: too late for a vault that is about to lock. */
  noticeInput(): void {
    if (this.#idleTime) this.setIdle(false);
  }

  setScreenLocked(isLocked: boolean): void {
    if (isLocked === this.#isScreenLocked) return;
    this.#isScreenLocked = isLocked;
    this.#listeners.emit(isLocked ? 'screen-locked' : 'screen-unlocked');
  }

  stop(): void {
    for (const child of this.#children) child.kill();
    this.#inhibitor?.kill();
  }

  #setSleeping(isSleeping: boolean): void {
    this.#listeners.emit(isSleeping ? 'suspend' : 'resume');
    if (isSleeping) this.#inhibitor?.kill();
    else this.#inhibitSleep();
  }

  /** The computer waits with its sleep for as long as this program runs. */
  #inhibitSleep(): void {
    if (!this.#tools.find('systemd-inhibit')) return;
    const reason = ['--what=sleep', '--mode=delay', `--who=${this.#name}`, '--why=Locking the vault'];
    // It ends with our end of its input, so that it never outlives this process.
    this.#inhibitor = this.#tools.start('systemd-inhibit', [...reason, 'cat']).on('error', () => {});
    letGo(this.#inhibitor);
  }

  /** Each of these signals carries one boolean, on a line below the signal's own. */
  #watch(bus: string, signals: readonly string[], onChange: (value: boolean) => void): void {
    if (!this.#tools.find('dbus-monitor')) return;
    const child = this.#tools.start('dbus-monitor', [bus, ...signals]).on('error', () => {});
    this.#children.add(child);
    let rest = '';
    child.stdout?.on('data', (data: Buffer) => {
      const lines = (rest + data).split('\n');
      rest = lines.pop() ?? '';
      for (const line of lines) {
        const [, value] = /^\s+boolean (true|false)$/.exec(line) ?? [];
        if (value) onChange(value === 'true');
      }
    });
    letGo(child);
  }
}

/** A child that runs on must not keep this process alive. */
function letGo(child: ChildProcess): void {
  child.unref();
  for (const stream of child.stdio) (stream as unknown as { unref?(): void } | null)?.unref?.();
}
