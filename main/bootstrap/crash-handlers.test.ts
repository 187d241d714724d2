import { expect, test, vi } from 'vitest';
import { logUncaughtErrors } from './crash-handlers.ts';

test('a terminal that is gone is told of nothing, and so nothing fails again without end', () => {
  const diagnosticLog = { error: vi.fn() };
  const before = ['uncaughtException', 'unhandledRejection'].map((name) => process.listeners(name as 'exit'));
  logUncaughtErrors(diagnosticLog, { captureException: vi.fn() });
  try {
    for (const stream of [process.stdout, process.stderr]) stream.emit('error', new Error('write EPIPE'));
    expect(diagnosticLog.error).not.toHaveBeenCalled();
  } finally {
    for (const [index, name] of (['uncaughtException', 'unhandledRejection'] as const).entries())
      for (const listener of process.listeners(name as 'exit'))
        if (!before[index]?.includes(listener)) process.removeListener(name, listener);
  }
});
