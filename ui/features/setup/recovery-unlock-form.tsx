import { Button } from '../../components/button.tsx';
import { TextInput } from '../../components/text-input.tsx';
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
      <TextInput
        label="Recovery key"
        placeholder="XXXX-XXXX-XXXX-XXXX-XXXX-XXXX"
        autoComplete="off"
        spellCheck="false"
        autoFocus
        inputClassName="unlockRecoveryKey"
        value={recoveryKey}
        onChange={(change) => actions.setRecoveryKey(change.target.value.toUpperCase())}
      />
      <UnlockError error={error} />
      <Button type="submit" size="lg" fullWidth isLoading={pending} disabled={recoveryKey.trim() === ''}>
        Open the vault
      </Button>
      <footer>
        <Button variant="link" disabled={pending} onClick={() => actions.takeWay('password')}>
          Use the master password
        </Button>
      </footer>
    </form>
  );
}
