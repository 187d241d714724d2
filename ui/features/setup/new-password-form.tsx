import { MINIMUM_PASSWORD_LENGTH } from '@korvano/shared/auth/secret-limits.ts';
import { useState } from 'react';
import { Button } from '../../components/button.tsx';
import { PasswordInput } from '../../components/password-input.tsx';
import { NewPasswordInput } from './new-password-input.tsx';
import { UnlockError } from './unlock-error.tsx';
import type { UnlockPresenter } from './use-unlock-presenter.ts';

/** Replaces the forgotten password while the recovery key is at hand. */
export function NewPasswordForm({ state, actions }: UnlockPresenter) {
  const [password, setPassword] = useState('');
  const [again, setAgain] = useState('');
  const [hasTried, setTried] = useState(false);
  const { error, pending } = state;
  const isComplete = password.length >= MINIMUM_PASSWORD_LENGTH && again !== '';
  // Who is still typing the same password has made no mistake yet.
  const isDifferent = hasTried ? password !== again : !password.startsWith(again);
  return (
    <form
      onSubmit={(event) => {
        event.preventDefault();
        setTried(true);
        if (isComplete && password === again && !pending) void actions.replacePassword(password);
      }}
    >
      <header>
        <h1>Choose a new master password</h1>
        <p>Your vault is open. With a new password you can open it next time without the recovery key.</p>
      </header>
      <NewPasswordInput label="New master password" autoFocus value={password} onChange={setPassword} />
      <PasswordInput
        label="New master password again"
        autoComplete="new-password"
        value={again}
        isInvalid={again !== '' && isDifferent}
        errorMessage="Passwords do not match."
        onChange={(change) => setAgain(change.target.value)}
      />
      <UnlockError error={error} />
      <Button type="submit" size="lg" fullWidth isLoading={pending} disabled={!isComplete}>
        Save new password
      </Button>
      <footer>
        <Button variant="link" disabled={pending} onClick={() => void actions.keepPassword()}>
          Not now
        </Button>
      </footer>
    </form>
  );
}
