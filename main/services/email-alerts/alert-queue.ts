import type {
  EmailAlertsState,
  QueuedAlert,
  ScheduledAlert,
} from '@korvano/shared/email-alerts/email-alerts-state.ts';

/** Alerts in one request at most. */
export const MAX_BATCH = 20;
const MAX_SENT_MEMORY = 500;
const DAY_MS = 86_400_000;
const SENT_MEMORY_MS = 60 * DAY_MS;
const OWED_MAX_MS = 3 * DAY_MS;
const DEFAULT_RETRY_SECONDS = 300;
const MIN_RETRY_SECONDS = 60;
const MAX_RETRY_SECONDS = 21_600;

type Keys = ReadonlySet<string>;

/** What is to be sent now, the longest due first. */
export function dueAlerts({ queue }: EmailAlertsState, now: number): QueuedAlert[] {
  // A wait longer than any that is ever set comes from a clock that was put back meanwhile.
  const mustWait = ({ nextAttemptAt }: QueuedAlert) =>
    nextAttemptAt > now && nextAttemptAt <= now + MAX_RETRY_SECONDS * 1000;
  return queue
    .filter((alert) => alert.sendAt <= now && !mustWait(alert) && !isOutdated(alert, queue, now))
    .sort((a, b) => a.sendAt - b.sendAt)
    .slice(0, MAX_BATCH);
}

/** What a clock that ran ahead has sent was not true yet, and is due again at its time. */
const isAhead = (at: number, now: number): boolean => at > now + DAY_MS;

/** After a long sleep several alerts of one date are due at once: the latest says all that is still true. */
function isOutdated({ subject, sendAt }: QueuedAlert, queue: readonly QueuedAlert[], now: number): boolean {
  return (
    subject !== undefined &&
    queue.some((other) => other.subject === subject && other.sendAt > sendAt && other.sendAt <= now)
  );
}

/**
 * The queue after the schedule was built anew. What is on its way stays, and so does what has failed before, for three
 * days and as long as its source is there.
 */
export function rebuildQueue(
  state: EmailAlertsState,
  schedule: readonly ScheduledAlert[],
  { liveKeys, inFlight, now }: { liveKeys: Keys | null; inFlight: Keys; now: number },
): EmailAlertsState {
  const isOwed = ({ key, sendAt, attempts }: QueuedAlert) =>
    sendAt <= now && attempts > 0 && (!liveKeys || liveKeys.has(key));
  const isGivenUp = ({ sendAt }: QueuedAlert) => now - sendAt > OWED_MAX_MS;
  const owed = state.queue.filter((alert) => !inFlight.has(alert.key) && isOwed(alert));
  const kept = state.queue.filter(
    (alert) => inFlight.has(alert.key) || (owed.includes(alert) && !isGivenUp(alert)),
  );
  const sent = state.sent.filter(({ at }) => !isAhead(at, now));
  const known = new Set([...sent, ...kept].map(({ key }) => key));
  const earlier = new Map(state.queue.map((alert) => [alert.key, alert]));
  const added = schedule
    .filter(({ key }) => !known.has(key))
    .map((alert) => {
      const { attempts = 0, nextAttemptAt = 0, sendAt = alert.sendAt } = earlier.get(alert.key) ?? {};
      // What is due at once would otherwise become due anew each time.
      return { ...alert, sendAt: Math.min(sendAt, alert.sendAt), attempts, nextAttemptAt };
    });
  return {
    ...state,
    sent,
    queue: [...kept, ...added],
    lastError: owed.some(isGivenUp) ? 'undelivered_expired' : state.lastError,
  };
}

/** The service has the alerts: they are remembered, so that no rebuild sends them again. */
export function withSent(state: EmailAlertsState, accepted: Keys, now: number): EmailAlertsState {
  const subjects = new Set(state.queue.flatMap(({ key, subject }) => (accepted.has(key) && subject) || []));
  const outdated = state.queue.filter(
    (alert) => subjects.has(alert.subject ?? '') && isOutdated(alert, state.queue, now),
  );
  const keys = new Set([...accepted, ...outdated.map(({ key }) => key)]);
  const remembered = state.sent.filter(({ at }) => at > now - SENT_MEMORY_MS && !isAhead(at, now));
  return {
    ...without(state, keys),
    sent: [...remembered, ...[...keys].map((key) => ({ key, at: now }))].slice(-MAX_SENT_MEMORY),
    lastSentAt: new Date(now).toISOString(),
    lastError: null,
  };
}

export function without(state: EmailAlertsState, keys: Keys): EmailAlertsState {
  return { ...state, queue: state.queue.filter(({ key }) => !keys.has(key)) };
}

/** The alerts failed and wait as long as the service asked, within reason. */
export function withBackOff(
  state: EmailAlertsState,
  keys: Keys,
  { seconds, reason, now }: { seconds: number; reason: string; now: number },
): EmailAlertsState {
  const wait = Math.min(MAX_RETRY_SECONDS, Math.max(MIN_RETRY_SECONDS, seconds || DEFAULT_RETRY_SECONDS));
  return {
    ...state,
    queue: state.queue.map((alert) =>
      keys.has(alert.key)
        ? { ...alert, attempts: alert.attempts + 1, nextAttemptAt: now + wait * 1000 }
        : alert,
    ),
    lastError: reason,
  };
}
