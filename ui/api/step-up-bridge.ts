import { STEP_UP_TIERS, type StepUpTier } from '@korvano/shared/bridge/step-up.ts';

export interface StepUpNeed {
  tier: StepUpTier;
  /** Whether a fingerprint or a face is accepted in place of the master password. */
  allowBiometric: boolean;
}

/** Asks the person on behalf of a bridge method; answers whether they proved their presence. */
export type StepUpHandler = (
  tier: StepUpTier,
  allowBiometric: boolean,
  methodName: string,
) => Promise<boolean>;

/** A refusal as it is shown: without the facts that only the prompt reads. */
class StepUpDeclinedError extends Error {
  readonly code: unknown;
  readonly tier: unknown;
  readonly allowBiometric: unknown;

  constructor(message: string, refusal: Refusal) {
    super(message);
    this.name = 'StepUpDeclinedError';
    this.code = refusal.code ?? REFUSED;
    this.tier = refusal.tier;
    this.allowBiometric = refusal.allowBiometric;
  }
}

interface Refusal {
  code?: unknown;
  message?: unknown;
  tier?: unknown;
  allowBiometric?: unknown;
}

const REFUSED = 'step_up_required';
const CONFIRM = 'Confirm it is you to continue.';
const TIERS: readonly unknown[] = STEP_UP_TIERS;
const TAIL = /\[step_up_required tier=(\w+) biometric=([01])\]/;
const ANY_TAIL = /\s*\[step_up_required [^\]]*\]/;

let handler: StepUpHandler | undefined;

/** Installs who asks the person; undefined removes it, and refusals then reach their callers unasked. */
export function setStepUpHandler(next: StepUpHandler | undefined): void {
  handler = next;
}

function fieldsOf(failure: unknown): Refusal {
  return failure !== null && typeof failure === 'object' ? (failure as Refusal) : { message: failure };
}

function messageOf(failure: unknown): string {
  const { message } = fieldsOf(failure);
  return typeof message === 'string' ? message : '';
}

export function isStepUpRefusal(failure: unknown): boolean {
  return fieldsOf(failure).code === REFUSED || /step_up_required|confirm it is you/i.test(messageOf(failure));
}

/**
 * What a refusal asks for. Only its message crosses from the main process, so the facts ride in a bracketed tail.
 * A refusal that names no tier asks for the fallback.
 */
export function parseStepUpError(failure: unknown, fallbackTier: StepUpTier = 'sensitive'): StepUpNeed {
  const { tier, allowBiometric } = fieldsOf(failure);
  const [, tailTier, tailBiometric] = TAIL.exec(messageOf(failure)) ?? [];
  return {
    tier: ([tier, tailTier].find((one) => TIERS.includes(one)) as StepUpTier | undefined) ?? fallbackTier,
    allowBiometric: typeof allowBiometric === 'boolean' ? allowBiometric : tailBiometric === '1',
  };
}

/** The message without the tail that is meant for the prompt. */
export function stripStepUpTail(message: string): string {
  return message.replace(ANY_TAIL, '').trim();
}

/** A refusal as its caller gets it once the person has declined. */
export function declinedRefusal(failure: unknown): Error {
  return new StepUpDeclinedError(stripStepUpTail(messageOf(failure)) || CONFIRM, fieldsOf(failure));
}

/** Whether the person was asked and closed the question: they have changed their mind, and nothing went wrong. */
export const isDeclined = (failure: unknown): boolean => failure instanceof StepUpDeclinedError;

/**
 * The same request method, which answers a step-up refusal by asking the person and sending the request once
 * more. A second refusal, and every other failure, reaches the caller.
 */
export function withStepUpRetry<Input extends unknown[], Output>(
  method: (...input: Input) => Output,
  methodName: string,
): (...input: Input) => Output {
  const retry = async (failure: unknown, input: Input): Promise<Awaited<Output>> => {
    if (!isStepUpRefusal(failure)) throw failure;
    const need = parseStepUpError(failure);
    const isConfirmed = handler !== undefined && (await handler(need.tier, need.allowBiometric, methodName));
    if (!isConfirmed) throw declinedRefusal(failure);
    return await method(...input);
  };
  return (...input) => {
    try {
      const output = method(...input);
      if (!(output instanceof Promise)) return output;
      return output.catch((failure: unknown) => retry(failure, input)) as Output;
    } catch (failure) {
      return retry(failure, input) as Output;
    }
  };
}
