/*
 * Takes a new master password, proved by the current one or by the recovery key, and hands it to
 * the matching action of the presenter. What is typed lives in this form, while the busy flag and
 * the error text come from the presenter. On success onDone is called; otherwise the text stays
 * and the focus goes to the field to correct.
 */
import { changeKindFor, PROOF, type Proof, TARGET } from '@korvano/shared/auth/credential-change.ts';
import { MINIMUM_PASSWORD_LENGTH } from '@korvano/shared/auth/secret-limits.ts';
import { useRef, useState } from 'react';
import { Button } from '../../components/button.tsx';
import { PasswordInput } from '../../components/password-input.tsx';
import { Stack } from '../../components/stack.tsx';
import { NewPasswordInput } from '../setup/new-password-input.tsx';
import { RecoveryKeyInput } from '../setup/recovery-key-input.tsx';
import { UnlockError } from '../setup/unlock-error.tsx';
import { useAppProfile } from '../shared/app-profile-provider.tsx';
import type { SettingsPresenter } from './use-settings-presenter.ts';

interface PasswordFormProps extends Pick<SettingsPresenter, 'state' | 'actions'> {
  /** What the person proves their right with. */
  readonly proof: Proof;
  readonly onBack: () => void;
  readonly onDone: () => void;
}

/** A new master password, against the current one or the recovery key. */
export function PasswordForm({ proof, state, actions, onBack, onDone }: PasswordFormProps) {
  const { profile } = useAppProfile();
  const [known, setKnown] = useState('');
  const [password, setPassword] = useState('');
  const [again, setAgain] = useState('');
  // Decides both which field asks for the proof and which action gets it.
  const isReset = proof === PROOF.RECOVERY;
  const isBusy = state.busyAction === 'change-password';
  // Whether the two new passwords agree is not tested here, so a mismatch leaves the button
  // enabled.
  const isComplete = known.trim() !== '' && password.length >= MINIMUM_PASSWORD_LENGTH && again !== '';

  const knownInput = useRef<HTMLInputElement>(null);
  const againInput = useRef<HTMLInputElement>(null);

  const submit = async () => {
    // Guards the submit itself and not just the button, so a submit during a running change does
    // nothing.
    if (!isComplete || isBusy) return;
    const replace = isReset ? actions.handleResetMasterPassword : actions.handleChangeMasterPassword;
    const isMatching = password === again;
    // Passwords that differ skip the confirmation, so nobody is asked to agree to a change with a
    // typing error in it. The action still runs and gets both entries.
    const mayGoOn = !isMatching || (await actions.confirmKeyChange(changeKindFor(TARGET.PASSWORD, proof)));
    // Declining ends here, with the typed text kept and the action not called.
    if (!mayGoOn) return;
    if (await replace(known, password, again)) return onDone();
    // The next keys replace what was most likely mistyped.
    const mistyped = (isMatching ? knownInput : againInput).current;
    mistyped?.focus();
    mistyped?.select();
  };

  return (
    <form
      noValidate
      onSubmit={(event) => {
        // Without this the browser would submit the form itself and load a page.
        event.preventDefault();
        void submit();
      }}
    >
      <Stack>
        {isReset ? (
          <RecoveryKeyInput inputRef={knownInput} value={known} onChange={setKnown} />
        ) : (
          <PasswordInput
            label="Current master password"
            autoComplete="current-password"
            autoFocus
            inputRef={knownInput}
            value={known}
            onChange={(change) => setKnown(change.target.value)}
          />
        )}
        <NewPasswordInput
          label="New master password"
          ownWords={[profile.fullName, profile.email]}
          value={password}
          onChange={setPassword}
        />
        <PasswordInput
          label="New master password again"
          autoComplete="new-password"
          inputRef={againInput}
          value={again}
          onChange={(change) => setAgain(change.target.value)}
        />
        <UnlockError error={{ message: state.formError, count: 0 }} />
        <Stack direction="row" justify="end" gap="sm">
          <Button variant="ghost" disabled={isBusy} onClick={onBack}>
            Back
          </Button>
          <Button type="submit" isLoading={isBusy} disabled={!isComplete}>
            Save new password
          </Button>
        </Stack>
      </Stack>
    </form>
  );
}
