import type { ChannelRegistry } from '@korvano/platform/channels.ts';
import { expect, test, vi } from 'vitest';
import type { Services } from '../bootstrap/build-steps.ts';
import { registerAnalyticsIpc } from './register-analytics-ipc.ts';

test('the page raises its own events alone, and a page in a loop only a few of them', async () => {
  let now = 0;
  vi.spyOn(performance, 'now').mockImplementation(() => now);
  const track = vi.fn();
  let ask: (...request: unknown[]) => unknown = () => undefined;
  const channels = {
    handle: (_channel: string, handler: typeof ask) => {
      ask = handler;
    },
  } as unknown as ChannelRegistry;
  registerAnalyticsIpc.register('analytics', channels, {
    analyticsService: { track },
  } as unknown as Services);

  for (const refused of [
    ['app_launched'],
    ['x'.repeat(65)],
    [''],
    [['ui_crashed']],
    ['ui_crashed', ['/vault']],
  ])
    expect(await ask({}, ...refused)).toEqual({ ok: false });
  expect(track).not.toHaveBeenCalled();
  for (let event = 0; event < 40; event += 1)
    expect(await ask({}, 'screen_viewed', { screen: '/vault' })).toEqual({ ok: true });
  expect(await ask({}, 'ui_crashed', null)).toEqual({ ok: false });
  now = 2_000;
  expect(await ask({}, 'ui_crashed', null)).toEqual({ ok: true });
  expect(await ask({}, 'ui_crashed', null)).toEqual({ ok: false });
});
