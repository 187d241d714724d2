import type { ChannelEvent, ChannelRegistry } from '@korvano/platform/channels.ts';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Services } from '../bootstrap/build-steps.ts';
import {
  buildContractTable,
  type ContractGroup,
  ORDINARY_CHANNEL,
  REQUIRED_IPC_SECURITY_FIELDS,
} from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';
import { getIpcSecurityContract, IPC_SECURITY_CONTRACTS } from './ipc-security-contract.ts';
import { assertSafeAbsolutePath, assertSafeAbsolutePathArray, assertStringArray } from './ipc-validation.ts';
import {
  REPORT_THROTTLE_MS,
  setMainActionFailedReporter,
  withIpcErrorBoundary,
} from './with-ipc-error-boundary.ts';

const EVENT = {} as ChannelEvent;
const report = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  vi.advanceTimersByTime(REPORT_THROTTLE_MS);
  report.mockReset();
  setMainActionFailedReporter(report);
});
afterEach(() => {
  setMainActionFailedReporter(null);
  vi.useRealTimers();
});

const failWith = (thrown: unknown) =>
  withIpcErrorBoundary(() => {
    throw thrown;
  })(EVENT);

test('an error reaches the page as it is, anything else as a general sentence', async () => {
  const refusal = Object.assign(
    new Error('Confirm it is you to continue. [step_up_required tier=secret biometric=1]'),
    {
      code: 'step_up_required',
    },
  );
  await expect(failWith(refusal)).rejects.toBe(refusal);
  expect(report).not.toHaveBeenCalled();

  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  await expect(failWith('SELECT secret FROM vault')).rejects.toThrow(
    'Something went wrong. Please try again.',
  );
  expect(log).toHaveBeenCalledWith('Unexpected IPC failure', 'SELECT secret FROM vault');
  log.mockRestore();
  expect(report).toHaveBeenCalledExactlyOnceWith({ error_name: 'UnknownError' });
});

test('failures are reported by name, each name once a minute, and a failing reporter changes nothing', async () => {
  const locked = Object.assign(new Error('Vault is locked.'), { code: 'vault_locked' });
  await expect(failWith(locked)).rejects.toBe(locked);
  await expect(failWith(locked)).rejects.toBe(locked);
  await expect(failWith(new TypeError('x'))).rejects.toThrow('x');
  expect(report.mock.calls.map(([failure]) => failure.error_name)).toEqual(['vault_locked', 'TypeError']);
  vi.advanceTimersByTime(REPORT_THROTTLE_MS);
  report.mockImplementation(() => {
    throw new Error('telemetry');
  });
  await expect(failWith(locked)).rejects.toBe(locked);
  expect(report).toHaveBeenCalledTimes(3);
});

test.each<[() => unknown, string]>([
  [() => assertSafeAbsolutePath('notes\0.txt', 'P'), 'P contains an invalid character.'],
  [() => assertSafeAbsolutePath('notes.txt', 'P'), 'P must be an absolute path.'],
  [() => assertSafeAbsolutePath(7, 'P'), 'P must be a non-empty string.'],
  [() => assertSafeAbsolutePathArray([], 'P'), 'P must not be empty.'],
  [() => assertSafeAbsolutePathArray(['/a', ' '], 'P'), 'P must only contain non-empty strings.'],
  [() => assertSafeAbsolutePathArray(['/a', 'b'], 'P'), 'P must be an absolute path.'],
  [() => assertStringArray('a', 'P'), 'P must be an array.'],
])('a malformed argument is refused: %s', (check, message) => {
  expect(check).toThrow(message);
});

const contract: ContractGroup<'area:act'> = {
  ...ORDINARY_CHANNEL,
  channels: ['area:act'],
  area: 'area',
  operation: 'read',
  sensitivity: 'none',
  notes: 'For this test.',
};
const services = {
  authService: { isUnlocked: () => true },
  application: { name: 'Korvano' },
  opener: {},
  dialogs: {},
} as unknown as Services;

function bindWith(build: Parameters<typeof defineRegistrar<'application' | 'opener', 'area:act'>>[2]) {
  const bound = new Map<string, (event: ChannelEvent) => unknown>();
  const channels = {
    handle: (name: string, handler: never) => bound.set(name, handler),
  } as unknown as ChannelRegistry;
  const isBound = defineRegistrar(['application', 'opener'], [contract], build).register(
    'registerAreaIpc',
    channels,
    services,
  );
  return { isBound, bound };
}

test('a registrar gets the services it declares and no others, and must take each of them', async () => {
  const { bound } = bindWith(({ application, opener, ...others }) => ({
    'area:act': () => [application.name, opener, others],
  }));
  expect(await bound.get('area:act')?.(EVENT)).toEqual(['Korvano', {}, {}]);

  expect(() => bindWith(({ application }) => ({ 'area:act': () => application.name }))).toThrow(
    'registerAreaIpc() was given opener but never destructures it. A dependency that is passed but not read is a ' +
      'silently missing gate — add it to the signature or stop passing it.',
  );
  expect(bindWith(() => false)).toEqual({ isBound: false, bound: new Map() });
});

test('every channel has one complete contract that nobody can change', () => {
  for (const [channel, record] of Object.entries(IPC_SECURITY_CONTRACTS)) {
    expect(Object.keys(record).sort()).toEqual(['channel', ...REQUIRED_IPC_SECURITY_FIELDS].sort());
    expect(record.channel).toBe(channel);
    expect(Object.values(record).every(Boolean) && Object.isFrozen(record)).toBe(true);
  }
  expect(getIpcSecurityContract('Appearance:set-native-theme')).toBeNull();
  expect(() => buildContractTable([contract, contract])).toThrow(
    'Duplicate IPC security contract for area:act',
  );
});
