import type { XProcesses } from './x-processes.ts';

/** By then programs that list what was copied have asked for it. */
const LISTED_MS = 2_000;

/**
 * Tells programs that list what was copied from those in which somebody pastes: most keep it on the disk, whatever it is marked
 * as. They ask while the person is still where it was copied, and some again and again. Whoever pastes elsewhere has gone there
 * before. Where programs cannot be told apart, none counts as a list.
 */
export class ClipboardLists {
  readonly #processes: XProcesses;
  readonly #known = new Set<number>();
  #copy = { place: Promise.resolve<number | undefined>(undefined), isNew: false, refused: new Set<number>() };

  constructor(processes: XProcesses) {
    this.#processes = processes;
  }

  /** The person copies something now. */
  noticeCopy(): void {
    const copy = { place: this.#processes.inUse(), isNew: true, refused: new Set<number>() };
    this.#copy = copy;
    const age = () => {
      copy.isNew = false;
    };
    // An application that was at work hears only now who has asked meanwhile.
    setTimeout(() => setImmediate(age), LISTED_MS).unref();
  }

  /** Whether what was copied last is to be kept from the program that asks into this window. */
  async refuse(window: number): Promise<boolean> {
    const { place, isNew, refused } = this.#copy;
    const [asker, copiedIn, inUse, ...others] = await Promise.all([
      this.#processes.ofWindow(window),
      place,
      this.#processes.inUse(),
      this.#processes.ofDisplay(),
      this.#processes.ofDesktop(),
    ]);
    if (!asker || !copiedIn || [inUse, ...others].includes(asker)) return false;
    if (inUse === copiedIn) this.#known.add(asker);
    if (this.#known.has(asker) && isNew) refused.add(asker);
    return refused.has(asker);
  }

  /** Whether the person has come to a program that was refused. It may ask only when a text is offered. */
  async isRefusedInUse(): Promise<boolean> {
    const inUse = await this.#processes.inUse();
    return inUse !== undefined && this.#copy.refused.has(inUse);
  }
}
