import type { Application } from '@korvano/platform/application.ts';
import type { Dialogs } from '@korvano/platform/dialogs.ts';
import { MissingPartError } from '@korvano/shared/bridge/missing-part.ts';
import { expect, test, vi } from 'vitest';
import { createServices } from './create-services.ts';
import type { Foundation } from './foundation.ts';
import { showServiceInitFailureRecovery } from './start-failure-recovery.ts';

const foundation = { diagnosticLog: 'log' } as unknown as Foundation;

test('a step gets what is built so far and may read the rest later', () => {
  const services = createServices(foundation, [
    (soFar) => ({ queue: { next: () => (soFar as unknown as { vault: string }).vault } }),
    () => {},
    () => ({ vault: 'vault' }),
  ]) as unknown as { queue: { next(): string }; diagnosticLog: string };
  expect([services.queue.next(), services.diagnosticLog]).toEqual(['vault', 'log']);
  expect(() => createServices(foundation, [({ mainWindow }) => ({ mainWindow })])).toThrow(
    'mainWindow is read before it is built.',
  );
});

const notLoaded = (message: string) => Object.assign(new Error(message), { code: 'ERR_DLOPEN_FAILED' });

test.each([
  ['a worker', new MissingPartError('No worker is built under the name reading-worker.'), 'a fresh copy'],
  [
    'a native module',
    Object.assign(new Error('Could not locate it. Tried:\n → …'), { tries: [] }),
    'a fresh copy',
  ],
  ['what a system lacks', notLoaded('GLIBC_2.38 not found'), 'a fresh copy'],
  ['what another Node needs', notLoaded('using NODE_MODULE_VERSION 115.'), '"npm start"'],
  ['the same at the second try', notLoaded('Module did not self-register'), '"npm start"'],
])('%s that cannot be loaded is no reason to leave a vault', async (_name, error, remedy) => {
  const showMessage = vi.fn(async () => 1);
  await showServiceInitFailureRecovery({
    application: { quit: () => {} } as unknown as Application,
    dialogs: { showMessage } as unknown as Dialogs,
    opener: { showInFolder: async () => {} },
    diagnosticLog: { getLogsDir: () => '' },
    error,
  });
  expect(showMessage).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({
      message: 'A part of Korvano could not be loaded.',
      detail: expect.stringMatching(new RegExp(`^Your vault is not the cause: leave it as it is.*${remedy}`)),
      buttons: ['Open Diagnostic Logs', 'Quit'],
    }),
  );
});

test('when the services cannot be built, the person may look at the logs and then quit', async () => {
  const showMessage = vi.fn().mockResolvedValueOnce(1).mockResolvedValueOnce(1).mockResolvedValueOnce(2);
  const showInFolder = vi
    .fn()
    .mockRejectedValueOnce(new Error('no file manager'))
    .mockResolvedValue(undefined);
  const quit = vi.fn();
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  await showServiceInitFailureRecovery({
    application: { quit } as unknown as Application,
    dialogs: { showMessage } as unknown as Dialogs,
    opener: { showInFolder },
    diagnosticLog: { getLogsDir: () => '/logs' },
    error: new Error('The database is damaged.'),
  });
  log.mockRestore();
  expect(showInFolder.mock.calls).toEqual([['/logs'], ['/logs']]);
  expect(showMessage.mock.lastCall?.[0]).toMatchObject({
    buttons: ['Restore from Backup', 'Open Diagnostic Logs', 'Quit'],
    cancelButton: 2,
    detail: expect.stringMatching(/^The database is damaged\.\n\n/),
  });
  expect(quit).toHaveBeenCalledOnce();
});
