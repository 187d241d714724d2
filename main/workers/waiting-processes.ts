import type { ChildProcess } from 'node:child_process';
import { PRIVATE_FOLDER_VARIABLE } from '@korvano/platform/application.ts';
import { inBackground } from '../background/window-first.ts';
import { WorkInTurns } from '../background/work-in-turns.ts';
import { setReferenced } from './set-referenced.ts';

export interface Command {
  readonly program: string;
  readonly args: readonly string[];
}

/**
 * Takes the words of a command, a line each, and becomes that program at an empty one. When nobody is left to ask, it
 * removes the application's private folders, which a kill leaves behind, and ends.
 */
const SHELL = '/bin/sh';
const BECOME =
  'while IFS= read -r word; do [ -n "$word" ] || exec "$@"; set -- "$@" "$word"; done; ' +
  `[ -z "$${PRIVATE_FOLDER_VARIABLE}" ] || rm -rf -- "$${PRIVATE_FOLDER_VARIABLE}"`;

/** What a paper that is dropped in needs at once: one to read it, one for its picture. */
const COUNT = 2;

/**
 * Processes that wait to become a program. To start one, the system first copies what it knows of all the application's
 * memory, and holds it up for 20 to 50 ms: that is done here while nobody waits for anything. One that waits is a shell,
 * which takes a megabyte.
 */
export class WaitingProcesses {
  readonly #start: (command: Command) => ChildProcess;
  readonly #waiting = new Set<ChildProcess>();
  #isKept = false;
  #isFilling = false;

  /** `start` gives each process what the programs need: its pipes, its environment. */
  constructor(start: (command: Command) => ChildProcess) {
    this.#start = start;
  }

  /** From now on some wait. Windows starts programs without copying anything. */
  keep(): void {
    this.#isKept = process.platform !== 'win32';
    void this.#fill();
  }

  /** One that becomes the program, if one waits. It keeps the application alive. */
  become({ program, args }: Command): ChildProcess | undefined {
    const words = [program, ...args];
    const [child] = this.#waiting;
    if (!child?.stdin || words.some((word) => word === '' || word.includes('\n'))) return undefined;
    this.#waiting.delete(child);
    setReferenced(child, true);
    child.stdin.write(`${words.join('\n')}\n\n`);
    void this.#fill();
    return child;
  }

  async #fill(): Promise<void> {
    if (this.#isFilling || !this.#isKept) return;
    this.#isFilling = true;
    while (this.#waiting.size < COUNT && this.#isKept) {
      await inBackground(() => new WorkInTurns().pause());
      this.#add();
    }
    this.#isFilling = false;
  }

  #add(): void {
    const child = this.#start({ program: SHELL, args: ['-c', BECOME, SHELL] });
    this.#waiting.add(child);
    setReferenced(child, false);
    const forget = () => {
      // Where none can wait, each is started when it is needed.
      if (this.#waiting.delete(child)) this.#isKept = false;
    };
    child.once('error', forget).once('exit', forget);
  }
}
