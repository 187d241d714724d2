import { ONBOARDING } from '@korvano/shared/auth/key-change-messages.ts';
import type { VaultCreation } from '@korvano/shared/bridge/auth.ts';
import { Button } from '../../components/button.tsx';
import { Checkbox } from '../../components/checkbox.tsx';
import { PasswordInput } from '../../components/password-input.tsx';
import { StatusLine } from '../../components/status-line.tsx';
import { TextInput } from '../../components/text-input.tsx';
import { useSession } from '../session/session-context.ts';
import { PasswordStrengthMeter } from './password-strength-meter.tsx';
import { SetupFrame } from './setup-frame.tsx';
import { useMasterPasswordSetup } from './use-master-password-setup.ts';

const PASSWORD_HINT = 'setup-password-hint';

export function MasterPasswordPage({ onSetup }: { onSetup: (creation: VaultCreation) => Promise<void> }) {
  const { handleSetupFailure } = useSession().actions;
  const { state, vm, actions } = useMasterPasswordSetup(onSetup, handleSetupFailure);
  const { pending } = state;
  return (
    <SetupFrame aside="password">
      <form className="setupColumn" noValidate onSubmit={(event) => void actions.handleSubmit(event)}>
        <header>
          <h1>Create your vault</h1>
          <p className="setupLead">{ONBOARDING.MASTER_PASSWORD.body}</p>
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
        <div>
          <PasswordInput
            label="Master password"
            autoComplete="new-password"
            disabled={pending}
            value={state.password}
            isInvalid={vm.passwordMessage !== ''}
            aria-describedby={PASSWORD_HINT}
            onChange={(change) => actions.handlePasswordChange(change.target.value)}
          />
          <PasswordStrengthMeter id={PASSWORD_HINT} password={state.password} problem={vm.passwordMessage} />
        </div>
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
    </SetupFrame>
  );
}
