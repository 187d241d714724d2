const RealDate = Date;
let offsetMs = 0;
let isInstalled = false;

const movedNow = (): number => RealDate.now() + offsetMs;

/**
 * Makes everything in the main process that asks for the current time follow `setE2eClock`. Dates made from explicit
 * values stay as they are, and timers keep measuring real time.
 */
export function installE2eClock(): void {
  if (isInstalled) return;
  isInstalled = true;
  globalThis.Date = new Proxy(RealDate, {
    construct: (target, values, newTarget) =>
      Reflect.construct(target, values.length === 0 ? [movedNow()] : values, newTarget),
    apply: () => new RealDate(movedNow()).toString(),
    get: (target, name) => (name === 'now' ? movedNow : Reflect.get(target, name)),
  });
}

/** Moves the clock by one of `{ advanceMs }`, `{ offsetMs }` or `{ now }`; null or nothing gives real time back. */
export function setE2eClock(input?: unknown): { offsetMs: number; now: string } {
  offsetMs = nextOffset(input);
  return { offsetMs, now: new RealDate(movedNow()).toISOString() };
}

function nextOffset(input: unknown): number {
  if (input === null || input === undefined) return 0;
  const move = input as { advanceMs?: unknown; offsetMs?: unknown; now?: unknown };
  if (Number.isFinite(move.advanceMs)) return offsetMs + Number(move.advanceMs);
  if (Number.isFinite(move.offsetMs)) return Number(move.offsetMs);
  const instant = typeof move.now === 'string' ? RealDate.parse(move.now) : Number.NaN;
  if (Number.isFinite(instant)) return instant - RealDate.now();
  throw new Error('The e2e clock takes { offsetMs } | { advanceMs } | { now } | null.');
}
