import { useState } from 'react';
import { PasswordInput } from '../../../components/password-input.tsx';
import type { CredentialPieces } from '../presenters/use-credential-vault.ts';
import { CopyButton } from './secret-fields.tsx';

/** The key of the one-time codes, with the code of the stored one while the key is in sight. */
export function TotpSecretField({ state, vm, actions }: CredentialPieces) {
  const [isRevealed, setRevealed] = useState(false);
  const { liveTotp } = vm;
  return (
    <div className="credentialField">
      <PasswordInput
        label="Authenticator key (TOTP)"
        value={state.form.totpSecret}
        visible={isRevealed}
        onVisibilityChange={setRevealed}
        toggleLabel={isRevealed ? 'Hide authenticator key' : 'Show authenticator key'}
        placeholder="The setup key that the website shows"
        autoComplete="off"
        onChange={(change) => actions.handleFieldChange('totpSecret', change.target.value)}
      />
      {vm.isEditing ? (
        <CopyButton
          label="current code"
          disabled={!liveTotp}
          onCopy={() => void actions.handleCopyField('totp')}
        />
      ) : null}
      {isRevealed && liveTotp ? (
        <p className="credentialFaint credentialFieldNote">
          {liveTotp.expired ? (
            'Current code expired — use Copy for a fresh one.'
          ) : (
            <>
              Current code: <b>{liveTotp.code}</b> expires in {liveTotp.secondsRemaining}s
            </>
          )}
        </p>
      ) : null}
    </div>
  );
}
