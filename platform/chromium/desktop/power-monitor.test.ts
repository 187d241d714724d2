import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DesktopPowerMonitor } from './power-monitor.ts';

let monitor: DesktopPowerMonitor;
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  monitor = new DesktopPowerMonitor({ start: () => {}, stop: () => {} });
});
afterEach(() => vi.useRealTimers());

const pass = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);
/** A busy computer takes some milliseconds itself. */
const idleSeconds = () => Math.round(monitor.idleSeconds());

test('the idle time goes on while nobody tells of input, and a new watcher does not set it back', () => {
  expect(() => monitor.idleSeconds()).toThrow('does not tell');
  monitor.loseSight();
  expect(() => monitor.idleSeconds()).toThrow('does not tell');

  monitor.setIdle(false);
  pass(1200);
  expect(idleSeconds()).toBe(0);
  // Somebody may have typed elsewhere a minute ago, and not earlier.
  monitor.loseSight();
  expect(idleSeconds()).toBe(60);
  pass(300);
  expect(idleSeconds()).toBe(360);
  monitor.setIdle(true);
  expect(idleSeconds()).toBe(360);
  pass(60);
  monitor.loseSight();
  monitor.setIdle(true);
  expect(idleSeconds()).toBe(420);
});

test('input in a window counts at once, and once its watcher is gone', () => {
  monitor.setIdle(true);
  pass(600);
  monitor.noticeInput();
  expect(idleSeconds()).toBe(0);
  monitor.setIdle(false);
  pass(10);
  monitor.loseSight();
  expect(idleSeconds()).toBe(10);
  monitor.noticeInput();
  pass(5);
  expect(idleSeconds()).toBe(5);
});
