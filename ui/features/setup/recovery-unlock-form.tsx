import { Button } from '../../components/button.tsx';
import { RecoveryKeyInput } from './recovery-key-input.tsx';
import { UnlockError } from './unlock-error.tsx';
import type { UnlockPresenter } from './use-unlock-presenter.ts';

export function RecoveryUnlockForm({ state, actions }: UnlockPresenter) {
  const { recoveryKey, error, pending } = state;
  return (
    <form
      onSubmit={(event) => {
        event.preventDefault();
        if (recoveryKey.trim() !== '' && !pending) void actions.unlockRecovery();
      }}
    >
      <header>
        <h1>Use your recovery key</h1>
        <p>You got it when you created the vault: six groups of four letters and digits.</p>
      </header>
      <RecoveryKeyInput value={recoveryKey} onChange={actions.setRecoveryKey} />
      <UnlockError error={error} />
      <Button type="submit" size="lg" fullWidth isLoading={pending} disabled={recoveryKey.trim() === ''}>
        Open the vault
      </Button>
      <footer>
        <Button variant="link" disabled={pending} onClick={() => actions.takeWay('password')}>
          Use the master password
        </Button>
        <Button variant="link" disabled={pending} onClick={() => actions.takeWay('begin-anew')}>
          No recovery key?
        </Button>
      </footer>
    </form>
  );
}
