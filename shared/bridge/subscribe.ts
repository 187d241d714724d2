/** Adds a listener and returns the function that removes exactly that listener. */
export type Subscribe<Payload> = (listener: (payload: Payload) => void) => () => void;
