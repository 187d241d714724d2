/*
 * Holds the fields of the vault form, judges them, and creates the vault on submit. Validity is
 * derived anew on each render, while touched holds back messages for fields not yet edited.
 * Submitting passes the guards in handleSubmit, then runAction drives createVault, which makes the
 * vault, stores the profile and hands the creation to onSetup, in that order. The creation sits in
 * a ref, so it outlives a failed try.
 */
import { MINIMUM_PASSWORD_LENGTH } from '@korvano/shared/auth/secret-limits.ts';
import type { VaultCreation } from '@korvano/shared/bridge/auth.ts';
import { type FormEvent, useRef, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { setKeyUnconfirmed } from '../session/unconfirmed-key.ts';
import { runAction } from '../shared/run-action.ts';
import { useNotifier } from '../shared/toasts.ts';
import { codeOf } from '../shared/user-message.ts';

const FIELDS = { fullName: '', email: '', password: '', confirm: '' };
type Field = keyof typeof FIELDS;

const MISMATCH = 'Passwords do not match.';
const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** The form that makes the vault: who it belongs to, and the password that opens it. */
export function useMasterPasswordSetup(
  onSetup: (creation: VaultCreation) => Promise<void>,
  onFailure: (failure: unknown) => Promise<void>,
) {
  const [fields, setFields] = useState(FIELDS);
  const [touched, setTouched] = useState<Readonly<Partial<Record<Field, boolean>>>>({});
  const [adultConfirmed, setAdultConfirmed] = useState(false);
  const [pending, setPending] = useState(false);
  const [error, setError] = useState('');
  const [confirmError, setConfirmError] = useState('');
  const creation = useRef<VaultCreation | null>(null);
  const { showWarning } = useNotifier();

  const { fullName, email, password, confirm } = fields;
  const nameValid = fullName.trim() !== '';
  // The address is optional, so blank or only spaces counts as valid.
  const emailValid = email.trim() === '' || EMAIL.test(email.trim());
  const passwordLengthValid = password.length >= MINIMUM_PASSWORD_LENGTH;
  const passwordsMatch = password !== '' && password === confirm;

  const set = (field: Field) => (value: string) => {
    setFields((current) => ({ ...current, [field]: value }));
    setTouched((current) => ({ ...current, [field]: true }));
  };
  const handlePasswordChange = (value: string) => {
    set('password')(value);
    // Compares with value, since password still holds the text of the last render here. With
    // "abcd" confirmed, typing "abcde" as the password shows the mismatch at once; an empty or
    // untouched confirmation stays quiet.
    setConfirmError(touched.confirm && confirm !== '' && confirm !== value ? MISMATCH : '');
  };
  const handleConfirmChange = (value: string) => {
    set('confirm')(value);
    setConfirmError(value !== '' && value !== password ? MISMATCH : '');
  };

  // Can run again after a failure. If making the vault failed, the ref is still null and it is
  // tried anew; if onSetup failed, the vault is kept and only the later steps repeat.
  const createVault = async () => {
    // Whatever ends the application from here on, the vault may be made, and nobody has seen its recovery key.
    setKeyUnconfirmed(true);
    // A vault is made once: another try goes on with the one that this form has made.
    creation.current ??= await getBridge()
      .auth.setupMasterPassword(password)
      .catch(async (failure: unknown) => {
        // An error from onFailure is swallowed so that the original failure is the one thrown on
        // to runAction.
        await onFailure(failure).catch(() => {});
        throw failure;
      });
    const profile = {
      fullName: fullName.trim(),
      email: email.trim(),
      memberSince: new Date().getFullYear(),
    };
    // A failed write ends in a warning instead of a rejection, so onSetup is still reached.
    await getBridge()
      .settings.updateSection('profile', profile)
      .catch(() =>
        showWarning('Your vault is ready, but your name could not be saved. You can add it in Settings.'),
      );
    await onSetup(creation.current);
  };

  const handleSubmit = async (event?: Pick<FormEvent, 'preventDefault'>) => {
    // Stops the browser from submitting the form itself, which would reload the page. The event is
    // optional, so the handler can also be called without one.
    event?.preventDefault();
    if (pending) return;
    if (!adultConfirmed) return setError('Confirm that you are 18 or older to create a vault.');
    if (password !== confirm) return setError(MISMATCH);
    await runAction({
      action: createVault,
      fallbackError: 'Could not set master password.',
      setError,
      // A lock has come meanwhile, and the door tells which.
      onError: (failure) => codeOf(failure) === 'vault_locked' && setError(''),
      before: () => setPending(true),
      after: () => setPending(false),
    });
  };

  return {
    state: { ...fields, adultConfirmed, touched, pending, error, confirmError },
    vm: {
      nameValid,
      emailValid,
      passwordLengthValid,
      passwordsMatch,
      canSubmit:
        nameValid && emailValid && passwordLengthValid && passwordsMatch && adultConfirmed && !pending,
      nameMessage: touched.fullName && !nameValid ? 'Enter your full name.' : '',
      emailMessage: touched.email && !emailValid ? 'Enter a valid email address or leave it blank.' : '',
      passwordMessage:
        touched.password && !passwordLengthValid
          ? `Use at least ${MINIMUM_PASSWORD_LENGTH} characters. You have ${password.length}.`
          : '',
      confirmMessage: touched.confirm && confirm !== '' && confirm !== password ? MISMATCH : '',
    },
    actions: {
      setFullName: set('fullName'),
      setEmail: set('email'),
      setPassword: handlePasswordChange,
      handlePasswordChange,
      // Changes the text alone; unlike handleConfirmChange it leaves touched and confirmError as
      // they were.
      setConfirm: (value: string) => setFields((current) => ({ ...current, confirm: value })),
      handleConfirmChange,
      setAdultConfirmed,
      handleSubmit,
    },
  };
}
