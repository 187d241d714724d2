/*
 * Shows the form in which a new vault gets its owner's name, an optional email and a master
 * password. The page keeps one piece of state of its own, whether the phone dialog is open; the
 * field values, messages and submit handler come from useMasterPasswordSetup. The fields are
 * controlled: a change goes out through an action and comes back as state, while vm says what is
 * wrong with a field and whether the form may be sent.
 */
import { ONBOARDING } from '@korvano/shared/auth/key-change-messages.ts';
import type { VaultCreation } from '@korvano/shared/bridge/auth.ts';
import { useState } from 'react';
import { Button } from '../../components/button.tsx';
import { Checkbox } from '../../components/checkbox.tsx';
import { PasswordInput } from '../../components/password-input.tsx';
import { StatusLine } from '../../components/status-line.tsx';
import { TextInput } from '../../components/text-input.tsx';
import { isFeatureEnabled } from '../../config/feature-flags.ts';
import { AddDeviceDialog } from '../phones/add-device-dialog.tsx';
import { useSession } from '../session/session-context.ts';
import { NewPasswordInput } from './new-password-input.tsx';
import { SetupFrame } from './setup-frame.tsx';
import { useMasterPasswordSetup } from './use-master-password-setup.ts';

/**
 * onSetup is not called here but handed to the setup hook, so what happens around the creation of
 * the vault is to be changed there.
 */
export function MasterPasswordPage({ onSetup }: { onSetup: (creation: VaultCreation) => Promise<void> }) {
  const { handleSetupFailure } = useSession().actions;
  const { state, vm, actions } = useMasterPasswordSetup(onSetup, handleSetupFailure);
  // While this is true, the text fields and the checkbox are disabled, so the values cannot be
  // edited during a running submit, and the submit button shows that it is loading. Whether that
  // button can be pressed otherwise depends on vm.canSubmit.
  const { pending } = state;
  // Set to true only by the phone button, which appears when the mobileCompanion feature is
  // enabled. The dialog is mounted only while this is true and is placed beside the form, not
  // inside it, so a submit within the dialog does not bubble to this form's handler.
  const [isPhoneTransferOpen, setPhoneTransferOpen] = useState(false);
  // noValidate turns off the browser's own checks, including the one that type="email" would
  // bring, so problems are reported through the vm messages at the fields. The password field also
  // receives the current name and email as ownWords, which therefore follow every edit of those
  // two fields.
  return (
    <SetupFrame aside="password">
      <form className="setupColumn" noValidate onSubmit={(event) => void actions.handleSubmit(event)}>
        <header>
          <h1>Create your vault</h1>
          <p className="setupLead">{ONBOARDING.MASTER_PASSWORD.body}</p>
          <p className="setupLead">
            Do you have a backup from another computer? You restore it right after this step.
          </p>
          {isFeatureEnabled('mobileCompanion') ? (
            <Button
              variant="ghost"
              size="sm"
              inLine
              leadingIcon="smartphone"
              onClick={() => setPhoneTransferOpen(true)}
            >
              Already set up on your phone?
            </Button>
          ) : null}
        </header>
        <div className="setupPair">
          <TextInput
            label="Full name"
            autoComplete="name"
            autoFocus
            maxLength={200}
            disabled={pending}
            value={state.fullName}
            isInvalid={vm.nameMessage !== ''}
            errorMessage={vm.nameMessage}
            onChange={(change) => actions.setFullName(change.target.value)}
          />
          <TextInput
            label="Email (optional)"
            type="email"
            autoComplete="email"
            maxLength={320}
            disabled={pending}
            value={state.email}
            isInvalid={vm.emailMessage !== ''}
            errorMessage={vm.emailMessage}
            onChange={(change) => actions.setEmail(change.target.value)}
          />
        </div>
        <NewPasswordInput
          label="Master password"
          disabled={pending}
          value={state.password}
          ownWords={[state.fullName, state.email]}
          problem={vm.passwordMessage}
          onChange={actions.handlePasswordChange}
        />
        <PasswordInput
          label="Master password again"
          autoComplete="new-password"
          disabled={pending}
          value={state.confirm}
          isInvalid={vm.confirmMessage !== ''}
          errorMessage={vm.confirmMessage}
          onChange={(change) => actions.handleConfirmChange(change.target.value)}
        />
        <Checkbox checked={state.adultConfirmed} disabled={pending} onChange={actions.setAdultConfirmed}>
          I am 18 or older
        </Checkbox>
        <StatusLine className="error" message={state.error} />
        <Button
          type="submit"
          size="lg"
          fullWidth
          leadingIcon="lock"
          isLoading={pending}
          disabled={!vm.canSubmit}
        >
          Create My Vault
        </Button>
      </form>
      {isPhoneTransferOpen ? (
        <AddDeviceDialog bringsVault onClose={() => setPhoneTransferOpen(false)} />
      ) : null}
    </SetupFrame>
  );
}
