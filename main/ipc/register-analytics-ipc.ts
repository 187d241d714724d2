import { isRecord } from '@korvano/shared/json/records.ts';
import { isEventAllowed } from '@korvano/shared/telemetry-event-registry.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

const MAX_EVENT_NAME_LENGTH = 64;
const BUCKET_CAPACITY = 40;
const REFILL_TOKENS_PER_MS = 30 / 60_000;

/** Usage events of the page. A refusal is an answer, never an error that a person could see. */
export const registerAnalyticsIpc = defineRegistrar(
  ['analyticsService'],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['analytics:track'],
      area: 'analytics',
      operation: 'network-submit',
      sensitivity: 'registry-allowlisted-usage-metadata',
      vaultState: 'allowed-while-locked',
      inputValidation: 'event-registry-allowlist-origin-check-and-rate-limit',
      fileSystem: 'none',
      network: 'analytics-metadata-only',
      runtimeGate: 'analytics-consent-and-config',
      notes:
        'Events reserved for the main process are refused, and properties that no rule names are dropped.',
    },
  ],
  ({ analyticsService }) => {
    const takeToken = createTokenBucket();
    return {
      'analytics:track': (_event, name, properties) => {
        const given = properties ?? {};
        const ok =
          typeof name === 'string' &&
          name.length <= MAX_EVENT_NAME_LENGTH &&
          isEventAllowed(name, 'renderer') &&
          isRecord(given) &&
          takeToken();
        if (ok) analyticsService.track(name, given);
        return { ok };
      },
    };
  },
);

/** Lets a burst through, and then holds a page that is stuck in a loop to a trickle. */
export function createTokenBucket(now: () => number = () => performance.now()): () => boolean {
  let tokens = BUCKET_CAPACITY;
  let last = now();
  return () => {
    const time = now();
    tokens = Math.min(BUCKET_CAPACITY, tokens + Math.max(0, time - last) * REFILL_TOKENS_PER_MS);
    last = time;
    if (tokens < 1) return false;
    tokens -= 1;
    return true;
  };
}
