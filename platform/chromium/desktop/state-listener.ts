import type { ChildProcess } from 'node:child_process';
import { startStopwatch } from '../../stopwatch.ts';
import { followLines, letGo } from './system-tools.ts';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

export interface ToldState {
  /** Undefined where the system has no such program. */
  startProgram(): ChildProcess | undefined;
  /** What a line says of the state; undefined where it speaks of something else. */
  stateIn(line: string): boolean | undefined;
  onChange(isOn: boolean, program: ChildProcess): void;
}

/**
 * Hears from a program whether something is on, until it is stopped: a program that ends has a successor, after a pause that
 * doubles while they end soon.
 */
export class StateListener {
  readonly #told: ToldState;
  #program: ChildProcess | undefined;
  #isStopped = false;
  #pause = FIRST_PAUSE;

  constructor(told: ToldState) {
    this.#told = told;
  }

  start(): void {
    if (this.#isStopped) return;
    const lifetime = startStopwatch();
    let isOn = false;
    const program = this.#told.startProgram()?.on('error', () => {});
    if (!program) return;
    this.#program = program;
    followLines(program, (line) => {
      const state = this.#told.stateIn(line);
      if (state === undefined) return;
      isOn = state;
      this.#told.onChange(isOn, program);
    });
    program.once('close', () => {
      if (this.#isStopped) return;
      // Nobody would hear of its end, and the next beginning would be no change.
      if (isOn) this.#told.onChange(false, program);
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
