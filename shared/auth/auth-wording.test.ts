/*
 * Covers the sentences a person meets around a credential change, and the fingerprint that shows
 * whether two devices share a password. The kind that `changeKindFor` gives is passed on to
 * `describeChange`, so the two are tested as a pair.
 */
import { expect, test } from 'vitest';
import { authStateInput, sameAuthState } from './auth-fingerprint.ts';
import { changeKindFor, leafUnavailableReason, PROOF, TARGET } from './credential-change.ts';
import { describeChange, describeOutcome } from './key-change-messages.ts';

// The last column is null where the change is allowed, a string for the whole sentence, or a
// pattern for part of it. The final row is refused although the vault is unlocked and has a key,
// because that pairing is ruled out before the status is read.
test.each([
  ['password', 'password', {}, null],
  ['password', 'password', { isUnlocked: false }, null],
  ['password', 'recovery', { hasRecoveryKey: false }, 'This vault has no recovery key on file.'],
  ['password', 'recovery', { hasRecoveryKey: true }, null],
  [
    'password',
    'recovery',
    { hasRecoveryKey: true, recoveryCoversStoredPasswords: false },
    /not saved passwords/,
  ],
  ['recovery', 'password', { isUnlocked: false }, 'Unlock this vault first.'],
  ['recovery', 'password', { isUnlocked: true, viaRecovery: true }, /cannot confirm a password/],
  ['recovery', 'password', { isUnlocked: true }, null],
  ['recovery', 'recovery', { isUnlocked: true, hasRecoveryKey: true }, /^Use your recovery key to set a new/],
] as const)('replacing the %s by the %s with %o', (target, proof, status, expected) => {
  const reason = leafUnavailableReason(target, proof, status);
  if (expected instanceof RegExp) expect(reason).toMatch(expected);
  else expect(reason).toBe(expected);
});

test('a change is described by what it replaces and by the devices it reaches', () => {
  const kind = changeKindFor(TARGET.PASSWORD, PROOF.RECOVERY);
  expect(describeChange(kind, { otherDeviceCount: 0 }).body).not.toContain('\n');
  expect(describeChange(kind, { otherDeviceCount: 1 }).body).toContain(
    'Your other device will be disconnected',
  );
  expect(describeChange(kind, { otherDeviceCount: 7 }).body).toContain('Your other 7 devices will be');
  expect(describeChange(kind).body.split('\n\n')).toHaveLength(5);
  // A null count reads like an absent one, and proof by recovery key gives the same dialog as
  // proof by password.
  expect(describeChange(kind, { otherDeviceCount: null })).toEqual(describeChange('password'));
  expect(describeChange('recovery_key', { otherDeviceCount: 0 }).body.split('\n\n')).toHaveLength(3);
  // Neither 'rollback' nor 'none' matches a case, so both get the neutral default texts.
  expect([describeChange('rollback').confirmLabel, describeOutcome('none')]).toEqual(['Continue', 'Saved.']);
});

test('the fingerprint input follows the password wrapping and nothing else', () => {
  const record = {
    authEpoch: 2,
    passwordSalt: 'c2FsdA==',
    wrappedVaultKeyByPassword: { encrypted: 'YQ==', iv: 'Yg==', tag: 'Yw==' },
  };
  const input = authStateInput(record);
  // `authEpoch` and `recoverySalt` are not part of the input, so changing them must leave the
  // fingerprint alone.
  expect(authStateInput({ ...record, authEpoch: 3, recoverySalt: 'x' } as typeof record)).toBe(input);
  expect(authStateInput({ ...record, passwordSalt: 'ZA==' })).not.toBe(input);
  // A missing wrapping becomes an empty object, whose absent parts fail the string check and cause
  // the throw.
  expect(() => authStateInput({ passwordSalt: 'c2FsdA==' })).toThrow();
  // The null is distinct from false: an unsent fingerprint says nothing about whether the
  // passwords differ.
  expect([sameAuthState('a', 'a'), sameAuthState('a', 'b'), sameAuthState('a', undefined)]).toEqual([
    true,
    false,
    null,
  ]);
});
