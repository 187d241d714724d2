import { PROOF, type Proof } from '@korvano/shared/auth/credential-change.ts';
import { useState } from 'react';
import { Button } from '../../components/button.tsx';
import { Dialog } from '../../components/dialog.tsx';
import { PasswordInput } from '../../components/password-input.tsx';
import { StatusLine } from '../../components/status-line.tsx';
import { TextInput } from '../../components/text-input.tsx';
import { PasswordStrengthMeter } from '../setup/password-strength-meter.tsx';
import { MINIMUM_PASSWORD_LENGTH } from '../setup/use-master-password-setup.ts';
import type { SettingsPresenter } from './use-settings-presenter.ts';

interface PasswordFormProps extends Pick<SettingsPresenter, 'state' | 'actions'> {
  /** What the person proves their right with. */
  readonly proof: Proof;
  readonly onBack: () => void;
  readonly onDone: () => void;
}

/** A new master password, against the current one or the recovery key. */
export function PasswordForm({ proof, state, actions, onBack, onDone }: PasswordFormProps) {
  const [known, setKnown] = useState('');
  const [password, setPassword] = useState('');
  const [again, setAgain] = useState('');
  const isReset = proof === PROOF.RECOVERY;
  const isBusy = state.busyAction === 'change-password';
  const isComplete = known.trim() !== '' && password.length >= MINIMUM_PASSWORD_LENGTH && again !== '';
  const submit = async () => {
    if (!isComplete || isBusy) return;
    const replace = isReset ? actions.handleResetMasterPassword : actions.handleChangeMasterPassword;
    if (!(await replace(known, password, again))) return;
    onDone();
    await actions.refreshStatus();
  };
  return (
    <Dialog
      open
      as="form"
      size="sm"
      title={isReset ? 'Reset master password' : 'Change master password'}
      description="Your documents stay as they are. Only the key that opens them changes."
      closeDisabled={isBusy}
      onClose={onDone}
      onSubmit={(event) => {
        event.preventDefault();
        void submit();
      }}
      footer={
        <>
          <Button variant="ghost" disabled={isBusy} onClick={onBack}>
            Back
          </Button>
          <Button type="submit" isLoading={isBusy} disabled={!isComplete}>
            Save new password
          </Button>
        </>
      }
    >
      {isReset ? (
        <TextInput
          label="Recovery key"
          placeholder="XXXX-XXXX-XXXX-XXXX-XXXX-XXXX"
          autoComplete="off"
          spellCheck="false"
          autoFocus
          value={known}
          onChange={(change) => setKnown(change.target.value.toUpperCase())}
        />
      ) : (
        <PasswordInput
          label="Current master password"
          autoComplete="current-password"
          autoFocus
          value={known}
          onChange={(change) => setKnown(change.target.value)}
        />
      )}
      <div>
        <PasswordInput
          label="New master password"
          autoComplete="new-password"
          value={password}
          onChange={(change) => setPassword(change.target.value)}
        />
        <PasswordStrengthMeter password={password} />
      </div>
      <PasswordInput
        label="New master password again"
        autoComplete="new-password"
        value={again}
        onChange={(change) => setAgain(change.target.value)}
      />
      <StatusLine className="error" message={state.formError} />
    </Dialog>
  );
}
