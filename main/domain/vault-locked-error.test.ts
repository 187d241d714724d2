import { expect, test } from 'vitest';
import { isVaultLockedError, markVaultLocked } from './vault-locked-error.ts';

test.each([
  [markVaultLocked(new Error('No key.')), true],
  [markVaultLocked(Object.assign(new Error('No key.'), { code: 'processing_cancelled' })), true],
  [Object.assign(new Error('The VAULT IS LOCKED.'), { code: 'processing_cancelled' }), true],
  ['vault key is unavailable', true],
  [new Error('The key of the vault is not available.'), false],
  [{ message: 'vault is locked' }, false],
  [undefined, false],
])('%s counts as a locked vault: %s', (error, locked) => {
  expect(isVaultLockedError(error)).toBe(locked);
});

test('what is no object stays unmarked', () => {
  expect(markVaultLocked('text')).toBe('text');
  expect(markVaultLocked(undefined)).toBeUndefined();
});
