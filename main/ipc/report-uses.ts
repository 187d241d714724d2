import type { ChannelRegistry } from '@korvano/platform/channels.ts';
import { type JsonRecord, listOf, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { AnalyticsService } from '../services/telemetry/analytics-service.ts';

interface Use {
  readonly event: string;
  /** Counts and fixed words alone: nothing that was typed, and no name. */
  readonly tell?: (answer: JsonRecord, request: readonly unknown[]) => JsonRecord;
}

const opened = (unlock_method: string): Use => ({
  event: 'session_started',
  tell: () => ({ unlock_method }),
});

/** The usage event that follows a channel's successful answer. */
export const USES: Readonly<Record<string, Use | ((request: readonly unknown[]) => Use)>> = {
  'auth:unlock': opened('password'),
  'auth:unlock-recovery': opened('recovery_key'),
  'auth:unlock-biometric': opened('biometric'),
  'auth:reset-master-password': { event: 'master_password_reset' },
  'auth:change-master-password': { event: 'master_password_changed' },
  'auth:enable-biometric': { event: 'biometric_enabled' },
  'auth:disable-biometric': { event: 'biometric_disabled' },
  'step-up:verify': {
    event: 'step_up_verified',
    tell: ({ factor }) => ({ factor: factor === 'biometric' ? factor : 'password' }),
  },
  'vault:import-files': {
    event: 'document_imported',
    tell: (_answer, [paths]) => ({ count: listOf(paths).length }),
  },
  'vault:search-documents': { event: 'search_performed', tell: describeSearch },
  'documentReminders:create': { event: 'reminder_created' },
  'autofill:set-enabled': ([isOn]) => ({ event: isOn ? 'autofill_enabled' : 'autofill_disabled' }),
  'backup:create': { event: 'backup_completed', tell: () => ({ mode: 'folder' }) },
  'backup:create-archive': { event: 'backup_completed', tell: () => ({ mode: 'archive' }) },
  'backup:restore': {
    event: 'backup_restored',
    tell: ({ sourceType }) => ({ source_type: sourceType === 'folder' ? sourceType : 'archive' }),
  },
  'backup:restore-safety-snapshot': {
    event: 'backup_restored',
    tell: () => ({ source_type: 'safety_snapshot' }),
  },
};

/** The same channels; what is done through them is told as usage events. */
export function reportUses(
  channels: ChannelRegistry,
  analytics: Pick<AnalyticsService, 'track'>,
): ChannelRegistry {
  return {
    on: (...binding) => channels.on(...binding),
    removeHandler: (channel) => channels.removeHandler(channel),
    handle(channel, handler) {
      const known = USES[channel];
      if (!known) return channels.handle(channel, handler);
      channels.handle(channel, async (event, ...request) => {
        const answer = await handler(event, ...request);
        const use = typeof known === 'function' ? known(request) : known;
        analytics.track(use.event, use.tell?.(answer as JsonRecord, request));
        return answer;
      });
    },
  };
}

function describeSearch(answer: unknown, [query]: readonly unknown[]): JsonRecord {
  const count = listOf(Array.isArray(answer) ? answer : membersOf(answer)['results']).length;
  const words = textOf(query) || textOf(membersOf(query)['query']);
  return {
    result_count: count,
    query_length_bucket: bucketOf(words.length),
    result_count_bucket: bucketOf(count),
  };
}

function bucketOf(count: number): string {
  if (count === 0) return '0';
  if (count <= 5) return '1-5';
  if (count <= 20) return '6-20';
  return count <= 100 ? '21-100' : '100+';
}
