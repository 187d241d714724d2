import type { ChannelRegistry } from '@korvano/platform/channels.ts';
import { expect, test, vi } from 'vitest';
import type { Services } from '../bootstrap/build-steps.ts';
import { registerIntakeIpc } from './register-intake-ipc.ts';

const importInTurn = vi.fn();
const channels = new Map<string, (...args: unknown[]) => Promise<unknown>>();
registerIntakeIpc.register(
  'registerIntakeIpc',
  { handle: channels.set.bind(channels) } as unknown as ChannelRegistry,
  {
    authService: { isUnlocked: () => true },
    vaultService: { importService: { importInTurn } },
    dialogs: {},
  } as unknown as Services,
);
const importWith = async (paths: unknown, options?: unknown) => {
  await channels.get('vault:import-files')?.({}, paths, options);
  const { processingPreference, folderId } = importInTurn.mock.lastCall?.[0] ?? {};
  return [processingPreference, folderId];
};

test('an import is read when the computer allows, unless the person asked for one of the other times', async () => {
  expect(await importWith(['/a.pdf'])).toEqual(['automatic', null]);
  expect(await importWith(['/a.pdf'], { processingPreference: ' Immediate ', folderId: ' ' })).toEqual([
    'immediate',
    null,
  ]);
  expect(
    await importWith(['/a.pdf'], { processingPreference: ' Manual_Override ', folderId: ' tax ' }),
  ).toEqual(['automatic', 'tax']);
});

test('paths and folders that cannot be meant are refused before any file is read', async () => {
  importInTurn.mockClear();
  await expect(importWith([])).rejects.toThrow('filePaths must not be empty.');
  await expect(importWith(['/a.pdf', 'b.pdf'])).rejects.toThrow('filePaths must be an absolute path.');
  for (const folderId of [7, 'x'.repeat(129)])
    await expect(importWith(['/a.pdf'], { folderId })).rejects.toThrow('folderId must be a folder id.');
  expect(importInTurn).not.toHaveBeenCalled();
});
