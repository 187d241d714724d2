import { beforeEach, describe, expect, test, vi } from 'vitest';
import { setStepUpHandler, withStepUpRetry } from '../../api/step-up-bridge.ts';
import { installBridge } from '../../testing/install-bridge.ts';
import { errorNameForTelemetry, runAction } from './run-action.ts';
import { isDocumentPasswordMessage, toUserMessage } from './user-message.ts';

const track = vi.fn(async () => ({ ok: true }));
const refusal = new Error('Confirm it is you to continue. [step_up_required tier=critical biometric=0]');

beforeEach(() => {
  track.mockClear();
  installBridge({ analytics: { track } });
});

test.each([
  [
    new Error("Error invoking remote method 'auth:unlock': Error: Invalid master password."),
    'Invalid master password.',
  ],
  [refusal, 'Confirm it is you to continue.'],
  [
    new Error("ENOSPC: no space left on device, write '/home/ada/x'"),
    'The disk is full. Free some space and try again.',
  ],
  [
    new Error("Error invoking remote method 'auth:unlock': SqliteError: database or disk is full"),
    'The disk is full. Free some space and try again.',
  ],
  [new Error("EXDEV: cross-device link not permitted, rename '/a'"), 'Could not save.'],
  [new Error("No handler registered for 'vault:save'"), 'Could not save.'],
  [new TypeError('rows.map is not a function'), 'Could not save.'],
  [undefined, 'Could not save.'],
  [
    Object.assign(new Error('full'), { code: 'SQLITE_FULL' }),
    'The disk is full. Free some space and try again.',
  ],
  [Object.assign(new Error('row is undefined'), { code: 'internal' }), 'Could not save.'],
  [Object.assign(new Error('Vault is locked.'), { code: 'vault_locked' }), 'Vault is locked.'],
])('%s is told as "%s"', (failure, sentence) => {
  expect(toUserMessage(failure, 'Could not save.')).toBe(sentence);
});

test.each([
  [{ code: ' vault_locked ', message: 'Ada’s vault' }, 'vault_locked'],
  [{ code: 7 }, '7'],
  [new TypeError('Ada'), 'TypeError'],
  [new Error("ENOENT: no such file or directory, open '/home/ada/will.pdf'"), 'ENOENT'],
  [new Error('ERIC: the will of Eric could not be read'), 'Error'],
])('%o is reported as %s, without a word of the message', (failure, name) => {
  expect(errorNameForTelemetry(failure)).toBe(name);
});

test('document passwords are told from others', () => {
  const texts = ['The PDF requires a password', 'DOCUMENT_PASSWORD_INCORRECT', 'password changed'];
  expect(texts.map(isDocumentPasswordMessage)).toEqual([true, true, false]);
});

describe('an action', () => {
  const fail = (failure: unknown) => () => Promise.reject(failure);

  test('gives its result, or null and its reason', async () => {
    const calls: string[] = [];
    const setError = (message: string) => calls.push(message);
    const after = () => calls.push('after');
    const fallbackError = 'Could not move the document.';
    expect(await runAction({ action: () => 7, fallbackError, setError, after })).toBe(7);
    expect(await runAction({ action: fail(new Error('')), fallbackError, setError, after })).toBeNull();
    expect(calls).toEqual(['', 'after', '', fallbackError, 'after']);
    expect(track).toHaveBeenCalledExactlyOnceWith('action_failed', {
      action: 'move_the_document',
      error_name: 'Error',
    });
  });

  test('that the person called off shows nothing', async () => {
    setStepUpHandler(async () => false);
    const setError = vi.fn();
    const action = withStepUpRetry(fail(refusal), 'copyField');
    expect(await runAction({ action, fallbackError: 'Could not copy.', setError })).toBeNull();
    expect(new Set(setError.mock.calls.flat())).toEqual(new Set(['']));
    setStepUpHandler(undefined);
  });

  test('that the person did not confirm is no failure to report', async () => {
    const action = runAction({ action: fail(refusal), fallbackError: 'Could not.', rethrow: true });
    await expect(action).rejects.toBe(refusal);
    expect(track).not.toHaveBeenCalled();
  });
});
