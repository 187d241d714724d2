import { runInThisContext } from 'node:vm';
import type { BridgePort } from '@korvano/platform/bridge-port.ts';
import type { KorvanoApi } from '@korvano/shared/bridge/korvano-api.ts';
import { expect, test, vi } from 'vitest';
import { REGISTRARS } from '../ipc/registrars.ts';
import { bridgeScript } from './bridge-script.ts';
import { event, recordRequest, request } from './define-namespace.ts';
import { exposeBridge } from './expose-bridge.ts';
import { NAMESPACES } from './namespaces.ts';

type Methods = Record<string, Record<string, (...values: unknown[]) => unknown>>;

function makePort() {
  const listeners = new Map<string, Set<(payload: unknown) => void>>();
  const port = {
    isDev: true,
    request: vi.fn(async () => 'answer'),
    requestSealed: vi.fn(async () => 'answer'),
    send: vi.fn(),
    listen(channel, listener) {
      const own = (payload: unknown) => listener(payload);
      listeners.set(channel, (listeners.get(channel) ?? new Set()).add(own));
      return () => void listeners.get(channel)?.delete(own);
    },
    pathForDroppedFile: () => '',
    pathForDroppedFolder: () => '',
  } satisfies BridgePort;
  const emit = (channel: string, payload?: unknown) =>
    listeners.get(channel)?.forEach((listener) => listener(payload));
  return { port, emit };
}

test('the script makes the bridge from its text alone, and only tests see its test methods', async () => {
  const { port } = makePort();
  const run = (isE2E: boolean): KorvanoApi => runInThisContext(bridgeScript({ isE2E }))(port);
  const korvano = run(false);
  expect(await korvano.appearance.setNativeTheme('dark')).toBe('answer');
  expect(port.request).toHaveBeenCalledWith('appearance:set-native-theme', ['dark']);
  await korvano.auth.unlock('four calm grey herons');
  expect(port.requestSealed).toHaveBeenCalledWith('auth:unlock', ['four calm grey herons']);
  expect(korvano.env.isDevBuild).toBe(true);
  expect([korvano.e2e, typeof run(true).e2e?.setClock]).toEqual([undefined, 'function']);
});

test('a request sends its own parameters, with a default only for what is left out', () => {
  const { port } = makePort();
  const { area } = exposeBridge(port, {
    area: {
      list: request('area:list', 'folder', ['limit', 500]),
      revoke: recordRequest('area:revoke', 'deviceId'),
    },
  }) as Methods;
  area?.['list']?.('f');
  area?.['list']?.('f', null, 'extra');
  area?.['revoke']?.('phone', 'extra');
  expect(port.request.mock.calls).toEqual([
    ['area:list', ['f', 500]],
    ['area:list', ['f', null]],
    ['area:revoke', [{ deviceId: 'phone' }]],
  ]);
});

test('listeners come and go one by one, and early events wait for the first', async () => {
  const { port, emit } = makePort();
  const { area } = exposeBridge(port, {
    area: {
      onCommand: event('area:command', { only: ['open', 'close'], waitsForListener: true }),
      onChanged: event('area:changed', { emptyPayload: {} }),
    },
  }) as Methods;
  emit('area:command', 'open');
  emit('area:command', 'zoom-in');
  const heard = vi.fn();
  const stop = area?.['onCommand']?.(heard) as () => void;
  area?.['onCommand']?.(heard);
  await Promise.resolve();
  expect(heard.mock.calls).toEqual([['open']]);
  stop();
  emit('area:command', 'close');
  emit('area:command', 'zoom-out');
  expect(heard.mock.calls).toEqual([['open'], ['close']]);

  area?.['onChanged']?.(heard);
  area?.['onChanged']?.('no function');
  emit('area:changed');
  expect(heard).toHaveBeenLastCalledWith({});
});

test('every request of the bridge has a handler in some registrar', () => {
  const bound = Object.values(REGISTRARS).flatMap(({ contracts }) =>
    contracts.flatMap(({ channels }) => channels),
  );
  const requested = Object.values(NAMESPACES)
    .flatMap((entries) => Object.values(entries))
    .filter((entry) => entry.kind === 'request');
  expect(requested.map(({ channel }) => channel).filter((channel) => !bound.includes(channel))).toEqual([]);
});
