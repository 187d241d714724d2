/*
 * These tests pin down the order in which ModelRuntimeArbiter grants leases and runs unload hooks.
 * Each builds its own arbiter, so no state passes between them. Where a test must show that
 * something has not happened yet, it lets pending work run first and then checks.
 */
import { expect, test, vi } from 'vitest';
import { ModelRuntimeArbiter } from './model-runtime-arbiter.ts';

/** Lets everything run that is able to. */
const settle = () => new Promise((resolve) => setImmediate(resolve));

test('documents share one load, and nobody overtakes who waits for the other runtime', async () => {
  const arbiter = new ModelRuntimeArbiter();
  const order: string[] = [];
  arbiter.registerRuntime('llama', () => order.push('first unloaded'));
  arbiter.registerRuntime('llama', () => order.push('second unloaded'));
  const one = await arbiter.acquire('llama');
  const two = await arbiter.acquire('llama');
  expect(arbiter.getStatus()).toMatchObject({ activeLeases: 2, switchCount: 1 });

  const other = arbiter.acquire('onnx').then((lease) => (order.push('onnx'), lease));
  const later = arbiter.acquire('llama').then((lease) => (order.push('llama'), lease));
  // The second call must not count again: if it did, the lease still held by two would be ignored
  // and unloading would start here.
  one.release();
  one.release();
  await settle();
  expect(order).toEqual([]);
  two.release();
  (await other).release();
  (await later).release();
  expect(order).toEqual(['first unloaded', 'second unloaded', 'onnx', 'llama']);
});

test('one switch admits everybody who waits for that runtime', async () => {
  const arbiter = new ModelRuntimeArbiter();
  const held = await arbiter.acquire('onnx');
  const order: string[] = [];
  for (const [name, runtime] of [
    ['a', 'llama'],
    ['b', 'onnx'],
    ['c', 'llama'],
  ] as const)
    void arbiter.acquire(runtime).then(() => order.push(name));
  // a is first in line, so llama becomes resident and c comes in with it, ahead of b. Neither
  // gives its lease back, which leaves b as the one waiter.
  held.release();
  await settle();
  expect(order).toEqual(['a', 'c']);
  expect(arbiter.getStatus()).toMatchObject({ residentRuntime: 'llama', queuedWaiters: 1 });
});

test('a holder that cannot let go, or leaves while it does, holds nobody up', async () => {
  const warn = vi.fn();
  const arbiter = new ModelRuntimeArbiter({ logger: { warn } });
  const released: string[] = [];
  // This hook removes its own entry during the unloading; the holders after it must still get
  // their turn.
  const leave = arbiter.registerRuntime('llama', () => leave(), { name: 'leaver' });
  arbiter.registerRuntime('llama', () => Promise.reject(new Error('stuck')), { name: 'stubborn' });
  arbiter.registerRuntime('llama', () => released.push('last'));
  await arbiter.withRuntime('llama', () => {});
  await arbiter.withRuntime('onnx', () => {});
  expect(released).toEqual(['last']);
  expect(warn).toHaveBeenCalledWith('[model-runtime-arbiter] failed to release "stubborn": stuck');
});

test('a lease waits until everything is unloaded', async () => {
  const arbiter = new ModelRuntimeArbiter();
  let finish = () => {};
  // finish gets its real value only when the hook runs, so the unloading stays open until the test
  // calls it.
  arbiter.registerRuntime('llama', () => new Promise<void>((resolve) => (finish = resolve)));
  // Makes llama resident; otherwise releaseAll would find no holder to call.
  (await arbiter.acquire('llama')).release();
  const released = arbiter.releaseAll();
  let isGranted = false;
  const lease = arbiter.acquire('llama').then(() => (isGranted = true));
  await settle();
  expect(isGranted).toBe(false);
  finish();
  await Promise.all([released, lease]);
});

test('work that fails gives its lease back', async () => {
  const arbiter = new ModelRuntimeArbiter();
  await expect(arbiter.withRuntime('llama', () => Promise.reject(new Error('no')))).rejects.toThrow('no');
  expect(arbiter.getStatus().activeLeases).toBe(0);
  // The cast gets past the compiler to reach the check at run time.
  await expect(arbiter.acquire('cuda' as never)).rejects.toThrow('unknown runtime "cuda"');
});
