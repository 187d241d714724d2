import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { setStepUpHandler } from '../../api/step-up-bridge.ts';
import { trackEvent } from '../../api/track-event.ts';
import { type StepUpController, useStepUpController } from './step-up-controller.ts';
import { StepUpDialog } from './step-up-dialog.tsx';

const StepUpContext = createContext<StepUpController['withStepUp'] | null>(null);

/** For calls that don't go through `getBridge`: its methods ask for a proof by themselves. */
export function useStepUp(): StepUpController['withStepUp'] {
  const withStepUp = useContext(StepUpContext);
  if (!withStepUp) throw new Error('useStepUp needs a StepUpProvider above it.');
  return withStepUp;
}

/** Stands above every screen and asks the person whenever the main process wants a fresh proof of presence. */
export function StepUpProvider({ children }: { children: ReactNode }) {
  const controller = useStepUpController();
  const { prompt, requestStepUp, cancel, withdraw } = controller;
  const biometric = useBiometricFacts();
  const tier = prompt?.tier;

  useEffect(() => {
    setStepUpHandler(requestStepUp);
    return () => setStepUpHandler(undefined);
  }, [requestStepUp]);

  // A locked vault asks at its own door.
  useEffect(() => getBridge().auth.onForceLock(cancel), [cancel]);

  useEffect(
    () =>
      getBridge().stepUp.onRequested((request) => {
        if (!request) return withdraw();
        void requestStepUp(request.tier, false, '', request.detail).then((isConfirmed) =>
          isConfirmed
            ? undefined
            : getBridge()
                .stepUp.decline()
                .catch(() => {}),
        );
      }),
    [requestStepUp, withdraw],
  );

  useEffect(() => {
    if (tier) trackEvent('step_up_prompt_shown', { tier });
  }, [tier]);

  const decline = () => {
    if (tier) trackEvent('step_up_declined', { tier });
    cancel();
  };

  return (
    <StepUpContext value={controller.withStepUp}>
      {children}
      <StepUpDialog
        prompt={prompt}
        error={controller.error}
        pending={controller.pending}
        biometricAvailable={biometric.enrolled}
        biometricHardware={biometric.available}
        onSubmitPassword={(password) => void controller.submitPassword(password)}
        onSubmitBiometric={() => void controller.submitBiometric()}
        onCancel={decline}
      />
    </StepUpContext>
  );
}

function useBiometricFacts(): { available: boolean; enrolled: boolean } {
  const [facts, setFacts] = useState({ available: false, enrolled: false });
  useEffect(() => {
    getBridge()
      .auth.biometricStatus()
      .then(setFacts, () => {});
  }, []);
  return facts;
}
