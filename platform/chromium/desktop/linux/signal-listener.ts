import type { ChildProcess } from 'node:child_process';
import { startStopwatch } from '../../../stopwatch.ts';
import { followLines, letGo, type SystemTools } from '../system-tools.ts';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

/**
 * Hears signals of the bus that carry one boolean each, until it is stopped: a program that ends has a successor, after a
 * pause that doubles while they end soon.
 */
export class SignalListener {
  readonly #tools: SystemTools;
  readonly #options: readonly string[];
  readonly #onChange: (value: boolean) => void;
  #program: ChildProcess | undefined;
  #isStopped = false;
  #pause = FIRST_PAUSE;

  constructor(tools: SystemTools, options: readonly string[], onChange: (value: boolean) => void) {
    this.#tools = tools;
    this.#options = options;
    this.#onChange = onChange;
  }

  start(): void {
    if (this.#isStopped || !this.#tools.find('dbus-monitor')) return;
    const lifetime = startStopwatch();
    let isOn = false;
    const program = this.#tools.start('dbus-monitor', this.#options).on('error', () => {});
    this.#program = program;
    followLines(program, (line) => {
      const [, value] = /^\s+boolean (true|false)$/.exec(line) ?? [];
      if (!value) return;
      isOn = value === 'true';
      this.#onChange(isOn);
    });
    program.once('close', () => {
      if (this.#isStopped) return;
      // Nobody would hear of its end, and the next beginning would be no change.
      if (isOn) this.#onChange(false);
      if (lifetime() > LONGEST_PAUSE) this.#pause = FIRST_PAUSE;
      this.#startLater();
    });
    letGo(program);
  }

  stop(): void {
    this.#isStopped = true;
    this.#program?.kill();
  }

  #startLater(): void {
    setTimeout(() => {
      try {
        this.start();
      } catch {
        // The system has no room for another process just now.
        this.#startLater();
      }
    }, this.#pause).unref();
    this.#pause = Math.min(this.#pause * 2, LONGEST_PAUSE);
  }
}
