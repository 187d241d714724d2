/*
 * Offers consent to telemetry and biometric unlock, and applies what was chosen. The offers are
 * read once on mount and decide whether consent is saved at all. Continue and skip share finish,
 * which saves consent first, then enables biometric unlock if wanted, and calls onDone last.
 */
import { useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { runAction } from '../shared/run-action.ts';
import { useNotifier } from '../shared/toasts.ts';

const NO_CHOICES = { wantsBiometric: false, wantsAnalytics: false, wantsCrashReports: false };
export type SetupChoices = typeof NO_CHOICES;

/** The last step of the set-up: what a new vault may still switch on. Whatever fails here, the person goes on. */
export function useSetupCompletePresenter() {
  const [offers, setOffers] = useState({ showConsentStep: false, biometricAvailable: false });
  const [choices, setChoices] = useState(NO_CHOICES);
  const [continuePending, setContinuePending] = useState(false);
  const { showWarning } = useNotifier();

  useEffect(() => {
    // If reading fails, both offers stay false, so neither is made.
    readOffers().then(setOffers, () => {});
  }, []);

  const finish = async (chosen: SetupChoices, onDone: () => void) => {
    setContinuePending(true);
    // Without a consent step nothing is written and the result counts as saved. When the write
    // fails, saveConsent gives false and the biometric step is passed over.
    const isSaved = !offers.showConsentStep || (await saveConsent(chosen));
    if (isSaved && chosen.wantsBiometric)
      await runAction({
        action: enableBiometric,
        fallbackError: 'Could not enable biometric unlock.',
        onError: () => showWarning('Could not enable biometric unlock. You can try again later in Settings.'),
      });
    setContinuePending(false);
    onDone();
  };

  const choose = (choice: keyof SetupChoices) => (isWanted: boolean) =>
    setChoices((current) => ({ ...current, [choice]: isWanted }));

  return {
    vm: { ...offers, ...choices, continuePending },
    actions: {
      setWantsBiometric: choose('wantsBiometric'),
      setWantsAnalytics: choose('wantsAnalytics'),
      setWantsCrashReports: choose('wantsCrashReports'),
      handleContinue: (onDone: () => void) => finish(choices, onDone),
      handleSkip: (onDone: () => void) => {
        setChoices(NO_CHOICES);
        // Passes NO_CHOICES directly, because the state set above only shows in the next render.
        // Skipping a shown consent step therefore saves both telemetry switches as off and the
        // prompt as shown.
        return finish(NO_CHOICES, onDone);
      },
    },
  };
}

async function readOffers() {
  const bridge = getBridge();
  const [{ telemetry }, biometric] = await Promise.all([
    bridge.settings.getAll(),
    bridge.auth.biometricStatus(),
  ]);
  // Only an explicit false brings up the consent step; a missing value does not.
  return {
    showConsentStep: telemetry.consentPromptShown === false,
    biometricAvailable: biometric.available,
  };
}

async function saveConsent({ wantsAnalytics, wantsCrashReports }: SetupChoices): Promise<boolean> {
  const consent = {
    analyticsEnabled: wantsAnalytics,
    crashReportingEnabled: wantsCrashReports,
    consentPromptShown: true,
  };
  return getBridge()
    .settings.updateSection('telemetry', consent)
    .then(
      () => true,
      () => false,
    );
}

async function enableBiometric(): Promise<void> {
  // The setting is written only after enabling has succeeded, so a refusal leaves it untouched.
  await getBridge().auth.enableBiometric();
  await getBridge().settings.updateSection('security', { biometricEnabled: true });
}
