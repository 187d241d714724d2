/*
 * Gathers what the local processing section and the status tiles need: the model status, the
 * import readiness, the pause and the repair of the local setup. Readiness is loaded on mount and
 * again every ten seconds, the model status on mount and after a repair.
 */
import type { ImportReadiness } from '@korvano/shared/documents/import-readiness.ts';
import type { LocalSetupRepairResult } from '@korvano/shared/documents/local-setup-repair.ts';
import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { useLocalAiSetup } from '../../local-ai/local-ai-setup.tsx';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { useProcessingPause } from '../../shared/use-processing-pause.ts';

/** How long what the computer says of its load stays on the screen. */
const READINESS_INTERVAL_MS = 10_000;

/** Whether this computer can read and understand documents, and what a person can do about it. */
export function useLocalProcessing() {
  const { modelStatus, loadModelStatus, prompt } = useLocalAiSetup();
  const { showSuccess, showWarning, showError } = useNotifier();
  const pause = useProcessingPause();
  const [readiness, setReadiness] = useState<ImportReadiness | null>(null);
  // Holds the result of the last repair since the page was opened, so nothing is listed as
  // unresolved before one has been run.
  const [repair, setRepair] = useState<LocalSetupRepairResult | null>(null);
  const [isRepairing, setRepairing] = useState(false);

  // A failure resolves to null and keeps the last readiness on screen. The loaded value is also
  // returned, because the repair below needs it before the next render.
  const loadReadiness = useCallback(
    () =>
      getBridge()
        .vault.getImportReadiness()
        .then(
          (loaded) => {
            setReadiness(loaded);
            return loaded;
          },
          () => null,
        ),
    [],
  );
  useEffect(() => {
    void loadReadiness();
    void loadModelStatus().catch(() => {});
    const timer = setInterval(() => void loadReadiness(), READINESS_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [loadReadiness, loadModelStatus]);

  const handleRepairLocalSetup = () =>
    runAction({
      action: async () => {
        const result = await getBridge().maintenance.repairLocalSetup();
        // Set before the reloads, so that what is left unresolved shows even if one of them fails.
        setRepair(result);
        const [checked] = await Promise.all([loadReadiness(), loadModelStatus()]);
        // One unresolved issue and text recognition that is not ready make 2, hence "2 parts
        // don't". If readiness could not be loaded, only the unresolved issues count.
        const count = result.unresolved.length + (checked?.textRecognition?.ready === false ? 1 : 0);
        if (count > 0)
          showWarning(
            `Local setup checked. ${count === 1 ? "1 part doesn't" : `${count} parts don't`} work on this computer yet.`,
          );
        else if (result.repaired.length > 0)
          showSuccess('Local setup repaired. Offline readiness has been refreshed.');
        else showSuccess('Local setup checked. Everything available locally is ready.');
      },
      fallbackError: 'Could not repair local setup.',
      onError: (_failure, message) => showError(message),
      before: () => setRepairing(true),
      after: () => setRepairing(false),
    });

  return {
    modelStatus,
    download: prompt.progress?.state === 'downloading' ? prompt.progress : null,
    systemPressure: readiness?.systemPressure,
    textRecognition: readiness?.textRecognition,
    unresolved: repair?.unresolved ?? [],
    isRepairing,
    pause,
    onOpenModelSetup: prompt.openDialog,
    loadModelStatus,
    handleRepairLocalSetup,
  };
}

export type LocalProcessing = ReturnType<typeof useLocalProcessing>;
