import {
  leafUnavailableReason,
  PROOF,
  type Proof,
  TARGET,
  type Target,
} from '@korvano/shared/auth/credential-change.ts';
import type { VaultStatus } from '@korvano/shared/bridge/auth.ts';
import { useState } from 'react';
import { Button } from '../../components/button.tsx';
import { Dialog } from '../../components/dialog.tsx';
import { SettingsRow, SettingsRowMain } from '../../components/settings-row.tsx';
import { PasswordForm } from './password-form.tsx';
import type { SettingsPresenter } from './use-settings-presenter.ts';

interface CredentialsDialogProps extends Pick<SettingsPresenter, 'state' | 'actions'> {
  readonly vaultStatus: VaultStatus;
  readonly onReplaceRecoveryKey: () => void;
  readonly onClose: () => void;
}

interface Way {
  readonly target: Target;
  readonly proof: Proof;
  readonly icon: string;
  readonly title: string;
  readonly detail: string;
}

const WAYS: readonly Way[] = [
  {
    target: TARGET.PASSWORD,
    proof: PROOF.PASSWORD,
    icon: 'password',
    title: 'Change master password',
    detail: 'You know the current one.',
  },
  {
    target: TARGET.PASSWORD,
    proof: PROOF.RECOVERY,
    icon: 'lock_reset',
    title: 'Reset master password',
    detail: 'You forgot it, and have your recovery key at hand.',
  },
  {
    target: TARGET.RECOVERY,
    proof: PROOF.PASSWORD,
    icon: 'key',
    title: 'Replace recovery key',
    detail: 'You lost it, or somebody may have seen it.',
  },
];

/** The three ways to replace a key of the vault. A way that is closed now says why. */
export function CredentialsDialog({
  state,
  actions,
  vaultStatus,
  onReplaceRecoveryKey,
  onClose,
}: CredentialsDialogProps) {
  const [proof, setProof] = useState<Proof | null>(null);
  const back = () => {
    actions.clearFormError();
    setProof(null);
  };
  if (proof)
    return <PasswordForm proof={proof} state={state} actions={actions} onBack={back} onDone={onClose} />;
  return (
    <Dialog open title="Password & recovery key" onClose={onClose}>
      <div className="settingsWays">
        {WAYS.map((way) => {
          const reason = leafUnavailableReason(way.target, way.proof, vaultStatus);
          return (
            <SettingsRow key={way.title}>
              <SettingsRowMain icon={way.icon} title={way.title} detail={reason ?? way.detail} />
              <Button
                variant="secondary"
                size="sm"
                aria-label={way.title}
                disabled={reason !== null}
                onClick={() =>
                  way.target === TARGET.RECOVERY ? onReplaceRecoveryKey() : setProof(way.proof)
                }
              >
                Choose
              </Button>
            </SettingsRow>
          );
        })}
      </div>
    </Dialog>
  );
}
