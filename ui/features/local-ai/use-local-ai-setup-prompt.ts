import type {
  FinishedDownload,
  ModelAssetStatus,
  ModelImportResult,
  ModelStatus,
  ParallelProgress,
} from '@korvano/shared/bridge/models.ts';
import { useCallback, useEffect, useRef, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { readStored, writeStored } from '../../api/device-storage.ts';
import { isAutomationMode, isFeatureEnabled } from '../../config/feature-flags.ts';
import { runAction } from '../shared/run-action.ts';
import { useNotifier } from '../shared/toasts.ts';

/** Sent to the window once every model file is in place. */
export const MODELS_READY_EVENT = 'korvano:models-ready';

export type SetupProgress =
  | ParallelProgress
  | FinishedDownload
  | { readonly type: 'parallel'; readonly state: 'starting'; readonly overallPercent: 0 };

type BusyAction = '' | 'download-parallel' | 'import-model-assets';

/** The dialog was shown or refused in this run: it never comes by itself a second time. */
const OFFERED = 'korvano.localAiOffered';

/**
 * Gets the model files onto the computer. The dialog opens by itself at most once, on an open vault, and only where
 * something can be downloaded: everything works without the models.
 */
export function useLocalAiSetupPrompt({
  modelStatus,
  isUnlocked,
  onModelStatusRefresh,
}: {
  readonly modelStatus: ModelStatus | null;
  readonly isUnlocked: boolean;
  readonly onModelStatusRefresh: () => Promise<ModelStatus>;
}) {
  const [dialogOpen, setDialogOpen] = useState(false);
  const [progress, setProgress] = useState<SetupProgress | null>(null);
  const [busyAction, setBusyAction] = useState<BusyAction>('');
  const [error, setError] = useState('');
  const verification = useRef<Promise<void> | null>(null);
  const modelAssets = modelStatus?.modelAssets ?? null;
  // It may have been started by a screen that was left meanwhile.
  const isDownloading = busyAction === 'download-parallel' || progress?.state === 'downloading';
  const isShown = useRef(dialogOpen);
  useEffect(() => {
    isShown.current = dialogOpen;
  }, [dialogOpen]);
  const { showSuccess, showWarning } = useNotifier();

  /** One at a time: whoever asks while it runs waits for it. */
  const verify = useCallback(() => {
    verification.current ??= verifySetup(onModelStatusRefresh).finally(() => {
      verification.current = null;
    });
    return verification.current;
  }, [onModelStatusRefresh]);

  useEffect(() => {
    if (!isUnlocked) return;
    const offer = ({ modelAssets: { ready, downloadConfigured } }: ModelStatus) => {
      if (readStored(OFFERED) || ready || !downloadConfigured || isAutomationMode()) return;
      writeStored(OFFERED, true);
      setDialogOpen(true);
    };
    onModelStatusRefresh().then(offer, () => {});
  }, [isUnlocked, onModelStatusRefresh]);

  useEffect(
    () =>
      getBridge().models.onAssetsProgress((record) => {
        if (!('type' in record) || record.type !== 'parallel') return;
        setProgress(record);
        if (!isShown.current && record.state === 'complete')
          showSuccess('The local AI is ready. It helps to read your papers and to find them from now on.');
        if (!isShown.current && record.state === 'failed')
          showWarning(
            'Some local AI files could not be downloaded. Go on with them in Settings > Documents.',
          );
        if (record.state === 'complete')
          void verify().catch(() =>
            setError('Could not verify local AI setup. Retry or reopen Settings > Documents.'),
          );
        else if (record.state !== 'downloading') void onModelStatusRefresh().catch(() => {});
      }),
    [verify, onModelStatusRefresh, showSuccess, showWarning],
  );

  const run = (busy: BusyAction, fallbackError: string, action: () => Promise<unknown>) =>
    runAction({
      action,
      fallbackError,
      setError,
      before: () => setBusyAction(busy),
      after: () => setBusyAction(''),
    });

  return {
    dialogOpen,
    progress,
    busyAction: isDownloading ? ('download-parallel' as const) : busyAction,
    error,
    modelAssets,
    canBeHad: canModelsBeHad(modelAssets),
    openDialog: () => {
      writeStored(OFFERED, true);
      setDialogOpen(true);
      setError('');
      if (!busyAction && !isDownloading) setProgress(null);
    },
    /** Whether the dialog was left. A download goes on without it. */
    handleSkip: (): boolean => {
      const mayLeave =
        isDownloading || isFeatureEnabled('localAiSetupSkip') || isAutomationMode() || modelAssets?.ready;
      if (mayLeave) setDialogOpen(false);
      return Boolean(mayLeave);
    },
    handleDownloadParallel: () =>
      run('download-parallel', 'Could not download local AI setup files.', async () => {
        setProgress({ type: 'parallel', state: 'starting', overallPercent: 0 });
        const { ok, cancelled, failed } = await getBridge().models.downloadAssetsParallel();
        await verify();
        if (ok || cancelled) return;
        const withoutRoom = failed?.find(({ lacksRoom }) => lacksRoom);
        setError(withoutRoom?.message ?? 'Some files could not be downloaded. Import a model pack or retry.');
      }),
    handleCancelDownload: () =>
      runAction({
        action: () => getBridge().models.cancelAssetDownload(),
        fallbackError: 'Could not cancel local AI download.',
        setError,
      }),
    handleImportPack: () =>
      run('import-model-assets', 'Could not import local AI setup files.', async () => {
        const result = await getBridge().models.importAssetPack();
        if (!result) return;
        await verify();
        setError(importIssue(result));
      }),
  };
}

/**
 * Whether this build knows where its models are published, or finds some already. Else no page offers them; who has a model
 * pack finds its way in under Settings.
 */
const canModelsBeHad = (modelAssets: ModelAssetStatus | null): boolean =>
  modelAssets !== null &&
  (modelAssets.ready ||
    modelAssets.downloadConfigured ||
    modelAssets.assets.some(({ installed }) => installed));

export type LocalAiSetupPrompt = ReturnType<typeof useLocalAiSetupPrompt>;

async function verifySetup(refresh: () => Promise<unknown>): Promise<void> {
  const { maintenance, models } = getBridge();
  await maintenance.repairLocalSetup().catch(() => {});
  await refresh();
  const { modelAssets } = await models.getStatus();
  if (modelAssets.ready) window.dispatchEvent(new Event(MODELS_READY_EVENT));
}

/** What the chosen folder did not have, or had in no good copy; empty when nothing is left to get. */
function importIssue({ failed, missing, status }: ModelImportResult): string {
  const [first] = failed;
  if (first) return `${first.label}: ${first.message}`;
  const absent = missing.filter(({ id }) => status.assets.some((asset) => asset.id === id && !asset.ready));
  if (absent.length === 0) return '';
  return `This folder has no file named ${absent.map(({ fileName }) => fileName).join(' or ')}.`;
}
