/*
 * Offers the ways to change the master password or the recovery key, and leads through the one
 * that is picked. The first step lists a row for each pair of target and proof. A password row
 * stores its proof, which moves the same dialog on to the password form, while a recovery row runs
 * the key replacement straight from the list. Both paths end in the same leave function, which
 * clears the form error before closing. While the presenter has a busy action, the dialog can't be
 * closed.
 */
import {
  changeKindFor,
  leafUnavailableReason,
  PROOF,
  type Proof,
  TARGET,
  type Target,
} from '@korvano/shared/auth/credential-change.ts';
import { useState } from 'react';
import { Dialog } from '../../components/dialog.tsx';
import { Icon } from '../../components/icon.tsx';
import { ListRow } from '../../components/list-row.tsx';
import { Steps } from '../../components/steps.tsx';
import { SurfaceSection } from '../../components/surface-section.tsx';
import { PasswordForm } from './password-form.tsx';
import type { SettingsPresenter } from './use-settings-presenter.ts';

interface CredentialsDialogProps extends Pick<SettingsPresenter, 'state' | 'vm' | 'actions'> {
  readonly onClose: () => void;
}

interface Way {
  readonly proof: Proof;
  readonly icon: string;
  readonly title: string;
  /**
   * May be left out; such a row then has a second line only when there is a reason why it is
   * closed.
   */
  readonly detail?: string;
}

/**
 * The order here is the order on screen. Within one target each proof may stand only once, because
 * it serves as the React key of its row.
 */
const TARGETS: readonly { readonly target: Target; readonly title: string; readonly ways: readonly Way[] }[] =
  [
    {
      target: TARGET.PASSWORD,
      title: 'Set a new master password',
      ways: [
        {
          proof: PROOF.PASSWORD,
          icon: 'password',
          title: 'With your current password',
          detail: 'You know it, and want another one.',
        },
        {
          proof: PROOF.RECOVERY,
          icon: 'key',
          title: 'With your recovery key',
          detail: 'You no longer know your master password.',
        },
      ],
    },
    {
      target: TARGET.RECOVERY,
      title: 'Replace your recovery key',
      ways: [
        {
          proof: PROOF.PASSWORD,
          icon: 'password',
          title: 'With your master password',
          detail: 'You lost the key, or somebody may have seen it.',
        },
        { proof: PROOF.RECOVERY, icon: 'key', title: 'With your recovery key' },
      ],
    },
  ];

/** Every way to replace what opens the vault. One that is closed now says why. */
export function CredentialsDialog({ state, vm, actions, onClose }: CredentialsDialogProps) {
  // Null means the list of choices. A proof means the password form for that proof, and it also
  // decides the heading.
  const [proof, setProof] = useState<Proof | null>(null);
  const isReplacingKey = state.busyAction === 'rotate-recovery';
  const heading = isReplacingKey ? 'Making a new recovery key…' : 'Password & recovery key';
  // The error lives in the presenter and outlasts this dialog, so it is cleared on the way out;
  // otherwise an old message could meet the next person who opens a form.
  const leave = () => {
    actions.clearFormError();
    onClose();
  };
  // Clears the error too, so that a failure with one proof isn't shown under the other.
  const goBack = () => {
    actions.clearFormError();
    setProof(null);
  };
  const replaceRecoveryKey = async () => {
    // Declining the question ends here, with the dialog still open on its list and nothing
    // replaced.
    if (!(await actions.confirmKeyChange(changeKindFor(TARGET.RECOVERY, PROOF.PASSWORD)))) return;
    // The new key is shown only once, and here: until then nobody goes elsewhere or asks for another one.
    await actions.handleRotateRecoveryKey();
    // Runs only after the awaited replacement has settled without throwing, so the dialog stays up
    // for as long as that takes.
    leave();
  };
  // One dialog for every step: a second one would lose the keyboard's place.
  return (
    <Dialog
      open
      {...(proof ? headingOf(proof, vm.biometric.enrolled) : { title: heading })}
      closeDisabled={state.busyAction !== ''}
      onClose={leave}
    >
      <Steps step={proof ?? 'choice'}>
        {(step) =>
          step === 'choice' ? (
            TARGETS.map(({ target, title, ways }) => (
              <SurfaceSection key={target} title={title} variant="plain" rows>
                {ways.map((way) => {
                  // Null means the way is open. Any other value closes the row: it takes the place
                  // of the usual detail, disables the row and removes the arrow.
                  const reason = leafUnavailableReason(target, way.proof, vm.vaultStatus);
                  return (
                    <ListRow
                      key={way.proof}
                      leading={way.icon}
                      title={way.title}
                      detail={reason ?? way.detail}
                      openLabel={`${title}: ${way.title}`}
                      disabled={reason !== null || isReplacingKey}
                      onOpen={() =>
                        target === TARGET.PASSWORD ? setProof(way.proof) : void replaceRecoveryKey()
                      }
                      actions={reason === null ? <Icon name="chevron_right" /> : null}
                    />
                  );
                })}
              </SurfaceSection>
            ))
          ) : (
            <PasswordForm proof={step} state={state} actions={actions} onBack={goBack} onDone={leave} />
          )
        }
      </Steps>
    </Dialog>
  );
}

/**
 * Gives the title and description for the password form. With PROOF.RECOVERY and biometric unlock
 * enrolled, the title is "Reset master password" and the description has both sentences, joined by
 * a space. Without enrolment the second entry is false and the filter drops it, so the first
 * sentence stands alone.
 */
function headingOf(proof: Proof, endsBiometric: boolean) {
  const texts = [
    'Your documents stay as they are. Backups made until now keep the former password.',
    endsBiometric && 'Biometric unlock is turned off until you turn it on again.',
  ];
  return {
    title: proof === PROOF.RECOVERY ? 'Reset master password' : 'Change master password',
    description: texts.filter(Boolean).join(' '),
  };
}
