import { endOf } from '../../background/end-of.ts';

/** Carries out work one at a time, in the order in which it came. What fails does not hold up what follows. */
export class SerialQueue {
  #tail: Promise<unknown> = Promise.resolve();

  run<Result>(work: () => Result | Promise<Result>): Promise<Result> {
    const turn = this.#tail.then(work);
    this.#tail = endOf(turn);
    return turn;
  }
}
