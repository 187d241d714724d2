import type { ChannelRegistry } from '@korvano/platform/channels.ts';
import { expect, test, vi } from 'vitest';
import type { Services } from '../bootstrap/build-steps.ts';
import { registerMaintenanceIpc } from './register-maintenance-ipc.ts';

const jobs = {
  startGuardedBackfill: vi.fn(),
  startReaderReprocess: vi.fn(),
  getGuardedBackfillStatus: vi.fn(),
  getReaderReprocessStatus: vi.fn(),
};
const channels = new Map<string, (...args: unknown[]) => Promise<unknown>>();
registerMaintenanceIpc.register(
  'registerMaintenanceIpc',
  { handle: channels.set.bind(channels) } as unknown as ChannelRegistry,
  { authService: { isUnlocked: () => true }, maintenanceJobs: jobs } as unknown as Services,
);
const ask = (channel: string, request: unknown) => channels.get(`maintenance:${channel}`)?.({}, request);

test('the channels of the backfill also take a request that names the other job', async () => {
  await ask('start-guarded-backfill', { operation: ' Reader_Reprocess ', maxDocuments: 10 });
  await ask('start-guarded-backfill', { operation: 'reader_reprocess', options: { documentId: 'a' } });
  await ask('start-guarded-backfill', { maxDocuments: 7 });
  expect(jobs.startReaderReprocess.mock.calls).toMatchObject([[{ maxDocuments: 10 }], [{ documentId: 'a' }]]);
  expect(jobs.startGuardedBackfill.mock.calls).toMatchObject([[{ maxDocuments: 7 }]]);

  await ask('get-guarded-backfill-status', { operation: 'reader_reprocess', jobId: 'one' });
  await ask('get-guarded-backfill-status', ' two ');
  expect(jobs.getReaderReprocessStatus.mock.calls).toEqual([['one']]);
  expect(jobs.getGuardedBackfillStatus.mock.calls).toEqual([['two']]);
});
