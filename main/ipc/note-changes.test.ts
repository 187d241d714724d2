import type { ChannelRegistry } from '@korvano/platform/channels.ts';
import { expect, test } from 'vitest';
import { IPC_SECURITY_CONTRACTS } from './ipc-security-contract.ts';
import { noteChanges } from './note-changes.ts';

type Handler = Parameters<ChannelRegistry['handle']>[1];

/** Whether a request counts as a change of the vault. */
function isNoted(channel: string, ...request: unknown[]): boolean {
  let isChange = false;
  let handler: Handler = () => undefined;
  const channels = { handle: (_channel: string, bound: Handler) => (handler = bound) };
  const backups = { noteChange: () => (isChange = true) };
  noteChanges(channels as unknown as ChannelRegistry, backups).handle(channel, () => isChange);
  // A crash in the middle must not leave a changed vault that passes for its backup.
  const wasNotedBefore = handler({} as never, ...request);
  return isChange && wasNotedBefore === true;
}

test('whatever a person writes counts as a change, and looking around does not', () => {
  const writes = Object.values(IPC_SECURITY_CONTRACTS)
    .filter(({ operation }) => /^(write|soft-delete|destructive-delete$|import-or-replace)/.test(operation))
    .map(({ channel }) => channel);
  expect(writes.filter((channel) => !isNoted(channel)).sort()).toEqual([
    'auth:disable-biometric',
    'auth:enable-biometric',
    'credentials:drop-draft',
    'credentials:find-draft',
    'emailAlerts:forget',
    'emailAlerts:set-enabled',
    'models:update-config',
    'notifications:dismiss',
    'notifications:mark-all-read',
    'notifications:mark-read',
    'vault:cancel-processing',
    'vault:clear-recent-activity',
    'vault:continue-processing-under-pressure',
    'vault:pause-processing',
    'vault:remove-from-processing-queue',
    'vault:repair-for-catalogue',
    'vault:resume-processing',
    'vault:retry-all-failed',
    'vault:retry-failed-document',
  ]);
  expect(isNoted('credentials:update')).toBe(true);
  expect(isNoted('credentials:get')).toBe(false);
  expect(isNoted('settings:update-section', 'search', {})).toBe(false);
});
