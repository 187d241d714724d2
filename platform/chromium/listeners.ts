type Listener = (...values: never[]) => void;

/** The listeners of one object, by event. */
export class Listeners<Events extends { [Name in keyof Events]: Listener }> {
  readonly #all = new Map<keyof Events, Set<Listener>>();

  /** The returned function removes the listener. */
  on<Name extends keyof Events>(event: Name, listener: Events[Name]): () => void {
    const listeners = this.#all.get(event) ?? new Set();
    this.#all.set(event, listeners.add(listener));
    return () => {
      listeners.delete(listener);
    };
  }

  has(event: keyof Events): boolean {
    return (this.#all.get(event)?.size ?? 0) > 0;
  }

  emit<Name extends keyof Events>(event: Name, ...values: Parameters<Events[Name]>): void {
    for (const listener of Array.from(this.#all.get(event) ?? []))
      (listener as (...values: unknown[]) => void)(...values);
  }
}
