import { useNavigate } from 'react-router';
import { useSession } from '../session/session-context.ts';
import { RecoveryKeyModal } from './recovery-key-modal.tsx';
import { SetupCompleteView } from './setup-complete-view.tsx';
import { useSetupCompletePresenter } from './use-setup-complete-presenter.ts';

export function SetupCompletePage() {
  const navigate = useNavigate();
  const { state, actions } = useSession();
  const presenter = useSetupCompletePresenter();
  return (
    <>
      <SetupCompleteView
        {...presenter}
        onDone={(route = '/vault') => void navigate(route, { replace: true })}
      />
      <RecoveryKeyModal recovery={state.recoveryState} onClose={actions.closeRecoveryModal} />
    </>
  );
}
