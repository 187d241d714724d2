/** Something that comes anew with each document of a page, and those who wait for it. */
export class Arrival<Value> {
  #value: Value | undefined;
  #waiting: ((value: Value) => void)[] = [];

  /** What is there now, if anything. */
  get current(): Value | undefined {
    return this.#value;
  }

  /** From now on the next one is waited for. */
  clear(): void {
    this.#value = undefined;
  }

  set(value: Value): void {
    this.#value = value;
    for (const tell of this.#waiting.splice(0)) tell(value);
  }

  wait(): Promise<Value> {
    const value = this.#value;
    return value === undefined
      ? new Promise((resolve) => this.#waiting.push(resolve))
      : Promise.resolve(value);
  }
}
