import type { PowerEvent, PowerMonitor, ThermalState } from '../../power-monitor.ts';
import { startStopwatch } from '../../stopwatch.ts';
import { Listeners } from '../listeners.ts';

/** The browser tells idle time only from here on. */
export const IDLE_THRESHOLD = 60;

type Events = Record<PowerEvent, () => void>;

/** Learns from the system when the computer falls asleep and wakes, and what it knows of the screen's lock and of heat. */
export interface SleepWatcher {
  /** The computer falls asleep only once `setSleeping` has returned, where the system lets a program hold it up. */
  start(power: Pick<DesktopPowerMonitor, 'setSleeping' | 'setScreenLocked' | 'thermalState'>): void;
  stop(): void;
}

export class DesktopPowerMonitor implements PowerMonitor {
  thermalState: ThermalState = 'unknown';
  readonly #watcher: SleepWatcher;
  readonly #listeners = new Listeners<Events>();
  #isScreenLocked = false;
  /** How long ago the last input was, in milliseconds; undefined while it cannot be told. */
  #idleTime: (() => number) | undefined;

  constructor(watcher: SleepWatcher) {
    this.#watcher = watcher;
  }

  idleSeconds(): number {
    if (!this.#idleTime) throw new Error('This computer does not tell when it was last used.');
    return this.#idleTime() / 1000;
  }

  on(event: PowerEvent, listener: () => void): void {
    this.#listeners.on(event, listener);
  }

  /** Until now no event comes: starting the system's programs can wait for the application's window. */
  start(): void {
    try {
      this.#watcher.start(this);
    } catch (error) {
      console.warn("[shell] the computer's sleep will not be noticed:", (error as Error).message);
    }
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

  setSleeping(isSleeping: boolean): void {
    this.#listeners.emit(isSleeping ? 'suspend' : 'resume');
  }

  stop(): void {
    this.#watcher.stop();
  }
}
