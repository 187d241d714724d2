export interface LeisurelyWork {
  /** Asks for the work. What is asked for too early is done once, as soon as there has been enough rest. */
  request(): void;
  /** Forgets what was asked for and not begun. */
  stop(): void;
}

/** On a busy computer a run may take seconds, and what it shows must not be minutes old. */
const LONGEST_REST_MS = 60_000;

/**
 * Work that many things may ask for and that must not take the computer's time from others: after each run it rests
 * `restForWork` times as long as the run took, but not for long. The work handles its own failures.
 */
export function leisurely(work: () => Promise<unknown>, restForWork: number): LeisurelyWork {
  let isRunning = false;
  let isWanted = false;
  let restUntil = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const run = async () => {
    timer = undefined;
    isWanted = false;
    isRunning = true;
    const start = performance.now();
    await work();
    const end = performance.now();
    restUntil = end + Math.min((end - start) * restForWork, LONGEST_REST_MS);
    isRunning = false;
    if (isWanted) request();
  };
  const request = () => {
    isWanted = true;
    if (isRunning || timer !== undefined) return;
    const rest = restUntil - performance.now();
    if (rest <= 0) void run();
    else timer = setTimeout(() => void run(), rest);
  };
  return {
    request,
    stop: () => {
      isWanted = false;
      clearTimeout(timer);
      timer = undefined;
    },
  };
}
