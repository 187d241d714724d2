import { isDeclined, isStepUpRefusal } from '../../api/step-up-bridge.ts';
import { trackEvent } from '../../api/track-event.ts';
import { failureText, toUserMessage } from './user-message.ts';

export interface ActionDescription<Result> {
  action: () => Result | Promise<Result>;
  /** What the person reads when the failure has no better sentence of its own. */
  fallbackError: string;
  /** The action's name in usage events; made from `fallbackError` when left out. */
  analyticsName?: string;
  area?: string;
  /** Gets the sentence; an empty text when the action starts, and when the person has closed a question it asked. */
  setError?: (message: string) => void;
  clearError?: boolean;
  before?: () => void;
  /** Runs whatever became of the action. */
  after?: () => void;
  onError?: (failure: unknown, message: string) => void;
  rethrow?: boolean;
}

/**
 * Runs what a person asked for and tells them when it fails. Resolves with the action's result, or with null after a
 * failure, so an action that others wait for ends with `return true`.
 */
export async function runAction<Result>(description: ActionDescription<Result>): Promise<Result | null> {
  const { action, fallbackError, setError, clearError = true, before, after, onError, rethrow } = description;
  try {
    if (clearError) setError?.('');
    before?.();
    return await action();
  } catch (failure) {
    if (!isStepUpRefusal(failure)) reportFailure(failure, description);
    const message = isDeclined(failure) ? '' : toUserMessage(failure, fallbackError);
    setError?.(message);
    onError?.(failure, message);
    if (rethrow) throw failure;
    return null;
  } finally {
    after?.();
  }
}

function reportFailure(
  failure: unknown,
  {
    analyticsName,
    area,
    fallbackError,
  }: Pick<ActionDescription<unknown>, 'analyticsName' | 'area' | 'fallbackError'>,
): void {
  trackEvent('action_failed', {
    action: analyticsName ?? actionNameOf(fallbackError),
    ...(area === undefined ? {} : { area }),
    error_name: errorNameForTelemetry(failure),
  });
}

/** "Could not lock session." is the action `lock_session`. */
function actionNameOf(fallbackError: string): string {
  const words =
    fallbackError
      .replace(/^Could not /i, '')
      .toLowerCase()
      .match(/[a-z]+/g) ?? [];
  return words.slice(0, 6).join('_') || 'unnamed';
}

/** Anything longer may be a sentence that names a paper. */
const PLAIN_NAME = /^[\w-]{1,64}$/;
const SYSTEM_CODE = /^(E[A-Z]{3,15}): [a-z ]+, [a-z]+\b/;
const STORE_CODE = /^(SQLITE_[A-Z_]{3,30}|ERR_[A-Z_]{3,40})\b/;

/** What kind of failure it was, for usage events: a code or a class, never any of the message's own words. */
export function errorNameForTelemetry(failure: unknown): string {
  const { code, name } = (failure ?? {}) as { code?: unknown; name?: unknown };
  if (typeof code === 'number') return String(code);
  if (typeof code === 'string' && PLAIN_NAME.test(code.trim())) return code.trim();
  const className = typeof name === 'string' ? name.trim() : '';
  if (PLAIN_NAME.test(className) && className !== 'Error') return className;
  const text = failureText(failure);
  return (SYSTEM_CODE.exec(text) ?? STORE_CODE.exec(text))?.[1] ?? 'Error';
}
