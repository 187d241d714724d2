/** Fires when nothing has been heard for a while. */
export class SilenceWatch {
  readonly #controller = new AbortController();
  readonly #timer: NodeJS.Timeout;

  constructor(limitMs: number) {
    const giveUp = () => this.#controller.abort(new Error('The connection brought nothing more.'));
    this.#timer = setTimeout(giveUp, limitMs);
  }

  get signal(): AbortSignal {
    return this.#controller.signal;
  }

  /**
   * Starts the full limit again: with 1000 ms, a sign at 900 moves the abort to 1900.
   */
  heard(): void {
    this.#timer.refresh();
  }

  /**
   * Without this call the timer would still abort the signal later.
   */
  end(): void {
    clearTimeout(this.#timer);
  }
}
